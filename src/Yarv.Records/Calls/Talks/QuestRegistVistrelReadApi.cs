/*
 * Declares the call that records scripted scenes as seen; Ids takes whole VistrelHistory entries,
 * the type that the history check returns, and the reply is a success flag.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/regist-vistrel-read")]
public partial class QuestRegistVistrelReadApi : ProtoGenApi<QuestRegistVistrelReadApiResponse>;

/// <summary>Marks scripted scenes as seen.</summary>
[Model]
public partial class QuestRegistVistrelReadApiParam
{
    [Key(1)] public List<VistrelHistory> Ids { get; set; }
}

[Model]
public partial class QuestRegistVistrelReadApiResponse
{
    [Key(1)] public bool Success { get; set; }
}
