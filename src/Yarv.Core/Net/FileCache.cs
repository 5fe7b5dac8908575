/*
 * Keeps one downloaded file and, beside it, a small file with its version, both named after the
 * address. The constructor only works out the path and the wanted version; ReadCacheVersion must
 * run before IsNeedUpdate can compare that with what is stored. After a download, WriteCache
 * stores the content and WriteCacheVersion the version. Reads and writes turn IO and access errors
 * into null or false.
 */
using System;
using System.Buffers.Binary;
using System.IO;
using Engine;

namespace Dravik.Http;

/// <summary>A downloaded file, kept with the version that its address asks for: "?v=12". File errors only show in the results.</summary>
public sealed class FileCache
{
    const string VersionExtension = ".ver";
    const int NoVersion = int.MaxValue;

    public FileCache(string url)
    {
        var address = new Uri(url);
        // The query is left out of the checksum, so "?v=12" and "?v=13" share one file and the
        // newer replaces the older. Ten digits hold the largest uint, so all names are equally
        // long.
        Path = $"cache/{(uint)Crc32.Of(address.LocalPath):D10}";
        // No query wants version 0; a query without "v" wants the highest int, which makes any
        // lower stored version outdated.
        RequestVersion = address.Query.Length == 0 ? 0 : NoVersion;
        foreach (var pair in address.Query.TrimStart('?').Split('&'))
            if (pair.Split('=') is ["v", var version])
                RequestVersion = int.Parse(version);
    }

    /// <summary>Of the cached file; 0 until <see cref="ReadCacheVersion"/> has found one.</summary>
    public int Version { get; private set; }

    public int RequestVersion { get; private set; }

    public string Path { get; }

    public bool IsExist() => Files.Exists(Path);

    public bool IsExistVersion() => Files.Exists(Path + VersionExtension);

    /// <summary>
    /// Tells nothing of whether the file exists: for an address without a query, 0 &lt; 0 is false
    /// even with an empty cache.
    /// </summary>
    public bool IsNeedUpdate() => Version < RequestVersion;

    public bool ReadCacheVersion()
    {
        if (!IsExistVersion())
            Version = 0;
        // Anything but exactly four bytes counts as no version.
        if (Read(Path + VersionExtension) is not { Length: sizeof(int) } stored)
            return false;
        Version = BinaryPrimitives.ReadInt32LittleEndian(stored);
        return true;
    }

    /// <summary>An address that names no version counts as version 0.</summary>
    public bool WriteCacheVersion()
    {
        if (RequestVersion == NoVersion)
            RequestVersion = 0;
        var version = new byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(version, RequestVersion);
        return Write(Path + VersionExtension, version);
    }

    public bool WriteCache(byte[]? data) => data is not null && Write(Path, data);

    public byte[]? ReadCache() => Read(Path);

    static byte[]? Read(string path)
    {
        try
        {
            return Files.Read(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    static bool Write(string path, byte[] data)
    {
        try
        {
            Files.Write(path, data);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
