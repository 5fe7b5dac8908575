namespace Yarv.Proto.Game2room;

[Call(26)]
public partial class RevivePcNotifyApi : ProtoGenTqxApi<RevivePcNotifyApiResponse>;
