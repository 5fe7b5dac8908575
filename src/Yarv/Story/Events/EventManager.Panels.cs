using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

// Screens that an event opens. The player can use them: its mask gives way meanwhile.
public sealed partial class EventManager
{
    LockingContext? hudLock;
    PanelVisit<PanelEventCharacter>? eventCharacter;
    PanelVisit<PanelIntroduction>? characterSelect;

    /// <summary>The choice of the first character, while it is open.</summary>
    public PanelIntroduction? CharacterSelectPanel => characterSelect?.Panel.Alive();

    /// <summary>Runs a presentation on a panel of its own.</summary>
    /// <param name="play">Gets the open panel, and what to call at the end.</param>
    /// <param name="onTap">Shows the rest at once.</param>
    public IEnumerator Present<T>(Action<T, Action> play, Action<T> onTap) where T : PanelBase
    {
        var visit = UIManager.I.ShowPanel<T>();
        OnClickAction += Tap;
        IsEnabledTouch = true;
        try
        {
            yield return visit.AttendOpening();
            var panel = visit.Panel;
            if (panel == null)
                yield break;
            yield return new WaitForCallback(done => play(panel, done));
            if (panel != null)
                panel.Close();
            yield return visit;
        }
        finally
        {
            OnClickAction -= Tap;
            visit.Cancel();
        }

        void Tap()
        {
            if (visit.Panel.Alive() is { } panel && panel.IsOpened)
                onTap(panel);
        }
    }

    /// <summary>Lets the player touch what lies below the mask, until that is given back.</summary>
    public IDisposable LendScreen()
    {
        EnabledMask(false);
        return new Loan(this, eventEra);
    }

    /// <summary>The HUD takes touches, although the event holds the player.</summary>
    public bool FreesHud { get; private set; }

    /// <summary>Keeps the HUD from taking touches, or lets it take them until the end of the event.</summary>
    public void LockHud(bool isLocked)
    {
        FreesHud = !isLocked;
        hudLock?.Dispose();
        hudLock = isLocked && LocalPlayer.Hud() is { } hud ? hud.InputLocker.Hold(this) : null;
    }

    /// <param name="onStart">Runs when the movie can be seen, or if there is nothing to be seen.</param>
    public void PlayMovie(string movieName, Action onStart) => PanelMovie.Open(movieName, onStart);

    /// <param name="onCompleteOpen">Runs when the choice is open, or can't be had.</param>
    public void OpenCharacterSelect(Action onCompleteOpen)
    {
        var screen = LendScreen();
        characterSelect = UIManager.I.ShowPanel<PanelIntroduction>(panel =>
        {
            panel.Initialize();
            panel.OnCompleteOpen = onCompleteOpen;
        }).Hold(screen).OnEnded(onCompleteOpen);
    }

    /// <param name="onEnd">Runs when the player has chosen, at once if the choice isn't open.</param>
    public void WaitForCharacterSelect(Action onEnd)
    {
        if (characterSelect is { } choice)
            choice.OnEnded(onEnd);
        else
            onEnd();
    }

    /// <param name="onComplete">Runs when the character stands there, or can't be had.</param>
    public void ShowEventCharacter(int baseCharaId, Vector2 offset, float scale, Action onComplete)
    {
        eventCharacter?.Cancel();
        var told = onComplete;
        eventCharacter = UIManager.I.PreparePanel<PanelEventCharacter>(panel => panel.Setup(baseCharaId, offset, scale, Tell))
            .OnEnded(Tell);

        void Tell()
        {
            var tell = told;
            told = static () => { };
            tell();
        }
    }

    /// <param name="onComplete">Runs when the character has gone, at once if there is none.</param>
    public void HideEventCharacter(Action onComplete)
    {
        if (eventCharacter is { Panel: { } panel } visit && panel != null)
        {
            visit.OnEnded(onComplete);
            panel.Close();
        }
        else
        {
            eventCharacter?.Cancel();
            onComplete();
        }
    }

    /// <returns>The panel on which it stands; null if nobody is there to say it.</returns>
    public PanelEventCharacter? ShowEventMessage(string text, int gender, bool isLipsync, string eyeName, string mouthName)
    {
        if (eventCharacter?.Panel is not { } panel || panel == null)
            return null;
        panel.ShowMessage(text, gender, isLipsync, eyeName, mouthName);
        return panel;
    }

    public void OpenCharacterCutIn(int baseCharacterId, Action onComplete)
    {
        var screen = LendScreen();
        PanelCharacterCutIn.Open(baseCharacterId).OnEnded(() =>
        {
            screen.Dispose();
            onComplete();
        });
    }

    public void OpenAttendTexture(
        PanelAttendTexture.TextureType type, string assetName, string assetBundleName, Action onClose, float inDirection, float outDirection,
        Vector2 offset)
    {
        var screen = LendScreen();
        PanelAttendTexture.OpenDialog(type, assetName, assetBundleName, inDirection, outDirection, offset).OnEnded(() =>
        {
            screen.Dispose();
            onClose();
        });
    }

    public void OpenPanelStartEntryCharacterFromCapsule(IReadOnlyList<int> baseCharacterIds, Action onComplete)
    {
        foreach (var id in baseCharacterIds)
            GlobalDataManager.I.EntryUnlockCharaId(id);
        var screen = LendScreen();
        UIManager.I.OpenPanelUnlockCharacter(baseCharacterIds, onClose: () =>
        {
            screen.Dispose();
            onComplete();
        });
    }

    public void OpenUnlockRecipeAnimation(IReadOnlyList<int> itemIds, Action onComplete)
    {
        var screen = LendScreen();
        UIManager.I.OpenPanelUnlockRecipe(itemIds, onClose: () =>
        {
            screen.Dispose();
            onComplete();
        });
    }

    void ClosePanels()
    {
        LockHud(false);
        FreesHud = false;
        eventCharacter?.Cancel();
        eventCharacter = null;
        characterSelect?.Cancel();
        characterSelect = null;
        foreach (var panel in (PanelBase?[])[UIManager.I.FindPanel<PanelCharacterCutIn>(), UIManager.I.FindPanel<PanelAttendTexture>(), UIManager.I.FindPanel<PanelMovie>()])
            if (panel != null)
                UIManager.I.DestroyPanel(panel);
        CloseMask();
    }

    /// <summary>Gives the screen back to the event that has lent it, if that still plays.</summary>
    sealed class Loan(EventManager events, int era) : IDisposable
    {
        bool isOver;

        public void Dispose()
        {
            if (!isOver && era == events.eventEra && !events.isPlayingVistrelStory)      // a talk needs the taps itself
                events.EnabledMask(true);
            isOver = true;
        }
    }
}
