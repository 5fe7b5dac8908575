/*
 * Describes the effects as recipes and not as finished sounds: each Effect pairs one or more cue
 * names with a function that makes the samples for a given take. SoundSheets reads All, calls that
 * function with 0 up to Takes - 1, encodes the results as variants and gives the same variants to
 * each name in the list, which is split at spaces. It works on several effects at once, so a
 * recipe must not change shared state. The takes are levelled afterwards; Scaled therefore sets
 * the balance between layers, and the effect's own volume its loudness in the game.
 */
using System.Collections.Generic;
using static Yarv.SampleWorld.Band;
using static Yarv.SampleWorld.Props;
using static Yarv.SampleWorld.Synth;

namespace Yarv.SampleWorld;

/// <summary>Every sound effect that the game asks for.</summary>
static class SoundEffects
{
    /// <summary>Buttons. They ship with the program, since they are heard before anything is downloaded.</summary>
    public static readonly IReadOnlyList<Effect> Buttons =
    [
        new($"{Cues.Click} SE_CLICK", _ => Tap(84), 0.8f),
        new($"{Cues.Decide} SE_DECIDE", _ => Mixed(Tap(79), Run(Marimba, "C6 G6", 0.06f))),
        new($"{Cues.Cancel} SE_CANCEL", _ => Mixed(Tap(74), Run(Marimba, "G5 C5", 0.06f)), 0.9f),
    ];

    /// <summary>
    /// Recipes that use their argument also set Takes, and those that discard it with "_" don't.
    /// For Line the takes 0, 1 and 2 give pops from 520 to 760, 580 to 820 and 640 to 880, so
    /// repeated lines don't sound alike. After delays a layer within Mixed, as in Unfolding, where
    /// the tap comes 0.12 s after the paper starts.
    /// </summary>
    static readonly Effect[] Screens =
    [
        new(Cues.MessageSent, _ => Mixed(Swing(0.18f, 800, 3000), After(0.08f, Run(Glockenspiel, "E6 B6", 0.07f)))),
        new(Cues.PhoneLights, _ => Run(Glockenspiel, "G6 . G6", 0.07f), 0.8f),
        new(Cues.PhoneRings, _ =>
            Mixed(Bounce(Run(ToyPiano, "E6 G6", 0.05f), 6, 0.1f, 1, 1), After(0.9f, Bounce(Run(ToyPiano, "E6 G6", 0.05f), 6, 0.1f, 1, 1)))),
        new(Cues.Unfolding, take => Mixed(Paper(0.2f, take), After(0.12f, Scaled(0.5f, Tap(72)))), 0.8f, Takes: 3),
        new(Cues.RowSlides, take =>
            Mixed(Swing(0.16f, 1200, 3500, take), After(0.13f, Scaled(0.6f, Tap(81)))), 0.7f, Takes: 2),
        new(Cues.LogoSlides, _ => Mixed(Swing(0.4f, 500, 3500), After(0.35f, Stamp()))),
        new(Cues.LogoFlashes, _ =>
            Mixed(Run(Glockenspiel, "C7 E7 G7 C8", 0.03f), Scaled(0.4f, Noise(0.5f, 4000, 14000, rise: 0.05f)))),
        new(Cues.Line, take => Pop(520 + take * 60, 760 + take * 60), 0.6f, Takes: 3),
        new(Cues.HerPencil, take => Writing(take, 0.025f, 3000, 11000), 0.4f, Takes: 4),
        new(Cues.HisPencil, take => Writing(take, 0.03f, 1800, 7000), 0.4f, Takes: 4),
        new(Cues.CursorPops, _ => Mixed(Pop(420, 900), After(0.06f, Run(Glockenspiel, "C7", 0.1f))), 0.8f),
        new(Cues.Accepted, take => Mixed(Stamp(take), After(0.02f, Scaled(0.4f, Paper(0.12f)))), Takes: 2),
    ];

    /// <summary>
    /// The three coin cues keep to ranges that don't meet: 90 to 92 for Paid, 93 to 95 for CoinHops
    /// and 96 to 98 for CoinCaught. More takes would make them overlap. PointsCount has 13 taps
    /// 0.05 s apart, so the last one starts at 12 * 0.05 = 0.6 s. Go answers the A5 of LastSeconds
    /// an octave higher.
    /// </summary>
    static readonly Effect[] Rewards =
    [
        new(Cues.CoinHops, take => Coin(93 + take), 0.8f, Takes: 3),
        new(Cues.CoinCaught, take => Coin(96 + take), 0.8f, Takes: 3),
        new(Cues.Paid, take => Coin(90 + take), 0.8f, Takes: 3), // also for each coin that is counted
        new(Cues.OneMore, take => Pop(600 + take * 70, 1100 + take * 90), 0.7f, Takes: 3),
        new(Cues.PointsCount, _ => Bounce(Tap(88), 13, 0.05f, 1, 1), 0.7f), // for 0.6 s
        new(Cues.Tick, take => Tap(86, take), 0.6f, Takes: 3),
        new(Cues.Total, _ => Mixed(Stamp(), Run(Marimba, "C5 E5 G5 C6", 0.04f))),
        new($"{Cues.ItemGot} {Cues.Reward}", _ => Run(Glockenspiel, "G6 C7 E7 G7", 0.07f)),
        new(Cues.PointGoal, _ => Run(MusicBox, "C6 E6 G6 C7 . G6 C7", 0.08f)),
        new($"{Cues.Friend} {Cues.Ability}", _ => Run(Glockenspiel, "C6 F6 A6 C7 . F7", 0.08f)),
        new(Cues.Dressed, _ => Mixed(Paper(0.12f), After(0.1f, Scissors()), After(0.18f, Run(Glockenspiel, "E7", 0.1f)))),
        new(Cues.NodeGrows, _ => Mixed(Scaled(0.5f, Swing(0.4f, 600, 3000)), Run(Marimba, "C5 D5 E5 G5 A5 C6", 0.05f))),
        new($"{Cues.LevelUp} {Cues.LimitRises}", _ => Run(ToyPiano, "C5 E5 G5 C6 E6 G6", 0.06f)),
        new(Cues.Collected, _ => Mixed(Scissors(), After(0.1f, Run(Marimba, "G5 C6 E6", 0.06f)))),
        new(Cues.TicketShows, _ => Mixed(Paper(0.25f), After(0.15f, Run(Glockenspiel, "A6 D7", 0.08f)))),
        new(Cues.CardTurns, _ => Mixed(Scaled(0.7f, Paper(0.1f)), After(0.07f, Run(Glockenspiel, "C7 G7", 0.05f)))),
        new(Cues.RecipeShines, _ => Mixed(Scaled(0.4f, Swing(0.7f, 1500, 6000)), Run(MusicBox, "E6 B6 E7", 0.12f))),
        new(Cues.BreaksOut, _ => Light),
        new(Cues.Felled, _ => Light, 0.5f), // softly, as it happens all the time
        new(Cues.BelowTheBest, _ => Run(Marimba, "E5 C5 A4", 0.14f)),
        new(Cues.LastSeconds, _ => Mixed(Tap(79), Run(Marimba, "A5", 0.1f))),
        new(Cues.Go, _ => Mixed(Stamp(), Run(Marimba, "A6", 0.1f), Run(Glockenspiel, "A6", 0.1f))),
    ];

    /// <summary>The capsule machine: a coin, a crank, a ball, and what is in it.</summary>
    static readonly Effect[] Capsules =
    [
        new(Cues.CoinInserted, _ => Mixed(Coin(91), After(0.2f, Tap(67))), 0.6f),
        new(Cues.CrankTurns, _ => Mixed(Coin(91), After(0.25f, Bounce(Tap(62), 8, 0.07f, 1, 1)))),
        new(Cues.DrumTurns, _ => Mixed(Bounce(Tap(70), 9, 0.09f, 1, 0.97f), After(0.04f, Bounce(Tap(75), 8, 0.1f, 1, 0.97f)))),
        new(Cues.BallFalls, _ => Bounce(Tap(72), 6, 0.2f, 0.65f, 0.7f)),
        new(Cues.CapsuleLights, _ => Mixed(Scaled(0.4f, Swing(0.6f, 2000, 7000)), Run(Glockenspiel, "C7 D7 G7", 0.05f))),
        new($"{Cues.CapsuleBreaks} {Cues.Bursts}", take =>
            Mixed(Thump(160, take), Scissors(take), After(0.05f, Scaled(0.5f, Noise(0.3f, 3000, 12000)))), Takes: 2),
        new(Cues.CapsuleLands, _ => Mixed(Thump(110), After(0.14f, Scaled(0.4f, Tap(69))))),
        new(Cues.HeavyCapsuleLands, _ => Mixed(Thump(90), After(0.05f, Run(Glockenspiel, "C6 G6 C7 E7", 0.06f)))),
        new(Cues.CharacterLands, _ => Mixed(Thump(100), After(0.02f, Scaled(0.5f, Paper(0.15f))))),
    ];

    /// <summary>
    /// Shared by BreaksOut and Felled, which differ only in volume. As a property it mixes a new
    /// array at each call, so the work waits until a recipe runs and neither effect holds the
    /// other's samples.
    /// </summary>
    static float[] Light => Mixed(Scaled(0.4f, Swing(0.5f, 1000, 6000)), Run(Glockenspiel, "G6 B6 D7 G7", 0.05f));

    /// <summary>
    /// Variation comes from the take in several ways. In Steps, take % 2 * 2 is worked out from
    /// left to right, so the taps go 52, 54, 52, 54, while the take itself still varies paper and
    /// tap. Dolphin adds a cry with each take, from three to five. Whale changes its glide: 170 to
    /// 260 at first, then 195 to 210.
    /// </summary>
    static readonly Effect[] Moves =
    [
        new(Cues.Steps, take => Mixed(Paper(0.07f, take), Scaled(0.4f, Tap(52 + take % 2 * 2, take))), 0.35f, Takes: 4),
        new(Cues.SoftSteps, take => Scaled(0.5f, Noise(0.06f, 300, 1800, rise: 0.012f, seed: take + 1)), 0.35f, Takes: 4),
        new(Cues.Jump, take =>
            Mixed(Glide(0.16f, 240 + take * 15, 560), Scaled(0.4f, Swing(0.15f, 800, 2500, take))), 0.7f, Takes: 2),
        new(Cues.Leaves, _ => Mixed(Swing(0.45f, 600, 4000), After(0.1f, Run(Glockenspiel, "C7 G6 E6 C6", 0.06f)))),
        new(Cues.BoxLands, take => Mixed(Thump(85, take), After(0.13f, Scaled(0.4f, Thump(110, take)))), 0.8f, Takes: 2),
        new(Cues.BoxOpens, _ => Mixed(Paper(0.25f), Tap(60), After(0.12f, Run(Marimba, "C6 G6", 0.06f)))),
        new(Cues.Trampoline, _ => Mixed(Glide(0.45f, 150, 620, overtone: 0.3f), Thump(90))),
        new(Cues.Wading, _ => Mixed(Swing(0.4f, 3000, 600), Glide(0.35f, 700, 220))),
        new(Cues.Fin, take => Mixed(Swing(0.4f, 350, 1500, take), After(0.12f, Scaled(0.3f, Pop(300 + take * 50, 620)))), 0.6f, Takes: 3),
        new(Cues.Dolphin, take => Series(3 + take, 0.09f, 0.95f, i => Cry(0.08f, 1300 + 130 * i, 2300 + 90 * i, [1, 0.3f, 0.2f])), 0.6f, Takes: 3),
        new(Cues.Fluke, take => Swing(0.8f, 180, 800, take), 0.7f, Takes: 2),
        new(Cues.Whale, take => Cry(1.4f, 170 + take * 25, 260 - take * 50, [1, 0.5f, 0.25f, 0.1f], rise: 0.3f, fall: 0.6f), 0.6f, Takes: 2),
        new(Cues.Drum, take => Mixed(Thump(70, take), After(0.01f, Thump(105, take)), Scaled(0.3f, Tap(48, take))), Takes: 2),
        new(Cues.Reel, _ => Bounce(Tap(80), 14, 0.045f, 1, 0.98f), 0.6f),
        new(Cues.KeyTurns, _ => Mixed(Scissors(), After(0.12f, Tap(65)), After(0.2f, Run(Glockenspiel, "G6 D7", 0.06f)))),
    ];

    /// <summary>Effects on a character, for better, for information and for worse.</summary>
    static readonly Effect[] Signs =
    [
        new(Cues.GoodNews, _ => Run(Vibraphone, "C6 E6 A6", 0.06f)),
        new(Cues.News, _ => Run(Vibraphone, "G6 G6", 0.1f), 0.9f),
        new(Cues.BadNews, _ => Run(Vibraphone, "E5 D#5 C5", 0.08f)),
    ];

    /// <summary>
    /// Joins the groups anew at each call, in the order in which SoundSheets writes them to the
    /// bank. A new group has to be added here, or its cues won't reach that bank. Buttons are
    /// included although they also go into the preset bank.
    /// </summary>
    public static IEnumerable<Effect> All => [.. Buttons, .. Screens, .. Rewards, .. Capsules, .. Moves, .. FightSounds.All, .. Signs];

    /// <summary>Scratches of a pencil, for as long as the longest line takes. Whoever has written less stops it.</summary>
    static float[] Writing(int take, float seconds, float from, float to) =>
        Series(50, 0.1f, 1, i => Scaled(0.7f, Noise(seconds, from, to, rise: seconds / 4, seed: take * 50 + i + 1)));
}
