using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/room/reconnect")]
public partial class RoomReconnectApi : ProtoGenApi<RoomReconnectApiResponse>;
