using System;
using System.Buffers;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using K4os.Compression.LZ4;

namespace Engine;

/// <summary>
/// Builds a bundle. First add all assets of all bundles, which gives them their paths, then write: only assets with a path can be referred to.
/// </summary>
public sealed class BundleWriter
{
    readonly List<(string Path, EngineObject Asset)> assets = [];
    readonly HashSet<string> foreign = [];

    /// <summary>Paths of assets in other bundles that this one refers to; known once it is written.</summary>
    public IReadOnlyCollection<string> References => foreign;

    /// <summary>What an asset refers to but no bundle has yet. It must be added somewhere before writing.</summary>
    public static IEnumerable<EngineObject> FindUnplaced(EngineObject asset)
    {
        var content = new StoreWriter([]);
        AssetCodec.For(asset.GetType()).WriteAsset(asset, content);
        return content.Unplaced.Distinct();
    }

    /// <summary>Adds an asset under its path with extension.</summary>
    public void Add(string path, EngineObject asset)
    {
        if (assets.Exists(a => a.Path == path && a.Asset.GetType() == asset.GetType()))
            throw new ArgumentException($"There is a second {asset.GetType().Name} at '{path}'.");
        Assets.SetPath(asset, path);
        assets.Add((path, asset));
    }

    /// <summary>Fails with a list of everything that is missing or can't be stored.</summary>
    public void Write(Stream stream)
    {
        List<string> problems = [];
        var contents = assets.ConvertAll(a => Store(a.Path, a.Asset, problems));
        if (problems.Count > 0)
            throw new InvalidDataException(string.Join(Environment.NewLine, problems));

        var blocks = contents.AsParallel().AsOrdered().Select(Pack).ToList();
        var to = new BinaryWriter(stream);
        to.Write(Bundle.Mark);
        to.Write(Bundle.Version);
        to.Write(assets.Count);
        for (var i = 0; i < blocks.Count; i++)
            WriteEntry(assets[i].Path, assets[i].Asset, blocks[i].Length, contents[i].Length, to);
        foreach (var block in blocks)
            to.Write(block);
        to.Flush();
    }

    public byte[] ToArray()
    {
        var stream = new MemoryStream();
        Write(stream);
        return stream.ToArray();
    }

    byte[] Store(string path, EngineObject asset, List<string> problems)
    {
        var content = new StoreWriter(problems) { Place = path };
        AssetCodec.For(asset.GetType()).WriteAsset(asset, content);
        foreach (var link in content.Links.Where(l => EngineAssets.Find(l.Path) is null && !assets.Exists(a => a.Path == l.Path)))
            foreign.Add(link.Path);
        return content.ToArray();
    }

    static void WriteEntry(string path, EngineObject asset, int packedSize, int size, BinaryWriter table)
    {
        table.Write(path);
        table.Write(asset.Name.Length > 0 ? asset.Name : Path.GetFileNameWithoutExtension(path));
        table.Write(TypeNames.Of(asset.GetType()));
        table.Write(packedSize);
        table.Write(size);
    }

    /// <summary>A block that would not become smaller stays as it is.</summary>
    static byte[] Pack(byte[] data)
    {
        // Higher levels take three times as long and more, for an eighth less.
        var packed = ArrayPool<byte>.Shared.Rent(LZ4Codec.MaximumOutputSize(data.Length));
        var size = LZ4Codec.Encode(data, packed, LZ4Level.L00_FAST);
        var block = size < data.Length ? packed[..size] : data;
        ArrayPool<byte>.Shared.Return(packed);
        return block;
    }
}
