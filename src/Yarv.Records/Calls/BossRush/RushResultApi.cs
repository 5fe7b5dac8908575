/*
 * Defines the /rush/result call, which sends no fields, so the request itself names no rush. The
 * answer holds a success flag with an error message, the run's result and rank, and the rewards
 * earned beside the next ones.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/result")]
public partial class RushResultApi : ProtoGenApi<RushResultApiResponse>;

[Model]
public partial class RushResultApiParam;

[Model]
public partial class RushResultApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public string ErrorMessage { get; set; }
    [Key(3)] public RushResult Result { get; set; }
    [Key(4)] public string Name { get; set; }
    [Key(5)] public int Rank { get; set; }

    /// <summary>How many ranks the run gained.</summary>
    [Key(6)] public int ChangeRank { get; set; }

    /// <summary>Before this run.</summary>
    [Key(7)] public int BestScore { get; set; }

    /// <summary>
    /// May be null, while the rewards already earned come as a list.
    /// </summary>
    [Key(8)] public RushPointReward? NextPointReward { get; set; }

    /// <summary>What this run earned.</summary>
    [Key(9)] public List<RushPointReward> PointRewards { get; set; }

    [Key(10)] public RushTotalPointReward? NextTotalPointReward { get; set; }

    /// <summary>What this run earned.</summary>
    [Key(11)] public List<RushTotalPointReward> TotalPointRewards { get; set; }
}
