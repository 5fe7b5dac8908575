namespace Yarv.Proto.Game2room;

[Call(16)]
public partial class ExitMapApi : ProtoGenTqxApi<ExitMapApiResponse>;
