namespace Yarv.Proto.Game2room;

[Call(22)]
public partial class StatusPcApi : ProtoGenTqxApi;
