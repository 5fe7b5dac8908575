using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/follower-list")]
public partial class FollowFollowerListApi : ProtoGenApi<FollowFollowerListApiResponse>;
