using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Draws a number from 0 to 1.</summary>
public sealed class UnitValue : ValueAction
{
    [Stored] public FsmFloat Store = new();

    protected override void Write() => Store.Value = Random.Float(0, 1);
}
