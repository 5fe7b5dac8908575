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
        Wall.Size = Vector2.Clamp(data.GetVector2Param(0), Vector2.Zero, Largest);
        Wall.Offset = data.GetVector2Param(1);
    }
}
