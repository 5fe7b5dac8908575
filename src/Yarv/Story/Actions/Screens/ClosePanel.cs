using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Closes a screen, if it is open. What that has told the player can be read first.</summary>
public sealed class ClosePanel : EventFlow
{
    [Stored] public string PanelName = "";

    /// <summary>The screen doesn't stay open behind a skip.</summary>
    protected override bool CanBeSkipped => false;

    protected override IEnumerator Play()
    {
        if (UIManager.I.FindPanel(PanelName) is not { } panel)
            yield break;
        while (UIManager.I.HasOpenDialog)
            yield return null;
        if (panel != null)
            panel.Close();
        while (panel != null && !panel.IsClosed)
            yield return null;
    }
}
