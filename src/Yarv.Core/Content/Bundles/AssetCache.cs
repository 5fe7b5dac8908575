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
    readonly long size;

    /// <param name="fileName">As in the manifest.</param>
    /// <param name="isShipped">The file came with the program and is read where it lies.</param>
    /// <param name="size">In bytes; 0 if the manifest doesn't tell.</param>
    internal AssetCache(string fileName, string hash, bool isShipped, long size = 0)
    {
        FileName = fileName;
        Hash = hash;
        IsShipped = isShipped;
        this.size = size;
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

    /// <summary>A file that has lost its end, as in a power cut, counts as missing.</summary>
    internal bool IsCached() => IsShipped || Files.Exists(StoredName) && (size == 0 || Files.Length(StoredName) == size);

    /// <summary>Disks fail and people change files; nothing that differs from the manifest is used. For a worker: it reads the whole file.</summary>
    internal bool IsIntact()
    {
        try
        {
            using var file = File.OpenRead(FilePath);
            return ContentHash.Of(file) == Hash;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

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
