using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/search-friend-code")]
public partial class FollowSearchFriendCodeApi : ProtoGenApi<FollowSearchFriendCodeApiResponse>;
