namespace Yarv.Proto.Game2room;

[Call(72)]
public partial class ReadyDungeonNotifyApi : ProtoGenTqxApi;
