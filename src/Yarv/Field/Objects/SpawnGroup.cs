using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

/// <summary>Spawn points that take turns, each as often as its weight says, and further places for their enemies.</summary>
public sealed class SpawnGroup : PlacementObject
{
    /// <summary>Only those that stand in the field.</summary>
    public List<(SpawnPoint Point, int Weight)> TargetSpawnPoints { get; } = [];

    public List<Vector2> SpawnPositions { get; } = [];

    public override PlacementType GetEventType() => PlacementType.SpawnGroup;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        SpawnPositions.Clear();
        SpawnPositions.AddRange(data.Read<SpawnGroupParams>().Places);
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        TargetSpawnPoints.Clear();
        foreach (var target in SaveData!.Read<SpawnGroupParams>().Targets)
            if (long.TryParse(target.SyncId, out var syncId)
                && PlacementObjectManager.I.GetAllEvents().SpawnPoints.Find(point => point.SyncId == syncId) is { } point)
                TargetSpawnPoints.Add((point, target.Weight));
    }
}
