/*
 * Declares the call that fetches the phone's message groups by contact group and index; the reply
 * adds an end flag and the master records of scenarios and open quests, so the caller gets them
 * together.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/contact-group-list")]
public partial class QuestContactGroupListApi : ProtoGenApi<QuestContactGroupListApiResponse>;

[Model]
public partial class QuestContactGroupListApiParam
{
    [Key(1)] public int ContactGroupId { get; set; }
    [Key(2)] public int Index { get; set; }
}

/// <summary>Every talk on the phone.</summary>
[Model(Contained = true)]
public partial class QuestContactGroupListApiResponse
{
    [Key(1)] public List<UserMessageGroup> UserMessageGroups { get; set; }
    [Key(2)] public bool IsEnd { get; set; }
    [Key(3)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(4)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
}
