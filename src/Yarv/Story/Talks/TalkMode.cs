/*
 * Clears the field for a talk and restores it on Dispose. The field initialisers and the
 * constructor note what was shown or running before they change it, and take two locks. CloseHud
 * is a separate step, run as a routine after the constructor, since it waits for the HUD to close.
 * TalkManager holds the object while the talk's panel is open.
 */
using System;
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What a talk takes from the field so that nothing shows through or asks for attention. Disposing gives all of it back.</summary>
sealed class TalkMode : IDisposable
{
    readonly LockingContext dialogs;
    readonly LockingContext input;
    readonly MyUser? user = LocalPlayer.User();
    readonly PanelBase?[] signs = [UIManager.I.PanelTargetNavi, UIManager.I.PanelCharacterInformation, UIManager.I.PanelEventLog];
    readonly bool[] wereShown;
    readonly bool hadPad = UIManager.I.PanelDabpad.Alive() is { } pad && pad.Object.Active;
    readonly bool wasDownloading = PreDownload.IsActive();
    bool wasHudOpen;

    public TalkMode()
    {
        dialogs = UIManager.I.DialogQueueLocker.Hold(this);
        input = InputManager.I.Lock(this);
        if (user != null)
            user.StartEvent(false);
        UIManager.I.CloseBottomPanels();
        if (UIManager.I.PanelSelectCharacters.Alive() is { } people)
            people.CloseProfile();
        PreDownload.Resume();       // a talk leaves it the time
        // This has to come before Show(false): afterwards the signs would all count as hidden, and
        // none would come back.
        wereShown = Array.ConvertAll(signs, static sign => sign != null && sign.Object.Active);
        Show(false);
        SoundManager.I.StopEnvironmentAll();
    }

    public IEnumerator CloseHud()
    {
        if (LocalPlayer.Hud() is not { } hud)
            yield break;
        // A HUD that is already closing counts as closed, so Dispose doesn't open it again. The
        // value also stays false if there is no HUD.
        wasHudOpen = !hud.IsClosed && hud.OpenCloseState != OpenCloseState.Closing;
        hud.Close();
        // The HUD can disappear during the wait, so it is tested again in each frame.
        while (hud != null && hud.IsOpeningOrClosing)
            yield return null;
    }

    public void Dispose()
    {
        Show(true);
        if (EventManager.IsValid && !EventManager.I.IsPlayingVistrelEvent)
        {
            EventManager.I.ReturnCamera();
            EventManager.I.PointToStartedQuests();
        }

        if (user != null)
            user.EndEvent();
        // The constructor resumed the download in any case; it is paused again only if it wasn't
        // active before.
        if (!wasDownloading)
            PreDownload.Pause();
        input.Dispose();
        dialogs.Dispose();
        if (SoundManager.IsValid)
            SoundManager.I.PlayEnvironmentAll();
        if (wasHudOpen && LocalPlayer.Hud() is { } hud)
            hud.Open();
    }

    void Show(bool isShown)
    {
        if (!UIManager.IsValid)
            return;
        // Signs that were hidden before the talk are left alone in both directions.
        for (var i = 0; i < signs.Length; i++)
            if (wereShown[i] && signs[i] is { } sign && sign != null)
                sign.Object.Active = isShown;
        if (hadPad && UIManager.I.PanelDabpad.Alive() is { } pad)
            pad.Object.Active = isShown;
        UIManager.I.FieldObjectUIVisibility = isShown;
        foreach (var panel in UIManager.I.Panels)
            if (panel is FieldUIPanel)
                panel.MyCanvasGroup.Alpha = isShown ? 1 : 0;
        UIManager.I.MessageBalloons.SetVisible(isShown);
    }
}
