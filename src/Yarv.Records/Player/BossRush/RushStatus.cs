namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum RushStatus
{
    Active = 1,
    Aggregating = 2,

    /// <summary>The final ranks stand.</summary>
    CanReceiveRankReward = 3,

    Finished = 4,
}
