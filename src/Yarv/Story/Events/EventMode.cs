using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// What an event takes from the field so that nothing disturbs it: the player's hands, the HUD, and everybody's own will. Disposing gives
/// all of it back, however far the taking has got.
/// </summary>
sealed class EventMode : IDisposable
{
    /// <summary>Hidden by this event, or by an earlier one that has left it so.</summary>
    static PanelCharacterInformation? hidden;

    readonly LockingContext input;
    readonly IDisposable? player;
    readonly PanelCharacterInformation? information = UIManager.I.PanelCharacterInformation;
    readonly List<BehaviourBase> resting = [];
    readonly List<PopupButtonController> silent = [];
    bool isEnded;

    /// <param name="doCharaFade">The others leave the stage.</param>
    public EventMode(bool doCharaFade)
    {
        input = InputManager.I.Lock(this);
        UIManager.I.CloseBottomPanels();
        LetRest();
        if (information != null)
        {
            information.EnabledNpcBalloons(false, false);
            if (hidden != information)
                information.Hide();
            hidden = information;
        }

        ShowSigns(0);
        if (LocalPlayer.User() is not { } user)
            return;
        player = user.HoldEvent(doCharaFade);
        user.NpcTarget = null;
        if (user.ActionBalloon != null)
            user.ActionBalloon.Close(isImmidiate: true);
    }

    /// <summary>These stay out of sight when everything else comes back.</summary>
    public EventLeftovers Leftovers { get; set; }

    /// <summary>What the player has just won arrives there first.</summary>
    public IEnumerator CloseHud()
    {
        if (LocalPlayer.Hud() is not { } hud)
            yield break;
        while (!isEnded && hud is { IsOpened: true, IsCatching: true })
            yield return null;
        if (isEnded)
            yield break;
        hud.Close();
        while (hud != null && hud.IsOpeningOrClosing)
            yield return null;
    }

    public void Dispose()
    {
        if (isEnded)
            return;
        isEnded = true;
        if (information != null && !Leftovers.HasFlag(EventLeftovers.CharacterInformation))
        {
            information.Show();
            hidden = null;
        }

        if (!FieldCurtain.IsDrawn)
            ShowHud();
        WakeUp();
        player?.Dispose();
        input.Dispose();
    }

    /// <summary>A person of the field waits where he is, unless the script leads him. So does who comes only now.</summary>
    public void LetRest(Character person)
    {
        if (person.Controller.Alive() is not NPCAIController { Enabled: true } mind)
            return;
        mind.Enabled = false;
        mind.BreakOffTalk();
        resting.Add(mind);
        if (mind.PopupButtonController.Alive() is not { } talk)
            return;
        talk.SetActive(false);
        silent.Add(talk);
    }

    void LetRest()
    {
        if (!CharacterManager.IsValid)
            return;
        foreach (var person in CharacterManager.I.GetAliveCharaList(TeamID.NPC))
            LetRest(person);
        if (PartnerController.Partner.Alive() is { } partner && partner.Controller is PartnerController ally && ally.IsAutoUpdate)
        {
            ally.IsAutoUpdate = false;
            partner.StopMoveToPoint();
            resting.Add(ally);
        }
    }

    void WakeUp()
    {
        foreach (var mind in resting)
            if (mind != null && mind is PartnerController ally)
                ally.IsAutoUpdate = true;
            else if (mind != null)
                mind.Enabled = true;
        foreach (var talk in silent)
            if (talk != null)
                talk.SetActive(true);
    }

    void ShowHud()
    {
        ShowSigns(1);
        if (!Leftovers.HasFlag(EventLeftovers.Hud) && LocalPlayer.Hud() is { } hud)
            hud.Open();
    }

    void ShowSigns(float alpha)
    {
        var ui = UIManager.I;
        if (ui.PanelTargetNavi != null && !Leftovers.HasFlag(EventLeftovers.TargetNavi))
            ui.PanelTargetNavi!.MyCanvasGroup.Alpha = alpha;
        if (ui.PanelQuestTarget != null && !Leftovers.HasFlag(EventLeftovers.QuestTarget))
            ui.PanelQuestTarget!.MyCanvasGroup.Alpha = alpha;
    }
}
