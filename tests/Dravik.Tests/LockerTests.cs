/*
 * Checks when a lock opens if it is held by count, by name or by handle, and how often its handler
 * is told. The handler raises flips, which starts at zero for each case, as xUnit makes a new
 * instance for each.
 */
using System;
using System.Collections;
using Dravik;

public class LockerTests : EngineTest
{
    int flips;

    /// <summary>L and U lock and unlock by count, Q and q by name, T and t try to.</summary>
    [Theory]
    [InlineData("LLU", true, 1, 1)]
    [InlineData("LLUU", false, 0, 2)]
    [InlineData("U", false, 0, 0)]
    [InlineData("QQq", false, 0, 2)]
    [InlineData("Qt", true, 0, 1)]
    [InlineData("QT", true, 0, 1)]
    [InlineData("LQU", true, 0, 1)]
    [InlineData("TTt", false, 0, 2)]
    public void A_lock_counts_and_names_its_reasons(string calls, bool locked, int count, int flips)
    {
        // The handler hears only real changes: "LLUU" gives 2, not 4, and a lone "U" gives none. A
        // name is held once, however often it is locked, and is not in Count, so "LQU" stays
        // locked with a count of 0.
        var locker = new Locker(() => this.flips++);
        foreach (var call in calls)
            (call switch
            {
                'L' => () => locker.Lock(),
                'U' => () => locker.Unlock(),
                'Q' => () => locker.Lock(LockId.Quest),
                'q' => () => locker.Unlock(LockId.Quest),
                'T' => locker.TryLock,
                _ => (Action)locker.TryUnlock,
            })();
        Assert.Equal((locked, count, flips), (locker.IsLocked, locker.Count, this.flips));
    }

    [Fact]
    public void A_handle_comes_back_once_on_every_way_out()
    {
        var locker = new Locker(() => flips++);
        IEnumerator Steps()
        {
            // Aborting the task has to leave this using block, which gives the handle back
            // although the wait is not over.
            using var input = locker.Hold(this);
            yield return Wait.Seconds(10);
        }

        var group = new TaskGroup();
        var task = group.Enqueue(Steps());
        var second = locker.Hold("second");
        Assert.Equal([this, "second"], [locker.Holds[0].Holder, locker.Holds[1].Holder]);
        // No counted lock is held, and the handles are not touched by this.
        locker.Unlock();
        task.Abort();
        Assert.True(locker.IsLocked);
        second.Dispose();
        // The handle is back already, so a second release changes nothing and flips stays at 2.
        second.Unlock();
        Assert.Equal((false, 2), (locker.IsLocked, flips));
    }

    [Fact]
    public void A_failing_handler_does_not_keep_the_lock_from_changing()
    {
        var locker = new Locker(() => throw new InvalidOperationException("no"));
        // The handler's exception does not reach the caller: the lock is closed all the same, and
        // the error is logged once.
        Assert.True(locker.Lock().IsLocked);
        Assert.StartsWith("Error:", Assert.Single(Logged));
    }
}
