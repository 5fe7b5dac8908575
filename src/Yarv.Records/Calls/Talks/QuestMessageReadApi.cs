/*
 * Declares the call that marks phone messages as read by their ids; the reply can bring message
 * groups with scenario and quest records.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/message-read")]
public partial class QuestMessageReadApi : ProtoGenApi<QuestMessageReadApiResponse>;

/// <summary>Marks messages of the phone as read.</summary>
[Model]
public partial class QuestMessageReadApiParam
{
    [Key(1)] public List<int> Ids { get; set; }
}

[Model]
public partial class QuestMessageReadApiResponse
{
    /// <summary>
    /// This list and the two below are nullable, so check them before use.
    /// </summary>
    [Key(1)] public List<UserMessageGroup>? UserMessageGroups { get; set; }
    [Key(2)] public List<MasterScenario>? MasterScenarios { get; set; }
    [Key(3)] public List<MasterOpenQuest>? MasterOpenQuests { get; set; }
}
