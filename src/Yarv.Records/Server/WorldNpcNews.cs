namespace Yarv.Servers;

/// <summary>What a person has to say about something that the player has done.</summary>
[Model]
public partial class WorldNpcNews
{
    /// <summary>The <see cref="WebAPI.Model.MasterOpenQuest"/> that must be cleared.</summary>
    [Key(1)] public int QuestId { get; set; }

    [Key(2)] public string Line { get; set; }
}
