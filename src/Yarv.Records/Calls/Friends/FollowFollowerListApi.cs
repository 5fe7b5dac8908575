/*
 * Declares the /follow/follower-list call, paged like /follow/follow-list.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/follower-list")]
public partial class FollowFollowerListApi : ProtoGenApi<FollowFollowerListApiResponse>;

[Model]
public partial class FollowFollowerListApiParam
{
    [Key(1)] public int Page { get; set; }
}

[Model]
public partial class FollowFollowerListApiResponse
{
    [Key(1)] public List<UserFollow> UserFollows { get; set; }
    [Key(2)] public bool HasNext { get; set; }
    [Key(3)] public int Page { get; set; }
    [Key(4)] public int MaxPage { get; set; }
    /// <summary>
    /// A number the follow list's answer doesn't have; it stands apart from the page's own
    /// UserFollows list.
    /// </summary>
    [Key(5)] public int Count { get; set; }
}
