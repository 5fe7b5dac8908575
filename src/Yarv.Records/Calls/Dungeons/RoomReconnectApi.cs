/*
 * Declares the /room/reconnect call, which sends an empty request and gets back a room and its
 * ticket.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/room/reconnect")]
public partial class RoomReconnectApi : ProtoGenApi<RoomReconnectApiResponse>;

[Model]
public partial class RoomReconnectApiParam;

[Model]
public partial class RoomReconnectApiResponse
{
    [Key(1)] public RoomInfo Room { get; set; }
    [Key(2)] public byte[] Ticket { get; set; }
}
