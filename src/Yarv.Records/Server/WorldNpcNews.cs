using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What a person has to say about something that the player has done, or is still to do.</summary>
[Model]
public partial class WorldNpcNews
{
    /// <summary>The <see cref="MasterOpenQuest"/> that it is about.</summary>
    [Key(1)] public int QuestId { get; set; }

    [Key(2)] public string Line { get; set; }

    /// <summary>Where the quest has to stand. What isn't about a cleared one is said each time.</summary>
    [Key(3)] public QuestState State { get; set; }
}
