namespace Yarv.Proto.Game2room;

[Call(43)]
public partial class ChatNotifyApi : ProtoGenTqxApi;
