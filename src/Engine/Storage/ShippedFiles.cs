using System;
using System.IO;

namespace Engine;

/// <summary>The read-only files that come with the program.</summary>
public static class ShippedFiles
{
    /// <summary>By default "content" beside the program.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Starts reading; the answer comes in a later frame.</summary>
    public static FileRequest Read(string name) =>
        new(() => File.ReadAllBytes(Files.Find(Folder, name) ?? throw new FileNotFoundException($"No file '{name}' was shipped.")));
}
