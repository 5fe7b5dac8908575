/*
 * Builds an asset and its dependencies in two stages. Prepare decodes entries and follows their
 * links on workers; Make then creates the objects on the main thread, dependencies first, and
 * fills them once the whole group exists. That order lets assets refer to each other in a circle.
 * The lists of objects and fills last for one Make, while decoded data wait until their asset is
 * made.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;

namespace Engine;

/// <summary>Makes assets together with all that they refer to.</summary>
sealed class AssetMaker
{
    readonly ConcurrentDictionary<BundleEntry, Lazy<DecodedAsset>> decoded = new();
    readonly HashSet<BundleEntry> underWay = [];
    /// <summary>
    /// Entries refer to their assets only weakly, so this keeps new ones alive until Make returns.
    /// </summary>
    readonly List<EngineObject> held = [];
    readonly List<(BundleEntry Entry, EngineObject Asset, Action<EngineObject> Fill)> unfilled = [];

    /// <summary>Decodes an asset, and those behind its references that aren't loaded, on a worker.</summary>
    public void Prepare(BundleEntry entry)
    {
        // The second check also ends circles of links, as in A to B to A.
        if (entry.Asset is not null || decoded.ContainsKey(entry))
            return;
        try
        {
            foreach (var link in Decode(entry).Reader.Links)
                if (Assets.Find(link, entry.Bundle) is { } other)
                    Prepare(other);
        }
        catch (Exception)
        {
            // Making the asset meets the same exception, where it belongs to one request.
        }
    }

    /// <summary>Main thread. Returns what is loaded already, or makes it as a whole.</summary>
    public EngineObject Make(BundleEntry entry)
    {
        try
        {
            var made = Reach(entry);
            foreach (var (_, asset, fill) in unfilled)
                fill(asset);
            unfilled.Clear();
            // Reach gives null only for an entry already under way, and the first one asked for
            // never is.
            return made!;
        }
        finally
        {
            // Empty after success. After a failure, entries with a pending fill forget their
            // object, so that the next request makes it anew.
            foreach (var failed in unfilled)
                failed.Entry.Asset = null;
            unfilled.Clear();
            underWay.Clear();
            held.Clear();
        }
    }

    EngineObject? Reach(BundleEntry entry)
    {
        if (entry.Asset is { } alive)
            return Hold(alive);
        if (!underWay.Add(entry))
            return null;

        var (reader, make, fill) = Decode(entry);
        foreach (var link in reader.Links)
            ReachLink(link, entry);
        // Looks up the target when it is called, so a fill finds assets that were made after this
        // one.
        reader.Resolve = link => (EngineAssets.Find(link.Path) ?? Assets.Find(link, entry.Bundle)?.Asset) is { } asset
            ? Assets.As(asset, link.Type!)
            : null;
        var made = Hold(make());
        if (made is not SceneObject)
            made.Name = entry.Name;
        // Set before the fills run, so that others in a circle can find it.
        entry.Asset = made;
        if (fill is not null)
            unfilled.Add((entry, made, fill));
        decoded.TryRemove(entry, out _);
        return made;
    }

    /// <summary>Whatever can't be loaded leaves a reference to nothing.</summary>
    void ReachLink(AssetLink link, BundleEntry from)
    {
        if (EngineAssets.Find(link.Path) is not null)
            return;
        var found = Assets.Find(link, from.Bundle);
        try
        {
            if (found is not null)
                Reach(found);
        }
        catch (Exception e) when (!Assets.Strict)
        {
            // In strict mode the filter lets the exception pass, and it fails the whole Make.
            Log.Warning($"Loading '{link.Path}' for '{from.Path}' failed: {e.Message}");
        }

        if (found is null)
            TypeNames.Complain($"'{from.Path}' refers to '{link.Path}', which is in no open bundle.");
    }

    /// <summary>
    /// Workers may race to add an entry, but only the stored Lazy runs. It also keeps an exception,
    /// which Make then meets again.
    /// </summary>
    DecodedAsset Decode(BundleEntry entry) =>
        decoded.GetOrAdd(entry, static e => new Lazy<DecodedAsset>(() => e.Bundle.Decode(e))).Value;

    EngineObject Hold(EngineObject asset)
    {
        held.Add(asset);
        return asset;
    }
}
