using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Where a player who fell out of the field or got stuck comes back.</summary>
public sealed class PlayerStart : BaseEvent
{
    /// <summary>The ground is looked for that far below.</summary>
    const float RayLength = 10;

    static readonly Hit2D[] Hits = new Hit2D[1];

    bool useRayCast = true;
    Vector3? startPosition;

    public int FieldId { get; set; }

    public override int BoolParamNum => base.BoolParamNum + 2;

    public override PlacementType GetEventType() => PlacementType.PlayerStart;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        EventId = -1;
        useRayCast = data.Read<PlayerStartParams>().IsOnGround;
        startPosition = null;
    }

    /// <summary>On the ground, unless the start is to hang in the air. It is found out once.</summary>
    public Vector3 CalcStartPosition() => startPosition ??= FindGround() ?? Transform.Position;

    Vector3? FindGround() =>
        useRayCast && Physics2D.Raycast(GetPosition2D(), -Vector2.UnitY, RayLength, CommonLayerMask.StageLayerMask, Hits) > 0
            ? new Vector3(Hits[0].Point, 0)
            : null;
}
