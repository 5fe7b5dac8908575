namespace Yarv.Proto.Game2room;

[Call(24)]
public partial class UpdatePcHpApi : ProtoGenTqxApi;
