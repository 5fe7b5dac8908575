/*
 * Reports how an unfollow call went: the user ids, a success flag, and a status code with its
 * message.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowUnfollowApiResponse
{
    [Key(1)] public List<int> UnfollowUserIds { get; set; }
    [Key(2)] public bool Success { get; set; }
    [Key(3)] public StatusCode StatusCode { get; set; }
    [Key(4)] public string StatusMessage { get; set; }
}
