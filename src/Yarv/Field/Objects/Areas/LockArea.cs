using System.Numerics;

namespace Yarv;

/// <summary>A lock area that stands still.</summary>
public sealed class LockArea : LockAreaBase
{
    public override int FloatParamNum => base.FloatParamNum + 4;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var own = base.FloatParamNum;
        TargetArea.Size = new Vector2(data.GetFloatParam(own), data.GetFloatParam(own + 1));
        TargetArea.Offset = new Vector2(data.GetFloatParam(own + 2), data.GetFloatParam(own + 3));
    }
}
