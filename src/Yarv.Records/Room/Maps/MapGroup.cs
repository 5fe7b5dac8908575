using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>A field that a room serves, with its weather and its shared objects.</summary>
[Model]
public partial class MapGroup
{
    [Key(1)] public int FieldId { get; set; }
    [Key(2)] public int PlacementId { get; set; }
    [Key(4)] public int ZoneId { get; set; }
    [Key(5)] public int EnvId { get; set; }

    /// <summary>Pairs of a weather and its weight.</summary>
    [Key(6)] public List<int> WeatherIds { get; set; }

    /// <summary>Gives every client the same weather.</summary>
    [Key(7)] public int WeatherSeed { get; set; }

    /// <summary>Pairs of an hour and the time of day that begins with it.</summary>
    [Key(8)] public List<int> TimezoneIds { get; set; }

    [Key(9)] public int MapGroupId { get; set; }
    [Key(10)] public List<FieldObject> FieldObjects { get; set; }
}
