using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using K4os.Compression.LZ4;

namespace Yarv;

/// <summary>Tells in which bank each line of a character lies, since one bank doesn't hold them all.</summary>
public sealed class SoundBinder
{
    /// <summary>Packed data never grow more than this when they are unpacked.</summary>
    const int LargestGrowth = 255;

    readonly List<string> cueSheetList = [];
    readonly Dictionary<string, int> cueList = [];

    /// <summary>Null for a line that it doesn't know.</summary>
    public string? GetCueSheetName(string cueName) =>
        cueList.TryGetValue(cueName, out var index) && index >= 0 && index < cueSheetList.Count ? cueSheetList[index] : null;

    /// <summary>Adds a bank. Lines that another one has already stay there.</summary>
    public void AddCueSheetFile(string cueSheetName, IEnumerable<string> cueNames)
    {
        foreach (var cue in cueNames)
            cueList.TryAdd(cue, cueSheetList.Count);
        cueSheetList.Add(cueSheetName);
    }

    /// <exception cref="InvalidDataException">The file is damaged; nothing of it was taken over.</exception>
    public void LoadFile(string path)
    {
        using var reader = new BinaryReader(new MemoryStream(Unpack(File.ReadAllBytes(path))));
        try
        {
            var sheets = ReadList(reader, reader.ReadString);
            var cues = ReadList(reader, () => (Index: reader.ReadInt32(), Name: reader.ReadString()));
            foreach (var (index, name) in cues)
                cueList[name] = index;
            cueSheetList.AddRange(sheets);
        }
        catch (Exception e) when (e is EndOfStreamException or ArgumentOutOfRangeException or FormatException)
        {
            throw new InvalidDataException("The list of voices is damaged.", e);
        }
    }

    public void WriteFile(string path)
    {
        var content = new MemoryStream();
        var writer = new BinaryWriter(content);
        writer.Write(cueSheetList.Count);
        cueSheetList.ForEach(writer.Write);
        writer.Write(cueList.Count);
        foreach (var (name, index) in cueList)
        {
            writer.Write(index);
            writer.Write(name);
        }

        var packed = new byte[LZ4Codec.MaximumOutputSize((int)content.Length)];
        var length = LZ4Codec.Encode(content.ToArray(), packed);
        File.WriteAllBytes(path, [.. BitConverter.GetBytes((int)content.Length), .. packed.AsSpan(0, length)]);
    }

    /// <summary>The number of entries comes first. Each takes a byte at least.</summary>
    static List<T> ReadList<T>(BinaryReader reader, Func<T> read)
    {
        var count = reader.ReadInt32();
        return count <= reader.BaseStream.Length ? [.. Enumerable.Range(0, count).Select(_ => read())] : throw new EndOfStreamException();
    }

    /// <summary>The length comes first.</summary>
    static byte[] Unpack(byte[] file)
    {
        var length = file.Length < 4 ? -1 : BitConverter.ToInt32(file);
        if (length < 0 || length / LargestGrowth > file.Length)
            throw new InvalidDataException("This is no list of voices.");
        var content = new byte[length];
        if (LZ4Codec.Decode(file.AsSpan(4), content) != length)
            throw new InvalidDataException("The list of voices is damaged.");
        return content;
    }
}
