/*
 * Declares the call that opens a fast travel point. The parameter gives both the province and the
 * point, and the response carries a list of fast travel records, the same type that the travel
 * list call returns.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/travel/release-fast-travel")]
public partial class TravelReleaseFastTravelApi : ProtoGenApi<TravelReleaseFastTravelApiResponse>;

[Model]
public partial class TravelReleaseFastTravelApiParam
{
    [Key(1)] public int ProvinceId { get; set; }

    /// <summary>The point to open.</summary>
    [Key(2)] public int OpenTravelId { get; set; }
}

[Model]
public partial class TravelReleaseFastTravelApiResponse
{
    [Key(1)] public List<UserFastTravel> UserFastTravels { get; set; }
}
