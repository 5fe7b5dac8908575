namespace Yarv.WebAPI.Model;

/// <summary>A reward for the score of one run.</summary>
[Model]
public partial class RushPointReward
{
    [Key(1)] public int Point { get; set; }
    [Key(2)] public GeneralItem? Reward { get; set; }
    [Key(3)] public bool Accepted { get; set; }
}
