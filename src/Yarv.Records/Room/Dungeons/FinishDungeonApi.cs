namespace Yarv.Proto.Game2room;

[Call(77)]
public partial class FinishDungeonApi : ProtoGenTqxApi<FinishDungeonApiResponse>;
