using System;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Which groups of dungeons are open. A dungeon's day begins at four in the afternoon.</summary>
public sealed class DungeonScheduler : Singleton<DungeonScheduler>
{
    static readonly TimeSpan DayBegins = TimeSpan.FromHours(16);

    List<MasterDungeonGroupSchedule> schedules = [];

    public void SetMasterData(List<MasterDungeonGroupSchedule>? masterData) => schedules = masterData ?? [];

    /// <summary>A group without any row is always open.</summary>
    public bool IsOpen(int dungeonGroupId)
    {
        var rows = schedules.Where(row => row.GroupId == dungeonGroupId).ToArray();
        return rows.Length == 0 || rows.Any(row => IsActiveSchedule(row, TimeManager.I.Now(), TimeManager.I.UtcNow()));
    }

    /// <summary>The group's first row, open or not.</summary>
    public MasterDungeonGroupSchedule? GetMasterDungeonGroupSchedule(int dungeonGroupId) =>
        schedules.Find(row => row.GroupId == dungeonGroupId);

    /// <param name="now">Of the player's clock.</param>
    public static bool IsActiveSchedule(MasterDungeonGroupSchedule row, DateTime now, DateTime utcNow) =>
        (row.DaysOfWeek is not { Count: > 0 } days || days.Contains(GetDungeonDayOfWeek(now)))
        && (row.StartAt.Ticks == 0 || row.StartAt <= utcNow)
        && (row.EndAt.Ticks == 0 || utcNow <= row.EndAt);

    /// <summary>1 is Monday, 7 is Sunday.</summary>
    public static int GetDungeonDayOfWeek(DateTime now) => (now - DayBegins).DayOfWeek is var day and not DayOfWeek.Sunday ? (int)day : 7;
}
