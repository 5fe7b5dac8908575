using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An event province with the ways that lead there.</summary>
public sealed class EventProvinceData(ProvinceSchedule data)
{
    public ProvinceSchedule Data => data;

    public MasterProvince? MasterProvince { get; } = MasterDataManager.I.MasterProvinces.Get(data.ProvinceId);

    /// <summary>The points that stand on the taxi map and are open to the player.</summary>
    public MasterFastTravel[] UserMasterFastTravel { get; } =
    [
        .. MasterDataManager.I.MasterFastTravels.Values.Where(travel =>
            travel.ProvinceId == data.ProvinceId && GlobalDataManager.I.OpenZoneIds.Contains(travel.ZoneId)
            && MasterDataManager.I.MasterLandmarks.Values.Any(landmark => landmark.FastTravelId == travel.Id)),
    ];
}
