using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

/// <summary>A rectangle around itself for enemies, and a way for those that walk their rounds.</summary>
public sealed class EnemyTerritory : BaseEvent
{
    Vector2 size;

    public int TerritoryID { get; private set; }

    /// <summary>The way's points, from the object on.</summary>
    public List<Vector2> MovingLinePos { get; } = [];

    public override int IntParamNum => base.IntParamNum + 1;

    public override int FloatParamNum => base.FloatParamNum + 2;

    public override PlacementType GetEventType() => PlacementType.EnemyTerritory;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<EnemyTerritoryParams>();
        (TerritoryID, size) = (told.Territory, told.Size);
        MovingLinePos.Clear();
        MovingLinePos.AddRange(told.Way);
    }

    /// <summary>The border is outside.</summary>
    public bool Contains(Vector2 targetPos) => ContainsX(targetPos) && ContainsY(targetPos);

    public bool ContainsX(Vector2 targetPos) => System.MathF.Abs(targetPos.X - GetPosition2D().X) < size.X / 2;

    public bool ContainsY(Vector2 targetPos) => System.MathF.Abs(targetPos.Y - GetPosition2D().Y) < size.Y / 2;

    /// <summary>In the stage; after the last point the object's own place.</summary>
    public Vector2 GetMovingPos(int num) => GetPosition2D() + (num < MovingLinePos.Count ? MovingLinePos[num] : Vector2.Zero);
}
