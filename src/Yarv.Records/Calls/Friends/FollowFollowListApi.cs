using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/follow-list")]
public partial class FollowFollowListApi : ProtoGenApi<FollowFollowListApiResponse>;
