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
        SpawnPositions.AddRange(data.Vector2Params);
    }

    /// <summary>Texts are the points' sync ids, and the numbers from 1 on their weights.</summary>
    public override void LatedSetupData()
    {
        base.LatedSetupData();
        TargetSpawnPoints.Clear();
        for (var i = 0; i < SaveData!.StringParams.Count; i++)
            if (long.TryParse(SaveData.StringParams[i], out var syncId)
                && PlacementObjectManager.I.GetAllEvents().SpawnPoints.Find(point => point.SyncId == syncId) is { } point)
                TargetSpawnPoints.Add((point, SaveData.GetIntParam(i + 1)));
    }
}
