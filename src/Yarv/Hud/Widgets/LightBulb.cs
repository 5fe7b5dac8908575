using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>What a character has learned jumps in an arc into the HUD.</summary>
public sealed class LightBulb : Component
{
    const float Gravity = -3000;

    /// <summary>Of the arc above its higher end.</summary>
    const float Peak = 160;

    const float FirstScale = 1.5f;

    Vector3 velocity;
    Action? onLanded;
    float time;
    float left;

    /// <param name="from">In the space of its parent, as the end.</param>
    /// <param name="landed">Runs when the bulb is there and gone.</param>
    public void Jump(Vector3 from, Vector3 to, Action landed)
    {
        (Transform.LocalPosition, Transform.LocalScale, onLanded) = (from, new Vector3(FirstScale), landed);
        Dravik.Math.GetParabolaInfo(from, to, MathF.Max(from.Y - to.Y, 0) + Peak, Gravity, out time, out var direction, out var speed);
        (velocity, left) = (direction * speed, time);
        Object.Active = true;
    }

    protected override void OnFrame()
    {
        var step = (float)Clock.Delta;
        left -= step;
        velocity.Y += Gravity * step;
        Transform.LocalPosition += velocity * step;
        Transform.LocalScale = new Vector3(float.Lerp(1, FirstScale, MathF.Max(left / time, 0)));
        if (left > 0)
            return;
        Destroy(Object);
        var told = onLanded;
        onLanded = null;
        told?.Invoke();
    }
}
