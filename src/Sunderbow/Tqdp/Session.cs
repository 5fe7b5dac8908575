using System;
using System.Buffers;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Threading;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>
/// One end of a connection: sends, sends again and acknowledges, joins cut messages, and notices when the peer is gone.
/// It has no thread, socket or clock of its own. One thread feeds it datagrams (<see cref="Read"/>) and polls it;
/// only <see cref="Write"/>, <see cref="Flush"/> and the settings may be called from others.
/// </summary>
sealed partial class Session : IDisposable
{
    const int SynRetryTimeout = 1000;
    const int SynRetries = 3;
    const int RstRetryTimeout = 60_000;
    const int PshRetryTimeoutMin = 200;
    const int PshRetryTimeoutMax = 120_000;
    const int PshRetries = 8;

    /// <summary>Until the last retry of a single message has found no answer. Further messages don't make it longer.</summary>
    const int PshPatience = PshRetryTimeoutMin * ((2 << PshRetries) - 1);

    // After an interruption the measured time is that of the interruption: waiting so long again would end the connection.
    const int PshFirstRetryTimeoutMax = 1000;

    readonly Role role;
    readonly EndPoint remote;
    readonly TimeProvider clock;
    readonly ISessionHandler handler;
    readonly Action sendSyn;
    readonly SendList.DatagramWriter writeDatagram;
    readonly Lock syncRoot = new();
    readonly SendList sends = new();
    readonly ArrayBufferWriter<byte> fragment = new();

    volatile State state;
    Cipher? cipher;
    int txFrame = RandomNumberGenerator.GetInt32(int.MaxValue);
    int rxFrame;
    int countedOn;
    byte ackNum;
    Timer timerSYN;
    Timer timerRST;
    Timer timerPSH;
    RoundTrip roundTrip = new();
    long lastRx;
    long lastHeard;
    long lastPoll;
    long timeout;

    /// <param name="sendSyn">Sends this end's part of the handshake, again and again until the peer answers.</param>
    internal Session(Role role, EndPoint remote, TimeProvider clock, ISessionHandler handler, Action sendSyn)
    {
        this.role = role;
        this.remote = remote;
        this.clock = clock;
        this.handler = handler;
        this.sendSyn = sendSyn;
        writeDatagram = handler.OnWrite;
        lastRx = lastPoll = Now;
        sends.SeqNum = (byte)RandomNumberGenerator.GetInt32(256);
    }

    public State CurrentState => state;

    public bool IsEstablished => state == State.ESTABLISHED;

    /// <summary>Datagrams that were dropped because they can't come from the peer, or came before.</summary>
    public int Dropped { get; private set; }

    public FlushMode FlushMode { get; set; } = FlushMode.Delayed;

    /// <summary>How long the peer may be silent; zero for ever. After half of it, a sign of life is asked for.</summary>
    public TimeSpan Timeout
    {
        set => Volatile.Write(ref timeout, (long)value.TotalMilliseconds);
    }

    /// <summary>The longest message that the peer may send.</summary>
    internal int MaxMessageLength { get; init; } = Chunk.MaxLength;

    internal byte SeqNum => sends.SeqNum;

    /// <summary>Bytes that the peer hasn't acknowledged.</summary>
    internal int UnheardLength
    {
        get
        {
            lock (syncRoot)
                return sends.ReliableLength;
        }
    }

    long Now => clock.GetTimestamp() / (clock.TimestampFrequency / 1000);

    /// <summary>Begins the handshake.</summary>
    internal void Open() => ChangeState(role == Role.Client ? State.SYN_SENT : State.SYN_RCVD);

    /// <summary>Sends this end's part of the handshake at the next poll.</summary>
    internal void StartSynTimer() => timerSYN.Start(Now, SynRetries, SynRetryTimeout, int.MaxValue, true);

    /// <summary>Takes over what the handshake agreed on.</summary>
    internal void Agree(Cipher cipher, byte seqNum, byte ackNum, int rxFrame)
    {
        this.cipher = cipher;
        this.ackNum = ackNum;
        this.rxFrame = rxFrame;
        sends.SeqNum = seqNum;
        lastRx = Now;
    }

    /// <summary>The client knows the server's answer, and acknowledges it.</summary>
    internal void Establish()
    {
        SendACK();
        ChangeState(State.ESTABLISHED);
    }

    /// <summary>The frame number for a datagram of the handshake.</summary>
    internal Header NextHeader() => new() { SeqNum = sends.SeqNum, LongFrame = ++txFrame };

    /// <summary>Checks and opens a datagram without acting on it.</summary>
    internal bool TryParse(ReadOnlySpan<byte> datagram, out Packet packet)
    {
        packet = default;
        if (state != State.CLOSED && Packet.TryParse(datagram, role, cipher, out packet))
            return true;
        Dropped++;
        return false;
    }

    /// <summary>Takes a received datagram, and answers whether it was the peer's.</summary>
    public bool Read(ReadOnlySpan<byte> datagram) => TryParse(datagram, out var packet) && Process(packet);

    internal bool Process(in Packet packet)
    {
        if (packet.IsBareReset && !IsExpected(packet.Header))
        {
            Dropped++;
            return false;
        }

        switch (state)
        {
            case State.SYN_RCVD when !packet.Header.SYN:
                ChangeState(State.ESTABLISHED);
                return ProcessInEstablished(packet);
            case State.ESTABLISHED:
                return ProcessInEstablished(packet);
            case State.CLOSE_WAIT:
                ProcessInCloseWait(packet);
                return true;
            default:
                return true;
        }
    }

    /// <summary>Sends a message with the next pass. While there is no connection it is dropped.</summary>
    public void Write(ReadOnlySpan<byte> message, bool reliable, bool urgent = false)
    {
        CheckLength(message, reliable, urgent);
        lock (syncRoot)
        {
            if (state != State.ESTABLISHED)
                return;
            if (reliable)
                AddReliable(message);
            else
                sends.AddUnreliable(message, urgent);
            if (urgent || FlushMode != FlushMode.Manual)
                StartPshTimer(urgent || FlushMode == FlushMode.Immediate);
        }
    }

    /// <summary>Only a reliable message can be cut; any other has to fit one datagram.</summary>
    internal static void CheckLength(ReadOnlySpan<byte> message, bool reliable, bool urgent)
    {
        if (!reliable && Chunk.CalcActualHeaderSize(message.Length, urgent) + message.Length > Packet.MAX_PAYLOAD_SIZE)
            throw new ArgumentException("write date is too large");
    }

    /// <summary>Sends at the next poll what waits.</summary>
    public void Flush()
    {
        lock (syncRoot)
        {
            if (sends.HasChunk)
                StartPshTimer(true);
        }
    }

    /// <summary>Sends what is due. False once the session has ended; an error when the peer doesn't answer.</summary>
    public bool Poll()
    {
        PollSynTimer();
        PollRstTimer();
        PollPshTimer();
        PollTimeout();
        return state != State.CLOSED;
    }

    public void Close()
    {
        if (state == State.ESTABLISHED)
            ChangeState(State.CLOSE_WAIT);
        else if (state is State.SYN_SENT or State.SYN_RCVD)
            ChangeState(State.CLOSED);
    }

    public void Dispose()
    {
        lock (syncRoot)
        {
            state = State.CLOSED;
            timerSYN.Stop();
            timerRST.Stop();
            timerPSH.Stop();
            sends.Clear();
            cipher?.Dispose();
        }
    }

    void ChangeState(State next)
    {
        var previous = state;
        if (previous == next)
        {
            if (next != State.CLOSED)
                Logger.Warning("invalid state: {0} {1}", next, remote);
            return;
        }

        state = next;
        try
        {
            Leave(previous);
        }
        catch (Exception exception)
        {
            Logger.Exception(exception);
            Dispose();
            return;
        }

        if (next == State.CLOSED)
            Dispose();
        else if (next == State.CLOSE_WAIT)
            timerRST.Start(Now, 0, RstRetryTimeout, int.MaxValue, true);
        else if (next != State.ESTABLISHED)
            StartSynTimer();
    }

    void Leave(State previous)
    {
        switch (previous)
        {
            case State.SYN_SENT or State.SYN_RCVD:
                timerSYN.Stop();
                handler.OnOpen();
                break;
            case State.ESTABLISHED:
                lock (syncRoot)
                    timerPSH.Stop();
                if (state == State.CLOSED)
                {
                    SendRST();
                    handler.OnClose();
                }
                break;
            case State.CLOSE_WAIT:
                timerRST.Stop();
                handler.OnClose();
                break;
        }
    }

    void PollSynTimer()
    {
        if (!timerSYN.Active)
            return;
        var due = timerSYN.Raise(Now);
        if (timerSYN.Timeout)
            throw TimedOut("SYN timeout.");
        if (due)
            sendSyn();
    }

    void PollRstTimer()
    {
        if (!timerRST.Active)
            return;
        var due = timerRST.Raise(Now);
        if (timerRST.Timeout)
        {
            Logger.Warning("RST timeout.");
            ChangeState(State.CLOSED);
        }
        else if (due && !TrySendRST())
            ChangeState(State.CLOSED);
    }

    void PollPshTimer()
    {
        State? next = null;
        lock (syncRoot)
        {
            if (!timerPSH.Active)
                return;
            var due = timerPSH.Raise(Now);
            if (timerPSH.Timeout || sends.ReliableCount > 0 && Now - lastHeard > PshPatience)
            {
                Logger.Warning("Retry timeout.");
                next = State.CLOSE_WAIT;
            }
            else if (due && !TrySendChunks())
                next = State.CLOSED;
        }
        if (next is { } state)
            ChangeState(state);
    }

    void PollTimeout()
    {
        var limit = Volatile.Read(ref timeout);
        var (now, pause) = (Now, Now - lastPoll);
        lastPoll = now;
        if (limit == 0 || state == State.CLOSED)
            return;

        // Who has slept so long finds old datagrams, and a peer that has given him up.
        var silence = Math.Max(now - lastRx, pause);
        if (silence >= limit && state == State.CLOSE_WAIT)
            ChangeState(State.CLOSED);
        else if (silence >= limit)
            throw TimedOut("Session timeout.");
        if (silence < limit / 2 || state != State.ESTABLISHED)
            return;
        lock (syncRoot)
        {
            if (sends.ReliableCount > 0)
                return;
            AddReliable([]);
            StartPshTimer(true);
        }
    }

    static SocketException TimedOut(string message)
    {
        Logger.Warning(message);
        return new SocketException((int)SocketError.TimedOut);
    }

    void AddReliable(ReadOnlySpan<byte> message)
    {
        if (sends.ReliableCount == 0)
            lastHeard = Now;
        sends.AddReliable(message);
    }

    void StartPshTimer(bool immediate)
    {
        var interval = immediate
            ? Math.Clamp(roundTrip.RetransmissionTimeout, PshRetryTimeoutMin, PshFirstRetryTimeoutMax)
            : PshRetryTimeoutMin;
        timerPSH.Start(Now, PshRetries, interval, PshRetryTimeoutMax, immediate);
    }

    void SendACK()
    {
        lock (syncRoot)
        {
            sends.AskAcknowledgement();
            StartPshTimer(true);
        }
    }

    /// <summary>One pass over everything that waits. False when the datagrams can't be sent.</summary>
    bool TrySendChunks()
    {
        if (state == State.ESTABLISHED && sends.HasChunk)
        {
            var reliable = sends.ReliableCount > 0;
            try
            {
                txFrame += sends.Send(new Header { ACK = true, AckNum = ackNum }, txFrame + 1, cipher!, writeDatagram);
            }
            catch (Exception exception)
            {
                Logger.Exception(exception);
                return false;
            }
            if (reliable)
                roundTrip.BeginProbeRtt(sends.SeqNum, Now);
        }
        if (!sends.HasChunk)
            timerPSH.Stop();
        return true;
    }

    void SendRST()
    {
        var header = NextHeader();
        header.RST = header.ACK = true;
        header.AckNum = ackNum;
        var datagram = new byte[Header.Length + Cipher.AUTHENTICATION_TAG_SIZE];
        header.Write(datagram);
        handler.OnWrite(datagram.AsSpan(0, cipher!.Encrypt(datagram, Header.Length)));
    }

    bool TrySendRST()
    {
        try
        {
            SendRST();
            return true;
        }
        catch (Exception exception)
        {
            Logger.Exception(exception);
            return false;
        }
    }
}
