using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestFinishApiParam
{
    [Key(1)] public int NpcId { get; set; }
    [Key(2)] public int QuestId { get; set; }

    /// <summary>What the player hands over; none when the quest asks for nothing.</summary>
    [Key(3)] public List<ConsumeItem>? ConsumeItems { get; set; }

    /// <summary>The character being played.</summary>
    [Key(4)] public long UserCharacterId { get; set; }
}
