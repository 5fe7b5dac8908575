using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>The text without the blanks around it.</summary>
public sealed class Trim : ValueAction
{
    [Stored] public FsmString Value = new();
    [Stored] public FsmString Store = new();

    protected override void Write() => Store.Value = Value.Value!.Trim();
}
