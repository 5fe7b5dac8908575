using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/school/login")]
public partial class SchoolLoginApi : ProtoGenApi<SchoolLoginApiResponse>;
