using System.Collections.Generic;
using System.IO;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A bundle that is to be written.</summary>
class BundlePlan(string name, Home home)
{
    readonly BundleWriter writer = new();
    readonly List<string> paths = [];
    readonly List<EngineObject> assets = [];

    /// <summary>With folders, without extension.</summary>
    public string Name => name;

    public Home Home => home;

    /// <summary>The written file, once there is one.</summary>
    public byte[] Content { get; protected set; } = [];

    /// <summary>Paths of the assets in other bundles that this one refers to.</summary>
    public IReadOnlyCollection<string> References => writer.References;

    public virtual IEnumerable<string> Paths => paths;

    public IReadOnlyList<EngineObject> Assets => assets;

    /// <summary>Assets are also found by their name without extension, so a second of the same kind would hide behind the first.</summary>
    public void Add(string path, EngineObject asset)
    {
        var stem = Path.ChangeExtension(path, null);
        for (var i = 0; i < paths.Count; i++)
            if (assets[i].GetType() == asset.GetType() && Path.ChangeExtension(paths[i], null) == stem)
                throw new WorldException($"Bundle {name}: {path} has the name of {paths[i]}.");
        if (asset is Sprite)
            asset.Name = Path.GetFileName(path);   // the game finds sprites by the object's name, all else by that of the file
        AddPath(path, asset);
    }

    /// <summary>Adds something that only assets ask for, so its name doesn't matter.</summary>
    public void AddPart(EngineObject asset) => AddPath($"{name}/parts/{paths.Count}", asset);

    /// <summary>Returns what is missing or can't be stored.</summary>
    public virtual IEnumerable<string> Write()
    {
        try
        {
            Content = writer.ToArray();
            return [];
        }
        catch (InvalidDataException e)
        {
            return e.Message.Split(System.Environment.NewLine).Select(problem => $"Bundle {name}: {problem}");
        }
    }

    void AddPath(string path, EngineObject asset)
    {
        writer.Add(path, asset);
        assets.Add(asset);
        paths.Add(path);
    }
}
