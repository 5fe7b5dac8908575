/*
 * Synthesises the cries of monsters and ties them to the game's line numbers. Of finds the voice
 * for a model, and Speak makes one cue for each of a voice's five lines, with several takes of
 * each. Call shapes the single cry by voice, and Speak varies its pitch, fall and length or
 * strings several together. Lines and Speak share the line constants, so a line added to one is
 * needed in the other as well.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using static Yarv.SampleWorld.Props;
using static Yarv.SampleWorld.Synth;

namespace Yarv.SampleWorld;

/// <summary>What monsters cry when they are hurt, when they fall and when a great one enters. Those of one material share a voice.</summary>
static class MonsterVoices
{
    // The numbers follow those of the pupils' voices.
    public const int Tin = 11;
    /// <summary>
    /// One gliding tone, with no noise or stroke mixed in.
    /// </summary>
    public const int Rubber = 12;
    /// <summary>
    /// Its noise lasts as long as the cry.
    /// </summary>
    public const int Paper = 13;
    /// <summary>
    /// A chain of short rising glides, one each 0.035 s: a cry of 0.26 s has seven. One shorter
    /// than 0.035 s would be empty.
    /// </summary>
    public const int Ink = 14;
    /// <summary>
    /// Also the fallback, both in Of for an unknown model and in Call for a number without a case.
    /// </summary>
    public const int Box = 15;
    /// <summary>
    /// Stretches each cry by 1.8, so 0.15 s becomes 0.27 s and the cries of Falls overlap.
    /// </summary>
    public const int King = 16;

    // Their lines.
    const int Hurt = 1;
    const int BadlyHurt = 2;
    const int Falls = 3;
    const int BreaksDown = 4;
    const int Rages = 5;

    /// <summary>
    /// Takes count from 0, and each is pitched a little higher than the one before.
    /// </summary>
    const int Takes = 3;

    public static readonly IReadOnlyList<int> All = [Tin, Rubber, Paper, Ink, Box, King];

    /// <summary>Who isn't played says these in place of the pupils' lines.</summary>
    public static IEnumerable<VoiceData> Lines =>
    [
        .. Enumerable.Range(77, 4).Select(line => new VoiceData { PlayableId = line, NonPlayableId = Hurt }),
        .. Enumerable.Range(81, 2).Select(line => new VoiceData { PlayableId = line, NonPlayableId = BadlyHurt }),
        new VoiceData { PlayableId = 104, NonPlayableId = BreaksDown },
        new VoiceData { PlayableId = 105, NonPlayableId = Falls },
        new VoiceData { PlayableId = 219, NonPlayableId = Rages },
    ];

    /// <param name="monster">Its model.</param>
    public static int Of(int monster) => MonsterKind.Find(monster)?.Voice ?? Box;

    /// <summary>
    /// Runs lazily: a cue is synthesised when the caller reaches it, and again on a second pass.
    /// </summary>
    public static IEnumerable<SoundCue> Speak(int voice, float level)
    {
        // For Tin, the first take glides from 1700 Hz to 1275 Hz.
        yield return Line(Hurt, 0.45f, take => Call(voice, 1 + take * 0.09f, 0.75f, 0.14f));
        yield return Line(BadlyHurt, 0.55f, take => Call(voice, 1.15f + take * 0.08f, 0.55f, 0.26f));
        // Three cries, each at 0.8 of the last one's pitch, with levels 1, 0.8 and 0.6.
        yield return Line(Falls, 0.65f, take => Series(3, 0.13f, 1.05f, i => Scaled(1 - 0.2f * i, Call(voice, (1.1f + take * 0.07f) * MathF.Pow(0.8f, i), 0.7f, 0.15f))));
        // Only the long cry changes with the take; the six short ones below it stay the same.
        yield return Line(BreaksDown, 0.9f, take => Mixed(
            Call(voice, 0.9f + take * 0.06f, 0.4f, 0.8f), Series(6, 0.13f, 1, i => Scaled(0.6f, Call(voice, 1 - 0.08f * i, 0.8f, 0.12f)))));
        // A fall above 1 makes the cry end higher than it began.
        yield return Line(Rages, 0.9f, take => Mixed(Call(voice, 0.75f + take * 0.05f, 1.5f, 0.9f), Scaled(0.6f, Call(voice, 0.5f, 1.4f, 0.9f))));

        SoundCue Line(int line, float volume, Func<int, float[]> make) => new()
        {
            Name = VoiceName.GetGeneralVoice(voice, line),
            Category = "voice",
            Volume = volume,
            Variants = [.. Enumerable.Range(0, Takes).Select(take => Voices.Record(make(take), level))],
        };
    }

    /// <param name="high">Factor to the voice's pitch.</param>
    /// <param name="fall">By this factor it ends lower.</param>
    static float[] Call(int voice, float high, float fall, float seconds) => voice switch
    {
        Tin => Mixed(
            Glide(seconds, 1700 * high, 1700 * high * fall, overtone: 0.2f, rise: 0.01f),
            Scaled(0.4f, Struck(2900 * high, (1, 0.6f, 0.2f), (1.51f, 0.4f, 0.15f)))),
        Rubber => Glide(seconds, 820 * high, 820 * high * fall, bend: 1.6f, overtone: 0.9f, rise: 0.03f),
        Paper => Mixed( // a comb with a sheet of paper over it
            Cry(seconds, 360 * high, 360 * high * fall, [0.4f, 0.6f, 0.9f, 1, 0.8f, 0.7f, 0.5f, 0.4f]), Scaled(0.3f, Noise(seconds, 2500, 8000, rise: 0.02f))),
        Ink => Series((int)(seconds / 0.035f), 0.035f, 1, i => Glide(0.04f, 190 * high * MathF.Pow(fall, i * 0.035f / seconds), 340 * high, overtone: 0.6f)),
        King => Cry(seconds * 1.8f, 88 * high, 88 * high * fall, [1, 0.9f, 0.9f, 0.8f, 0.6f, 0.5f, 0.3f], rise: 0.05f, fall: 0.12f),
        _ => Mixed(Cry(seconds, 165 * high, 165 * high * fall, [1, 0.7f, 0.8f, 0.3f, 0.2f]), Scaled(0.6f, Thump(120 * high))),
    };
}
