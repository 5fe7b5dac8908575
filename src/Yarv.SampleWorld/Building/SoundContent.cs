using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Music and sounds, which are files of their own, and the two banks that are built into the program.</summary>
public static class SoundContent
{
    /// <summary>The folder with all banks: "server" holds those to download, "program" those that come with the game.</summary>
    public static string Make(BuildCache cache) => cache.Folder("Sounds", folder =>
    {
        var server = Path.Combine(folder, "server");
        SoundSheets.Build(server);
        SoundSheets.BuildPresets(Path.Combine(folder, "program"), server);
    });

    /// <param name="sounds">What <see cref="Make"/> returned.</param>
    public static void AddTo(WorldBuilder world, string sounds)
    {
        foreach (var (name, content) in FilesOf(Path.Combine(sounds, "server")))
            world.AddFile(name, content);
        foreach (var (name, content) in FilesOf(Path.Combine(sounds, "program")))
            world.BuildIn(Path.ChangeExtension(name, ".bytes"), new BytesAsset { Bytes = content });
    }

    static IEnumerable<(string Name, byte[] Content)> FilesOf(string folder)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            yield return (Path.GetRelativePath(folder, file).Replace('\\', '/'), File.ReadAllBytes(file));
    }
}
