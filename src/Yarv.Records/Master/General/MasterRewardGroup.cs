namespace Yarv.WebAPI.Model;

/// <summary>One of the rewards that a group draws from.</summary>
[Model]
public partial class MasterRewardGroup
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int GroupId { get; set; }
    [Key(3)] public int Category { get; set; }
    [Key(4)] public int Type { get; set; }
    [Key(5)] public int ItemId { get; set; }
    [Key(6)] public int Num { get; set; }
    [Key(7)] public int Weight { get; set; }
}
