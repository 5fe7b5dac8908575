/*
 * Answers a read mark with message groups and master records; the three lists are nullable, so
 * check them before use.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestMessageReadApiResponse
{
    [Key(1)] public List<UserMessageGroup>? UserMessageGroups { get; set; }
    [Key(2)] public List<MasterScenario>? MasterScenarios { get; set; }
    [Key(3)] public List<MasterOpenQuest>? MasterOpenQuests { get; set; }
}
