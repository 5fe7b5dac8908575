using System;
using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>How far the player is with a story. It is told quest by quest.</summary>
[Model]
partial class StoryProgress
{
    /// <summary>A <see cref="WebAPI.Model.MasterScenario"/>.</summary>
    [Key(1)] public int StoryId { get; set; }

    /// <summary>The quest that comes next or is under way; 0 while the story hasn't begun, or has ended.</summary>
    [Key(2)] public int QuestId { get; set; }

    /// <summary>How much is left of each target; null until the quest is taken.</summary>
    [Key(3)] public List<int>? Left { get; set; }

    /// <summary>The zero time until the story has been played to its end.</summary>
    [Key(4)] public DateTime ClearedAt { get; set; }

    /// <summary>A board has shown it.</summary>
    [Key(5)] public bool IsSeen { get; set; }

    /// <summary>The player has thrown the quest away. He can take it again.</summary>
    [Key(6)] public bool IsCancelled { get; set; }
}
