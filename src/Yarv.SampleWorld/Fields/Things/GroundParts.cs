using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What things need that carry somebody or stand in the way.</summary>
static class GroundParts
{
    /// <summary>One stands on it, and comes through from below.</summary>
    public static PolylineCollider2D Floor(this PlacementObject thing, float width)
    {
        var floor = new SceneObject("floor", thing.Transform) { Layer = LayerID.StagePassGround }.Add<PolylineCollider2D>();
        floor.Points = [new(-width / 2, 0), new(width / 2, 0)];
        return floor;
    }

    /// <summary>Stops characters, but no attacks.</summary>
    public static BoxCollider2D Wall(this PlacementObject thing, Vector2 size, Vector2 place)
    {
        var wall = new SceneObject("wall", thing.Transform) { Layer = LayerID.GimmickHitCharaOnly }.Add<BoxCollider2D>();
        (wall.Size, wall.Offset) = (size, place);
        return wall;
    }
}
