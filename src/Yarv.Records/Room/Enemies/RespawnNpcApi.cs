namespace Yarv.Proto.Game2room;

[Call(31)]
public partial class RespawnNpcApi : ProtoGenTqxApi;
