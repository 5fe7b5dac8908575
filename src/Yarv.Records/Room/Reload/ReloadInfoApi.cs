namespace Yarv.Proto.Game2room;

[Call(62)]
public partial class ReloadInfoApi : ProtoGenTqxApi<ReloadInfoApiResponse>;
