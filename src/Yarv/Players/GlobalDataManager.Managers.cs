namespace Yarv;

// Who keeps which part of the player's data.
public sealed partial class GlobalDataManager
{
    public QuestManager QuestManager { get; } = new();

    /// <summary>Lets the phone ring for news.</summary>
    public EventCheckManager EventCheckManager { get; } = new();

    /// <summary>The dungeon in which the player is.</summary>
    public DungeonManager DungeonManager { get; } = new();

    /// <summary>The dungeon that the player wants to see when he is back in the field.</summary>
    public DungeonResumeData DungeonResumeData { get; } = new();

    public ItemManager ItemManager { get; } = new();

    public StampManager StampManager { get; } = new();
}
