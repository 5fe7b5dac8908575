using System;
using Engine;

namespace Yarv;

/// <summary>The entrance of dungeons that are always there.</summary>
public sealed class LightInstanceDungeonObject : LightDungeonObject
{
    /// <summary>As the record counts the kinds of lists.</summary>
    static readonly DungeonType[] Kinds = [DungeonType.Normal, DungeonType.Daily, DungeonType.Tower, DungeonType.OasisCoop];

    DungeonType dungeonType;

    protected override bool AvoidUnlockEffect => true;

    /// <summary>Lets the player choose where to go. Ends when he is back in the field.</summary>
    /// <inheritdoc cref="DungeonEntrance.Open"/>
    public static Routine OpenDungeonDialog(DungeonType dungeonType, int dungeonGroupId, Action? onNothing = null) =>
        BattleSceneManager.I.RunOnStage(DungeonEntrance.Open(dungeonType, dungeonGroupId, onNothing));

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        dungeonType = Kinds[System.Math.Clamp(data.GetIntParam(2), 0, Kinds.Length - 1)];
    }

    protected override void OpenDungeons() => OpenDungeonDialog(dungeonType, DungeonGroupId);
}
