using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Draws a whole number.</summary>
public sealed class RangeInt : ValueAction
{
    [Stored] public FsmInt Min = new();

    /// <summary>The first that is too high.</summary>
    [Stored] public FsmInt Max = new();

    [Stored] public FsmInt Store = new();

    protected override void Write() => Store.Value = Random.Int(Min.Value, Max.Value);
}
