namespace Yarv.Proto.Game2room;

[Call(33)]
public partial class InfoNpcApi : ProtoGenTqxApi<InfoNpcApiResponse>;
