namespace Yarv;

/// <summary>Kinds of placed objects, by number in the data of fields.</summary>
public enum PlacementType
{
    Unknown = -1,
    Event,
    PlayerStart,
    SpawnPoint,
    BackReadAreaRange,
    PlacementObject,
    EnemyTerritory,
    Decoration,
    NPCPoint,
    SpawnGroup,
    SpotPoint,
}
