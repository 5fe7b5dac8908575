using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A rank of the lots for players who come back week by week.</summary>
[Model]
public partial class WorldLottery
{
    /// <summary>From 1 for the best.</summary>
    [Key(1)] public int Rank { get; set; }

    /// <summary>How many of the lots are of that rank.</summary>
    [Key(2)] public int Weight { get; set; }

    [Key(3)] public List<GeneralItem> Prizes { get; set; }

    /// <summary>The picture over the draw; 0 for none.</summary>
    [Key(4)] public int HeaderImgId { get; set; }
}
