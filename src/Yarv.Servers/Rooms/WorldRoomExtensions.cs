using System.Collections.Generic;

namespace Yarv.Servers;

static class WorldRoomExtensions
{
    /// <summary>The zone of the field around a place; null outside of all.</summary>
    public static int? ZoneAt(this WorldRoom room, List<float> place)
    {
        foreach (var field in room.Fields)
            if (field.Rect is [var x, var y, var width, var height]
                && place[0] >= x && place[0] < x + width && place[1] >= y && place[1] < y + height)
                return room.Maps.Find(map => map.FieldId == field.FieldId)?.ZoneId;
        return null;
    }
}
