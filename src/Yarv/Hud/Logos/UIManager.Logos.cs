/*
 * Plays logos from call to end, with playingLogos as the shared record of which are under way.
 * PlayLogo enters a logo there and starts loading its template; ShowLogo then builds the object
 * and ties the end of its animation to EndLogo, which takes the logo out and runs its callback.
 * Quest logos first pass through WaitForQuestEffect, which polls until that list is empty and the
 * stage is playing. A failed load also goes to EndLogo, so those who wait go on.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Logos: short banners over the screen at great moments. Several may play at once; those of quests wait for their turn.
public sealed partial class UIManager
{
    /// <summary>With those whose template is still loading.</summary>
    readonly List<PlayingLogo> playingLogos = [];

    /// <summary>The last logo of a quest or title, which doesn't outlive the battle.</summary>
    PlayingLogo? playingLogoTitle;

    /// <summary>Scripts name them by number.</summary>
    public enum LogoType
    {
        /// <summary>
        /// The order matters: each value is an index into LogoKind.All, TimeUp bounds the check in
        /// GetLogoSoundName, and PlayWaveLogo takes WaveStart to WaveClear as a range.
        /// </summary>
        Start,
        Clear,
        DungeonClear,
        Faild,
        Complete,
        Rankup,
        Order,
        OrderTalk,
        OrderSmart,
        ClearSmart,
        BossBattle,
        HonoraryTitle,
        QuestUpdate,
        HonoraryTitleBattle,
        WaveStart,
        WaveStartBoss,
        WaveClear,
        WaveComplete,
        TimeUp,
    }

    /// <summary>
    /// Logos still loading don't count here, while WaitForQuestEffectRoutine waits for those too.
    /// </summary>
    public bool IsPlayingLogo => playingLogos.Exists(static logo => logo.Object != null);

    /// <summary>The cue of a logo's jingle; empty for none.</summary>
    public static string GetLogoSoundName(LogoType type) =>
        type is >= 0 and <= LogoType.TimeUp ? LogoKind.All[(int)type].Jingle : "";

    /// <param name="onInit">Gets the logo before it is seen.</param>
    /// <param name="onComplete">Runs when it is gone, or can't be had.</param>
    /// <param name="title">Only for logos of quests.</param>
    public void PlayLogo(
        LogoType type, bool hideCharacterInformation, Action<SceneObject>? onInit = null, Action? onComplete = null, string title = "")
    {
        // Read once and handed to the logo, so that the information is shown again by the same
        // stage that hid it, even if another runs by then.
        var stage = ILogoStage.Running;
        stage?.OnBeginPlayLogo(type);
        if (hideCharacterInformation)
            stage?.HideCharacterInformation(true);
        var kind = LogoKind.All[(int)type];
        var jingle = kind.Jingle != "" && SoundManager.IsValid ? SoundManager.I.Load(SoundType.Jingle, kind.Jingle) : null;
        var logo = new PlayingLogo(type, jingle, hideCharacterInformation ? stage : null, onComplete);
        // Must come before the load: EndLogo ignores a logo that isn't in the list, and its
        // callback would be lost.
        playingLogos.Add(logo);
        AssetManager.LoadAsync<SceneObject>(
            AssetPath.Logo.GetAssetBundleName(kind.Template), AssetPath.Logo.GetAssetName(kind.Template),
            template => ShowLogo(logo, template, title, onInit), _ => EndLogo(logo));
    }

    /// <summary>Takes away the last logo of a quest or title. Nobody is told.</summary>
    public void ReleaseStartClearLogo()
    {
        // EndLogo leaves playingLogoTitle set, so it may name a logo that is already over; Remove
        // then gives false and nothing is released twice.
        if (playingLogoTitle is { } logo && playingLogos.Remove(logo))
            logo.Release();
        playingLogoTitle = null;
    }

    /// <summary>Calls when the player can act in the field and no logo plays.</summary>
    public void WaitForQuestEffect(Action? onComplete) => Run(WaitForQuestEffectRoutine(onComplete));

    public void PlayQuestLogo(ScenarioUpdateInfo info, Action? onComplete = null)
    {
        // In a tutorial no logo comes and the caller goes on at once. Without a running stage the
        // logo waits instead.
        if (ILogoStage.Running is { IsTutorial: true })
            onComplete?.Invoke();
        else
            PlayWhenFree(
                info.State switch
                {
                    ScenarioUpdateType.Start => LogoType.Start,
                    ScenarioUpdateType.Update => LogoType.QuestUpdate,
                    _ => LogoType.Clear,
                },
                info.Title, onComplete);
    }

    public void PlayStartLogo(string title, Action? onComplete = null) => PlayWhenFree(LogoType.Start, title, onComplete);

    public void PlayUpdateLogo(string title, Action? onComplete = null) => PlayWhenFree(LogoType.QuestUpdate, title, onComplete);

    public void PlayOrderLogo(Action? onComplete = null) => PlayLogo(LogoType.Order, true, null, onComplete);

    /// <param name="isKill">Gets the logo when it is in place.</param>
    public void PlayHonoraryTitleLogo(string title, Transform parent, Action<SceneObject>? isKill, Action? onComplete = null) =>
        PlayLogo(LogoType.HonoraryTitle, false, logo =>
        {
            // ShowLogo sets position and scale after this, so they count from the new parent.
            logo.Transform.SetParent(parent);
            SetLogoTitle(logo, title);
            isKill?.Invoke(logo);
        }, onComplete);

    public void PlayHonoraryTitleLogoBattle(string title, Action? onComplete = null) => WaitForQuestEffect(() =>
    {
        // Looked up only after the wait, since the stage may have changed since the call.
        ILogoStage.Running?.CallHonoraryTitle();
        PlayLogo(LogoType.HonoraryTitleBattle, false, logo => SetLogoTitle(logo, title), onComplete);
    });

    public void PlayDungeonClearLogo(Action<SceneObject>? onInit, Action? onComplete = null) =>
        PlayLogo(LogoType.DungeonClear, false, onInit, onComplete);

    public void PlayRankUpLogo(int rank) =>
        PlayLogo(LogoType.Rankup, true, logo => logo.Get<IRankLogo>(Scope.Children)?.Setup(rank));

    public void PlayCompleteLogo(Action? onComplete = null) => PlayLogo(LogoType.Complete, true, null, onComplete);

    public void PlayClearSmartLogo(Action? onComplete = null) => PlayLogo(LogoType.ClearSmart, true, null, onComplete);

    public void PlayOrderSmartLogo(Action? onComplete = null) => PlayLogo(LogoType.OrderSmart, true, null, onComplete);

    /// <summary>A new wave ends the logo of the one before.</summary>
    public void PlayWaveLogo(WaveEventState waveState, bool isBoss, Action? onComplete = null)
    {
        // FindAll gives a list of its own, needed because EndLogo removes from playingLogos.
        // WaveComplete is outside the range and plays to its end. The callbacks of the ended logos
        // run before the new one starts.
        var before = playingLogos.FindAll(
            static logo => logo.Object != null && logo.Type is >= LogoType.WaveStart and <= LogoType.WaveClear);
        before.ForEach(EndLogo);
        // isBoss counts only for PhaseStart: with it comes WaveStartBoss, without it the default
        // WaveStart.
        PlayLogo(
            waveState switch
            {
                WaveEventState.PhaseStart when isBoss => LogoType.WaveStartBoss,
                WaveEventState.PhaseEnd => LogoType.WaveClear,
                WaveEventState.EventEnd => LogoType.WaveComplete,
                _ => LogoType.WaveStart,
            },
            false, null, onComplete);
    }

    public void PlayTimeupLogo(string txt, Action? onComplete = null) =>
        PlayLogo(LogoType.TimeUp, false, logo => SetLogoTitle(logo, txt), onComplete);

    static void SetLogoTitle(SceneObject logo, string title)
    {
        if (logo.Get<LogoWithTitle>(Scope.Children) is { } titled)
            titled.SetTitle(title);
    }

    /// <summary>Above all other screens.</summary>
    static void RaiseLogo(SceneObject logo)
    {
        var layer = SortingLayer.Id("SystemUI");
        List<Renderer> renderers = [];
        logo.GetAll(Scope.Children, renderers);
        foreach (var renderer in renderers)
            renderer.SortingLayerId = layer;
        var canvas = logo.Get<Canvas>() is { } own ? own : logo.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingLayerId) = (true, layer);
    }

    void ShowLogo(PlayingLogo logo, AssetRef<SceneObject> template, string title, Action<SceneObject>? onInit)
    {
        // The manager can be destroyed while the template loads. No PlayingLogo has taken the
        // template yet, so it has to be given back here.
        if (this == null)
        {
            template.Release();
            return;
        }

        var made = logo.Show(template, MainCanvasTransform);
        if (onInit is not null)
            Guard(() => onInit(made));
        // Runs after onInit, so for these types the title given to PlayLogo wins. Other types set
        // theirs within onInit.
        if (logo.Type is LogoType.Start or LogoType.Clear or LogoType.QuestUpdate)
            SetLogoTitle(made, title);
        // Only the latest is kept; an earlier one plays on until its own animation ends.
        // HonoraryTitleBattle isn't among them, so ReleaseStartClearLogo leaves it alone.
        if (logo.Type is LogoType.Start or LogoType.Clear or LogoType.QuestUpdate or LogoType.HonoraryTitle)
            playingLogoTitle = logo;
        RaiseLogo(made);
        made.Add<AnimatorPlayEndListener>().OnComplete = () => EndLogo(logo);
        var kind = LogoKind.All[(int)logo.Type];
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (kind.Position, new Vector3(kind.Scale));
    }

    void EndLogo(PlayingLogo logo)
    {
        // The animation's end, a failed load and a new wave all lead here; only the first finds
        // the logo, so it is released and reported once. It leaves the list before its callback
        // runs, which may thus start the next logo.
        if (playingLogos.Remove(logo))
            logo.End();
    }

    IEnumerator WaitForQuestEffectRoutine(Action? onComplete)
    {
        // If two quest logos wait, the first to get through enters the list at once through
        // PlayLogo, and the second sees a count of 1 and waits on. When all is free already, no
        // frame is lost.
        while (ILogoStage.Running is not { IsPlaying: true } || playingLogos.Count > 0)
            yield return null;
        onComplete?.Invoke();
    }

    void PlayWhenFree(LogoType type, string title, Action? onComplete) =>
        WaitForQuestEffect(() => PlayLogo(type, true, null, onComplete, title));
}
