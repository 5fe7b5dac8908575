using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The dungeons of a group, as one player sees them.</summary>
static class DungeonList
{
    /// <summary>What the school lists, together with the dungeons of events.</summary>
    const int SchoolGroupId = 20200101;

    /// <summary>Seconds until an open list asks again who looks for companions.</summary>
    const int AskAgain = 30;

    const int DaysOfWeek = 7;

    /// <summary>Empty while the group is closed.</summary>
    public static DungeonListApiResponse Of(Player player, int groupId)
    {
        var (game, world) = (player.Game, player.Game.World);
        var all = IsOpen(game, groupId) ? world.DungeonPlans.FindAll(plan => world.Dungeons[plan.DungeonId].GroupId == groupId) : [];
        var plans = Listed(player, all.Contains);
        var told = plans.Count > 0 ? plans : all;       // a door that is shut says what opens it
        List<WorldDungeon> events = groupId == SchoolGroupId
            ? Listed(player, plan => plan.IsOfEvent && IsOpen(game, world.Dungeons[plan.DungeonId].GroupId))
            : [];
        return new()
        {
            MasterDungeons = plans.ConvertAll(Describe),
            EventDungeons = events.ConvertAll(Describe),
            UserDungeons = [.. told.Concat(events).Select(plan => new UserDungeon
            {
                DungeonId = plan.DungeonId,
                IsNew = IsUnlocked(player, plan) && !player.State.EnteredDungeonIds.Contains(plan.DungeonId),
                IsCleared = player.State.ClearedDungeonIds.Contains(plan.DungeonId),
                UnlockInfo = IsUnlocked(player, plan) ? "" : TellKey(world.Dungeons[plan.ClearedDungeonId]),
            })],
            SecondBeforeNextAccess = AskAgain,
            ActiveBonusGroupIds = [],
        };

        MasterDungeon Describe(WorldDungeon plan)
        {
            var (begin, end) = OpeningOf(game, world.Dungeons[plan.DungeonId].GroupId);
            return world.Dungeons[plan.DungeonId].With(game.Rooms.IsRecruiting(player, plan.DungeonId), begin, end);
        }
    }

    /// <summary>Some dungeons have the same name in the field, where one goes alone.</summary>
    static string TellKey(MasterDungeon key) => (key.GroupId == SchoolGroupId ? "校庭の「協力」で、\n" : "") + $"「{key.Name}」をクリア";

    /// <summary>Those of all events that go on.</summary>
    public static List<MasterDungeon> OfEvents(Player player) => Of(player, SchoolGroupId).EventDungeons;

    public static bool IsOpen(Game game, int groupId)
    {
        var rows = game.World.DungeonSchedules.FindAll(row => row.GroupId == groupId);
        return rows.Count == 0 || rows.Exists(row => IsActive(row, game.Clock));
    }

    public static bool IsActive(MasterDungeonGroupSchedule row, GameClock clock) =>
        (row.DaysOfWeek is not { Count: > 0 } days || days.Contains(WeekdayOf(clock.DayOf(clock.Now))))
        && (row.StartAt == default || row.StartAt <= clock.Now) && (row.EndAt == default || clock.Now <= row.EndAt);

    /// <summary>From when to when an open group is open: for certain weekdays that is the day, whatever follows. Nothing for one that stays open.</summary>
    static (DateTime Begin, DateTime End) OpeningOf(Game game, int groupId)
    {
        var clock = game.Clock;
        if (game.World.DungeonSchedules.Find(row => row.GroupId == groupId && IsActive(row, clock)) is not { } row)
            return default;
        if (row.DaysOfWeek is not { Count: > 0 and < DaysOfWeek })
            return (row.StartAt, row.EndAt);
        var (begin, end) = (clock.BeginOf(clock.DayOf(clock.Now)), clock.NextDay);
        return (row.StartAt > begin ? row.StartAt : begin, row.EndAt != default && row.EndAt < end ? row.EndAt : end);
    }

    /// <summary>1 is Monday, 7 is Sunday.</summary>
    static int WeekdayOf(DateOnly day) => day.DayOfWeek is var weekday and not DayOfWeek.Sunday ? (int)weekday : DaysOfWeek;

    /// <summary>Those that are open to the player, and all floors of a dungeon that has many.</summary>
    static List<WorldDungeon> Listed(Player player, Func<WorldDungeon, bool> isWanted)
    {
        var world = player.Game.World;
        return [.. world.DungeonPlans.Where(isWanted).Where(plan => IsUnlocked(player, plan) || IsFloor(plan)).OrderBy(static plan => plan.DungeonId)];

        bool IsFloor(WorldDungeon plan) => world.Dungeons[plan.ClearedDungeonId].GroupId == world.Dungeons[plan.DungeonId].GroupId;
    }

    static bool IsUnlocked(Player player, WorldDungeon plan) =>
        plan.ClearedDungeonId == 0 || player.State.ClearedDungeonIds.Contains(plan.ClearedDungeonId);
}
