/*
 * Checks tasks whose steps are iterators. They are enqueued in a group, or handed to the manager,
 * and go on when the value they yielded allows it: null costs a frame, LightYield only gives way
 * to other tasks. Groups of a test's own are registered before they get tasks. Frame drives
 * everything, and the steps write to a list whose order shows who ran when.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;

public class TaskTests : EngineTest
{
    readonly List<string> notes = [];
    readonly TaskGroupManager manager = TaskGroupManager.CreateObject();

    /// <summary>The clock of a busy machine decides nothing here.</summary>
    public TaskTests() => manager.DispatchTime = 60;

    /// <summary>Frames until the steps after each wait, counted from the frame of the first turn.</summary>
    [Theory]
    [InlineData("null", 1)]
    [InlineData("number", 1)]
    [InlineData("light", 0)]
    [InlineData("light five times", 0)]
    [InlineData("nested without wait", 0)]
    [InlineData("nested with wait", 1)]
    [InlineData("completed task", 0)]
    [InlineData("task of two frames", 2)]
    [InlineData("called back at once", 0)]
    [InlineData("0.06 seconds", 3)]
    [InlineData("tick", 1)]
    [InlineData("end of frame", 1)]
    [InlineData("routine of two frames", 2)]
    [InlineData("set of tasks", 2)]
    public void Tasks_go_on_when_the_awaited_has_come(string what, int frames)
    {
        IEnumerator Steps()
        {
            // Five light waits in a row must still cost no frame, which a single one wouldn't
            // prove.
            for (var i = 0; i < (what == "light five times" ? 5 : 1); i++)
                yield return what switch
                {
                    "null" => null,
                    "number" => 7,
                    "light" or "light five times" => LightYield.Instance,
                    "nested without wait" => Waits(0),
                    "nested with wait" => Waits(1),
                    "completed task" => Task.Completed,
                    "task of two frames" => manager.RunTask(Waits(2)),
                    "called back at once" => new WaitForCallback(done => done()),
                    "0.06 seconds" => Wait.Seconds(0.06),
                    "tick" => Wait.Tick,
                    "end of frame" => Wait.EndOfFrame,
                    "routine of two frames" => manager.Run(Waits(2)),
                    _ => new List<Task> { manager.RunTask(Waits(1)), manager.RunTask(Waits(2)) }.ToTaskSet(),
                };
        }

        var task = manager.RunTask(Steps());
        Assert.True(manager.IsBusy());
        // A wait of n frames takes n + 1 calls of Frame, since the first is the one the count
        // starts from. At 0.02 seconds a frame, 0.06 seconds are 3 frames, so the task still waits
        // after the third call and ends in the fourth.
        for (var i = 0; i < frames; i++)
        {
            Frame();
            Assert.True(task.Waiting, $"ended in frame {i}");
        }

        Frame();
        Assert.False(task.Waiting);
        Assert.False(manager.IsBusy());
    }

    [Fact]
    public void A_task_of_one_step_ends_inside_the_call()
    {
        // Enqueue runs the first step itself. As these steps end without a wait, the callback has
        // run before Enqueue returns, and the shared completed task is returned.
        Assert.Same(Task.Completed, manager.SharedGroup.Enqueue(Waits(0), () => notes.Add("called")));
        Assert.Equal(["called"], notes);
        Assert.False(manager.IsBusy());
        // This task is shared by whoever got it, so aborting it must change nothing.
        Task.Completed.Abort();
        Assert.False(Task.Completed.Waiting);
    }

    [Fact]
    public void Groups_take_turns()
    {
        IEnumerator Steps(string name)
        {
            for (var i = 0; i < 3; i++)
            {
                yield return LightYield.Instance;
                notes.Add(name);
            }
        }

        var group = new TaskGroup();
        group.Register();
        group.Enqueue(Steps("a"));
        group.Enqueue(Steps("b"));
        manager.RunTask(Steps("shared"));
        Frame();
        // The groups alternate, and so do the tasks within a group, giving the turns shared, a,
        // shared, b and so on. The first turn of each task brings no note. That leaves shared,
        // shared, a, shared, b; then shared is done and a and b have the remaining turns to
        // themselves.
        Assert.Equal(["shared", "shared", "a", "shared", "b", "a", "b", "a", "b"], notes);
    }

    [Fact]
    public void The_frames_time_for_tasks_is_kept()
    {
        IEnumerator Forever()
        {
            while (true)
            {
                notes.Add("step");
                yield return LightYield.Instance;
            }
        }

        // Forever yields nothing but light waits, so DispatchTime alone ends its work in a frame.
        // Even a time of 0 leaves room for one step, so the task still gets on.
        manager.DispatchTime = 0;
        var endless = manager.RunTask(Forever());
        Frame();
        Assert.Single(notes);
        manager.DispatchTime = 0.001f;
        Frames(20);         // on a busy machine a single one may bring nothing
        Assert.True(notes.Count > 1);
        endless.Abort();
    }

    [Fact]
    public void A_group_admits_no_more_tasks_than_it_may()
    {
        IEnumerator Steps(string name, object? wait)
        {
            notes.Add(name);
            yield return wait;
        }

        var group = new TaskGroup(1, false);
        group.Register();
        group.Enqueue(Steps("a", null));
        group.Enqueue(Steps("b", Wait.Seconds(1)));
        group.Enqueue(Steps("c", null));
        Frames(2);
        Assert.Equal(["a"], notes);
        Frames(2);
        // By now c has started although b waits for a whole second, which is 50 frames. A timed
        // wait therefore doesn't keep the next task out, even with a limit of 1.
        Assert.Equal(["a", "b", "c"], notes);
    }

    [Theory]
    [InlineData("abort")]
    [InlineData("clear")]
    [InlineData("unregister")]
    [InlineData("owner")]
    [InlineData("self")]
    public void A_dropped_task_runs_its_finally_blocks_and_wakes_nobody(string how)
    {
        var owner = new SceneObject("owner");
        var group = new TaskGroup();
        group.Register();
        // Declared before the steps because they capture it; it's assigned once Enqueue has
        // returned.
        Task? dropped = null;
        IEnumerator Steps()
        {
            try
            {
                // Nobody completes the new task, so these steps can end only by being dropped. The
                // "self" case waits a frame instead and then aborts itself.
                yield return how == "self" ? null : new Task();
                // An iterator can't be disposed while it is running, so the finally block has to
                // wait until the steps have stopped at the next yield.
                dropped!.Abort();
                yield return null;
                notes.Add("never");
            }
            finally
            {
                notes.Add("finally");
            }
        }

        dropped = group.Enqueue(Steps(), () => notes.Add("never")).OwnedBy(owner);
        var waiting = manager.RunTask(Waits(dropped));
        // The steps must be inside their try before the drop, since disposing an iterator that
        // hasn't started runs no finally block.
        Frame();
        switch (how)
        {
            case "abort":
                dropped.Abort();
                break;
            case "clear":
                group.Clear();
                break;
            case "unregister":
                group.Unregister();
                break;
            case "owner":
                EngineObject.Destroy(owner);
                break;
        }

        Frames(3);
        Assert.Equal(["finally"], notes);
        Assert.False(group.IsBusy());
        // Dropping isn't completing: whoever awaits a dropped task goes on waiting and has to be
        // ended separately.
        Assert.True(waiting.Waiting);
    }

    [Fact]
    public void A_task_whose_condition_fails_runs_its_finally_blocks()
    {
        IEnumerator Steps()
        {
            try
            {
                // The condition is false while the list is empty and throws afterwards, so the
                // failure comes when the task is already waiting. The error goes to the log and
                // doesn't escape from Frame.
                yield return Wait.Until(() => notes.Count == 0 ? false : throw new InvalidOperationException("condition"));
            }
            finally
            {
                notes.Add("finally");
            }
        }

        manager.RunTask(Steps());
        Frame();
        notes.Add("now");
        Frames(2);
        Assert.Equal(["now", "finally"], notes);
        Assert.Contains("condition", Assert.Single(Logged));
        Assert.False(manager.IsBusy());
    }

    [Fact]
    public void A_task_that_ends_its_own_group_in_its_first_step_runs_its_finally_blocks()
    {
        var group = new TaskGroup();
        IEnumerator Steps()
        {
            try
            {
                // Enqueue is still running this step when its group ends. No frame follows, so the
                // finally block must have run by the time Enqueue returns.
                group.Unregister();
                yield return null;
            }
            finally
            {
                notes.Add("finally");
            }
        }

        group.Register();
        group.Enqueue(Steps());
        Assert.Equal(["finally"], notes);
        Assert.False(group.IsBusy());
    }

    [Fact]
    public void An_observer_that_fails_lets_the_others_hear()
    {
        var task = new Task();
        task.Observe(() => throw new InvalidOperationException("observer"));
        task.Observe(() => notes.Add("called"));
        // The first observer's exception must not leave Complete, or the second would hear
        // nothing. It turns up in the log by the end of the next frame.
        task.Complete();
        Assert.Equal(["called"], notes);
        Frame();
        Assert.Contains("observer", Assert.Single(Logged));
    }

    [Fact]
    public void Errors_come_one_a_frame_and_end_their_task()
    {
        IEnumerator Fails(string message, bool atOnce)
        {
            if (!atOnce)
                yield return null;
            throw new InvalidOperationException(message);
        }

        // Failing in the first step still calls the callback and gives the completed task, so the
        // caller can't tell it from success except by the log.
        Assert.Same(Task.Completed, manager.SharedGroup.Enqueue(Fails("one", true), () => notes.Add("called")));
        var task = manager.RunTask(Fails("two", false));
        Frame();
        Assert.Contains("one", Assert.Single(Logged));
        Frame();
        Assert.Contains("two", Logged[1]);
        Assert.Equal(["called"], notes);
        // Failing after a wait is different: the manager has let the task go, but it isn't
        // completed, so Waiting stays true and those who await it don't go on.
        Assert.Equal((true, false), (task.Waiting, manager.IsBusy()));
    }

    [Fact]
    public void Waiting_and_stepping_allocate_nothing()
    {
        IEnumerator Steps(object? wait)
        {
            while (true)
                yield return wait;
        }

        // Each wait object is yielded again and again by its task, so it must start afresh each
        // time without a new object.
        foreach (var wait in (object?[])[null, Wait.Seconds(0.05), Wait.While(() => true), Wait.Tick])
            manager.RunTask(Steps(wait));
        // These frames let one-time allocations, such as growing lists, happen before the
        // measurement.
        Frames(20);
        Assert.Equal(0, AllocatedBy(100));
    }

    /// <summary>
    /// With 0 the iterator ends in its first step without any wait.
    /// </summary>
    static IEnumerator Waits(int frames)
    {
        for (var i = 0; i < frames; i++)
            yield return null;
    }

    /// <summary>
    /// An int argument picks the overload above, so a number passed here would be a count of frames
    /// and not something to await.
    /// </summary>
    static IEnumerator Waits(object wait)
    {
        yield return wait;
    }
}
