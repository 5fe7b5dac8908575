/*
 * Holds one page of recommended users, with its number, the highest page and whether another
 * follows.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowSearchRecommendApiResponse
{
    [Key(1)] public List<UserFollow> UserFollows { get; set; }
    [Key(2)] public bool HasNext { get; set; }
    [Key(3)] public int Page { get; set; }
    [Key(4)] public int MaxPage { get; set; }
}
