using System;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Waits until the player has chosen his first character. The screen is white then.</summary>
public sealed class WaitFinishedCharacterSelect : EventCall
{
    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd)
    {
        EventManager.I.StopSkip();
        EventManager.I.WaitForCharacterSelect(onEnd);
    }
}
