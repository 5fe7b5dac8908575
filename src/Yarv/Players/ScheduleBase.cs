using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A time in which something is open.</summary>
public readonly record struct ScheduleBase(DateTime StartAt, DateTime EndAt)
{
    /// <summary>For what is never closed.</summary>
    public static ScheduleBase Always => new(DateTime.MinValue, DateTime.MaxValue);

    public ScheduleBase(MasterDungeonGroupSchedule schedule) : this(schedule.StartAt, schedule.EndAt)
    {
    }

    public ScheduleBase(ProvinceSchedule schedule) : this(schedule.StartAt, schedule.EndAt)
    {
    }
}
