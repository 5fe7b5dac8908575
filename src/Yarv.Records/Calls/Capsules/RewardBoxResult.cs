namespace Yarv.WebAPI.Model;

/// <summary>The capsule that a reward box held.</summary>
[Model]
public partial class RewardBoxResult
{
    [Key(1)] public int CoreId { get; set; }
    [Key(2)] public CoreRare Rarity { get; set; }
    [Key(3)] public bool IsPresent { get; set; }

    /// <summary>Tells which box it was.</summary>
    [Key(4)] public int FromBoxIconId { get; set; }
}
