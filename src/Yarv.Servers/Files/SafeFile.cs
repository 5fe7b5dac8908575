using System;
using System.IO;

namespace Yarv.Servers;

/// <summary>Files for the owner's eyes only that are replaced whole: a crash leaves the old or the new one, never a part.</summary>
static class SafeFile
{
    const UnixFileMode OwnerFile = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var aside = path + ".new";
        File.Delete(aside);

        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = OwnerFile;
        using (var file = new FileStream(aside, options))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }

        File.Move(aside, path, overwrite: true);
    }

    /// <summary>What a file holds; null when there is none or its content makes no sense.</summary>
    public static T? Read<T>(string path, Func<byte[], T?> open) where T : class
    {
        if (!File.Exists(path))
            return null;

        var bytes = File.ReadAllBytes(path);
        try
        {
            return open(bytes);
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            return null;        // damaged bytes can trip up a reader in any way
        }
    }

    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, OwnerFile | UnixFileMode.UserExecute);
    }
}
