using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gold/list")]
public partial class GoldListApi : ProtoGenApi<GoldListApiResponse>;
