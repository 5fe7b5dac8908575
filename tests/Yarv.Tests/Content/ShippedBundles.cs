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
