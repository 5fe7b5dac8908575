/*
 * Stores a mark, the distinct recordings with their lengths, then the cues, which name recordings
 * by index. Write collects all recordings before it puts out the first byte; Read goes through the
 * same order and resolves the indexes to slices. No field is labelled, so WriteCue and ReadCue
 * must change together.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Engine;

/// <summary>The form of a sound bank on disk: its recordings as Ogg Vorbis data, each once, and the cues that play them.</summary>
public static class SoundBankFile
{
    const uint Mark = 0x324B4E42;   // "BNK2"

    public static void Write(Stream stream, IReadOnlyCollection<SoundCue> cues)
    {
        List<ReadOnlyMemory<byte>> recordings = [];
        // ToArray and ToList run PlaceOf for every variant now; left lazy, recordings would still
        // be empty when its count is written.
        var variants = cues.Select(cue => cue.Variants.Select(PlaceOf).ToArray()).ToList();

        using var writer = new BinaryWriter(stream, System.Text.Encoding.UTF8, leaveOpen: true);
        writer.Write(Mark);
        writer.Write(recordings.Count);
        foreach (var recording in recordings)
        {
            writer.Write(recording.Length);
            writer.Write(recording.Span);
        }

        writer.Write(cues.Count);
        foreach (var (cue, places) in cues.Zip(variants))
            WriteCue(writer, cue, places);

        int PlaceOf(ReadOnlyMemory<byte> recording)
        {
            // Compares contents, not references: variants A, B, A give places 0, 1, 0 and two
            // stored recordings.
            var place = recordings.FindIndex(known => known.Span.SequenceEqual(recording.Span));
            if (place >= 0)
                return place;

            recordings.Add(recording);
            return recordings.Count - 1;
        }
    }

    /// <summary>The cues; their data are slices of <paramref name="file"/>, and equal ones are the same slice.</summary>
    /// <exception cref="InvalidDataException">The file is no sound bank, or is damaged.</exception>
    public static List<SoundCue> Read(byte[] file)
    {
        using var reader = new BinaryReader(new MemoryStream(file, writable: false));
        try
        {
            if (reader.ReadUInt32() != Mark)
                throw new InvalidDataException("Not a sound bank.");

            var recordings = new List<ReadOnlyMemory<byte>>();
            // A count of zero or less gives an empty list.
            for (var left = reader.ReadInt32(); left > 0; left--)
                recordings.Add(ReadRecording(reader, file));

            var cues = new List<SoundCue>();
            for (var left = reader.ReadInt32(); left > 0; left--)
                cues.Add(ReadCue(reader, recordings));

            return cues;
        }
        catch (Exception e) when (e is EndOfStreamException or ArgumentOutOfRangeException or FormatException)
        {
            // Truncated data, a bad length or index and a malformed string all reach the caller as
            // one exception type.
            throw new InvalidDataException("The sound bank is damaged.", e);
        }
    }

    static void WriteCue(BinaryWriter writer, SoundCue cue, int[] variants)
    {
        writer.Write(cue.Name);
        writer.Write(cue.Category);
        writer.Write(cue.Volume);
        writer.Write(cue.LoopStart);
        writer.Write(cue.LoopEnd);
        writer.Write(cue.Streamed);
        // The count has one byte: 256 variants throw an OverflowException here, where an unchecked
        // cast would write 0.
        writer.Write(checked((byte)variants.Length));
        foreach (var variant in variants)
            writer.Write(variant);
    }

    static ReadOnlyMemory<byte> ReadRecording(BinaryReader reader, byte[] file)
    {
        var length = reader.ReadInt32();
        // The stream spans the whole array from index 0, so its position is also the index into
        // file. A negative or overlong length throws here, before the position moves. Nothing is
        // copied, so the slices keep the whole file in memory.
        var recording = file.AsMemory((int)reader.BaseStream.Position, length);
        reader.BaseStream.Position += length;
        return recording;
    }

    /// <summary>
    /// Initializers run in written order, so their order here is the file's layout. A LoopEnd not
    /// above LoopStart is kept, and BankCue takes it as no loop.
    /// </summary>
    static SoundCue ReadCue(BinaryReader reader, List<ReadOnlyMemory<byte>> recordings) => new()
    {
        Name = reader.ReadString(),
        Category = reader.ReadString(),
        Volume = reader.ReadSingle(),
        LoopStart = Math.Max(reader.ReadInt32(), 0),
        LoopEnd = reader.ReadInt32(),
        Streamed = reader.ReadBoolean(),
        Variants = ReadVariants(reader, recordings),
    };

    static ReadOnlyMemory<byte>[] ReadVariants(BinaryReader reader, List<ReadOnlyMemory<byte>> recordings)
    {
        var variants = new ReadOnlyMemory<byte>[reader.ReadByte()];
        // Variants with the same index get the identical slice, which SoundBank relies on to
        // decode a shared recording once.
        foreach (ref var variant in variants.AsSpan())
            variant = recordings[reader.ReadInt32()];

        return variants;
    }
}
