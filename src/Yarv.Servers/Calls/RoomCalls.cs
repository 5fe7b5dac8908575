/*
 * Registers the handlers for rejoining a room, reading dungeon and zone data, agreeing to the
 * terms and reviving for gold. Add puts them into the call table; each works on the player it is
 * handed and reaches the shared world and rooms through it. Revive makes its checks first and
 * throws Refusal before any state has changed.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The ways into rooms, and what the field asks for when it is set up.</summary>
static class RoomCalls
{
    public static void Add(CallTable calls)
    {
        calls.AddWay((RoomReconnectApi _, Player player) =>
        {
            var rooms = player.Game.Rooms;
            var (room, ticket) = rooms.Invite(player);
            return new RoomReconnectApiResponse { Room = rooms.Describe(room), Ticket = ticket };
        });

        // Repeated ids count once, and ids without a dungeon drop out as nulls in OfType.
        calls.Add((MasterDataDungeonsApi call, Player player) => new MasterDataDungeonsApiResponse
        {
            Dungeons = [.. (call.Param.DungeonIds ?? []).Distinct().Select(id => player.Game.World.Dungeons.GetValueOrDefault(id)).OfType<MasterDungeon>()],
        });

        // The first list is narrowed to the asked province, the second covers open zones of all
        // provinces.
        calls.Add((QuestGetUserFieldListApi call, Player player) => new QuestGetUserFieldListApiResponse
        {
            UserZones = [.. player.Journeys.OpenZones.Where(zone => zone.ProvinceId == call.Param.ProvinceId)],
            OpenZoneIds = [.. player.Journeys.OpenZones.Select(zone => zone.Id)],
        });

        calls.Add((PolicyAgreeApi _, Player player) =>
        {
            player.State.AgreedTerms = player.Game.World.Terms.Version;
            return new PolicyAgreeApiResponse();
        });
        calls.Add((UserReviveApi call, Player player) => Revive(call, player));
    }

    static UserReviveApiResponse Revive(UserReviveApi call, Player player)
    {
        var game = player.Game;
        List<long> ids = [.. (call.Param.UserCharaIds ?? []).Distinct()];
        var member = game.Rooms.MainMemberOf(player);
        var run = member?.Room.Dungeon;
        var price = game.World[run is null ? GeneralParamsGroupId.NeedGoldRevive : GeneralParamsGroupId.NeedGoldReviveDungeon];
        // TrueForAll holds for an empty list, hence the separate count.
        var areOwn = ids.Count > 0 && ids.TrueForAll(player.Characters.Owns);
        // Outside a dungeon run is null, so the comparison is false and no limit applies.
        if (!areOwn || run?.GoldRevivalsLeft(player) == 0)
            throw new Refusal(StatusCode.ErrUnknown, "ここではもう復活できません。");
        if (player.State.Gold < price)
            throw new Refusal(StatusCode.ErrGoldNotEnough, "ジェムが足りません。");
        player.State.Gold -= price;
        player.State.PaidRevivals = [.. player.State.PaidRevivals.Union(ids)];
        // A run comes from member, so member can't be null when this executes.
        run?.CountGoldRevival(member!);
        return new() { CurrentGold = player.State.Gold, Tickets = [RevivalOperations.TicketFor(player, ids)] };
    }
}
