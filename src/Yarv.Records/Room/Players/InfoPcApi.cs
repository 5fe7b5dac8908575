namespace Yarv.Proto.Game2room;

[Call(21)]
public partial class InfoPcApi : ProtoGenTqxApi<InfoPcApiResponse>;
