/*
 * Defines the /rush/start call: a rush and a season go out, and a room with its ticket may come
 * back.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/start")]
public partial class RushStartApi : ProtoGenApi<RushStartApiResponse>;

[Model]
public partial class RushStartApiParam
{
    [Key(1)] public int RushId { get; set; }
    [Key(2)] public int Season { get; set; }
}

[Model]
public partial class RushStartApiResponse
{
    /// <summary>
    /// Nullable, like the ticket, so look at Success first.
    /// </summary>
    [Key(1)] public RoomInfo? Room { get; set; }
    [Key(2)] public byte[]? Ticket { get; set; }
    [Key(3)] public bool Success { get; set; }
    [Key(4)] public string? ErrorMessage { get; set; }
}
