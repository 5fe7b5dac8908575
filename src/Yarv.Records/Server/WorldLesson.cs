namespace Yarv.Servers;

/// <summary>A lesson that lies on the way of a quest: whoever has done the quest has had it.</summary>
[Model]
public partial class WorldLesson
{
    /// <summary>The event that teaches it.</summary>
    [Key(1)] public int EventId { get; set; }

    [Key(2)] public int QuestId { get; set; }
}
