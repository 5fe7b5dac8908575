/*
 * Grows a sign when recruiting begins, lets it pulse between 0.85 and 1, and shrinks it away when
 * recruiting ends.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Shown on a dungeon for which somebody looks for companions.</summary>
public sealed class RecruitMark : Component
{
    const double GrowTime = 0.5;
    const double PulseTime = 1;
    const float SmallSize = 0.85f;

    /// <summary>Pulses.</summary>
    [Stored] public RectTransform Sign;

    bool isRecruiting;

    public void UpdateMatching(bool isMatching)
    {
        // Repeated reports of the same state must not restart the pulse.
        if (isMatching == isRecruiting)
            return;
        isRecruiting = isMatching;
        // A shrink still under way could otherwise deactivate the object after recruiting has
        // begun again.
        Tween.Kill(Sign);
        if (!isMatching)
        {
            Sign.ScaleTo(0, GrowTime).OnComplete(() => Object.Active = false);
            return;
        }

        // If it is still shrinking, it grows from its present size instead of jumping to zero.
        if (!Object.Active)
            Sign.LocalScale = Vector3.Zero;
        Object.Active = true;
        Sign.ScaleTo(SmallSize, GrowTime).OnComplete(() => Sign.ScaleTo(1, PulseTime).Loops(-1, Loop.BackAndForth));
    }
}
