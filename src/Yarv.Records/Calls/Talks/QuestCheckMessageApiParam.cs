using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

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
