/*
 * Implements the caller's side of a connection and leaves the transport to derived classes through
 * abstract methods. BeginConnect starts the one attempt an instance allows, and EndConnect waits
 * for it. Background work puts messages into Received and reports trouble through Fail, which
 * stores the exception in a volatile field. Public calls such as Send, Receive and Poll first run
 * Guard, which throws that exception on the caller's own thread. Dispose marks the object before
 * it ends the transport.
 */
using System;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Runtime.ExceptionServices;
using System.Threading;

namespace Sunderbow.Tqx;

/// <summary>What the connections over UDP and TCP share: failures, traffic logs and the emulation of a bad network.</summary>
abstract class IpClient : IClient
{
    /// <summary>
    /// Written by whichever thread fails and read by Guard. It is not reset, so later guarded calls
    /// throw it again.
    /// </summary>
    volatile Exception? lastException;
    bool begun;
    volatile bool active;
    volatile bool disposed;

    /// <param name="monitoringEnabled">Keeps traffic logs.</param>
    /// <param name="emulationEnabled">Behaves like a phone on the move, unless <see cref="Emulation"/> says otherwise.</param>
    protected IpClient(bool monitoringEnabled, bool emulationEnabled)
    {
        // An object initializer runs after the constructor, so a value given there for Emulation,
        // even null, replaces this one.
        if (emulationEnabled)
            Emulation = NWEmulation.Mobile3G;
        // Without monitoring the logs stay null. Traffic isn't counted then, and the emulated
        // bandwidth limits have nothing to measure.
        if (!monitoringEnabled)
            return;
        SocketSendLog = new TrafficLog(TimeProvider.System);
        SocketReceiveLog = new TrafficLog(TimeProvider.System);
        AppSendLog = new TrafficLog(TimeProvider.System);
        AppSendUnreliableLog = new TrafficLog(TimeProvider.System);
        AppReceiveLog = new TrafficLog(TimeProvider.System);
    }

    public NWEmulation? Emulation { get; init; }

    public bool Active => !disposed && active;

    public abstract bool Connected { get; }

    public int Available => Received.NextLength;

    public abstract FlushMode FlushMode { get; set; }

    public abstract TimeSpan Timeout { set; }

    internal TrafficLog? SocketSendLog { get; }
    internal TrafficLog? SocketReceiveLog { get; }
    internal TrafficLog? AppSendLog { get; }
    internal TrafficLog? AppSendUnreliableLog { get; }
    internal TrafficLog? AppReceiveLog { get; }

    protected MessageQueue Received { get; } = new();

    /// <summary>
    /// Must be set before BeginConnect to count over TCP, where the stream gets it when it is
    /// created.
    /// </summary>
    protected RemoteCertificateValidationCallback? CertificateValidationCallback { get; private set; }

    protected bool Disposed => disposed;

    /// <summary>Nothing more will arrive.</summary>
    protected abstract bool Ended { get; }

    protected abstract Socket? Socket { get; }

    public IAsyncResult BeginConnect(string host, int port, AsyncCallback? requestCallback, object? state)
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        ArgumentException.ThrowIfNullOrEmpty(host);
        if (port is < 1 or > IPEndPoint.MaxPort)
            throw new ArgumentOutOfRangeException(nameof(port));
        // Exchange returns the old value, so of two concurrent calls one wins. The arguments are
        // checked before, so a bad host or port doesn't use up the attempt.
        if (Interlocked.Exchange(ref begun, true))
            throw new InvalidOperationException("Already in use");

        var result = new AsyncResult(requestCallback, state);
        Connect(host, port, result);
        return result;
    }

    public void EndConnect(IAsyncResult asyncResult)
    {
        ArgumentNullException.ThrowIfNull(asyncResult);
        if (asyncResult is not AsyncResult)
            throw new ArgumentException("Invalid IAsyncResult", nameof(asyncResult));
        // The attempt completes on failure too; Guard then throws what was stored.
        asyncResult.AsyncWaitHandle.WaitOne();
        Guard();
    }

    public bool Poll(int microSeconds, SelectMode mode)
    {
        Guard();
        // Reading and writing are answered from memory without waiting; microSeconds matters just
        // for the other mode, which gives false while there is no socket.
        return mode switch
        {
            SelectMode.SelectRead => Available > 0 || Ended,
            SelectMode.SelectWrite => Active,
            _ => Socket?.Poll(microSeconds, mode) == true,
        };
    }

    public int Send(ReadOnlySpan<byte> buffer, bool reliable)
    {
        Guard();
        SendMessage(buffer, reliable);
        (reliable ? AppSendLog : AppSendUnreliableLog)?.Add(buffer.Length);
        return buffer.Length;
    }

    public int SendUrgent(ReadOnlySpan<byte> buffer)
    {
        Guard();
        SendUrgentMessage(buffer);
        AppSendUnreliableLog?.Add(buffer.Length);
        return buffer.Length;
    }

    public int Receive(Span<byte> buffer)
    {
        Guard();
        // Checked before taking, so a message that is too long stays queued and can be read with a
        // larger buffer.
        if (Available > buffer.Length)
            throw new SocketException((int)SocketError.NoBufferSpaceAvailable);
        // An empty queue means "try later" while the connection is active and its end otherwise.
        if (!Received.TryTake(out var message, out _))
            return Active ? throw new SocketException((int)SocketError.WouldBlock) : 0;
        // The span points into the queue's own storage, which the next TryTake releases, so it is
        // copied at once.
        message.CopyTo(buffer);
        AppReceiveLog?.Add(message.Length);
        return message.Length;
    }

    public void Flush()
    {
        Guard();
        FlushMessages();
    }

    public void SetRemoteCertificateValidationCallback(RemoteCertificateValidationCallback callback) =>
        CertificateValidationCallback = callback;

    public void Close() => Dispose();

    public void Dispose()
    {
        if (disposed)
            return;
        // Set before End, so that background work can tell errors caused by closing from real
        // failures.
        disposed = true;
        End();
        GC.SuppressFinalize(this);
    }

    protected abstract void Connect(string host, int port, AsyncResult result);

    protected abstract void SendMessage(ReadOnlySpan<byte> message, bool reliable);

    protected abstract void SendUrgentMessage(ReadOnlySpan<byte> message);

    protected abstract void FlushMessages();

    /// <summary>Starts to close the connection, without waiting for it.</summary>
    protected abstract void End();

    protected void SetActive(bool value) => active = value;

    /// <summary>Keeps a failure for the next call. Streams wrap those of their socket.</summary>
    protected void Fail(Exception exception)
    {
        // Unwrapping lets callers catch SocketException and read its error code whether the socket
        // or a stream above it failed.
        var socketException = exception as SocketException ?? exception.InnerException as SocketException;
        if (socketException is not null)
            Logger.Warning("SocketException: {0}({1})", socketException.Message.Trim(), (int)socketException.SocketErrorCode);
        else
            Logger.Exception(exception);
        lastException = socketException ?? exception;
    }

    void Guard()
    {
        if (disposed)
            throw new ObjectDisposedException(GetType().FullName, lastException);
        if (lastException is null)
            return;
        // Active turns false here at the latest, when the caller learns of the failure, and not
        // yet in Fail.
        active = false;
        ExceptionDispatchInfo.Throw(lastException);
    }
}
