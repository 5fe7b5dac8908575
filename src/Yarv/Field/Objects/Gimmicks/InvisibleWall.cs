using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Blocks the way unseen. Its record says how large it is.</summary>
public sealed class InvisibleWall : PlacementObject
{
    static readonly Vector2 Largest = new(1000);

    [Stored] public BoxCollider2D Wall;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<InvisibleWallParams>();
        (Wall.Size, Wall.Offset) = (Vector2.Clamp(told.Size, Vector2.Zero, Largest), told.Offset);
    }
}
