using System;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// All loads and loaded assets. An asset lives as long as anything refers to it, also when it is destroyed by its owner:
/// what draws simply keeps its reference, and data outside the collector's reach are <see cref="NativeData"/>.
/// </summary>
public static class Assets
{
    static readonly ConditionalWeakTable<EngineObject, string> Paths = [];
    static readonly List<AssetLoad> Loads = [];
    static ImmutableArray<Bundle> bundles = [];

    static Assets() => World.OnReload(CancelLoads);

    /// <summary>Milliseconds of each frame for taking over what workers have decoded. At least one piece is taken.</summary>
    public static double Budget { get; set; } = 4;

    /// <summary>Makes unknown classes, fields and references an error, as builders want it, instead of a warning.</summary>
    public static bool Strict { get; set; }

    /// <summary>Frees what the collector has found to be held by nobody. It collects no garbage itself.</summary>
    public static AssetLoad UnloadUnused() => Start(new Cleaning());

    /// <summary>Gives an asset the path by which stored content refers to it.</summary>
    public static void SetPath(EngineObject asset, string path) => Paths.AddOrUpdate(asset, path);

    /// <summary>For programs that build content more than once: what the bundles of one time hold is in none of the next.</summary>
    public static void ForgetPaths() => Paths.Clear();

    internal static AssetLink? LinkTo(EngineObject target)
    {
        var asset = (target as Component)?.Object ?? target;
        return Paths.TryGetValue(asset, out var path) || EngineAssets.TryGetPath(asset, out path)
            ? new AssetLink(path, target.GetType())
            : null;
    }

    /// <summary>The asset itself, or a template's component of that type.</summary>
    internal static EngineObject? As(EngineObject asset, Type type)
    {
        if (type.IsInstanceOfType(asset))
            return asset;
        if (asset is SceneObject template)
            foreach (var component in template.Components)
                if (type.IsInstanceOfType(component))
                    return component;
        return null;
    }

    /// <summary>Looks in the bundle that asks, then in those opened last; closed ones only answer with what still lives. Any thread.</summary>
    internal static BundleEntry? Find(AssetLink link, Bundle first)
    {
        if (first.Find(link) is { } own)
            return own;
        BundleEntry? alive = null;
        var all = bundles;
        for (var i = all.Length - 1; i >= 0; i--)
            if (all[i].Find(link) is { } entry)
            {
                if (all[i].IsOpen)
                    return entry;
                if (entry.Asset is not null)
                    alive ??= entry;
            }

        return alive;
    }

    internal static void Add(Bundle bundle) => bundles = bundles.Add(bundle);

    internal static void Remove(Bundle bundle) => bundles = bundles.Remove(bundle);

    internal static T Start<T>(T load) where T : AssetLoad
    {
        Loads.Add(load);
        Task.Run(load.RunPreparation);
        return load;
    }

    internal static void CancelLoads(Bundle source)
    {
        foreach (var load in Loads.ToArray())
            if (load.Source == source)
                load.Cancel();
    }

    /// <summary>Takes over results in the order of their start, within the budget.</summary>
    internal static void Run()
    {
        NativeData.FreeAbandoned();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Loads.Count; i++)
            while (Loads[i] is { Waiting: true, IsReady: true } load)
            {
                load.Continue();
                if (Stopwatch.GetElapsedTime(start).TotalMilliseconds >= Budget)
                {
                    Forget();
                    return;
                }
            }

        Forget();
    }

    static void Forget() => Loads.RemoveAll(static l => !l.Waiting);

    static void CancelLoads()
    {
        foreach (var load in Loads.ToArray())
            load.Cancel();
    }

    sealed class Cleaning : AssetLoad
    {
        public override float Progress => Waiting ? 0 : 1;

        private protected override void Prepare()
        {
        }

        private protected override Outcome? TakeOver()
        {
            foreach (var bundle in bundles)
                if (!bundle.IsOpen && !bundle.HasLoaded)
                    Remove(bundle);
            NativeHeap.GiveBack();
            return Outcome.Done;
        }
    }
}
