/*
 * Runs the client half of the handshake and then hands each datagram to a session. Open builds the
 * session and gives it SendSYN, whose datagram grows with what is known: the hello alone, then the
 * cookie too, then the encrypted secret. While the session is in SYN_SENT, Read steers datagrams
 * into the handshake here, where certificate pieces fill the cookie and certificate that the next
 * SYN carries. The server's answer turns the secret and both hellos into keys. After that the
 * other methods only pass calls through.
 */
using System;
using System.Net;
using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>
/// The client's end of one connection. It makes the handshake: a hello, the server's cookie and certificate, a secret that only the
/// certificate's owner can read, the server's hello. After that its <see cref="Session"/> does the work.
/// </summary>
sealed class Client(ISessionHandler handler, TimeProvider clock) : IDisposable
{
    /// <summary>
    /// Must stay the same in every SYN: the server computes the cookie over these bytes, and both
    /// ends derive the keys from them.
    /// </summary>
    readonly byte[] hello = Hello.Create(clock);
    readonly byte[] secret = Secret.Create();
    byte[] cookie = [];
    /// <summary>
    /// Set only while certificate pieces are being gathered; verification clears it.
    /// </summary>
    CertificateAssembly? assembly;
    /// <summary>
    /// Set only once the callback has accepted it, so SendSYN takes its presence as leave to send
    /// the secret.
    /// </summary>
    X509Certificate2? certificate;
    Session? session;
    /// <summary>
    /// Kept here as well as in the session, so that a value set before Open still reaches it.
    /// </summary>
    FlushMode flushMode = FlushMode.Delayed;
    TimeSpan timeout;

    /// <summary>Accepts or refuses the server's certificate. Without this callback every one is refused.</summary>
    public RemoteCertificateValidationCallback? OnRemoteCertificateValidation { get; set; }

    /// <summary>Also talks to a server that shows no certificate: unencrypted, and with whoever answers.</summary>
    public bool AllowPlain { get; init; }

    public bool Active => session is { CurrentState: not Session.State.CLOSED };

    public bool Connected => session is { IsEstablished: true };

    public int Dropped => session?.Dropped ?? 0;

    public FlushMode FlushMode
    {
        get => flushMode;
        set
        {
            flushMode = value;
            if (session is not null)
                session.FlushMode = value;
        }
    }

    public TimeSpan Timeout
    {
        set
        {
            timeout = value;
            if (session is not null)
                session.Timeout = value;
        }
    }

    /// <summary>Starts a connection; a client makes one in its life.</summary>
    public void Open(EndPoint ep)
    {
        // The field is never cleared, so a second Open throws even after Close.
        if (session is not null)
            throw new InvalidOperationException("Already in use");
        session = new Session(Role.Client, ep, clock, handler, SendSYN) { FlushMode = flushMode, Timeout = timeout };
        session.Open();
    }

    public void Close() => session?.Close();

    /// <summary>Takes a received datagram, and answers whether it was the server's.</summary>
    public bool Read(ReadOnlySpan<byte> data)
    {
        if (session is null || !session.TryParse(data, out var packet))
            return false;
        // In SYN_SENT the result is true even for a datagram that the handshake ignores; it only
        // had to parse.
        if (session.CurrentState != Session.State.SYN_SENT)
            return session.Process(packet);
        ProcessInSynSent(session, packet);
        return true;
    }

    public void Write(ReadOnlySpan<byte> data, bool reliable, bool urgent = false) => session?.Write(data, reliable, urgent);

    public void Flush() => session?.Flush();

    /// <summary>Sends what is due. False once the session has ended; an error when the server doesn't answer.</summary>
    public bool Poll() => session is not null && session.Poll();

    public void Dispose()
    {
        session?.Dispose();
        certificate?.Dispose();
    }

    void SendSYN()
    {
        // With a 2048-bit key the datagram grows from 8 + 32 = 40 bytes to 56 with the cookie and
        // 312 with the proof.
        var header = session!.NextHeader();
        header.SYN = true;
        var proof = certificate is null ? [] : Encrypt(certificate);
        var datagram = new byte[Header.Length + hello.Length + cookie.Length + proof.Length];
        header.Write(datagram);
        hello.CopyTo(datagram, Header.Length);
        cookie.CopyTo(datagram, Header.Length + hello.Length);
        proof.CopyTo(datagram, Header.Length + hello.Length + cookie.Length);
        handler.OnWrite(datagram);
    }

    byte[] Encrypt(X509Certificate2 receiver)
    {
        using var key = receiver.GetRSAPublicKey();
        // The key isn't null because Load refuses certificates without an RSA key. The padding
        // must match the one the listener decrypts with.
        return key!.Encrypt(secret, RSAEncryptionPadding.OaepSHA1);
    }

    void ProcessInSynSent(Session session, in Packet packet)
    {
        var header = packet.Header;
        if (header.RST)
        {
            Logger.Warning("SYN-SENT: RST");
            session.Close();
        }
        else if (header.NAK)
            ProcessCertificate(session, packet);
        else if (header.ACK)
            ProcessAnswer(session, packet);
    }

    void ProcessCertificate(Session session, in Packet packet)
    {
        // The assembly is gone by now, so a late piece would count as broken and Forget would drop
        // the accepted certificate. Piece 0 is let through, because it starts over.
        if (packet.Header.SeqNum > 0 && certificate is not null)
            return; // a repeated piece
        if (!TryAssemble(packet))
        {
            Logger.Warning("SYN-SENT: certificate broken");
            // Without a cookie the next SYN is a bare hello, which the listener answers with all
            // pieces from the first.
            Forget();
            return;
        }
        if (packet.Header.Fragmented)
            return;
        // No assembly here means that piece 0 held a cookie and nothing more: the server shows no
        // certificate, and the next SYN returns the cookie alone.
        if (assembly is not null && !VerifyCertificate())
            Forget();
        else
            session.StartSynTimer();
    }

    /// <summary>
    /// Piece 0 is the cookie followed by the first certificate bytes; later pieces go to the
    /// assembly and fail if piece 0 hasn't come.
    /// </summary>
    bool TryAssemble(in Packet packet)
    {
        if (packet.Header.SeqNum > 0)
            return assembly is not null && assembly.TryAdd(packet.Header.SeqNum, packet.Body);

        if (packet.Body.Length < Cookie.Length)
            return false;
        Forget();
        // Copied, because the packet's body is good only until the next datagram is parsed.
        cookie = packet.Body[..Cookie.Length].ToArray();
        if (packet.Body.Length == Cookie.Length)
            return true;
        assembly = CertificateAssembly.Begin(packet.Body[Cookie.Length..]);
        return assembly is not null;
    }

    /// <summary>
    /// Takes the handshake back to the bare hello. The hello and the secret stay.
    /// </summary>
    void Forget()
    {
        cookie = [];
        assembly = null;
        certificate?.Dispose();
        certificate = null;
    }

    bool VerifyCertificate()
    {
        var candidate = Load(assembly!.Certificate);
        assembly = null;
        if (candidate is null)
            return false;

        using var chain = new X509Chain();
        chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        chain.ChainPolicy.DisableCertificateDownloads = true; // anybody can send a certificate that names an address
        var errors = Check(candidate, chain);
        // The callback's answer decides alone: it may accept despite errors, and without it even
        // None is refused. The chain is disposed on return, so the callback must not keep it.
        if (OnRemoteCertificateValidation is { } validate && validate(this, candidate, chain, errors))
        {
            certificate = candidate;
            return true;
        }
        Logger.Warning("SYN-SENT: SYNNAK: Chain error {0}", errors);
        candidate.Dispose();
        return false;
    }

    /// <summary>
    /// Gives null for missing or unreadable bytes and for a key other than RSA, such as ECDSA,
    /// since Encrypt needs RSA. The caller owns the certificate it gets.
    /// </summary>
    static X509Certificate2? Load(byte[]? bytes)
    {
        try
        {
            var certificate = bytes is null ? null : X509CertificateLoader.LoadCertificate(bytes);
            using var key = certificate?.GetRSAPublicKey();
            if (key is not null)
                return certificate;
            certificate?.Dispose();
        }
        catch (CryptographicException)
        {
            // the same as any other that can't be used
        }
        Logger.Warning("SYN-SENT: certificate broken");
        return null;
    }

    static SslPolicyErrors Check(X509Certificate2 candidate, X509Chain chain)
    {
        try
        {
            var built = chain.Build(candidate);
            Logger.Debug("SYN-SENT: SYNNAK: Chain building status: {0}", built);
            if (built || chain.ChainStatus.Length == 0)
                return SslPolicyErrors.None;
            foreach (var status in chain.ChainStatus)
                Logger.Warning("SYN-SENT: SYNNAK: Chain error: {0}", status.StatusInformation);
            return SslPolicyErrors.RemoteCertificateChainErrors;
        }
        catch (CryptographicException exception)
        {
            Logger.Exception(exception);
            // A failed build becomes an error value instead of an exception, so the callback is
            // still asked.
            return SslPolicyErrors.RemoteCertificateNotAvailable;
        }
    }

    /// <summary>The server's hello completes the keys. Nothing proves yet who sent it; the first sealed datagram will.</summary>
    void ProcessAnswer(Session session, in Packet packet)
    {
        var header = packet.Header;
        // A mismatch leaves the session in SYN_SENT, so a matching answer can still complete the
        // handshake.
        if (header.AckNum != session.SeqNum)
        {
            Logger.Warning("SYN-SENT: SYNACK: SEQ# {0} != {1}", session.SeqNum, header.AckNum);
            return;
        }
        if (packet.Body.Length < Hello.Length || (certificate is null && !AllowPlain))
        {
            Logger.Warning("SYN-SENT: SYNACK: no accepted certificate");
            return;
        }

        // Both ends must pass the client's hello before the server's, or their keys differ.
        // Without a certificate there are no keys, which the check above lets by only with
        // AllowPlain.
        var keyBlock = certificate is null ? null : new KeyBlock(secret, hello, packet.Body[..Hello.Length]);
        // The cast wraps the sequence number: an AckNum of 255 gives 0.
        session.Agree(new Cipher(keyBlock, Role.Client), (byte)(header.AckNum + 1), header.SeqNum, header.LongFrame - 1);
        Forget();
        // Only after KeyBlock has derived its keys from it. The secret isn't made again, so this
        // client can't repeat the handshake.
        CryptographicOperations.ZeroMemory(secret);
        session.Establish();
    }
}
