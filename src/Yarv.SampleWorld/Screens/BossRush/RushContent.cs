/*
 * Registers the boss rush with the world: first its eight screens, each built from the world's
 * kit, then the pictures that are loaded by asset path.
 */
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The screens of the boss rush, and the pictures of its seasons.</summary>
static class RushContent
{
    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        world.AddScreen(SeasonScreen.Season(kit));
        world.AddScreen(RankingScreens.Ranking(kit));
        world.AddScreen(RankingScreens.Fighter(kit));
        world.AddScreen(AwardScreens.Rewards(kit));
        world.AddScreen(AwardScreens.Emblems(kit));
        world.AddScreen(AwardScreens.Emblem(kit));
        world.AddScreen(SeasonEndScreen.Result(kit));
        world.AddScreen(RunEndScreen.Result(kit));
        var (emblem, title) = (AssetPath.BossRush.EmblemIcon, AssetPath.BossRush.TitleImage);
        // Icon 0 is added to the listed ones; the season's end shows it to players without a rank.
        foreach (var icon in Rushes.EmblemIcons.Prepend(0))
            world.AddPicture(emblem.Of(icon), $"rush/emblem_{icon}");
        // Seasons count from 1, and the last pictured one is included.
        for (var season = 1; season <= Rushes.LastPictured; season++)
            world.AddPicture(title.Of(Rushes.King, season), $"rush/season_{season}");
    }
}
