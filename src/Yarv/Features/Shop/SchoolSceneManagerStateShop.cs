/*
 * Opens the shop panel on the first frame of this state.
 */
namespace Yarv;

public sealed class SchoolSceneManagerStateShop : SchoolSceneManagerStateBase
{
    protected override void OnFirstFrame() => PanelShop.OpenShopPanel();
}
