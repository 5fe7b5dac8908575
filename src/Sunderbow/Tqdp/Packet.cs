using System;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>A received datagram, checked and opened. Its body is good until the next datagram is parsed.</summary>
readonly ref struct Packet
{
    /// <summary>The longest datagram; it passes every usual network in one piece.</summary>
    public const int MaxLength = 1232;

    public const int MAX_PAYLOAD_SIZE = MaxLength - Header.Length - Cipher.AUTHENTICATION_TAG_SIZE;

    Packet(Header header, ReadOnlySpan<byte> body)
    {
        Header = header;
        Body = body;
    }

    public Header Header { get; }

    /// <summary>A reset that is a header and nothing else: anybody could have sent it.</summary>
    public bool IsBareReset { get; private init; }

    /// <summary>Chunks, the reliable ones first; in a handshake datagram its record.</summary>
    public ReadOnlySpan<byte> Body { get; }

    /// <summary>Answers false, with a warning, for a datagram that the peer can't have sent. Anybody can send such a one.</summary>
    public static bool TryParse(ReadOnlySpan<byte> datagram, Role role, Cipher? cipher, out Packet packet)
    {
        packet = default;
        if (datagram.Length < Header.Length)
            return Drop("smaller than header. {0}", datagram.Length);

        var header = new Header(datagram);
        if (header.Version != Header.CurrentVersion)
            return Drop("incorrect version. {0}", header.Version);

        var body = datagram[Header.Length..];
        if (header.SYN && !header.RST)
        {
            if (role == Role.Client != (header.ACK || header.NAK))
                return Drop("SYN packet received.");
        }
        else if (header.RST && datagram.Length == Header.Length)
        {
            packet = new Packet(header, body) { IsBareReset = true };
            return true;
        }
        else if (cipher is not null)
        {
            if (!cipher.TryDecrypt(datagram, out body))
                return Drop("incorrect tag. {0}", datagram.Length);
            if (!header.RST && !HasReliable(body, header.NumReliable))
                return Drop("chunk stream was too short");
        }
        else if (!header.RST)
            return Drop("not established.");

        packet = new Packet(header, body);
        return true;
    }

    static bool HasReliable(ReadOnlySpan<byte> body, int count)
    {
        for (; count > 0; count--)
        {
            if (!Chunk.TryParse(ref body, out _))
                return false;
        }
        return true;
    }

    static bool Drop(string format, params object[] args)
    {
        Logger.Warning(format, args);
        return false;
    }
}
