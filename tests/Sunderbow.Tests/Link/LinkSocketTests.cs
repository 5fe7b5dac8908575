/*
 * Runs TqxClient against TqxServer over real sockets on the loopback address, mostly once over UDP
 * and once over TCP, to show that both behave alike. Begin starts a client without waiting,
 * Connect waits until it is connected, and Accept fetches the server's end of it. Things happen in
 * real time, so tests don't expect a result at once but ask for it again and again through Wait.
 * The Receive helpers empty a client or peer, and one of them repeats that until enough messages
 * are there.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Threading;
using Sunderbow.Tqx;
using ProtocolType = System.Net.Sockets.ProtocolType;

namespace Sunderbow.Tests;

public class LinkSocketTests
{
    [Theory]
    [InlineData(ProtocolType.Udp)]
    [InlineData(ProtocolType.Tcp)]
    public void Client_and_server_talk_until_the_server_closes(ProtocolType protocol)
    {
        // Port 0 lets the system choose a free port, which the clients read from EndPoint, so
        // tests don't get in each other's way.
        using var server = new TqxServer(new IPEndPoint(IPAddress.Loopback, 0), LinkCertificates.Server);
        using var client = Connect(server, protocol);
        var peer = Accept(server);
        // The sizes run from 17 to 1700 bytes. From the 72nd message on (1224 bytes) they no
        // longer fit one datagram and must be cut over UDP.
        var messages = Enumerable.Range(1, 100).Select(i => new byte[i * 17]).ToList();
        messages.ForEach(Random.Shared.NextBytes);

        foreach (var message in messages)
        {
            client.Send(message, true);
            peer.Send(message, true);
        }
        Assert.Equal(messages, Receive(messages.Count, () => Receive(peer)));
        Assert.Equal(messages, Receive(messages.Count, () => Receive(client)));
        // With nothing to read, an open connection throws WouldBlock. A result of 0 is kept for a
        // closed one, as seen below.
        Assert.Equal(SocketError.WouldBlock, Assert.Throws<SocketException>(() => client.Receive(new byte[1])).SocketErrorCode);

        client.SendUrgent("now"u8);
        Assert.Equal(["now"u8.ToArray()], Receive(1, () => Receive(peer)));

        // What was sent before the close must still arrive, and only then does the client see the
        // end.
        peer.Send("bye"u8, true);
        peer.Close();
        Assert.Equal(["bye"u8.ToArray()], Receive(1, () => Receive(client)));
        // As with a plain socket, the end shows as readable with nothing available, and Receive
        // returns 0.
        Wait(() => client.Poll(0, SelectMode.SelectRead));
        Assert.Equal((0, 0), (client.Available, client.Receive(new byte[1])));
        Assert.False(client.Active || client.Connected || peer.Connected);
    }

    [Theory]
    [InlineData(ProtocolType.Udp)]
    [InlineData(ProtocolType.Tcp)]
    public void The_server_sees_that_a_client_leaves(ProtocolType protocol)
    {
        using var server = new TqxServer(new IPEndPoint(IPAddress.Loopback, 0), LinkCertificates.Server);
        var client = Connect(server, protocol);
        var peer = Accept(server);
        client.Close();
        client.Dispose();
        Wait(() => !peer.Connected);
        Assert.Throws<ObjectDisposedException>(() => client.Send([1], true));
    }

    [Theory]
    [InlineData(ProtocolType.Udp)]
    [InlineData(ProtocolType.Tcp)]
    public void A_flush_sends_what_was_held_back(ProtocolType protocol)
    {
        using var server = new TqxServer(new IPEndPoint(IPAddress.Loopback, 0), LinkCertificates.Server);
        using var client = Connect(server, protocol);
        var peer = Accept(server);
        // Set after connecting, since Begin chooses Immediate. The two messages must come out as
        // two, even if they travel together.
        client.FlushMode = FlushMode.Manual;
        client.Send([1], true);
        client.Send([2], true);
        client.Flush();
        Assert.Equal([[1], [2]], Receive(2, () => Receive(peer)));
    }

    [Fact]
    public void When_the_server_ends_its_clients_know_at_once()
    {
        // Without using, because disposing the server is the step under test.
        var server = new TqxServer(new IPEndPoint(IPAddress.Loopback, 0), LinkCertificates.Server);
        using var client = Connect(server, ProtocolType.Udp);
        Accept(server);
        server.Dispose();
        Wait(() => !client.Active);
        Assert.Equal(0, client.Receive([]));
    }

    [Fact]
    public void A_wrong_certificate_is_refused_over_TLS()
    {
        using var server = new TqxServer(new IPEndPoint(IPAddress.Loopback, 0), LinkCertificates.Server);
        // Built by hand, since Begin would set a callback that accepts the server's certificate.
        using var client = new TqxClient(ProtocolType.Tcp, false, false);
        client.SetRemoteCertificateValidationCallback((_, _, _, _) => false);
        var pending = client.BeginConnect("127.0.0.1", server.EndPoint.Port, null, null);
        // The refusal happens while connecting in the background and comes out when EndConnect is
        // called.
        Assert.Throws<AuthenticationException>(() => client.EndConnect(pending));
        Assert.False(client.Connected);
    }

    [Theory]
    [InlineData(ProtocolType.Udp)]
    [InlineData(ProtocolType.Tcp)]
    public void A_server_that_says_nothing_doesnt_keep_the_client_waiting(ProtocolType protocol)
    {
        // Over UDP the socket just never answers. Over TCP it must listen, so that the system
        // completes the connection and the client is left waiting for the TLS handshake.
        using var silent = new Socket(AddressFamily.InterNetwork, protocol == ProtocolType.Udp ? SocketType.Dgram : SocketType.Stream, protocol);
        silent.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        if (protocol == ProtocolType.Tcp)
            silent.Listen();
        using var client = new TqxClient(protocol, false, false) { Timeout = TimeSpan.FromMilliseconds(300) };
        var pending = client.BeginConnect("127.0.0.1", ((IPEndPoint)silent.LocalEndPoint!).Port, null, null);
        // The attempt should end after 300 milliseconds; the 30 seconds only keep a broken one
        // from hanging the test.
        Assert.True(pending.AsyncWaitHandle.WaitOne(30_000));
        Assert.Equal(SocketError.TimedOut, Assert.Throws<SocketException>(() => client.EndConnect(pending)).SocketErrorCode);
    }

    [Theory]
    [InlineData(ProtocolType.Udp)]
    [InlineData(ProtocolType.Tcp)]
    public void Nobody_at_the_port_is_a_refused_connection(ProtocolType protocol)
    {
        using var client = new TqxClient(protocol, false, false);
        using var called = new ManualResetEventSlim();
        // Relies on nothing listening at port 1 of this machine.
        var pending = client.BeginConnect("127.0.0.1", 1, _ => called.Set(), "state");
        Assert.Equal(SocketError.ConnectionRefused, Assert.Throws<SocketException>(() => client.EndConnect(pending)).SocketErrorCode);
        // EndConnect may return before the callback has run, so the callback is waited for
        // separately.
        Wait(() => called.IsSet);
        Assert.Equal("state", pending.AsyncState);
        Assert.False(client.Active);
    }

    [Fact]
    public void The_emulated_phone_network_loses_no_reliable_message()
    {
        using var server = new TqxServer(new IPEndPoint(IPAddress.Loopback, 0), LinkCertificates.Server);
        using var client = Connect(server, ProtocolType.Udp, emulation: true);
        var peer = Accept(server);
        var messages = Enumerable.Range(0, 50).Select(i => new[] { (byte)i }).ToList();
        foreach (var message in messages)
        {
            client.Send(message, true);
            // The pauses spread the messages over many datagrams, which gives the emulated network
            // more chances to lose or delay one.
            Thread.Sleep(5);
        }
        Assert.Equal(messages, Receive(messages.Count, () => Receive(peer)));
    }

    [Fact]
    public void Two_hundred_sessions_on_one_server_all_get_their_answers()
    {
        using var server = new TqxServer(new IPEndPoint(IPAddress.Loopback, 0), LinkCertificates.Server);
        // Begin doesn't wait, so the 200 handshakes overlap at the server.
        var clients = Enumerable.Range(0, 200).Select(_ => Begin(server, ProtocolType.Udp)).ToList();
        List<Peer> peers = [];
        Wait(() =>
        {
            while (server.TryAccept(out var peer))
                peers.Add(peer);
            return peers.Count == clients.Count;
        });

        for (var round = 0; round < 20; round++)
        {
            // Each message names its round and its client, so an answer that went to the wrong
            // session or came from an earlier round is noticed.
            foreach (var (client, i) in clients.Select((client, i) => (client, i)))
                client.Send([(byte)round, (byte)i], true);
            var answered = new List<byte[]>[clients.Count];
            Wait(() =>
            {
                // The server side sends back whatever it gets, and both sides are served in one
                // condition because neither gets on without the other.
                foreach (var peer in peers)
                {
                    while (peer.TryReceive(out var message, out var reliable))
                        peer.Send(message, reliable);
                }
                for (var i = 0; i < clients.Count; i++)
                    (answered[i] ??= []).AddRange(Receive(clients[i]));
                // Asks for exactly one answer each. If a second one is seen while others are
                // missing, this can't come true any more and Wait fails.
                return answered.All(answers => answers.Count == 1);
            });
            Assert.All(answered, (answers, i) => Assert.Equal([(byte)round, (byte)i], answers.Single()));
        }
        clients.ForEach(client => client.Dispose());
    }

    static TqxClient Begin(TqxServer server, ProtocolType protocol, bool emulation = false)
    {
        var client = new TqxClient(protocol, emulation, emulation) { FlushMode = FlushMode.Immediate, Timeout = TimeSpan.FromSeconds(10) };
        // Compares the hash of the certificate and ignores the chain errors, so the test
        // certificate needn't be trusted by the machine.
        client.SetRemoteCertificateValidationCallback((_, certificate, _, _) =>
            certificate!.GetCertHashString() == LinkCertificates.Server.GetCertHashString());
        // EndConnect itself is the callback and finishes the attempt, so callers needn't call it.
        client.BeginConnect("127.0.0.1", server.EndPoint.Port, client.EndConnect, null);
        return client;
    }

    static TqxClient Connect(TqxServer server, ProtocolType protocol, bool emulation = false)
    {
        var client = Begin(server, protocol, emulation);
        Wait(() => client.Connected && client.Active);
        return client;
    }

    static Peer Accept(TqxServer server)
    {
        Peer? peer = null;
        Wait(() => server.TryAccept(out peer));
        // Not null, since Wait returns only after TryAccept has succeeded.
        return peer!;
    }

    static List<byte[]> Receive(TqxClient client)
    {
        List<byte[]> messages = [];
        // Available is the size of the next message, not of all that wait, so one Receive takes
        // exactly one message. An empty message would end the loop early.
        while (client.Available > 0)
        {
            var message = new byte[client.Available];
            Assert.Equal(message.Length, client.Receive(message));
            messages.Add(message);
        }
        return messages;
    }

    static List<byte[]> Receive(Peer peer)
    {
        List<byte[]> messages = [];
        while (peer.TryReceive(out var message, out _))
            messages.Add(message.ToArray());
        return messages;
    }

    static List<byte[]> Receive(int count, Func<List<byte[]>> receive)
    {
        List<byte[]> messages = [];
        Wait(() =>
        {
            // Messages beyond the count are kept, so that the caller's comparison fails on them.
            messages.AddRange(receive());
            return messages.Count >= count;
        });
        return messages;
    }

    /// <summary>Far longer than anything takes, so that a slow machine doesn't matter.</summary>
    static void Wait(Func<bool> condition)
    {
        // The condition is checked before the first pause, so what is already true costs no time.
        // 5000 pauses of 5 milliseconds give it at least 25 seconds.
        for (var looks = 0; !condition(); looks++)
        {
            Assert.True(looks < 5000, "It never happened.");
            Thread.Sleep(5);
        }
    }
}
