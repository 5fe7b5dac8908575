using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Puts whoever touches it somewhere else in the same field.</summary>
public sealed class WarpObject : PlacementObject
{
    Vector2 warpPoint;

    public override int FloatParamNum => base.FloatParamNum + 2;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        warpPoint = data.Read<WarpObjectParams>().Target;
    }

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.Trigger;

    protected override void OnTouchEvent(Collider2D coll)
    {
        if (coll.Get<Character>() is { } character)
            character.SetMovePosition(warpPoint);
    }
}
