using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>One entry of a <see cref="SoundBank"/>: what plays under a name, and how.</summary>
public sealed class SoundCue
{
    public required string Name { get; init; }

    /// <summary>The fader it hangs on, see <see cref="Sound.SetCategory"/>.</summary>
    public string Category { get; init; } = "se";

    public float Volume { get; init; } = 1;

    /// <summary>First frame of the part that repeats.</summary>
    public int LoopStart { get; init; }

    /// <summary>The frame that sounds like <see cref="LoopStart"/>; 0 for a cue that ends.</summary>
    public int LoopEnd { get; init; }

    /// <summary>Decoded while it plays, for music; others are decoded when they are first played.</summary>
    public bool Streamed { get; init; }

    /// <summary>Ogg Vorbis data; each playback takes one at random, and none twice in a row.</summary>
    public required IReadOnlyList<ReadOnlyMemory<byte>> Variants { get; init; }
}
