using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dravik;
using Engine;
using Sunderbow;
using Yarv;
using Yarv.Asset;
using Yarv.Network;
using Yarv.Networking;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>
/// Pictures that exhibits load as the game does. They lie in a folder of their own and count as shipped with the program, so no server is
/// needed.
/// </summary>
sealed class SampleContent
{
    readonly List<AssetBundleSelfData> listed = [];

    /// <summary>The bundle of each asset.</summary>
    readonly Dictionary<string, string> places = [];

    public SampleContent() => ShippedFiles.Folder = Directory.CreateTempSubdirectory("viewer").FullName;

    /// <summary>Adds a texture in a bundle of its own, and the sprite of it.</summary>
    public void Add(string bundle, string asset, string picture)
    {
        var sprite = SpriteBook.Single(picture);
        Write(bundle, (asset, sprite.Texture), (Path.ChangeExtension(asset, null), sprite));
    }

    /// <summary>Adds the template of a screen under the name by which the game loads it.</summary>
    public void Add(string template, Component root) =>
        Write(AssetPath.UI.GetTemplateAssetBundleName(template), (AssetPath.UI.GetTemplateAssetName(template), root.Object));

    /// <summary>Adds any asset in a bundle of its own.</summary>
    /// <param name="parts">What the content refers to.</param>
    public void Add(string bundle, string asset, EngineObject content, params IEnumerable<EngineObject> parts) =>
        Write(bundle, [(asset, content), .. parts.Select((part, i) => ($"parts/{i}", part))]);

    /// <summary>From here on the game finds what was added.</summary>
    public void Open()
    {
        var writer = new BundleWriter();
        writer.Add("InternalAssets.asset", new AssetBundleOriginalManifest { Datas = [.. listed.DistinctBy(file => file.Name)] });
        Resources.Open(writer.ToArray());
        MasterDataManager.CreateObject();
        Credentials.Use(new Credential("", "", "") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
    }

    void Write(string bundle, params (string Name, EngineObject Asset)[] assets)
    {
        var writer = new BundleWriter();
        foreach (var (name, asset) in assets)
            Place($"{bundle}/{name}", asset);
        foreach (var (_, asset) in assets)
            AddParts(asset);
        var file = Path.Combine(ShippedFiles.Folder, bundle + ".bundle");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var bytes = writer.ToArray();
        File.WriteAllBytes(file, bytes);
        listed.Add(new()
        {
            Name = bundle + ".bundle",
            Size = bytes.Length,
            Hash = ContentHash.Of(bytes),
            Dependencies = [.. writer.References.Select(path => places[path]).Distinct()],
        });

        void Place(string path, EngineObject asset)
        {
            writer.Add(path, asset);
            places[path] = bundle + ".bundle";
        }

        // What an earlier bundle has is taken from there.
        void AddParts(EngineObject asset)
        {
            foreach (var part in BundleWriter.FindUnplaced(asset))
            {
                Place($"{bundle}/parts/{places.Count}", part);
                AddParts(part);
            }
        }
    }
}
