using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The boss rush's own place, with its own music.</summary>
public sealed class SchoolSceneManagerStateBossRush : SchoolSceneManagerStateBase
{
    const double FadeInTime = 0.3;
    const float MusicFadeTime = 0.1f;
    const float MusicEndTime = 1.5f;

    /// <summary>Above that of screens and fields.</summary>
    internal const int BGM_PRIORITY = 10;

    internal const string Music = "BGM_area_Resistance";

    readonly AssetHolder<SceneObject> panelAsset = new();
    PanelBossRush? panel;

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        if (panel != null)
            panel!.DestroyPanel();
        panelAsset.Release();
        if (UIManager.IsValid && UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.Close();
        if (SoundManager.IsValid)
            SoundManager.I.StopBGM(MusicEndTime, MusicEndTime, BGM_PRIORITY);
        base.Exit(next);
    }

    protected override void OnFirstFrame() => Run(Enter());

    IEnumerator Enter()
    {
        var menu = UIManager.I.PanelGlobalMenu!;
        menu.ActivePlace(SchoolSceneState.BossRush);
        menu.Open();
        yield return panelAsset.LoadUITemplate("BossRush/PanelBossRush");
        if (!panelAsset.HasAsset)
            yield break;        // the player has read why, and is on his way to the title
        SoundManager.I.RequestBGM(Music, MusicFadeTime, MusicFadeTime, BGM_PRIORITY);
        if (UIManager.I.PanelDabpad != null)
            UIManager.I.PanelDabpad!.Object.Active = false;
        panel = UIManager.I.CreatePanelToMain<PanelBossRush>(panelAsset)!;
        var hasFailed = false;
        yield return panel.Setup(() => hasFailed = true);
        if (hasFailed)
        {
            Owner.ReturnMMOField();
            yield break;
        }

        panel.OpenImmediate();
        var transitions = ScreenTransitionManager.I;
        transitions.Fade(TransitionType.In, transitions.GetPanelInfo("Default").PrevColor, FadeInTime, null, isLoad: true, useTips: false);
        yield return panel.Explain();
    }
}
