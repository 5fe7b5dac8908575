namespace Yarv.SampleWorld;

/// <summary>The stamp cards for those who come back.</summary>
static class LoginBonusContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen("PanelLoginBonus", LoginBonusScreen.Panel(world.Kit));
        var ribbon = AssetPath.LoginBonus.TitleRibbon;
        world.AddPicture(ribbon.GetAssetBundleName(1), ribbon.GetAssetName(1), "daily/ribbon");
    }
}
