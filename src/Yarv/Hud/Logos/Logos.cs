/*
 * Plays logos through one path: PlayLogo hands over to Part.Play, which enters the logo in Playing
 * and loads its template; Show puts it on the main canvas and adds a listener; when the animation
 * is over, End takes it out again. Callers that go through WaitForQuestEffect first wait for a
 * playing stage and an empty Playing, so an entry that stayed there would hold them up. Template,
 * place, scale and jingle come from LogoKind.All, by the number of the type.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Logos: short banners over the screen at great moments. Several may play at once; those of quests wait for their turn.
/// </summary>
public static class Logos
{
    extension(UIManager ui)
    {
        // Logos whose template is still loading don't count here, though they do in WaitUntilFree.
        public bool IsPlayingLogo => ui.Part<Part>().Playing.Exists(static logo => logo.Object != null);

        /// <param name="onInit">Gets the logo before it is seen.</param>
        /// <param name="onComplete">Runs when it is gone, or can't be had.</param>
        /// <param name="title">Only for logos of quests.</param>
        public void PlayLogo(
            LogoType type, bool hideCharacterInformation, Action<SceneObject>? onInit = null, Action? onComplete = null, string title = "") =>
            ui.Part<Part>().Play(type, hideCharacterInformation, onInit, onComplete, title);

        /// <summary>Takes away the last logo of a quest or title. Nobody is told.</summary>
        public void ReleaseStartClearLogo() => ui.Part<Part>().ReleaseTitle();

        /// <summary>Calls when the player can act in the field and no logo plays.</summary>
        public void WaitForQuestEffect(Action? onComplete) => ui.Run(ui.Part<Part>().WaitUntilFree(onComplete));

        public void PlayQuestLogo(ScenarioUpdateInfo info, Action? onComplete = null)
        {
            // Without a stage this doesn't match, and the logo waits until one is playing.
            if (ILogoStage.Running is { IsTutorial: true })
                onComplete?.Invoke();
            else
                PlayWhenFree(
                    ui, info.State switch
                    {
                        ScenarioUpdateType.Start => LogoType.Start,
                        ScenarioUpdateType.Update => LogoType.QuestUpdate,
                        _ => LogoType.Clear,
                    },
                    info.Title, onComplete);
        }

        public void PlayStartLogo(string title, Action? onComplete = null) => PlayWhenFree(ui, LogoType.Start, title, onComplete);

        public void PlayUpdateLogo(string title, Action? onComplete = null) => PlayWhenFree(ui, LogoType.QuestUpdate, title, onComplete);

        public void PlayOrderLogo(Action? onComplete = null) => ui.PlayLogo(LogoType.Order, true, null, onComplete);

        /// <param name="isKill">Gets the logo when it is in place.</param>
        public void PlayHonoraryTitleLogo(string title, Transform parent, Action<SceneObject>? isKill, Action? onComplete = null) =>
            ui.PlayLogo(LogoType.HonoraryTitle, false, logo =>
            {
                logo.Transform.SetParent(parent);
                SetTitle(logo, title);
                isKill?.Invoke(logo);
            }, onComplete);

        public void PlayHonoraryTitleLogoBattle(string title, Action? onComplete = null) => ui.WaitForQuestEffect(() =>
        {
            // Called after the wait, so that the ring comes together with the logo.
            ILogoStage.Running?.CallHonoraryTitle();
            ui.PlayLogo(LogoType.HonoraryTitleBattle, false, logo => SetTitle(logo, title), onComplete);
        });

        public void PlayDungeonClearLogo(Action<SceneObject>? onInit, Action? onComplete = null) =>
            ui.PlayLogo(LogoType.DungeonClear, false, onInit, onComplete);

        public void PlayRankUpLogo(int rank) =>
            ui.PlayLogo(LogoType.Rankup, true, logo => logo.Get<CharacterRankUpLogo>()!.Setup(rank));

        public void PlayCompleteLogo(Action? onComplete = null) => ui.PlayLogo(LogoType.Complete, true, null, onComplete);

        public void PlayClearSmartLogo(Action? onComplete = null) => ui.PlayLogo(LogoType.ClearSmart, true, null, onComplete);

        public void PlayOrderSmartLogo(Action? onComplete = null) => ui.PlayLogo(LogoType.OrderSmart, true, null, onComplete);

        /// <summary>A new wave ends the logo of the one before.</summary>
        public void PlayWaveLogo(WaveEventState waveState, bool isBoss, Action? onComplete = null)
        {
            // Comes first, so that the old banner is gone before the new one is shown. Below,
            // isBoss matters only at PhaseStart.
            ui.Part<Part>().EndWaves();
            ui.PlayLogo(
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
            ui.PlayLogo(LogoType.TimeUp, false, logo => SetTitle(logo, txt), onComplete);
    }

    static void PlayWhenFree(UIManager ui, LogoType type, string title, Action? onComplete) =>
        ui.WaitForQuestEffect(() => ui.PlayLogo(type, true, null, onComplete, title));

    static void SetTitle(SceneObject logo, string title)
    {
        if (logo.Get<LogoWithTitle>(Scope.Children) is { } titled)
            titled.SetTitle(title);
    }

    sealed class Part : UIPart
    {
        /// <summary>The last logo of a quest or title, which doesn't outlive the battle.</summary>
        PlayingLogo? titled;

        /// <summary>With those whose template is still loading.</summary>
        public List<PlayingLogo> Playing { get; } = [];

        public void Play(LogoType type, bool hideCharacterInformation, Action<SceneObject>? onInit, Action? onComplete, string title)
        {
            var stage = ILogoStage.Running;
            stage?.OnBeginPlayLogo(type);
            if (hideCharacterInformation)
                stage?.HideCharacterInformation(true);
            // Rankup is 5, for example, and takes the sixth entry: logo_rankup_new at scale 50,
            // with JIN008.
            var kind = LogoKind.All[(int)type];
            var jingle = kind.Jingle != "" && SoundManager.IsValid ? SoundManager.I.Load(SoundType.Jingle, kind.Jingle) : null;
            // HideCharacterInformation counts its calls, so the logo gets the very stage that was
            // told true, or null if nothing was to be hidden.
            var logo = new PlayingLogo(type, jingle, hideCharacterInformation ? stage : null, onComplete);
            Playing.Add(logo);
            // A template that can't be loaded ends the logo, or it would stay in Playing and block
            // those who wait.
            AssetManager.LoadAsync<SceneObject>(
                AssetPath.Logo.Of(kind.Template),
                template => Show(logo, template, title, onInit), _ => End(logo));
        }

        public void ReleaseTitle()
        {
            // Taken out of the list before the release: if the listener then calls End, Remove
            // finds nothing and nobody is told. A logo that has already ended isn't released
            // again.
            if (titled is { } logo && Playing.Remove(logo))
                logo.Release();
            titled = null;
        }

        /// <summary>
        /// WaveStart, WaveStartBoss and WaveClear lie next to each other in the enum; WaveComplete
        /// is left to play on. FindAll makes a new list, so End can take from Playing during the
        /// walk.
        /// </summary>
        public void EndWaves() =>
            Playing.FindAll(static logo => logo.Object != null && logo.Type is >= LogoType.WaveStart and <= LogoType.WaveClear).ForEach(End);

        public IEnumerator WaitUntilFree(Action? onComplete)
        {
            // Several may wait at once. The first to go on enters its logo in Playing, even before
            // the template is there, so the others see it and keep waiting.
            while (ILogoStage.Running is not { IsPlaying: true } || Playing.Count > 0)
                yield return null;
            onComplete?.Invoke();
        }

        void Show(PlayingLogo logo, AssetRef<SceneObject> template, string title, Action<SceneObject>? onInit)
        {
            // The UI can be gone when loading is done; the template is then given back here, as no
            // logo takes it.
            if (UI == null)
            {
                template.Release();
                return;
            }

            var made = logo.Show(template, UI.MainCanvasTransform);
            // Run as a routine, so that a fault in onInit doesn't keep the listener below from
            // being added; without that, the end of the animation would not be noticed.
            if (onInit is not null)
                UI.Run(Init(onInit, made));
            if (logo.Type is LogoType.Start or LogoType.Clear or LogoType.QuestUpdate)
                SetTitle(made, title);
            // HonoraryTitle gets its text in its own onInit, but ReleaseTitle must reach it too.
            if (logo.Type is LogoType.Start or LogoType.Clear or LogoType.QuestUpdate or LogoType.HonoraryTitle)
                titled = logo;
            Raise(made);
            // The listener looks for an animator in the children; if there is none, the logo ends
            // at the listener's first frame.
            made.Add<AnimatorPlayEndListener>().OnComplete = () => End(logo);
            var kind = LogoKind.All[(int)logo.Type];
            (made.Transform.LocalPosition, made.Transform.LocalScale) = (kind.Position, new Vector3(kind.Scale));
        }

        /// <summary>A fault in there ends only its routine.</summary>
        static IEnumerator Init(Action<SceneObject> onInit, SceneObject made)
        {
            onInit(made);
            yield break;
        }

        void End(PlayingLogo logo)
        {
            // End can come from the listener, from EndWaves, and again when the object is
            // destroyed; only the first call finds the logo in the list.
            if (Playing.Remove(logo))
                logo.End();
        }

        /// <summary>Above all other screens.</summary>
        static void Raise(SceneObject logo)
        {
            logo.SetLayer(LayerID.UI, children: true);
            var layer = SortingLayer.Id("SystemUI");
            List<Renderer> renderers = [];
            logo.GetAll(Scope.Children, renderers);
            foreach (var renderer in renderers)
                renderer.SortingLayerId = layer;
            // A canvas that the template brings is used again, and one is added only where it is
            // missing.
            var canvas = logo.Get<Canvas>() is { } own ? own : logo.Add<Canvas>();
            (canvas.OwnOrder, canvas.SortingLayerId) = (true, layer);
        }
    }
}
