namespace Yarv.WebAPI.Model;

/// <summary>A reward for the score of all runs.</summary>
[Model]
public partial class RushTotalPointReward
{
    [Key(1)] public long Point { get; set; }
    [Key(2)] public GeneralItem Reward { get; set; }
    [Key(3)] public bool Accepted { get; set; }
}
