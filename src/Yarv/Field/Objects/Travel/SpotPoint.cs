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
        var first = base.FloatParamNum;
        SpotId = data.GetIntParam(base.IntParamNum);
        TerritorySize = new Vector2(data.GetFloatParam(first), data.GetFloatParam(first + 1));
        TerritoryCenter = new Vector2(data.GetFloatParam(first + 2), data.GetFloatParam(first + 3));
    }
}
