/*
 * Fetches the contents of one quest board: scenario states for the player, plus the master records
 * of scenarios and quests sent beside them.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/board")]
public partial class QuestBoardApi : ProtoGenApi<QuestBoardApiResponse>;

[Model]
public partial class QuestBoardApiParam
{
    [Key(1)] public int BoardId { get; set; }
}

[Model]
public partial class QuestBoardApiResponse
{
    [Key(1)] public int ClearedNum { get; set; }
    /// <summary>
    /// Travels with the two master lists below, so one reply brings both state and definitions.
    /// </summary>
    [Key(2)] public List<ScenarioInfo> ScenarioInfos { get; set; }
    [Key(3)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(4)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
}
