/*
 * Checks how an Animator moves through the states of a graph, poses the arm of an Actor and tells
 * other objects about it. A typical test builds an Actor, gives its Animator an order such as
 * Play, CrossFade or Set, lets time pass with Frame or Frames, and compares the state and the
 * arm's position. A frame without a given length takes 0.02 s, and State.Time counts in lengths of
 * the state instead of seconds, so expected times follow from the clip lengths. Clips made by
 * Actor.Hold park the arm at an x of their own, which makes x show the clips at work and their
 * shares.
 */
using System;
using System.Linq;
using System.Numerics;

public class AnimatorTests : EngineTest
{
    /// <summary>
    /// These are state ids, the checksums of the state names, while Actor.Idle and Actor.Attack are
    /// the x at which the arm is held.
    /// </summary>
    static readonly int Idle = Crc32.Of("Idle");
    static readonly int Attack = Crc32.Of("Attack");

    [Fact]
    public void Loops_count_up_and_others_hold_their_last_pose()
    {
        // 120 frames make 2.4 s, and with a length of 1 s the time reads 2.4: rounds add up and
        // are not wrapped to 0.4.
        var actor = new Actor();
        Frames(120);
        Assert.Equal((Idle, 1f, true), (actor.Animator.State.Id, actor.Animator.State.Length, actor.Animator.State.Loops));
        Assert.Equal(2.4, actor.Animator.State.Time, 3);
        // The start is a share too: 0.5 of 2 s, then 100 frames or 2 s add one whole length and
        // give 1.5, past the end of a clip that does not loop.
        actor.Animator.Play(Attack, time: 0.5f);
        Frames(100);
        Assert.Equal(1.5, actor.Animator.State.Time, 3);
        Assert.Equal(Actor.Attack, actor.X);
    }

    [Fact]
    public void A_cross_fade_lasts_a_share_of_its_source_which_is_current_until_then()
    {
        var actor = new Actor();
        Frame();
        // 0.2 of Idle's 1 s is 0.2 s, or 10 frames. After 5 of them both clips weigh one half, so
        // x is (1 + 5) / 2 = 3.
        actor.Animator.CrossFade(Attack, 0.2f);
        Frames(5);
        Assert.Equal((Idle, true), (actor.Animator.State.Id, actor.Animator.InTransition));
        Assert.Equal("Idle Attack", $"{actor.Animator.CurrentClips[0].Name} {actor.Animator.NextClips[0].Name}");
        Assert.Equal((Actor.Idle + Actor.Attack) / 2, actor.X, 3);
        Frames(5);
        Assert.Equal((Attack, false), (actor.Animator.State.Id, actor.Animator.InTransition));
        // Attack has run since the fade began: 0.2 s of its 2 s is 0.1.
        Assert.Equal(0.1, actor.Animator.State.Time, 3);
        Assert.Equal(Actor.Attack, actor.X, 3);
    }

    [Fact]
    public void Other_clips_keep_state_and_time_and_a_cross_fade_starts_from_the_last_pose()
    {
        var actor = new Actor();
        actor.Animator.Set(Crc32.Of("MoveRate"), 0.5f);
        actor.Animator.Play(Attack);
        // 25 frames are 0.5 s, a quarter of Attack's 2 s, which is the 0.25 that must survive the
        // change of tables below.
        Frames(25);

        actor.Animator.Table = null;
        actor.Animator.Table = new ClipTable(new ClipTable(Actor.TwoStates()) { ["Attack"] = Actor.Hold("Kick", 9, 2) });
        // The fade leads from Attack to Attack, and its source lasts 2 s, so it takes 1 s or 50
        // frames. Halfway x is (5 + 9) / 2 = 7, which shows that it leaves from the pose of the
        // old clip although the table already holds Kick.
        actor.Animator.CrossFade(Attack, 0.5f);
        Assert.Equal((Attack, 0.25f), (actor.Animator.State.Id, actor.Animator.State.Time));
        Frames(25);
        Assert.Equal((Actor.Attack + 9) / 2, actor.X, 3);
        Frames(25);
        Assert.Equal(9, actor.X, 3);

        // The share of 0.5 that Kick had reached is kept, and 0.04 s of the new 4 s adds 0.01.
        actor.Animator.Table!["Attack"] = Actor.Hold("Punch", 3, 4);
        Frame(0.04);
        Assert.Equal((3f, 4f), (actor.X, actor.Animator.State.Length));
        Assert.Equal(0.5 + 0.01, actor.Animator.State.Time, 3);
        // TwoStates declares no MoveRate, yet the number set before the tables changed is still
        // there.
        Assert.Equal(0.5f, actor.Animator.Get(Crc32.Of("MoveRate")));
    }

    [Fact]
    public void An_animator_that_goes_gives_its_pose_back_to_the_next()
    {
        var actor = new Actor();
        actor.Animator.Play(Attack);
        Frame();
        // The arm goes back to the place that Actor gave it before the Animator was added.
        EngineObject.DestroyNow(actor.Animator);
        Assert.Equal(new Vector3(0, 7, 0), actor.Arm.LocalPosition);
    }

    [Fact]
    public void A_table_made_over_another_has_its_pairs_of_that_moment()
    {
        var first = new ClipTable(Actor.TwoStates()) { ["Idle"] = Actor.Hold("a", 0, 1) };
        var second = new ClipTable(first);
        // The indexer answers with the table's own pair only, so a cleared slot reads null even
        // though the graph has a clip for Idle. The second table copied its pairs when it was made
        // and still has "a".
        first["Idle"] = null;
        Assert.Null(first["Idle"]);
        Assert.Equal("a", second["Idle"]!.Name);
    }

    [Fact]
    public void A_table_without_the_current_state_leads_to_the_default_state()
    {
        var actor = new Actor();
        actor.Animator.Play(Attack);
        Frame();
        var graph = new StateGraph("other");
        graph.State("Sleep", clip: Actor.Hold("Sleep", 4, 1));
        actor.Animator.Table = new ClipTable(graph);
        // The old state id means nothing in the new graph, so this frame enters Sleep, its only
        // state.
        Frame();
        Assert.Equal((Crc32.Of("Sleep"), 4f), (actor.Animator.State.Id, actor.X));
    }

    [Fact]
    public void What_is_missing_answers_neutrally_and_the_game_goes_on()
    {
        var actor = new Actor();
        Assert.False(actor.Animator.Play(1));
        Assert.False(actor.Animator.HasState(1));
        Assert.True(actor.Animator.HasState(Attack, 0));
        Assert.False(actor.Animator.HasState(Attack, 1));
        actor.Animator.Table = null;
        Assert.False(actor.Animator.CrossFade(Idle, 0.2f));
        Assert.Equal((0, 0f, false), (actor.Animator.State.Id, actor.Animator.Get(5), actor.Animator.Initialized));
        Frame();
        // The whole sequence leaves two messages, so some of these misses are answered without
        // one.
        Assert.Equal(2, Logged.Count);
    }

    [Fact]
    public void A_shown_object_starts_anew_but_keeps_a_play_made_while_hidden()
    {
        var graph = Actor.TwoStates().Trigger("hit").Number("rate", 2);
        var (hit, rate) = (Crc32.Of("hit"), Crc32.Of("rate"));
        var actor = new Actor(graph);
        actor.Animator.Play(Attack);
        actor.Animator.Speed = 0.5f;
        actor.Animator.Set(rate, 3);
        Frame();

        actor.Object.Active = false;
        // A trigger set while the object is hidden is dropped when it is shown, whereas the number
        // keeps 3 and does not fall back to the graph's 2.
        actor.Animator.Set(hit, true);
        actor.Object.Active = true;
        Assert.Equal((Idle, 0f), (actor.Animator.State.Id, actor.Animator.State.Time));
        Assert.Equal((false, 3f, 0.5f), (actor.Animator.Is(hit), actor.Animator.Get(rate), actor.Animator.Speed));

        actor.Object.Active = false;
        actor.Animator.Play(Attack, time: 0.5f);
        actor.Object.Active = true;
        Assert.Equal((Attack, 0.5f), (actor.Animator.State.Id, actor.Animator.State.Time));

        // Switching only the component off and on does not restart the graph, unlike hiding the
        // whole object.
        actor.Animator.Enabled = false;
        actor.Animator.Enabled = true;
        Assert.Equal(Attack, actor.Animator.State.Id);
    }

    [Fact]
    public void At_speed_0_the_pose_is_still_written()
    {
        var actor = new Actor();
        actor.Animator.Speed = 0;
        Frame();
        // Moving the arm by hand proves that the second frame writes the pose again, although the
        // time stays at 0.
        actor.Arm.LocalPosition = Vector3.Zero;
        Frame();
        Assert.Equal((Actor.Idle, 0f), (actor.X, actor.Animator.State.Time));
    }

    [Fact]
    public void An_update_by_0_shows_a_change_within_the_call()
    {
        var actor = new Actor();
        Frame();
        actor.Animator.Play(Attack);
        // No frame runs after Play, so the new x can only come from this update.
        actor.Animator.Update(0);
        Assert.Equal(Actor.Attack, actor.X);
    }

    [Fact]
    public void Transitions_follow_switches_triggers_and_the_end_of_a_state()
    {
        var graph = new StateGraph("g").Switch("run").Trigger("hit");
        graph.State("Idle").To("Run").When("run");
        graph.State("Run").To("Idle").Unless("run");
        // After(1) leaves the state at its full length, here 0.1 s or 5 frames.
        graph.State("Hurt", clip: new Clip("Hurt", 0.1f)).To("Idle").After(1);
        graph.FromAny("Hurt").When("hit");
        var animator = new Actor(graph).Animator;
        // Single throws if the current state is none of the three, so a wrong id cannot pass for a
        // name.
        string Now() => new[] { "Idle", "Run", "Hurt" }.Single(n => Crc32.Of(n) == animator.State.Id);

        Frame();
        animator.Set(Crc32.Of("run"), true);
        Frame();
        Assert.Equal("Run", Now());
        animator.Set(Crc32.Of("hit"), true);
        Frame();
        // The transition uses up the trigger, or the graph would enter Hurt again.
        Assert.Equal(("Hurt", false), (Now(), animator.Is(Crc32.Of("hit"))));
        Frames(4);
        Assert.Equal("Hurt", Now());
        // Hurt ends within these frames and leads to Idle, which moves on to Run at once because
        // the switch "run" is still on.
        Frames(3);
        Assert.Equal("Run", Now());
    }

    [Theory]
    [InlineData(-1, 0, "slow")]
    [InlineData(0.5, 1, "slow mid")]
    [InlineData(1, 2, "mid")]
    [InlineData(2.5, 5, "mid fast")]
    [InlineData(9, 8, "fast")]
    public void A_blend_mixes_the_two_clips_around_its_parameter(float rate, float x, string clips)
    {
        var graph = new StateGraph("g").Number("rate", rate);
        graph.State("Move").Blend("rate", (0, "slow"), (1, "mid"), (4, "fast"));
        var actor = new Actor(graph);
        // The state names only slots, and the table supplies their clips. Each x is twice its
        // threshold, so the result is twice the rate held within 0 to 4: 2.5 lies midway between 1
        // and 4 and gives (2 + 8) / 2 = 5, and 9 gives 8. Clips without a share are not listed.
        foreach (var (slot, at) in new[] { ("slow", 0f), ("mid", 2f), ("fast", 8f) })
            actor.Animator.Table![slot] = Actor.Hold(slot, at, 1, true);
        Frame();
        Assert.Equal(x, actor.X, 3);
        Assert.Equal(clips, string.Join(' ', actor.Animator.CurrentClips.ToArray().Select(c => c.Name)));
    }

    [Fact]
    public void Upper_layers_cover_only_what_their_clips_move()
    {
        var graph = Actor.TwoStates();
        graph.Layer().State("Wave", clip: new Clip("Wave", 1).Move("arm", z: Clip.Steps((0, 3))));
        var actor = new Actor(graph);
        Frame();
        // x comes from Idle below, z from Wave above, and y keeps the actor's own 7 because
        // neither clip moves it.
        Assert.Equal(new Vector3(Actor.Idle, 7, 3), actor.Arm.LocalPosition);
    }

    [Fact]
    public void Calls_come_after_all_animators_once_a_round_and_not_over_a_jump()
    {
        var graph = new StateGraph("g");
        // x rises by 4 a second, from 0 to 1 in 0.25 s. The calls are added out of order but are
        // heard by their time.
        graph.State("Walk", clip: new Clip("Walk", 0.25f, true)
            .Move("arm", x: new Curve(new CurveKey(0, 0, 0, 4), new CurveKey(0.25f, 1, 4)))
            .Call(0.2f, "Place").Call(0, "Count", 4).Call(0.125f, "Hear", "step"));
        var first = new Actor(graph);
        var second = new Actor(graph);
        // 0.6 of 0.25 s is 0.15 s, so the calls at 0 and 0.125 are jumped over and stay unheard in
        // the first round.
        second.Animator.Play(Crc32.Of("Walk"), time: 0.6f);
        for (var i = 0; i < 5; i++)
            Frame(0.0625);
        // The fourth frame ends at 0.25 s, where x has wrapped to 0. Place, due at 0.2, runs after
        // the pose is written and so reads 0, and the call at 0 of the next round follows. The
        // second actor's first frame ends at 0.2125 s, where x is 0.85.
        Assert.Equal(["4", "step", "arm at 0", "4"], first.Hearer.Heard);
        Assert.Equal(["arm at 0.85", "4", "step", "arm at 0.85"], second.Hearer.Heard);
    }

    [Fact]
    public void Behaviours_hear_of_the_state_that_a_fade_leads_to()
    {
        var follower = new Follower();
        var graph = Actor.TwoStates();
        graph.State("Dance", clip: Actor.Hold("Dance", 0, 1)).With(follower);
        var actor = new Actor(graph);
        Frame();
        actor.Animator.CrossFade(Crc32.Of("Dance"), 0.5f);
        // The update by 0 enters Dance and reports time 0 while the fade still runs. The frame of
        // 0.1 s then adds a tenth of Dance's 1 s.
        actor.Animator.Update(0);
        Frame(0.1);
        Assert.Equal("enter Dance, 0, 0.1, ", follower.Told);
    }

    [Fact]
    public void Out_of_sight_time_goes_on_and_bones_rest_until_they_are_drawn()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Orthographic = true;
        camera.Transform.Position = new Vector3(0, 0, -10);
        var graph = new StateGraph("g");
        // x equals the time in this clip, so the arm shows which moment was last written to it.
        graph.State("Go", clip: new Clip("Go", 1).Move("arm", x: new Curve(new CurveKey(0, 0, 0, 1), new CurveKey(1, 1, 1))));
        var actor = new Actor(graph);
        var renderer = actor.Object.Add<MeshRenderer>();
        renderer.Mesh = Mesh.Quad("body", new Rect(-1, -1, 2, 2));
        actor.Animator.Enabled = false;
        actor.Animator.Enabled = true;
        actor.Object.Transform.Position = new Vector3(100, 0, 0);
        Frames(10);
        Assert.Equal(0, actor.X);
        Assert.Equal(0.2, actor.Animator.State.Time, 3);
        // Back in view, a single frame brings the arm to 0.22, the time that went on while it was
        // hidden, and not to 0.02.
        actor.Object.Transform.Position = Vector3.Zero;
        Frame();
        Assert.Equal(0.22, actor.X, 3);
        actor.Object.Transform.Position = new Vector3(100, 0, 0);
        actor.Animator.CullBones = false;
        Frames(10);
        Assert.Equal(0.42, actor.X, 3);
    }

    sealed class Follower : StateBehaviour
    {
        public string Told { get; private set; } = "";

        /// <summary>
        /// Reads the clip from NextClips, so it needs a fade under way when the state is entered.
        /// </summary>
        protected internal override void OnEnter(Animator animator, int layer) => Told += $"enter {animator.NextClips[0].Name}, ";

        protected internal override void OnUpdate(Animator animator, int layer, float time) => Told += $"{MathF.Round(time, 3)}, ";
    }
}
