using System;

namespace Engine;

/// <summary>Reads a sound that is decoded already.</summary>
sealed class MemoryReader(SoundData data, int start, BankCue cue) : SoundReader
{
    readonly int end = Math.Min(cue.Loops ? cue.LoopEnd : int.MaxValue, data.Samples.Length / data.Channels);
    int position = start;
    long played;

    public override long Played => played;

    public override int Read(Span<float> stereo)
    {
        var frames = stereo.Length / 2;
        var done = 0;
        while (done < frames)
        {
            if (position >= end)
            {
                if (!cue.Loops || end <= cue.LoopStart)
                    break;

                position = cue.LoopStart;
            }

            var count = Math.Min(frames - done, end - position);
            Copy(position, stereo.Slice(done * 2, count * 2));
            position += count;
            done += count;
        }

        played += done;
        return done;
    }

    void Copy(int from, Span<float> stereo)
    {
        const float unit = 1f / short.MaxValue;
        if (data.Channels == 2)
        {
            var both = data.Samples.AsSpan(from * 2, stereo.Length);
            for (var i = 0; i < both.Length; i++)
                stereo[i] = both[i] * unit;
            return;
        }

        var mono = data.Samples.AsSpan(from, stereo.Length / 2);
        for (var i = 0; i < mono.Length; i++)
            stereo[2 * i] = stereo[2 * i + 1] = mono[i] * unit;
    }
}
