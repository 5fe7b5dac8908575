namespace Yarv.Proto.Game2room;

[Call(5)]
public partial class CloseEventRoomApi : ProtoGenTqxApi<CloseEventRoomApiResponse>;
