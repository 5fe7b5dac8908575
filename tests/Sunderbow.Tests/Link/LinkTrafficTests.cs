/*
 * Tests three helpers of the traffic without a connection: the message queue against a plain
 * Queue, the emulated delays by their extremes, and the bandwidth log with the clock of a
 * LinkWorld.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Sunderbow.Tqx;

namespace Sunderbow.Tests;

public class LinkTrafficTests
{
    [Fact]
    public void Messages_cross_the_queue_unharmed_whatever_their_sizes()
    {
        var random = new Random(3);
        var (queue, expected) = (new MessageQueue(), new Queue<byte[]>());
        for (var i = 0; i < 20_000; i++)
        {
            // Adding prevails for 1000 steps and taking for the next 1000, so the queue grows by
            // about 200 messages and drains again. Whether a message is reliable follows from its
            // length, so the flag can be checked without storing it.
            if (random.Next(100) < (i % 2000 < 1000 ? 60 : 40)) // fills up, then empties
            {
                var message = new byte[random.Next(20) == 0 ? random.Next(5000) : random.Next(200)];
                random.NextBytes(message);
                queue.Add(message, message.Length % 2 == 0);
                expected.Enqueue(message);
            }
            else if (queue.TryTake(out var taken, out var reliable))
            {
                Assert.True(taken.SequenceEqual(expected.Dequeue()));
                Assert.Equal(taken.Length % 2 == 0, reliable);
            }
            else
                Assert.Empty(expected);
        }
    }

    [Fact]
    public void Emulated_delays_spread_around_their_middle()
    {
        var emulation = NWEmulation.Mobile3G;
        var delays = Enumerable.Range(0, 10_000).Select(_ => emulation.SendDelay()).ToList();
        Assert.Equal((175, 284), (delays.Min(), delays.Max()));
        Assert.Equal(0, new NWEmulation { DelayJitter = 50 }.SendDelay());
    }

    [Fact]
    public void Bandwidth_is_used_up_by_the_second_before()
    {
        var world = new LinkWorld();
        var log = new TrafficLog(world.Clock);
        world.Run(500);
        log.Add(8000);
        Assert.False(log.IsFull(192, 65536));
        world.Run(1000);
        // The 8000 bytes are 64,000 bits. Another 192 bytes make exactly 65,536 and reach the
        // limit; 191 stay 8 bits below. The bytes count during the second after their own, then no
        // more.
        Assert.Equal((true, false), (log.IsFull(192, 65536), log.IsFull(191, 65536)));
        world.Run(1000);
        Assert.False(log.IsFull(192, 65536));
    }
}
