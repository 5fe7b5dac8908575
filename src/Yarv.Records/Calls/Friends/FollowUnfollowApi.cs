using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/unfollow")]
public partial class FollowUnfollowApi : ProtoGenApi<FollowUnfollowApiResponse>;
