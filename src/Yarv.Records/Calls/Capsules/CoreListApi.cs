using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/list")]
public partial class CoreListApi : ProtoGenApi<CoreListApiResponse>;
