using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Where the player may go.</summary>
[Model]
public partial class QuestGetUserFieldListApiResponse
{
    /// <summary>The zones of the province that the player has opened.</summary>
    [Key(1)] public List<MasterZone> UserZones { get; set; }

    [Key(2)] public List<int> OpenZoneIds { get; set; }
}
