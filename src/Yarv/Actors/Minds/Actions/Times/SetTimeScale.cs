using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Lets time run faster or slower, for everything.</summary>
public sealed class SetTimeScale : ValueAction
{
    [Stored] public FsmFloat TimeScale = new() { Value = 1 };

    protected override void Write() => Clock.Scale = TimeScale.Value;
}
