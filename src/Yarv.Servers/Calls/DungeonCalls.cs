/*
 * Answers the calls for listing, entering and finding dungeons and for inviting friends. Each way
 * in first asks Check, which returns a reason to show or null, and then opens a room or enters one
 * through player.Game.Rooms; both give the room and a ticket for the answer. Invite uses the same
 * Check from the friend's side, to tell what is still missing.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The ways into dungeons. Who can't go in reads why.</summary>
static class DungeonCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((DungeonListApi call, Player player) => DungeonList.Of(player, call.Param.GroupId));

        calls.Add((DungeonInviteApi call, Player player) => Invite(player, call.Param.UserIds ?? []));

        calls.AddWay((DungeonCreateEventApi call, Player player) =>
        {
            // Once Check returns null the plan is set, which is what the plan! below relies on.
            if (Check(player, call.Param.DungeonId, out var plan) is { } refusal)
                return new DungeonCreateEventApiResponse { ErrorMessage = refusal };
            var (room, ticket) = player.Game.Rooms.OpenDungeon(player, plan!);
            return new DungeonCreateEventApiResponse { Success = true, Room = player.Game.Rooms.Describe(room), Ticket = ticket };
        });

        calls.AddWay((DungeonCreateApi call, Player player) =>
        {
            if (Check(player, call.Param.DungeonId, out var plan) is { } refusal)
                return new DungeonCreateApiResponse { ErrorMessage = refusal };
            var (room, ticket) = player.Game.Rooms.OpenDungeon(player, plan!);
            return new DungeonCreateApiResponse { Success = true, Room = player.Game.Rooms.Describe(room), Ticket = ticket };
        });

        calls.AddWay((DungeonSearchApi call, Player player) => Search(player, call.Param));

        // Who finds no party makes one for the next who looks.
        calls.AddWay((DungeonRandomMatchingApi call, Player player) =>
        {
            var rooms = player.Game.Rooms;
            if (Check(player, call.Param.DungeonId, out var plan) is { } refusal)
                return new DungeonRandomMatchingApiResponse { ErrorMessage = refusal };
            // Joins a party if FindOpenParty has one for this dungeon, and opens a new room
            // otherwise; both give the same pair.
            var (room, ticket) = rooms.FindOpenParty(player, plan!.DungeonId) is { } party ? rooms.Enter(player, party) : rooms.OpenDungeon(player, plan);
            // Set in either case, so a room that was just made is open for others too.
            room.Dungeon!.IsOpen = true;
            return new DungeonRandomMatchingApiResponse { Success = true, Room = rooms.Describe(room), Ticket = ticket };
        });
    }

    /// <summary>A number that nobody has isn't refused: the player may have mistyped it. Who goes on so has to wait for a while.</summary>
    static DungeonSearchApiResponse Search(Player player, DungeonSearchApiParam wanted)
    {
        var (world, rooms) = (player.Game.World, player.Game.Rooms);
        if (Check(player, wanted.DungeonId, out _) is { } refusal)
            return new() { ErrorMessage = refusal };
        // Comes before the number is looked up, so even a right number is refused while the pause
        // lasts.
        if (player.PartyNumbers.AreTooMany)
            return new() { ErrorMessage = "番号の まちがいが つづきました。\nひと息 ついてから、もう一度どうぞ。" };
        // Only plain digits count as a number. A party that isn't in a dungeon is treated like one
        // that doesn't exist.
        if (!int.TryParse(wanted.PartyNumber, NumberStyles.None, CultureInfo.InvariantCulture, out var number)
            || rooms.FindParty(number) is not { Dungeon: { } run } party)
        {
            // Success without a room or ticket is how the client learns that nothing was found.
            player.PartyNumbers.CountWrong();
            return new() { Success = true };
        }

        // The number does exist, so it isn't counted as wrong. The player reads which dungeon it
        // belongs to and, if that one is closed to him, the reason as well.
        if (run.DungeonId != wanted.DungeonId)
        {
            var hint = Check(player, run.DungeonId, out _) is { } closed ? "\n" + closed : "";
            return new() { ErrorMessage = $"その番号は\n「{world.Dungeons[run.DungeonId].Name}」の パーティーです。{hint}" };
        }

        // Both checks have to precede Enter, which brings the player into the party.
        if (run.Status != DungeonPartyStatus.Matching)
            return new() { ErrorMessage = "そのパーティーは\nもう出発しました。" };
        if (!run.CanTake(player))
            return new() { ErrorMessage = "そのパーティーは\nもういっぱいです。" };
        var (room, ticket) = rooms.Enter(player, party);
        return new() { Success = true, Room = rooms.Describe(room), Ticket = ticket };
    }

    /// <summary>Friends in a field read it at once, and おまかせ参加 then leads them to the party. Who can't go in yet reads what is missing.</summary>
    static DungeonInviteApiResponse Invite(Player player, List<int> userIds)
    {
        var (world, rooms) = (player.Game.World, player.Game.Rooms);
        // Only who is in a run that hasn't set out can invite; otherwise the answer is left at its
        // defaults.
        if (rooms.RunOf(player) is not { Status: DungeonPartyStatus.Matching } run)
            return new();
        var offered = $"番号 {run.Number}「{world.Dungeons[run.DungeonId].Name}」{player.State.Name}より";
        var isRead = false;
        // Ids that come twice count once, unknown ones drop out as null in OfType, and only
        // friends on both sides remain.
        foreach (var friend in userIds.Distinct().Select(player.Game.Players.Find).OfType<Player>().Where(friend => Friends.AreMutual(player, friend)))
        {
            // The invitation is noted in the run even for a friend who can't be reached now; such
            // a friend is marked below and doesn't count as having read it.
            run.Invite(friend, offered);
            if (rooms.MainMemberOf(friend) is not { } member)
            {
                friend.MayMissInvitation = true;
                continue;
            }

            // Set before TakeInvitation is asked, so a friend who is there counts even if no
            // message is sent this time.
            isRead = true;
            if (!friend.Friends.TakeInvitation(player))
                continue;
            member.TellOffer(offered);
            // Checks the friend and not the one who invites. The reason's line breaks become
            // spaces, and if nothing is in the way the friend reads how to join.
            member.TellOffer(Check(friend, run.DungeonId, out _)?.Replace('\n', ' ') ?? "同じダンジョンの「おまかせ参加」で入れます");
        }

        return new() { Success = isRead };
    }

    /// <returns>Why the player can't go in; null if he can.</returns>
    static string? Check(Player player, int dungeonId, out WorldDungeon? plan)
    {
        var world = player.Game.World;
        // Set before any refusal, so a caller may get a plan together with a reason; it is null
        // only for an unknown dungeon.
        plan = world.DungeonPlans.Find(plan => plan.DungeonId == dungeonId);
        if (plan is null)
            return "そのダンジョンは ありません。";
        var dungeon = world.Dungeons[dungeonId];
        // A ClearedDungeonId of 0 means that no other dungeon has to be cleared first.
        if (plan.ClearedDungeonId != 0 && !player.State.ClearedDungeonIds.Contains(plan.ClearedDungeonId))
        {
            var before = world.Dungeons[plan.ClearedDungeonId].Name;
            var whose = before == dungeon.Name ? "お話の" : "";      // the same place, alone
            return $"{whose}「{before}」を\nクリアすると 入れます。";
        }

        if (!DungeonList.IsOpen(player.Game, dungeon.GroupId))
            return "そのダンジョンは いま\n閉まっています。";
        // With 3 needed, 2 are refused and 3 are enough. The item's name is looked up only when
        // some are missing, so a dungeon that needs 0 gets by without a row for the item.
        return player.Belongings.CountOf(dungeon.ReqItemId) < dungeon.ReqItemNum
            ? $"「{world.Items[dungeon.ReqItemId].Name}」が\n{dungeon.ReqItemNum}こ いります。"
            : null;
    }
}
