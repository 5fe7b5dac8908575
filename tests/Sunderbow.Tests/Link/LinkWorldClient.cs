/*
 * Stands for one client in LinkWorld: it passes the link's outgoing datagrams to a delegate and
 * keeps what the link reports, for tests to look at. LinkWorld polls it in each step and feeds
 * arriving datagrams straight to Link.
 */
using System;
using System.Collections.Generic;
using System.Net;
using System.Net.Sockets;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tests;

sealed class LinkWorldClient : ISessionHandler
{
    readonly Action<byte[]> send;

    public LinkWorldClient(TimeProvider clock, Action<byte[]> send, SocketAddress address)
    {
        this.send = send;
        Address = address;
        Link = new Client(this, clock) { OnRemoteCertificateValidation = (_, _, _, _) => true };
    }

    public SocketAddress Address { get; }
    public Client Link { get; }
    public List<(byte[] Message, bool Reliable)> Received { get; } = [];
    public SocketError? Failure { get; private set; }
    public bool AttemptEnded { get; private set; }
    public bool Closed { get; private set; }

    public void Poll()
    {
        try
        {
            // The first SocketException ends the polling for good and leaves its code in Failure;
            // exceptions of other types reach the test.
            if (Failure is null)
                Link.Poll();
        }
        catch (SocketException exception)
        {
            Failure = exception.SocketErrorCode;
            Link.Close();
        }
    }

    public void OnOpen() => AttemptEnded = true;
    /// <summary>
    /// A span can't be stored in a list, so the message is copied.
    /// </summary>
    public void OnRead(ReadOnlySpan<byte> message, bool reliable) => Received.Add((message.ToArray(), reliable));
    public void OnWrite(ReadOnlySpan<byte> datagram) => send(datagram.ToArray());
    public void OnClose() => Closed = true;
}
