using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>
/// Clears the screen of all that doesn't belong to a talk or its result, and keeps the player's hands off the field. Curtains may lie within
/// each other: the field comes back with the end of the last one.
/// </summary>
public sealed class FieldCurtain : IDisposable
{
    const float FadeTime = 0.2f;

    static readonly List<FieldCurtain> Drawn = [];

    readonly FieldInput input;
    readonly IDisposable? playerEvent;
    readonly PanelBase[] faded;
    readonly PanelCharacterInformation? signs;

    static FieldCurtain() => World.OnReload(Drawn.Clear);

    FieldCurtain(object holder, bool fadeOutCharas, Character? talkChara)
    {
        Drawn.Add(this);
        input = FieldInput.Lock(holder);
        playerEvent = LocalPlayer.User() is { } user ? user.HoldEvent(fadeOutCharas, talkChara) : null;
        var ui = UIManager.I;
        faded = Array.FindAll<PanelBase?>([ui.PanelTargetNavi, ui.PanelQuestTarget, ui.PanelEventLog], static panel => panel != null)!;
        Fade(0);
        ui.CloseBottomPanels();
        signs = ui.PanelCharacterInformation;
        if (signs != null)
        {
            signs.EnabledNpcBalloons(false, force: true);
            signs.Hide();
        }

        if (LocalPlayer.Hud() is { } hud)
            hud.Close();
    }

    /// <summary>HUD and arrows come back with its end, and not before.</summary>
    public static bool IsDrawn => Drawn.Count > 0;

    /// <param name="fadeOutCharas">Clears the stage, too.</param>
    /// <param name="talkChara">Stays on it.</param>
    public static FieldCurtain Draw(object holder, bool fadeOutCharas = false, Character? talkChara = null) =>
        new(holder, fadeOutCharas, talkChara);

    public void Dispose()
    {
        if (!Drawn.Remove(this))
            return;
        playerEvent?.Dispose();
        input.Dispose();
        if (signs != null)
        {
            signs.EnabledNpcBalloons(true, force: true);
            signs.Show();
        }

        if (Drawn.Count > 0)
            return;
        Fade(1);
        if (LocalPlayer.Hud() is { } hud && BattleSceneManager.I.IsPlaying)
            hud.Open();
    }

    void Fade(float alpha)
    {
        foreach (var panel in faded)
            if (panel != null)
                panel.MyCanvasGroup.FadeTo(alpha, FadeTime);
    }
}
