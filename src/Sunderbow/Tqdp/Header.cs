using System;
using System.Buffers.Binary;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>The first 8 bytes of every datagram, in clear.</summary>
struct Header
{
    public const int Length = 8;
    public const int CurrentVersion = 1;

    const byte AckFlag = 0x10;
    const byte NakFlag = 0x08;
    const byte RstFlag = 0x04;
    const byte SynFlag = 0x02;
    const byte FragmentedFlag = 0x80;

    byte _b0;
    byte _b1;

    public Header() => _b0 = CurrentVersion << 6;

    public Header(ReadOnlySpan<byte> bytes)
    {
        _b0 = bytes[0];
        _b1 = bytes[1];
        SeqNum = bytes[2];
        AckNum = bytes[3];
        Frame = BinaryPrimitives.ReadUInt16BigEndian(bytes[4..]);
        Nonce = BinaryPrimitives.ReadUInt16BigEndian(bytes[6..]);
    }

    public readonly int Version => _b0 >> 6;

    public bool SYN
    {
        readonly get => (_b0 & SynFlag) != 0;
        set => Set(SynFlag, value);
    }

    public bool ACK
    {
        readonly get => (_b0 & AckFlag) != 0;
        set => Set(AckFlag, value);
    }

    public bool NAK
    {
        readonly get => (_b0 & NakFlag) != 0;
        set => Set(NakFlag, value);
    }

    public bool RST
    {
        readonly get => (_b0 & RstFlag) != 0;
        set => Set(RstFlag, value);
    }

    /// <summary>The last reliable chunk is only the front of a message, or more of the certificate follows.</summary>
    public bool Fragmented
    {
        readonly get => (_b1 & FragmentedFlag) != 0;
        set => _b1 = (byte)(value ? _b1 | FragmentedFlag : _b1 & ~FragmentedFlag);
    }

    /// <summary>How many of the datagram's chunks, from the first, are reliable.</summary>
    public int NumReliable
    {
        readonly get => _b1 & ~FragmentedFlag;
        set => _b1 = (byte)((_b1 & FragmentedFlag) | value);
    }

    /// <summary>The number of the first reliable chunk, or of the next one when there is none here.</summary>
    public byte SeqNum { readonly get; set; }

    /// <summary>The number of the last reliable chunk that arrived in order.</summary>
    public byte AckNum { readonly get; set; }

    /// <summary>Counts the sender's datagrams.</summary>
    public ushort Frame { readonly get; set; }

    public ushort Nonce { readonly get; set; }

    /// <summary>
    /// The frame number with a high half, for which the nonce has room. It begins at random, and never repeats in a session:
    /// no two datagrams are sealed with the same nonce.
    /// </summary>
    public int LongFrame
    {
        readonly get => (Nonce << 16) | Frame;
        set => (Nonce, Frame) = ((ushort)(value >> 16), (ushort)value);
    }

    public readonly void Write(Span<byte> bytes)
    {
        bytes[0] = _b0;
        bytes[1] = _b1;
        bytes[2] = SeqNum;
        bytes[3] = AckNum;
        BinaryPrimitives.WriteUInt16BigEndian(bytes[4..], Frame);
        BinaryPrimitives.WriteUInt16BigEndian(bytes[6..], Nonce);
    }

    void Set(byte flag, bool value) => _b0 = (byte)(value ? _b0 | flag : _b0 & ~flag);
}
