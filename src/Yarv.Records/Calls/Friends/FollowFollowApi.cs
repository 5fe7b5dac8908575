/*
 * Declares the /follow/follow call, which can follow several users at once. The answer has the
 * follow records, a list of tickets as byte arrays, and the outcome as flag, code and message.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/follow")]
public partial class FollowFollowApi : ProtoGenApi<FollowFollowApiResponse>;

[Model]
public partial class FollowFollowApiParam
{
    [Key(1)] public List<int> ToUserIds { get; set; }
}

[Model]
public partial class FollowFollowApiResponse
{
    [Key(1)] public List<UserFollow> UserFollows { get; set; }
    [Key(2)] public List<byte[]> Tickets { get; set; }
    [Key(3)] public bool Success { get; set; }
    [Key(4)] public StatusCode StatusCode { get; set; }
    [Key(5)] public string StatusMessage { get; set; }
}
