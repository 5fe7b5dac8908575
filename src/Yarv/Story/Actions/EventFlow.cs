using System;
using System.Collections;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Takes several steps, one after the other. They end with the state, and with the event.</summary>
public abstract class EventFlow : EventCall
{
    Engine.Routine? routine;

    public sealed override void Finish()
    {
        base.Finish();
        Stop();
    }

    protected sealed override void Begin(Action onEnd) => routine = Runner.Run(Steps(onEnd));

    protected sealed override void OnExit() => Stop();

    protected abstract IEnumerator Play();

    IEnumerator Steps(Action onEnd)
    {
        yield return Play();
        onEnd();
    }

    void Stop()
    {
        routine?.Stop();
        routine = null;
    }
}
