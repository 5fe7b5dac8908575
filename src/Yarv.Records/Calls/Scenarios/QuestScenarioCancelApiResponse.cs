/*
 * Carries the scenario infos, raw byte tickets and NPC popups that follow a cancelled scenario.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestScenarioCancelApiResponse
{
    [Key(1)] public List<ScenarioInfo> ScenarioInfos { get; set; }
    [Key(2)] public List<byte[]> Tickets { get; set; }
    [Key(3)] public List<NpcPopup> NpcPopups { get; set; }
}
