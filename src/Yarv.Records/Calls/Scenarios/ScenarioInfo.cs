using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>How far the player is with a scenario.</summary>
[Model]
public partial class ScenarioInfo
{
    [Key(1)] public int ScenarioId { get; set; }
    [Key(2)] public bool IsNew { get; set; }
    [Key(3)] public QuestState State { get; set; }

    /// <summary>What a locked scenario still asks for.</summary>
    [Key(4)] public List<ScenarioReqInfo> ReqInfos { get; set; }

    /// <summary>The last is the current one.</summary>
    [Key(5)] public List<UserOpenQuest> UserOpenQuests { get; set; }

    /// <summary>The player has cleared it before, so the first rewards are gone.</summary>
    [Key(6)] public bool IsCleared { get; set; }
}
