/*
 * Builds the fair stall, where a drum drops a ball and cards then show the prizes. Build places
 * the scenery and makes two card sets, for one card and for eleven, and a graph that plays Draw
 * for the matching number. Draw moves the stall, the ball and the sounds; Deal, on each set's own
 * animator, moves the cards. The two clips share Cards, Turn and TurnOf and have equal length, so
 * they agree only while they start and pause together.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.StageBuilder;

namespace Yarv.SampleWorld;

/// <summary>The stall of the ふくびき: the drum turns, a ball drops, and cards on threads show one prize after the other.</summary>
static class FairStage
{
    /// <summary>From here on cards come down.</summary>
    const float Cards = 2.4f;

    /// <summary>Seconds from one card to the next. The stage stands still in between.</summary>
    const float Turn = 0.6f;

    const int Most = 11;
    /// <summary>
    /// Above the rays, haloes and flash at 44 to 46, so that these shine from behind the cards, and
    /// below the bunting at 80.
    /// </summary>
    const int CardOrder = 50;

    /// <summary>Where a card is shown, and how much larger.</summary>
    static readonly Vector3 Front = At(288, 392);

    const float FrontSize = 2.3f;

    public static SceneObject Build(Kit kit)
    {
        var builder = new StageBuilder(kit, "stage_00000002");
        var stage = builder.Stage;
        builder.Put("fair/night", 0);
        // Heights are 164, 190, 200, 200, 190 and 164, counted downwards, so the row sags in the
        // middle like a hung string.
        for (var i = 0; i < 6; i++)
            builder.Put("fair/lantern", 4, place: At(44 + i * 98, 190 + (i is 0 or 5 ? -26 : i is 1 or 4 ? 0 : 10)), name: $"lantern {i}");
        builder.Put("theatre/halo", 3, place: Front).Transform.LocalScale = new Vector3(1.5f);
        AddDrum(builder);
        builder.Put("fair/table", 20);
        builder.Cover("dark", Palette.Rgb(0x231D4D), 0, 30);
        AddBall(builder);
        builder.Cover("flash", Palette.White, 0, 46);
        builder.Put("fair/bunting", 80);
        builder.Shout("rattle", "ガラガラ…", At(210, 292), 0.66f, 6, Palette.Yuzu, 98);
        builder.Shout("drop", "コロン！", At(300, 880), 0.84f, 5, Palette.Yuzu, 98);

        // Nearer than the -2 to which Deal brings a card, so the prize is not hidden by the card
        // at the same place.
        var prize = builder.Group("prize", place: Front with { Z = -3 }).Transform;
        builder.AddPrizes(prize);
        stage.CharacterSpriteRenderer = builder.AddPupil(prize);
        stage.GachaRareEffect = builder.Put("theatre/rays", 44, place: Front, name: "rare").Object;
        stage.GachaRareEffect.Transform.LocalScale = new Vector3(1.25f);       // beyond the stage's corners
        stage.GachaRareEffect.Get<SpriteRenderer>()!.Colour = Palette.Yuzu.Light.ToColor().Faded(0.35f);
        stage.GachaRareEffect.Add<ClipPlayer>().Clips =
            [new Clip("round", 18, loops: true).Animate<Transform>("", nameof(Transform.LocalRotation), null, null, new Curve(new(0, 0, 20, 20), new(18, 360, 20, 20)))];
        stage.GachaRareEffect.Active = false;

        var gacha = stage.Add<GachaStage>();
        gacha.Slab1 = CardSet(builder, "slab1", 1);
        gacha.Slab11 = CardSet(builder, "slab11", Most);
        gacha.ElementHaloParticles = [.. new SKColor[] { Palette.White, Palette.Coral, Palette.Sky, Palette.Leaf, Palette.Yuzu, Palette.Violet }.Select((colour, i) =>
        {
            // All six lie at one place and start switched off; each is told from the others by its
            // position in this list.
            var halo = builder.Put("theatre/halo", 45, place: Front, name: $"halo {i}");
            (halo.Colour, halo.Transform.LocalScale, halo.Object.Active) = (colour.ToColor(), new Vector3(1.3f), false);
            return halo.Object;
        })];

        var graph = new StateGraph("fair").Switch("IsPlaying").Switch("IsPlaying10").Switch("IsPlaying11").Switch("IsDetail");
        var idle = graph.State("idle", clip: Idle());
        // Ten and eleven prizes share one state. Its way back needs both switches off: while one
        // of them plays, the other is off already, and either alone would end the draw at once.
        idle.To("one").When("IsPlaying");
        idle.To("many").When("IsPlaying10");
        idle.To("many").When("IsPlaying11");
        graph.State("one", clip: Draw("one", 1)).To("idle").Unless("IsPlaying");
        graph.State("many", clip: Draw("many", Most)).To("idle").Unless("IsPlaying10").Unless("IsPlaying11");
        stage.BaseAnimator.Table = new ClipTable(graph);
        return builder.Root;
    }

    static void AddDrum(StageBuilder builder)
    {
        // The parts hang on one group, so Draw lifts the whole stall with one track while drum and
        // crank turn by themselves. 494 is the height 0.18 with which that track begins.
        var stall = builder.Group("stall", place: At(262, 494)).Transform;
        builder.Put("fair/legs", 10, stall);
        builder.Put("fair/drum", 11, stall);
        builder.Put("fair/chiyo", 13, stall, new Vector3(2.2f, -3.5f, 0));
        builder.Put("fair/crank", 14, stall);
    }

    /// <summary>White or golden: the trigger helpers know.</summary>
    static void AddBall(StageBuilder builder)
    {
        builder.Put("fair/tray", 32, place: At(288, 766));
        // Ball and burst need a helper each, because a helper has just one default texture and
        // their pictures differ.
        foreach (var (name, size, order) in new[] { ("burst", 5.2f, 34), ("ball", 2.2f, 36) })
        {
            var card = builder.Card(name, new(-size / 2, -size / 2, size, size), order, builder.Root.Transform, At(288, 690));
            var (white, gold) = (SpriteBook.Single($"fair/{name}_white").Texture, SpriteBook.Single($"fair/{name}_gold").Texture);
            var helper = builder.Root.Add<DevelopingAnimationTriggerHelper>();
            (helper.MagicCircleRenderers, helper.MagicCircleDefaultTexture) = ([card], white);
            // Only index 3 gives gold. Both sets are the same, so the change at 2.05 seconds
            // depends on the index alone.
            helper.MagicCircleTextures0 = helper.MagicCircleTextures1 = [white, white, white, gold];
        }
    }

    static GachaStoneSlab CardSet(StageBuilder builder, string name, int count)
    {
        var set = builder.Group(name).Add<GachaStoneSlab>();
        set.BaseAnimator = set.Add<Animator>();
        var back = SpriteBook.Single("fair/card").Texture;
        // The first texture set shows the plain back for every kind, the second the back of the
        // kind itself. Deal asks for set 1 at Cards, and until then the backs give nothing away.
        var backs = Enumerable.Range(0, FairPictures.CardKinds).Select(static i => SpriteBook.Single($"fair/card_{i}").Texture).ToArray();
        (set.SlabDefaultTexture, set.SlabTextures0, set.SlabTextures1) = (back, [.. backs.Select(_ => back)], backs);
        var paper = CardMesh();
        set.Slabs = [.. Enumerable.Range(0, count).Select(i =>
        {
            // Starts 9 above its place, where Deal's first key also has it, and so out of view.
            var card = builder.Group($"card {i}", set.Transform, PlaceOf(i, count) + new Vector3(0, 9, 0)).Transform;
            var sheet = builder.Card("back", default, CardOrder, card, texture: back);
            sheet.Mesh = paper;
            // Prize and front are one branch: Deal shows the front, and the prize on it comes
            // along. The small steps in depth settle which lies on top, as they share one order.
            var front = builder.Put("fair/front", CardOrder, card, new Vector3(0, 0.03f, -0.01f));
            var prize = builder.Card("prize", new(-0.36f, -0.36f, 0.72f, 0.72f), CardOrder, front.Transform, new Vector3(0, 0, -0.01f));
            front.Object.Active = false;
            return new GachaStoneSlab.Slab { ResultRenderer = prize, Renderers = [sheet] };
        })];

        var graph = new StateGraph(name);
        graph.State("draw", clip: Deal(count));
        set.BaseAnimator.Table = new ClipTable(graph);
        // The set has a single state that plays from the start, so activating the set is what
        // deals the cards.
        set.Object.Active = false;
        return set;
    }

    /// <summary>The card, and two threads in the colour of the patch above its picture.</summary>
    static Mesh CardMesh()
    {
        const float left = -0.5f, low = -0.72f, high = 0.66f;
        // The share of the texture's height that the thread patch takes at the top. The card is
        // 1.38 units high and uses the 138 points below it.
        const float patch = FairPictures.ThreadPatch / (138 + FairPictures.ThreadPatch);
        // The eight thread corners all read one point in the middle of the patch, which gives a
        // plain colour. The indices draw the threads, from 4 and 8, before the card, from 0, so
        // the card covers their lower ends between 0.6 and 0.66. At 12 units they reach beyond the
        // stage's top even from the lower row.
        var mesh = new Mesh("card on threads")
        {
            Vertices =
            [
                new(left, low, 0), new(left, high, 0), new(-left, high, 0), new(-left, low, 0),
                .. new[] { -0.27f, 0.25f }.SelectMany(static x => new Vector3[] { new(x, 0.6f, 0), new(x, 12, 0), new(x + 0.02f, 12, 0), new(x + 0.02f, 0.6f, 0) }),
            ],
            Uv = [new(0, 0), new(0, 1 - patch), new(1, 1 - patch), new(1, 0), .. Enumerable.Repeat(new Vector2(0.5f, 1 - patch / 2), 8)],
            Indices = [[.. new[] { 4, 8, 0 }.SelectMany(static at => new[] { at, at + 1, at + 2, at, at + 2, at + 3 })]],
        };
        mesh.Apply();
        return mesh;
    }

    /// <summary>Five above, the others below.</summary>
    static Vector3 PlaceOf(int card, int count) => count == 1 ? Front
        : card < 5 ? At(70 + card * 109, 236 + card % 2 * 12)
        : At(52 + (card - 5) * 94.4f, 846 - card % 2 * 12);

    /// <summary>The moment at which a card shows its front.</summary>
    static float TurnOf(int card) => Cards + 0.2f + card * Turn + 0.39f;

    /// <summary>Cards come down together. Then each comes forward, turns, and goes back, front up.</summary>
    static Clip Deal(int count)
    {
        // Must equal the length in Draw: 4 seconds for one card, 10 for eleven.
        var clip = new Clip("draw", Cards + 0.6f + count * Turn + 0.4f);
        for (var i = 0; i < count; i++)
        {
            // Cards set off 0.03 seconds apart, the first at 1.9 and the eleventh at 2.2, and dip
            // 0.1 too low before they settle.
            var (card, place, come) = ($"card {i}", PlaceOf(i, count), Cards - 0.5f + i * 0.03f);
            // Card 0 has 2.6 to 3.2, card 1 has 3.2 to 3.8. A card goes back in the first 0.25
            // seconds of the next one's turn.
            var (start, end) = (Cards + 0.2f + i * Turn, Cards + 0.2f + (i + 1) * Turn);
            // A lone card hangs at Front from the beginning, in full size, so it only turns.
            var size = count == 1 ? FrontSize : 1;
            List<(float, float)> x = [(0, place.X), (start, place.X), (start + 0.3f, Front.X)], y = [(0, place.Y + 9), (come, place.Y + 9), (come + 0.5f, place.Y - 0.1f), (come + 0.62f, place.Y), (start, place.Y), (start + 0.3f, Front.Y)];
            // The turn is a width that shrinks to 0 and grows again. It is 0 at start + 0.39, the
            // moment of TurnOf, 2.99 for card 0; the front appears just then, so the swap is not
            // seen.
            List<(float, float)> wide = [(0, size), (start, size), (start + 0.3f, FrontSize), (start + 0.39f, 0), (start + 0.5f, FrontSize)];
            List<(float, float)> high = [(0, size), (start, size), (start + 0.3f, FrontSize)];
            if (count > 1)
            {
                x.AddRange([(end, Front.X), (end + 0.25f, place.X)]);
                y.AddRange([(end, Front.Y), (end + 0.25f, place.Y)]);
                wide.AddRange([(end, FrontSize), (end + 0.25f, 1)]);
                high.AddRange([(end, FrontSize), (end + 0.25f, 1)]);
            }

            // Pause comes 0.01 seconds before the card would go back, so it waits at the front.
            // The depth steps keep a card before the hanging ones until it is home again.
            clip.Move(card, Keys([.. x]), Keys([.. y]), Clip.Steps((0, 0), (start, -1), (start + 0.15f, -2), (end + 0.25f, 0)))
                .Scale(card, Keys([.. wide]), Keys([.. high]))
                .Show(card + "/front", Clip.Steps((0, 0), (TurnOf(i), 1)))
                .Call(end - 0.01f, nameof(GachaStoneSlab.Pause));
        }

        return clip.Call(Cards, nameof(GachaStoneSlab.UpdateSlabTexture), 1);
    }

    static Clip Fade(this Clip clip, string path, params (float, float)[] keys) =>
        clip.Animate<SpriteRenderer>(path, nameof(SpriteRenderer.Colour), null, null, null, Keys(keys));

    static Clip Idle()
    {
        var clip = new Clip("idle", 8, loops: true)
            .Turn("stall/drum", Sway.Curve(8, 22, 4)).Turn("stall/crank", Sway.Curve(8, 0, 4))
            .Fade("dark", (0, 0)).Fade("flash", (0, 0));
        // Draw brings these up by their size, so here they are held at 0.
        foreach (var hidden in new[] { "rattle", "drop", "ball", "burst", "tray" })
            clip.Scale(hidden, Keys((0, 0)), Keys((0, 0)));
        for (var i = 0; i < 6; i++)
            clip.Turn($"lantern {i}", Sway.Curve(8, 0, 3, 2, i * 0.17f));
        return clip;
    }

    /// <summary>Three turns, the last one slowly; then the ball falls and bounces once.</summary>
    static Clip Draw(string name, int count)
    {
        // Three turns are 1080 degrees: from 22, where Idle holds the drum, to -1058. Two are done
        // by 0.75 seconds and the third takes 0.65. The crank makes the same turns from 0, so
        // change both together.
        var turns = new Curve(new CurveKey(0, 22), new CurveKey(0.75f, -698, -1100, -1100), new CurveKey(1.4f, -1058));
        var crank = new Curve(new CurveKey(0, 0), new CurveKey(0.75f, -720, -1100, -1100), new CurveKey(1.4f, -1080));
        var ball = Keys((0, 0), (1.42f, 0), (1.45f, 0.9f), (1.78f, 1.1f), (1.84f, 0.95f), (2.3f, 1), (2.5f, 0));
        var burst = Keys((0, 0), (1.95f, 0), (2.1f, 1.15f), (2.3f, 1), (2.5f, 0));
        var tray = Keys((0, 0), (1.3f, 0), (1.5f, 1), (2.3f, 1), (2.5f, 0));
        var clip = new Clip(name, Cards + 0.6f + count * Turn + 0.4f);
        // The sound falls on the moment Deal shows the front; the clips must run in step for that.
        for (var i = 0; i < count; i++)
            clip.Call(TurnOf(i), nameof(DevelopingAnimationTriggerHelper.PlaySE), Cues.CardTurns);
        // The stall rises and the table sinks from about 1.3 seconds to make room for tray and
        // ball, and the stall is gone by 2.6, when the first card comes forward. The ball strikes
        // at 1.76, together with the landing sound, bounces up to -1.1 and lies still at 2.06. The
        // colour changes at 2.05, just as the flash begins.
        return clip
            .Turn("stall/drum", turns).Turn("stall/crank", crank)
            .Move("stall", y: Keys((0, 0.18f), (1.3f, 0.18f), (1.6f, 2.6f), (2.3f, 2.6f), (2.6f, 12)))
            .Move("table", y: Keys((0, 0), (1.25f, 0), (1.5f, -3)))
            .Fade("dark", (0, 0), (1.3f, 0), (1.5f, 0.45f), (2.4f, 0.3f))
            .Move("ball", y: new Curve(
                new CurveKey(0, 3.4f), new CurveKey(1.42f, 3.4f), new CurveKey(1.76f, -1.8f, -24, 9), new CurveKey(1.92f, -1.1f), new CurveKey(2.06f, -1.8f, -9)))
            .Scale("ball", ball, ball).Scale("burst", burst, burst).Turn("burst", Keys((1.9f, 0), (2.5f, 40))).Scale("tray", tray, tray)
            .Fade("flash", (0, 0), (2.05f, 0), (2.07f, 0.6f), (2.3f, 0))
            .Scale("rattle", Word(0.15f, 1.2f), Word(0.15f, 1.2f)).Scale("drop", Word(1.78f, 2.3f), Word(1.78f, 2.3f))
            .Call(0.02f, nameof(DevelopingAnimationTriggerHelper.PlaySE), Cues.CrankTurns)
            .Call(1.76f, nameof(DevelopingAnimationTriggerHelper.PlayLandingSE))
            .Call(2.05f, nameof(DevelopingAnimationTriggerHelper.ChangeMagicCircleColor), 1)
            .Call(Cards, nameof(DevelopingAnimationTriggerHelper.PlaySE), Cues.CardTurns);

        // Same shape as Say in CapsuleStage: too large after 0.09 seconds, settled after 0.17,
        // gone 0.12 after the end.
        static Curve Word(float from, float to) => Keys((0, 0), (from, 0), (from + 0.09f, 1.25f), (from + 0.17f, 1), (to, 1), (to + 0.12f, 0));
    }
}
