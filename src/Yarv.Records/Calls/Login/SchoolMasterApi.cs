using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/school/master")]
public partial class SchoolMasterApi : ProtoGenApi<SchoolMasterApiResponse>;
