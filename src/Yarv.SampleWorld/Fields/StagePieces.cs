using Engine;

namespace Yarv.SampleWorld;

/// <summary>Pieces of scenery that fields set up by number.</summary>
static class StagePieces
{
    /// <summary>Garlands over the way.</summary>
    public const int Garland = 1;

    public static void AddTo(WorldBuilder world)
    {
        var piece = SceneObject.Template($"stage_{Garland:D8}");
        var picture = new SceneObject("garland", piece.Transform).Add<SpriteRenderer>();
        (picture.Sprite, picture.SharedMaterial) = (ThingParts.SpriteOf("area/garland"), StageContent.ClearMaterial);
        picture.SortingLayerId = SortingLayerID.BackPlacementObject;
        var names = AssetPath.FieldStageData;
        world.Add(names.GetAssetBundleName(Garland), names.GetAssetName(Garland), piece);
    }
}
