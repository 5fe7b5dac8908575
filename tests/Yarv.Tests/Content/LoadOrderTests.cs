/*
 * Checks the two places that decide in which order work is done: a LoadGate, which lets in waiting
 * loads by priority, and the ThreadProcessor, which runs queued actions in the order they were
 * added and drops the rest when the world is cleared.
 */
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using Dravik;
using Yarv.Asset;

namespace Yarv.Tests;

public sealed class LoadOrderTests : NetworkTest
{
    [Fact]
    public void What_is_wanted_first_goes_first_when_there_is_room()
    {
        var gate = new LoadGate(1);
        var first = gate.Enter(AssetLoadPriority.Low);
        var given = gate.Enter(AssetLoadPriority.Highest);
        var normal = gate.Enter(AssetLoadPriority.Normal);
        var high = gate.Enter(AssetLoadPriority.High);
        Assert.Equal([false, true, true, true], new[] { first, given, normal, high }.Select(pass => pass.Waiting));

        // A pass given up while it still waits must not free a place: only first held the single
        // one, and high then goes ahead of the older normal.
        given.Dispose();
        first.Dispose();
        Assert.True(!high.Waiting && normal.Waiting);
        gate.Limit = 2;
        Assert.False(normal.Waiting);
    }

    [Fact]
    public void Workers_take_work_in_order_and_leave_the_rest_at_the_end()
    {
        var workers = ThreadProcessor.CreateObject();
        using var hold = new ManualResetEventSlim();
        List<int> done = [];
        workers.Add(hold.Wait);
        for (var i = 0; i < 300; i++)
        {
            var number = i;
            workers.Add(() => done.Add(number));
        }

        // Blocks the one worker that is still free, so that -1 stays in the queue until the end.
        workers.Add(hold.Wait);
        workers.Add(() => done.Add(-1));
        Until(() => done.Count == 300);
        Assert.Equal(Enumerable.Range(0, 300), done);

        var main = Thread.CurrentThread;
        var ends = false;
        new Thread(() =>
        {
            SpinWait.SpinUntil(() => Volatile.Read(ref ends) && main.ThreadState.HasFlag(ThreadState.WaitSleepJoin));      // for the workers
            hold.Set();
        }).Start();
        Volatile.Write(ref ends, true);
        Engine.World.Clear();
        Assert.Equal(300, done.Count);
    }
}
