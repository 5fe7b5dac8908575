/*
 * Opens the shop panel on the state's first frame, and closes the global menu when the state is
 * left.
 */
using Dravik;

namespace Yarv;

public sealed class SchoolSceneManagerStateShop : SchoolSceneManagerStateBase
{
    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        base.Exit(next);
        if (UIManager.IsValid && UIManager.I.PanelGlobalMenu is { } menu)
            menu.Close();
    }

    protected override void OnFirstFrame() => PanelShop.OpenShopPanel();
}
