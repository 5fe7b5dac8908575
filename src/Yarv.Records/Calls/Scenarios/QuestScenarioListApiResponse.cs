/*
 * Carries one page of the scenario list: the player's progress beside the master records of
 * scenarios and open quests, with the page position.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestScenarioListApiResponse
{
    [Key(1)] public List<ScenarioInfo> ScenarioInfos { get; set; }
    [Key(2)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(3)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
    [Key(4)] public int CurrentPage { get; set; }
    [Key(5)] public int MaxPage { get; set; }
}
