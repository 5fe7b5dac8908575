using Dravik;
using Engine;

namespace Yarv;

/// <summary>Keeps things of one kind from moving in step: each begins at another moment of its animation, and goes at a pace of its own.</summary>
public sealed class AnimatorShifter : BehaviourBase
{
    [Stored] public bool IsRandomStartTime;

    /// <summary>Factor on the animation's speed.</summary>
    [Stored] public float SpeedScale = 1;

    protected override void OnFirstFrame()
    {
        if (Get<Animator>() is not { } animator)
            return;
        if (IsRandomStartTime && animator.Initialized)
            animator.Play(animator.State.Id, time: Random.Float(0, 1));
        animator.Speed *= SpeedScale;
    }
}
