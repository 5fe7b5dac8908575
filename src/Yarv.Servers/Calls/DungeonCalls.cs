using System.Globalization;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The ways into dungeons. Who can't go in reads why.</summary>
static class DungeonCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((DungeonCreateApi call, Player player) =>
        {
            if (Check(player, call.Param.DungeonId, out var plan) is { } refusal)
                return new DungeonCreateApiResponse { ErrorMessage = refusal };
            var (room, ticket) = player.Game.Rooms.OpenDungeon(player, plan!);
            return new DungeonCreateApiResponse { Success = true, Room = player.Game.Rooms.Describe(room), Ticket = ticket };
        });

        calls.Add((DungeonSearchApi call, Player player) => Search(player, call.Param));

        // Who finds no party makes one for the next who looks.
        calls.Add((DungeonRandomMatchingApi call, Player player) =>
        {
            var rooms = player.Game.Rooms;
            if (Check(player, call.Param.DungeonId, out var plan) is { } refusal)
                return new DungeonRandomMatchingApiResponse { ErrorMessage = refusal };
            var (room, ticket) = rooms.FindOpenParty(player, plan!.DungeonId) is { } party ? rooms.Enter(player, party) : rooms.OpenDungeon(player, plan);
            room.Dungeon!.IsOpen = true;
            return new DungeonRandomMatchingApiResponse { Success = true, Room = rooms.Describe(room), Ticket = ticket };
        });
    }

    /// <summary>A number that nobody has isn't refused: the player may have mistyped it.</summary>
    static DungeonSearchApiResponse Search(Player player, DungeonSearchApiParam wanted)
    {
        var (world, rooms) = (player.Game.World, player.Game.Rooms);
        if (Check(player, wanted.DungeonId, out _) is { } refusal)
            return new() { ErrorMessage = refusal };
        if (!int.TryParse(wanted.PartyNumber, NumberStyles.None, CultureInfo.InvariantCulture, out var number)
            || rooms.FindParty(number) is not { Dungeon: { } run } party)
            return new() { Success = true };
        if (run.DungeonId != wanted.DungeonId)
            return new() { ErrorMessage = $"その番号は\n「{world.Dungeons[run.DungeonId].Name}」の パーティーです。" };
        if (run.Status != DungeonPartyStatus.Matching)
            return new() { ErrorMessage = "そのパーティーは\nもう出発しました。" };
        if (!run.CanTake(player))
            return new() { ErrorMessage = "そのパーティーは\nもういっぱいです。" };
        var (room, ticket) = rooms.Enter(player, party);
        return new() { Success = true, Room = rooms.Describe(room), Ticket = ticket };
    }

    /// <returns>Why the player can't go in; null if he can.</returns>
    static string? Check(Player player, int dungeonId, out WorldDungeon? plan)
    {
        var world = player.Game.World;
        plan = world.DungeonPlans.Find(plan => plan.DungeonId == dungeonId);
        if (plan is null)
            return "そのダンジョンは ありません。";
        if (plan.ClearedDungeonId != 0 && !player.State.ClearedDungeonIds.Contains(plan.ClearedDungeonId))
            return $"「{world.Dungeons[plan.ClearedDungeonId].Name}」を\nクリアすると 入れます。";
        var dungeon = world.Dungeons[dungeonId];
        return player.Belongings.CountOf(dungeon.ReqItemId) < dungeon.ReqItemNum
            ? $"「{world.Items[dungeon.ReqItemId].Name}」が\n{dungeon.ReqItemNum}こ いります。"
            : null;
    }
}
