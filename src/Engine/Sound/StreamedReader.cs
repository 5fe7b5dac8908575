using System;
using System.Threading;
using NVorbis;

namespace Engine;

/// <summary>
/// Decodes a long sound on workers, some tenths of a second ahead of its playback. At the loop's end a second decoder takes over that has
/// run up to the loop's start meanwhile: the decoder can't jump to an exact frame.
/// </summary>
/// <param name="patient">A reader that finds nothing decoded does the work itself, in place of handing out silence.</param>
sealed class StreamedReader(SoundData data, int start, BankCue cue, bool patient) : SoundReader, IThreadPoolWorkItem
{
    const int Capacity = 1 << 15;
    const int Chunk = 1 << 11;

    readonly float[] ring = new float[Capacity * 2];
    readonly float[] chunk = new float[Chunk * data.Channels];

    long decoded, played;       // in frames; each is written by one thread only
    volatile bool ended;
    int working;

    VorbisReader? current, next;
    int position, nextPosition;

    public override long Played => played;

    public override int Read(Span<float> stereo)
    {
        var frames = stereo.Length / 2;
        var done = 0;
        while (true)
        {
            var atEnd = ended;  // before the count: what was decoded last still plays
            var count = (int)Math.Min(frames - done, Volatile.Read(ref decoded) - played);
            Take(stereo.Slice(done * 2, count * 2));
            done += count;
            if (done == frames || atEnd)
                break;

            if (!patient)
            {
                stereo[(done * 2)..].Clear();
                done = frames;
                break;
            }

            Fill();
        }

        if (!patient && !ended && Volatile.Read(ref decoded) - played < Capacity / 2 && Interlocked.Exchange(ref working, 1) == 0)
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);

        return done;
    }

    void Take(Span<float> stereo)
    {
        var first = (int)(played % Capacity) * 2;
        var untilWrap = Math.Min(stereo.Length, ring.Length - first);
        ring.AsSpan(first, untilWrap).CopyTo(stereo);
        ring.AsSpan(0, stereo.Length - untilWrap).CopyTo(stereo[untilWrap..]);
        Volatile.Write(ref played, played + stereo.Length / 2);
    }

    void IThreadPoolWorkItem.Execute()
    {
        Fill();
        Volatile.Write(ref working, 0);
    }

    void Fill()
    {
        try
        {
            if (current == null)
            {
                current = SoundData.Decode(data.Packed);
                Skip(current, ref position, start);
            }

            while (!ended && decoded - Volatile.Read(ref played) <= Capacity - Chunk)
                DecodeChunk();

            // A second of sound each time: the loop's start is reached long before its end.
            if (cue.Loops && !ended)
                RunUp(Math.Min(cue.LoopStart, nextPosition + data.Rate));
        }
        catch (Exception)
        {
            ended = true;   // the decoder throws all kinds at damaged data: the sound ends here
        }
    }

    void DecodeChunk()
    {
        var wanted = cue.Loops ? Math.Min(Chunk, cue.LoopEnd - position) : Chunk;
        var read = wanted > 0 ? current!.ReadSamples(chunk, 0, wanted * data.Channels) / data.Channels : 0;
        if (read > 0)
        {
            Put(read);
            position += read;
        }
        else if (cue.Loops && position > cue.LoopStart)
        {
            RunUp(cue.LoopStart);
            (current, position) = (next, nextPosition);
            (next, nextPosition) = (null, 0);
        }
        else
            ended = true;
    }

    void Put(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            var at = (int)((decoded + i) % Capacity) * 2;
            ring[at] = chunk[i * data.Channels];
            ring[at + 1] = chunk[i * data.Channels + data.Channels - 1];
        }

        Volatile.Write(ref decoded, decoded + frames);
    }

    void RunUp(int target)
    {
        next ??= SoundData.Decode(data.Packed);
        Skip(next, ref nextPosition, target);
    }

    void Skip(VorbisReader reader, ref int at, int target)
    {
        while (at < target)
        {
            var read = reader.ReadSamples(chunk, 0, Math.Min(Chunk, target - at) * data.Channels) / data.Channels;
            if (read == 0)
                break;

            at += read;
        }
    }
}
