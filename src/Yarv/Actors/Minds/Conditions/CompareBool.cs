using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>A variable of the graph has that value.</summary>
public sealed class CompareBool : Condition
{
    [Stored] public FsmBool Variable = new();
    [Stored] public FsmBool Expected = new();

    public override bool Validate() => Variable.Value == Expected.Value;
}
