using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Marks where enemies of a kind live. They come when the room says so; the point itself tells which kind, and switches other objects when
/// all of them are beaten.
/// </summary>
public sealed class SpawnPoint : PlacementObject, IGimmickEventListeners
{
    /// <summary>Who shares the enemies of a point.</summary>
    public enum EnemySyncType
    {
        AllMembers = 0,
        Myself = 1,
    }

    public int SpawnEnemyId { get; private set; } = -1;

    public List<int> TargetEventIds { get; } = [];

    /// <summary>What the enemies keep to, in the stage.</summary>
    public Rect Territory { get; private set; }

    public bool HasTerritory { get; private set; }

    public override PlacementType GetEventType() => PlacementType.SpawnPoint;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        const int EnemyId = 1, TargetCount = 7;
        SpawnEnemyId = data.GetIntParam(EnemyId);
        TargetEventIds.Clear();
        TargetEventIds.AddRange(data.IntParams.Skip(TargetCount + 1).Take(data.GetIntParam(TargetCount)));

        var size = new Vector2(data.GetFloatParam(1), data.GetFloatParam(2));
        var centre = GetPosition2D() + new Vector2(data.GetFloatParam(3), data.GetFloatParam(4));
        HasTerritory = size is { X: >= 0, Y: >= 0 };
        Territory = Rect.Around(centre, Vector2.Abs(size));
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        if (state == MyState)
            return;
        MyState = state;
        if (state == PlacementObjectState.Completed)
            CompletedAction();
    }

    public override void SwitchCallAction(bool switchTask)
    {
        if (MyState == PlacementObjectState.Wait)
            ChangeState(PlacementObjectState.Active, true);
    }

    void CompletedAction()
    {
        foreach (var eventId in TargetEventIds)
            foreach (var target in PlacementObjectManager.I.FindPlacementObjects(eventId))
                target.SwitchCallAction(true);
    }
}
