using System;
using System.Collections.Generic;
using Engine;
using Sunderbow.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// Takes up the content of the sample world and writes it. Whatever is missing or refers to nothing fails the build with its name,
/// because the game would wait for it without end.
/// </summary>
public sealed class WorldBuilder
{
    readonly Dictionary<string, BundlePlan> bundles = [];
    readonly SortedDictionary<string, byte[]> files = new(StringComparer.Ordinal);
    readonly HashSet<EngineObject> placed = [];
    readonly List<(AssetAddress Asset, string WantedBy)> wanted = [];
    readonly List<Action<WorldFolder>> others = [];
    readonly BundlePlan program = new("resources", Home.Program);

    public WorldBuilder(BuildCache cache)
    {
        Cache = cache;
        Kit = new Kit(cache);
        Assets.Strict = true;
    }

    public BuildCache Cache { get; }

    /// <summary>Puts beside the program what else would lie on the content server, so that none is needed. Sounds and films stay there.</summary>
    public bool ShipsAll { get; init; }

    /// <summary>One for all screens, so that they share their pictures and the font.</summary>
    public Kit Kit { get; }

    /// <summary>Of all bundles so far, but the program's own.</summary>
    public IReadOnlyCollection<string> Bundles => bundles.Keys;

    /// <summary>Puts an asset into a bundle on the content server.</summary>
    /// <param name="address">As <see cref="AssetPath"/> gives it.</param>
    public void Add(AssetAddress address, EngineObject asset) => Place(Home.Server, address, asset);

    /// <summary>Offers the template of a screen, which the game finds by the class of its panel.</summary>
    public void AddScreen(PanelBase panel) =>
        AddScreen(TemplateAttribute.Find(panel.GetType()) ?? throw new WorldException($"{panel.GetType().Name} has no [Template]."), panel);

    /// <summary>Offers a part that screens make copies of, or a screen that the game asks for by its path.</summary>
    /// <param name="path">Such as "CraftRoom/RecipeContentBox".</param>
    public void AddScreen(string path, Component panel) => Add(AssetPath.UI.TemplateOf(path), panel.Object);

    /// <summary>Puts a picture into a bundle that holds only pictures and is loaded by its name.</summary>
    /// <param name="address">Its name has an extension for a texture; a sprite has none.</param>
    /// <param name="picture">As the <see cref="PictureBook"/> names it.</param>
    public void AddPicture(AssetAddress address, string picture)
    {
        var (bundle, name) = address;
        if (!bundles.TryGetValue(bundle, out var plan))
        {
            BundleNames.Check(bundle);
            bundles.Add(bundle, plan = new PictureBundle(bundle, ShipsAll ? Home.Shipped : Home.Server, Cache));
        }

        if (plan is not PictureBundle pictures)
            throw new WorldException($"Bundle {bundle} has other assets than pictures.");
        pictures.AddPicture(name, picture);
    }

    /// <summary>Puts an asset into a bundle that comes with the program.</summary>
    public void Ship(AssetAddress address, EngineObject asset) => Place(Home.Shipped, address, asset);

    /// <summary>Builds an asset into the program, such as "Scene/Boot".</summary>
    public void BuildIn(string path, EngineObject asset)
    {
        Claim(asset, path);
        program.Add(path, asset);
    }

    /// <summary>Offers a sound or film, which is no bundle, for download.</summary>
    public void AddFile(string path, byte[] content)
    {
        if (!files.TryAdd(path, content))
            throw new WorldException($"File {path} is there twice.");
    }

    /// <summary>Offers a page for the game's web view.</summary>
    public void AddPage(WebviewType type, byte[] content) => others.Add(folder => folder.WritePage(type, content));

    /// <summary>Fails the build unless the asset is there in the end.</summary>
    /// <param name="wantedBy">Who would miss it.</param>
    public void Want(AssetAddress asset, string wantedBy) => wanted.Add((asset, wantedBy));

    public void AddTable(string name, IReadOnlyCollection<ProtoGenModelBase> table) => others.Add(folder => folder.WriteTable(name, table));

    /// <summary>Rows that only the servers read.</summary>
    public void AddRows(Type type, IReadOnlyCollection<ProtoGenModelBase> list) => others.Add(folder => folder.WriteRows(type, list));

    /// <summary>Replaces the folder's content. If anything is wrong, it stays as it is.</summary>
    /// <param name="version">Of the code that has built the world.</param>
    public void Write(string path, string version = "")
    {
        Kit.Sprites.ClosePages();
        BundleNames.CheckFolders(bundles);
        SharedParts.Place([.. bundles.Values], program);
        var written = new BundleSet([.. bundles.Values], program, files);
        written.Write();
        written.Require(wanted);

        var folder = new WorldFolder(path + ".new");
        written.Save(folder);
        foreach (var write in others)
            write(folder);
        folder.WriteVersion(version);
        folder.MoveTo(path);
    }

    void Place(Home home, AssetAddress address, EngineObject asset)
    {
        var (bundle, name) = address;
        if (ShipsAll)
            home = Home.Shipped;
        if (!bundles.TryGetValue(bundle, out var plan))
        {
            BundleNames.Check(bundle);
            bundles.Add(bundle, plan = new BundlePlan(bundle, home));
        }

        if (plan is PictureBundle)
            throw new WorldException($"Bundle {bundle} holds only pictures.");
        if (plan.Home != home)
            throw new WorldException($"Bundle {bundle} can't lie on the server and beside the program.");
        Claim(asset, $"{bundle}/{name}");
        plan.Add($"{bundle}/{name}", asset);
    }

    /// <summary>Others refer to an asset by its one path.</summary>
    void Claim(EngineObject asset, string path)
    {
        if (!placed.Add(asset))
            throw new WorldException($"{path}: {asset} lies in another place already.");
    }
}
