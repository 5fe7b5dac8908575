namespace Yarv.Servers;

/// <summary>What somebody writes to the player's phone without a quest.</summary>
[Model]
public partial class WorldMessage
{
    /// <summary>Names its script.</summary>
    [Key(1)] public int MessageId { get; set; }

    [Key(2)] public int NpcId { get; set; }

    /// <summary>The <see cref="WebAPI.Model.MasterOpenQuest"/> after which it comes.</summary>
    [Key(3)] public int QuestId { get; set; }

    /// <summary>How much later, unless the player ends another quest before.</summary>
    [Key(4)] public int Minutes { get; set; }
}
