using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/school/start-up")]
public partial class SchoolStartUpApi : ProtoGenApi<SchoolStartUpApiResponse>;
