using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;

namespace Yarv.SampleWorld;

/// <summary>A province is one room, and so is a dungeon.</summary>
static class Rooms
{
    const int DungeonRoom = 3;
    const int FieldRoom = 4;

    public static IEnumerable<WorldRoom> Rows => Provinces.Rows
        .Select(province => Room(province.Id, FieldRoom, [.. Fields.All.Where(place => place.Province == province.Id && !place.IsDungeon)]))
        .Concat(Fields.All.Where(place => place.IsDungeon).Select(dungeon => Room(dungeon.Id, dungeon.Id >= Fields.TestHall ? FieldRoom : DungeonRoom, [dungeon])));

    static WorldRoom Room(int id, int type, Fields.Field[] fields) => new()
    {
        Id = id,
        ProvinceId = fields[0].Province,
        RoomType = type,
        Maps = [.. fields.Select(Fields.Map)],
        Fields = [.. fields.Select(Fields.Rectangle)],
        StartZoneId = fields[0].Id,
        StartPos = [10, Stops.Ground],
    };
}
