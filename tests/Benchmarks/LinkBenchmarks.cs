/*
 * Puts the same load on two network libraries in turn and divides the processor time and
 * allocations of the process by the messages received. Run measures one after the other; Measure
 * opens a link, warms it up and takes the difference of the counters around a timed Exchange. Both
 * link classes hold the server and its clients in this one process, so the figures cover both
 * ends. Their constructors return only once the sessions stand, which keeps the handshakes out of
 * the figures.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Threading;
using LiteNetLib;
using Sunderbow.Tqx;

namespace Benchmarks;

/// <summary>
/// Processor time and allocations for each delivered message, of both ends together, beside LiteNetLib's reliable ordered channel:
/// many clients, each exchanging short messages with one server over loopback. Ours are encrypted.
/// </summary>
public static class LinkBenchmarks
{
    const int Sessions = 200;
    const int MessagesPerSecond = 60;
    const int MessageLength = 40;
    const int WarmUpSeconds = 4;
    const int Seconds = 10;

    static readonly byte[] SentMessage = new byte[MessageLength];

    interface ILink : IDisposable
    {
        /// <summary>Every end sends one message.</summary>
        void Send();

        /// <summary>Takes what has arrived anywhere and returns the number of messages.</summary>
        int Receive();
    }

    public static void Run()
    {
        Logger.Register(new Silence());
        Measure("LiteNetLib", () => new LiteNetLibLink());
        Measure("Sunderbow", () => new SunderbowLink());
    }

    /// <summary>
    /// The name is only for the printed line. The link is made by a delegate, so that the second
    /// library does not open its sockets before the first has been measured and disposed.
    /// </summary>
    static void Measure(string name, Func<ILink> connect)
    {
        using var link = connect();
        Exchange(link, WarmUpSeconds);
        GC.Collect();
        using var process = Process.GetCurrentProcess();
        var (time, allocated) = (process.TotalProcessorTime, GC.GetTotalAllocatedBytes(true));
        var received = Exchange(link, Seconds);
        // Process keeps values it has read; without Refresh the second TotalProcessorTime could
        // repeat the first, and the difference would be zero.
        process.Refresh();
        time = process.TotalProcessorTime - time;
        allocated = GC.GetTotalAllocatedBytes(true) - allocated;

        // Both directions count: 2 × 200 sessions × 60 messages × 10 seconds make 240,000. The
        // received number may differ a little, as late messages of the warm-up fall into the
        // measured time and the last ones may arrive after it.
        var expected = 2 * Sessions * MessagesPerSecond * Seconds;
        Console.WriteLine(
            $"{name,-12}{time.TotalMicroseconds / received,8:F2} µs and {(double)allocated / received,6:F2} bytes a message; "
            + $"{received} of {expected} received");
    }

    /// <summary>
    /// Plays seconds × 60 rounds of one Send and one Receive and returns the messages that arrived.
    /// Receive takes only what is there already, so a message may be counted in a later round than
    /// its own.
    /// </summary>
    static int Exchange(ILink link, int seconds)
    {
        var received = 0;
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < seconds * MessagesPerSecond; i++)
        {
            link.Send();
            received += link.Receive();
            // Reckoned from the start and not from the round before: the round with i = 29 ends at
            // 0.5 s, however long the earlier ones took. A late round gets a negative rest and
            // skips the sleep, so the loop catches up.
            var rest = TimeSpan.FromSeconds((i + 1.0) / MessagesPerSecond) - Stopwatch.GetElapsedTime(start);
            if (rest > TimeSpan.Zero)
                Thread.Sleep(rest);
        }
        return received;
    }

    sealed class Silence : ILogger
    {
        public void Debug(string format, params object[] args) { }
        public void Info(string format, params object[] args) { }
        public void Warning(string format, params object[] args) { }
        public void Error(string format, params object[] args) { }
        /// <summary>
        /// Exceptions are still printed, so that a failure shows beside the figures.
        /// </summary>
        public void Exception(Exception exception) => Console.WriteLine(exception);
    }

    sealed class SunderbowLink : ILink
    {
        readonly X509Certificate2 certificate = CreateCertificate();
        readonly TqxServer server;
        readonly List<TqxClient> clients = [];
        readonly List<Peer> peers = [];
        readonly byte[] buffer = new byte[MessageLength];

        public SunderbowLink()
        {
            server = new TqxServer(new IPEndPoint(IPAddress.Loopback, 0), certificate);
            for (var i = 0; i < Sessions; i++)
            {
                var client = new TqxClient(ProtocolType.Udp, false, false) { FlushMode = FlushMode.Immediate };
                client.SetRemoteCertificateValidationCallback((_, _, _, _) => true);
                client.BeginConnect("127.0.0.1", server.EndPoint.Port, null, null);
                clients.Add(client);
            }
            // Each side finishes its handshake on its own, so both are awaited. The clients are
            // asked only when the server has accepted 200 peers.
            while (peers.Count < Sessions || !clients.All(client => client.Active))
            {
                if (server.TryAccept(out var peer))
                    peers.Add(peer);
            }
        }

        public void Send()
        {
            foreach (var client in clients)
                client.Send(SentMessage, true);
            foreach (var peer in peers)
                peer.Send(SentMessage, true);
        }

        public int Receive()
        {
            var count = 0;
            foreach (var client in clients)
            {
                // Several messages may wait by now, so each client is emptied; count rises once
                // for each message taken.
                for (; client.Available > 0; count++)
                    client.Receive(buffer);
            }
            foreach (var peer in peers)
            {
                for (; peer.TryReceive(out _, out _); count++)
                {
                }
            }
            return count;
        }

        public void Dispose()
        {
            clients.ForEach(client => client.Dispose());
            server.Dispose();
            certificate.Dispose();
        }

        static X509Certificate2 CreateCertificate()
        {
            using var key = RSA.Create(2048);
            var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
            // The validity reaches a day to either side of now and so covers the whole run.
            return request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        }
    }

    sealed class LiteNetLibLink : ILink
    {
        readonly NetManager server;
        readonly List<NetManager> clients = [];
        readonly List<NetPeer> peers = [];
        int received;

        public LiteNetLibLink()
        {
            server = Start(peers);
            for (var i = 0; i < Sessions; i++)
            {
                clients.Add(Start([]));
                clients[i].Connect("127.0.0.1", server.LocalPort, "");
            }
            // LiteNetLib hands out its events in PollEvents. Waiting without Receive would neither
            // accept a request nor fill the list of peers.
            while (peers.Count < Sessions || !clients.All(client => client.ConnectedPeersCount == 1))
                Receive();
        }

        public void Send()
        {
            foreach (var client in clients)
                client.FirstPeer.Send(SentMessage, DeliveryMethod.ReliableOrdered);
            foreach (var peer in peers)
                peer.Send(SentMessage, DeliveryMethod.ReliableOrdered);
        }

        public int Receive()
        {
            // The handler from Start raises this field during the polls below; set to zero here,
            // it holds the messages of this call alone.
            received = 0;
            server.PollEvents();
            foreach (var client in clients)
                client.PollEvents();
            return received;
        }

        public void Dispose()
        {
            clients.ForEach(client => client.Stop());
            server.Stop();
        }

        /// <summary>
        /// Serves for the server and the clients. The server's list collects the peers it sends to;
        /// a client's list is dropped, as FirstPeer is enough there. Port 0 lets the system choose
        /// a free port, which the clients read from LocalPort.
        /// </summary>
        NetManager Start(List<NetPeer> connected)
        {
            var listener = new EventBasedNetListener();
            listener.ConnectionRequestEvent += request => request.Accept();
            listener.PeerConnectedEvent += connected.Add;
            listener.NetworkReceiveEvent += (_, _, _, _) => received++;
            var manager = new NetManager(listener) { AutoRecycle = true };
            manager.Start(IPAddress.Loopback, IPAddress.IPv6Loopback, 0);
            return manager;
        }
    }
}
