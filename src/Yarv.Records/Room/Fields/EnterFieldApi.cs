namespace Yarv.Proto.Game2room;

[Call(11)]
public partial class EnterFieldApi : ProtoGenTqxApi<EnterFieldApiResponse>;
