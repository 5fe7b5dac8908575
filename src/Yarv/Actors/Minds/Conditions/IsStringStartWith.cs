/*
 * Compares the beginning of the text by ordinal rules, so case counts; an empty beginning fits
 * every text. Neither may be null.
 */
using System;
using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The text begins so, or doesn't.</summary>
public sealed class IsStringStartWith : Condition
{
    [Stored] public FsmString Variable = new();
    [Stored] public FsmString StartWith = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => Variable.Value!.StartsWith(StartWith.Value!, StringComparison.Ordinal) == Expected.Value;
}
