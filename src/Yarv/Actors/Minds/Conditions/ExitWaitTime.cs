namespace Vistrel.Conditions;

/// <summary>As many seconds have passed as the graph's variable had when the state began.</summary>
public sealed class ExitWaitTime : CountdownCondition
{
    protected override float Draw() => Variables.Value;
}
