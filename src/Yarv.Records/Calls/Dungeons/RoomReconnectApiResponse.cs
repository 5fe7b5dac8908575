/*
 * Holds the answer of the reconnect call; neither member is nullable.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class RoomReconnectApiResponse
{
    [Key(1)] public RoomInfo Room { get; set; }
    [Key(2)] public byte[] Ticket { get; set; }
}
