using System;

namespace Engine;

/// <summary>Hands out the frames of one playback in order, in stereo, round its loop.</summary>
abstract class SoundReader
{
    /// <summary>Frames handed out so far, without the silence of a stream that wasn't ready.</summary>
    public abstract long Played { get; }

    /// <summary>Fills <paramref name="stereo"/> from its begin. Fewer frames than asked for: the sound is over.</summary>
    public abstract int Read(Span<float> stereo);
}
