namespace Yarv.Proto.Game2room;

[Call(37)]
public partial class ChangeNpcStateApi : ProtoGenTqxApi;
