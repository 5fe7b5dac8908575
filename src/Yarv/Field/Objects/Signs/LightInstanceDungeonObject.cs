namespace Yarv;

/// <summary>The entrance of a dungeon. It is closed yet.</summary>
public sealed class LightInstanceDungeonObject : LightingPlacementObjectBase
{
    /// <summary>Asks the player whether he wants to go in.</summary>
    public static void OpenDungeonDialog(DungeonType dungeonType, int dungeonGroupId)
    {
    }
}
