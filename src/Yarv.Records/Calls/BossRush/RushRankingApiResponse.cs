using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class RushRankingApiResponse
{
    [Key(1)] public List<RushRankUser> TopUsers { get; set; }

    /// <summary>The ranks around the player's own.</summary>
    [Key(2)] public List<RushRankUser> AroundUsers { get; set; }
}
