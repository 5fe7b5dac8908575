using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>A point somewhere in a circle around nothing.</summary>
public sealed class InsideUnitCircle : ValueAction
{
    [Stored] public FsmFloat Radius = new();
    [Stored] public FsmVector2 Store = new();

    protected override void Write() => Store.Value = Engine.Random.InCircle() * Radius.Value;
}
