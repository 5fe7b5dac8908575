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

    byte b0;
    byte b1;

    public Header() => b0 = CurrentVersion << 6;

    public Header(ReadOnlySpan<byte> bytes)
    {
        b0 = bytes[0];
        b1 = bytes[1];
        SeqNum = bytes[2];
        AckNum = bytes[3];
        Frame = BinaryPrimitives.ReadUInt16BigEndian(bytes[4..]);
        Nonce = BinaryPrimitives.ReadUInt16BigEndian(bytes[6..]);
    }

    public readonly int Version => b0 >> 6;

    public bool SYN
    {
        readonly get => (b0 & SynFlag) != 0;
        set => Set(SynFlag, value);
    }

    public bool ACK
    {
        readonly get => (b0 & AckFlag) != 0;
        set => Set(AckFlag, value);
    }

    public bool NAK
    {
        readonly get => (b0 & NakFlag) != 0;
        set => Set(NakFlag, value);
    }

    public bool RST
    {
        readonly get => (b0 & RstFlag) != 0;
        set => Set(RstFlag, value);
    }

    /// <summary>The last reliable chunk is only the front of a message, or more of the certificate follows.</summary>
    public bool Fragmented
    {
        readonly get => (b1 & FragmentedFlag) != 0;
        set => b1 = (byte)(value ? b1 | FragmentedFlag : b1 & ~FragmentedFlag);
    }

    /// <summary>How many of the datagram's chunks, from the first, are reliable.</summary>
    public int NumReliable
    {
        readonly get => b1 & ~FragmentedFlag;
        set => b1 = (byte)((b1 & FragmentedFlag) | value);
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
        bytes[0] = b0;
        bytes[1] = b1;
        bytes[2] = SeqNum;
        bytes[3] = AckNum;
        BinaryPrimitives.WriteUInt16BigEndian(bytes[4..], Frame);
        BinaryPrimitives.WriteUInt16BigEndian(bytes[6..], Nonce);
    }

    void Set(byte flag, bool value) => b0 = (byte)(value ? b0 | flag : b0 & ~flag);
}
