using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A draw, for gold and tickets or for medals: one of the two is set.</summary>
[Model]
public partial class WorldGacha
{
    [Key(1)] public Gacha? Gacha { get; set; }
    [Key(2)] public MedalGacha? MedalGacha { get; set; }

    /// <summary>One for each prize of its list.</summary>
    [Key(3)] public List<int> Weights { get; set; }
}
