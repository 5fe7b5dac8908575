/*
 * Ties one season of a boss rush to its dungeon, its running time and three separate lists of
 * rewards: by rank, by points and by total points.
 */
using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A season of a boss rush.</summary>
[Model]
public partial class WorldRush
{
    [Key(1)] public int RushId { get; set; }
    [Key(2)] public int Season { get; set; }

    /// <summary>A <see cref="MasterDungeon"/>.</summary>
    [Key(3)] public int DungeonId { get; set; }

    [Key(4)] public DateTime StartAt { get; set; }
    [Key(5)] public DateTime EndAt { get; set; }
    [Key(6)] public List<RushRankReward> RankRewards { get; set; }
    [Key(7)] public List<RushPointReward> PointRewards { get; set; }
    [Key(8)] public List<RushTotalPointReward> TotalPointRewards { get; set; }
}
