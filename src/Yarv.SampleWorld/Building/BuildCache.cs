using System;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Threading;

namespace Yarv.SampleWorld;

/// <summary>
/// Keeps what takes long to make between builds, in a folder for each family such as "Sounds". The folder's name holds the hash of the
/// sources that make the family, so that it is made anew when they change and only then.
/// </summary>
public sealed class BuildCache(string folder)
{
    readonly Lock making = new();

    /// <summary>The family's files; they are made now, all together, unless they are there.</summary>
    public string Folder(string family, Action<string> make)
    {
        var kept = PathOf(family);
        if (Directory.Exists(kept))
            return kept;

        ForgetOld(family);
        var unfinished = Path.Combine(folder, $"{family}.new");
        if (Directory.Exists(unfinished))
            Directory.Delete(unfinished, true);
        Directory.CreateDirectory(unfinished);
        make(unfinished);
        Directory.Move(unfinished, kept);
        return kept;
    }

    /// <summary>One file of a family whose files are made one by one. Any thread.</summary>
    public byte[] File(string family, string name, Func<byte[]> make)
    {
        var path = Path.Combine(PathOf(family), name);
        if (System.IO.File.Exists(path))
            return System.IO.File.ReadAllBytes(path);

        lock (making)
            if (!Directory.Exists(PathOf(family)))
            {
                ForgetOld(family);
                Directory.CreateDirectory(PathOf(family));
            }

        var content = make();
        System.IO.File.WriteAllBytes(path + ".new", content);
        System.IO.File.Move(path + ".new", path, true);
        return content;
    }

    string PathOf(string family) => Path.Combine(folder, $"{family}-{VersionOf(family)}");

    void ForgetOld(string family)
    {
        Directory.CreateDirectory(folder);
        foreach (var old in Directory.GetDirectories(folder, $"{family}-*"))
            Directory.Delete(old, true);
    }

    /// <summary>The project file takes the hash of each family's sources into the assembly.</summary>
    static string VersionOf(string family) =>
        typeof(BuildCache).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(entry => entry.Key == family).Value!;
}
