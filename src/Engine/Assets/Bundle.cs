using System;
using System.Collections.Generic;
using System.IO;
using K4os.Compression.LZ4;

namespace Engine;

/// <summary>A file of packed assets. The objects that were loaded from it live on after it is closed, as long as anybody holds them.</summary>
public sealed class Bundle
{
    internal const uint Mark = 0x4C444E42;   // "BNDL"
    internal const byte Version = 1;

    readonly List<BundleEntry> entries = [];
    readonly Dictionary<string, List<BundleEntry>> byPath = [];
    ReadOnlyMemory<byte> blocks;

    internal Bundle(byte[] file)
    {
        var from = new BinaryReader(new MemoryStream(file, false));
        if (from.ReadUInt32() != Mark || from.ReadByte() != Version)
            throw new InvalidDataException("The file is no bundle of this version.");
        var start = 0;
        for (var count = from.ReadInt32(); count > 0; count--)
            start += ReadEntry(from, start);
        blocks = file.AsMemory((int)from.BaseStream.Position);
        if (start != blocks.Length)
            throw new InvalidDataException("The bundle is cut off or damaged.");
        IsOpen = true;
    }

    public IReadOnlyList<BundleEntry> Entries => entries;

    /// <summary>False once the file is closed.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Opens a file, wherever it lies.</summary>
    public static AssetLoad<Bundle> Open(string path) => Opening(() => File.ReadAllBytes(path), path);

    public static AssetLoad<Bundle> Open(byte[] bytes) => Opening(() => bytes, "a bundle in memory");

    /// <summary>Loads one asset by object name, file name with extension, or path. A template can be asked for as one of its components.</summary>
    public AssetLoad<EngineObject> Load(string name, Type type) => Assets.Start(new SingleAssetLoad(this, Find(name, type), name, type));

    /// <summary>Loads several. They are answered in the order asked, with null for each that failed.</summary>
    public AssetLoad<IReadOnlyList<EngineObject?>> Load(IReadOnlyList<string> names, Type type)
    {
        var found = new BundleEntry?[names.Count];
        for (var i = 0; i < found.Length; i++)
            found[i] = Find(names[i], type);
        return Assets.Start(new AssetListLoad(this, found, type));
    }

    public AssetLoad<IReadOnlyList<EngineObject?>> LoadAll() => Assets.Start(new AssetListLoad(this, [.. entries], typeof(EngineObject)));

    /// <summary>Closes the file and cancels what is still being loaded from it. Optionally destroys all objects that came from it.</summary>
    public void Unload(bool destroyLoaded)
    {
        IsOpen = false;
        blocks = default;
        Assets.CancelLoads(this);
        if (!destroyLoaded)
            return;
        foreach (var entry in entries)
            EngineObject.Destroy(entry.Asset);
        Assets.Remove(this);
    }

    /// <summary>Some of its objects still live.</summary>
    internal bool HasLoaded => entries.Exists(static e => e.Asset is not null);

    internal BundleEntry? Find(AssetLink link)
    {
        if (link.Type is { } type && byPath.TryGetValue(link.Path, out var same))
            foreach (var entry in same)
                if (entry.Fits(type))
                    return entry;
        return null;
    }

    /// <summary>Unpacks and decodes an asset; runs on workers.</summary>
    internal DecodedAsset Decode(BundleEntry entry)
    {
        var packed = blocks;
        if (packed.IsEmpty && entry.PackedSize > 0)
            throw new InvalidOperationException("The bundle has been closed.");
        packed = packed.Slice(entry.Start, entry.PackedSize);
        return AssetCodec.For(entry.Type).Decode(new StoreReader(entry.PackedSize == entry.Size ? packed : Unpack(packed, entry.Size)));
    }

    static byte[] Unpack(ReadOnlyMemory<byte> packed, int size)
    {
        var data = new byte[size];
        return LZ4Codec.Decode(packed.Span, data) == size ? data : throw StoreReader.Damaged();
    }

    BundleEntry? Find(string name, Type type) => entries.Find(e => e.IsCalled(name) && e.Fits(type));

    int ReadEntry(BinaryReader from, int start)
    {
        var (path, name, typeName) = (from.ReadString(), from.ReadString(), from.ReadString());
        var (packedSize, size) = (from.ReadInt32(), from.ReadInt32());
        if (packedSize < 0 || size < packedSize || size / 256 > packedSize)
            throw StoreReader.Damaged();
        if (TypeNames.Find(typeName) is not { } type)
            return packedSize;
        var entry = new BundleEntry(this, path, name, type) { Start = start, PackedSize = packedSize, Size = size };
        entries.Add(entry);
        if (!byPath.TryGetValue(path, out var same))
            byPath.Add(path, same = []);
        same.Add(entry);
        return packedSize;
    }

    static AssetLoad<Bundle> Opening(Func<byte[]> read, string source) => Assets.Start(new BundleLoad(read, source));
}
