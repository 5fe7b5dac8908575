/*
 * Declares the call that adds a province to those the player has arrived in. The parameter names
 * one province, and the response brings back a list of arrival records.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/travel/add-arrival-province")]
public partial class TravelAddArrivalProvinceApi : ProtoGenApi<TravelAddArrivalProvinceApiResponse>;

[Model]
public partial class TravelAddArrivalProvinceApiParam
{
    [Key(1)] public int ProvinceId { get; set; }
}

[Model]
public partial class TravelAddArrivalProvinceApiResponse
{
    [Key(1)] public List<UserArrivalProvince> UserArrivalProvinces { get; set; }
}
