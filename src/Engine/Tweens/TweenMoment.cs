using System;

namespace Engine;

/// <summary>Begin or end of a step, or a callback, on the line of time of a sequence.</summary>
sealed record TweenMoment(double Time, int Order, Tween? Step) : IComparable<TweenMoment>
{
    public bool Ends { get; init; }

    public Action? Callback { get; init; }

    /// <summary>What ends at a time comes before what begins then.</summary>
    bool Closes => Ends && Step!.Total > 0;

    public int CompareTo(TweenMoment? other) =>
        (Time, !Closes, Order).CompareTo((other!.Time, !other.Closes, other.Order));

    public void Pass()
    {
        if (Callback is not null)
            World.Guard(Callback);
        else if (!Ends)
            Step!.Begin();
        else if (Step!.Waiting)
            Step.MoveTo(Step.Total);
    }

    public void PassBack()
    {
        if (Callback is not null)
            World.Guard(Callback);
        else if (!Ends)
            Step!.Rewind();
    }

    public void Complete(bool allCallbacks)
    {
        if (Callback is not null)
            World.Guard(Callback);
        else if (Step!.Waiting && Ends)
            Step.Conclude(quiet: !allCallbacks, allCallbacks);
        else if (Step.Waiting)
            Step.Begin(quiet: !allCallbacks);
    }
}
