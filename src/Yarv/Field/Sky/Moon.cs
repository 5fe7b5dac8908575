using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The moon, of two layers. It keeps its place in the view; a strong one is red, larger and higher.</summary>
public sealed class Moon : CameraFollowBehaviour
{
    const float Distance = 0.2f;
    const float RedScale = 1.1f;

    static readonly Vector3 RedOffset = new(0.04f, 0.22f, -0.1f);

    [Stored] public SpriteRenderer Big;
    [Stored] public SpriteRenderer Small;

    /// <summary>From the middle of the view, which measures 1.</summary>
    [Stored] public Vector3 Offset;

    [Stored] public float Scale = 1;

    float power;

    bool IsRed => power > 1;

    /// <param name="argPower">1 for full light, more for a red moon.</param>
    public void SetMoonPower(float argPower)
    {
        power = argPower;
        Big.Enabled = Small.Enabled = power > 0;
        Big.Colour = ColourOf(Big);
        Small.Colour = ColourOf(Small);
    }

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (ParentCamera == null)
            return;
        var camera = ParentCamera!;
        var middle = new Vector3(0.5f, 0.5f, camera.Far - Distance);
        Transform.Position = camera.ViewportToWorld(middle + (IsRed ? RedOffset : Offset));
        Transform.Rotation = Rotations.Look(camera.Transform.Forward, camera.Transform.Up);
        Transform.LocalScale = new Vector3(IsRed ? RedScale : Scale);
    }

    Color ColourOf(SpriteRenderer layer) => IsRed ? new Color(power - 1, 0.2f, 0.3f) : layer.Colour.Faded(power);
}
