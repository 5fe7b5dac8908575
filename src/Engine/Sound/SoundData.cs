using System;
using System.IO;
using System.Runtime.InteropServices;
using System.Threading;
using NVorbis;

namespace Engine;

/// <summary>
/// One recording. It stays packed until it is first played: then a short one is decoded as a whole, and a streamed one by each playback anew.
/// </summary>
sealed class SoundData : IThreadPoolWorkItem
{
    // Where the first page of an Ogg Vorbis file tells its form: after the page's own header comes the packet "\x01vorbis" and a version.
    const int FormEnd = 44, ChannelsAt = 39, RateAt = 40;

    readonly Lock gate = new();
    volatile short[]? samples;
    int asked;

    public SoundData(ReadOnlyMemory<byte> ogg, bool streamed)
    {
        if (ogg.Length < FormEnd || !ogg.Span.Slice(29, 6).SequenceEqual("vorbis"u8))
            throw new InvalidDataException("The sound is no Ogg Vorbis.");

        (Packed, Streamed) = (ogg, streamed);
        (Channels, Rate) = (ogg.Span[ChannelsAt], BitConverter.ToInt32(ogg.Span[RateAt..]));
        if (Channels is not (1 or 2) || Rate is < 8000 or > 96000)
            throw new InvalidDataException($"A sound of {Channels} channels at {Rate} Hz can't be played.");
    }

    public int Rate { get; }
    public int Channels { get; }
    public bool Streamed { get; }
    public ReadOnlyMemory<byte> Packed { get; }

    /// <summary>The mixer's own: when it was last played, counted in playbacks.</summary>
    public long Turn { get; set; }

    /// <summary>Frames of interleaved channels, half as large as what is mixed; null until they are decoded.</summary>
    public short[]? Samples => samples;

    /// <param name="patient">The reader waits for the decoder, in place of handing out silence.</param>
    public SoundReader Read(BankCue cue, int start, bool patient)
    {
        if (Streamed)
            return new StreamedReader(this, start, cue, patient);

        if (!patient && Interlocked.Exchange(ref asked, 1) == 0)
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
        return new MemoryReader(this, start, cue, patient);
    }

    /// <summary>Decodes the samples now, or waits for whoever does.</summary>
    public short[] Unpack()
    {
        lock (gate)
            return samples ??= ReadAll();
    }

    void IThreadPoolWorkItem.Execute() => Unpack();

    public static VorbisReader Decode(ReadOnlyMemory<byte> ogg) =>
        MemoryMarshal.TryGetArray(ogg, out var bytes)
            ? new VorbisReader(new MemoryStream(bytes.Array!, bytes.Offset, bytes.Count, writable: false))
            : throw new ArgumentException("The data must lie in an array.", nameof(ogg));

    /// <summary>The length that a stream states is too short at times, so this reads until nothing comes.</summary>
    short[] ReadAll()
    {
        try
        {
            using var reader = Decode(Packed);
            var part = new float[4096 * Channels];
            var all = new short[Math.Max(reader.TotalSamples, 1024) * Channels];
            var count = 0;
            while (reader.ReadSamples(part, 0, part.Length) is > 0 and var read)
            {
                if (count + read > all.Length)
                    Array.Resize(ref all, (count + read) * 5 / 4);
                for (var i = 0; i < read; i++)
                    all[count++] = (short)Math.Clamp(part[i] * short.MaxValue, short.MinValue, short.MaxValue);
            }

            Array.Resize(ref all, count);
            return all;
        }
        catch (Exception e)
        {
            Log.Error($"A sound can't be decoded: {e.Message}");    // the decoder throws all kinds at damaged data
            return [];
        }
    }
}
