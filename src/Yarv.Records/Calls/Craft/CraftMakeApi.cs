using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/make")]
public partial class CraftMakeApi : ProtoGenApi<CraftMakeApiResponse>;
