namespace Yarv.Proto.Game2room;

[Call(32)]
public partial class StatusNpcApi : ProtoGenTqxApi;
