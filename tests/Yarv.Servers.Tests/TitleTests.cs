/*
 * Checks that counted missions earn honorary titles and achievements in the right order. The test
 * writes titles, missions and an achievement, registers a player, and then sends counts to that
 * same player, so each assertion depends on the counts before it.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public sealed class TitleTests : RuleTest
{
    const int Frog = 2005;

    [Fact]
    public void Titles_that_raise_one_stat_are_earned_in_their_order()
    {
        World.WriteTable("HonoraryTitle", Title(12, 2, MissionEnchantType.Atk, 1), Title(11, 1, MissionEnchantType.Atk, 2), Title(13, 3, MissionEnchantType.Hp, 1));
        World.WriteRows(
            new WorldMission { MissionId = 1, TargetType = TargetType.AllEnemy },
            new WorldMission { MissionId = 2, TargetType = TargetType.Enemy, TargetValue = Frog },
            new WorldMission { MissionId = 3, TargetType = TargetType.ClearDungeon });
        World.WriteRows(new WorldAchievement { Achievement = "patrol", MissionId = 1, NeedNum = 3 });
        var player = Register();

        Assert.Empty(player.Titles.Count(TargetType.Enemy, Frog + 1));
        Assert.Empty(player.Titles.Count(TargetType.Enemy, Frog));         // done, but its column begins with another
        Assert.Empty(player.Titles.Count(TargetType.AllEnemy));
        // The second count meets the NeedNum of 2 for title 11. Title 12, whose mission was done
        // earlier but had to wait behind 11, comes in the same result.
        Assert.Equal([11, 12], player.Titles.Count(TargetType.AllEnemy));
        Assert.Empty(player.Titles.ListAchievements());
        Assert.Empty(player.Titles.Count(TargetType.AllEnemy));
        Assert.Equal(["patrol"], player.Titles.ListAchievements());
        Assert.Equal([11, 12], player.State.UnseenTitleIds);
    }

    static MasterHonoraryTitle Title(int id, int mission, MissionEnchantType stat, int times) => new()
    {
        Id = id, MissionIndex = mission, MissionEnchantType = stat, MasterMissions = [new MasterMission { Id = mission, NeedNum = times }],
    };
}
