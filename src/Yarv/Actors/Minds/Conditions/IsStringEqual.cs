/*
 * Compares two graph variables exactly, case included; two nulls are equal, but null and an empty
 * text are not.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>Two texts are the same, or aren't.</summary>
public sealed class IsStringEqual : Condition
{
    [Stored] public FsmString First = new();
    [Stored] public FsmString Second = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => First.Value == Second.Value == Expected.Value;
}
