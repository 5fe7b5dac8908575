namespace Yarv.SampleWorld;

/// <summary>What awaits those who come back: new terms, stamp cards, and lots.</summary>
static class LoginBonusContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen("PanelLoginBonus", LoginBonusScreen.Panel(world.Kit));
        world.AddScreen("PanelLoginLottery", LotteryScreen.Panel(world.Kit));
        world.AddScreen("PanelChangePolicy", TermsScreen.Panel(world.Kit));
        var ribbon = AssetPath.LoginBonus.TitleRibbon;
        world.AddPicture(ribbon.GetAssetBundleName(1), ribbon.GetAssetName(1), "daily/ribbon");
        var (ground, label) = (AssetPath.LoginBonus.DayGround, AssetPath.LoginBonus.DayLabel);
        world.AddPicture(ground.GetAssetBundleName(LoginBonuses.FestivalFrame), ground.GetAssetName(LoginBonuses.FestivalFrame), "daily/day_festival");
        world.AddPicture(label.GetAssetBundleName(LoginBonuses.FestivalFrame), label.GetAssetName(LoginBonuses.FestivalFrame), "daily/label_festival");
        var header = AssetPath.LotteryBonus.HeaderImage;
        world.AddPicture(header.GetAssetBundleName(Lots.Header), header.GetAssetName(Lots.Header), "daily/ribbon");
    }
}
