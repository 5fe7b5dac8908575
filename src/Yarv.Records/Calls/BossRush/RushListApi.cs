using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/list")]
public partial class RushListApi : ProtoGenApi<RushListApiResponse>;
