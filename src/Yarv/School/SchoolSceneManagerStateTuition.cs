using System.Collections;
using Engine;

namespace Yarv;

/// <summary>The classroom, with lessons on its boards and the way out to try them.</summary>
public sealed class SchoolSceneManagerStateTuition : SchoolSceneManagerStateBase
{
    const string Music = "paripipo_areaboss";
    const double FadeInTime = 1;

    protected override void OnFirstFrame() => Run(Enter());

    IEnumerator Enter()
    {
        OpenMenu(SchoolSceneState.None);
        SoundManager.I.RequestBGM(Music, 1, 0.5f);
        yield return CreatePanel<PanelArea>(static panel =>
        {
            panel.OpenImmediate();
            ScreenTransitionManager.I.Fade(TransitionType.In, Color.Black, FadeInTime);
        });
    }
}
