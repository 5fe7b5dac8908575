using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Hour and weather are those of the field again.</summary>
public sealed class ResetEnvironment : EventStep
{
    [Stored] public bool Immediately;

    protected override void Do() => EventManager.I.ResetEnvironment(Immediately);
}
