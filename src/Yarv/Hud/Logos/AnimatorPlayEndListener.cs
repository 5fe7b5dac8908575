using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells once when the animation below it has played to its end, or is gone. Without one that is at once.</summary>
public sealed class AnimatorPlayEndListener : BehaviourBase
{
    public Animator? MyAnimator { get; private set; }

    public Action? OnComplete { get; set; }

    /// <summary>Tells at once. The animation goes on.</summary>
    public void KillAnimator()
    {
        var tell = OnComplete;
        OnComplete = null;
        tell?.Invoke();
    }

    protected override void OnCreated() => MyAnimator = Get<Animator>(Scope.Children);

    protected override void OnDestroyed() => KillAnimator();

    protected override void OnFrame()
    {
        if (MyAnimator == null || MyAnimator.State.Time >= 1)
            KillAnimator();
    }
}
