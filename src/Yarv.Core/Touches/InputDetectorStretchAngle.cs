using System;
using System.Numerics;

namespace Yarv;

/// <summary>
/// Waits for strokes of a certain length and direction. Angles are degrees from the side to which the finger went, 90 being up, so that
/// left and right are alike.
/// </summary>
/// <param name="minRadius">In centimetres, as <paramref name="maxRadius"/>; 0 for no bound.</param>
public sealed class InputDetectorStretchAngle(
    float minRadius, float maxRadius, float startAngle, float endAngle, InputState state, bool withActionButton,
    Func<Vector2, bool> containsFunc, Action<Vector2>? notContainsFunc = null)
    : InputDetectorBase(state, withActionButton, containsFunc, notContainsFunc)
{
    readonly float span = Wrap(endAngle - startAngle);

    protected override bool Contains(Vector2 stroke)
    {
        var length = stroke.Length();
        var angle = float.RadiansToDegrees(MathF.Atan2(stroke.Y, MathF.Abs(stroke.X)));
        return length > 0 && length >= minRadius && (maxRadius <= 0 || length <= maxRadius)
            && Wrap(angle - startAngle) <= span;
    }

    static float Wrap(float angle) => (angle % 360 + 360) % 360;
}
