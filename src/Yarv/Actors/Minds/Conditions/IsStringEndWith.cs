/*
 * Compares the end of the text by ordinal rules, so case counts; an empty ending fits every text.
 * Neither may be null.
 */
using System;
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The text ends so, or doesn't.</summary>
public sealed class IsStringEndWith : Condition
{
    [Stored] public FsmString Variable = new();
    [Stored] public FsmString EndsWith = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => Variable.Value!.EndsWith(EndsWith.Value!, StringComparison.Ordinal) == Expected.Value;
}
