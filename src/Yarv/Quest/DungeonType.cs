namespace Yarv;

/// <summary>Where a dungeon stands in the lists.</summary>
public enum DungeonType
{
    Normal = 0,
    Daily = 1,
    Tower = 2,
    OasisCoop = 3,
    FieldCoop = 4,
}
