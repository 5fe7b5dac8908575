using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A hole in a wall, from which a wall bird reaches out. The bird finds it by its number.</summary>
public sealed class WallBirdHole : PlacementObject
{
    const double ShakeTime = 6;

    static readonly Vector3 ShakeStrength = new(2, 0, 0);

    Transform movePoint = null!;
    SpriteRenderer? spriteFront;
    Vector3 rest;
    Tween? moveTween;

    /// <summary>The way it opens.</summary>
    public enum HoleDirection
    {
        Right = 0,
        Left = 1,
        Up = 2,
        Down = 3,
    }

    public HoleDirection Direction { get; private set; }

    public int HoleId { get; private set; }

    public override int IntParamNum => base.IntParamNum + 2;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<WallBirdHoleParams>();
        (Direction, HoleId) = ((HoleDirection)told.Direction, told.Hole);
    }

    /// <summary>The bird struggles in the hole. Once is enough.</summary>
    public void ShakeActionStart()
    {
        if (moveTween is not { Alive: true })
            moveTween = movePoint.Punch(Placement.Position, ShakeStrength, ShakeTime);
    }

    public void ShakeActionStop()
    {
        moveTween?.Kill();
        moveTween = null;
        movePoint.LocalPosition = rest;
    }

    /// <summary>Layers give the hole their own place; it stays before the wall.</summary>
    public override void OnUpdate()
    {
        if (spriteFront != null && spriteFront.SortingLayerId != SortingLayerID.FrontPlacementObject)
            spriteFront.SortingLayerId = SortingLayerID.FrontPlacementObject;
        base.OnUpdate();
    }

    public override void FinalForCache()
    {
        ShakeActionStop();
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        spriteFront = Get<SpriteRenderer>();
        movePoint = Object.Find("ShotPoint")!.Transform;
        rest = movePoint.LocalPosition;
    }
}
