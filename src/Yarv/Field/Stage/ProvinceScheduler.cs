using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>When event provinces are open, as the last login has told it.</summary>
public sealed class ProvinceScheduler : Singleton<ProvinceScheduler>
{
    const int EventType = 2;

    List<ProvinceSchedule> scheduleList = [];

    /// <summary>The player is in an event province, open or not.</summary>
    public static bool IsEventField => MasterDataManager.I.MasterProvinces.Get(GlobalDataManager.I.CurrentProvinceID) is { Type: EventType };

    /// <summary>The first stop of a province; 0 if it has none.</summary>
    public static int GetFastTravelId(int provinceId) =>
        MasterDataManager.I.MasterFastTravels.Values.FirstOrDefault(stop => stop.ProvinceId == provinceId)?.Id ?? 0;

    /// <summary>Without a list the former one stays.</summary>
    public void SetData(List<ProvinceSchedule>? list) => scheduleList = list ?? scheduleList;

    /// <summary>The province is on the list, open or not.</summary>
    public bool IsEventProvince(int provinceId) => scheduleList.Exists(schedule => schedule.ProvinceId == provinceId);

    /// <summary>Those that haven't ended, in the order of the list.</summary>
    public EventProvinceData[] GetEventProvinecDataList()
    {
        var now = TimeManager.I.UtcNow();
        return [.. scheduleList.Where(schedule => schedule.EndAt > now).Select(schedule => new EventProvinceData(schedule))];
    }

    /// <summary>The player can travel to some event province.</summary>
    public bool HasEventFastTravelPoint() => GetEventProvinecDataList().Any(data => data.UserMasterFastTravel.Length > 0);

    /// <summary>Null when none is open.</summary>
    public ProvinceSchedule? GetCurrentEventProvince() =>
        scheduleList.Find(schedule => TimeManager.I.IsInPeriod(schedule.StartAt, schedule.EndAt));

    /// <summary>The next one to open; null when there is none.</summary>
    public ProvinceSchedule? GetRecentlyEventProvince()
    {
        var now = TimeManager.I.UtcNow();
        return scheduleList.Where(schedule => schedule.StartAt > now).MinBy(schedule => schedule.StartAt);
    }
}
