using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

// Grass grows by chance on the chips that carry some. Each kind is loaded once for the field.
public sealed partial class Field
{
    /// <summary>The look of a field where nothing grows.</summary>
    const int BarrenBackGround = 2;

    readonly Dictionary<int, GrassSet> grassies = new(3);

    /// <param name="middle">Of the chip, in the stage.</param>
    void PopGrass(MapChipData chip, Vector2 middle)
    {
        if (chip.GrassID == 0 || Data.BackGroundNumber == BarrenBackGround || Random.Int(0, 100) >= chip.GrassRate)
            return;
        var aside = Random.Float(-0.4f, 0.4f);
        if (!grassies.TryGetValue(chip.GrassID, out var grass))
            grassies[chip.GrassID] = grass = new GrassSet(chip.GrassID, Transform.Parent!);
        grass.Pop(middle + new Vector2(aside, MapChip.CalcPerHeight(aside, chip.EdgeColliderPoints)));
    }

    void CleanupGrass()
    {
        foreach (var grass in grassies.Values)
            grass.Cleanup();
        grassies.Clear();
    }

    /// <summary>A kind of grass. What is to grow before it has come waits; if it never comes, nothing grows.</summary>
    sealed class GrassSet
    {
        readonly AssetHolder<Grass> asset = new();
        readonly List<Vector2> waiting = [];
        Grass? grass;

        /// <param name="root">Stands at the stage's origin, since blades are placed in the stage.</param>
        public GrassSet(int grassId, Transform root) => asset.Load(AssetPath.TemplateAt($"grass/{grassId:D4}"), template =>
        {
            grass = EngineObject.Instantiate(template, root);
            foreach (var place in waiting)
                grass.Pop(place.X, place.Y);
            waiting.Clear();
        });

        public void Pop(Vector2 place)
        {
            if (grass != null)
                grass.Pop(place.X, place.Y);
            else if (asset.IsLoading)
                waiting.Add(place);
        }

        public void Cleanup()
        {
            asset.Release();
            EngineUtility.SafeDestroy(grass);
        }
    }
}
