using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The screens of the boss rush, and the pictures of its seasons.</summary>
static class RushContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen("BossRush/PanelBossRush", SeasonScreen.Season(kit));
        world.AddScreen("BossRush/PanelBossRushRanking", RankingScreens.Ranking(kit));
        world.AddScreen("BossRush/PanelRankingUserStatus", RankingScreens.Fighter(kit));
        world.AddScreen("BossRush/PanelBossRushRewards", AwardScreens.Rewards(kit));
        world.AddScreen("BossRush/PanelBossRushEmblem", AwardScreens.Emblems(kit));
        world.AddScreen(PanelEmblemDetail.TemplateName, AwardScreens.Emblem(kit));
        world.AddScreen("BossRush/PanelBossRushResult", SeasonEndScreen.Result(kit));
        world.AddScreen("BattleEvent/PanelRankingResult", RunEndScreen.Result(kit));
        var (emblem, title) = (AssetPath.BossRush.EmblemIcon, AssetPath.BossRush.TitleImage);
        foreach (var icon in Rushes.EmblemIcons.Prepend(0))
            world.AddPicture(emblem.Of(icon), $"rush/emblem_{icon}");
        for (var season = 1; season <= Rushes.LastPictured; season++)
            world.AddPicture(title.Of(Rushes.King, season), $"rush/season_{season}");
    }
}
