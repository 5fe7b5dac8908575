using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The classroom, with lessons on its boards and the way out to try them.</summary>
public sealed class SchoolSceneManagerStateTuition : SchoolSceneManagerStateBase
{
    const string Music = "paripipo_areaboss";
    const double FadeInTime = 1;

    readonly AssetHolder<SceneObject> panelAsset = new();
    PanelArea? panel;

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        if (panel != null)
            panel!.DestroyPanel();
        panelAsset.Release();
        if (UIManager.IsValid && UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.Close();
        base.Exit(next);
    }

    protected override void OnFirstFrame() => Run(Enter());

    IEnumerator Enter()
    {
        var menu = UIManager.I.PanelGlobalMenu!;
        menu.ActivePlace(SchoolSceneState.None);
        menu.Open();
        SoundManager.I.RequestBGM(Music, 1, 0.5f);
        yield return panelAsset.LoadUITemplate("School/PanelArea");
        if (!panelAsset.HasAsset)
            yield break;        // the player has read why, and is on his way to the title
        panel = UIManager.I.CreatePanelToMain<PanelArea>(panelAsset)!;
        panel.OpenImmediate();
        ScreenTransitionManager.I.Fade(TransitionType.In, Color.Black, FadeInTime);
    }
}
