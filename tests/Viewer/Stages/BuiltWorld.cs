using System;
using System.IO;
using Dravik;
using Yarv;
using Yarv.Networking;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>A part of the sample world. It is kept until its code changes, and counts as shipped with the program, so that no server is needed.</summary>
static class BuiltWorld
{
    /// <summary>The one that the game's own world is built with.</summary>
    static readonly BuildCache Cache = new(Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../world-cache")));

    /// <summary>The path of a film.</summary>
    public static string Film(string name) => Path.Combine(Films.Make(Cache), name);

    public static WorldBuilder Begin() => new(Cache) { ShipsAll = true };

    /// <param name="build">Writes into the folder that it gets.</param>
    public static void Open(string name, Action<string> build)
    {
        LayerID.Setup();
        var folder = Cache.Folder(name, build);
        ShippedFiles.Folder = Path.Combine(folder, "shipped");
        Resources.Open(File.ReadAllBytes(Path.Combine(folder, "resources.bundle")));
        Credentials.Use(new Credential("http://localhost:9", "http://localhost:9", "http://localhost:9") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
    }
}
