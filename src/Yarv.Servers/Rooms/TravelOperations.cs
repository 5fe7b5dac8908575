/*
 * Answers requests to cross a border, to ride to a stop, to come back to life, and to make or look
 * up meeting numbers. Add enters the handlers in the table, and RoomServer applies them while it
 * holds the game's gate. A journey first writes the new place into the player's state through
 * Send, then gets a room and ticket from Rooms.Invite; the client joins with that ticket later.
 */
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
        table.Answer<CreateMeetingNumberApi, CreateMeetingNumberApiParam>(CreateMeetingNumber);
        table.Answer<SearchMeetingNumberApi, SearchMeetingNumberApiParam>(SearchMeetingNumber);
    }

    /// <summary>The player goes on there. Until then the client may still tell of the old place.</summary>
    public static void Send(Member member, int zoneId, List<float> pos)
    {
        var place = member.Player.Place;
        (place.ZoneId, place.Pos) = (zoneId, pos);
        member.BeginJourney(member.Room.Game.Clock.Now, isLeaving: true);
        // Only marks the player. Rooms.Step prepares the save, within about five seconds.
        member.Room.Rooms.Changed(member.Player);
    }

    /// <summary>Null where no border leads: into a dungeon one comes by its own way only.</summary>
    static GetNextRoomApiResponse? FindNextRoom(Member member, GetNextRoomApiParam message)
    {
        // Exactly two coordinates are accepted, so a null or longer list ends here too.
        if (message.Pos is not [_, _] || !member.Room.World.Borders.Exists(border => border.ZoneId == message.ZoneId))
            return null;
        var world = member.Room.Game.World.RoomOf(message.ZoneId);
        // Within a province the stored place stays as it is, which is why Invite gets the target
        // world below.
        if (world.ProvinceId != member.Room.World.ProvinceId)
            Send(member, message.ZoneId, message.Pos);
        var (room, ticket) = member.Room.Rooms.Invite(member.Player, world);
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
        if (DestinationOf(member, message) is not var (zoneId, pos))
            return new()
            {
                StatusCode = (int)StatusCode.ErrUnknown,
                ErrorMessage = message.TravelType == TravelType.MeetingNumber ? "待ち合わせは\nなくなりました。" : "そこへはまだ行けません。",
            };
        var place = member.Player.Place;
        // Runs before Send overwrites the place. Riding from zone 5 to zone 8 stores 5; riding
        // back then leads to 5 and stores 8, so the next way back leads to 8. A respawn leaves the
        // stored way back alone.
        if (message.TravelType == TravelType.Respawn)
            place.Characters.Clear();
        else
            (place.RideZoneId, place.RidePos) = (place.ZoneId, place.Pos);
        // Has to precede Invite, which leads a player back into any dungeon whose run he is still
        // in.
        member.Room.Dungeon?.End(member.Player, isAtEnd: false);
        Send(member, zoneId, pos);
        var (room, ticket) = member.Room.Rooms.Invite(member.Player);
        return new() { StatusCode = (int)StatusCode.AppStatusSuccess, Room = Describe(room), Ticket = ticket };
    }

    /// <summary>Null where the player can't go.</summary>
    static (int ZoneId, List<float> Pos)? DestinationOf(Member member, UseFastTravelApiParam message)
    {
        const int back = -1;
        var (player, world) = (member.Player, member.Room.Game.World);
        switch (message.TravelType)
        {
            case TravelType.Respawn:
                return world.TravelOrStart(player.Place.RespawnTravelId, member.Room.World);
            case TravelType.Taxi when message.TravelTo == back:
                // Zone 0 means that no ride has been stored yet.
                return player.Place.RideZoneId == 0 ? null : (player.Place.RideZoneId, player.Place.RidePos);
            case TravelType.MeetingNumber:
                // TravelTo holds the meeting number here, not a stop. The stop needn't be open to
                // this player: CreateMeetingNumber checked that for whoever made the number.
                return StopOf(member.Room.Rooms.MeetingNumbers.Find(message.TravelTo) ?? 0);
            default:
                return player.Journeys.CanRideTo(message.TravelTo) ? StopOf(message.TravelTo) : null;
        }

        (int, List<float>)? StopOf(int id) => world.Travels.TryGetValue(id, out var stop) ? (stop.ZoneId, stop.Pos) : null;
    }

    /// <summary>Below 0, the player takes back the number of that stop, and waits for no answer.</summary>
    static CreateMeetingNumberApiResponse? CreateMeetingNumber(Member member, CreateMeetingNumberApiParam message)
    {
        var numbers = member.Room.Rooms.MeetingNumbers;
        if (message.TravelTo < 0)
        {
            // The sign is only a marker: −7 takes back the number of stop 7.
            numbers.TakeBack(member.Player, -message.TravelTo);
            return null;
        }

        return member.Player.Journeys.CanRideTo(message.TravelTo)
            ? new() { StatusCode = (int)StatusCode.AppStatusSuccess, Number = numbers.Make(member.Player, message.TravelTo) }
            : new() { StatusCode = (int)StatusCode.ErrMeetingNotOpenFastTravel, ErrorMessage = "そこへはまだ行けません。" };
    }

    /// <summary>
    /// Moves nobody. Travel looks the number up again, so one taken back in between fails there.
    /// </summary>
    static SearchMeetingNumberApiResponse SearchMeetingNumber(Member member, SearchMeetingNumberApiParam message) =>
        member.Room.Rooms.MeetingNumbers.Find(message.Number) is { } stop
            ? new() { StatusCode = (int)StatusCode.AppStatusSuccess, TravelTo = stop }
            : new() { StatusCode = (int)StatusCode.ErrMeetingNotFound, ErrorMessage = "その番号は 見つかりません。\nダンジョンの番号なら、入り口の\n「番号でさがす」で どうぞ。" };

    /// <summary>
    /// The count is taken before the traveller has joined with his ticket.
    /// </summary>
    static Proto.Game2room.RoomInfo Describe(Room room) => new()
    {
        Id = room.Id,
        Address = room.Rooms.Address,
        Type = (RoomType)room.World.RoomType,
        Key = 1,
        MemberCount = room.Members.Count,
    };
}
