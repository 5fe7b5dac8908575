using System.Collections.Generic;

namespace Yarv.Servers;

/// <summary>Where a fast-travel point lies.</summary>
[Model]
public partial class WorldTravel
{
    [Key(1)] public int TravelId { get; set; }

    /// <summary>A <see cref="WorldRoom"/>.</summary>
    [Key(2)] public int RoomId { get; set; }

    [Key(3)] public int ZoneId { get; set; }

    /// <summary>x, then y.</summary>
    [Key(4)] public List<float> Pos { get; set; }
}
