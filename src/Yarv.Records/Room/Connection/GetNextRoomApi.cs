namespace Yarv.Proto.Game2room;

[Call(2)]
public partial class GetNextRoomApi : ProtoGenTqxApi<GetNextRoomApiResponse>;
