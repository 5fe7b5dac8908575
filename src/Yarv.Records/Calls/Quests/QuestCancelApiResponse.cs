/*
 * Carries the tickets, as raw bytes, and the NPC popups that follow a cancelled quest.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestCancelApiResponse
{
    [Key(1)] public List<byte[]> Tickets { get; set; }
    [Key(2)] public List<NpcPopup> NpcPopups { get; set; }
}
