namespace Yarv.Proto.Game2room;

[Call(13)]
public partial class StatusGimmickApi : ProtoGenTqxApi;
