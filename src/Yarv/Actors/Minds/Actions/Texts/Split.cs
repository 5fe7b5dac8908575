using System;
using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>The pieces of a text.</summary>
public sealed class Split : ValueAction
{
    [Stored] public FsmString Value = new();

    /// <summary>Between two pieces stands one of these.</summary>
    [Stored] public List<string> Seperators = [];

    /// <summary>Leaves empty pieces out, or not.</summary>
    [Stored] public StringSplitOptions Options;

    [Stored] public FsmArray Store = new();

    protected override void Write() => Store.Value = Value.Value!.Split([.. Seperators], Options);
}
