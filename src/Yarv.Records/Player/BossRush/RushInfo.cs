using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A season of a boss rush, as the player stands in it.</summary>
[Model]
public partial class RushInfo
{
    [Key(1)] public int RushId { get; set; }
    [Key(2)] public int Season { get; set; }

    /// <summary>0 without a rank.</summary>
    [Key(3)] public int Rank { get; set; }

    /// <summary>The best score of one run.</summary>
    [Key(4)] public int Point { get; set; }

    [Key(5)] public RushPointReward? NextPointReward { get; set; }
    [Key(6)] public MasterDungeon MasterDungeon { get; set; }
    [Key(7)] public List<RushRule> Rules { get; set; }
    [Key(8)] public RushStatus Status { get; set; }

    /// <summary>What the final rank earned.</summary>
    [Key(9)] public RushRankReward? FixedRankReward { get; set; }

    /// <summary>The score of all runs.</summary>
    [Key(10)] public long TotalPoint { get; set; }

    [Key(11)] public RushTotalPointReward? NextTotalPointReward { get; set; }

    /// <summary>Tells "all rewards earned" from "there are none".</summary>
    [Key(12)] public bool HasTotalPointReward { get; set; }
}
