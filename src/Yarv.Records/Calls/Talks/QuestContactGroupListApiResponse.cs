/*
 * Returns the phone's message groups with an end flag, and the master records of scenarios and
 * open quests beside them.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Every talk on the phone.</summary>
[Model(Contained = true)]
public partial class QuestContactGroupListApiResponse
{
    [Key(1)] public List<UserMessageGroup> UserMessageGroups { get; set; }
    [Key(2)] public bool IsEnd { get; set; }
    [Key(3)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(4)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
}
