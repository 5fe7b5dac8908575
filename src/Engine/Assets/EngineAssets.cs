/*
 * Gives the engine's built-in assets fixed paths and looks them up both ways, through two
 * dictionaries that the static constructor fills together and nothing changes afterwards.
 * BundleWriter asks Find, so that links to these paths don't count as references to other bundles.
 */
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Shaders, materials and textures of the engine itself, which stored content refers to without a bundle.</summary>
static class EngineAssets
{
    static readonly Dictionary<string, EngineObject> ByPath = [];
    static readonly Dictionary<EngineObject, string> Paths = [];

    static EngineAssets()
    {
        Add(Texture.White);
        foreach (var shader in Shaders.All)
            Add(shader);
        Add(Shaders.FlatMaterial);
        Add(Shaders.InterfaceMaterial);
        Add(Shaders.SolidMaterial);
    }

    public static EngineObject? Find(string path) => ByPath.GetValueOrDefault(path);

    public static bool TryGetPath(EngineObject asset, [NotNullWhen(true)] out string? path) => Paths.TryGetValue(asset, out path);

    static void Add(EngineObject asset)
    {
        // A Material named X gets "engine/X.Material", so a shader of the same name doesn't
        // collide with it; a second asset of equal name and type would make ByPath.Add throw.
        var path = $"engine/{asset.Name}.{asset.GetType().Name}";
        ByPath.Add(path, asset);
        Paths.Add(asset, path);
    }
}
