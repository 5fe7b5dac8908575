using System;
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Whatever a variable holds, as a text.</summary>
public sealed class ToString : ValueAction
{
    [Stored] public FsmVariable Value = new FsmString();
    [Stored] public FsmString Store = new();

    protected override void Write() => Store.Value = Convert.ToString(Value.GetValue());
}
