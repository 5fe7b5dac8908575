/*
 * Declares the call that lists the provinces the player has arrived in. The parameter has no
 * fields, so nothing narrows the request. Besides the list, the response says where to resume:
 * ResumePos belongs to ResumeProvinceId, so check that id for 0 before using the position.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/travel/arrival-province-list")]
public partial class TravelArrivalProvinceListApi : ProtoGenApi<TravelArrivalProvinceListApiResponse>;

[Model]
public partial class TravelArrivalProvinceListApiParam;

[Model]
public partial class TravelArrivalProvinceListApiResponse
{
    [Key(1)] public List<UserArrivalProvince> UserArrivalProvinces { get; set; }

    /// <summary>Where the player left the open field; 0 for nowhere.</summary>
    [Key(2)] public int ResumeProvinceId { get; set; }

    /// <summary>x, then y.</summary>
    [Key(3)] public List<float> ResumePos { get; set; }
}
