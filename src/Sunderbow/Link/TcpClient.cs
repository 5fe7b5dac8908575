/*
 * Carries messages as chunks over a TLS stream. Connect runs ConnectTo on the thread pool, which
 * does the handshake, starts the timer and begins the Receive loop that feeds the queue of the
 * base class. SendMessage only queues; every 20 ms or so SendPacket collects through TakeDue what
 * is due and writes it at once. Urgent messages skip the queue and are written on the caller's
 * thread. Where both locks are needed, writeLock is taken before queueLock, and new code must keep
 * that order.
 */
using System;
using System.Collections.Generic;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;
using System.Threading;
using System.Threading.Tasks;

namespace Sunderbow.Tqx;

/// <summary>
/// A connection over TLS, for networks that let no datagrams through. A timer sends what is due, all in one write.
/// Everything is reliable here.
/// </summary>
sealed class TcpClient(bool monitoringEnabled, bool emulationEnabled) : IpClient(monitoringEnabled, emulationEnabled)
{
    const int TimerMilliseconds = 20;
    const int DelayedMilliseconds = 200;
    /// <summary>
    /// An hour, so that in practice a manual message waits for Flush.
    /// </summary>
    const int ManualMilliseconds = 3_600_000;
    const int EmulatedPause = 200;

    /// <summary>
    /// Guards sendPackets and flushTime. It is not held during a write, so a slow network doesn't
    /// block SendMessage.
    /// </summary>
    readonly Lock queueLock = new();
    /// <summary>
    /// Guards chunks and keeps writes apart, since SslStream doesn't allow two at a time.
    /// </summary>
    readonly Lock writeLock = new();
    readonly Queue<(byte[] Packet, long SendTime)> sendPackets = [];
    readonly ChunkWriter chunks = new();
    Socket? tcp;
    SslStream? sslStream;
    Timer? timer;
    long flushTime;
    /// <summary>
    /// When a queued message or a sign of life was last taken for sending; urgent messages don't
    /// count.
    /// </summary>
    long lastTx;
    long timeout;
    volatile bool ended;

    public override bool Connected => !ended && tcp is { Connected: true } && sslStream is { IsAuthenticated: true };

    public override FlushMode FlushMode { get; set; } = FlushMode.Delayed;

    /// <summary>
    /// A sign of life is sent after so long without a message; zero for none. A server that takes longer over the handshake is gone.
    /// </summary>
    public override TimeSpan Timeout
    {
        // The socket's own timeouts are copied from this while connecting; a later change affects
        // just the signs of life.
        set => Volatile.Write(ref timeout, (long)value.TotalMilliseconds);
    }

    protected override bool Ended => ended;

    protected override Socket? Socket => tcp;

    protected override void Connect(string host, int port, AsyncResult result) => ThreadPool.QueueUserWorkItem(_ =>
    {
        try
        {
            ConnectTo(host, port);
        }
        catch (Exception exception)
        {
            // The failure must be stored before Complete wakes EndConnect, which otherwise would
            // report success.
            Fail(exception);
            Release();
        }
        result.Complete();
    });

    protected override void SendMessage(ReadOnlySpan<byte> message, bool reliable)
    {
        var now = Environment.TickCount64;
        // A stream can't lose a message, so an emulated loss becomes a pause of 200 ms, as if it
        // had been sent again.
        var delay = Emulation is null ? 0 : Emulation.LosesSent() ? EmulatedPause : Emulation.SendDelay();
        lock (queueLock)
        {
            if (Emulation?.LimitsQueue(sendPackets.Count) == true)
                throw new SocketException((int)SocketError.NoBufferSpaceAvailable);
            // The first message into an empty queue sets the time for those that join it. In
            // Delayed mode, one queued at 1000 sets 1200, and another at 1150 leaves at 1200 too.
            // A new FlushMode therefore counts from the next empty queue on.
            if (sendPackets.Count == 0)
                flushTime = now + FlushDelay;
            sendPackets.Enqueue((message.ToArray(), now + delay));
        }
    }

    protected override void SendUrgentMessage(ReadOnlySpan<byte> message)
    {
        if (!Connected)
            return;
        // A writer of its own, because chunks may be in use by the timer. This call can still wait
        // for a write in progress.
        var chunk = new ChunkWriter();
        chunk.Add(message, true);
        lock (writeLock)
            sslStream!.Write(chunk.Written.Span);
    }

    protected override void FlushMessages()
    {
        // Only moves the time forward; the next timer tick does the writing.
        lock (queueLock)
            flushTime = Environment.TickCount64;
    }

    protected override void End()
    {
        SetActive(false);
        // Logged before Release, because a disposed socket no longer gives its remote address.
        if (tcp is { Connected: true })
            Logger.Info("Disconnected from {0}/tcp", tcp.RemoteEndPoint!);
        Release();
    }

    int FlushDelay => FlushMode switch
    {
        FlushMode.Immediate => 0,
        FlushMode.Delayed => DelayedMilliseconds,
        _ => ManualMilliseconds,
    };

    void ConnectTo(string host, int port)
    {
        Logger.Info("Connect to {0}:{1}/tcp", host, port);
        tcp = HostConnector.Connect(host, port, SocketType.Stream, ProtocolType.Tcp);
        tcp.NoDelay = true;
        tcp.ReceiveTimeout = tcp.SendTimeout = (int)timeout; // for the handshake and for writing; reading may wait for ever
        // Each layer owns the one below, so disposing the SslStream also closes the socket.
        sslStream = new SslStream(new NetworkStream(tcp, true), false, CertificateValidationCallback);
        sslStream.AuthenticateAsClient(new SslClientAuthenticationOptions
        {
            TargetHost = host,
            EnabledSslProtocols = SslProtocols.Tls12 | SslProtocols.Tls13,
            CertificateRevocationCheckMode = X509RevocationMode.Online,
        });
        lastTx = Environment.TickCount64;
        // Created without a start time, so the field is set before the first callback uses it.
        timer = new Timer(_ => SendPacket());
        // Must precede the start of the timer: SendPacket returns without rearming when it finds
        // the connection inactive.
        SetActive(true);
        timer.Change(TimerMilliseconds, System.Threading.Timeout.Infinite);
        _ = Receive(new ChunkReader(sslStream, Tqdp.Chunk.MaxLength, Received));
        // Dispose may have run during the handshake, when some of these objects didn't exist yet;
        // they are released now.
        if (Disposed)
            Release();
    }

    async Task Receive(ChunkReader reader)
    {
        try
        {
            for (int length; (length = await reader.Read().ConfigureAwait(false)) > 0;)
            {
                SocketReceiveLog?.Add(length);
                await EmulateReceive().ConfigureAwait(false);
            }
        }
        catch (Exception exception)
        {
            if (!Disposed)
                Fail(exception);
        }
        SetActive(false);
        // Set after Fail, so whoever sees the end finds its cause with the next call.
        ended = true;
    }

    async Task EmulateReceive()
    {
        if (Emulation?.LosesReceived() == true)
        {
            Logger.Warning("Emulation_ReceivePacketError");
            await Task.Delay(EmulatedPause).ConfigureAwait(false);
        }
        // Looks at the bytes waiting in the socket and puts off the next read until the log has
        // room for them.
        while (Emulation?.LimitsReceived(SocketReceiveLog, tcp!.Available) == true)
        {
            Logger.Warning("Emulation_ReceiveBandLimitationBytes");
            await Task.Delay(TimerMilliseconds).ConfigureAwait(false);
        }
    }

    void SendPacket()
    {
        if (!Active)
            return;
        try
        {
            lock (writeLock)
            {
                TakeDue(Environment.TickCount64);
                if (chunks.Written.Length > 0)
                {
                    sslStream!.Write(chunks.Written.Span);
                    SocketSendLog?.Add(chunks.Written.Length);
                    chunks.Clear();
                }
            }
            // The timer fires once per Change, so ticks don't overlap however long a write takes.
            // After a failure it isn't rearmed.
            timer!.Change(TimerMilliseconds, System.Threading.Timeout.Infinite);
        }
        catch (Exception exception)
        {
            if (!Disposed)
                Fail(exception);
        }
    }

    /// <summary>Nothing overtakes a message that isn't due yet.</summary>
    void TakeDue(long now)
    {
        lock (queueLock)
        {
            // An empty message is the sign of life, and just an empty queue calls for one. With a
            // timeout of 5000 and lastTx at 10000, it goes with the first tick from 15000 on.
            if (sendPackets.Count == 0 && timeout != 0 && now - lastTx >= timeout)
            {
                chunks.Add([]);
                lastTx = now;
            }
            // The bandwidth check comes last because it counts its hits, and a message that isn't
            // due shouldn't count.
            while (sendPackets.TryPeek(out var next) && Math.Max(flushTime, next.SendTime) <= now
                && Emulation?.LimitsSent(SocketSendLog, next.Packet.Length) != true)
            {
                chunks.Add(next.Packet);
                sendPackets.Dequeue();
                lastTx = now;
            }
        }
    }

    void Release()
    {
        // Any of these is null if connecting failed before it was made.
        timer?.Dispose();
        sslStream?.Dispose();
        tcp?.Dispose();
        ended = true;
    }
}
