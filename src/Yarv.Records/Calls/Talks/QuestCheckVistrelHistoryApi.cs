/*
 * Declares the call that looks up scripted scenes by id in the player's history; the reply brings
 * history entries beside a success flag.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/check-vistrel-history")]
public partial class QuestCheckVistrelHistoryApi : ProtoGenApi<QuestCheckVistrelHistoryApiResponse>;

/// <summary>Asks which scripted scenes the player has seen.</summary>
[Model]
public partial class QuestCheckVistrelHistoryApiParam
{
    [Key(1)] public List<int> Ids { get; set; }
}

[Model]
public partial class QuestCheckVistrelHistoryApiResponse
{
    [Key(1)] public bool Success { get; set; }
    /// <summary>
    /// Holds VistrelHistory entries, not plain ids as the name suggests.
    /// </summary>
    [Key(2)] public List<VistrelHistory> IsReadIds { get; set; }
}
