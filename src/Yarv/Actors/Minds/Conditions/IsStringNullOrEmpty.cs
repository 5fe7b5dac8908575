/*
 * Treats null and an empty text alike and compares that with Expected; a lone space already counts
 * as text.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The text is empty, or isn't.</summary>
public sealed class IsStringNullOrEmpty : Condition
{
    [Stored] public FsmString Variable = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => string.IsNullOrEmpty(Variable.Value) == Expected.Value;
}
