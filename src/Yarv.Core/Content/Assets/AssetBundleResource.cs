using System;
using System.Collections.Generic;
using System.IO;
using Engine;

namespace Dravik;

/// <summary>
/// The assets of a bundle. They stay in memory until the last reference to any of them was given back; then they are destroyed, and the
/// bundles that they needed lose a reference each. The bundle's file is closed from the start.
/// </summary>
sealed class AssetBundleResource : IHasReferenceCounter
{
    readonly Bundle bundle;
    readonly List<(string Name, EngineObject Asset)> assets = [];
    readonly List<BundleRef> dependencies;
    readonly Action onUnload;
    int referenceCount;
    bool isUnloaded;

    /// <param name="loaded">One for each entry of the bundle, null for those that are damaged.</param>
    /// <param name="dependencies">References that now belong to this bundle.</param>
    public AssetBundleResource(Bundle bundle, IReadOnlyList<EngineObject?> loaded, List<BundleRef> dependencies, Action onUnload)
    {
        this.bundle = bundle;
        this.dependencies = dependencies;
        this.onUnload = onUnload;
        for (var i = 0; i < loaded.Count; i++)
            if (loaded[i] != null)
                assets.Add((NameOf(bundle.Entries[i]), loaded[i]!));
        bundle.Unload(false);
    }

    public BundleRef CreateReference()
    {
        Touch();
        return new BundleRef(this);
    }

    /// <summary>The asset of that name and type, or the template's component of that type.</summary>
    public AssetRef<T>? GetAsset<T>(string assetName) where T : EngineObject
    {
        if (Find<T>(assetName) is not { } found)
            return null;
        Touch();
        return new AssetRef<T>(found, this);
    }

    public void Touch() => referenceCount++;

    public void Release()
    {
        if (--referenceCount == 0)
            Unload();
    }

    /// <summary>What is given back after that changes nothing.</summary>
    public void Unload()
    {
        if (isUnloaded)
            return;
        isUnloaded = true;
        onUnload();
        bundle.Unload(true);
        assets.Clear();
        foreach (var dependency in dependencies)
            dependency.Release();
    }

    T? Find<T>(string assetName) where T : EngineObject
    {
        foreach (var (name, asset) in assets)
            if (name.Equals(assetName, StringComparison.OrdinalIgnoreCase) && As<T>(asset) is { } found)
                return found;
        return null;
    }

    static T? As<T>(EngineObject asset) where T : EngineObject => asset switch
    {
        T same => same,
        SceneObject template => template.Get<T>(),
        _ => null,
    };

    /// <summary>Sprites are called by their bare name, all else by the name of its file.</summary>
    static string NameOf(BundleEntry entry) =>
        entry.Type == typeof(Sprite) ? Path.GetFileNameWithoutExtension(entry.Path) : Path.GetFileName(entry.Path);
}
