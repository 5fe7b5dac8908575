/*
 * Declares the call to /follow/search-recommend, whose request has no fields and so can't name a
 * page, though the reply is a page of users with its position.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/follow/search-recommend")]
public partial class FollowSearchRecommendApi : ProtoGenApi<FollowSearchRecommendApiResponse>;

[Model]
public partial class FollowSearchRecommendApiParam;

[Model]
public partial class FollowSearchRecommendApiResponse
{
    [Key(1)] public List<UserFollow> UserFollows { get; set; }
    [Key(2)] public bool HasNext { get; set; }
    [Key(3)] public int Page { get; set; }
    [Key(4)] public int MaxPage { get; set; }
}
