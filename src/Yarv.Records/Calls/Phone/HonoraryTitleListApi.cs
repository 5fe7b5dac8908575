using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/honorary-title/list")]
public partial class HonoraryTitleListApi : ProtoGenApi<HonoraryTitleListApiResponse>;
