using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An event province with the ways that lead there.</summary>
public sealed class EventProvinceData(ProvinceSchedule data)
{
    public enum OpenState
    {
        Future = 1,
        Now = 2,
        Past = 3,
    }

    public ProvinceSchedule Data => data;

    public OpenState State
    {
        get
        {
            var now = TimeManager.I.UtcNow();
            return now < data.StartAt ? OpenState.Future : now < data.EndAt ? OpenState.Now : OpenState.Past;
        }
    }

    public MasterProvince? MasterProvince { get; } = MasterDataManager.I.MasterProvinces.Get(data.ProvinceId);

    /// <summary>The points that stand on the taxi map and are open to the player.</summary>
    public MasterFastTravel[] UserMasterFastTravel { get; } =
    [
        .. MasterDataManager.I.MasterFastTravels.Values.Where(travel =>
            travel.ProvinceId == data.ProvinceId && GlobalDataManager.I.OpenZoneIds.Contains(travel.ZoneId)
            && MasterDataManager.I.MasterLandmarks.Values.Any(landmark => landmark.FastTravelId == travel.Id)),
    ];
}
