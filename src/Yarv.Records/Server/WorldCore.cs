using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What a capsule of one rarity takes and gives.</summary>
[Model]
public partial class WorldCore
{
    /// <summary>A <see cref="MasterCore"/>.</summary>
    [Key(1)] public int CoreId { get; set; }

    [Key(2)] public int Rarity { get; set; }

    /// <summary>Needed to complete the capsule.</summary>
    [Key(3)] public int Ether { get; set; }

    /// <summary>The group of <see cref="MasterRewardGroup"/> rows from which the prize is drawn.</summary>
    [Key(4)] public int RewardGroupId { get; set; }

    /// <summary>How often a capsule of this kind is of this rarity.</summary>
    [Key(5)] public int Weight { get; set; }
}
