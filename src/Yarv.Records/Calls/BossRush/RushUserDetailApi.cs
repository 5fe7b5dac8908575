using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/user-detail")]
public partial class RushUserDetailApi : ProtoGenApi<RushUserDetailApiResponse>;
