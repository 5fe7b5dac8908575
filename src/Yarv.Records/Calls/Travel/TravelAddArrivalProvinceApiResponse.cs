/*
 * Brings back arrival records as a list, even though the request names one province.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class TravelAddArrivalProvinceApiResponse
{
    [Key(1)] public List<UserArrivalProvince> UserArrivalProvinces { get; set; }
}
