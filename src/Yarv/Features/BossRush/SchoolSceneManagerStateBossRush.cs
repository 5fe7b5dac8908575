/*
 * Opens the boss rush's panel with its music when the state is entered, and stops that music when
 * it is left. The first frame starts a coroutine that makes the panel, sets it up, and only then
 * uncovers the screen; a failed setup leads back to the field instead.
 */
using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>The boss rush's own place, with its own music.</summary>
public sealed class SchoolSceneManagerStateBossRush : SchoolSceneManagerStateBase
{
    const double FadeInTime = 0.3;
    const float MusicFadeTime = 0.1f;
    const float MusicEndTime = 1.5f;

    /// <summary>Above that of screens and fields.</summary>
    internal const int BGM_PRIORITY = SoundManager.SCREEN_BGM_PRIORITY;

    internal const string Music = "BGM_area_Resistance";

    PanelBossRush? panel;

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        base.Exit(next);
        if (SoundManager.IsValid)
            SoundManager.I.StopBGM(MusicEndTime, MusicEndTime, BGM_PRIORITY);
    }

    protected override void OnFirstFrame() => Run(Enter());

    IEnumerator Enter()
    {
        OpenMenu(SchoolSceneState.BossRush);
        yield return CreatePanel<PanelBossRush>(created => panel = created);
        if (panel == null)
            yield break;
        SoundManager.I.RequestBGM(Music, MusicFadeTime, MusicFadeTime, BGM_PRIORITY);
        // A coroutine can't return a value, so Setup reports failure through the callback, and the
        // flag is read once Setup has ended.
        var hasFailed = false;
        yield return panel.Setup(() => hasFailed = true);
        if (hasFailed)
        {
            Owner.ReturnMMOField();
            yield break;
        }

        panel.OpenImmediate();
        ScreenTransitionManager.I.Uncover(FadeInTime);
        yield return panel.Explain();
    }
}
