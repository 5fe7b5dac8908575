using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The state has lasted for a time that chance has drawn.</summary>
public sealed class RandomExitTime : ExitTimeCondition
{
    [Stored] public FsmFloat Min = new();
    [Stored] public FsmFloat Max = new();

    protected override float Draw() => Random.Float(Min.Value, Max.Value);
}
