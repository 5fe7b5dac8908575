using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// Places what assets refer to but nobody has put into a bundle: textures, sprites, meshes, materials, fonts. What one bundle needs goes there,
/// and what several need into the program, where it is at hand for all of them and loaded only when it is used.
/// Templates are never brought along: a reference into another one is mostly a mistake.
/// </summary>
static class SharedParts
{
    public static void Place(IReadOnlyList<BundlePlan> bundles, BundlePlan program)
    {
        Dictionary<EngineObject, BundlePlan> homes = [];
        Dictionary<EngineObject, EngineObject[]> needs = [];
        List<EngineObject> found = [];
        foreach (var bundle in bundles.Prepend(program))
        {
            HashSet<EngineObject> seen = [];
            foreach (var asset in bundle.Assets)
                Find(asset, bundle, seen);
        }

        foreach (var part in found)
            homes[part].AddPart(part);

        void Find(EngineObject asset, BundlePlan bundle, HashSet<EngineObject> seen)
        {
            if (!needs.TryGetValue(asset, out var parts))
                needs.Add(asset, parts = asset is Texture ? [] : [.. BundleWriter.FindUnplaced(asset)]);
            foreach (var part in parts)
            {
                if (part is SceneObject || !seen.Add(part))
                    continue;
                if (homes.TryAdd(part, bundle))
                    found.Add(part);
                else
                    homes[part] = program;
                Find(part, bundle, seen);
            }
        }
    }
}
