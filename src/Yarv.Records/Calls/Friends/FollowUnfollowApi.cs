/*
 * Declares the call to /follow/unfollow, which takes a list of ids, so that one request can cover
 * several users, and answers with ids and a status.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/unfollow")]
public partial class FollowUnfollowApi : ProtoGenApi<FollowUnfollowApiResponse>;

[Model]
public partial class FollowUnfollowApiParam
{
    [Key(1)] public List<int> ToUserIds { get; set; }
}

[Model]
public partial class FollowUnfollowApiResponse
{
    /// <summary>
    /// A list of its own, to be read instead of assuming that it equals the ids sent.
    /// </summary>
    [Key(1)] public List<int> UnfollowUserIds { get; set; }
    [Key(2)] public bool Success { get; set; }
    [Key(3)] public StatusCode StatusCode { get; set; }
    [Key(4)] public string StatusMessage { get; set; }
}
