using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/change-to-fashion")]
public partial class CraftChangeToFashionApi : ProtoGenApi<CraftChangeToFashionApiResponse>;
