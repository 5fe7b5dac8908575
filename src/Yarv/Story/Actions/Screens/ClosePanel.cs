using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Closes a screen, if it is open.</summary>
public sealed class ClosePanel : EventFlow
{
    [Stored] public string PanelName = "";

    protected override IEnumerator Play()
    {
        if (UIManager.I.FindPanel(PanelName) is not { } panel)
            yield break;
        panel.Close();
        while (panel != null && !panel.IsClosed)
            yield return null;
    }
}
