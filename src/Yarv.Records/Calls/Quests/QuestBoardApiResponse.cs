/*
 * Carries one board's cleared count and scenario infos, with the master records of scenarios and
 * quests.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestBoardApiResponse
{
    [Key(1)] public int ClearedNum { get; set; }
    [Key(2)] public List<ScenarioInfo> ScenarioInfos { get; set; }
    [Key(3)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(4)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
}
