/*
 * Declares the /dungeon/create call, which sends a dungeon id and gets back a room with its
 * ticket.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/create")]
public partial class DungeonCreateApi : ProtoGenApi<DungeonCreateApiResponse>;

[Model]
public partial class DungeonCreateApiParam
{
    [Key(1)] public int DungeonId { get; set; }
}

[Model]
public partial class DungeonCreateApiResponse
{
    /// <summary>
    /// Room and Ticket can be null, so check them before use; Success and ErrorMessage report the
    /// outcome.
    /// </summary>
    [Key(1)] public RoomInfo? Room { get; set; }
    [Key(2)] public byte[]? Ticket { get; set; }
    [Key(3)] public bool Success { get; set; }
    [Key(4)] public string? ErrorMessage { get; set; }
}
