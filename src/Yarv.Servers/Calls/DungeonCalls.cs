using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The ways into dungeons.</summary>
static class DungeonCalls
{
    public static void Add(CallTable calls) => calls.Add((DungeonCreateApi call, Player player) =>
    {
        var (world, rooms) = (player.Game.World, player.Game.Rooms);
        if (world.DungeonPlans.Find(plan => plan.DungeonId == call.Param.DungeonId) is not { } plan)
            throw new Refusal(StatusCode.ErrDungeonNotFound, "そのダンジョンは ありません。");
        if (plan.ClearedDungeonId != 0 && !player.State.ClearedDungeonIds.Contains(plan.ClearedDungeonId))
            throw new Refusal(StatusCode.ErrDungeonNotMeetCond, "まだ入れません。");
        var (room, ticket) = rooms.OpenDungeon(player, plan);
        return new DungeonCreateApiResponse { Success = true, Room = rooms.Describe(room), Ticket = ticket };
    });
}
