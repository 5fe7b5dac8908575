using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>What one day of a campaign gives.</summary>
[Model]
public partial class MasterLoginBonusPresent
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int LoginBonusId { get; set; }

    /// <summary>The day, counted from 1.</summary>
    [Key(3)] public int Times { get; set; }

    [Key(4)] public List<GeneralItem> Presents { get; set; }

    /// <summary>The decoration of the day.</summary>
    [Key(5)] public int FrameId { get; set; }

    [Key(6)] public bool OnlyFashion { get; set; }
}
