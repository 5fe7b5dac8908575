using System.Collections.Generic;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>The boss rush, with its first season.</summary>
static class Rushes
{
    public static IReadOnlyList<WorldRush> Rows =>
    [
        new()
        {
            RushId = 1,
            Season = 1,
            DungeonId = Dungeons.Rush,
            StartAt = Calendar.Start,
            EndAt = Calendar.End,
            RankRewards =
            [
                RankReward(1, 1, "大王のともだち", 100), RankReward(2, 2, "大王のなかま", 50), RankReward(4, 3, "大王のお客さん", 20),
            ],
            PointRewards =
            [
                new() { Point = 500, Reward = Amount(Foods.Milk, 2) },
                new() { Point = 2000, Reward = Amount(Materials.GoldOrigami) },
            ],
            TotalPointRewards = [new() { Point = 10_000, Reward = Amount(Currencies.Gold, 50) }],
        },
    ];

    static RushRankReward RankReward(int rank, int emblem, string description, int medals) => new()
    {
        Rank = rank,
        Rewards = [Amount(Keepsakes.FestivalMedal, medals)],
        Emblem = new Emblem { Id = emblem, Season = 1, IconId = emblem, Description = description },
    };
}
