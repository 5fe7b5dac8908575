using System.Collections.Generic;

namespace Engine;

/// <summary>A cue whose sounds are ready to play.</summary>
sealed record BankCue(string Category, float Volume, int LoopStart, int LoopEnd, IReadOnlyList<SoundData> Variants)
{
    public bool Loops => LoopEnd > LoopStart;

    /// <summary>The frame that sounds at a time counted from the begin, also after many rounds.</summary>
    public long Wrap(long frame) =>
        Loops && frame >= LoopEnd ? LoopStart + (frame - LoopStart) % (LoopEnd - LoopStart) : frame;
}
