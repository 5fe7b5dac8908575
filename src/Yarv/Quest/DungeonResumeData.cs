namespace Yarv;

/// <summary>The dungeon whose page opens again when the player is back in the field.</summary>
public sealed class DungeonResumeData
{
    bool isRequested;

    public DungeonType DungeonType { get; private set; }

    public int DungeonGroupId { get; private set; }

    public bool IsRequestedDungeon => isRequested && DungeonGroupId > 0;

    /// <summary>The page covers the field, which needn't be shown first.</summary>
    public bool IsChangeScene => DungeonType is DungeonType.Daily or DungeonType.Tower or DungeonType.OasisCoop;

    public void SetDungeon(DungeonType dungeonType, int dungeonGroupId) => (DungeonType, DungeonGroupId) = (dungeonType, dungeonGroupId);

    public void SetRequest() => isRequested = true;

    public void ResetRequest() => isRequested = false;
}
