using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Puts another text in each place of a part.</summary>
public sealed class ReplaceString : ValueAction
{
    [Stored] public FsmString Value = new();
    [Stored] public FsmString OldValue = new();
    [Stored] public FsmString NewValue = new();
    [Stored] public FsmString Store = new();

    /// <summary>Nothing can't be replaced.</summary>
    protected override void Write() =>
        Store.Value = OldValue.Value is { Length: > 0 } old ? Value.Value!.Replace(old, NewValue.Value) : Value.Value;
}
