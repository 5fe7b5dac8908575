namespace Yarv.Proto.Game2room;

[Call(3)]
public partial class PromoteConnectionApi : ProtoGenTqxApi;
