/*
 * Builds the theatre in which one capsule opens, with the clips that run it. Build places the
 * scenery in drawing order, hands the game's stage component its parts, and joins Idle, Open and
 * Detail in a graph driven by switches. The capsule plays its own clip from CapsuleBody, while
 * Open moves everything around it; the two meet only through Landing and Burst. Clips address
 * objects by name, so renaming a part means changing its tracks.
 */
using System.Numerics;
using Engine;
using static Yarv.SampleWorld.StageBuilder;

namespace Yarv.SampleWorld;

/// <summary>The theatre: a capsule falls onto the boards, shakes in the dark, and bursts into light.</summary>
static class CapsuleStage
{
    /// <summary>The game's skip lands on the burst: at 0.6138614 of this.</summary>
    const float Length = 4.04f;

    const float Landing = CapsuleBody.Landing;
    /// <summary>
    /// Shared with the capsule's clip: 2.48 of 4.04 seconds is 0.6138614 here, and 2.48 of 2.82 is
    /// 0.8794326 there. A new Burst or Length shifts these fractions, and the skip would no longer
    /// land on the burst.
    /// </summary>
    const float Burst = CapsuleBody.Burst;

    /// <summary>
    /// Each name serves as picture, object name and clip path.
    /// </summary>
    static readonly string[] Audience = ["sota", "rabbit", "frog", "tsumugi"];

    public static SceneObject Build(Kit kit)
    {
        var builder = new StageBuilder(kit, "stage_00000001");
        var stage = builder.Stage;
        builder.Put("theatre/wall", 0);
        builder.Put("theatre/beam", 2, place: At(288, -10));
        builder.Cover("blue", Palette.Rgb(0x5B6FC4), 0, 4);
        builder.Cover("gold", Palette.Rgb(0xF2A13C), 0, 5);
        AddRays(builder, At(288, 420));
        builder.Put("theatre/boards", 10);
        // At turns picture points into units, 100 to one, with 288, 512 as the middle and height
        // upwards. The bags at 268 and 226 therefore hang at 2.44 and 2.86, the heights that Open
        // repeats; move them in both places.
        for (var side = -1; side < 2; side += 2)
            builder.Put("theatre/sandbag", 9, place: At(288 + side * 126, side < 0 ? 268 : 226), name: side < 0 ? "bag left" : "bag right");

        var circle = builder.Card("circle", new(-2.26f, -0.6f, 4.52f, 1.2f), 12, stage.Transform, At(288, 790));
        builder.Put("theatre/shadow", 13, place: At(288, 786));
        builder.Cover("dark", Palette.Rgb(0x14102E), 0.45f, 20);
        builder.Put("theatre/burst", 24, place: At(288, 600));
        AddCapsule(builder);
        for (var side = -1; side < 2; side += 2)
            builder.Put("theatre/puff", 46, place: At(288 + side * 120, 800), name: side < 0 ? "puff left" : "puff right").Colour = Color.White.Faded(0);

        var prize = builder.Group("prize", place: At(288, 344)).Transform;
        builder.Put("theatre/halo", 58, prize);
        builder.AddPrizes(prize);
        stage.CharacterSpriteRenderer = builder.AddPupil(stage.CharacterResultAnimator.Transform);
        builder.Confetti(At(288, 560), 66);
        builder.Cover("flash", Palette.White, 0, 70);
        AddFront(builder);
        builder.Shout("thud", "ドスン！", At(300, 452), 0.86f, 7, Palette.Coral, 98);
        builder.Shout("rattle", "カタカタ…", At(290, 330), 0.6f, 4, Palette.Yuzu, 98);
        builder.Shout("pop", "パカッ！", At(300, 222), 0.92f, 6, Palette.Coral, 98);

        var helper = stage.Add<DevelopingAnimationTriggerHelper>();
        // The first set below repeats circle 0 four times, the second holds the four different
        // ones. So the circle looks the same whatever the prize until Open calls for set 1 at 1.5
        // seconds.
        var colours = System.Array.ConvertAll([0, 1, 2, 3], static i => SpriteBook.Single($"theatre/circle_{i}").Texture);
        (helper.MagicCircleRenderers, helper.MagicCircleDefaultTexture) = ([circle], colours[0]);
        (helper.MagicCircleTextures0, helper.MagicCircleTextures1) = ([.. System.Linq.Enumerable.Repeat(colours[0], 4)], colours);

        // Idle is the hub: IsPlaying leads to the opening and IsDetail to the prize alone, and
        // each returns once its own switch is off.
        var graph = new StateGraph("theatre").Switch("IsPlaying").Switch("IsPlaying10").Switch("IsPlaying11").Switch("IsDetail");
        var idle = graph.State("idle", clip: Idle());
        idle.To("open").When("IsPlaying");
        idle.To("detail").When("IsDetail");
        graph.State("open", clip: Open()).To("idle").Unless("IsPlaying");
        graph.State("detail", clip: Detail()).To("idle").Unless("IsDetail");
        stage.BaseAnimator.Table = new ClipTable(graph);
        return builder.Root;
    }

    static void AddRays(StageBuilder builder, Vector3 place)
    {
        // The outer group holds the place and the inner one turns, while the clips of the graph
        // reach the picture as "rays/turning/rays". The turning has a player of its own and so
        // goes on across changes of state. Its slope of 15 is 360 degrees over 24 seconds, which
        // keeps the speed even where the loop closes.
        var turning = builder.Group("turning", builder.Group("rays", place: place).Transform);
        builder.Put("theatre/rays", 6, turning.Transform).Colour = Color.White.Faded(0);
        turning.Add<ClipPlayer>().Clips = [new Clip("round", 24, loops: true).Animate<Transform>("", nameof(Transform.LocalRotation), null, null, new Curve(new(0, 0, 15, 15), new(24, 360, 15, 15)))];
    }

    static void AddCapsule(StageBuilder builder)
    {
        var capsule = builder.Stage.BaseCapsule = builder.Group("capsule").Add<DevelopingCapsule>();
        builder.AddBodies(capsule, 40, onStage: true);
        // The capsule's clip starts with its animator, so it has to be activated as Open begins;
        // otherwise the boards would not give way at the landing.
        capsule.Object.Active = false;
    }

    static void AddFront(StageBuilder builder)
    {
        // One picture serves both sides, the right one mirrored by a width of -1. The front lies
        // above the flash at 70 but below the words at 98.
        var left = builder.Put("theatre/drape", 80, name: "drape left");
        var right = builder.Put("theatre/drape", 80, name: "drape right");
        (left.Sprite, right.Transform.LocalScale) = (left.Sprite, new Vector3(-1, 1, 1));
        builder.Put("theatre/valance", 84);
        builder.Put("theatre/lamps", 86);
        foreach (var (i, watcher) in System.Linq.Enumerable.Index(Audience))
            builder.Put($"theatre/{watcher}", 90, place: At(82 + i * 132, 1004));
    }

    static Curve Hop(float height, params float[] times)
    {
        // -4.92 is the watchers' place, 1004 in picture points. Each hop takes 0.27 seconds with
        // its top at 0.13, so times must rise and lie at least 0.27 apart for the keys to stay in
        // order.
        var keys = new System.Collections.Generic.List<(float, float)> { (0, -4.92f) };
        foreach (var time in times)
            keys.AddRange([(time, -4.92f), (time + 0.13f, -4.92f + height), (time + 0.27f, -4.92f)]);
        return Keys([.. keys]);
    }

    static Clip Fade(this Clip clip, string path, params (float, float)[] keys) =>
        clip.Animate<SpriteRenderer>(path, nameof(SpriteRenderer.Colour), null, null, null, Keys(keys));

    /// <summary>
    /// The right drape gets the negated values. Positive ones draw both towards the middle,
    /// negative ones open the stage: 0.34 at Burst moves the left by 0.34 and the right by -0.34.
    /// </summary>
    static Clip Drapes(this Clip clip, params (float Time, float Value)[] keys) => clip
        .Move("drape left", Keys(keys))
        .Move("drape right", Keys(System.Array.ConvertAll(keys, static key => (key.Time, -key.Value))));

    static Clip Say(this Clip clip, string name, float from, float to)
    {
        // The word jumps up beyond its size, settles, and goes. "thud" from 0.7 to 1.1 is largest
        // at 0.79, settles at 0.87 and is gone at 1.22. A word needs at least 0.17 seconds between
        // from and to.
        var size = Keys((0, 0), (from, 0), (from + 0.09f, 1.25f), (from + 0.17f, 1), (to, 1), (to + 0.12f, 0));
        return clip.Scale(name, size, size);
    }

    /// <summary>
    /// Holds at size 0 what only Open brings up, so that nothing of it stays in view in Idle or
    /// Detail.
    /// </summary>
    static Clip Silent(this Clip clip)
    {
        foreach (var word in new[] { "thud", "rattle", "pop", "burst", "circle", "shadow" })
            clip.Scale(word, Keys((0, 0)), Keys((0, 0)));
        return clip;
    }

    static Clip Idle()
    {
        var clip = new Clip("idle", 8, loops: true).Silent()
            .Turn("beam", Sway.Curve(8, 0, 5)).Fade("dark", (0, 0.3f)).Fade("blue", (0, 0)).Fade("gold", (0, 0)).Fade("rays/turning/rays", (0, 0)).Fade("flash", (0, 0))
            .Show("prize", Clip.Steps((0, 0))).Show("confetti", Clip.Steps((0, 0)))
            .Drapes((0, 0), (4, 0.06f), (8, 0));
        foreach (var (i, watcher) in System.Linq.Enumerable.Index(Audience))
            clip.Move(watcher, y: Sway.Curve(8, -4.92f, 0.04f, 3 + i, i * 0.2f));
        return clip;
    }

    static Clip Open()
    {
        var circle = Keys((0, 0), (1.25f, 0), (1.6f, 1.06f), (2.3f, 1), (Burst, 1.5f), (Burst + 0.06f, 0));
        var burst = Keys((0, 0), (Burst, 0), (Burst + 0.12f, 1.2f), (Burst + 0.3f, 1), (3.4f, 1.04f), (3.65f, 0));
        // The growth before Burst is not seen, as the prize is shown only from Burst on. It first
        // sits small and low in the light, then rises to 1.68 and full size.
        var prize = Keys((0, 0), (Burst, 0.3f), (Burst + 0.3f, 0.82f), (3.35f, 0.86f), (3.75f, 1.14f), (3.95f, 1));
        // The cues at 1.3, 1.68 and 2.08 each follow a shake of the capsule, which start at 1.28,
        // 1.66 and 2.06 in CapsuleBody; shift them together. The flash is full exactly at Burst
        // and hides the change from dark to gold. From 3.3 to 3.8 the gold fades off the blue
        // beneath it, and the rays cool from yellow to blue with it.
        var clip = new Clip("open", Length)
            .Move("boards", y: Keys((0, 0), (Landing - 0.01f, 0), (Landing + 0.05f, -0.34f), (Landing + 0.2f, 0.08f), (Landing + 0.34f, 0)))
            .Move("bag left", y: Keys((0, 2.44f), (Landing, 2.44f), (Landing + 0.13f, 3.1f), (Landing + 0.45f, 2.44f)))
            .Move("bag right", y: Keys((0, 2.86f), (Landing + 0.03f, 2.86f), (Landing + 0.16f, 3.4f), (Landing + 0.5f, 2.86f)))
            .Move("puff left", Keys((0, -1.2f), (Landing, -1.2f), (1.25f, -2.5f))).Fade("puff left", (0, 0), (Landing, 0), (Landing + 0.04f, 1), (1.3f, 0))
            .Move("puff right", Keys((0, 1.2f), (Landing, 1.2f), (1.25f, 2.5f))).Fade("puff right", (0, 0), (Landing, 0), (Landing + 0.04f, 1), (1.3f, 0))
            .Scale("shadow", Keys((0, 0.3f), (0.4f, 0.35f), (Landing, 1), (Burst, 1), (Burst + 0.05f, 0)), Keys((0, 1)))
            .Fade("dark", (0, 0.4f), (Landing, 0.3f), (1.2f, 0.4f), (1.5f, 0.74f), (Burst - 0.02f, 0.8f), (Burst, 0))
            .Fade("beam", (0, 1), (1.2f, 1), (1.5f, 0.25f), (Burst, 0))
            .Drapes((0, 0), (1.2f, 0), (1.5f, 0.28f), (Burst, 0.34f), (Burst + 0.2f, -0.5f), (Length, -0.36f))
            .Scale("circle", circle, circle)
            .Scale("burst", burst, burst).Turn("burst", Keys((0, 0), (Burst, -14), (3.6f, 10)))
            .Fade("flash", (0, 0), (Burst - 0.01f, 0), (Burst, 1), (Burst + 0.3f, 0))
            .Fade("blue", (0, 0), (Burst, 1)).Fade("gold", (0, 0), (Burst - 0.01f, 0), (Burst, 1), (3.3f, 1), (3.8f, 0))
            .Animate<SpriteRenderer>("rays/turning/rays", nameof(SpriteRenderer.Colour),
                Keys((0, 1), (3.3f, 1), (3.8f, 0.6f)), Keys((0, 0.85f), (3.3f, 0.85f), (3.8f, 0.7f)), Keys((0, 0.35f), (3.3f, 0.35f), (3.8f, 1)),
                Keys((0, 0), (Burst - 0.01f, 0), (Burst, 0.8f), (3.3f, 0.8f), (3.8f, 0.4f)))
            .Show("prize", Clip.Steps((0, 0), (Burst, 1))).Scale("prize", prize, prize)
            .Move("prize", y: Keys((0, -0.8f), (3.3f, -0.8f), (3.75f, 1.86f), (3.95f, 1.68f)))
            .Show("confetti", Clip.Steps((0, 0), (Burst, 1)))
            .Say("thud", Landing, 1.1f).Say("rattle", 1.32f, 2.3f).Say("pop", Burst + 0.04f, 3.2f)
            .Call(Landing, nameof(DevelopingAnimationTriggerHelper.PlayLandingSE))
            .Call(1.3f, nameof(DevelopingAnimationTriggerHelper.PlaySE), Cues.OneMore)
            .Call(1.5f, nameof(DevelopingAnimationTriggerHelper.ChangeMagicCircleColor), 1)
            .Call(1.68f, nameof(DevelopingAnimationTriggerHelper.PlaySE), Cues.OneMore)
            .Call(2.08f, nameof(DevelopingAnimationTriggerHelper.PlaySE), Cues.CapsuleLights)
            .Call(Burst, nameof(DevelopingAnimationTriggerHelper.PlaySE), Cues.CapsuleBreaks);
        // One hop at the landing, together, then three after the burst that run along the row: the
        // second watcher starts its first 0.06 seconds after its neighbour. Every other one jumps
        // 0.42 instead of 0.3.
        foreach (var (i, watcher) in System.Linq.Enumerable.Index(Audience))
            clip.Move(watcher, y: Hop(0.3f + i % 2 * 0.12f, Landing + 0.02f, Burst + 0.06f * i, Burst + 0.4f + 0.07f * i, Burst + 0.85f + 0.05f * i));
        return clip;
    }

    /// <summary>The prize alone, at its place.</summary>
    static Clip Detail()
    {
        var prize = Keys((0, 0), (0.12f, 0.2f), (0.4f, 1.12f), (0.6f, 1));
        // The single keys and last keys repeat the values on which Open ends: prize at 1.68, blue
        // ground, rays at 0.6, 0.7, 1 and 0.4, drapes at -0.36. Change them in both clips, or the
        // prize will look different when shown alone.
        return new Clip("detail", 0.8f).Silent()
            .Fade("dark", (0, 0)).Fade("beam", (0, 0)).Fade("blue", (0, 1)).Fade("gold", (0, 0)).Fade("flash", (0, 0.8f), (0.3f, 0))
            .Animate<SpriteRenderer>("rays/turning/rays", nameof(SpriteRenderer.Colour), Keys((0, 0.6f)), Keys((0, 0.7f)), Keys((0, 1)), Keys((0, 0.4f)))
            .Drapes((0, -0.2f), (0.5f, -0.36f))
            .Show("prize", Clip.Steps((0, 1))).Scale("prize", prize, prize).Move("prize", y: Keys((0, 1.68f)))
            .Show("confetti", Clip.Steps((0, 1)));
    }
}
