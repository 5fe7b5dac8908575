namespace Yarv.Proto.Game2room;

[Call(4)]
public partial class SyncTimeApi : ProtoGenTqxApi<SyncTimeApiResponse>;
