/*
 * Declares the call to /follow/search-friend-code, which sends one code and gets back a single
 * user rather than a list.
 */
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/search-friend-code")]
public partial class FollowSearchFriendCodeApi : ProtoGenApi<FollowSearchFriendCodeApiResponse>;

[Model]
public partial class FollowSearchFriendCodeApiParam
{
    [Key(1)] public string FollowCode { get; set; }
}

[Model]
public partial class FollowSearchFriendCodeApiResponse
{
    /// <summary>
    /// Can be null, so check it before use.
    /// </summary>
    [Key(1)] public UserFollow? UserFollow { get; set; }
}
