using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>When a group of dungeons is open. A date that isn't set sets no limit.</summary>
[Model]
public partial class MasterDungeonGroupSchedule
{
    [Key(1)] public int GroupId { get; set; }

    /// <summary>1 is Monday, 7 is Sunday; none means every day.</summary>
    [Key(2)] public List<int>? DaysOfWeek { get; set; }

    [Key(3)] public DateTime StartAt { get; set; }
    [Key(4)] public DateTime EndAt { get; set; }

    /// <summary>The point from which the dungeons are reached; 0 for none.</summary>
    [Key(5)] public int FastTravelId { get; set; }
}
