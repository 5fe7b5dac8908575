using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>Some time has passed since the state began.</summary>
public abstract class ExitTimeCondition : Condition
{
    /// <summary>A wait that was left early goes on when the state comes back.</summary>
    [Stored] public FsmBool Remember = new();

    double end;

    protected virtual bool IsSkipped => false;

    public sealed override bool Validate() => Clock.Time > end || IsSkipped;

    /// <summary>How many seconds to wait.</summary>
    protected abstract float Draw();

    protected sealed override void OnEnter()
    {
        if (!Remember.Value || Clock.Time >= end)
            end = Clock.Time + Draw();
    }
}
