/*
 * Carries messages between a caller and a server over UDP. Connect starts the worker, whose Run
 * opens the socket and the session, repeats Poll until the session ends or an exception breaks the
 * loop, and then cleans up. Outgoing messages wait in sendPackets until Poll hands them to tqdp,
 * which gives datagrams back through OnWrite. Incoming datagrams go from Receive into tqdp, which
 * gives messages back through OnRead for the Received queue. Disposal and flush requests take
 * effect when the worker's cycle reads them.
 */
using System;
using System.Net.Sockets;
using System.Threading;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tqx;

/// <summary>
/// A connection in datagrams. One worker thread owns the socket and the protocol; messages cross in two queues.
/// </summary>
sealed class UdpClient : IpClient, ISessionHandler
{
    /// <summary>How long the worker only receives before it sends what waits.</summary>
    internal const int ReceiveMilliseconds = 20;

    /// <summary>Takes a whole pass of the server while the worker is busy.</summary>
    const int SocketBufferLength = 1 << 20;

    readonly Client tqdp;
    readonly MessageQueue sendPackets = new();
    readonly byte[] recvBuffer = new byte[Packet.MaxLength];
    readonly EmulatedSender? emulatedSender;
    Socket? udp;
    Thread? asyncThread;
    AsyncResult? connectionResult;
    /// <summary>
    /// Write keeps its error here and Poll throws it at the end of the cycle, so the exception
    /// doesn't cut through the session's own code while that is sending.
    /// </summary>
    SocketError sendFailure;
    bool flushing;

    public UdpClient(bool monitoringEnabled, bool emulationEnabled) : base(monitoringEnabled, emulationEnabled)
    {
        tqdp = new Client(this, TimeProvider.System);
        if (Emulation is not null)
            emulatedSender = new EmulatedSender(Emulation, SocketSendLog, Write);
    }

    public override bool Connected => tqdp.Connected;

    public override FlushMode FlushMode
    {
        get => tqdp.FlushMode;
        set => tqdp.FlushMode = value;
    }

    public override TimeSpan Timeout
    {
        set => tqdp.Timeout = value;
    }

    protected override bool Ended => asyncThread is { IsAlive: false };

    protected override Socket? Socket => udp;

    protected override void Connect(string host, int port, AsyncResult result)
    {
        connectionResult = result;
        tqdp.OnRemoteCertificateValidation = CertificateValidationCallback;
        asyncThread = new Thread(() => Run(host, port))
        {
            Name = "Room link",
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        asyncThread.Start();
    }

    protected override void SendMessage(ReadOnlySpan<byte> message, bool reliable)
    {
        // Checked on the caller's thread: an exception from the worker's tqdp.Write would reach
        // Run and end the connection.
        Session.CheckLength(message, reliable, false);
        sendPackets.Add(message, reliable);
    }

    /// <summary>
    /// Goes around sendPackets, so it can overtake messages that still wait there for the worker's
    /// next cycle.
    /// </summary>
    protected override void SendUrgentMessage(ReadOnlySpan<byte> message) => tqdp.Write(message, false, true);

    protected override void FlushMessages() => Volatile.Write(ref flushing, true);

    protected override void End()
    {
        // The worker sees it and says goodbye to the server.
    }

    void Run(string host, int port)
    {
        try
        {
            udp = HostConnector.Connect(host, port, SocketType.Dgram, ProtocolType.Udp);
            // Waiting is left to socket.Poll; Receive must return WouldBlock on an empty socket,
            // or the worker would hang there and send nothing.
            udp.Blocking = false;
            udp.ReceiveBufferSize = SocketBufferLength;
            Logger.Info("Connect to {0}/udp", udp.RemoteEndPoint!);
            tqdp.Open(udp.RemoteEndPoint!);
            while (Poll(udp))
            {
            }
        }
        catch (SocketException exception)
        {
            // Translate looks at Connected, so it runs before the session is closed.
            Fail(Translate(exception));
            tqdp.Close();
        }
        catch (Exception exception)
        {
            Fail(exception);
        }
        finally
        {
            CleanUp();
        }
    }

    /// <summary>One cycle. False once the session has ended.</summary>
    bool Poll(Socket socket)
    {
        // Read once per cycle: if disposal comes midway, the next cycle still drains the queue and
        // flushes before it closes the session.
        var closing = Disposed;
        // The end is fixed in advance, so steady traffic can't keep the worker from sending: after
        // a datagram at 5 ms, the next wait is at most 15 ms.
        var end = Environment.TickCount64 + ReceiveMilliseconds;
        for (long rest = ReceiveMilliseconds; rest > 0; rest = end - Environment.TickCount64)
        {
            socket.Poll(TimeSpan.FromMilliseconds(rest), SelectMode.SelectRead);
            if (!Receive(socket)) // an error ends the poll too, but only this call tells
                break;
        }

        emulatedSender?.Poll();
        // While not connected, && leaves the flag raised, so an early flush request waits for the
        // handshake, as the queued messages do.
        var flush = Connected && Interlocked.Exchange(ref flushing, false); // before the messages that it is meant for are taken
        while (Connected && sendPackets.TryTake(out var message, out var reliable))
            tqdp.Write(message, reliable);
        if (flush || closing)
            tqdp.Flush();
        var goesOn = tqdp.Poll();
        if (closing)
            tqdp.Close();
        // A send error counts only while the session goes on; once it has ended, the result is a
        // plain false.
        return goesOn && sendFailure != SocketError.Success ? throw new SocketException((int)sendFailure) : goesOn;
    }

    /// <summary>Takes one datagram; false when there is none.</summary>
    bool Receive(Socket socket)
    {
        var length = socket.Receive(recvBuffer, SocketFlags.None, out var error);
        if (error == SocketError.WouldBlock)
            return false;
        if (error == SocketError.MessageSize)
            return true; // longer than any of the server's
        if (error != SocketError.Success)
            throw new SocketException((int)error);

        // A datagram dropped here is neither logged nor read, yet gives true, since others may
        // wait behind it.
        if (Emulation is not null && (Emulation.LosesReceived() || Emulation.LimitsReceived(SocketReceiveLog, length)))
            return true;
        SocketReceiveLog?.Add(length);
        tqdp.Read(recvBuffer.AsSpan(0, length));
        if (Emulation?.DuplicatesReceived() == true)
            tqdp.Read(recvBuffer.AsSpan(0, length));
        return tqdp.Active; // after the end, errors mean nothing
    }

    void Write(ReadOnlySpan<byte> datagram)
    {
        udp!.Send(datagram, SocketFlags.None, out var error);
        if (error == SocketError.Success)
            SocketSendLog?.Add(datagram.Length);
        else if (error is not (SocketError.WouldBlock or SocketError.NoBufferSpaceAvailable)) // otherwise it is just lost
            sendFailure = error;
    }

    /// <summary>Platforms differ in how they say that nobody listens at the other end.</summary>
    SocketException Translate(SocketException exception) =>
        exception.SocketErrorCode is SocketError.ConnectionReset or SocketError.ConnectionRefused
            ? new SocketException((int)(Connected ? SocketError.ConnectionReset : SocketError.ConnectionRefused))
            : exception;

    void CleanUp()
    {
        SetActive(false);
        if (udp is not null)
            Logger.Info("Disconnected from {0}/udp", udp.RemoteEndPoint!);
        udp?.Dispose();
        tqdp.Dispose();
        sendPackets.Clear();
        CompleteConnect();
    }

    /// <summary>
    /// The exchange lets only the first call complete the result: OnOpen normally, or CleanUp when
    /// the connection never opened.
    /// </summary>
    void CompleteConnect() => Interlocked.Exchange(ref connectionResult, null)?.Complete();

    void ISessionHandler.OnOpen()
    {
        SetActive(Connected);
        CompleteConnect();
    }

    void ISessionHandler.OnRead(ReadOnlySpan<byte> message, bool reliable)
    {
        if (!message.IsEmpty)
            Received.Add(message, reliable);
    }

    void ISessionHandler.OnWrite(ReadOnlySpan<byte> datagram)
    {
        if (emulatedSender is not null)
            emulatedSender.Send(datagram);
        else
            Write(datagram);
    }

    void ISessionHandler.OnClose()
    {
    }
}
