using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/open-all")]
public partial class CoreOpenAllApi : ProtoGenApi<CoreOpenAllApiResponse>;
