namespace Yarv;

/// <summary>What has come of looking at a dungeon.</summary>
public enum DungeonVisitEnd
{
    /// <summary>The player would rather choose another one.</summary>
    Cancelled,

    /// <summary>He has a room, and is on his way there.</summary>
    Entered,

    /// <summary>The dungeon's group isn't open any more.</summary>
    GroupClosed,
}
