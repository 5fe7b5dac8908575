using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Waits until the animation of an object has been played. Without the object there is nothing to wait for.</summary>
public sealed class WaitAnimatorEnd : EventCall
{
    [Stored] public FsmSceneObject Target = new();

    protected override void Begin(Action onEnd)
    {
        if (Target.Value is var target && target == null)
        {
            onEnd();
            return;
        }

        var listener = target!.Get<AnimatorPlayEndListener>();
        if (listener == null)
            listener = target.Add<AnimatorPlayEndListener>();
        listener!.OnComplete = onEnd;
    }
}
