/*
 * Declares the /dungeon/random-matching call, which sends a dungeon id and looks for a room to
 * join there.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/dungeon/random-matching")]
public partial class DungeonRandomMatchingApi : ProtoGenApi<DungeonRandomMatchingApiResponse>;

[Model]
public partial class DungeonRandomMatchingApiParam
{
    [Key(1)] public int DungeonId { get; set; }
}

[Model]
public partial class DungeonRandomMatchingApiResponse
{
    /// <summary>None when there was no room to join.</summary>
    [Key(1)] public RoomInfo? Room { get; set; }

    /// <summary>
    /// Nullable like Room, so an answer without a room need not carry a ticket.
    /// </summary>
    [Key(2)] public byte[]? Ticket { get; set; }
    [Key(3)] public bool Success { get; set; }
    [Key(4)] public string? ErrorMessage { get; set; }
}
