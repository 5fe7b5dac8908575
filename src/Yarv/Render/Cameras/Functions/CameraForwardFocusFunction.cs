/*
 * Shifts the followed point by a smoothed offset in the owner's direction of movement. Each call
 * turns the owner's speed into a wanted offset, limits it to shares of the view, optionally holds
 * it against slowing down, and eases the kept offset towards it. That offset lives on between
 * calls until ResetVelocity clears it.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Looks ahead, where the owner is running to, and holds that while it slows down.</summary>
public sealed class CameraForwardFocusFunction : CameraFunctionBase
{
    const float GazingShare = 0.01f;

    /// <summary>The farthest looks, in shares of the view.</summary>
    [Stored] public float Left = 0.25f;

    [Stored] public float Right = 0.25f;
    [Stored] public float Bottom = 0.001f;
    [Stored] public float Top = 0.001f;

    [Stored] public float SpeedMultiplier = 1;
    [Stored] public bool MaintainInfluenceOnStop = true;

    /// <summary>In seconds.</summary>
    [Stored] public float TransitionSmoothness = 0.5f;

    /// <summary>
    /// The current look-ahead in world units; velocitySmooth is the rate at which it changes.
    /// </summary>
    Vector2 velocity;
    Vector2 velocitySmooth;

    public void ResetVelocity() => velocity = velocitySmooth = Vector2.Zero;

    protected override Vector2 CalcPositionInternal(GameCameraBase camera, Vector3 cameraPos, float deltaTime)
    {
        var position = new Vector2(cameraPos.X, cameraPos.Y);
        // The speed below divides by deltaTime. The kept offset survives such a call but isn't
        // added.
        if (deltaTime <= 0)
            return position;
        var view = camera.ScreenSizeInWorldCoordinates;
        // In a view 20 units wide the look-ahead reaches 5 to a side, but only 0.2 while something
        // is gazed at.
        var min = -new Vector2(camera.HasGazedObject ? GazingShare : Left, Bottom) * view;
        var max = new Vector2(camera.HasGazedObject ? GazingShare : Right, Top) * view;
        var wanted = Vector2.Clamp((camera.CharacterMidPos - camera.PrevCharacterMidPos) / deltaTime * SpeedMultiplier, min, max);
        // Hold turns 3 and 1 into 3, but 3 and -1 into -1. The second clamp is needed because a
        // held offset may exceed limits that have shrunk since.
        if (MaintainInfluenceOnStop)
            wanted = Vector2.Clamp(new Vector2(Hold(velocity.X, wanted.X), Hold(velocity.Y, wanted.Y)), min, max);
        velocity.X = SmoothDamp(velocity.X, wanted.X, ref velocitySmooth.X, TransitionSmoothness, deltaTime);
        velocity.Y = SmoothDamp(velocity.Y, wanted.Y, ref velocitySmooth.Y, TransitionSmoothness, deltaTime);
        return position + velocity;
    }

    /// <summary>Only more of the same direction, or the other one, counts.</summary>
    static float Hold(float current, float wanted) =>
        wanted == 0 || wanted > 0 && wanted < current || wanted < 0 && wanted > current ? current : wanted;

    /// <summary>A critically damped spring.</summary>
    static float SmoothDamp(float current, float target, ref float rate, float smoothTime, float deltaTime)
    {
        var omega = 2 / MathF.Max(0.0001f, smoothTime);
        var x = omega * deltaTime;
        // Approximates e^-x without calling Exp.
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var change = current - target;
        var pull = (rate + omega * change) * deltaTime;
        rate = (rate - omega * pull) * decay;
        var result = target + (change + pull) * decay;
        // False once the result has reached or passed the target; it then snaps there and drops
        // the rate, so it can't swing back.
        if (target > current != result > target)
            return result;
        rate = 0;
        return target;
    }
}
