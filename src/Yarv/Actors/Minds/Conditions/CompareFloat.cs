using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>A variable of the graph is above, below or at a value.</summary>
public sealed class CompareFloat : Condition
{
    [Stored] public FsmFloat Variable = new();
    [Stored] public FloatComparer Comparer;
    [Stored] public FsmFloat Value = new();

    public override bool Validate() => FsmUtility.CompareFloat(Variable.Value, Value.Value, Comparer);
}
