using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whether the screen may go dark when nobody touches it.</summary>
public sealed class EnabledScreenSleep : EventStep
{
    [Stored] public bool EnabledSleep = true;

    protected override void Do() => EventManager.I.StaysAwake = !EnabledSleep;
}
