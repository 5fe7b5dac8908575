/*
 * Serves one client over an established TLS stream, with a reading and a writing loop that run as
 * tasks. ReceiveAll starts with the object and fills the queue that TryReceive empties. Send
 * appends to one buffer and starts SendAll if it isn't running; SendAll swaps that buffer with a
 * second one and writes it outside the lock, until nothing is left. Close lets a running SendAll
 * finish within a time limit, while End cuts the connection at once.
 */
using System;
using System.Net;
using System.Net.Security;
using System.Threading;
using System.Threading.Tasks;

namespace Sunderbow.Tqx;

/// <summary>A client that talks over TLS.</summary>
sealed class TlsPeer : Peer
{
    const int PauseMilliseconds = 10;

    /// <summary>How long the last messages may take after the end.</summary>
    const int CloseMilliseconds = 1000;

    readonly SslStream stream;
    /// <summary>
    /// Cancels a write that takes too long after Close.
    /// </summary>
    readonly CancellationTokenSource patience = new();
    readonly Lock sync = new();
    ChunkWriter waiting = new();
    /// <summary>
    /// Belongs to SendAll while sending is true, so it is written without the lock.
    /// </summary>
    ChunkWriter leaving = new();
    bool sending;
    volatile bool closed;
    long lastRead = Environment.TickCount64;

    public TlsPeer(SslStream stream, EndPoint remote, int maxMessageLength)
    {
        this.stream = stream;
        RemoteEndPoint = remote;
        // Comes last, since the loop may call End, which logs RemoteEndPoint.
        _ = ReceiveAll(new ChunkReader(stream, maxMessageLength, Received));
    }

    public override EndPoint RemoteEndPoint { get; }

    public override bool Connected => !closed;

    public TimeSpan Silence => TimeSpan.FromMilliseconds(Environment.TickCount64 - Volatile.Read(ref lastRead));

    public override void Send(ReadOnlySpan<byte> message, bool reliable)
    {
        lock (sync)
        {
            if (closed)
                return;
            waiting.Add(message);
            // Counts what has gathered behind the current write, headers included: more than
            // 4,194,304 bytes end the connection.
            if (waiting.Written.Length > MaxWaiting)
                End("doesn't read");
            else if (!sending)
            {
                // Set under the lock before the task starts, so a second Send doesn't start
                // another.
                sending = true;
                _ = SendAll();
            }
        }
    }

    public override void Close()
    {
        lock (sync)
        {
            closed = true;
            if (sending)
                patience.CancelAfter(CloseMilliseconds);
            else
                stream.Dispose();
        }
    }

    async Task SendAll()
    {
        await Task.Yield(); // the caller doesn't wait, and its next messages join in
        try
        {
            while (TakeWaiting())
            {
                await stream.WriteAsync(leaving.Written, patience.Token).ConfigureAwait(false);
                leaving.Clear();
            }
            // Close leaves the stream to this task if it finds it sending.
            if (closed)
                stream.Dispose();
        }
        catch (Exception exception)
        {
            End(exception.Message);
        }
    }

    bool TakeWaiting()
    {
        lock (sync)
        {
            (waiting, leaving) = (leaving, waiting);
            // Swap and flag change under one lock: a message is either in this swap, or its Send
            // sees sending as false and starts a new task.
            return sending = leaving.Written.Length > 0;
        }
    }

    async Task ReceiveAll(ChunkReader reader)
    {
        try
        {
            while (await reader.Read().ConfigureAwait(false) > 0)
            {
                Volatile.Write(ref lastRead, Environment.TickCount64);
                // Not reading makes TCP slow the client down. Closing ends the pause.
                while (Received.IsFull && !closed)
                    await Task.Delay(PauseMilliseconds).ConfigureAwait(false);      // the client sends faster than its messages are taken
            }
            End("has left");
        }
        catch (Exception exception)
        {
            End(exception.Message);
        }
    }

    void End(string reason)
    {
        // Errors that follow from closing the stream arrive here too and are not logged again.
        if (!closed)
            Logger.Info("{0}: {1}", RemoteEndPoint, reason);
        closed = true;
        stream.Dispose();
    }
}
