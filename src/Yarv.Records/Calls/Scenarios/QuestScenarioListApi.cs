using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/scenario-list")]
public partial class QuestScenarioListApi : ProtoGenApi<QuestScenarioListApiResponse>;

/// <summary>Asks for all scenarios under way, or for a page of finished ones.</summary>
[Model]
public partial class QuestScenarioListApiParam
{
    [Key(1)] public bool IsPlaying { get; set; }
    [Key(2)] public QuestCategory QuestCategory { get; set; }

    /// <summary>Which of the finished ones.</summary>
    [Key(3)] public ScenarioDisplayType ScenarioDisplayType { get; set; }

    /// <summary>From 1.</summary>
    [Key(4)] public int Page { get; set; }
}

[Model]
public partial class QuestScenarioListApiResponse
{
    [Key(1)] public List<ScenarioInfo> ScenarioInfos { get; set; }
    [Key(2)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(3)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
    [Key(4)] public int CurrentPage { get; set; }
    [Key(5)] public int MaxPage { get; set; }
}
