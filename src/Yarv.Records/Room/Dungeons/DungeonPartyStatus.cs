namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum DungeonPartyStatus
{
    /// <summary>The party is gathering.</summary>
    Matching = 0,

    Playing = 1,

    /// <summary>Nothing known yet.</summary>
    Invalid = 2,

    Cleared = 3,
    Failed = 4,
    Finished = 5,
}
