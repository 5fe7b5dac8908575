namespace Yarv.WebAPI.Model;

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
