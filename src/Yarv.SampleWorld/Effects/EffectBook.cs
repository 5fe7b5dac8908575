/*
 * Holds the recipes for effects, by number and by name, and turns one into an EffectBuilder on
 * request. A recipe is a function that takes a fresh builder and chains layers onto it, so nothing
 * is built until Build is called. The tables hold the recipes written out by hand; the static
 * constructor then adds the series that differ only in colour or picture. Numbers and Names list
 * what Build accepts.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>
/// The effects that the game plays by itself. Those of people stand on their feet or in their middle, as the game places them.
/// </summary>
public static class EffectBook
{
    /// <summary>What a unit of the field measures where units of the interface's camera are meant.</summary>
    const float OnScreen = PaperSprites.Tile / 512;

    /// <summary>The same where the effect hangs on a canvas.</summary>
    const float OnCanvas = PaperSprites.Tile;

    /// <summary>
    /// The mix of colours for confetti. Where an entry is a Tone, its implicit conversion keeps the
    /// base colour and drops shade and light.
    /// </summary>
    static readonly SKColor[] Festive = [Yuzu, Coral, Sky, Leaf];
    /// <summary>
    /// The order is fixed by ElementType: entry i belongs to the value Fire + i, so the first is
    /// the colour of fire. Moving an entry gives its colour to another element.
    /// </summary>
    static readonly SKColor[] Elements = [Coral, Sky, Leaf, Yuzu, Violet];
    /// <summary>
    /// Runs parallel to Elements and must be at least as long. A missing picture would throw in the
    /// static constructor, and then no member of this class could be used.
    /// </summary>
    static readonly string[] ElementPictures = ["effect/flame", "effect/drop", "effect/leaf", "effect/star", "effect/shade"];

    /// <summary>From the lowest emblem to the highest.</summary>
    static readonly SKColor[] Tiers = [Wood, Kraft, Steel, Silver, Leaf, Sky, Violet, Coral, Gold];

    /// <summary>
    /// In a chain, In follows the layer that it colours: Finale's
    /// Ring(5).In(Coral).Ring(3.6f).In(Yuzu) describes two rings with a colour each, so moving a
    /// call can change another layer. Entries are set through the indexer, which means that a
    /// number given twice raises no error and the later recipe wins. Calls to PictureBook stand
    /// inside the functions and run when an effect is built, not when this table is filled.
    /// </summary>
    static readonly Dictionary<int, Func<EffectBuilder, EffectBuilder>> Numbered = new()
    {
        // moving
        [Effects.StepDust] = e => e.Dust(2, 0.4f).Size(0.7f),
        [Effects.JumpDust] = e => e.Dust(7, 0.9f),
        [Effects.RollDust] = e => e.Dust(9, 1.4f),
        [Effects.LandingDust] = e => e.Dust(8, 1.1f).Sparks("effect/bit", 4, 0.6f).In(Card).At(0, 0.2f),

        // coming and going
        [Effects.Appears] = e => e.Ring(1.3f).In(Violet).At(0, 1).Puff("effect/puff", 8, 1).At(0, 0.9f).Confetti(12, 1.2f, Festive).At(0, 1),
        [Effects.Vanishes] = e => e.Puff("effect/puff", 9, 1).Sparks("effect/star", 6, 1.1f).Strokes(8, 1.2f).In(Yuzu),
        [Effects.CharacterComes] = e => e.Stripes(12, 0.8f, 2.4f).In(Sky).Ring(1.3f).In(Sky).At(0, 1.2f).Rise("effect/star", 6, 0.8f, 2),
        [Effects.CharacterLeaves] = e => e.Stripes(12, 0.8f, 2.4f).In(Yuzu).Puff("effect/puff", 7, 0.9f).At(0, 1.2f),
        [Effects.Loading] = e => e.Mark("effect/puff", 1.2f).Size(1.5f).Again(1.2f).Mark("emotion/silence", 1.2f).Again(1.2f),

        // hits
        [Effects.Hit] = e => e.Strokes(7, 0.9f).In(White).Sparks("effect/bit", 5, 0.8f).In(Paper).Burst(),
        [Effects.Guarded] = e => e.Ring(0.8f).In(Steel).Strokes(5, 0.8f).In(Sky).Sparks("effect/spark", 4, 0.7f),
        [Effects.KillerHit] = e => e.Rays(1.6f, 0.3f).In(Coral).Strokes(12, 1.5f).In(Yuzu).Sparks("effect/star", 8, 1.3f).Burst().Size(1.7f),

        // skills
        [Effects.Gathering] = e => e.Gather("effect/star", 4, 1.6f).Stream(14),
        [Effects.Circle] = e => e.Steady(PaperPieces.Hoop, 1).Size(1.8f),
        [Effects.Released] = e => e.Ring(2).In(Yuzu).Strokes(14, 1.8f).In(White).Burst().Size(1.6f),
        [Effects.ArmourHolds] = e => e.Ring(0.9f).In(Steel).Shards(4, 0.7f).In(Steel).Burst("effect/spark").Size(1.8f),
        [Effects.ArmourBreaks] = e => e.Ring(1.7f).In(Sky).Shards(14, 1.5f).In(Steel).Strokes(10, 1.5f).In(White).Burst().Size(1.5f),

        // blows
        [Effects.SlashDown] = e => e.Sweep("effect/slash", 25, -110),
        [Effects.SlashUp] = e => e.Sweep("effect/slash", -85, 110),
        [Effects.GreatSlash] = e => e.Sweep("effect/slash_final", 30, -120).Size(1.5f),

        // the end of a festival
        [Effects.Finale] = e => e.Rays(4, 0.6f).In(Yuzu.Light).Ring(5).In(Coral).Ring(3.6f).In(Yuzu).After(0.1f).Confetti(40, 6, Festive).Burst().Size(3),
        [Effects.Shower] = e => e.Confetti(46, 5, Festive).Confetti(30, 4, Festive).After(0.5f).Confetti(30, 5, Festive).After(1.1f).Rays(3, 1.2f).In(Yuzu.Light),
        [Effects.Burning] = e => e.Rise("effect/flame", 3, 0.6f, 1.2f).Stream(5).At(0, -0.4f),
        [Effects.Barrier] = e => e.Steady(PaperPieces.Hoop, 0.8f).Size(1.3f).In(Sky).Again(1).Sparks("effect/spark", 3, 0.9f).Stream(3),

        [Effects.Shot] = e => e.Strokes(5, 0.5f).In(White).Sparks("effect/spark", 2, 0.5f).Burst(),
        [Effects.SealHere] = e => e.Rays(1.3f, 4).In(Yuzu.Light).Mark("effect/seal_here", 4),
        [Effects.Sealed] = e => e.Mark("effect/sealed", 0.9f).Size(2.6f).Dust(8, 1.4f),


        // equipment
        [Effects.Leaves] = e => e.Rise("effect/leaf", 1, 0.5f, -0.9f).Stream(0.8f).Size(0.5f),
        [Effects.Scraps] = e => e.Shards(6, 1).In(Kraft),
        [Effects.Wake] = e => e.Dust(3, 0.5f).Stream(9).Size(0.6f),
        [Effects.Gust] = e => e.Stripes(7, 0.6f, -1.6f).In(Sky.Light).Size(0.5f),
        [Effects.Praise] = e => e.Sparks("effect/star", 3, 0.9f).At(0, 1),

        // state
        [Effects.Healed] = e => e.Rise("effect/plus", 9, 0.8f, 2.2f).Stripes(6, 0.8f, 2).In(Leaf.Light),
        [Effects.HealTrail] = e => e.Steady(PictureBook.Get("effect/plus"), 1).In(Leaf.Light).Size(2.2f),
        [Effects.SpHealTrail] = e => e.Steady(PictureBook.Get("effect/drop"), 1).In(Sky.Light).Size(2.2f),
        [Effects.SpHealed] = e => e.Rise("effect/drop", 9, 0.8f, 2.2f).Stripes(6, 0.8f, 2).In(Sky.Light),
        [Effects.Fallen] = e => e.Rise("effect/smoke", 3, 0.7f, 1.6f).Stream(5).Rise("effect/shade", 3, 0.7f, 1.8f).Stream(3),
        [Effects.Revived] = e => e.Rays(2.2f, 0.8f).In(Yuzu.Light).At(0, 1.3f).Stripes(14, 0.9f, 3).In(Yuzu).Confetti(20, 1.6f, Festive).At(0, 1.3f),
        [Effects.Strengthened] = e => e.Stripes(12, 0.8f, 2.4f).In(Yuzu).Rise("effect/star", 6, 0.7f, 2.2f),
        [Effects.Weakened] = e => e.Stripes(12, 0.8f, -2.4f).In(Violet).At(0, 2.6f).Rise("effect/shade", 5, 0.7f, -1.8f).At(0, 2.6f),
        [Effects.RankFalls] = e => e.Stripes(10, 0.9f, -2).In(Sky).At(0, 2.2f).Rise("emotion/sweat", 3, 0.7f, -1).At(0, 2.2f),
        [Effects.Anger] = e => e.Rise("effect/flame", 4, 0.9f, 1.8f).Stream(9).Mark("emotion/anger", 1).Again(1).At(0.6f, 2.4f),
        [Effects.InkClouds] = e => e.Rise("effect/shade", 3, 0.8f, 1.4f).Stream(3),
        [Effects.Sparks] = e => e.Rise("effect/plus", 2, 0.8f, 1.6f).Stream(2),
        [Effects.Drops] = e => e.Rise("effect/drop", 2, 0.7f, -1.2f).Stream(3).At(0, 1.4f),
        [Effects.Stunned] = e => e.Carousel("effect/star", 4, 0.7f, 1.6f).Again(1.6f),
        [Effects.Stars] = e => e.Carousel("effect/star", 4, 0.8f, 1.6f).Again(1.6f).At(0, 3),
        [Effects.Swirls] = e => e.Carousel("effect/swirl", 4, 0.8f, 1.2f).Again(1.2f).At(0, 3),
        [Effects.Blobs] = e => e.Rise("effect/glue", 3, 0.5f, 0.3f).Stream(6),
        [Effects.WeakSpot] = e => e.Ring(1.1f).In(Coral).Again(0.7f).Mark("emotion/surprise", 0.7f).Again(0.7f),

        // interface
        [Effects.Arrives] = e => e.Ring(0.9f).In(Yuzu).Sparks("effect/star", 7, 1).Burst("effect/star").Size(1.6f),
        [Effects.NewAbility] = e => e.Rays(1.3f, 1).In(Yuzu).Sparks("effect/spark", 6, 0.9f).Mark("emotion/idea", 1).Size(1.3f),
        [Effects.Caught] = e => e.Ring(1.6f).In(Yuzu).Confetti(16, 1.4f, Festive),
        [Effects.RewardOpens] = e => e.Puff("effect/puff", 7, 1).Sparks("effect/star", 6, 1.1f).Scaled(OnScreen),
        [Effects.Dressed] = e => e.Puff("effect/puff", 12, 0.8f).Sparks("effect/star", 6, 0.8f).Confetti(12, 0.9f, Festive).Scaled(0.5f),
        [Effects.CursorPops] = e => e.Ring(0.6f).In(Yuzu).Ring(0.6f).In(Coral).After(0.2f).Strokes(8, 0.5f).In(Yuzu),

        // places and people
        [Effects.Noticed] = e => e.Strokes(7, 0.9f).In(Coral).Mark("emotion/surprise", 1.2f).Size(1.6f),
        [Effects.LampBeam] = e => e.Steady(PaperPieces.Beam, 0.4f).In(Yuzu),
        [Effects.LampSpot] = e => e.Steady(PaperPieces.Spot, 0.5f).In(Yuzu),
        [Effects.Splinters] = e => e.Shards(7, 0.9f).Size(0.6f).In(Wood).Dust(3, 0.5f),
        [Effects.Smoke] = e => e.Rise("effect/smoke", 6, 0.3f, 1.6f).Puff("effect/smoke", 5, 0.7f),
        [Effects.OpenCore] = e => e.Ring(0.9f).In(Sky).Again(0.8f).Mark("effect/glue", 0.8f).Again(0.8f),
        [Effects.Rare] = e => e.Rise("emotion/sparkle", 2, 0.8f, 0.8f).Stream(3),
        [Effects.QuestionMark] = e => e.Feeling("question"),
        [Effects.ExclamationMark] = e => e.Feeling("surprise"),
        [Effects.SmallSweat] = e => e.Feeling("sweat").Size(0.8f),
        [Effects.BigSweat] = e => e.Feeling("sweat").Size(1.2f).Feeling("tears").At(0.8f, -0.2f),
        [Effects.AngerMark] = e => e.Feeling("anger"),
        [Effects.Note] = e => e.Feeling("note"),
        [Effects.Sleep] = e => e.Feeling("sleep"),
        [Effects.LightBulb] = e => e.Feeling("idea").Strokes(7, 0.9f).In(Yuzu),
        [Effects.Glint] = e => e.Feeling("star"),
        [Effects.Sparkle] = e => e.Feeling("sparkle"),
        [Effects.Surprise] = e => e.Strokes(9, 1).In(Coral).Feeling("surprise").Size(1.2f),
        [Effects.Heart] = e => e.Feeling("heart"),
    };

    /// <summary>
    /// The keys are the names that callers pass to Build, so they must match letter for letter,
    /// including case. The series for the tiers is missing here because the static constructor adds
    /// it.
    /// </summary>
    static readonly Dictionary<string, Func<EffectBuilder, EffectBuilder>> Named = new()
    {
        ["login_bonus02"] = e => e.Rays(1.3f).In(Yuzu).Rise("emotion/sparkle", 3, 1, 0.6f).Stream(3).Scaled(OnCanvas),
        ["craft_enshutu_light"] = e => e.Backing(1.3f, Yuzu).Rise("emotion/sparkle", 3, 0.9f, 0.6f).Stream(3),
    };

    /// <summary>
    /// Runs after the field initialisers, so both tables and the colour arrays exist by now. It
    /// also finishes before anyone outside can reach a member, and so Numbers, Names and Build see
    /// the added entries too.
    /// </summary>
    static EffectBook()
    {
        // Two recipes for each element, a hit and a strong hit. ElementType must have its values
        // in one unbroken run from Fire for this sum to reach the right ones.
        for (var i = 0; i < Elements.Length; i++)
        {
            // Copies made anew in each round, because the functions below run long after the loop.
            // Had they used i itself, they would all share one variable, which ends at 5, and
            // Elements[5] would throw when the effect is built.
            var (colour, picture) = (Elements[i], ElementPictures[i]);
            Numbered[Effects.HitOf(ElementType.Fire + i)] = e => e.Strokes(6, 0.9f).In(colour).Sparks(picture, 6, 0.9f).Burst();
            Numbered[Effects.StrongHitOf(ElementType.Fire + i)] = e => e.Ring(0.9f).In(colour).Sparks(picture, 9, 1.2f).Burst().Size(1.3f);
        }

        // Names count from 1 where the array counts from 0: Wood becomes
        // ef_bossrash_result_light_01 and Gold, at index 8, becomes ef_bossrash_result_light_09.
        // The zero is a fixed part of the text, so this pattern fits up to nine tiers; a tenth
        // would end in 010.
        for (var i = 0; i < Tiers.Length; i++)
        {
            // A copy for each round, for the same reason as with the elements.
            var colour = Tiers[i];
            Named[$"ef_bossrash_result_light_0{i + 1}"] = e => e.Rays(2).In(colour).Rise("emotion/sparkle", 3, 1.2f, 0.8f).Stream(3);
        }
    }

    /// <summary>
    /// A view of the table's keys, not a copy, with the hits of the elements included. A dictionary
    /// promises no order, so sort them where order matters.
    /// </summary>
    public static IReadOnlyCollection<int> Numbers => Numbered.Keys;

    /// <summary>Of those that the game asks for by name.</summary>
    public static IReadOnlyCollection<string> Names => Named.Keys;

    /// <summary>
    /// Each call runs the recipe on a new builder, so callers don't share one and may go on
    /// changing what they get. The number as text becomes the builder's name. A number without a
    /// recipe throws KeyNotFoundException; check Numbers first if it may be unknown.
    /// </summary>
    public static EffectBuilder Build(int number) => Numbered[number](new EffectBuilder($"{number}"));

    /// <summary>
    /// Works as with numbers, but the key itself is the builder's name, and an unknown one throws
    /// as well.
    /// </summary>
    public static EffectBuilder Build(string name) => Named[name](new EffectBuilder(name));

    /// <summary>
    /// Shortens the recipes that show one of the emotion pictures: "sweat" becomes "emotion/sweat".
    /// The 1.4 is common to them all; a recipe that needs another value calls Mark itself, as
    /// Noticed does with 1.2.
    /// </summary>
    static EffectBuilder Feeling(this EffectBuilder effect, string mood) => effect.Mark($"emotion/{mood}", 1.4f);
}
