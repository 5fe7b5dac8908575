using System;
using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;
using System.Threading;
using System.Threading.Tasks;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tqx;

/// <summary>
/// Accepts clients that talk in datagrams, and on the same port number clients that talk over TLS. One worker thread serves the former.
/// </summary>
public sealed class TqxServer : IDisposable
{
    const int SocketBufferLength = 4 << 20;

    /// <summary>How long the worker only receives before it sends what waits: it answers sooner than clients do, and sleeps less.</summary>
    const int ReceiveMilliseconds = 5;

    readonly Socket udp;
    readonly Socket tcp;
    readonly Listener listener;
    readonly SslServerAuthenticationOptions tls;
    readonly ConcurrentQueue<Peer> accepted = [];
    readonly ConcurrentDictionary<TlsPeer, bool> tlsPeers = [];
    readonly Thread worker;
    volatile bool stopping;

    /// <param name="endPoint">Port 0 takes a free one.</param>
    /// <param name="certificate">With its RSA key.</param>
    /// <param name="issuers">Shown together with the certificate over TLS.</param>
    public TqxServer(IPEndPoint endPoint, X509Certificate2 certificate, X509Certificate2Collection? issuers = null)
    {
        (tcp, udp) = Bind(endPoint);
        udp.Blocking = false; // a datagram can turn out broken after it was announced
        EndPoint = (IPEndPoint)tcp.LocalEndPoint!;
        listener = new Listener(certificate, TimeProvider.System, Send, accepted.Enqueue);
        tls = new SslServerAuthenticationOptions
        {
            ServerCertificateContext = SslStreamCertificateContext.Create(certificate, issuers, offline: true),
            EnabledSslProtocols = SslProtocols.Tls12 | SslProtocols.Tls13,
        };
        worker = new Thread(Run) { Name = "Room server link", IsBackground = true };
        worker.Start();
        _ = AcceptAll();
    }

    public IPEndPoint EndPoint { get; }

    /// <summary>Gives every new connection once.</summary>
    public bool TryAccept([MaybeNullWhen(false)] out Peer peer) => accepted.TryDequeue(out peer);

    public void Dispose()
    {
        if (stopping)
            return;
        stopping = true;
        tcp.Dispose();
        worker.Join();
        listener.Dispose();
        udp.Dispose();
        foreach (var (peer, _) in tlsPeers)
            peer.Close();
    }

    static (Socket Tcp, Socket Udp) Bind(IPEndPoint endPoint)
    {
        for (var attempt = 0; ; attempt++)
        {
            var tcp = new Socket(endPoint.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
            var udp = new Socket(endPoint.AddressFamily, SocketType.Dgram, ProtocolType.Udp);
            try
            {
                tcp.Bind(endPoint);
                udp.Bind(tcp.LocalEndPoint!);
                tcp.Listen();
                udp.ReceiveBufferSize = udp.SendBufferSize = SocketBufferLength;
                return (tcp, udp);
            }
            catch (SocketException)
            {
                tcp.Dispose();
                udp.Dispose();
                if (endPoint.Port != 0 || attempt == 10)
                    throw;      // otherwise the free port of one protocol is taken in the other
            }
        }
    }

    void Run()
    {
        var from = new SocketAddress(udp.AddressFamily);
        var buffer = new byte[Packet.MaxLength];
        while (!stopping)
        {
            try
            {
                Receive(from, buffer);
                listener.Poll();
                CloseSilent();
            }
            catch (Exception exception)
            {
                Logger.Exception(exception);
            }
        }
    }

    void Receive(SocketAddress from, byte[] buffer)
    {
        var end = Environment.TickCount64 + ReceiveMilliseconds;
        for (long rest = ReceiveMilliseconds; rest > 0; rest = end - Environment.TickCount64)
        {
            if (!udp.Poll(TimeSpan.FromMilliseconds(rest), SelectMode.SelectRead))
                return;
            try
            {
                var length = udp.ReceiveFrom(buffer, SocketFlags.None, from);
                listener.Read(from, buffer.AsSpan(0, length));
            }
            catch (SocketException)
            {
                // Some client no longer listens, or sent too much. The others go on.
            }
        }
    }

    void Send(SocketAddress to, ReadOnlySpan<byte> datagram)
    {
        try
        {
            udp.SendTo(datagram, SocketFlags.None, to);
        }
        catch (SocketException)
        {
            // The same as a datagram that gets lost on its way.
        }
    }

    void CloseSilent()
    {
        foreach (var (peer, _) in tlsPeers)
        {
            if (peer.Connected && peer.Silence > listener.Timeout)
                peer.Close();
            if (!peer.Connected)
                tlsPeers.TryRemove(peer, out _);
        }
    }

    async Task AcceptAll()
    {
        while (!stopping)
        {
            try
            {
                _ = Accept(await tcp.AcceptAsync().ConfigureAwait(false));
            }
            catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
            {
                // A client that left while it waited, or the end; or there are too many, and the next try fails as fast.
                await Task.Delay(ReceiveMilliseconds).ConfigureAwait(false);
            }
        }
    }

    async Task Accept(Socket socket)
    {
        var stream = new SslStream(new NetworkStream(socket, true));
        try
        {
            socket.NoDelay = true;
            var remote = socket.RemoteEndPoint!;
            using var patience = new CancellationTokenSource(listener.Timeout);
            await stream.AuthenticateAsServerAsync(tls, patience.Token).ConfigureAwait(false);
            var peer = new TlsPeer(stream, remote, listener.MaxMessageLength);
            tlsPeers.TryAdd(peer, true);
            accepted.Enqueue(peer);
            if (stopping)
                peer.Close();
        }
        catch (Exception exception)
        {
            Logger.Warning("TLS handshake: {0}", exception.Message);
            stream.Dispose();
        }
    }
}
