using System;
using System.Net.Security;
using System.Net.Sockets;

namespace Sunderbow.Tqx;

/// <summary>
/// A connection to a room server, used from one thread. Only the callback of <see cref="BeginConnect"/> comes from another.
/// What breaks the connection is thrown by the next call.
/// </summary>
public interface IClient : IDisposable
{
    /// <summary>Open, and nothing has failed.</summary>
    bool Active { get; }

    bool Connected { get; }

    /// <summary>The length of the next received message, or 0.</summary>
    int Available { get; }

    FlushMode FlushMode { get; set; }

    TimeSpan Timeout { set; }

    IAsyncResult BeginConnect(string host, int port, AsyncCallback? requestCallback, object? state);

    /// <summary>Throws what kept the attempt from succeeding. Over UDP only <see cref="Connected"/> tells of a refusal.</summary>
    void EndConnect(IAsyncResult asyncResult);

    void Close();

    /// <summary>Sends what the flush mode holds back.</summary>
    void Flush();

    /// <summary>Reading: there is a message, or there will never be one again.</summary>
    bool Poll(int microSeconds, SelectMode mode);

    int Send(ReadOnlySpan<byte> buffer, bool reliable);

    /// <summary>Sends a short message ahead of all others. It may get lost.</summary>
    int SendUrgent(ReadOnlySpan<byte> buffer);

    /// <summary>Copies the next message and returns its length; 0 when the connection has ended.</summary>
    int Receive(Span<byte> buffer);

    void SetRemoteCertificateValidationCallback(RemoteCertificateValidationCallback callback);
}
