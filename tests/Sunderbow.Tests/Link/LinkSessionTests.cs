/*
 * Tests a client link and a server session against each other inside LinkWorld, a simulated
 * network with a clock of its own. A test connects a pair, sets Loss, Duplicates or Delay, writes
 * at either end and calls Run, which lets simulated milliseconds pass; then it looks at what
 * arrived and whether the ends still count as connected. The world records datagrams in Sent, even
 * those it loses, so tests can check their times and bytes or put them back in with Inject. The
 * client collects its messages in Received, while those at the server must be fetched from the
 * peer with Receive.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Text;
using Sunderbow.Tqx;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tests;

public class LinkSessionTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Reliable_messages_arrive_once_and_in_order_through_a_bad_network(int seed)
    {
        var world = new LinkWorld(seed: seed);
        // The pair connects first and the network turns bad afterwards, so the handshake isn't
        // part of what is tested here.
        var (client, peer) = world.ConnectedPair(link => link.FlushMode = FlushMode.Immediate);
        (world.Loss, world.Duplicates, world.Delay) = (0.3, 0.1, 150);
        var random = new Random(seed);
        // Twelve of the 600 messages (7, 57, up to 557) have 5000 bytes and must be cut over
        // several datagrams; the others have 1 to 59 bytes.
        var messages = Enumerable.Range(0, 600).Select(i => new byte[i % 50 == 7 ? 5000 : random.Next(1, 60)]).ToList();
        messages.ForEach(random.NextBytes);

        List<byte[]> atServer = [];
        foreach (var message in messages)
        {
            client.Link.Write(message, true);
            peer.Send(message, true);
            world.Run(20);
            atServer.AddRange(Receive(peer));
        }
        // The sending took 12 simulated seconds; this gives the repeats up to a minute more. The
        // condition also fetches from the peer, or the count could never grow.
        world.Run(60_000, () =>
        {
            atServer.AddRange(Receive(peer));
            return atServer.Count >= messages.Count && client.Received.Count >= messages.Count;
        });

        // Whole lists are compared, so a message that came twice, late or in the wrong place fails
        // just as a missing one does.
        Assert.Equal(messages, atServer);
        Assert.Equal(messages, client.Received.Select(received => received.Message));
    }

    [Fact]
    public void A_long_transfer_goes_on_as_soon_as_the_other_end_has_the_last_part()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair();
        // The message needs more than 800 datagrams, far beyond the 127 numbers that one pass may
        // use, so the sender depends on acknowledgements to go on. Half a second is enough only if
        // it doesn't wait for a timer between the passes.
        peer.Send(new byte[1_000_000], true);
        world.Run(500);
        Assert.Equal(1_000_000, client.Received.Single().Message.Length);
    }

    [Fact]
    public void An_old_datagram_never_looks_new_again()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair();
        // A genuine datagram from the client, kept from before the loop so that its frame number
        // is old by the end.
        var old = world.Sent.Last(sent => sent.Data[0] == 0x50 && sent.To.Equals(LinkWorld.ServerAddress)).Data;
        var received = 0;
        // Frame numbers have 16 bits. After about 40,000 frames the old one lies 40,000 behind,
        // which modulo 65,536 is the same as 25,536 ahead, so a plain comparison would take it for
        // a new one.
        for (var i = 0; i < 40_000; i++) // more than half of the frame numbers
        {
            client.Link.Write([1], false, urgent: true);
            client.Link.Poll();
            if (i % 1000 != 999)
                continue;
            world.Run(10);
            received += Receive(peer).Count;
        }
        Assert.Equal(40_000, received);

        // The old datagram goes in before a fresh message. Were it taken for new, the receiver
        // would move ahead to its number and might refuse the fresh one; the result must be the
        // fresh message alone.
        world.Inject(client.Address, LinkWorld.ServerAddress, old);
        client.Link.Write([2], false, urgent: true);
        world.Run(100);
        Assert.Equal([[2]], Receive(peer));
    }

    [Fact]
    public void Unreliable_messages_arrive_as_such()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair();
        client.Link.Write("move"u8, false, urgent: true);
        peer.Send("relay"u8, false);
        world.Run(100);

        Assert.True(peer.TryReceive(out var message, out var reliable));
        Assert.Equal(("move", false), (Encoding.ASCII.GetString(message), reliable));
        Assert.Equal("relay", Encoding.ASCII.GetString(client.Received.Single().Message));
        Assert.False(client.Received.Single().Reliable);
        // Unreliable messages aren't cut, so each must fit one datagram. Behind the header there
        // is room for 1216 bytes: 2 for the length and 1214 for the message. An urgent one needs
        // another byte in front, which leaves 1213.
        Assert.Throws<ArgumentException>(() => client.Link.Write(new byte[1215], false));
        Assert.Throws<ArgumentException>(() => client.Link.Write(new byte[1214], false, urgent: true));
    }

    [Fact]
    public void Forged_cut_repeated_and_random_datagrams_change_nothing()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair(link => link.FlushMode = FlushMode.Immediate);
        var random = new Random(5);
        world.Loss = 1; // what is caught here never arrived
        client.Link.Write("to server"u8, true);
        peer.Send("to client"u8, true);
        world.Run(20);
        world.Loss = 0;
        // The two latest datagrams carry the lost messages, and four earlier ones come from the
        // connected traffic. The list is fixed here because Sent grows as the ends go on talking.
        var caught = world.Sent[^2..].Concat(world.Sent.Where(sent => sent.Data[0] == 0x50).Take(4)).ToList();
        var before = (client.Link.Dropped, peer.Session.Dropped);

        foreach (var (_, to, data) in caught)
        {
            var from = to.Equals(LinkWorld.ServerAddress) ? client.Address : LinkWorld.ServerAddress;
            // For each position from the third byte on, one copy has a random bit flipped there
            // and another is cut off just before it.
            for (var i = 2; i < data.Length; i++)
            {
                var forged = (byte[])data.Clone();
                forged[i] ^= (byte)(1 << random.Next(8));
                world.Inject(from, to, forged);
                world.Inject(from, to, data[..i]);
            }
            // A genuine datagram relabelled as a reset, its seal left as it was. Then a bare
            // header follows whose sequence number is 99 too high, so it doesn't match the
            // connection.
            var reset = (byte[])data.Clone();
            reset[0] = 0x54;
            world.Inject(from, to, reset);
            reset[2] += 99;
            world.Inject(from, to, reset[..8]);
        }
        for (var i = 0; i < 5000; i++)
        {
            var noise = new byte[random.Next(60)];
            random.NextBytes(noise);
            world.Inject(client.Address, LinkWorld.ServerAddress, noise);
            world.Inject(LinkWorld.ServerAddress, client.Address, noise);
        }

        Assert.True(client.Link.Connected && peer.Connected);
        // The caught originals were not injected themselves, so a message that shows up here could
        // only come from a changed copy.
        Assert.Empty(client.Received);
        Assert.Empty(Receive(peer));
        Assert.True(client.Link.Dropped > before.Item1 + 1000 && peer.Session.Dropped > before.Item2 + 1000);

        // Time for both ends to send their lost messages again. After that the whole recorded
        // traffic is repeated, and each message must still have arrived just once.
        world.Run(2000);
        foreach (var (_, to, data) in world.Sent.ToList())
            world.Inject(to.Equals(LinkWorld.ServerAddress) ? client.Address : LinkWorld.ServerAddress, to, data);
        world.Run(2000);
        Assert.True(client.Link.Connected && peer.Connected);
        Assert.Equal(["to client"u8.ToArray()], client.Received.Select(received => received.Message));
        Assert.Equal(["to server"u8.ToArray()], Receive(peer));
    }

    /// <summary>Other servers' resets are a header without a seal.</summary>
    [Fact]
    public void A_bare_reset_that_knows_the_connection_ends_it()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair(link => link.FlushMode = FlushMode.Immediate);
        peer.Send("last"u8, true);
        world.Run(1000);

        // The sequence number is right both times, so the frame number decides: 200 ahead of the
        // last one is ignored, 1 ahead is believed.
        world.Inject(LinkWorld.ServerAddress, client.Address, Reset(ahead: 200));
        Assert.True(client.Link.Connected);
        world.Inject(LinkWorld.ServerAddress, client.Address, Reset(ahead: 1));
        Assert.True(client.Closed);

        byte[] Reset(int ahead)
        {
            // Continues from the last datagram the server sent. The next sequence number is the
            // last plus its count of chunks, cut to a byte: 254 with 3 chunks gives 1. The frame
            // number is added up as a whole before it is split, so that 0x00FF and 1 become 01 00.
            var last = world.Sent.Last(sent => sent.To.Equals(client.Address)).Data;
            var frame = (last[4] << 8) + last[5] + ahead;
            return [0x54, 0, (byte)(last[2] + last[1]), last[3], (byte)(frame >> 8), (byte)frame, 99, 99];
        }
    }

    [Fact]
    public void A_server_that_is_starting_refuses_with_a_reset_of_any_number()
    {
        // With everything lost no server answers, and the injected reset is the only thing the
        // client hears.
        var world = new LinkWorld { Loss = 1 };
        var client = world.Connect();
        world.Run(100);
        // The numbers are made up and match nothing the client sent. While it is still connecting,
        // this reset ends the attempt all the same.
        world.Inject(LinkWorld.ServerAddress, client.Address, [0x44, 0, 1, 2, 3, 4, 5, 6]);
        Assert.True(client.AttemptEnded);
        Assert.False(client.Link.Active);
    }

    [Fact]
    public void A_server_with_a_wrong_certificate_is_refused()
    {
        var world = new LinkWorld();
        var errors = SslPolicyErrors.None;
        // Replaces the check so that the errors found can be seen, and accepts nothing but a clean
        // result.
        var client = world.Connect(link => link.OnRemoteCertificateValidation = (_, _, _, found) =>
        {
            errors = found;
            return found == SslPolicyErrors.None;
        });
        // Refusing the certificate doesn't end the attempt at once; it runs into its time-out, for
        // which 20 seconds are enough. No session may be left at the server either.
        world.Run(20_000);

        Assert.Equal(SslPolicyErrors.RemoteCertificateChainErrors, errors);
        Assert.Equal(SocketError.TimedOut, client.Failure);
        Assert.True(client.AttemptEnded);
        Assert.False(client.Link.Connected);
        Assert.Empty(world.Peers);
        Assert.Equal(0, world.Server.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_server_without_a_certificate_is_answered_only_when_that_is_allowed(bool allowed)
    {
        var datagrams = new List<byte[]>();
        // No world here: the link hands its datagrams to a list, and the test plays the server by
        // passing an answer to Read.
        var client = new LinkWorldClient(TimeProvider.System, datagrams.Add, LinkWorld.ServerAddress);
        using var link = new Client(client, TimeProvider.System) { AllowPlain = allowed };
        link.Open(new IPEndPoint(0, 1));
        link.Poll();
        // An answer without a certificate. Its fourth byte repeats the sequence number of the
        // hello, which ties it to this attempt.
        byte[] answer = [0x52, 0, 7, datagrams[0][2], 0, 9, 0, 0, .. new byte[32]];

        // One off, the answer belongs to some other hello and must be passed over without ending
        // the attempt. Set right again, it connects only where AllowPlain is set.
        answer[3]++; // answers another hello
        link.Read(answer);
        Assert.False(client.AttemptEnded);
        answer[3]--;
        link.Read(answer);
        Assert.Equal(allowed, link.Connected);
    }

    [Fact]
    public void A_certificate_of_unknown_origin_makes_the_client_fetch_nothing()
    {
        // Building a chain may download a missing issuer from the address in the certificate. That
        // address leads to this listener, where a download would show as a pending connection.
        using var bait = new TcpListener(IPAddress.Loopback, 0);
        bait.Start();
        var world = new LinkWorld(LinkCertificates.CreateIssued($"http://{bait.LocalEndpoint}/issuer.cer"));
        world.ConnectedPair();
        Assert.False(bait.Pending());
    }

    [Fact]
    public void A_long_certificate_arrives_in_pieces()
    {
        var world = new LinkWorld(LinkCertificates.Long);
        world.ConnectedPair();
        Assert.Equal([40, 1051, 1032], world.Sent.Take(3).Select(sent => sent.Data.Length));
        Assert.Contains(world.Sent, sent => sent.Data.Length == 312);
    }

    [Fact]
    public void Hellos_repeat_ever_slower_until_the_attempt_fails()
    {
        var world = new LinkWorld { Loss = 1 };
        var client = world.Connect();
        world.Run(14_990);
        Assert.Null(client.Failure);
        world.Run(30);
        Assert.Equal(SocketError.TimedOut, client.Failure);
        // The waits double from 1000 to 2000 to 4000. The next hello would be due at 16,000, but
        // by then the 15 seconds of the attempt are over.
        Assert.Equal([1000, 2000, 4000, 8000], world.Sent.Select(sent => sent.Time));
        Assert.Equal([0x5F, 0xEE, 0x66, 0x00], world.Sent[0].Data[8..12]);
    }

    [Fact]
    public void A_message_without_answer_is_sent_nine_times()
    {
        var world = new LinkWorld();
        var (client, _) = world.ConnectedPair(link => link.FlushMode = FlushMode.Immediate);
        client.Link.Write("first"u8, true); // measures the round trip
        world.Run(1000);
        world.Loss = 1;
        var (start, count) = (world.Now, world.Sent.Count);
        client.Link.Write("second"u8, true);
        world.Run(110_000);

        var times = world.Sent.Skip(count).Where(sent => sent.To.Equals(LinkWorld.ServerAddress)).Select(sent => sent.Time - start);
        // After the first wait of 200 each one is twice as long, the last shown being 25,600. The
        // wait after the ninth sending would be 51,200 and end at 102,200, so the link must be
        // given up within the 110,000 of the run.
        Assert.Equal([0, 200, 600, 1400, 3000, 6200, 12_600, 25_400, 51_000], times.Take(9));
        Assert.False(client.Link.Connected);
    }

    [Fact]
    public void Who_acknowledges_nothing_is_given_up_however_much_he_is_sent_and_sends()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair();
        world.Loss = 1;
        for (var time = 0; time < 110_000; time += 100)
        {
            peer.Send([1], true);
            client.Link.Write([2], false, urgent: true);
            // Remembers where the new datagrams begin. Those of the client are carried to the
            // server by hand, while nothing gets back to the client. So the server hears from it
            // all the time, but never gets an acknowledgement for what it sends.
            var next = world.Sent.Count;
            world.Run(100);
            foreach (var (_, to, data) in world.Sent.Skip(next).Where(sent => sent.To.Equals(LinkWorld.ServerAddress)).ToList())
                world.Inject(client.Address, to, data);
            // The peer must hold out for the first 100 seconds and be gone by the end, however
            // lively the client seems.
            Assert.True(peer.Connected || time > 100_000);
            Receive(peer);
        }
        Assert.False(peer.Connected);
    }

    [Fact]
    public void After_an_interruption_a_lost_message_is_soon_sent_again()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair(link => link.FlushMode = FlushMode.Immediate);
        world.Loss = 1;
        client.Link.Write("first"u8, true);
        // Five seconds of loss make the waits between repeats grow. Once the message is through,
        // they must be short again: the second one, lost once, has a second to arrive.
        world.Run(5000);
        world.Loss = 0;
        world.Run(5000);

        world.Loss = 1;
        client.Link.Write("second"u8, true);
        world.Run(100);
        world.Loss = 0;
        world.Run(1000);
        Assert.Equal(["first"u8.ToArray(), "second"u8.ToArray()], Receive(peer));
    }

    [Fact]
    public void The_time_out_follows_the_measured_round_trips()
    {
        var roundTrip = new RoundTrip();
        roundTrip.BeginProbeRtt(1, 0);
        roundTrip.BeginProbeRtt(1, 100); // sent again
        roundTrip.EndProbeRtt(1, 300);
        // Measured from the first start, the round trip is 300; from the second it would be 200.
        // The first sample gives an average of 300 and a deviation of half that, 150, and the
        // time-out is 300 + 4 * 150 = 900.
        Assert.Equal(900, roundTrip.RetransmissionTimeout);
        roundTrip.BeginProbeRtt(2, 1000);
        roundTrip.EndProbeRtt(2, 1100);
        // A sample of 100 moves the average to (7 * 300 + 100) / 8 = 275 and the deviation to (3 *
        // 150 + 200) / 4 = 162 in whole numbers, so 275 + 4 * 162 = 923.
        Assert.Equal(923, roundTrip.RetransmissionTimeout);
    }

    [Fact]
    public void A_silent_connection_lives_until_the_other_end_is_gone()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair(link => link.Timeout = TimeSpan.FromSeconds(10));
        // Twelve times the time-out without a message. The link must keep itself alive, and
        // nothing of that may reach the peer as a message.
        world.Run(120_000);
        Assert.True(client.Link.Connected && peer.Connected);
        Assert.Empty(Receive(peer));

        world.Loss = 1;
        world.Run(25_000);
        Assert.Equal(SocketError.TimedOut, client.Failure);
        Assert.False(peer.Connected);
        Assert.Equal(0, world.Server.Count);
    }

    [Fact]
    public void Who_slept_longer_than_the_time_out_has_lost_the_connection_whatever_waits_for_him()
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair(link => link.Timeout = TimeSpan.FromSeconds(10));
        peer.Send("old"u8, true);
        // Sends the message on its way before the sleep, so that it is waiting when the client
        // wakes after more than its 10 seconds. It is still delivered, but doesn't save the
        // connection.
        world.Server.Poll();
        world.Sleep(11_000);
        world.Run(10);
        Assert.Single(client.Received);
        Assert.Equal(SocketError.TimedOut, client.Failure);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closing_one_end_closes_the_other(bool server)
    {
        var world = new LinkWorld();
        var (client, peer) = world.ConnectedPair();
        if (server)
            peer.Close();
        else
            client.Link.Close();
        world.Run(100);

        Assert.True(client.Closed);
        Assert.False(client.Link.Active || peer.Connected);
        Assert.Equal(0, world.Server.Count);
    }

    /// <summary>
    /// Takes out whatever is waiting and may return an empty list. ToArray gives the list its own
    /// copy of the bytes.
    /// </summary>
    static List<byte[]> Receive(Peer peer)
    {
        List<byte[]> messages = [];
        while (peer.TryReceive(out var message, out _))
            messages.Add(message.ToArray());
        return messages;
    }
}
