using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows pages of the help.</summary>
public class OpenHelpDialog : EventFlow
{
    [Stored] public string HelpKey = "";

    /// <summary>Seconds for which the player has to look at them.</summary>
    [Stored] public float DelayCloseTime;

    /// <summary>Remembers on this device that they were shown; empty to show them each time.</summary>
    [Stored] public string SaveKey = "";

    protected virtual bool IsWanted => SaveKey.Length == 0 || Settings.Int(SaveKey) == 0;

    protected sealed override IEnumerator Play()
    {
        EventManager.I.StopSkip();
        if (!IsWanted)
            yield break;
        if (SaveKey.Length > 0)
            Settings.Set(SaveKey, 1);
        using (EventManager.I.LendScreen())
            yield return HelpDialog.OpenDialog(HelpKey, delayCloseTime: DelayCloseTime).Attend();
    }
}
