using System;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Which groups of dungeons are open. A dungeon's day begins at four in the afternoon.</summary>
public sealed class DungeonScheduler : Singleton<DungeonScheduler>
{
    /// <summary>Whoever has been there may travel to dungeons.</summary>
    const int TravellersProvinceId = 2;

    const int DaysOfWeek = 7;

    static readonly TimeSpan DayBegins = TimeSpan.FromHours(16);

    List<MasterDungeonGroupSchedule> schedules = [];

    public void SetMasterData(List<MasterDungeonGroupSchedule>? masterData) => schedules = masterData ?? [];

    /// <summary>The group has no row at all.</summary>
    public bool IsAlwaysOpen(int dungeonGroupId) => GetMasterDungeonGroupSchedule(dungeonGroupId) is null;

    public bool IsOpen(int dungeonGroupId) => IsAlwaysOpen(dungeonGroupId) || GetCurrentSchedule(dungeonGroupId) is not null;

    /// <summary>The group's first row, open or not.</summary>
    public MasterDungeonGroupSchedule? GetMasterDungeonGroupSchedule(int dungeonGroupId) =>
        schedules.Find(row => row.GroupId == dungeonGroupId);

    public IEnumerable<MasterDungeonGroupSchedule> GetCurrentSchedules()
    {
        var (now, utcNow) = (TimeManager.I.Now(), TimeManager.I.UtcNow());
        return schedules.Where(row => IsActiveSchedule(row, now, utcNow));
    }

    /// <summary>Null while the group is closed, and for one that never closes.</summary>
    public MasterDungeonGroupSchedule? GetCurrentSchedule(int dungeonGroupId) =>
        GetCurrentSchedules().FirstOrDefault(row => row.GroupId == dungeonGroupId);

    /// <summary>When a current row ends: with its last day, or with the dungeon's day if it is for certain weekdays. The zero time for never.</summary>
    public DateTime GetEnd(MasterDungeonGroupSchedule schedule)
    {
        if (schedule.DaysOfWeek is not { Count: > 0 and < DaysOfWeek })
            return schedule.EndAt;
        var dayEnds = GetNextDailyUpdateUtcTime();
        return schedule.EndAt != default && schedule.EndAt < dayEnds ? schedule.EndAt : dayEnds;
    }

    /// <summary>When the dungeon's day ends.</summary>
    public DateTime GetNextDailyUpdateUtcTime()
    {
        var end = GetDateInDayOfWeek(TimeManager.I.Now()).AddDays(1) + DayBegins;
        return TimeZoneInfo.ConvertTimeToUtc(DateTime.SpecifyKind(end, DateTimeKind.Unspecified), UnixTime.Zone);
    }

    /// <summary>To which groups the player can travel now. Those that are open every day come last.</summary>
    public int[] GetTravelableDungeonGroupIds()
    {
        if (!GlobalDataManager.I.ArrivalProvinces.Exists(static province => province.ProvinceId == TravellersProvinceId))
            return [];
        var common = GetCommonDungeonGroupIds();
        return [.. GetCurrentSchedules().Where(static row => row.FastTravelId != 0).Select(static row => row.GroupId).Distinct().Except(common), .. common];
    }

    /// <summary>To which groups one can travel on every day until they end.</summary>
    public List<int> GetCommonDungeonGroupIds()
    {
        var now = TimeManager.I.UtcNow();
        return
        [
            .. schedules.Where(row => row.DaysOfWeek is not { Count: > 0 } && row.EndAt > now && row.FastTravelId != 0)
                .Select(static row => row.GroupId).Distinct(),
        ];
    }

    /// <summary>The point from which the group's dungeons are reached; 0 for none.</summary>
    public int GetFastTravelId(int dungeonGroupId) => GetCurrentSchedules().Concat(schedules)
        .FirstOrDefault(row => row.GroupId == dungeonGroupId && row.FastTravelId != 0)?.FastTravelId ?? 0;

    /// <param name="now">Of the player's clock.</param>
    public static bool IsActiveSchedule(MasterDungeonGroupSchedule row, DateTime now, DateTime utcNow) =>
        (row.DaysOfWeek is not { Count: > 0 } days || days.Contains(GetDungeonDayOfWeek(now)))
        && (row.StartAt.Ticks == 0 || row.StartAt <= utcNow)
        && (row.EndAt.Ticks == 0 || utcNow <= row.EndAt);

    /// <summary>The day to which a moment belongs.</summary>
    public static DateTime GetDateInDayOfWeek(DateTime now) => (now - DayBegins).Date;

    /// <summary>1 is Monday, 7 is Sunday.</summary>
    public static int GetDungeonDayOfWeek(DateTime now) => GetDateInDayOfWeek(now).DayOfWeek is var day and not DayOfWeek.Sunday ? (int)day : DaysOfWeek;
}
