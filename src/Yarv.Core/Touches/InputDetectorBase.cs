using System;
using System.Numerics;

namespace Yarv;

/// <summary>Waits for strokes of its kind, in one state of the finger.</summary>
/// <param name="state">The only state in which it looks.</param>
/// <param name="withActionButton">It also looks while the buttons of a long touch are there.</param>
/// <param name="containsFunc">Gets the stroke that fits. True keeps it from the detectors that come later in the group.</param>
/// <param name="notContainsFunc">Gets every other stroke.</param>
public abstract class InputDetectorBase(
    InputState state, bool withActionButton, Func<Vector2, bool> containsFunc, Action<Vector2>? notContainsFunc)
{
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

    protected abstract bool Contains(Vector2 stroke);
}
