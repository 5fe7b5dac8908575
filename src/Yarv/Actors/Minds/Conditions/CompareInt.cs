using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>A variable of the graph is above, below or at a value.</summary>
public sealed class CompareInt : Condition
{
    [Stored] public FsmInt Variable = new();
    [Stored] public FloatComparer Comparer;
    [Stored] public FsmInt Value = new();

    public override bool Validate() => FsmUtility.CompareFloat(Variable.Value, Value.Value, Comparer);
}
