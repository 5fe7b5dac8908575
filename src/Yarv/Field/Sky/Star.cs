/*
 * Spreads a particle system over the upper half of the camera's view and fades it by its strength.
 * SetStarPower only stores the value; the next OnCameraLateUpdate switches the particles on or
 * off, fits them to the view and hands over their tint.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The stars, over the upper half of the view.</summary>
[Needs(typeof(ParticleSystem))]
public sealed class Star : CameraFollowBehaviour
{
    const float Distance = 0.5f;

    readonly PropertyBlock block = new();
    ParticleSystem particles = null!;
    float starPower = 1;

    /// <param name="value">From 0 to 1.</param>
    public void SetStarPower(float value) => starPower = value;

    protected override void OnCreated() => particles = Get<ParticleSystem>()!;

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (ParentCamera == null)
            return;
        particles.Enabled = starPower > 0;
        if (starPower <= 0)
            return;
        var camera = ParentCamera!;
        var depth = camera.Far - Distance;
        // Half the view's height at that depth. FieldOfView is in degrees, and π / 360 halves it
        // and turns it into radians: 60 degrees at depth 100 give 100 · tan 30°, about 57.7.
        var height = camera.Orthographic ? camera.Size : depth * MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        Transform.Position = camera.ViewportToWorld(new Vector3(0.5f, 0.75f, depth));
        Transform.Rotation = Rotations.Look(camera.Transform.Forward, camera.Transform.Up);
        // Full width, but only half the height; with its middle at 0.75 of the view this covers
        // the upper half.
        Transform.LocalScale = new Vector3(2 * height * camera.Aspect, height, height);
        if (!particles.Playing)
            particles.Play();
        block.Set(GraphicsManager.I.PropertyID.TintColor, new Color(0.5f, 0.5f, 0.5f, starPower / 2));
        particles.SetBlock(block);
    }
}
