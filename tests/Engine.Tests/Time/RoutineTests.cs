/*
 * Pins down when routines and timers on a component take their steps and how they end. Most tests
 * start work on host, move time on with Frame or Frames, 0.02 s a frame unless told otherwise, and
 * read the outcome or the entries left in steps. Run itself goes to the first wait, so only what
 * follows a wait needs a frame.
 */
using System;
using System.Collections;
using System.Collections.Generic;

public class RoutineTests : EngineTest
{
    readonly List<string> steps = [];
    readonly Component host = new SceneObject("host").Add<Probe>();

    [Fact]
    public void A_routine_runs_to_its_first_wait_at_once_and_nests()
    {
        IEnumerator Inner()
        {
            steps.Add("inner");
            yield return null;
            steps.Add("inner end");
        }

        IEnumerator Outer()
        {
            yield return Inner();
            steps.Add("outer end");
        }

        var routine = host.Run(Outer());
        Assert.Equal(["inner"], steps);
        // One frame both ends Inner and carries Outer on; returning from a nested routine costs no
        // extra frame.
        Frame();
        Assert.Equal(["inner", "inner end", "outer end"], steps);
        Assert.Equal(Outcome.Done, routine.Outcome);
    }

    /// <summary>
    /// A wait ends with the first frame that reaches its time: 0.1 s takes 5 frames, 0.11 s takes
    /// 6, and 0 still takes one.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.1, 5)]
    [InlineData(0.11, 6)]
    public void Seconds_end_with_the_first_frame_after_them(double seconds, int frames)
    {
        var routine = host.Run(Waits(Wait.Seconds(seconds)));
        Frames(frames - 1);
        Assert.False(routine.Ended);
        Frame();
        Assert.True(routine.Ended);
    }

    [Fact]
    public void Stopping_runs_finally_blocks_inside_the_call()
    {
        IEnumerator Steps()
        {
            try
            {
                yield return Waits(null);
                yield return Waits(Wait.Seconds(10));
            }
            finally
            {
                steps.Add("released");
            }
        }

        var routine = host.Run(Steps());
        // After two frames the routine waits inside its second nested one, and Stop must still
        // reach the outer finally block.
        Frames(2);
        routine.Stop();
        Assert.Equal(["released"], steps);
        Assert.Equal(Outcome.Cancelled, routine.Outcome);
    }

    [Fact]
    public void An_inactive_object_ends_its_routines_and_a_disabled_component_does_not()
    {
        var waiting = host.Run(Waits(Wait.Seconds(1)));
        host.Enabled = false;
        Assert.False(waiting.Ended);
        host.Object.Active = false;
        Assert.Equal(Outcome.Cancelled, waiting.Outcome);
        // On an inactive object Run gives back a routine that has already ended, and logs once.
        Assert.True(host.Run(Waits(null)).Ended);
        Assert.Single(Logged);
    }

    [Fact]
    public void Whoever_waits_goes_on_after_a_failure()
    {
        IEnumerator Fails()
        {
            yield return null;
            throw new InvalidOperationException("no");
        }

        var failing = host.Run(Fails());
        // Waiting for a running routine does not pass its exception on: the waiting one ends as
        // Done, in the same frame.
        var waiting = host.Run(Waits(failing));
        Frame();
        Assert.Equal(Outcome.Failed, failing.Outcome);
        Assert.Equal(Outcome.Done, waiting.Outcome);
    }

    [Fact]
    public void A_condition_that_throws_fails_its_own_routine_only()
    {
        // The condition throws only once steps has an entry, so it fails during Frame and not
        // during Run.
        var failing = host.Run(Waits(Wait.Until(() => steps.Count > 0 ? throw new InvalidOperationException("no") : false)));
        var other = host.Run(Waits(null));
        steps.Add("throw");
        Frame();
        Assert.Equal((Outcome.Failed, Outcome.Done), (failing.Outcome, other.Outcome));
    }

    [Fact]
    public void No_step_runs_after_the_host_was_destroyed()
    {
        IEnumerator Steps()
        {
            try
            {
                yield return null;
                steps.Add("never");
            }
            finally
            {
                steps.Add("released");
            }
        }

        host.Run(Steps());
        EngineObject.Destroy(host.Object);
        Frame();
        Assert.Equal(["released"], steps);
    }

    [Fact]
    public void A_routine_that_stops_itself_runs_to_its_next_wait()
    {
        Routine? self = null;
        IEnumerator Steps()
        {
            // Run returns only at this first wait, and self is null until then.
            yield return null;
            self!.Stop();
            steps.Add("still here");
            yield return null;
            steps.Add("never");
        }

        self = host.Run(Steps());
        Frames(3);
        Assert.Equal(["still here"], steps);
    }

    [Fact]
    public void Ticks_follow_the_time_and_the_frame_is_clamped()
    {
        var before = Clock.Time;
        // Three seconds count as 0.1 s.
        Frame(3);
        Assert.Equal(0.1, Clock.Time - before, 6);
        Clock.Scale = 0;
        Frame();
        Assert.Equal(0, Clock.Delta);
        Assert.Equal(0.02, Clock.RealDelta, 6);
        Clock.Scale = 1;
    }

    [Fact]
    public void Timers_end_with_their_component()
    {
        var calls = 0;
        // Over 0.08 s the repeating call comes at 0.04, 0.06 and 0.08, and the single one adds
        // 100, which makes 103.
        host.Every(0.04, 0.02, () => calls++);
        host.After(0.04, () => calls += 100);
        Frames(4);
        Assert.Equal(103, calls);
        EngineObject.Destroy(host);
        Frames(4);
        Assert.Equal(103, calls);
    }

    /// <summary>
    /// Wraps one wait into a routine; null waits for the next frame.
    /// </summary>
    static IEnumerator Waits(object? wait)
    {
        yield return wait;
    }
}
