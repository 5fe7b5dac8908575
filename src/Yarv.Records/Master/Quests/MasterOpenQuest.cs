using System.Collections.Generic;
using System.Linq;

namespace Yarv.WebAPI.Model;

/// <summary>A quest: who offers it, what it asks for and who takes the report.</summary>
[Model]
public partial class MasterOpenQuest
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public string Flavor { get; set; }
    [Key(4, Name = "scenarioId")] public int ScenarioId { get; set; }
    [Key(5)] public QuestCategory QuestCategory { get; set; }
    [Key(6)] public List<TargetParam> TargetParams { get; set; }

    /// <summary>0 for none.</summary>
    [Key(7)] public int NextQuestId { get; set; }

    [Key(8)] public int StartNpcId { get; set; }

    /// <summary>The board that offers the quest.</summary>
    [Key(9, Name = "boardId")] public int BoardId { get; set; }

    [Key(10)] public QuestStartType StartType { get; set; }

    /// <summary>The talk to play; 0 for none.</summary>
    [Key(11)] public int StartMessageId { get; set; }

    [Key(12)] public int FinishNpcId { get; set; }
    [Key(13)] public QuestFinishType FinishType { get; set; }

    /// <summary>The talk to play; 0 for none.</summary>
    [Key(14)] public int FinishMessageId { get; set; }

    /// <summary>Where the quest leads. 0 stands for none.</summary>
    [Key(15)] public List<int> DungeonGroupIds { get; set; }

    /// <summary>Marked while the quest is under way. 0 stands for none.</summary>
    [Key(16)] public List<int> DungeonIds { get; set; }

    /// <summary>Takes the place of <see cref="Flavor"/> once the targets are met.</summary>
    [Key(17, Name = "subFlavor")] public string SubFlavor { get; set; }

    /// <summary>What has become of the quest since it was taken.</summary>
    /// <param name="left">How much is left of each target.</param>
    public QuestState StateOf(IReadOnlyCollection<int> left)
    {
        if (left.Any(static count => count > 0))
            return QuestState.Questing;
        return TargetParams.Exists(static target => target.TargetType == TargetType.DeliverItem) ? QuestState.Reportable : QuestState.Clearable;
    }
}
