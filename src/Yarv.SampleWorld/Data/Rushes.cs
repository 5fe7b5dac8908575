/*
 * Holds the boss rush as a single row: when it runs, in which dungeon, and what it gives for a
 * rank, for points and for total points. Rows puts it together from small helpers, so that each
 * reward is one short call. Emblems tie the rest together: a number from 1 up picks the text,
 * serves as id and icon at once, and comes out again through EmblemIcons. ServerTables copies Rows
 * into its own list.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>The boss rush. A season lasts a week, and the next one follows at once.</summary>
static class Rushes
{
    /// <summary>
    /// The RushId of the only row. The season is counted apart from it.
    /// </summary>
    public const int King = 1;

    /// <summary>Emblems have two digits for the season.</summary>
    public const int LastPictured = 99;

    /// <summary>A Monday, as the day of the game begins.</summary>
    static readonly DateTime Start = new(2025, 12, 29, 7, 0, 0, DateTimeKind.Utc);

    /// <summary>Gold, silver and copper.</summary>
    static readonly string[] Emblems = ["大王が「まいった」と言った、あかし。", "大王に おぼえられた、あかし。", "大王を あせらせた、あかし。"];

    /// <summary>
    /// The row is built anew at each read. Ranks 1 to 3 pass an emblem number; the entries for 4,
    /// 11 and 51 pass 0 and so get a null Emblem.
    /// </summary>
    public static IReadOnlyList<WorldRush> Rows =>
    [
        new()
        {
            // The Season set below has a twin in RankReward, which writes 1 into each emblem. The
            // two have to change together.
            RushId = King,
            Season = 1,
            DungeonId = Dungeons.Rush,
            StartAt = Start,
            EndAt = Start.AddDays(7),
            RankRewards =
            [
                RankReward(1, 1, Medals(100), Amount(Currencies.Gold, 100), Amount(Materials.GoldOrigami, 3)),
                RankReward(2, 2, Medals(80), Amount(Currencies.Gold, 50), Amount(Materials.GoldOrigami, 2)),
                RankReward(3, 3, Medals(60), Amount(Currencies.Gold, 30), Amount(Materials.GoldOrigami)),
                RankReward(4, 0, Medals(50), Amount(Currencies.Gold, 20), Amount(Materials.GoldOrigami)),
                RankReward(11, 0, Medals(30), Amount(Currencies.CapsuleTicket, 2)),
                RankReward(51, 0, Medals(20), Amount(Currencies.CapsuleTicket)),
            ],
            PointRewards =
            [
                PointReward(500, Amount(Foods.Milk, 2)), PointReward(1000, Medals(10)), PointReward(2000, Amount(Materials.GoldOrigami)),
                PointReward(4000, Amount(Currencies.CapsuleTicket)), PointReward(7000, Medals(30)), PointReward(10_000, Amount(Materials.GoldOrigami, 2)),
            ],
            TotalPointRewards =
            [
                TotalReward(5000, Medals(10)), TotalReward(20_000, Amount(Currencies.CapsuleTicket)), TotalReward(50_000, Amount(Currencies.Gold, 50)),
                TotalReward(100_000, Amount(Materials.GoldOrigami, 3)),
            ],
        },
    ];

    /// <summary>
    /// Follows the texts: three of them give 1, 2, 3, the same numbers that RankReward uses as
    /// IconId. A further text adds a number here, but no rank awards it until a call passes it.
    /// </summary>
    public static IEnumerable<int> EmblemIcons => Enumerable.Range(1, Emblems.Length);

    /// <summary>
    /// Names the medal's item once for all three kinds of reward.
    /// </summary>
    static GeneralItem Medals(int amount) => Amount(Keepsakes.FestivalMedal, amount);

    /// <param name="emblem">0 for none.</param>
    static RushRankReward RankReward(int rank, int emblem, params GeneralItem[] gifts) => new()
    {
        Rank = rank,
        Rewards = [.. gifts],
        Emblem = emblem > 0 ? new() { Id = emblem, Season = 1, IconId = emblem, Description = Emblems[emblem - 1] } : null,
    };

    /// <summary>
    /// Takes exactly one gift, where a rank can have several.
    /// </summary>
    static RushPointReward PointReward(int point, GeneralItem gift) => new() { Point = point, Reward = gift };

    /// <summary>
    /// The threshold is a long, so it may go past the range of an int, unlike that of PointReward.
    /// </summary>
    static RushTotalPointReward TotalReward(long point, GeneralItem gift) => new() { Point = point, Reward = gift };
}
