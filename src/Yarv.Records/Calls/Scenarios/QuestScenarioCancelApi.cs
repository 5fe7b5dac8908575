/*
 * Cancels a whole scenario by its id, where the quest cancel call takes a single quest, and gets
 * back scenario infos besides tickets and popups.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/scenario-cancel")]
public partial class QuestScenarioCancelApi : ProtoGenApi<QuestScenarioCancelApiResponse>;

[Model]
public partial class QuestScenarioCancelApiParam
{
    [Key(1)] public int ScenarioId { get; set; }
}

[Model]
public partial class QuestScenarioCancelApiResponse
{
    /// <summary>
    /// The quest cancel answer has no such list.
    /// </summary>
    [Key(1)] public List<ScenarioInfo> ScenarioInfos { get; set; }
    [Key(2)] public List<byte[]> Tickets { get; set; }
    [Key(3)] public List<NpcPopup> NpcPopups { get; set; }
}
