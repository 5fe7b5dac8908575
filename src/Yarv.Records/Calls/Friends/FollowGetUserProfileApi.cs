using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/get-user-profile")]
public partial class FollowGetUserProfileApi : ProtoGenApi<FollowGetUserProfileApiResponse>;
