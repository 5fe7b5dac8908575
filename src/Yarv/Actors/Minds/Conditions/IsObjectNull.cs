/*
 * Tests the variable for null and compares the result with Expected, so false asks for a held
 * object.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The variable holds nothing, or something.</summary>
public sealed class IsObjectNull : Condition
{
    [Stored] public FsmObject Variable = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => Variable.Value == null == Expected.Value;
}
