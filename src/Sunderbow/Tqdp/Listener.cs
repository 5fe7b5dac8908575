using System;
using System.Collections.Generic;
using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>
/// The server's end of all connections on one socket. Until a client has shown that it gets mail at its address, nothing is remembered
/// of it. Like a session, the listener has no thread, socket or clock of its own: one thread feeds it datagrams and polls it.
/// </summary>
sealed class Listener : IDisposable
{
    readonly byte[] certificate;
    readonly RSA key;
    readonly byte[] cookieKey = RandomNumberGenerator.GetBytes(32);
    readonly Dictionary<SocketAddress, UdpPeer> peers = [];

    /// <param name="send">Puts a datagram on the wire.</param>
    /// <param name="accept">Gets every connection whose handshake is done.</param>
    public Listener(X509Certificate2 certificate, TimeProvider clock, DatagramSender send, Action<UdpPeer> accept)
    {
        Clock = clock;
        Send = send;
        Accept = accept;
        this.certificate = certificate.RawData;
        key = certificate.GetRSAPrivateKey() ?? throw new ArgumentException("The certificate needs an RSA key.", nameof(certificate));
    }

    public delegate void DatagramSender(SocketAddress to, ReadOnlySpan<byte> datagram);

    /// <summary>How long a client may be silent.</summary>
    public TimeSpan Timeout { get; init; } = TimeSpan.FromSeconds(20);

    /// <summary>The longest message that a client may send.</summary>
    public int MaxMessageLength { get; init; } = 256 * 1024;

    internal TimeProvider Clock { get; }
    internal DatagramSender Send { get; }
    internal Action<UdpPeer> Accept { get; }

    /// <summary>Connections, half-open ones included.</summary>
    public int Count => peers.Count;

    public void Read(SocketAddress from, ReadOnlySpan<byte> datagram)
    {
        peers.TryGetValue(from, out var peer);
        if (datagram.Length >= Header.Length && new Header(datagram) is { SYN: true, RST: false })
            ProcessSyn(from, peer, datagram);
        else
            peer?.Session.Read(datagram);
    }

    /// <summary>Sends what is due on every connection, and forgets the ended ones.</summary>
    public void Poll()
    {
        foreach (var (address, peer) in peers)
        {
            if (!peer.Poll())
                peers.Remove(address);
        }
    }

    /// <summary>Tells all clients that the end has come.</summary>
    public void Dispose()
    {
        foreach (var peer in peers.Values)
        {
            peer.Close();
            if (peer.Poll())
                peer.Poll();
            peer.Session.Dispose();
        }
        peers.Clear();
        key.Dispose();
    }

    void ProcessSyn(SocketAddress from, UdpPeer? peer, ReadOnlySpan<byte> datagram)
    {
        if (!Packet.TryParse(datagram, Role.Server, null, out var packet) || packet.Body.Length < Hello.Length)
            return;

        var hello = packet.Body[..Hello.Length];
        var proof = packet.Body[Hello.Length..];
        var cookie = Cookie.Create(cookieKey, from, hello);
        if (proof.Length <= Cookie.Length || !CryptographicOperations.FixedTimeEquals(proof[..Cookie.Length], cookie))
            SendCertificate(from, packet.Header, cookie);
        else if (peer is { Session.CurrentState: Session.State.SYN_RCVD } && hello.SequenceEqual(peer.ClientHello))
            peer.Session.StartSynTimer();
        else if (peer is not { Session.IsEstablished: true } && Decrypt(proof[Cookie.Length..]) is { } secret)
            Answer(from, packet.Header, hello, secret);
    }

    void SendCertificate(SocketAddress to, Header syn, byte[] cookie)
    {
        var datagram = new byte[Packet.MaxLength];
        var more = true;
        for (var i = 0; more; i++)
        {
            more = CertificateAssembly.Write(certificate, i, cookie, datagram.AsSpan(Header.Length), out var length);
            new Header { SYN = true, NAK = true, SeqNum = (byte)i, AckNum = syn.SeqNum, Fragmented = more }.Write(datagram);
            Send(to, datagram.AsSpan(0, Header.Length + length));
        }
    }

    byte[]? Decrypt(ReadOnlySpan<byte> proof)
    {
        try
        {
            var secret = key.Decrypt(proof, RSAEncryptionPadding.OaepSHA1);
            return secret.Length == Secret.Length ? secret : null;
        }
        catch (CryptographicException)
        {
            Logger.Warning("The secret of a client can't be read.");
            return null;
        }
    }

    void Answer(SocketAddress from, Header syn, ReadOnlySpan<byte> hello, byte[] secret)
    {
        var address = new SocketAddress(from.Family, from.Size);
        from.Buffer.Span[..from.Size].CopyTo(address.Buffer.Span);

        if (peers.Remove(from, out var previous))
            previous.Session.Dispose();
        var peer = new UdpPeer(this, address, hello.ToArray());
        peers.Add(address, peer);
        peer.Answer(syn, secret);
    }
}
