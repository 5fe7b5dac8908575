using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/get-user-field-list")]
public partial class QuestGetUserFieldListApi : ProtoGenApi<QuestGetUserFieldListApiResponse>;

[Model]
public partial class QuestGetUserFieldListApiParam
{
    [Key(1)] public int ProvinceId { get; set; }
}

/// <summary>Where the player may go.</summary>
[Model]
public partial class QuestGetUserFieldListApiResponse
{
    /// <summary>The zones of the province that the player has opened.</summary>
    [Key(1)] public List<MasterZone> UserZones { get; set; }

    [Key(2)] public List<int> OpenZoneIds { get; set; }
}
