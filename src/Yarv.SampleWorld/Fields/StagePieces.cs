using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Pieces of scenery that fields set up by number. The phone shows the place by the same number.</summary>
static class StagePieces
{
    /// <summary>Garlands over the way.</summary>
    public const int Garland = 1;

    /// <summary>A tower for the drum. The way past it leads into the evening.</summary>
    public const int DrumTower = 301;

    public static void AddTo(WorldBuilder world)
    {
        Add(world, Garland, static piece => AddPicture(piece, "area/garland", SortingLayerID.BackPlacementObject));
        Add(world, DrumTower, BuildTower);
    }

    static void Add(WorldBuilder world, int number, System.Action<SceneObject> build)
    {
        var names = AssetPath.FieldStageData;
        var piece = SceneObject.Template($"stage_{number:D8}");
        build(piece);
        world.Add(names.Of(number), piece);
    }

    /// <summary>Its rail keeps who stands on the deck, and is before him. Below, everybody walks through.</summary>
    static void BuildTower(SceneObject tower)
    {
        const float half = 3.4f, deck = 3, rail = 1.2f;
        const int behindRail = -3, afterPeople = 11;
        AddPicture(tower, "area/tower", SortingLayerID.BackPlacementObject);
        AddPicture(tower, "area/tower_rail", SortingLayerID.UserCharacter).Order = afterPeople;
        var floor = AddLine(tower, LayerID.StagePassGround, new(-half, deck), new(half, deck));
        var left = AddLine(tower, LayerID.GimmickHitCharaOnly, new(-half, deck + rail), new(-half, deck));
        var right = AddLine(tower, LayerID.GimmickHitCharaOnly, new(half, deck), new(half, deck + rail));

        var stairs = tower.Add<StairsCollider>();
        stairs.ColliderSettings = [new() { HitCollider = floor, TargetCollider = left }, new() { HitCollider = floor, TargetCollider = right }];
        stairs.ColliderDepthValues = [new() { ZValue = behindRail, TargetCollider = [floor] }];
        tower.Add<OpeningEnvironmentUpdater>();
    }

    static PolylineCollider2D AddLine(SceneObject piece, int layer, params Vector2[] points)
    {
        var line = new SceneObject("line", piece.Transform) { Layer = layer }.Add<PolylineCollider2D>();
        line.Points = points;
        return line;
    }

    static SpriteRenderer AddPicture(SceneObject piece, string name, int layer)
    {
        var picture = new SceneObject(name[(name.IndexOf('/') + 1)..], piece.Transform).Add<SpriteRenderer>();
        (picture.Sprite, picture.SharedMaterial, picture.SortingLayerId) = (ThingParts.SpriteOf(name), StageContent.ClearMaterial, layer);
        return picture;
    }
}
