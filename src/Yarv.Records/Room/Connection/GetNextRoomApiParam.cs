using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>Asks for the room behind the edge of a map.</summary>
[Model]
public partial class GetNextRoomApiParam
{
    /// <summary>Where the player is now.</summary>
    [Key(1)] public int MapGroupId { get; set; }

    /// <summary>Where the player is going.</summary>
    [Key(2)] public int ZoneId { get; set; }

    /// <summary>x, then y.</summary>
    [Key(3, Fixed = true)] public List<float> Pos { get; set; }
}
