using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.Servers;

namespace Yarv.SampleWorld;

/// <summary>
/// A province is one room, and so is a dungeon. Strong enemies have a room to themselves, behind a border that nobody notices.
/// </summary>
static class Rooms
{
    /// <summary>As wide as the strips in which the next field is built.</summary>
    public const int BorderWidth = 30;

    const int DungeonRoom = 3;
    const int FieldRoom = 4;

    const int Right = 1;
    const int Left = 2;

    public static IEnumerable<WorldRoom> Rows => Fields.All.Where(static place => !place.IsDungeon)
        .GroupBy(Of)
        .Select(static room => Room(room.Key, FieldRoom, [.. room]))
        .Concat(Fields.All.Where(place => place.IsDungeon).Select(dungeon => Room(dungeon.Id, dungeon.Id >= Fields.TestHall ? FieldRoom : DungeonRoom, [dungeon])));

    /// <summary>The number of the room in which a field that is no dungeon lies.</summary>
    public static int Of(Fields.Field place) => place.HasOwnRoom ? place.Id : place.Province;

    static WorldRoom Room(int id, int type, Fields.Field[] fields) => new()
    {
        Id = id,
        ProvinceId = fields[0].Province,
        RoomType = type,
        Maps = [.. fields.Select(Fields.Map)],
        Fields = [.. fields.Select(Fields.Rectangle)],
        StartZoneId = fields[0].Id,
        StartPos = type == DungeonRoom ? Entrance(id) : [10, Stops.Ground],
        Borders = [.. Borders(fields)],
    };

    /// <summary>Where the first of a party stands. The others follow to the right.</summary>
    static List<float> Entrance(int field)
    {
        var place = FieldPlans.Find(field)!.Find('@').First();
        return [place.X, place.Y];
    }

    static IEnumerable<RelayArea> Borders(Fields.Field[] room) =>
        from here in room
        from there in Fields.All
        where !here.IsDungeon && !there.IsDungeon && there.Province == here.Province && !room.Contains(there)
        let side = there.X == here.X + here.Width ? Right : there.X + there.Width == here.X ? Left : 0
        where side != 0
        select new RelayArea
        {
            FieldId = here.Id,
            Rect = [side == Right ? there.X - BorderWidth : here.X, 0, BorderWidth, here.Height],
            MapGroupId = there.Id,
            ZoneId = there.Id,
            ConnectDir = side,
        };
}
