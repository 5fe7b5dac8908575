using System;
using System.Collections.Generic;
using System.IO;

namespace Engine;

/// <summary>
/// Assets that are built into the program, found by path without extension. What is loaded inside a call stays for the next one; the rest
/// lives as long as anybody holds it.
/// </summary>
public static class Resources
{
    static readonly List<Bundle> Bundles = [];
    static readonly HashSet<EngineObject> Kept = [];

    /// <summary>Opens a bundle of built-in assets, at the program's start.</summary>
    public static void Open(byte[] bytes)
    {
        var bundle = new Bundle(bytes);
        Bundles.Add(bundle);
        Assets.Add(bundle);
    }

    /// <summary>Closes all that were opened, for programs that go on with others.</summary>
    public static void Close()
    {
        foreach (var bundle in Bundles)
            bundle.Unload(true);
        Bundles.Clear();
        Kept.Clear();
    }

    /// <summary>Loads inside the call; null when there is none.</summary>
    public static T? Load<T>(string path) where T : EngineObject
    {
        if (Find(path, typeof(T)) is not { } entry)
            return null;
        var asset = new AssetMaker().Make(entry);
        Kept.Add(asset);
        return Assets.As(asset, typeof(T)) as T;
    }

    /// <summary>Lets go of what <see cref="Load"/> has kept. It is loaded anew when somebody wants it again.</summary>
    public static void Release(EngineObject asset) => Kept.Remove(asset);

    /// <summary>Fails when there is none.</summary>
    public static AssetLoad<T> LoadAsync<T>(string path) where T : EngineObject => Assets.Start(new ResourceLoad<T>(path));

    static BundleEntry? Find(string path, Type type)
    {
        foreach (var bundle in Bundles)
            foreach (var entry in bundle.Entries)
                if (entry.Fits(type) && Path.ChangeExtension(entry.Path, null) == path)
                    return entry;
        return null;
    }

    sealed class ResourceLoad<T>(string path) : AssetLoad<T> where T : EngineObject
    {
        readonly AssetMaker maker = new();
        readonly BundleEntry? entry = Find(path, typeof(T));

        public override float Progress => Waiting ? 0 : 1;

        public override string ToString() => $"'{path}' as {typeof(T).Name}";

        private protected override void Prepare() => maker.Prepare(entry ?? throw new FileNotFoundException("there is no such resource."));

        private protected override Outcome? TakeOver()
        {
            Result = Assets.As(maker.Make(entry!), typeof(T)) as T;
            return Result is null ? Outcome.Failed : Outcome.Done;
        }
    }
}
