/*
 * Decodes the entries in parallel on workers, then makes one asset per TakeOver call on the main
 * thread. One maker serves the whole list, so a dependency that several entries share is decoded
 * once. The result keeps the order asked and is set even when the outcome is Failed, with null for
 * each asset that is missing.
 */
using System;
using System.Collections.Generic;
using System.Threading.Tasks;

namespace Engine;

/// <summary>Loads several assets; they are decoded side by side and taken over one by one.</summary>
sealed class AssetListLoad(Bundle source, BundleEntry?[] entries, Type type) : AssetLoad<IReadOnlyList<EngineObject?>>
{
    /// <summary>
    /// Half the processors, but at least one: 8 give 4, and 1 gives 1.
    /// </summary>
    static readonly ParallelOptions Workers = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };

    readonly AssetMaker maker = new();
    readonly EngineObject?[] made = new EngineObject?[entries.Length];
    int taken;

    public override float Progress => entries.Length == 0 ? Waiting ? 0 : 1 : (float)taken / entries.Length;

    internal override Bundle Source => source;

    public override string ToString() => $"{entries.Length} assets";

    private protected override void Prepare() => Parallel.ForEach(entries, Workers, entry =>
    {
        if (entry is not null && Waiting)
            maker.Prepare(entry);
    });

    private protected override Outcome? TakeOver()
    {
        if (taken < entries.Length)
        {
            made[taken] = Make(entries[taken]);
            taken++;
        }

        if (taken < entries.Length)
            return null;
        Result = made;
        return Array.IndexOf(made, null) < 0 ? Outcome.Done : Outcome.Failed;
    }

    EngineObject? Make(BundleEntry? entry)
    {
        if (entry is null)
            return null;
        try
        {
            // Null when the asset doesn't fit the type, which also makes the outcome Failed.
            return Assets.As(maker.Make(entry), type);
        }
        catch (Exception e)
        {
            Log.Warning($"Loading '{entry.Path}' failed: {e.Message}");
            return null;
        }
    }
}
