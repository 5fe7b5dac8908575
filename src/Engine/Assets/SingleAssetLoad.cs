/*
 * Loads one entry of a bundle in two steps that share an AssetMaker: Prepare readies the entry,
 * TakeOver makes the object and turns it into the wanted type.
 */
using System;
using System.IO;

namespace Engine;

sealed class SingleAssetLoad(Bundle source, BundleEntry? entry, string name, Type type) : AssetLoad<EngineObject>
{
    readonly AssetMaker maker = new();

    public override float Progress => Waiting ? 0 : 1;

    internal override Bundle Source => source;

    public override string ToString() => $"'{name}' as {type.Name}";

    /// <summary>
    /// A null entry is accepted at construction and fails only here, as part of the load.
    /// </summary>
    private protected override void Prepare() => maker.Prepare(entry ?? throw new FileNotFoundException("the bundle has no such asset."));

    private protected override Outcome? TakeOver()
    {
        Result = Assets.As(maker.Make(entry!), type);
        return Result is null ? throw new InvalidDataException("the template has no such component.") : Outcome.Done;
    }
}
