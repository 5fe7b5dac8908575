namespace Yarv;

/// <summary>The entrance of dungeons that are always there. Their list isn't open yet.</summary>
public sealed class LightInstanceDungeonObject : LightDungeonObject
{
    protected override bool AvoidUnlockEffect => true;

    /// <summary>Asks the player whether he wants to go in. False when there is nothing to choose from.</summary>
    public static bool OpenDungeonDialog(DungeonType dungeonType, int dungeonGroupId) => false;
}
