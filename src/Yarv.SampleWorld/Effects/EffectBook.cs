using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>
/// The effects that the game plays by itself. Those of people stand on their feet or in their middle, as the game places them.
/// </summary>
public static class EffectBook
{
    public const int SlashDown = 4001;
    public const int SlashUp = 4002;
    public const int GreatSlash = 4003;

    /// <summary>A great ball bursts, or is opened at last.</summary>
    public const int Finale = 4004;
    public const int Shower = 4005;

    /// <summary>About monsters, for as long as they burn or are shielded.</summary>
    public const int Glow = 4006;
    public const int Barrier = 4007;

    // What comes with pieces of equipment.
    public const int Leaves = 4008;
    public const int Scraps = 4009;
    public const int Wake = 4010;
    public const int Gust = 4011;
    public const int Praise = 4012;

    /// <summary>The postman's chest while one may sign there, and what his own seal leaves.</summary>
    public const int SealHere = 4013;
    public const int Sealed = 4014;

    /// <summary>Where a shot sets out.</summary>
    public const int Release = 4020;

    /// <summary>What a unit of the field measures where units of the interface's camera are meant.</summary>
    const float OnScreen = PaperSprites.Tile / 512;

    /// <summary>The same where the effect hangs on a canvas.</summary>
    const float OnCanvas = PaperSprites.Tile;

    static readonly SKColor[] Festive = [Yuzu, Coral, Sky, Leaf];
    static readonly SKColor[] Elements = [Coral, Sky, Leaf, Yuzu, Violet];
    static readonly string[] ElementPictures = ["effect/flame", "effect/drop", "effect/leaf", "effect/star", "effect/shade"];

    /// <summary>From the lowest emblem to the highest.</summary>
    static readonly SKColor[] Tiers = [Wood, Kraft, Steel, Silver, Leaf, Sky, Violet, Coral, Gold];

    static readonly Dictionary<string, Func<EffectBuilder, EffectBuilder>> Effects = new()
    {
        // moving
        ["2"] = e => e.Dust(2, 0.4f).Size(0.7f),
        ["11"] = e => e.Dust(7, 0.9f),
        ["12"] = e => e.Dust(9, 1.4f),
        ["234"] = e => e.Dust(8, 1.1f).Sparks("effect/bit", 4, 0.6f).In(Card).At(0, 0.2f),

        // coming and going
        ["42"] = e => e.Ring(1.3f).In(Violet).At(0, 1).Puff("effect/puff", 8, 1).At(0, 0.9f).Confetti(12, 1.2f, Festive).At(0, 1),
        ["10"] = e => e.Puff("effect/puff", 9, 1).Sparks("effect/star", 6, 1.1f).Strokes(8, 1.2f).In(Yuzu),
        ["52"] = e => e.Stripes(12, 0.8f, 2.4f).In(Sky).Ring(1.3f).In(Sky).At(0, 1.2f).Rise("effect/star", 6, 0.8f, 2),
        ["53"] = e => e.Stripes(12, 0.8f, 2.4f).In(Yuzu).Puff("effect/puff", 7, 0.9f).At(0, 1.2f),
        ["3000"] = e => e.Mark("effect/puff", 1.2f).Size(1.5f).Again(1.2f).Mark("emotion/silence", 1.2f).Again(1.2f),

        // hits
        ["3"] = e => e.Strokes(7, 0.9f).In(White).Sparks("effect/bit", 5, 0.8f).In(Paper).Burst(),
        ["213"] = e => e.Ring(0.8f).In(Steel).Strokes(5, 0.8f).In(Sky).Sparks("effect/spark", 4, 0.7f),
        ["1046"] = e => e.Rays(1.6f, 0.3f).In(Coral).Strokes(12, 1.5f).In(Yuzu).Sparks("effect/star", 8, 1.3f).Burst().Size(1.7f),

        // skills
        ["616"] = e => e.Gather("effect/star", 4, 1.6f).Stream(14),
        ["793"] = e => e.Steady(PaperPieces.Hoop, 1).Size(1.8f),
        ["617"] = e => e.Ring(2).In(Yuzu).Strokes(14, 1.8f).In(White).Burst().Size(1.6f),
        ["670"] = e => e.Ring(0.9f).In(Steel).Shards(4, 0.7f).In(Steel).Burst("effect/spark").Size(1.8f),
        ["618"] = e => e.Ring(1.7f).In(Sky).Shards(14, 1.5f).In(Steel).Strokes(10, 1.5f).In(White).Burst().Size(1.5f),

        // blows
        [$"{SlashDown}"] = e => e.Sweep("effect/slash", 25, -110),
        [$"{SlashUp}"] = e => e.Sweep("effect/slash", -85, 110),
        [$"{GreatSlash}"] = e => e.Sweep("effect/slash_final", 30, -120).Size(1.5f),

        // the end of a festival
        [$"{Finale}"] = e => e.Rays(4, 0.6f).In(Yuzu.Light).Ring(5).In(Coral).Ring(3.6f).In(Yuzu).After(0.1f).Confetti(40, 6, Festive).Burst().Size(3),
        [$"{Shower}"] = e => e.Confetti(46, 5, Festive).Confetti(30, 4, Festive).After(0.5f).Confetti(30, 5, Festive).After(1.1f).Rays(3, 1.2f).In(Yuzu.Light),
        [$"{Glow}"] = e => e.Rise("effect/flame", 3, 0.6f, 1.2f).Stream(5).At(0, -0.4f),
        [$"{Barrier}"] = e => e.Steady(PaperPieces.Hoop, 0.8f).Size(1.3f).In(Sky).Again(1).Sparks("effect/spark", 3, 0.9f).Stream(3),

        [$"{SealHere}"] = e => e.Rays(1.3f, 4).In(Yuzu.Light).Mark("effect/seal_here", 4),
        [$"{Sealed}"] = e => e.Mark("effect/sealed", 0.9f).Size(2.6f).Dust(8, 1.4f),

        [$"{Release}"] = e => e.Strokes(5, 0.5f).In(White).Sparks("effect/spark", 2, 0.5f).Burst(),

        // equipment
        [$"{Leaves}"] = e => e.Rise("effect/leaf", 1, 0.5f, -0.9f).Stream(0.8f).Size(0.5f),
        [$"{Scraps}"] = e => e.Shards(6, 1).In(Kraft),
        [$"{Wake}"] = e => e.Dust(3, 0.5f).Stream(9).Size(0.6f),
        [$"{Gust}"] = e => e.Stripes(7, 0.6f, -1.6f).In(Sky.Light).Size(0.5f),
        [$"{Praise}"] = e => e.Sparks("effect/star", 3, 0.9f).At(0, 1),

        // state
        ["1001"] = e => e.Rise("effect/plus", 9, 0.8f, 2.2f).Stripes(6, 0.8f, 2).In(Leaf.Light),
        ["1002"] = e => e.Steady(PictureBook.Get("effect/plus"), 1).In(Leaf.Light).Size(2.2f),
        ["1003"] = e => e.Steady(PictureBook.Get("effect/drop"), 1).In(Sky.Light).Size(2.2f),
        ["1004"] = e => e.Rise("effect/drop", 9, 0.8f, 2.2f).Stripes(6, 0.8f, 2).In(Sky.Light),
        ["1010"] = e => e.Rise("effect/smoke", 3, 0.7f, 1.6f).Stream(5).Rise("effect/shade", 3, 0.7f, 1.8f).Stream(3),
        ["1011"] = e => e.Rays(2.2f, 0.8f).In(Yuzu.Light).At(0, 1.3f).Stripes(14, 0.9f, 3).In(Yuzu).Confetti(20, 1.6f, Festive).At(0, 1.3f),
        ["1038"] = e => e.Stripes(12, 0.8f, 2.4f).In(Yuzu).Rise("effect/star", 6, 0.7f, 2.2f),
        ["1039"] = e => e.Stripes(12, 0.8f, -2.4f).In(Violet).At(0, 2.6f).Rise("effect/shade", 5, 0.7f, -1.8f).At(0, 2.6f),
        ["652"] = e => e.Stripes(10, 0.9f, -2).In(Sky).At(0, 2.2f).Rise("emotion/sweat", 3, 0.7f, -1).At(0, 2.2f),
        ["1008"] = e => e.Rise("effect/flame", 4, 0.9f, 1.8f).Stream(9).Mark("emotion/anger", 1).Again(1).At(0.6f, 2.4f),
        ["2001"] = e => e.Rise("effect/shade", 3, 0.8f, 1.4f).Stream(3),
        ["2003"] = e => e.Rise("effect/plus", 2, 0.8f, 1.6f).Stream(2),
        ["2004"] = e => e.Rise("effect/drop", 2, 0.7f, -1.2f).Stream(3).At(0, 1.4f),
        ["2002"] = e => e.Carousel("effect/star", 4, 0.7f, 1.6f).Again(1.6f),
        ["2005"] = e => e.Carousel("effect/star", 4, 0.8f, 1.6f).Again(1.6f).At(0, 3),
        ["2006"] = e => e.Carousel("effect/swirl", 4, 0.8f, 1.2f).Again(1.2f).At(0, 3),
        ["2007"] = e => e.Rise("effect/glue", 3, 0.5f, 0.3f).Stream(6),
        ["535"] = e => e.Ring(1.1f).In(Coral).Again(0.7f).Mark("emotion/surprise", 0.7f).Again(0.7f),

        // interface
        ["1007"] = e => e.Ring(0.9f).In(Yuzu).Sparks("effect/star", 7, 1).Burst("effect/star").Size(1.6f),
        ["261"] = e => e.Rays(1.3f, 1).In(Yuzu).Sparks("effect/spark", 6, 0.9f).Mark("emotion/idea", 1).Size(1.3f),
        ["271"] = e => e.Ring(1.6f).In(Yuzu).Confetti(16, 1.4f, Festive),
        ["664"] = e => e.Puff("effect/puff", 7, 1).Sparks("effect/star", 6, 1.1f).Scaled(OnScreen),
        ["1012"] = e => e.Puff("effect/puff", 12, 0.8f).Sparks("effect/star", 6, 0.8f).Confetti(12, 0.9f, Festive).Scaled(0.5f),
        ["1020"] = e => e.Ring(0.6f).In(Yuzu).Ring(0.6f).In(Coral).After(0.2f).Strokes(8, 0.5f).In(Yuzu),

        // places and people
        ["1026"] = e => e.Strokes(7, 0.9f).In(Coral).Mark("emotion/surprise", 1.2f).Size(1.6f),
        ["1062"] = e => e.Steady(PaperPieces.Beam, 0.4f).In(Yuzu),
        ["1064"] = e => e.Steady(PaperPieces.Spot, 0.5f).In(Yuzu),
        ["116"] = e => e.Shards(7, 0.9f).Size(0.6f).In(Wood).Dust(3, 0.5f),
        ["124"] = e => e.Rise("effect/smoke", 6, 0.3f, 1.6f).Puff("effect/smoke", 5, 0.7f),
        ["167"] = e => e.Ring(0.9f).In(Sky).Again(0.8f).Mark("effect/glue", 0.8f).Again(0.8f),
        ["209"] = e => e.Rise("emotion/sparkle", 2, 0.8f, 0.8f).Stream(3),
        ["435"] = e => e.Feeling("question"),
        ["436"] = e => e.Feeling("surprise"),
        ["437"] = e => e.Feeling("sweat").Size(0.8f),
        ["438"] = e => e.Feeling("sweat").Size(1.2f).Feeling("tears").At(0.8f, -0.2f),
        ["439"] = e => e.Feeling("anger"),
        ["440"] = e => e.Feeling("note"),
        ["441"] = e => e.Feeling("sleep"),
        ["442"] = e => e.Feeling("idea").Strokes(7, 0.9f).In(Yuzu),
        ["443"] = e => e.Feeling("star"),
        ["444"] = e => e.Feeling("sparkle"),
        ["445"] = e => e.Strokes(9, 1).In(Coral).Feeling("surprise").Size(1.2f),
        ["446"] = e => e.Feeling("heart"),

        // by name
        ["login_bonus02"] = e => e.Rays(1.3f).In(Yuzu).Rise("emotion/sparkle", 3, 1, 0.6f).Stream(3).Scaled(OnCanvas),
        ["craft_enshutu_light"] = e => e.Backing(1.3f, Yuzu).Rise("emotion/sparkle", 3, 0.9f, 0.6f).Stream(3),
    };

    static EffectBook()
    {
        for (var i = 0; i < Elements.Length; i++)
        {
            var (colour, picture) = (Elements[i], ElementPictures[i]);
            Effects[$"{1053 + i}"] = e => e.Strokes(6, 0.9f).In(colour).Sparks(picture, 6, 0.9f).Burst();
            Effects[$"{1048 + i}"] = e => e.Ring(0.9f).In(colour).Sparks(picture, 9, 1.2f).Burst().Size(1.3f);
        }

        for (var i = 0; i < Tiers.Length; i++)
        {
            var colour = Tiers[i];
            Effects[$"ef_bossrash_result_light_0{i + 1}"] = e => e.Rays(2).In(colour).Rise("emotion/sparkle", 3, 1.2f, 0.8f).Stream(3);
        }
    }

    public static IReadOnlyCollection<string> Names => Effects.Keys;

    /// <summary>By number, or by name where the game asks for one.</summary>
    public static EffectBuilder Build(string name) => Effects[name](new EffectBuilder(name));

    static EffectBuilder Feeling(this EffectBuilder effect, string mood) => effect.Mark($"emotion/{mood}", 1.4f);
}
