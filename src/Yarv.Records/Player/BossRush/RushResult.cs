using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>The score of one run.</summary>
[Model]
public partial class RushResult
{
    [Key(1)] public int TotalPoint { get; set; }
    [Key(2)] public int BasePoint { get; set; }
    [Key(3)] public List<RushBonus> BonusesInResult { get; set; }

    /// <summary>The score of all runs.</summary>
    [Key(4)] public long GrandTotalPoint { get; set; }
}
