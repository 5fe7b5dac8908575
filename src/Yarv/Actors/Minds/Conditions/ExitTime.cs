using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The state has lasted for some seconds. An event that is skipped doesn't wait.</summary>
public sealed class ExitTime : ExitTimeCondition
{
    [Stored] public FsmFloat Time = new();

    protected override bool IsSkipped => EventManager.I.IsSkip;

    protected override float Draw() => Time.Value;
}
