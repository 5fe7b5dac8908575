/*
 * Decides for each datagram whether it is dropped, written at once or copied into a queue. Queued
 * datagrams leave only through Poll, so the owner must keep calling it. Bandwidth limits are
 * measured by the log and don't apply when that is null.
 */
using System;
using System.Collections.Generic;

namespace Sunderbow.Tqx;

/// <summary>Loses, delays, repeats and swaps outgoing datagrams.</summary>
sealed class EmulatedSender(NWEmulation emulation, TrafficLog? log, Action<ReadOnlySpan<byte>> write)
{
    readonly Queue<(long Time, byte[] Data)> delayed = [];

    public void Send(ReadOnlySpan<byte> datagram)
    {
        if (emulation.LosesSent())
            return;

        var delay = emulation.SendDelay();
        // While older datagrams wait, a new one queues behind them even without a delay, which
        // keeps the order.
        var held = delay > 0 || delayed.Count > 0;
        if (emulation.LimitsSent(log, datagram.Length))
        {
            held = true;
            if (emulation.LimitsQueue(delayed.Count))
                return;
        }

        var copies = emulation.DuplicatesSent() ? 2 : 1;
        var shuffled = delayed.Count > 1 && emulation.ShufflesSent();
        if (!held)
        {
            write(datagram);
            copies--;
        }
        for (; copies > 0; copies--)
            delayed.Enqueue((Environment.TickCount64 + delay, datagram.ToArray()));
        // Moves the head to the end: A, B and the new C become B, C, A.
        if (shuffled)
            delayed.Enqueue(delayed.Dequeue());
    }

    /// <summary>Sends what has waited long enough.</summary>
    public void Poll()
    {
        while (delayed.TryPeek(out var next) && next.Time <= Environment.TickCount64 && !emulation.LimitsSent(log, next.Data.Length))
        {
            write(next.Data);
            delayed.Dequeue();
        }
    }
}
