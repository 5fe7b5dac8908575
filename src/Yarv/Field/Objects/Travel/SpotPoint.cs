using System.Numerics;

namespace Yarv;

/// <summary>A place with a number and an area, for those who look it up.</summary>
public sealed class SpotPoint : PlacementObject
{
    public int SpotId { get; private set; }

    public Vector2 TerritorySize { get; private set; }

    public Vector2 TerritoryCenter { get; private set; }

    public override PlacementType GetEventType() => PlacementType.SpotPoint;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<SpotPointParams>();
        (SpotId, TerritorySize, TerritoryCenter) = (told.Spot, told.Territory, told.Centre);
    }
}
