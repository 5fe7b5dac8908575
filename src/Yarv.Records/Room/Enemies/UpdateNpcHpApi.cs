namespace Yarv.Proto.Game2room;

[Call(34)]
public partial class UpdateNpcHpApi : ProtoGenTqxApi;
