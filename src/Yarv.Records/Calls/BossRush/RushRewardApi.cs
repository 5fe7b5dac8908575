/*
 * Defines the /rush/reward call: a rush and a season select the rewards, which come in three
 * lists, by rank, by points and by total points.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/reward")]
public partial class RushRewardApi : ProtoGenApi<RushRewardApiResponse>;

[Model]
public partial class RushRewardApiParam
{
    [Key(1)] public int RushId { get; set; }
    [Key(2)] public int Season { get; set; }
}

[Model]
public partial class RushRewardApiResponse
{
    [Key(1)] public List<RushRankReward> RankRewards { get; set; }
    [Key(2)] public List<RushPointReward> PointRewards { get; set; }
    [Key(3)] public List<RushTotalPointReward> TotalPointRewards { get; set; }
}
