using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Journeys to stops, and back to life.</summary>
static class TravelOperations
{
    public static void Add(OperationTable table)
    {
        table.Answer<GetNextRoomApi, GetNextRoomApiParam>(FindNextRoom);
        table.Answer<UseFastTravelApi, UseFastTravelApiParam>(Travel);
    }

    /// <summary>The player goes on there. Until then the client may still tell of the old place.</summary>
    public static void Send(Member member, int zoneId, List<float> pos)
    {
        var place = member.Player.Place;
        (place.ZoneId, place.Pos) = (zoneId, pos);
        member.BeginJourney(member.Room.Game.Clock.Now);
        member.Room.Rooms.Changed(member.Player);
    }

    static GetNextRoomApiResponse? FindNextRoom(Member member, GetNextRoomApiParam message)
    {
        var world = member.Room.Game.World.RoomOf(message.ZoneId);
        if (world == member.Room.World || message.Pos is not [_, _])
            return null;
        Send(member, message.ZoneId, message.Pos);
        var (room, ticket) = member.Room.Rooms.Invite(member.Player);
        var map = world.Maps.Find(map => map.ZoneId == message.ZoneId)!;
        return new()
        {
            Room = Describe(room),
            Ticket = ticket,
            FieldId = map.FieldId,
            MapGroupId = map.MapGroupId,
            ProvinceId = world.ProvinceId,
        };
    }

    static UseFastTravelApiResponse Travel(Member member, UseFastTravelApiParam message)
    {
        var (player, game) = (member.Player, member.Room.Game);
        if (message.TravelType == TravelType.Respawn)
        {
            var start = game.World.TravelOrStart(player.Place.RespawnTravelId, member.Room.World);
            player.Place.Characters.Clear();
            Send(member, start.ZoneId, start.Pos);
        }
        else if (player.State.FastTravelIds.Contains(message.TravelTo) && game.World.Travels.TryGetValue(message.TravelTo, out var stop))
            Send(member, stop.ZoneId, stop.Pos);
        else
            return new() { StatusCode = (int)StatusCode.ErrUnknown, ErrorMessage = "そこへはまだ行けません。" };

        var (room, ticket) = member.Room.Rooms.Invite(player);
        return new() { StatusCode = (int)StatusCode.AppStatusSuccess, Room = Describe(room), Ticket = ticket };
    }

    static Proto.Game2room.RoomInfo Describe(Room room) => new()
    {
        Id = room.Id,
        Address = room.Rooms.Address,
        Type = (RoomType)room.World.RoomType,
        Key = 1,
        MemberCount = room.Members.Count,
    };
}
