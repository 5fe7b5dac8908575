using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The state has lasted for some seconds.</summary>
public sealed class ExitTime : Condition
{
    [Stored] public FsmFloat Time = new();

    /// <summary>A wait that was left early goes on when the state comes back.</summary>
    [Stored] public FsmBool Remember = new();

    double end;

    public override bool Validate() => Clock.Time > end || EventManager.I.IsSkip;

    protected override void OnEnter()
    {
        if (!Remember.Value || Clock.Time >= end)
            end = Clock.Time + Time.Value;
    }
}
