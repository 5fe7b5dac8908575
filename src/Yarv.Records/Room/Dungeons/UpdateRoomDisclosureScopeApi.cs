namespace Yarv.Proto.Game2room;

[Call(75)]
public partial class UpdateRoomDisclosureScopeApi : ProtoGenTqxApi<UpdateRoomDisclosureScopeApiResponse>;
