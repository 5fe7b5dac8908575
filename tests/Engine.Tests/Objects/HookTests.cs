/*
 * Checks when the hooks of components run, and how objects are found, walked over and destroyed.
 * Probe notes its hooks as "name hook" in the static Probe.Calls, which the constructor empties
 * before each test. Expect compares that list and empties it again, so each call names only what
 * has happened since the one before. Nothing runs by itself: frame hooks, postponed ends and posts
 * wait for Frame.
 */
using System;
using System.Linq;

public class HookTests : EngineTest
{
    public HookTests() => Probe.Calls.Clear();

    [Fact]
    public void Hooks_run_in_their_order()
    {
        var probe = new SceneObject("a").Add<Probe>();
        // Both hooks run inside Add, before any frame.
        Expect("a created", "a enabled");
        Frame();
        Expect("a first", "a frame");
        probe.Enabled = false;
        Expect("a leaving", "a disabled");
        Frame();
        probe.Enabled = true;
        Frame();
        // The frame spent disabled left nothing behind, and "first" does not come a second time.
        Expect("a enabled", "a frame");
        // Destroy calls only the leaving hook at once; the other two wait for the next frame.
        // DestroyNow runs all three before it returns.
        EngineObject.Destroy(probe.Object);
        Expect("a leaving");
        Frame();
        Expect("a disabled", "a destroyed");
    }

    [Fact]
    public void Below_an_inactive_parent_only_creation_runs()
    {
        var parent = new SceneObject("p") { Active = false };
        new SceneObject("a", parent.Transform).Add<Probe>();
        Frame();
        Expect("a created");
        // Switching the parent on enables the component at once, but its first hook still waits
        // for a frame.
        parent.Active = true;
        Expect("a enabled");
        Frame();
        Expect("a first", "a frame");
        EngineObject.DestroyNow(parent);
        Expect("a leaving", "a disabled", "a destroyed");
    }

    [Fact]
    public void A_destroyed_object_is_none_at_once_with_all_below()
    {
        var parent = new SceneObject("p");
        var child = new SceneObject("c", parent.Transform).Add<Probe>();
        EngineObject.Destroy(parent);
        // The references still point to objects, but == takes a destroyed one for null. That holds
        // before any frame has run.
        Assert.True(parent == null && child == null && child!.Object == null);
        Assert.Null(World.Find<Probe>());
        Assert.Null(World.Find("p"));
        Assert.Null(parent!.Get<Transform>());
        Assert.Equal("c", child!.Name);
        // As a plain object the child would be compared by reference and look alive, so IsNone has
        // to be asked.
        Assert.True(((object)child).IsNone());
    }

    [Fact]
    public void Whoever_knows_a_part_of_a_destroyed_tree_keeps_none_of_the_others()
    {
        var parent = new SceneObject("p");
        var child = new SceneObject("c", parent.Transform).Transform;
        var grandchild = new SceneObject("g", child).Transform;
        EngineObject.Destroy(parent);
        Assert.Same(child, grandchild.Parent);      // those who are told of the end still find each other
        Frame();
        // With the links cut, a reference kept to one part no longer reaches the rest.
        Assert.True(child.Parent is null && grandchild.Parent is null && child.ChildCount == 0);
    }

    [Fact]
    public void A_walk_over_children_may_destroy_them()
    {
        var parent = new SceneObject("p");
        for (var i = 0; i < 5; i++)
            new SceneObject("c" + i, parent.Transform);
        foreach (var child in parent.Transform.Children)
            EngineObject.Destroy(child.Object);
        // Destroyed children leave the count at once, without a frame, and the walk still had to
        // reach all five.
        Assert.Equal(0, parent.Transform.ChildCount);
    }

    [Fact]
    public void Steps_follow_their_numbers_and_then_age()
    {
        // They are made in the order late, a, early, b. The numbers put early (-10) before and
        // late (10) after the probes without one; a and b follow their age.
        var made = new SceneObject("late").Add<Late>();
        new SceneObject("a").Add<Probe>();
        new SceneObject("early").Add<Early>();
        new SceneObject("b").Add<Probe>();
        Frame();
        Probe.Calls.Clear();
        Frame();
        Expect("early frame", "a frame", "b frame", "late frame");
        made.Object.Active = false;
        made.Object.Active = true;
        Frame();
        // Switching off and on adds entries of its own, so only the last is compared: late keeps
        // its place by number.
        Assert.Equal("late frame", Probe.Calls[^1]);
    }

    [Fact]
    public void A_component_made_in_a_frame_step_waits_for_the_next_frame()
    {
        new SceneObject("maker").Add<Maker>();
        Frame();
        // Creation and enabling happen within the maker's step, but neither "first" nor "frame"
        // may follow in that same frame.
        Expect("made created", "made enabled");
        Frame();
        Assert.Contains("made frame", Probe.Calls);
    }

    [Fact]
    public void An_exception_ends_only_its_own_hook()
    {
        new SceneObject("bad").Add<Failing>();
        new SceneObject("a").Add<Probe>();
        Frame();
        Assert.Equal(["Exception: bad (Failing): no"], Logged);
        Assert.Contains("a frame", Probe.Calls);
    }

    [Fact]
    public void Children_are_found_parent_first_and_by_path()
    {
        var root = new SceneObject("Root");
        var spine = new SceneObject("spine", root.Transform);
        var head = new SceneObject("head", spine.Transform) { Active = false };
        // A bare name is searched at any depth, a path step by step, and inactive objects count
        // too.
        Assert.True(root.Find("head") == head && root.Find("spine/head") == head && root.Find("spine/foot") == null);
        var found = new System.Collections.Generic.List<Transform>();
        // Scope.Children begins with the object itself and includes the inactive head.
        root.GetAll(Scope.Children, found);
        Assert.Equal(["Root", "spine", "head"], found.Select(t => t.Name));
        Assert.Same(root.Transform, head.Get<Transform>(Scope.Parents)!.Root);
    }

    [Fact]
    public void The_world_finds_active_objects_past_inactive_ones_of_the_same_name()
    {
        var root = new SceneObject("Root");
        var hidden = new SceneObject("panel", root.Transform) { Active = false };
        new SceneObject("title", hidden.Transform);
        var shown = new SceneObject("panel", root.Transform);
        var title = new SceneObject("title", shown.Transform);
        Assert.Same(shown, World.Find("panel"));
        // The first "panel" of this path is inactive, so the search has to go back and try the
        // second. Find on an object takes the first one, active or not.
        Assert.Same(title, World.Find("Root/panel/title"));
        Assert.Same(title, World.Find("title"));
        Assert.Same(hidden, root.Find("panel"));
    }

    [Fact]
    public void The_machine_is_heard_by_enabled_components_only()
    {
        var heard = "";
        foreach (var name in new[] { "a", "b", "c" })
            new SceneObject(name).Add<Listener>().Heard = what => heard += what;
        World.Find("a")!.Active = false;
        // With "a" inactive, the first listener found is that of "b", which leaves only "c" to
        // hear the notice.
        World.Find<Listener>()!.Enabled = false;
        World.Notify(Notice.Resumed);
        Assert.Equal("c", heard);
    }

    [Fact]
    public void What_is_posted_while_posts_run_waits_for_the_next_frame()
    {
        var runs = 0;
        void Again()
        {
            runs++;
            // If new posts ran in the same round, this would never end. Three frames give three
            // runs.
            World.Post(Again);
        }

        World.Post(Again);
        Frames(3);
        Assert.Equal(3, runs);
    }

    static void Expect(params string[] calls)
    {
        Assert.Equal(calls, Probe.Calls);
        Probe.Calls.Clear();
    }

    [UpdateOrder(-10)]
    sealed class Early : Probe;

    [UpdateOrder(10)]
    sealed class Late : Probe;

    sealed class Maker : Component
    {
        bool made;

        protected override void OnFrame()
        {
            // Without this flag each frame would make another probe.
            if (!made)
                new SceneObject("made").Add<Probe>();
            made = true;
        }
    }

    sealed class Listener : Component
    {
        public Action<string>? Heard { get; set; }

        protected override void OnResumed() => Heard?.Invoke(Name);
    }

    sealed class Failing : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("no");
    }
}
