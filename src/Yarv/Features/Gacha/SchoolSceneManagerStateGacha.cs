using Dravik;

namespace Yarv;

public sealed class SchoolSceneManagerStateGacha : SchoolSceneManagerStateBase
{
    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        base.Exit(next);
        if (UIManager.IsValid && UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.Close();
    }

    protected override void OnFirstFrame() => PanelGacha.OpenGachaPanel();
}
