/*
 * Cancels one quest by its id and gets back tickets and NPC popups.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/cancel")]
public partial class QuestCancelApi : ProtoGenApi<QuestCancelApiResponse>;

[Model]
public partial class QuestCancelApiParam
{
    [Key(1)] public int QuestId { get; set; }
}

[Model]
public partial class QuestCancelApiResponse
{
    /// <summary>
    /// Each ticket is a raw byte array, passed on here without being interpreted.
    /// </summary>
    [Key(1)] public List<byte[]> Tickets { get; set; }
    [Key(2)] public List<NpcPopup> NpcPopups { get; set; }
}
