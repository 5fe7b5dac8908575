namespace Yarv.Proto.Game2room;

[Call(29)]
public partial class GetGoldReviveRemainsApi : ProtoGenTqxApi<GetGoldReviveRemainsApiResponse>;
