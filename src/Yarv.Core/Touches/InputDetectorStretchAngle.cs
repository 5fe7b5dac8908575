using System;
using System.Numerics;

namespace Yarv;

/// <summary>
/// Waits for strokes of a certain length and direction. Angles are degrees from the side to which the finger went, 90 being up, so that
/// left and right are alike.
/// </summary>
/// <param name="minRadius">In centimetres, as <paramref name="maxRadius"/>; 0 for no bound.</param>
/// <param name="state">The only state in which it looks.</param>
/// <param name="withActionButton">It also looks while the buttons of a long touch are there.</param>
/// <param name="containsFunc">Gets the stroke that fits. True keeps it from the detectors that come later in the group.</param>
/// <param name="notContainsFunc">Gets every other stroke.</param>
public sealed class InputDetectorStretchAngle(
    float minRadius, float maxRadius, float startAngle, float endAngle, InputState state, bool withActionButton,
    Func<Vector2, bool> containsFunc, Action<Vector2>? notContainsFunc = null)
{
    readonly float span = Wrap(endAngle - startAngle);

    /// <summary>Tells whether the stroke is used up.</summary>
    /// <param name="stroke">In centimetres.</param>
    /// <param name="delta">The same as the player means it.</param>
    internal bool Take(Vector2 stroke, Vector2 delta, InputState now, bool hasSkillButton)
    {
        if (now == state && (withActionButton || !hasSkillButton) && Contains(stroke))
            return containsFunc(delta);
        notContainsFunc?.Invoke(delta);
        return false;
    }

    static float Wrap(float angle) => (angle % 360 + 360) % 360;

    bool Contains(Vector2 stroke)
    {
        var length = stroke.Length();
        var angle = float.RadiansToDegrees(MathF.Atan2(stroke.Y, MathF.Abs(stroke.X)));
        return length > 0 && length >= minRadius && (maxRadius <= 0 || length <= maxRadius)
            && Wrap(angle - startAngle) <= span;
    }
}
