using System;
using System.IO;
using NVorbis;

namespace Engine;

/// <summary>One recording: decoded as a whole, or kept packed and decoded anew by each playback.</summary>
sealed class SoundData
{
    public int Rate { get; private init; }
    public int Channels { get; private init; }

    /// <summary>Frames of interleaved channels, half as large as what is mixed; empty when the data stay packed.</summary>
    public short[] Samples { get; private init; } = [];

    public ReadOnlyMemory<byte> Packed { get; private init; }

    public static SoundData Open(ReadOnlyMemory<byte> ogg, bool streamed)
    {
        using var reader = Decode(ogg);
        if (reader.Channels is not (1 or 2) || reader.SampleRate is < 8000 or > 96000)
            throw new InvalidDataException($"A sound of {reader.Channels} channels at {reader.SampleRate} Hz can't be played.");

        return new SoundData
        {
            Rate = reader.SampleRate,
            Channels = reader.Channels,
            Samples = streamed ? [] : ReadAll(reader),
            Packed = streamed ? ogg : default,
        };
    }

    public SoundReader Read(BankCue cue, int start, bool patient) =>
        Packed.IsEmpty ? new MemoryReader(this, start, cue) : new StreamedReader(this, start, cue, patient);

    public static VorbisReader Decode(ReadOnlyMemory<byte> ogg) =>
        System.Runtime.InteropServices.MemoryMarshal.TryGetArray(ogg, out var bytes)
            ? new VorbisReader(new MemoryStream(bytes.Array!, bytes.Offset, bytes.Count, writable: false))
            : throw new ArgumentException("The data must lie in an array.", nameof(ogg));

    /// <summary>The length that a stream states is too short at times, so this reads until nothing comes.</summary>
    static short[] ReadAll(VorbisReader reader)
    {
        var part = new float[4096 * reader.Channels];
        var samples = new short[Math.Max(reader.TotalSamples, 1024) * reader.Channels];
        var count = 0;
        while (reader.ReadSamples(part, 0, part.Length) is > 0 and var read)
        {
            if (count + read > samples.Length)
                Array.Resize(ref samples, (count + read) * 5 / 4);
            for (var i = 0; i < read; i++)
                samples[count++] = (short)Math.Clamp(part[i] * short.MaxValue, short.MinValue, short.MaxValue);
        }

        Array.Resize(ref samples, count);
        return samples;
    }
}
