using System.Collections.Generic;

namespace Yarv.Servers;

/// <summary>What a person of the world has to say.</summary>
[Model]
public partial class WorldNpc
{
    [Key(1)] public int NpcId { get; set; }

    /// <summary>Said in turn when there is nothing else to talk about.</summary>
    [Key(2)] public List<string> Lines { get; set; }

    /// <summary>Played instead of a line, once; 0 for none.</summary>
    [Key(3)] public int EventId { get; set; }

    /// <summary>The person is there from this step of the tutorial on.</summary>
    [Key(4)] public int TutorialStatus { get; set; }

    /// <summary>The person is there once this quest is cleared; 0 for always.</summary>
    [Key(5)] public int QuestId { get; set; }

    /// <summary>Said before the others, once each. Only the latest that the player's quests have brought counts.</summary>
    [Key(6)] public List<WorldNpcNews>? News { get; set; }
}
