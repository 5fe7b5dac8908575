/*
 * Drives a server and its clients through simulated time, with datagrams passed along in memory.
 * What either side sends goes through Send, which records it, may lose or double it and puts it
 * into flying with a due time. Run moves the clock in steps; in each one Deliver hands over what
 * has come due, then the server and the clients are polled. Connect only starts an attempt, so
 * nothing arrives until Run is called. Chance comes from one seeded Random, so a seed repeats its
 * losses and delays as long as the sends come in the same order.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Security.Cryptography.X509Certificates;
using Sunderbow.Tqx;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tests;

/// <summary>A server and its clients on a clock and a network that the test turns.</summary>
sealed class LinkWorld
{
    const int StepMilliseconds = 10;

    readonly Random random;
    readonly HandClock clock = new();
    readonly List<(long Due, SocketAddress From, SocketAddress To, byte[] Data)> flying = [];
    readonly Dictionary<SocketAddress, LinkWorldClient> clients = [];

    public static readonly SocketAddress ServerAddress = new IPEndPoint(IPAddress.Parse("10.0.0.1"), 7000).Serialize();

    public LinkWorld(X509Certificate2? certificate = null, int seed = 0)
    {
        random = new Random(seed);
        Server = new Listener(certificate ?? LinkCertificates.Server, clock, (to, data) => Send(ServerAddress, to, data), Peers.Add);
    }

    public Listener Server { get; }
    public List<UdpPeer> Peers { get; } = [];
    public TimeProvider Clock => clock;
    public long Now => clock.Now;

    /// <summary>Every datagram that was sent, also the lost ones.</summary>
    public List<(long Time, SocketAddress To, byte[] Data)> Sent { get; } = [];

    public double Loss { get; set; }
    public double Duplicates { get; set; }

    /// <summary>Each datagram takes up to so many milliseconds, so they overtake one another.</summary>
    public int Delay { get; set; }

    public LinkWorldClient Connect(Action<Client>? setUp = null)
    {
        // The port counts up with the clients, which are never removed, so no two share an address
        // and Inject can find them by it.
        var address = new IPEndPoint(IPAddress.Parse("10.0.1.1"), 1000 + clients.Count).Serialize();
        var client = new LinkWorldClient(clock, data => Send(address, ServerAddress, data), address);
        clients.Add(address, client);
        setUp?.Invoke(client.Link);
        client.Link.Open(new IPEndPoint(IPAddress.Parse("10.0.0.1"), 7000));
        return client;
    }

    public (LinkWorldClient Client, UdpPeer Peer) ConnectedPair(Action<Client>? setUp = null)
    {
        var client = Connect(setUp);
        Run(60_000, () => client.Link.Connected && Peers.Count > 0);
        Assert.True(client.Link.Connected);
        // Single throws if the world has more than one peer, so this suits only a world's first
        // client.
        return (client, Peers.Single());
    }

    public void Run(int milliseconds, Func<bool>? until = null)
    {
        // The condition is asked before each step, and running out of time isn't reported. Only
        // whole steps are taken: 15 milliseconds make two and leave the clock 20 further.
        for (var end = clock.Now + milliseconds; clock.Now < end && until?.Invoke() != true; clock.Now += StepMilliseconds)
        {
            Deliver();
            Server.Poll();
            foreach (var client in clients.Values)
                client.Poll();
        }
    }

    /// <summary>Time passes without anybody noticing.</summary>
    public void Sleep(int milliseconds) => clock.Now += milliseconds;

    /// <summary>
    /// Goes past the simulated network: nothing is recorded in Sent, lost or delayed.
    /// </summary>
    public void Inject(SocketAddress from, SocketAddress to, byte[] data)
    {
        if (to.Equals(ServerAddress))
            Server.Read(from, data);
        else
            clients[to].Link.Read(data);
    }

    void Send(SocketAddress from, SocketAddress to, ReadOnlySpan<byte> data)
    {
        Sent.Add((clock.Now, to, data.ToArray()));
        // Each copy draws its own loss and delay, so one of two may vanish or come later than the
        // other.
        for (var copies = random.NextDouble() < Duplicates ? 2 : 1; copies > 0; copies--)
        {
            if (random.NextDouble() >= Loss)
                flying.Add((clock.Now + random.Next(Delay + 1), from, to, data.ToArray()));
        }
    }

    void Deliver()
    {
        // What is due leaves the list before any of it is handed over, since a receiver may answer
        // at once and Send adds to flying. Such an answer waits for the next step, even without
        // delay. OrderBy is stable, so equal times keep the order of sending.
        var due = flying.Where(datagram => datagram.Due <= clock.Now).OrderBy(datagram => datagram.Due).ToList();
        flying.RemoveAll(datagram => datagram.Due <= clock.Now);
        foreach (var (_, from, to, data) in due)
            Inject(from, to, data);
    }

    sealed class HandClock : TimeProvider
    {
        public long Now { get; set; } = 1000;
        /// <summary>
        /// A thousand ticks a second make a timestamp a count of milliseconds, the unit of Now.
        /// </summary>
        public override long TimestampFrequency => 1000;
        public override long GetTimestamp() => Now;
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddYears(51).AddMilliseconds(Now - 1000);
    }
}
