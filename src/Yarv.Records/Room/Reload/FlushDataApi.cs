namespace Yarv.Proto.Game2room;

[Call(63)]
public partial class FlushDataApi : ProtoGenTqxApi<FlushDataApiResponse>;
