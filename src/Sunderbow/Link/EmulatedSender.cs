using System;
using System.Collections.Generic;

namespace Sunderbow.Tqx;

/// <summary>Loses, delays, repeats and swaps outgoing datagrams.</summary>
sealed class EmulatedSender(NWEmulation emulation, TrafficLog? log, Action<ReadOnlySpan<byte>> write)
{
    readonly Queue<(long Time, byte[] Data)> _delayed = [];

    public void Send(ReadOnlySpan<byte> datagram)
    {
        if (emulation.LosesSent())
            return;

        var delay = emulation.SendDelay();
        var held = delay > 0 || _delayed.Count > 0;
        if (emulation.LimitsSent(log, datagram.Length))
        {
            held = true;
            if (emulation.LimitsQueue(_delayed.Count))
                return;
        }

        var copies = emulation.DuplicatesSent() ? 2 : 1;
        var shuffled = _delayed.Count > 1 && emulation.ShufflesSent();
        if (!held)
        {
            write(datagram);
            copies--;
        }
        for (; copies > 0; copies--)
            _delayed.Enqueue((Environment.TickCount64 + delay, datagram.ToArray()));
        if (shuffled)
            _delayed.Enqueue(_delayed.Dequeue());
    }

    /// <summary>Sends what has waited long enough.</summary>
    public void Poll()
    {
        while (_delayed.TryPeek(out var next) && next.Time <= Environment.TickCount64 && !emulation.LimitsSent(log, next.Data.Length))
        {
            write(next.Data);
            _delayed.Dequeue();
        }
    }
}
