using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/open")]
public partial class CoreOpenApi : ProtoGenApi<CoreOpenApiResponse>;
