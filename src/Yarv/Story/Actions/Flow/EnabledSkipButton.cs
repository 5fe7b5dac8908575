using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Whether the player may skip the rest.</summary>
public sealed class EnabledSkipButton : EventStep
{
    [Stored] public bool EnabledSkip;

    protected override void Do() => EventManager.I.EnabledSkipButton(EnabledSkip);
}
