using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dravik;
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

    readonly BundleWriter builtIn = new();
    readonly List<(string Bundle, (string Name, EngineObject Asset)[] Assets)> added = [];

    public SampleContent()
    {
        var folder = Directory.CreateTempSubdirectory("viewer");
        AppDomain.CurrentDomain.ProcessExit += (_, _) => folder.Delete(recursive: true);
        ShippedFiles.Folder = folder.FullName;
    }

    /// <summary>Adds a texture in a bundle of its own, and the sprite of it.</summary>
    public void Add(AssetAddress asset, string picture)
    {
        var sprite = SpriteBook.Single(picture);
        added.Add((asset.Bundle, [(asset.Name, sprite.Texture), (asset.Sprite.Name, sprite)]));
    }

    /// <summary>Adds the picture of a thing.</summary>
    public void AddIcon(int id, string picture) => Add(AssetPath.ItemIcon.Thumbnail.TextureOf(id), $"icon/{picture}");

    /// <summary>Adds the template of a screen under the name by which the game loads it.</summary>
    public void Add(string template, Component root) => Add(AssetPath.UI.TemplateOf(template), root.Object);

    /// <summary>Adds a template that comes with the program itself. A kit of its own has to build it: it shares nothing with bundles.</summary>
    public void AddBuiltIn(string template, Component root) => Fill(builtIn, "", (template + ".prefab", root.Object));

    /// <summary>Adds any asset in a bundle of its own.</summary>
    /// <param name="parts">What the content refers to.</param>
    public void Add(AssetAddress asset, EngineObject content, params IEnumerable<EngineObject> parts) =>
        added.Add((asset.Bundle, [(asset.Name, content), .. parts.Select((part, i) => ($"parts/{i}", part))]));

    /// <summary>Adds what the game loads as a file, such as a film.</summary>
    public void AddFile(string path, byte[] content, List<string>? dependencies = null)
    {
        var file = Path.Combine(ShippedFiles.Folder, path + ".bundle");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
        listed.Add(new() { Name = path + ".bundle", Size = content.Length, Hash = ContentHash.Of(content), Dependencies = dependencies ?? [] });
    }

    /// <summary>From here on the game finds what was added. The templates' pictures share textures, so all have to be made before.</summary>
    public void Open()
    {
        foreach (var (bundle, assets) in added)
            Write(bundle, assets);
        builtIn.Add("InternalAssets.asset", new AssetBundleOriginalManifest { Datas = [.. listed.DistinctBy(file => file.Name)] });
        Resources.Open(builtIn.ToArray());
        MasterDataManager.CreateObject();
        Credentials.Use(new Credential("http://localhost:9", "http://localhost:9", "http://localhost:9") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
    }

    void Write(string bundle, (string Name, EngineObject Asset)[] assets)
    {
        var writer = new BundleWriter();
        Fill(writer, bundle + "/", assets);
        AddFile(bundle, writer.ToArray(), [.. writer.References.Select(path => places[path]).Distinct()]);
    }

    /// <summary>Adds assets with all that they refer to. What an earlier bundle has is taken from there.</summary>
    void Fill(BundleWriter writer, string folder, params (string Name, EngineObject Asset)[] assets)
    {
        foreach (var (name, asset) in assets)
            Place(folder + name, asset);
        foreach (var (_, asset) in assets)
            AddParts(asset);

        void Place(string path, EngineObject asset)
        {
            writer.Add(path, asset);
            places[path] = folder.TrimEnd('/') + ".bundle";
        }

        void AddParts(EngineObject asset)
        {
            foreach (var part in BundleWriter.FindUnplaced(asset))
            {
                Place($"{folder}parts/{places.Count}", part);
                AddParts(part);
            }
        }
    }
}
