using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/check-message")]
public partial class QuestCheckMessageApi : ProtoGenApi<QuestCheckMessageApiResponse>;

/// <summary>Asks for the talks that begin or end quests without a visit.</summary>
[Model]
public partial class QuestCheckMessageApiParam
{
    [Key(1)] public List<int>? QuestIds { get; set; }

    /// <summary>Quests that can be accepted.</summary>
    [Key(2)] public List<int> StartQuestIds { get; set; }

    /// <summary>Quests that can be finished.</summary>
    [Key(3)] public List<int> FinishQuestIds { get; set; }
}

[Model]
public partial class QuestCheckMessageApiResponse
{
    /// <summary>The talks to play, in order.</summary>
    [Key(1)] public List<MessageLog>? MessageLogs { get; set; }
}
