using System;
using System.IO;
using Dravik;
using Sunderbow;
using Yarv.Asset;

namespace Yarv.Tests;

/// <summary>Bundles that count as shipped with the program, so that tests need no server for them.</summary>
public sealed class ShippedBundles : IDisposable
{
    /// <summary>The program has one list for good; only what stands in it changes.</summary>
    static readonly AssetBundleOriginalManifest List = OpenList();

    readonly string folderBefore = ShippedFiles.Folder;

    public ShippedBundles() => ShippedFiles.Folder = Directory.CreateTempSubdirectory("shipped").FullName;

    /// <summary>The game finds the bundle from now on.</summary>
    public static void Add(string bundle, BundleWriter content)
    {
        var path = Path.Combine(ShippedFiles.Folder, bundle + ".bundle");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var bytes = content.ToArray();
        File.WriteAllBytes(path, bytes);
        List.Datas = [.. List.Datas, new() { Name = bundle + ".bundle", Size = bytes.Length, Hash = ContentHash.Of(bytes) }];
        AssetManager.InitializeAssetManager();
    }

    /// <summary>Ships an asset in a bundle of its own.</summary>
    /// <param name="parts">What the asset refers to.</param>
    public static void Add(AssetAddress address, EngineObject asset, params EngineObject[] parts)
    {
        var writer = new BundleWriter();
        for (var i = 0; i < parts.Length; i++)
            writer.Add($"{address.Bundle}/{i}", parts[i]);
        writer.Add($"{address.Bundle}/{address.Name}", asset);
        Add(address.Bundle, writer);
    }

    public void Dispose()
    {
        List.Datas = [];
        Directory.Delete(ShippedFiles.Folder, true);
        ShippedFiles.Folder = folderBefore;
    }

    static AssetBundleOriginalManifest OpenList()
    {
        var writer = new BundleWriter();
        writer.Add("InternalAssets.asset", new AssetBundleOriginalManifest { Datas = [] });
        Resources.Open(writer.ToArray());
        return Resources.Load<AssetBundleOriginalManifest>("InternalAssets")!;
    }
}
