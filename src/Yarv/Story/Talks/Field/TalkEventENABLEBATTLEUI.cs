/*
 * Opens or closes the HUD as Param1 says and waits for the movement only if Param2 asks for it and
 * no skip is running. Without a HUD, or with one already in the wanted state, nothing happens.
 */
using System.Collections;

namespace Yarv;

/// <summary>Brings the HUD in, or takes it away.</summary>
public sealed class TalkEventENABLEBATTLEUI : TalkEventBase
{
    bool isShown;
    bool isAwaited;

    public override IEnumerator? Play()
    {
        if (LocalPlayer.Hud() is not { } hud || (isShown ? hud.IsOpened : hud.IsClosed))
            return null;
        // The skip button goes against the HUD: enabled when the HUD closes, disabled when it
        // opens.
        Panel.EnabledSkipButton(!isShown);
        if (isShown)
            hud.Open();
        else
            hud.Close();
        return isAwaited && !IsSkip ? WithoutTaps(WaitFor(hud)) : null;
    }

    protected override void Setup(TalkLine line) => (isShown, isAwaited) = (line.Flag(TalkLine.Param1), line.Flag(TalkLine.Param2));

    static IEnumerator WaitFor(PanelBattle hud)
    {
        while (hud != null && hud.IsOpeningOrClosing)
            yield return null;
    }
}
