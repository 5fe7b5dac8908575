using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/follow")]
public partial class FollowFollowApi : ProtoGenApi<FollowFollowApiResponse>;
