using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whether the event takes the taps of the whole screen.</summary>
public sealed class EnabledEventMask : EventStep
{
    [Stored] public bool IsSetMask = true;

    protected override void Do() => EventManager.I.EnabledMask(IsSetMask);
}
