using System;
using System.Collections.Generic;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>
/// The messages that a session has yet to send, and the reliable ones that it has yet to see acknowledged.
/// Whoever uses it holds the session's lock.
/// </summary>
sealed class SendList
{
    /// <summary>Half of the sequence numbers, so that old and new ones can be told apart.</summary>
    const int MaxReliablePerPass = 127;

    readonly List<Chunk> reliable = [];
    readonly List<Chunk> unreliable = [];
    readonly Stack<Chunk> spare = [];
    readonly byte[] datagram = new byte[Packet.MaxLength];
    bool acknowledgementAsked;
    int reliableSent;
    bool limited;

    public delegate void DatagramWriter(ReadOnlySpan<byte> datagram);

    /// <summary>The number of the oldest reliable chunk, or of the next one while there is none.</summary>
    public byte SeqNum { get; set; }

    public int ReliableCount => reliable.Count;

    /// <summary>Bytes of the reliable messages, as far as the peer hasn't got them.</summary>
    public int ReliableLength { get; private set; }

    public bool HasChunk => reliable.Count > 0 || unreliable.Count > 0 || acknowledgementAsked;

    public void AddReliable(ReadOnlySpan<byte> message)
    {
        reliable.Add(New(message, false));
        ReliableLength += message.Length;
    }

    public void AddUnreliable(ReadOnlySpan<byte> message, bool urgent) => unreliable.Add(New(message, urgent));

    /// <summary>The last pass couldn't take everything, and the peer has all of it: the next pass needn't wait.</summary>
    public bool GoesOn => limited && reliableSent == 0;

    /// <summary>Makes the next pass send a datagram even when there is no message for it.</summary>
    public void AskAcknowledgement() => acknowledgementAsked = true;

    /// <summary>Forgets what the peer has. False when it claims to have more than was ever sent.</summary>
    public bool Acknowledge(byte ackNum)
    {
        var count = (sbyte)(ackNum + 1 - SeqNum);
        if (count > reliableSent)
            return false;
        if (count > 0)
        {
            for (var i = 0; i < count; i++)
            {
                ReliableLength -= reliable[i].Length;
                spare.Push(reliable[i]);
            }

            reliable.RemoveRange(0, count);
            SeqNum += (byte)count;
            reliableSent -= count;
        }
        return true;
    }

    /// <summary>
    /// Sends everything that waits, packed into as few datagrams as keep the order, and returns their number.
    /// <paramref name="frame"/> is the number of the first.
    /// </summary>
    public int Send(Header header, int frame, Cipher cipher, DatagramWriter write)
    {
        var (datagrams, reliablePacked, unreliablePacked) = (0, 0, 0);
        do
        {
            header.SeqNum = (byte)(SeqNum + reliablePacked);
            var length = Header.Length;
            var before = reliablePacked;
            header.Fragmented = PackReliable(ref reliablePacked, ref length);
            header.NumReliable = reliablePacked - before;
            PackUnreliable(ref unreliablePacked, ref length);

            header.LongFrame = frame + datagrams;
            header.Write(datagram);
            write(datagram.AsSpan(0, cipher.Encrypt(datagram, length)));
            datagrams++;
        }
        while (reliablePacked < Math.Min(reliable.Count, MaxReliablePerPass) || unreliablePacked < unreliable.Count);

        reliableSent = reliablePacked;
        limited = reliablePacked < reliable.Count;
        Recycle(unreliable);
        acknowledgementAsked = false;
        return datagrams;
    }

    public void Clear()
    {
        Recycle(reliable);
        Recycle(unreliable);
        ReliableLength = 0;
        acknowledgementAsked = false;
    }

    /// <summary>
    /// Answers whether the last chunk is only the front of its message: it ends the reliable part of a datagram.
    /// What was sent before isn't cut any more, since the peer may have it under its number.
    /// </summary>
    bool PackReliable(ref int packed, ref int length)
    {
        while (packed < Math.Min(reliable.Count, MaxReliablePerPass))
        {
            var chunk = reliable[packed];
            var written = chunk.Unparse(Free(length), packed < reliableSent, out var rest);
            if (written == 0)
                return false;
            if (rest > 0)
            {
                var remainder = New([], false);
                chunk.Shrink(rest, remainder);
                reliable.Insert(packed + 1, remainder);
            }
            packed++;
            length += written;
            if (chunk.Fragmented)
                return true;
        }
        return false;
    }

    void PackUnreliable(ref int packed, ref int length)
    {
        for (; packed < unreliable.Count; packed++)
        {
            var written = unreliable[packed].Unparse(Free(length), true, out _);
            if (written == 0)
                return;
            length += written;
        }
    }

    Span<byte> Free(int length) => datagram.AsSpan(length, datagram.Length - Cipher.AUTHENTICATION_TAG_SIZE - length);

    Chunk New(ReadOnlySpan<byte> message, bool urgent)
    {
        var chunk = spare.Count > 0 ? spare.Pop() : new Chunk();
        chunk.Set(message, urgent);
        return chunk;
    }

    void Recycle(List<Chunk> chunks)
    {
        foreach (var chunk in chunks)
            spare.Push(chunk);
        chunks.Clear();
    }
}
