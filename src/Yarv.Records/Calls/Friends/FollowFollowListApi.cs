/*
 * Declares the /follow/follow-list call, which fetches the follow list one page at a time.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/follow-list")]
public partial class FollowFollowListApi : ProtoGenApi<FollowFollowListApiResponse>;

[Model]
public partial class FollowFollowListApiParam
{
    [Key(1)] public int Page { get; set; }
}

[Model]
public partial class FollowFollowListApiResponse
{
    [Key(1)] public List<UserFollow> UserFollows { get; set; }
    /// <summary>
    /// Tells whether another page follows; Page and MaxPage give the position.
    /// </summary>
    [Key(2)] public bool HasNext { get; set; }
    [Key(3)] public int Page { get; set; }
    [Key(4)] public int MaxPage { get; set; }
}
