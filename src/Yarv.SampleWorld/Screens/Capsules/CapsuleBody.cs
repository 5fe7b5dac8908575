/*
 * Builds the capsule's bodies and the clips that move them. AddBodies makes one clip table, for
 * the stage or for waiting, and gives it to five bodies; Body puts together the halves, their
 * insides and, on stage, cords and a seam. The clips find these parts by path, such as "ball/lid",
 * so names in Body and in the two graphs must change together. CapsuleStage times its own clip by
 * Landing and Burst.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// A capsule of two halves, which share its picture. On the small stage it hangs, falls, shakes and bursts by itself; among others it waits for
/// its triggers.
/// </summary>
static class CapsuleBody
{
    /// <summary>The game's skip lands on the burst: at 0.8794326 of this.</summary>
    const float Length = 2.82f;

    /// <summary>The moment of the burst.</summary>
    public const float Burst = 2.48f;

    /// <summary>Seconds until the capsule lies on the boards.</summary>
    public const float Landing = 0.7f;

    /// <summary>
    /// Height of the ball's middle at rest, not of its underside, which lies 1.28 lower.
    /// </summary>
    const float Floor = -1.6f;
    const int Bodies = 5;

    /// <param name="capsule">Gets a body for each rarity.</param>
    /// <param name="onStage">It plays by itself.</param>
    public static void AddBodies(this StageBuilder builder, DevelopingCapsule capsule, int order, bool onStage)
    {
        var table = new ClipTable(onStage ? OnStage() : Waiting());
        capsule.Animators = [.. Enumerable.Range(0, Bodies).Select(i => builder.Body(capsule.Transform, $"body {i}", order, table, onStage))];
        // Flattened body by body, lid before cup: body i has its lid at 2i and its cup at 2i + 1,
        // ten renderers in all. The paths must match the names given in Body.
        capsule.Renderers = [.. capsule.Animators.SelectMany(static body => new[] { "lid", "cup" }.Select(half => body.Find("ball/" + half)!.Get<MeshRenderer>()!))];
    }

    static Animator Body(this StageBuilder builder, Transform parent, string name, int order, ClipTable table, bool onStage)
    {
        var body = builder.Group(name, parent).Add<Animator>();
        (body.Table, body.CullBones) = (table, false);
        // The offset to the side is on the picture and the clip moves the group around it, so both
        // cords can follow one curve for their height.
        if (onStage)
            foreach (var side in new[] { -1, 1 })
                builder.Put("theatre/cord", order - 1, builder.Group(side < 0 ? "cord left" : "cord right", body.Transform).Transform, new Vector3(side * 0.72f, 0.7f, 0));
        var ball = builder.Group("ball", body.Transform).Transform;
        foreach (var isLid in new[] { false, true })
        {
            var half = builder.Card(isLid ? "lid" : "cup", new(-1.28f, isLid ? 0 : -1.28f, 2.56f, 1.28f), order, ball);
            // The card's own mesh would show the whole picture on each half. This one takes the
            // upper or the lower half of it, so that the closed capsule shows it once.
            half.Mesh = Half(isLid);
            builder.Put("theatre/inside", order - 1, half.Transform);
        }

        // Starts transparent; the stage's clip lights it from 1.6 seconds on, and the waiting
        // clips have no track for it.
        if (onStage)
            builder.Put("theatre/seam", order + 1, ball).Colour = Color.White.Faded(0);
        return body;
    }

    static Mesh Half(bool isLid)
    {
        var (low, high) = isLid ? (0f, 1.28f) : (-1.28f, 0f);
        // Texture heights run from the bottom: the lid takes 0.5 to 1 and the cup 0 to 0.5,
        // meeting at the same line as the vertices do at height 0.
        var (from, to) = isLid ? (0.5f, 1f) : (0f, 0.5f);
        var mesh = new Mesh(isLid ? "lid" : "cup")
        {
            Vertices = [new(-1.28f, low, 0), new(-1.28f, high, 0), new(1.28f, high, 0), new(1.28f, low, 0)],
            Uv = [new(0, from), new(0, to), new(1, to), new(1, from)],
            Indices = [[0, 1, 2, 0, 2, 3]],
        };
        mesh.Apply();
        return mesh;
    }

    static StateGraph OnStage()
    {
        // It hangs for a moment, then its weight wins.
        var fall = new Curve(
            new CurveKey(0, 0), new CurveKey(0.42f, 0.14f), new CurveKey(Landing, Floor, -13), new CurveKey(0.82f, Floor + 0.05f), new CurveKey(0.92f, Floor));
        // Comes down to the ball by 0.3 seconds, then shares its keys at 0.42 and Landing, slope
        // included, so that cords and ball fall as one. Change these keys in both curves.
        // Afterwards the cords go up alone.
        var cord = new Curve(new CurveKey(0, 6), new CurveKey(0.3f, 0), new CurveKey(0.42f, 0.14f), new CurveKey(Landing, Floor, -13), new CurveKey(1.5f, 8));
        var clip = new Clip("open", Length)
            .Move("ball", y: fall)
            .Move("cord left", y: cord).Move("cord right", y: cord)
            .Scale("ball",
                StageBuilder.Keys((0, 1), (0.66f, 0.96f), (0.74f, 1.12f), (0.86f, 0.97f), (1, 1), (2.3f, 1), (Burst, 1.12f)),
                StageBuilder.Keys((0, 1), (0.66f, 1.05f), (0.74f, 0.88f), (0.86f, 1.05f), (1, 1), (2.3f, 1), (Burst, 0.94f)))
            .Turn("ball", Shakes())
            .Animate<SpriteRenderer>("ball/seam", nameof(SpriteRenderer.Colour), null, null, null, StageBuilder.Keys((0, 0), (1.6f, 0), (2.0f, 1), (Burst, 1), (2.5f, 0)))
            .Move("ball/lid", StageBuilder.Keys((Burst, 0), (Length, -4.6f)), StageBuilder.Keys((Burst, 0), (Length, 4.4f)))
            .Move("ball/cup", StageBuilder.Keys((Burst, 0), (Length, 4.8f)), StageBuilder.Keys((Burst, 0), (Length, -0.6f)))
            .Turn("ball/lid", StageBuilder.Keys((Burst, 0), (Length, 150)))
            .Turn("ball/cup", StageBuilder.Keys((Burst, 0), (Length, -110)))
            .Show("ball", Clip.Steps((0, 1), (Length - 0.02f, 0)));
        // One state without a way out: the clip begins with the animator and waits for no trigger.
        var graph = new StateGraph("capsule on stage").Trigger("Charge").Trigger("Open");
        graph.State("open", clip: clip);
        return graph;
    }

    /// <summary>Three times, each time stronger.</summary>
    static Curve Shakes()
    {
        var keys = new System.Collections.Generic.List<(float, float)> { (0, 0), (1.26f, 0) };
        foreach (var (start, strength) in new[] { (1.28f, 4f), (1.66f, 8f), (2.06f, 15f) })
        {
            // Five swings to alternating sides, each weaker by 12% of the strength. With strength
            // 4 they are 4, -3.52, 3.04, -2.56 and 2.08 degrees, at 1.33 to 1.53 seconds, and rest
            // follows at 1.6. A burst of shaking takes 0.32 seconds, so the starts must lie
            // further apart than that; the last ends at 2.38, before Burst.
            for (var i = 0; i < 5; i++)
                keys.Add((start + 0.05f + i * 0.05f, (i % 2 == 0 ? 1 : -1) * strength * (1 - i * 0.12f)));
            keys.Add((start + 0.32f, 0));
        }

        return StageBuilder.Keys([.. keys]);
    }

    static StateGraph Waiting()
    {
        // Charge leads from rest through one full swell into a shake that loops until Open. Open
        // works from any state, so a capsule can also burst without charging.
        var graph = new StateGraph("capsule among others").Trigger("Charge").Trigger("Open");
        // Ends at 1.08, the size at which the shake clip holds the ball, so that the change of
        // state shows no jump.
        var swell = StageBuilder.Keys((0, 1), (0.15f, 0.88f), (0.4f, 1.16f), (0.6f, 1.08f));
        var shake = Sway.Curve(0.3f, 0, 7, 2);
        graph.State("rest", clip: new Clip("rest", 1, loops: true).Scale("ball", StageBuilder.Keys((0, 1)), StageBuilder.Keys((0, 1)))).To("charge").When("Charge");
        graph.State("charge", clip: new Clip("charge", 0.6f).Scale("ball", swell, swell)).To("shake").After(1);
        graph.State("shake", clip: new Clip("shake", 0.3f, loops: true).Turn("ball", shake).Scale("ball", StageBuilder.Keys((0, 1.08f)), StageBuilder.Keys((0, 1.08f))));
        graph.State("open", clip: new Clip("open", 0.7f)
            .Move("ball/lid", StageBuilder.Keys((0, 0), (0.7f, -2.4f)), StageBuilder.Keys((0, 0), (0.7f, 3.6f)))
            .Move("ball/cup", StageBuilder.Keys((0, 0), (0.7f, 1.8f)), StageBuilder.Keys((0, 0), (0.7f, -3.2f)))
            .Turn("ball/lid", StageBuilder.Keys((0, 0), (0.7f, 160)))
            .Turn("ball/cup", StageBuilder.Keys((0, 0), (0.7f, -140)))
            .Show("ball", Clip.Steps((0, 1), (0.68f, 0))));
        graph.FromAny("open").When("Open");
        return graph;
    }
}
