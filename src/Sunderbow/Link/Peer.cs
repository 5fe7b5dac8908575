using System;
using System.Net;

namespace Sunderbow.Tqx;

/// <summary>The server's end of a connection to one client. One thread at a time uses it; none of its calls waits.</summary>
public abstract class Peer
{
    /// <summary>A client that leaves so many bytes unread is gone.</summary>
    private protected const int MaxWaiting = 4 << 20;

    private protected MessageQueue Received { get; } = new();

    public abstract EndPoint RemoteEndPoint { get; }

    public abstract bool Connected { get; }

    /// <summary>Takes the next message, which is good until the next call, and tells on which channel it came.</summary>
    public bool TryReceive(out ReadOnlySpan<byte> message, out bool reliable) => Received.TryTake(out message, out reliable);

    /// <summary>Sends a message; after the end of the connection it is dropped.</summary>
    public abstract void Send(ReadOnlySpan<byte> message, bool reliable);

    public abstract void Close();
}
