/*
 * Checks clips by what they write to scene objects, through a ClipPlayer on its own or through an
 * Animator. The first tests cover the values a clip can set, how they are given back, the fields
 * it refuses and the shape of its curves. The later ones let a player run to the end of a clip,
 * and send an animated template through a bundle and back. Line makes straight curves over one
 * second, so values at half time are easy to foresee.
 */
using System;
using System.Linq;
using System.Numerics;

public class ClipTests : EngineTest
{
    [Fact]
    public void A_clip_sets_places_switches_sprites_colours_and_numbers()
    {
        var (icon, other) = (new Sprite(new Texture("a", 1, 1)), new Sprite(new Texture("b", 1, 1)));
        var player = new SceneObject("root").Add<ClipPlayer>();
        var part = new SceneObject("part", player.Transform).Add<SpriteRenderer>();
        part.Sprite = icon;
        part.Transform.LocalPosition = new Vector3(1, 2, 3);
        var lamp = new SceneObject("lamp", player.Transform);
        player.Clips =
        [
            new Clip("all", 1)
                .Move("part", y: Line(0, 10))
                .Turn("part", Line(0, 90))
                .Scale("part", x: Line(1, 3))
                .Show("lamp", Clip.Steps((0, 0), (0.6f, 1)))
                .Exchange<SpriteRenderer>("part", nameof(SpriteRenderer.Sprite), (0, icon), (0.4f, other))
                .Animate<SpriteRenderer>("part", nameof(SpriteRenderer.Colour), null, null, null, Line(1, 0))
                .Animate<SpriteRenderer>("part", nameof(SpriteRenderer.Order), Line(0, 7))
                .Move("nowhere", Line(0, 1)),
            new Clip("none", 1).Move("lamp", x: Line(0, 1)),
        ];

        // Play writes the pose within the call, so no frame is needed. At 0.5 each line is
        // halfway, the lamp is still off as it turns on at 0.6, the sprite has changed at 0.4, and
        // the order 3.5 is rounded to 4. The track for "nowhere" finds no child and does no harm.
        player.Play("all", 0.5f);
        Assert.Equal(new Vector3(1, 5, 3), part.Transform.LocalPosition);
        Assert.Equal(45, part.Transform.LocalAngles.Z, 3);
        Assert.Equal(new Vector3(2, 1, 1), part.Transform.LocalScale);
        Assert.Equal((false, other, 4), (lamp.Active, part.Sprite, part.Order));
        Assert.Equal(new Color(1, 1, 1, 0.5f), part.Colour);

        // The new clip moves only the lamp, so everything the old one had changed on the part
        // returns to its earlier value.
        player.Play("none");
        Assert.Equal(new Vector3(1, 2, 3), part.Transform.LocalPosition);
        Assert.Equal((true, icon, 0, Color.White), (lamp.Active, part.Sprite, part.Order, part.Colour));
    }

    [Fact]
    public void A_clip_refuses_a_field_that_no_component_stores() =>
        Assert.Throws<ArgumentException>(() => new Clip("c", 1).Animate<SpriteRenderer>("part", "Color", Line(0, 1)));

    [Fact]
    public void Smooth_curves_never_swing_beyond_their_keys()
    {
        // The level stretch between two steep sides is where a smooth curve would tend to
        // overshoot 10.
        var curve = Clip.Smooth((0, 0), (0.1f, 10), (0.9f, 10), (1, 0));
        for (var t = 0f; t <= 1; t += 0.01f)
            Assert.InRange(curve.At(t), -0.001f, 10.001f);
    }

    [Fact]
    public void A_player_runs_one_clip_to_its_end()
    {
        var actor = new Actor();
        // Otherwise the Animator would move the same arm as the player.
        actor.Animator.Enabled = false;
        var player = actor.Object.Add<ClipPlayer>();
        player.Clips = [Actor.Hold("a", 1, 0.1f).Call(0, "Hear", "a"), Actor.Hold("b", 2, 0.1f, true)];
        Assert.True(player.Play());
        // 4 frames are 0.08 s of a clip of 0.1 s, and the 2 after that pass its end, where the arm
        // keeps its last x.
        Frames(4);
        Assert.True(player.Playing("a"));
        Assert.False(player.Playing("b"));
        Frames(2);
        Assert.Equal((false, 1f), (player.Playing("a"), actor.X));
        // Rewinding sets a finished clip running again from 0, but does not by itself repeat the
        // call at 0.
        player.Rewind();
        Assert.Equal((true, 0f), (player.Playing(), player.Time));
        Assert.Equal(["a"], actor.Hearer.Heard);
        Assert.False(player.Play("c"));
    }

    [Fact]
    public void An_animated_body_comes_back_from_a_bundle()
    {
        var graph = Actor.TwoStates().Trigger("go");
        // The blend names slots and has no clips of its own. At rate 1 only the slot Attack
        // counts, and the table fills it with Kick, whose x is 3.
        graph.State("End").Blend("rate", (0, "Idle"), (1, "Attack")).With(new Greeter());
        graph.FromAny("End").When("go");
        var table = new ClipTable(graph) { ["Attack"] = Actor.Hold("Kick", 3, 1) };
        var template = SceneObject.Template("actor");
        new SceneObject("arm", template.Transform);
        var animator = template.Add<Animator>();
        (animator.Table, animator.CullBones) = (table, false);
        var skin = template.Add<SkinnedRenderer>();
        skin.Bones = [template.Transform];
        skin.Mesh = new Mesh("skin")
        {
            Vertices = [default], Weights = [new BoneWeight(0)], BindPoses = [Matrix4x4.CreateTranslation(1, 2, 3)],
        };

        var bytes = new BundleWriter();
        bytes.Add("actor.prefab", template);
        bytes.Add("graph.asset", graph);
        bytes.Add("table.asset", table);
        bytes.Add("kick.anim", table["Attack"]!);
        bytes.Add("skin.mesh", skin.Mesh);
        // The graph still refers to its own clips, even to the one the table replaces, and a build
        // fails for an asset that is in no bundle.
        foreach (var motion in graph.Layers[0].Find(Crc32.Of("Idle"))!.Motions.Concat(graph.Layers[0].Find(Crc32.Of("Attack"))!.Motions))
            bytes.Add($"{motion.Slot}.anim", motion.Clip!);
        var copy = EngineObject.Instantiate(Load<Animator>(bytes.ToArray(), "actor"));
        copy.Set(Crc32.Of("rate"), 1);
        copy.Set(Crc32.Of("go"), true);
        Frames(2);

        // The name "hello" shows that the behaviour came back with the graph, as only Greeter sets
        // it.
        Assert.Equal((3f, "hello"), (copy.Find("arm")!.Transform.LocalPosition.X, copy.Name));
        Assert.Equal(skin.Mesh.BindPoses, copy.Get<SkinnedRenderer>()!.Mesh!.BindPoses);
        Assert.Equal(skin.Mesh.Weights, copy.Get<SkinnedRenderer>()!.Mesh!.Weights);
        Assert.Empty(Logged);
    }

    /// <summary>
    /// Opening and loading both end in later frames, so each is waited for before its result is
    /// used.
    /// </summary>
    static T Load<T>(byte[] bundle, string name) where T : EngineObject
    {
        var opened = Bundle.Open(bundle);
        Until(opened);
        var load = opened.Result!.Load(name, typeof(T));
        Until(load);
        return (T)load.Result!;
    }

    /// <summary>
    /// Both keys have the slope of the straight line between them, which keeps the curve from
    /// bending: Line(0, 10) is 5 at 0.5.
    /// </summary>
    static Curve Line(float from, float to) => new(new CurveKey(0, from, 0, to - from), new CurveKey(1, to, to - from));

    sealed class Greeter : StateBehaviour
    {
        protected internal override void OnEnter(Animator animator, int layer) => animator.Name = "hello";
    }
}
