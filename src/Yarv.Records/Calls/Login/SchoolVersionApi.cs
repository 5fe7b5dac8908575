using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/school/version")]
public partial class SchoolVersionApi : ProtoGenApi<SchoolVersionApiResponse>;
