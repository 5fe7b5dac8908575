/*
 * Registers the login bonus, lottery and terms screens, and ties the pictures under "daily/" to
 * the asset paths that the first two load from.
 */
namespace Yarv.SampleWorld;

/// <summary>What awaits those who come back: new terms, stamp cards, and lots.</summary>
static class LoginBonusContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen(LoginBonusScreen.Panel(world.Kit));
        world.AddScreen(LotteryScreen.Panel(world.Kit));
        world.AddScreen(TermsScreen.Panel(world.Kit));
        var ribbon = AssetPath.LoginBonus.TitleRibbon;
        world.AddPicture(ribbon.Of(1), "daily/ribbon");
        var (ground, label) = (AssetPath.LoginBonus.DayGround, AssetPath.LoginBonus.DayLabel);
        world.AddPicture(ground.Of(LoginBonuses.FestivalFrame), "daily/day_festival");
        world.AddPicture(label.Of(LoginBonuses.FestivalFrame), "daily/label_festival");
        var header = AssetPath.LotteryBonus.HeaderImage;
        // The lottery's header shows the same ribbon drawing as the login bonus title, so a change
        // to that picture shows in both.
        world.AddPicture(header.Of(Lots.Header), "daily/ribbon");
    }
}
