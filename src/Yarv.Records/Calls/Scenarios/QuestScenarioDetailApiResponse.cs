/*
 * Carries a scenario's quest ids and, in a second list, master quest records.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestScenarioDetailApiResponse
{
    [Key(1)] public List<int> QuestIds { get; set; }
    [Key(2)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
}
