using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Writes some lines onto the screen. A tap shows all of them at once.</summary>
public sealed class ShowMessageOnScreen : EventFlow
{
    [Stored] public string MessageText = "";

    /// <summary>Seconds for each character.</summary>
    [Stored] public FsmFloat PlayDuration = new();

    [Stored] public FsmVector2 Offset = new();

    protected override IEnumerator Play() => EventManager.I.Present<PanelMessageOnScreen>(
        (panel, onEnd) => panel.ShowMessage(MessageText, PlayDuration.Value, Offset.Value, onEnd), static panel => panel.Skip());
}
