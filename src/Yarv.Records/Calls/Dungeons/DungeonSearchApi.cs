/*
 * Declares the /dungeon/search call, which looks for a party's room by dungeon id and typed party
 * number.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/search")]
public partial class DungeonSearchApi : ProtoGenApi<DungeonSearchApiResponse>;

[Model]
public partial class DungeonSearchApiParam
{
    [Key(1)] public int DungeonId { get; set; }

    /// <summary>As the player typed it.</summary>
    [Key(2)] public string PartyNumber { get; set; }
}

[Model]
public partial class DungeonSearchApiResponse
{
    /// <summary>
    /// Null is possible here and for Ticket, so test both before joining.
    /// </summary>
    [Key(1)] public RoomInfo? Room { get; set; }
    [Key(2)] public byte[]? Ticket { get; set; }
    [Key(3)] public bool Success { get; set; }
    [Key(4)] public string? ErrorMessage { get; set; }
}
