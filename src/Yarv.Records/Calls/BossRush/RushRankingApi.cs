/*
 * Defines the /rush/ranking call: a rush and a season select the ranking, and the answer splits it
 * into the top users and those around the player.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/ranking")]
public partial class RushRankingApi : ProtoGenApi<RushRankingApiResponse>;

[Model]
public partial class RushRankingApiParam
{
    [Key(1)] public int RushId { get; set; }
    [Key(2)] public int Season { get; set; }
}

[Model]
public partial class RushRankingApiResponse
{
    [Key(1)] public List<RushRankUser> TopUsers { get; set; }

    /// <summary>The ranks around the player's own.</summary>
    [Key(2)] public List<RushRankUser> AroundUsers { get; set; }
}
