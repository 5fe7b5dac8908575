using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/honorary-title/change-notify-state")]
public partial class HonoraryTitleChangeNotifyStateApi : ProtoGenApi<HonoraryTitleChangeNotifyStateApiResponse>;
