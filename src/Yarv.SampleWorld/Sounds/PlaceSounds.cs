/*
 * Makes two cues, a looping ripple of water and a frog in three takes, from synthesised noise and
 * pops, then levels and encodes them.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using static Yarv.SampleWorld.Props;
using static Yarv.SampleWorld.Synth;

namespace Yarv.SampleWorld;

/// <summary>What is heard near some pieces of scenery.</summary>
static class PlaceSounds
{
    public const string Bank = "PlacementSE";
    public const string Ripples = "ripples";
    public const string Frog = "frog";

    /// <summary>
    /// Seconds of one loop of the water.
    /// </summary>
    const float Round = 4;

    public static IEnumerable<SoundCue> Cues(float level)
    {
        var end = Recording.FramesOf(Round);
        yield return new SoundCue { Name = Ripples, Volume = 0.35f, LoopEnd = end, Variants = [Pack(Surroundings.Closed(Water(), end))] };
        yield return new SoundCue
        {
            Name = Frog,
            Volume = 0.5f,
            Variants = [.. Enumerable.Range(0, 3).Select(take => Pack(Bounce(Pop(180 + take * 30, 320 + take * 40), 2 + take, 0.16f, 0.9f)))],
        };

        // Levelled changes the array it gets, so pass samples that nobody else uses.
        ReadOnlyMemory<byte> Pack(float[] samples) => VorbisFile.Encode(new Recording(samples).Levelled(level));
    }

    static float[] Water()
    {
        var ripples = Scaled(0.35f, Noise(Round + 1, 250, 1400, rise: 0.2f));
        // Remainders scatter the pops without chance: number 6 starts at 1.14 s and glides from
        // 442 Hz to 746 Hz. Only the last start wraps, from 4.75 s to 0.05 s.
        for (var i = 0; i < 26; i++)
            ripples = Mixed(ripples, After(i * 0.19f % (Round + 0.7f), Scaled(0.25f, Pop(420 + i * 67 % 380, 700 + i * 91 % 500))));
        return ripples;
    }
}
