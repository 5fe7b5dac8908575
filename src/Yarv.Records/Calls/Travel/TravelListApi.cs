/*
 * Declares the call that lists the player's fast travel records. The parameter narrows the request
 * to some provinces, and the response carries the records in one flat list.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/travel/list")]
public partial class TravelListApi : ProtoGenApi<TravelListApiResponse>;

[Model]
public partial class TravelListApiParam
{
    /// <summary>Empty for every province.</summary>
    [Key(1)] public List<int> ProvinceIds { get; set; }
}

[Model]
public partial class TravelListApiResponse
{
    [Key(1)] public List<UserFastTravel> UserFastTravels { get; set; }
}
