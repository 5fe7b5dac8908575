/*
 * Holds when one variable passes two comparisons, each with its own comparer and value, which can
 * fence it into a range.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>A variable of the graph compares so with two values.</summary>
public sealed class CompareIntDistance : Condition
{
    [Stored] public FsmInt Variable = new();
    [Stored] public FloatComparer Comparer1;
    [Stored] public FsmInt Value1 = new();
    [Stored] public FloatComparer Comparer2;
    [Stored] public FsmInt Value2 = new();

    /// <summary>
    /// With above 3 and below 7, 5 passes, while 8 passes the first comparison and fails the
    /// second.
    /// </summary>
    public override bool Validate() =>
        FsmUtility.CompareFloat(Variable.Value, Value1.Value, Comparer1)
        && FsmUtility.CompareFloat(Variable.Value, Value2.Value, Comparer2);
}
