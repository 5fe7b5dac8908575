/*
 * Keeps the achievements in one list, each with the mission that counts towards it and the number
 * it takes, and derives the servers' rows from that list, so that the two can't differ.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;

namespace Yarv.SampleWorld;

/// <summary>What the game service remembers of a player.</summary>
static class Achievements
{
    /// <summary>In the order of the list, and with the mission that counts them.</summary>
    public static readonly IReadOnlyList<(string Id, string Icon, string Name, string Desc, int Mission, int Times)> All =
    [
        ("first_craft", "craft", "はじめての工作", "工作室で 一つ つくる", 1, 1),
        ("craft_master", "sword_master", "名工", "工作室で 30こ つくる", 1, 30),
        ("patrol", "eraser_crumbs", "放課後の見まわり", "モンスターを 10回 しずめる", 6, 10),
        ("guardian", "large_sword_master", "校庭の守り手", "モンスターを 300回 しずめる", 6, 300),
        ("angler", "fish_red", "テストの前のひとつり", "アカペンを 5ひき つる", 3, 5),
        ("capsules", "capsule_open", "まわしずき", "カプセルを 10こ あける", 4, 10),
        ("explorer", "dungeon", "地下室たんけん隊", "ダンジョンを クリアする", 7, 1),
        ("together", "coop", "みんなで一歩", "協力して ダンジョンを クリアする", 8, 1),
    ];

    /// <summary>
    /// Leaves out icon and texts: "patrol" becomes mission 6 with 10 times. Entries may share a
    /// mission, as the two for crafting do with 1 and 30 times.
    /// </summary>
    public static IEnumerable<WorldAchievement> Rows =>
        All.Select(static row => new WorldAchievement { Achievement = row.Id, MissionId = row.Mission, NeedNum = row.Times });
}
