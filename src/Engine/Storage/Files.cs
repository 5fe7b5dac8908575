using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Engine;

/// <summary>
/// The persistent folder, readable by its owner only. Names are relative to it, with '/' between folders, and compare with case.
/// </summary>
public static class Files
{
    const string SecondCopy = ".copy";
    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    static string folder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "game");

    /// <summary>Set once by the program, before anything is read.</summary>
    public static string Folder
    {
        get => folder;
        set => folder = Path.GetFullPath(value);
    }

    /// <summary>Where a file lies on the disk. Refuses names that lead out of the folder.</summary>
    public static string PathOf(string name) => Inside(folder, name);

    public static bool Exists(string name) => Find(folder, name) is not null;

    public static long Length(string name) => new FileInfo(Existing(name)).Length;

    public static byte[] Read(string name) => File.ReadAllBytes(Existing(name));

    /// <summary>Replaces the file as a whole: a crash leaves the old content or the new.</summary>
    public static void Write(string name, ReadOnlySpan<byte> content)
    {
        var path = PathOf(name);
        var second = path + ".new";
        using (var stream = CreateAt(second))
            stream.Write(content);
        File.Move(second, path, true);
    }

    /// <summary>
    /// As <see cref="Write"/> for what must never be lost: it waits until the disk has the content, and keeps a second copy for
    /// <see cref="ReadSafely"/>. Any thread.
    /// </summary>
    internal static void WriteSafely(string name, ReadOnlySpan<byte> content)
    {
        foreach (var copy in (ReadOnlySpan<string>)[name + SecondCopy, name])
        {
            var aside = PathOf(copy + ".new");
            using (var stream = CreateAt(aside))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }

            File.Move(aside, PathOf(copy), true);
        }
    }

    /// <summary>The file, or else its second copy; null if neither is there and makes sense.</summary>
    internal static T? ReadSafely<T>(string name, Func<byte[], T?> open) where T : class
    {
        foreach (var copy in (ReadOnlySpan<string>)[name, name + SecondCopy])
            if (Exists(copy) && open(Read(copy)) is { } content)
                return content;
        return null;
    }

    public static Stream Open(string name) => File.OpenRead(Existing(name));

    /// <summary>A new or emptied file to write into.</summary>
    public static Stream Create(string name) => CreateAt(PathOf(name));

    /// <summary>Moves a file, over another one if there is.</summary>
    public static void Move(string name, string newName)
    {
        var target = PathOf(newName);
        MakeFolderOf(target);
        File.Move(Existing(name), target, true);
    }

    /// <summary>Deletes a file, or a folder with all in it. It may be missing.</summary>
    public static void Delete(string name)
    {
        var path = PathOf(name);
        if (Directory.Exists(path))
            Directory.Delete(path, true);
        else if (Exists(name))
            File.Delete(path);
    }

    /// <summary>Names of the files of a folder that fit a pattern such as "Item.*", in order.</summary>
    public static IReadOnlyList<string> List(string inFolder, string pattern = "*", bool subfolders = false)
    {
        var path = PathOf(inFolder);
        if (!Directory.Exists(path))
            return [];
        var options = new EnumerationOptions { MatchCasing = MatchCasing.CaseSensitive, RecurseSubdirectories = subfolders };
        return [.. Directory.EnumerateFiles(path, pattern, options).Select(Name).Order(StringComparer.Ordinal)];
    }

    /// <summary>Full path of a file, or null when there is none whose name has this very case.</summary>
    internal static string? Find(string root, string name)
    {
        var path = Inside(root, name);
        if (!File.Exists(path))
            return null;
        var options = new EnumerationOptions { MatchCasing = MatchCasing.CaseSensitive };
        return OperatingSystem.IsLinux() || Directory.EnumerateFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path), options).Any() ? path : null;
    }

    static string Inside(string root, string name) =>
        Path.IsPathRooted(name) || name.Contains(':') || name.Split('/', '\\').Contains("..")
            ? throw new ArgumentException($"'{name}' is no name of a file in this folder.")
            : Path.Combine(root, name);

    static string Existing(string name) => Find(folder, name) ?? throw new FileNotFoundException($"There is no file '{name}'.");

    static string Name(string path) => Path.GetRelativePath(folder, path).Replace('\\', '/');

    static FileStream CreateAt(string path)
    {
        MakeFolderOf(path);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = OwnerOnly;
        return new FileStream(path, options);
    }

    static void MakeFolderOf(string path)
    {
        var parent = Path.GetDirectoryName(path)!;
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(parent);
        else
            Directory.CreateDirectory(parent, OwnerOnly | UnixFileMode.UserExecute);
    }
}
