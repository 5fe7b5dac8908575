using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>The rewards from a rank down to the next reward's.</summary>
[Model]
public partial class RushRankReward
{
    [Key(1)] public int Rank { get; set; }
    [Key(2)] public List<GeneralItem> Rewards { get; set; }
    [Key(3)] public Emblem? Emblem { get; set; }
}
