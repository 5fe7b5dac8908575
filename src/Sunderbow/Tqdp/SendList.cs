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

    public delegate void DatagramWriter(ReadOnlySpan<byte> datagram);

    /// <summary>The number of the oldest reliable chunk, or of the next one while there is none.</summary>
    public byte SeqNum { get; set; }

    public int ReliableCount => reliable.Count;

    public bool HasChunk => reliable.Count > 0 || unreliable.Count > 0 || acknowledgementAsked;

    public void AddReliable(ReadOnlySpan<byte> message) => reliable.Add(New(message, false));

    public void AddUnreliable(ReadOnlySpan<byte> message, bool urgent) => unreliable.Add(New(message, urgent));

    /// <summary>Makes the next pass send a datagram even when there is no message for it.</summary>
    public void AskAcknowledgement() => acknowledgementAsked = true;

    /// <summary>Forgets what the peer has. False when it claims to have more than there ever was.</summary>
    public bool Acknowledge(byte ackNum)
    {
        var count = (sbyte)(ackNum + 1 - SeqNum);
        if (count > reliable.Count)
            return false;
        if (count > 0)
        {
            for (var i = 0; i < count; i++)
                spare.Push(reliable[i]);
            reliable.RemoveRange(0, count);
            SeqNum += (byte)count;
        }
        return true;
    }

    /// <summary>
    /// Sends everything that waits, packed into as few datagrams as keep the order, and returns their number.
    /// <paramref name="frame"/> is the number of the first.
    /// </summary>
    public int Send(Header header, int frame, Cipher cipher, DatagramWriter write)
    {
        var (datagrams, reliableSent, unreliableSent) = (0, 0, 0);
        do
        {
            header.SeqNum = (byte)(SeqNum + reliableSent);
            var length = Header.Length;
            var before = reliableSent;
            header.Fragmented = PackReliable(ref reliableSent, ref length);
            header.NumReliable = reliableSent - before;
            PackUnreliable(ref unreliableSent, ref length);

            Stamp(ref header, frame + datagrams);
            header.Write(datagram);
            write(datagram.AsSpan(0, cipher.Encrypt(datagram, length)));
            datagrams++;
        }
        while (reliableSent < Math.Min(reliable.Count, MaxReliablePerPass) || unreliableSent < unreliable.Count);

        Recycle(unreliable);
        acknowledgementAsked = false;
        return datagrams;
    }

    /// <summary>
    /// The header holds the low half of the frame number and, in place of a random nonce, the high half, which began at random:
    /// no two datagrams of a session are sealed with the same nonce.
    /// </summary>
    public static void Stamp(ref Header header, int frame)
    {
        header.Frame = (ushort)frame;
        header.Nonce = (ushort)(frame >> 16);
    }

    public void Clear()
    {
        Recycle(reliable);
        Recycle(unreliable);
        acknowledgementAsked = false;
    }

    /// <summary>Answers whether the last chunk is only the front of its message: it ends the reliable part of a datagram.</summary>
    bool PackReliable(ref int sent, ref int length)
    {
        while (sent < Math.Min(reliable.Count, MaxReliablePerPass))
        {
            var chunk = reliable[sent];
            var written = chunk.Unparse(Free(length), chunk.Fragmented, out var rest);
            if (written == 0)
                return false;
            if (rest > 0)
            {
                var remainder = New([], false);
                chunk.Shrink(rest, remainder);
                reliable.Insert(sent + 1, remainder);
            }
            sent++;
            length += written;
            if (chunk.Fragmented)
                return true;
        }
        return false;
    }

    void PackUnreliable(ref int sent, ref int length)
    {
        for (; sent < unreliable.Count; sent++)
        {
            var written = unreliable[sent].Unparse(Free(length), true, out _);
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
