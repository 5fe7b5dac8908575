using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>What the frame gets of something that is meant for a second.</summary>
public sealed class PerSecond : ValueAction
{
    [Stored] public FsmFloat Value = new();
    [Stored] public FsmFloat Store = new();

    protected override void Write() => Store.Value = Value.Value * (float)Clock.Delta;
}
