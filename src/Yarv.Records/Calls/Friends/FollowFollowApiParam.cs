/*
 * Holds the request of the follow call: the users to follow.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowFollowApiParam
{
    [Key(1)] public List<int> ToUserIds { get; set; }
}
