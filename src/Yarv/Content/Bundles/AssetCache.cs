using System;
using System.IO;
using Engine;

namespace Yarv.Asset;

/// <summary>
/// A file of the content on this device. Its path holds the hash of the content, so that a new version never meets an old one.
/// </summary>
public sealed class AssetCache
{
    internal const string Folder = "AssetBundles/";
    internal const string TemporaryFolder = "bundletmp/";
    const string Extension = ".bundle";

    readonly string stem;

    /// <param name="fileName">As in the manifest.</param>
    /// <param name="isShipped">The file came with the program and is read where it lies.</param>
    internal AssetCache(string fileName, string hash, bool isShipped)
    {
        FileName = fileName;
        Hash = hash;
        IsShipped = isShipped;
        stem = fileName[..^Extension.Length];
    }

    public string FileName { get; }

    /// <summary>Where the file lies on the disk.</summary>
    public string FilePath => IsShipped ? Path.Combine(ShippedFiles.Folder, FileName) : Files.PathOf(StoredName);

    internal string Hash { get; }

    internal bool IsShipped { get; }

    /// <summary>Of the file while it arrives.</summary>
    internal string TemporaryName => $"{TemporaryFolder}{stem}.part";

    string StoredName => $"{Folder}{stem}.{Hash}";

    internal bool IsCached() => IsShipped || Files.Exists(StoredName);

    /// <summary>Takes over the temporary file.</summary>
    internal void Store() => Files.Move(TemporaryName, StoredName);

    /// <summary>Deletes the file in all versions. Whatever can't be deleted stays.</summary>
    internal void Delete()
    {
        try
        {
            foreach (var version in Files.List(Path.GetDirectoryName(StoredName)!, Path.GetFileName(stem) + ".*"))
                Files.Delete(version);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{FileName} could not be deleted: {e.Message}");
        }
    }
}
