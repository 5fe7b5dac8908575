using System;
using System.Collections.Generic;
using System.IO;

namespace Engine;

/// <summary>The form of a sound bank on disk: its cues one after the other, each with its Ogg Vorbis data.</summary>
public static class SoundBankFile
{
    const uint Mark = 0x314B4E42;   // "BNK1"

    public static void Write(Stream stream, IReadOnlyCollection<SoundCue> cues)
    {
        using var writer = new BinaryWriter(stream, System.Text.Encoding.UTF8, leaveOpen: true);
        writer.Write(Mark);
        writer.Write(cues.Count);
        foreach (var cue in cues)
        {
            writer.Write(cue.Name);
            writer.Write(cue.Category);
            writer.Write(cue.Volume);
            writer.Write(cue.LoopStart);
            writer.Write(cue.LoopEnd);
            writer.Write(cue.Streamed);
            writer.Write(checked((byte)cue.Variants.Count));
            foreach (var variant in cue.Variants)
            {
                writer.Write(variant.Length);
                writer.Write(variant.Span);
            }
        }
    }

    /// <summary>The cues; their data are slices of <paramref name="file"/>.</summary>
    /// <exception cref="InvalidDataException">The file is no sound bank, or is damaged.</exception>
    public static List<SoundCue> Read(byte[] file)
    {
        using var reader = new BinaryReader(new MemoryStream(file, writable: false));
        try
        {
            if (reader.ReadUInt32() != Mark)
                throw new InvalidDataException("Not a sound bank.");

            var cues = new List<SoundCue>();
            for (var left = reader.ReadInt32(); left > 0; left--)
                cues.Add(ReadCue(reader, file));

            return cues;
        }
        catch (Exception e) when (e is EndOfStreamException or ArgumentOutOfRangeException or FormatException)
        {
            throw new InvalidDataException("The sound bank is damaged.", e);
        }
    }

    static SoundCue ReadCue(BinaryReader reader, byte[] file) => new()
    {
        Name = reader.ReadString(),
        Category = reader.ReadString(),
        Volume = reader.ReadSingle(),
        LoopStart = Math.Max(reader.ReadInt32(), 0),
        LoopEnd = reader.ReadInt32(),
        Streamed = reader.ReadBoolean(),
        Variants = ReadVariants(reader, file),
    };

    static ReadOnlyMemory<byte>[] ReadVariants(BinaryReader reader, byte[] file)
    {
        var variants = new ReadOnlyMemory<byte>[reader.ReadByte()];
        for (var i = 0; i < variants.Length; i++)
        {
            var length = reader.ReadInt32();
            variants[i] = file.AsMemory((int)reader.BaseStream.Position, length);
            reader.BaseStream.Position += length;
        }

        return variants;
    }
}
