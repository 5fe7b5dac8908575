using System;
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>The rest of a text, from a letter on. Nothing is left beyond its end.</summary>
public sealed class Substring : ValueAction
{
    [Stored] public FsmString Value = new();
    [Stored] public FsmInt StartIndex = new();
    [Stored] public FsmString Store = new();

    protected override void Write()
    {
        var text = Value.Value ?? "";
        Store.Value = text[Math.Clamp(StartIndex.Value, 0, text.Length)..];
    }
}
