using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(2)]
public partial class GetNextRoomApi : ProtoGenTqxApi<GetNextRoomApiResponse>;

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

[Model]
public partial class GetNextRoomApiResponse
{
    [Key(1)] public RoomInfo? Room { get; set; }
    [Key(2)] public int FieldId { get; set; }
    [Key(3)] public int ProvinceId { get; set; }
    [Key(4)] public int MapGroupId { get; set; }

    /// <summary>Admits the player to the room.</summary>
    [Key(5)] public byte[]? Ticket { get; set; }
}
