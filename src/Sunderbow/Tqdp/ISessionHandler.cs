using System;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>What a session tells its owner, on the thread that drives the session. Spans are good during the call only.</summary>
interface ISessionHandler
{
    /// <summary>The attempt to connect has ended. <see cref="Session.IsEstablished"/> tells whether it succeeded.</summary>
    void OnOpen();

    void OnRead(ReadOnlySpan<byte> message, bool reliable);

    /// <summary>A datagram to put on the wire as it is. Called with the session's lock held.</summary>
    void OnWrite(ReadOnlySpan<byte> datagram);

    void OnClose();
}
