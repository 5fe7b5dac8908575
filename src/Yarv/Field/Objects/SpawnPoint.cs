using System.Collections.Generic;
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
        var told = data.Read<SpawnPointParams>();
        SpawnEnemyId = told.Enemy;
        TargetEventIds.Clear();
        TargetEventIds.AddRange(told.Targets);
        HasTerritory = told.Territory is { X: >= 0, Y: >= 0 };
        Territory = Rect.Around(GetPosition2D() + told.Centre, Vector2.Abs(told.Territory));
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
