/*
 * Fetches the quests of one scenario by its id, as a list of ids and a list of master records.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/scenario-detail")]
public partial class QuestScenarioDetailApi : ProtoGenApi<QuestScenarioDetailApiResponse>;

[Model]
public partial class QuestScenarioDetailApiParam
{
    [Key(1)] public int ScenarioId { get; set; }
}

[Model]
public partial class QuestScenarioDetailApiResponse
{
    /// <summary>
    /// Ids only; the records come in the list below.
    /// </summary>
    [Key(1)] public List<int> QuestIds { get; set; }
    [Key(2)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
}
