/*
 * Answer to /rush/reward: three separate lists, for rank, points and total points.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class RushRewardApiResponse
{
    [Key(1)] public List<RushRankReward> RankRewards { get; set; }
    [Key(2)] public List<RushPointReward> PointRewards { get; set; }
    [Key(3)] public List<RushTotalPointReward> TotalPointRewards { get; set; }
}
