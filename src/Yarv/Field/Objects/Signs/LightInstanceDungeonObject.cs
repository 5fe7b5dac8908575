namespace Yarv;

/// <summary>The entrance of dungeons that are always there. Their list isn't open yet.</summary>
public sealed class LightInstanceDungeonObject : LightDungeonObject
{
    protected override bool AvoidUnlockEffect => true;

    /// <summary>Asks the player whether he wants to go in.</summary>
    public static void OpenDungeonDialog(DungeonType dungeonType, int dungeonGroupId)
    {
    }
}
