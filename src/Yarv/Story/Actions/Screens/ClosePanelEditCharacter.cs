using System;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Closes the screen in which the player dresses a character, with all that was chosen there.</summary>
public sealed class ClosePanelEditCharacter : EventCall
{
    protected override void Begin(Action onEnd)
    {
        if (UIManager.I.FindPanel<PanelEditCharacter>() is { IsOpened: true } panel)
            panel.CloseFromEvent(onEnd);
        else
            onEnd();
    }
}
