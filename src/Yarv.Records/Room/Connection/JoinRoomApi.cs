namespace Yarv.Proto.Game2room;

[Call(1)]
public partial class JoinRoomApi : ProtoGenTqxApi<JoinRoomApiResponse>;
