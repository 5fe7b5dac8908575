/*
 * Lists the sounds of a fight as Effects, each a cue name with a function that makes one take when
 * it is called. The four arrays sort them by use, and All joins these for whoever loads them. The
 * take number shifts pitches and seeds a little, so that a sound heard often does not repeat
 * exactly; Takes says how many such variants there are. The sounds are layered from the tools of
 * Synth and Props, with Scaled setting each layer's share, and from short runs on instruments of
 * Band.
 */
using System.Collections.Generic;
using static Yarv.SampleWorld.Band;
using static Yarv.SampleWorld.Props;
using static Yarv.SampleWorld.Synth;

namespace Yarv.SampleWorld;

/// <summary>
/// What is heard in a fight. By ear one has to tell apart what one does, what one suffers and what is about to come: blows are dull and short,
/// being hit is a falling tone, and the warnings before monsters strike are the longest and loudest.
/// </summary>
static class FightSounds
{
    /// <summary>
    /// The number after the recipe is the loudness, from 0.6 for the swing, which is heard even
    /// when nothing is hit, to 1.4 for the slap. In a magic hit an even take plays B5 and F#6 and
    /// an odd one C#6 and G#6, while the thump rises by 12 with each take, so all four differ.
    /// Ended cuts it at 0.2 seconds, because MusicBox would ring on for about two. In a cut the
    /// glide starts at 240, 260, 280 or 300 for takes 0 to 3 and falls to 120.
    /// </summary>
    static readonly Effect[] Blows =
    [
        new(Cues.Swing, take => Swing(0.17f, 700, 2400, take), 0.6f, Takes: 4),
        new(Cues.Cut, take => Mixed(
            Snap(take), Scaled(0.9f, Noise(0.09f, 900, 7000, seed: take + 1)), Scaled(0.65f, Glide(0.14f, 240 + take * 20, 120, bend: 2))), 1.15f, Takes: 4),
        new(Cues.Blow, take => Mixed(Thump(105, take), Scaled(0.7f, Noise(0.05f, 500, 3500, seed: take + 3))), 1.2f, Takes: 4),
        new(Cues.ArrowSticks, take => Mixed(
            Struck(430 + take * 25, (1, 1, 0.12f), (2.6f, 0.5f, 0.06f)), Scaled(0.8f, Bounce(Noise(0.03f, 900, 6000, seed: take + 1), 3, 0.028f, 1, 0.6f))), 0.9f, Takes: 3),
        new(Cues.MagicHits, take => Mixed(
            Scaled(0.7f, Run(MusicBox, take % 2 == 0 ? "B5 F#6" : "C#6 G#6", 0.03f)), Thump(150 + take * 12, take)).Ended(0.2f), 0.8f, Takes: 4),
        new(Cues.Slap, take => Mixed(
            Thump(72, take), Scaled(0.8f, Glide(0.3f, 150, 48, bend: 2, overtone: 0.4f)), Scaled(0.7f, Noise(0.12f, 300, 3000, seed: take + 5))), 1.4f, Takes: 2),
        new(Cues.Guarded, take => Mixed(Tap(65, take), Struck(620, (1, 0.7f, 0.3f), (2.7f, 0.4f, 0.2f))), 0.9f, Takes: 2),
        new(Cues.Hurts, _ => Mixed(Thump(80), Run(Glockenspiel, "E7 B7", 0.04f))),
        new(Cues.PlayerHit, take => Mixed( // you are hit: the card of which you are made buckles
            Struck(215 + take * 12, (1, 1, 0.4f), (1.59f, 0.7f, 0.3f), (2.14f, 0.5f, 0.25f)), Glide(0.3f, 900, 190, bend: 2, overtone: 0.5f)), 1.3f, Takes: 3),
        new(Cues.ArmourBreaks, _ =>
            Mixed(Thump(70), Scaled(0.8f, Noise(0.4f, 900, 7000)), After(0.05f, Bounce(Tap(76), 5, 0.06f, 1.2f)))),
        new(Cues.Breaking, take => Mixed(Thump(90, take), Scaled(0.7f, Paper(0.3f, take))), Takes: 2),
        new("SE_skill_samidaregiri", _ => // a rain of cuts
            Bounce(Mixed(Swing(0.1f, 1200, 4000), After(0.05f, Scissors())), 9, 0.085f, 0.97f, 1)),
    ];

    /// <summary>
    /// All of these stay below full volume, since shots come in numbers and must not cover the
    /// warnings. Most have three or four takes for the same reason; a staple has two.
    /// </summary>
    static readonly Effect[] Shots =
    [
        new(Cues.Bowstring, take => Mixed(Plucked(175 + take * 12, 0.16f, 0.5f), After(0.01f, Scaled(0.6f, Swing(0.12f, 1500, 4500, take)))), 0.6f, Takes: 3),
        new(Cues.Wand, take => Mixed(
            Glide(0.1f, 330 + take * 30, 820 + take * 40, overtone: 0.2f), Scaled(0.5f, Swing(0.12f, 1800, 5200, take))), 0.5f, Takes: 4),
        new(Cues.Staple, take => Mixed(Tap(70, take), After(0.03f, Scaled(0.7f, Snap(take)))), 0.6f, Takes: 2),
        new(Cues.Splash, take => Mixed(
            Rush(0.22f, 1800, 400, 6000, 1800, rise: 0.01f, seed: take + 61), After(0.03f, Bounce(Pop(360 + take * 40, 720), 4, 0.04f, 1.1f, 0.7f))), 0.8f, Takes: 3),
        new(Cues.Toss, take => Mixed(Scaled(0.6f, Paper(0.16f, take)), Glide(0.13f, 420 + take * 30, 170, overtone: 0.2f)), 0.7f, Takes: 3),
        new(Cues.Patter, take => Mixed(Scaled(0.7f, Tap(57, take)), Scaled(0.6f, Paper(0.08f, take))), 0.5f, Takes: 3),
    ];

    /// <summary>
    /// None sets a Volume, so all play at 1. In most, Series repeats a short sound whose share
    /// grows with i: the rattle goes from 0.5 to 1 over six strokes, and the stretch climbs by 1.13
    /// a pluck, from 150 to about 353. Crackle does not swell so: i * 7 % 4 runs 0, 3, 2, 1, giving
    /// 0.3, 1.05, 0.8 and 0.55 in turn. Where a seed has take times a number, that number is at
    /// least the count of grains: peel uses 1 to 15 for take 0 and 21 to 35 for take 1, so takes
    /// share no noise.
    /// </summary>
    static readonly Effect[] Warnings =
    [
        new(Cues.Rattle, take => Series(6, 0.062f, 0.95f, i =>
            Scaled(0.5f + 0.1f * i, Struck(2350 + take * 110 + 90 * i, (1, 0.7f, 0.16f), (1.51f, 0.5f, 0.12f), (0.37f, 0.6f, 0.1f)))), Takes: 2),
        new(Cues.Bristles, take => Mixed(
            Rush(0.42f, 350, 900, 1400, 4200, rise: 0.3f, seed: take + 71), Series(5, 0.08f, 0.9f, i => Scaled(0.4f + 0.1f * i, Pop(230 + 30 * i, 520 + 50 * i)))), Takes: 2),
        new(Cues.Squeak, take => Mixed(
            Glide(0.46f, 330 + take * 25, 1050, bend: 0.6f, overtone: 0.7f, rise: 0.34f), Series(4, 0.11f, 0.95f, i => Scaled(0.5f, Pop(260, 160 + 20 * i)))), Takes: 2),
        new(Cues.Stretch, take => Series(8, 0.052f, 0.96f, i =>
            Scaled(0.5f + 0.07f * i, Plucked((150 + take * 10) * float.Pow(1.13f, i), 0.12f, 0.2f))), Takes: 2),
        new(Cues.Peel, take => Series(15, 0.042f, 0.97f, i =>
            Scaled(0.4f + 0.04f * i, Noise(0.035f, 700 + 90 * i, 3500 + 250 * i, seed: take * 20 + i + 1))), Takes: 2),
        new(Cues.Fold, take => Series(4, 0.1f, 0.92f, i =>
            Scaled(0.6f + 0.13f * i, Mixed(Paper(0.09f, take + i), Scaled(0.8f, Tap(64 + 4 * i, take))))), Takes: 2),
        new(Cues.Unroll, take => Series(52, 0.0155f, 0.992f, i =>
            Scaled(0.4f + 0.012f * i, Mixed(Noise(0.016f, 900 + 22 * i, 5000 + 60 * i, seed: take * 60 + i + 1), Scaled(0.5f, Glide(0.014f, 420 + 9 * i, 260))))), Takes: 2),
        new(Cues.Gurgle, take => Series(7, 0.075f, 0.94f, i =>
            Scaled(0.6f + 0.07f * i, Glide(0.11f, 120 + take * 12 + 18 * i, 300 + 45 * i, overtone: 0.5f, rise: 0.02f))), Takes: 2),
        new(Cues.Crank, take => Series(11, 0.052f, 0.95f, i =>
            Scaled(0.5f + 0.05f * i, Mixed(Tap(60 + i, take), Noise(0.014f, 1500, 6500, seed: i + 1)))), Takes: 2),
        new(Cues.Rub, take => Series(3, 0.125f, 0.9f, i =>
            Scaled(0.7f + 0.15f * i, Mixed(Glide(0.1f, 520 + take * 30 + 90 * i, 700 + 130 * i, overtone: 0.6f, rise: 0.05f),
                Scaled(0.6f, Rush(0.11f, 700, 1100, 2400, 3600, rise: 0.05f, seed: take + i + 81))))), Takes: 2),
        new(Cues.Creak, take => Series(9, 0.06f, 0.96f, i =>
            Scaled(0.5f + 0.06f * i, Mixed(Plucked(82 + take * 6 + 7 * i, 0.1f, 0.5f), Noise(0.03f, 400, 2600, seed: take + i + 1)))), Takes: 2),
        new(Cues.Crackle, take => Mixed(
            Rush(0.6f, 200, 500, 900, 2600, rise: 0.45f, seed: take + 91),
            Series(12, 0.05f, 0.98f, i => Scaled(0.3f + 0.25f * (i * 7 % 4), Noise(0.012f, 1200, 8000, seed: take * 12 + i + 1)))), Takes: 2),
        new(Cues.Gathering, _ => Mixed(Scaled(0.5f, Swing(0.9f, 400, 4000)), Glide(0.9f, 180, 720, overtone: 0.2f, rise: 0.5f))),
        new(Cues.Roar, _ => Mixed(
            Held(74, 0.9f, [1, 0.9f, 0.9f, 0.8f, 0.8f, 0.7f, 0.7f, 0.6f, 0.6f, 0.5f, 0.4f, 0.4f, 0.3f, 0.3f], rise: 0.12f, fall: 0.5f, vibrato: 0.06f, breath: 1.5f, voices: 3),
            Scaled(6, Rush(1.3f, 300, 160, 2600, 700, rise: 0.15f, seed: 97)))),
    ];

    /// <summary>
    /// Each has a single take, as these are signals to be known again. Noticed gives Run a fourth
    /// number, the length of its notes: Brass is made with Held and needs one, while Harp and
    /// MusicBox die away by themselves.
    /// </summary>
    static readonly Effect[] Others =
    [
        new(Cues.Vanishes, _ => Mixed(Pop(700, 180), Scaled(0.7f, Paper(0.3f))), 0.9f),
        new(Cues.EnemyUnfolds, _ => Mixed(Paper(0.3f), After(0.15f, Glide(0.25f, 160, 420, overtone: 0.3f)))),
        new(Cues.Noticed, _ => Run(Brass, "E5 B5", 0.07f, 0.12f)),
        new(Cues.Healed, _ => Run(Harp, "C5 E5 G5 B5 C6 E6", 0.05f)),
        new(Cues.CircleAppears, _ => Mixed(Scaled(0.5f, Swing(0.8f, 800, 3500)), Run(MusicBox, "A5 E6 A6", 0.15f))),
    ];

    /// <summary>
    /// Joined anew at each call, though the Effects in it stay the same objects. An array added to
    /// this class is not heard of outside until it is named here.
    /// </summary>
    public static IEnumerable<Effect> All => [.. Blows, .. Shots, .. Warnings, .. Others];
}
