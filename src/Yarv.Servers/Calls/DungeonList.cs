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

    /// <summary>Empty while the group is closed.</summary>
    public static DungeonListApiResponse Of(Player player, int groupId)
    {
        var (game, world) = (player.Game, player.Game.World);
        List<WorldDungeon> plans = IsOpen(game, groupId) ? Listed(player, plan => world.Dungeons[plan.DungeonId].GroupId == groupId) : [];
        List<WorldDungeon> events = groupId == SchoolGroupId
            ? Listed(player, plan => plan.IsOfEvent && IsOpen(game, world.Dungeons[plan.DungeonId].GroupId))
            : [];
        return new()
        {
            MasterDungeons = plans.ConvertAll(Describe),
            EventDungeons = events.ConvertAll(Describe),
            UserDungeons = [.. plans.Concat(events).Select(plan => new UserDungeon
            {
                DungeonId = plan.DungeonId,
                IsNew = IsUnlocked(player, plan) && !player.State.EnteredDungeonIds.Contains(plan.DungeonId),
                IsCleared = player.State.ClearedDungeonIds.Contains(plan.DungeonId),
                UnlockInfo = IsUnlocked(player, plan) ? "" : $"「{world.Dungeons[plan.ClearedDungeonId].Name}」をクリア",
            })],
            SecondBeforeNextAccess = AskAgain,
            ActiveBonusGroupIds = [],
        };

        MasterDungeon Describe(WorldDungeon plan) => world.Dungeons[plan.DungeonId].With(game.Rooms.IsRecruiting(player, plan.DungeonId));
    }

    /// <summary>Those of all events that go on.</summary>
    public static List<MasterDungeon> OfEvents(Player player) => Of(player, SchoolGroupId).EventDungeons;

    public static bool IsOpen(Game game, int groupId)
    {
        var rows = game.World.DungeonSchedules.FindAll(row => row.GroupId == groupId);
        return rows.Count == 0 || rows.Exists(row => IsActive(row, game.Clock));
    }

    public static bool IsActive(MasterDungeonGroupSchedule row, GameClock clock)
    {
        const int sunday = 7;
        var day = clock.DayOf(clock.Now).DayOfWeek is var weekday and not System.DayOfWeek.Sunday ? (int)weekday : sunday;
        return (row.DaysOfWeek is not { Count: > 0 } days || days.Contains(day))
            && (row.StartAt == default || row.StartAt <= clock.Now) && (row.EndAt == default || clock.Now <= row.EndAt);
    }

    /// <summary>Those that are open to the player, and all floors of a dungeon that has many.</summary>
    static List<WorldDungeon> Listed(Player player, System.Func<WorldDungeon, bool> isWanted)
    {
        var world = player.Game.World;
        return [.. world.DungeonPlans.Where(isWanted).Where(plan => IsUnlocked(player, plan) || IsFloor(plan)).OrderBy(static plan => plan.DungeonId)];

        bool IsFloor(WorldDungeon plan) => world.Dungeons[plan.ClearedDungeonId].GroupId == world.Dungeons[plan.DungeonId].GroupId;
    }

    static bool IsUnlocked(Player player, WorldDungeon plan) =>
        plan.ClearedDungeonId == 0 || player.State.ClearedDungeonIds.Contains(plan.ClearedDungeonId);
}
