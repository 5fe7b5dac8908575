using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class StatusQuestApiParam
{
    [Key(1)] public int QuestId { get; set; }

    /// <summary>How much is left of each target.</summary>
    [Key(3)] public List<int> Conditions { get; set; }
}
