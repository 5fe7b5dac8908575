using System;
using System.Collections.Generic;
using System.Threading;

namespace Sunderbow.Tqx;

/// <summary>Carries messages from one thread to another, without an allocation as long as the reader keeps up.</summary>
sealed class MessageQueue
{
    const int BufferLength = 4096;
    const int MaxLength = 1 << 20;
    const int MaxCount = 10_000;

    readonly Lock sync = new();
    readonly Queue<(ArraySegment<byte> Segment, bool Reliable)> messages = [];
    readonly TemporaryBuffer buffer = new(BufferLength);
    ArraySegment<byte> taken;
    long length;

    /// <summary>Bytes that wait.</summary>
    public long Length => Volatile.Read(ref length);

    /// <summary>The sender is faster than the reader by more than a pause of either can explain.</summary>
    public bool IsFull
    {
        get
        {
            lock (sync)
                return length > MaxLength || messages.Count > MaxCount;
        }
    }

    /// <summary>The length of the next message, or 0.</summary>
    public int NextLength
    {
        get
        {
            lock (sync)
                return messages.TryPeek(out var next) ? next.Segment.Count : 0;
        }
    }

    public void Add(ReadOnlySpan<byte> message, bool reliable)
    {
        lock (sync)
        {
            messages.Enqueue((buffer.Store(message), reliable));
            length += message.Length;
        }
    }

    /// <summary>Takes the next message, which is good until the next call.</summary>
    public bool TryTake(out ReadOnlySpan<byte> message, out bool reliable)
    {
        lock (sync)
        {
            buffer.Release(taken);
            taken = default;
            var found = messages.TryDequeue(out var next);
            (taken, reliable) = next;
            length -= taken.Count;
            message = taken;
            return found;
        }
    }

    public void Clear()
    {
        while (TryTake(out _, out _))
        {
        }
    }
}
