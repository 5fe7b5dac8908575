using System.Collections.Generic;
using Vistrel.Actions;

namespace Vistrel.Conditions;

/// <summary>All event actions of the state have finished. Once so, it stays so.</summary>
public sealed class CheckEndActions : Condition
{
    readonly HashSet<EventStateAction> finished = [];
    int count;
    bool isFinished;
    bool isListening;

    public override bool Validate() => isFinished;

    protected override void OnEnter()
    {
        finished.Clear();
        count = (Node as State)?.Actions.FindAll(static action => action.Enabled).Count ?? 0;
        isFinished |= count == 0;
        if (isFinished || isListening)
            return;
        isListening = true;
        Runner.OnReceiveEvent += Hear;
    }

    protected override void OnExit() => StopListening();

    /// <summary>While the player skips an event, an action may finish several times: it counts once.</summary>
    void Hear(string eventName, object? parameter)
    {
        if (eventName != EventStateAction.FinishedAction || parameter is not EventStateAction action || action.Node != Node
            || !finished.Add(action) || finished.Count < count)
            return;
        isFinished = true;
        StopListening();
    }

    void StopListening()
    {
        Runner.OnReceiveEvent -= Hear;
        isListening = false;
    }
}
