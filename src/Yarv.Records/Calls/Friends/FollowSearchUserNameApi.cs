using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/search-user-name")]
public partial class FollowSearchUserNameApi : ProtoGenApi<FollowSearchUserNameApiResponse>;
