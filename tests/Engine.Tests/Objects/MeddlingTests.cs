/*
 * Checks that the tree and the hooks stay in order when a hook destroys, moves or switches objects
 * while others are still to be called. The constructor puts a meddler and then a probe below one
 * parent, runs a frame so that their first hooks are over, and empties Probe.Calls. A test gives
 * the meddler something to do, sets off the hook, and reads in Probe.Calls what its neighbour went
 * through. Act turns the phrases of the test data into deeds.
 */
using System;
using System.Linq;

/// <summary>Hooks that change the tree in the middle of what has called them.</summary>
public class MeddlingTests : EngineTest
{
    readonly SceneObject parent = new("parent");
    readonly Meddler meddler;
    readonly Probe neighbour;

    public MeddlingTests()
    {
        meddler = new SceneObject("meddler", parent.Transform).Add<Meddler>();
        neighbour = new SceneObject("neighbour", parent.Transform).Add<Probe>();
        Frame();
        Probe.Calls.Clear();
    }

    public override void Dispose()
    {
        // The delegate is static and would otherwise run for the meddlers of later tests.
        Meddler.WhenCreated = null;
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_component_may_destroy_its_object_when_it_is_created(bool now)
    {
        var destroyed = 0;
        Meddler.WhenCreated = m =>
        {
            m.WhenDestroyed = () => destroyed++;
            End(m.Object, now);
        };
        // The component has already ended when Add returns, so what comes back equals null; the
        // same goes for the copy below.
        Assert.True(new SceneObject("short").Add<Meddler>() == null);
        Assert.True(EngineObject.Instantiate(meddler, parent.Transform) == null);
        Frame();
        // Without "now" the end comes only in the frame, so the count is taken after it: one for
        // the new object and one for the copy. The parent keeps its two children from the
        // constructor.
        Assert.Equal(2, destroyed);
        Assert.Equal(2, parent.Transform.ChildCount);
    }

    [Fact]
    public void What_a_copy_moves_away_while_it_is_created_wakes_with_it()
    {
        var template = SceneObject.Template("template");
        template.Add<Meddler>();
        // Below a template no hooks run. The first call noted is that of the copy.
        new SceneObject("detached", template.Transform).Add<Probe>();
        // The probe is taken out of the copy before its own turn to wake, and must still be woken,
        // and only once.
        Meddler.WhenCreated = m => m.Find("detached")!.Transform.SetParent(null);
        EngineObject.Instantiate(template);
        Expect("detached created", "detached enabled");
        Frame();
        // First hooks come before all frame steps, so "detached first" precedes the step of the
        // older neighbour.
        Expect("detached first", "neighbour frame", "detached frame");
    }

    [Fact]
    public void A_copy_can_run_routines_when_it_is_created()
    {
        Routine? routine = null;
        Meddler.WhenCreated = m => routine = m.Run(Waiting());
        EngineObject.Instantiate(meddler.Object);
        // The routine has stopped at its yield, so it must be waiting and not ended.
        Assert.False(routine!.Ended);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Enabling_may_switch_off_the_parent()
    {
        parent.Active = false;
        Probe.Calls.Clear();
        // The meddler is enabled before its neighbour and switches the parent off in between. The
        // neighbour must hear nothing, neither enabled nor disabled, hence the empty Expect.
        meddler.WhenEnabled = () => parent.Active = false;
        parent.Active = true;
        Assert.False(parent.Active);
        Frame();
        Expect();
    }

    [Fact]
    public void Switching_off_and_on_while_being_enabled_gives_no_second_step()
    {
        var frames = 0;
        var again = true;
        meddler.WhenFrame = () => frames++;
        meddler.WhenEnabled = () =>
        {
            if (!again)
                return;
            // Set before the switching, which enables the meddler and so calls this handler again.
            again = false;
            (meddler.Enabled, meddler.Enabled) = (false, true);
        };
        (meddler.Enabled, meddler.Enabled) = (false, true);
        Frame();
        Assert.Equal(1, frames);

        var late = new SceneObject("late").Add<Meddler>();
        late.WhenFrame = () => frames++;
        // The component leaves and comes back between its first hook and its step of the same
        // frame, and must still get exactly one.
        late.WhenFirst = () => (late.Enabled, late.Enabled) = (false, true);
        Frame();
        // One step from before, one more of the meddler and one of the late component.
        Assert.Equal(3, frames);
    }

    [Theory]
    [InlineData("destroy me")]
    [InlineData("destroy me now")]
    [InlineData("destroy the parent")]
    [InlineData("destroy the parent now")]
    [InlineData("disable me")]
    [InlineData("switch off the parent")]
    public void Others_leave_once_whatever_the_first_one_does(string act)
    {
        meddler.WhenLeaving = () =>
        {
            // Cleared first, because the act may itself make the meddler leave and would otherwise
            // run again.
            meddler.WhenLeaving = null;
            Act(act);
        };
        parent.Active = false;
        Frame();
        // The acts that destroy the parent add further calls, so the two hooks are counted instead
        // of comparing the whole list.
        Assert.Equal(1, Probe.Calls.Count(c => c == "neighbour leaving"));
        Assert.Equal(1, Probe.Calls.Count(c => c == "neighbour disabled"));
    }

    [Theory]
    [InlineData("destroy me")]
    [InlineData("destroy me now")]
    [InlineData("disable me")]
    [InlineData("move me away")]
    public void A_step_may_end_or_move_its_own_object(string act)
    {
        meddler.WhenFrame = () =>
        {
            meddler.WhenFrame = null;
            Act(act);
        };
        Frames(2);
        // One step for each of the two frames: when the meddler drops out in the middle of a
        // round, its neighbour is neither skipped nor called twice.
        Expect("neighbour frame", "neighbour frame");
    }

    [Fact]
    public void A_component_that_is_destroyed_with_its_object_ends_once()
    {
        EngineObject.Destroy(neighbour);
        // The component is still waiting for its end when its object is ended at once; each last
        // hook may run only one time.
        EngineObject.DestroyNow(neighbour.Object);
        Frame();
        Expect("neighbour leaving", "neighbour disabled", "neighbour destroyed");
    }

    [Fact]
    public void Nobody_hangs_below_what_a_leaving_handler_has_put_below_it()
    {
        var rest = new SceneObject("rest") { Active = false };
        // Moving below the inactive object makes the meddler leave, and its handler then hangs
        // that object below the meddler. The ring exists only after the handler has run, so a
        // check made before it would miss it. The meddler keeps its old parent.
        meddler.WhenLeaving = () => rest.Transform.SetParent(meddler.Transform);
        Assert.Throws<InvalidOperationException>(() => meddler.Transform.SetParent(rest.Transform));
        Assert.Same(parent.Transform, meddler.Transform.Parent);
    }

    [Theory]
    [InlineData("first")]
    [InlineData("last")]
    [InlineData("away")]
    [InlineData("end")]
    public void A_walk_meets_every_child_once(string move)
    {
        for (var i = 0; i < 4; i++)
            new SceneObject("more", parent.Transform);
        var met = 0;
        // A plain index would fail for "last": the next child slides into the freed place and is
        // skipped, and the moved one is met again later. An index of 99, beyond the end, is
        // allowed and means the last place.
        foreach (var child in parent.Transform.Children)
        {
            met++;
            if (move == "away")
                child.SetParent(null);
            else if (move == "end")
                EngineObject.DestroyNow(child);
            else
                child.SiblingIndex = move == "first" ? 0 : 99;
        }

        // Two children from the constructor and four more.
        Assert.Equal(6, met);
        Assert.Equal(move is "away" or "end" ? 0 : 6, parent.Transform.ChildCount);
    }

    [Fact]
    public void What_last_hooks_make_goes_with_the_old_scene()
    {
        var template = SceneObject.Template("root");
        template.Add<Probe>();
        var other = SceneObject.Template("other");
        var revives = true;
        // Each manager makes the next one when it is destroyed, so emptying the old scene would
        // never end by itself.
        void Revive()
        {
            if (revives)
                new SceneObject("manager").Add<Meddler>().WhenDestroyed = Revive;
        }

        // This hook runs while the old scene is being replaced, and asks for yet another load from
        // there.
        meddler.WhenDestroyed = () =>
        {
            Revive();
            World.Load(template);
        };
        World.Load(other);
        World.Load(template);
        Frame();
        // From here on a destroyed manager makes no other.
        revives = false;
        // However often the manager came back, it is reported once.
        Assert.Equal(["Error: manager (SceneObject) comes back whenever it is destroyed."], Logged);
        Assert.NotNull(World.Find("root"));
        Assert.Null(World.Find("other"));
        Probe.Calls.Clear();
        Frame();
        // The root was asked for several times but stands in the world once, and its first hook
        // comes in the frame after the load.
        Expect("root first", "root frame");
    }

    [Fact]
    public void Switching_a_thousand_objects_each_frame_allocates_nothing()
    {
        var many = new SceneObject[1000];
        for (var i = 0; i < many.Length; i++)
            many[i] = new SceneObject("m", parent.Transform);
        foreach (var one in many)
            one.Add<Meddler>();
        meddler.WhenFrame = () =>
        {
            foreach (var one in many)
                one.Active = !one.Active;
        };
        // These frames let lists grow to their size before anything is measured. The four measured
        // ones switch 4000 times, so the limit of 1000 leaves no room for even one byte per
        // switch.
        Frames(4);
        Assert.True(AllocatedBy(4) < 1000);
    }

    static System.Collections.IEnumerator Waiting()
    {
        yield return null;
    }

    static void End(EngineObject target, bool now)
    {
        if (now)
            EngineObject.DestroyNow(target);
        else
            EngineObject.Destroy(target);
    }

    static void Expect(params string[] calls)
    {
        Assert.Equal(calls, Probe.Calls);
        Probe.Calls.Clear();
    }

    void Act(string act)
    {
        switch (act)
        {
            case "disable me":
                meddler.Enabled = false;
                break;
            case "switch off the parent":
                parent.Active = false;
                break;
            case "move me away":
                meddler.Transform.SetParent(null);
                break;
            default:
                // Takes all the phrases that destroy: "destroy the parent now" contains "parent"
                // and ends with "now". A phrase that matches no case above lands here too.
                End(act.Contains("parent") ? parent : meddler, act.EndsWith("now"));
                break;
        }
    }
}
