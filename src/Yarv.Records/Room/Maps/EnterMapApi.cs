namespace Yarv.Proto.Game2room;

[Call(15)]
public partial class EnterMapApi : ProtoGenTqxApi<EnterMapApiResponse>;
