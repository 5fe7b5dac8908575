/*
 * Checks dungeon times and values at their borders, where a small step changes the result.
 * DungeonScheduler.I takes the present from TimeManager, so tests that go through it create that
 * object and set its clock first. The other rules get their moment or value as an argument.
 */
using System;
using System.Collections.Generic;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>When dungeons are open, what is forbidden there, and who is strong enough.</summary>
public sealed class DungeonRuleTests : ServiceTest
{
    /// <summary>
    /// The hours in the cases count from this midnight. Days are numbered from 1 for Monday to 7
    /// for Sunday.
    /// </summary>
    static readonly DateTime Monday = new(2026, 1, 5);

    [Theory]
    [InlineData(15.99, 7)]      // still Sunday's dungeons
    [InlineData(16, 1)]
    [InlineData(39.99, 1)]
    [InlineData(40, 2)]
    public void A_dungeons_day_begins_at_four_in_the_afternoon(double hours, int day) =>
        Assert.Equal(day, DungeonScheduler.GetDungeonDayOfWeek(Monday.AddHours(hours)));

    [Fact]
    public void The_day_ends_at_four_also_when_the_clocks_change_in_between()
    {
        // The zone is static and would stay changed for other tests, hence the finally below.
        var zone = UnixTime.Zone;
        UnixTime.Zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin");
        try
        {
            TimeManager.CreateObject().SetSyncNow(new DateTime(2026, 3, 28, 19, 0, 0));
            // The clocks go forward in the night to 29 March, so four in the afternoon is 14:00
            // UTC and no longer 15:00. Adding 24 hours to the last change of day would come an
            // hour late.
            Assert.Equal(new DateTime(2026, 3, 29, 14, 0, 0), DungeonScheduler.I.GetNextDailyUpdateUtcTime());
        }
        finally
        {
            UnixTime.Zone = zone;
        }
    }

    [Theory]
    [InlineData(new[] { 1, 3 }, true)]
    [InlineData(new[] { 1, 2, 3, 4, 5, 6, 7 }, false)]
    public void What_is_open_on_all_days_has_no_end(int[] days, bool ends)
    {
        TimeManager.CreateObject().SetSyncNow(Monday);
        // A schedule without an end is told by the default DateTime, not by null.
        Assert.Equal(ends, DungeonScheduler.I.GetEnd(new() { DaysOfWeek = [.. days] }) != default);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(3600, true)]        // the last moment counts
    [InlineData(3600.001, false)]
    [InlineData(-0.001, false)]
    public void A_period_includes_its_ends(double seconds, bool isActive)
    {
        var row = new MasterDungeonGroupSchedule { StartAt = Monday, EndAt = Monday.AddHours(1) };
        var now = Monday.AddSeconds(seconds);
        Assert.Equal(isActive, DungeonScheduler.IsActiveSchedule(row, now, now));
    }

    /// <summary>
    /// A constraint that has no text, here 7, is passed over. If nothing is left, the result is
    /// null and not an empty text.
    /// </summary>
    [Theory]
    [InlineData(new[] { 3, 1, 7 }, "復活禁止 飲食禁止")]
    [InlineData(new[] { 7 }, null)]
    [InlineData(new int[0], null)]
    public void What_is_forbidden_is_told_in_its_order(IEnumerable<int> constraints, string? text) =>
        Assert.Equal(text, DungeonHelper.GetConstraintsText(constraints));

    /// <summary>
    /// The largest unit that reaches 1 is told, rounded down: 29 hours are 1 day, 3599 seconds are
    /// 59 minutes. Zero falls through to seconds.
    /// </summary>
    [Theory]
    [InlineData(29 * 3600, "1日")]
    [InlineData(3600, "1時間")]
    [InlineData(3599, "59分")]
    [InlineData(0, "0秒")]
    public void Time_is_told_in_its_largest_unit(int seconds, string text) =>
        Assert.Equal(text, DungeonHelper.GetRemainTimeText(TimeSpan.FromSeconds(seconds)));

    /// <summary>
    /// Fire comes to three times the attack against Wood, twice against Dark and nothing against
    /// Water. With the odd attacks 101 and 7 no point may be lost by rounding.
    /// </summary>
    [Theory]
    [InlineData(101, ElementType.Fire, ElementType.Wood, 303)]
    [InlineData(7, ElementType.Fire, ElementType.Wood, 21)]
    [InlineData(100, ElementType.Fire, ElementType.Water, 0)]
    [InlineData(100, ElementType.Fire, ElementType.Dark, 200)]
    public void An_element_counts_by_what_it_meets(int attack, ElementType weapon, ElementType enemy, int value) =>
        Assert.Equal(value, PanelDungeonDetail.CalcAtkElement(attack, weapon, enemy));
}
