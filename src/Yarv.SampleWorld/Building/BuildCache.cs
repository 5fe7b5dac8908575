using System;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using System.Text;
using Engine;
using K4os.Compression.LZ4;
using Yarv.Asset;

namespace Yarv.SampleWorld;

/// <summary>
/// Keeps what takes long to make between builds, under the <see cref="CodeVersion"/> of what makes it. So it is made anew when that changes,
/// and only then.
/// </summary>
public sealed class BuildCache(string folder)
{
    static readonly TimeSpan KeptUnused = TimeSpan.FromDays(3);

    /// <summary>A folder of files; they are made now, all together, unless they are there.</summary>
    public string Folder(string name, Action<string> make)
    {
        var kept = Path.Combine(folder, $"{name}-{CodeVersion.Of(make)}");
        if (!Directory.Exists(kept))
        {
            var unfinished = Directory.CreateDirectory($"{kept}.{Guid.NewGuid():N}").FullName;
            make(unfinished);
            try
            {
                Directory.Move(unfinished, kept);
            }
            catch (IOException) when (Directory.Exists(kept))
            {
                Directory.Delete(unfinished, true);     // another build was faster
            }
        }

        Directory.SetLastWriteTimeUtc(kept, DateTime.UtcNow);
        return kept;
    }

    /// <summary>The content of one file. Any thread.</summary>
    /// <param name="recipe">All that it depends on, beside the code of its maker.</param>
    public byte[] File(string recipe, Func<byte[]> make)
    {
        var kept = Path.Combine(folder, ContentHash.Of(Encoding.UTF8.GetBytes(recipe + CodeVersion.Of(make))));
        if (!System.IO.File.Exists(kept))
        {
            Directory.CreateDirectory(folder);
            var unfinished = $"{kept}.{Guid.NewGuid():N}";
            System.IO.File.WriteAllBytes(unfinished, make());
            System.IO.File.Move(unfinished, kept, true);
        }

        System.IO.File.SetLastWriteTimeUtc(kept, DateTime.UtcNow);
        return System.IO.File.ReadAllBytes(kept);
    }

    /// <summary>A texture that takes long to paint. Any thread.</summary>
    /// <param name="recipe">All that it depends on, beside the code of its painter. A record's text says all of it.</param>
    public Texture Texture(string recipe, Func<Texture> paint)
    {
        var kept = File(recipe + CodeVersion.Of(paint), () =>
        {
            var painted = paint();
            return [.. BitConverter.GetBytes(painted.Width), .. LZ4Pickler.Pickle(MemoryMarshal.AsBytes(painted.Pixels))];
        });
        var width = BitConverter.ToInt32(kept);
        var pixels = MemoryMarshal.Cast<byte, Color32>(LZ4Pickler.Unpickle(kept.AsSpan(sizeof(int)))).ToArray();
        return new Texture("", width, pixels.Length / width, pixels);
    }

    /// <summary>Deletes what no build has used for some days.</summary>
    public void ForgetOld()
    {
        foreach (var entry in new DirectoryInfo(folder).GetFileSystemInfos().Where(entry => DateTime.UtcNow - entry.LastWriteTimeUtc > KeptUnused))
            if (entry is DirectoryInfo old)
                old.Delete(true);
            else
                entry.Delete();
    }
}
