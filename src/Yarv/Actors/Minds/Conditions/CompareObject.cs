using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>Two variables hold the same object, or don't.</summary>
public sealed class CompareObject : Condition
{
    [Stored] public FsmObject Variable = new();
    [Stored] public FsmObject Value = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => Variable.Value == Value.Value == Expected.Value;
}
