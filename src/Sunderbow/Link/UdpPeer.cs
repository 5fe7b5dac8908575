/*
 * Holds the server's side of one client's session, with no socket or thread of its own: datagrams
 * leave through the listener. Answer agrees on the keys and opens the session, and OnOpen hands
 * the peer to the listener once it is established. After that Send writes into the session and
 * OnRead fills Received. Close and End only raise closing, which Poll acts on.
 */
using System;
using System.Net;
using System.Net.Sockets;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tqx;

/// <summary>A client that talks in datagrams.</summary>
sealed class UdpPeer : Peer, ISessionHandler
{
    readonly Listener listener;
    readonly SocketAddress address;
    /// <summary>
    /// Made once, because the same bytes enter the key block and each answer; a second hello would
    /// leave the two sides with different keys.
    /// </summary>
    readonly byte[] hello;
    byte firstSeqNum;
    byte clientSeqNum;
    volatile bool closing;

    internal UdpPeer(Listener listener, SocketAddress address, byte[] clientHello)
    {
        this.listener = listener;
        this.address = address;
        ClientHello = clientHello;
        hello = Hello.Create(listener.Clock);
        // IPEndPoint.Create refuses an address of another family, so the template must match.
        var any = new IPEndPoint(address.Family == AddressFamily.InterNetworkV6 ? IPAddress.IPv6Any : IPAddress.Any, 0);
        RemoteEndPoint = any.Create(address);
        Session = new Session(Role.Server, RemoteEndPoint, listener.Clock, this, SendAnswer)
        {
            FlushMode = FlushMode.Immediate,
            Timeout = listener.Timeout,
            MaxMessageLength = listener.MaxMessageLength,
        };
    }

    public override EndPoint RemoteEndPoint { get; }

    public override bool Connected => Session.IsEstablished && !closing;

    internal Session Session { get; }

    internal byte[] ClientHello { get; }

    public override void Send(ReadOnlySpan<byte> message, bool reliable)
    {
        // Checked before writing, so the message that passes MaxWaiting is still written; a later
        // one that finds it passed is dropped and ends the connection.
        if (Session.UnheardLength > MaxWaiting)
            End("doesn't read");
        else
            Session.Write(message, reliable);
    }

    public override void Close() => closing = true;

    /// <summary>Completes the handshake from this side.</summary>
    internal void Answer(Header syn, byte[] secret)
    {
        (firstSeqNum, clientSeqNum) = (Session.SeqNum, syn.SeqNum);
        var cipher = new Cipher(new KeyBlock(secret, ClientHello, hello), Role.Server);
        // The answer itself bears firstSeqNum, so the session is given the number after it; the
        // cast wraps 255 to 0.
        Session.Agree(cipher, (byte)(firstSeqNum + 1), clientSeqNum, syn.LongFrame);
        Session.Open();
    }

    /// <summary>False once the connection has ended.</summary>
    internal bool Poll()
    {
        try
        {
            // Taken before Session.Poll: if closing is raised during it, the session gets one more
            // poll for the last messages before Close.
            var last = closing;
            var goesOn = Session.Poll();
            if (last)
                Session.Close(); // after the last messages
            return goesOn;
        }
        catch (SocketException)
        {
            Session.Dispose();
            return false;
        }
    }

    void End(string reason)
    {
        if (!closing)
            Logger.Info("{0}: {1}", RemoteEndPoint, reason);
        closing = true;
    }

    void SendAnswer()
    {
        var header = Session.NextHeader();
        (header.SYN, header.ACK, header.SeqNum, header.AckNum) = (true, true, firstSeqNum, clientSeqNum);
        var datagram = new byte[Header.Length + Hello.Length];
        header.Write(datagram);
        hello.CopyTo(datagram, Header.Length);
        listener.Send(address, datagram);
    }

    void ISessionHandler.OnOpen()
    {
        if (Session.IsEstablished)
            listener.Accept(this);
    }

    void ISessionHandler.OnRead(ReadOnlySpan<byte> message, bool reliable)
    {
        if (closing || message.IsEmpty)
            return;
        Received.Add(message, reliable);
        // Tested after the message is added, so the one that fills the queue is kept and later
        // ones are dropped.
        if (Received.IsFull)
            End("sends too much");
    }

    void ISessionHandler.OnWrite(ReadOnlySpan<byte> datagram) => listener.Send(address, datagram);

    void ISessionHandler.OnClose()
    {
    }
}
