/*
 * Copies frames from decoded samples into a stereo float buffer, in runs that each end at the
 * buffer's end, the loop's end or the recording's end. Copy scales each run and doubles mono into
 * both channels.
 */
using System;

namespace Engine;

/// <summary>Reads a sound that is decoded as a whole, from when that has been done.</summary>
/// <param name="patient">Decodes the sound itself if need be, in place of handing out silence.</param>
sealed class MemoryReader(SoundData data, int start, BankCue cue, bool patient) : SoundReader
{
    /// <summary>
    /// Jumps back at a loop, whereas played only grows and Playback wraps it.
    /// </summary>
    int position = start;
    long played;

    public override long Played => played;

    public override int Read(Span<float> stereo)
    {
        if ((patient ? data.Unpack() : data.Samples) is not { } samples)
        {
            // Silence counts as a full read, so Playback doesn't take the sound as over; position
            // stays, so no beginning is lost.
            stereo.Clear();
            return stereo.Length / 2;
        }

        var frames = stereo.Length / 2;
        var end = Math.Min(cue.Loops ? cue.LoopEnd : int.MaxValue, samples.Length / data.Channels);
        var done = 0;
        while (done < frames)
        {
            if (position >= end)
            {
                // An empty loop must end here, or the outer loop would never advance.
                if (!cue.Loops || end <= cue.LoopStart)
                    break;

                position = cue.LoopStart;
            }

            var count = Math.Min(frames - done, end - position);
            Copy(samples, position, stereo.Slice(done * 2, count * 2));
            position += count;
            done += count;
        }

        played += done;
        return done;
    }

    void Copy(short[] samples, int from, Span<float> stereo)
    {
        const float unit = 1f / short.MaxValue;
        if (data.Channels == 2)
        {
            var both = samples.AsSpan(from * 2, stereo.Length);
            for (var i = 0; i < both.Length; i++)
                stereo[i] = both[i] * unit;
            return;
        }

        var mono = samples.AsSpan(from, stereo.Length / 2);
        for (var i = 0; i < mono.Length; i++)
            stereo[2 * i] = stereo[2 * i + 1] = mono[i] * unit;
    }
}
