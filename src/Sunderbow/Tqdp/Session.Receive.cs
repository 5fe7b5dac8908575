using System;
using System.Buffers;

namespace Sunderbow.Tqx.Tqdp;

sealed partial class Session
{
    bool ProcessInEstablished(in Packet packet)
    {
        var header = packet.Header;
        if (header.SYN)
        {
            if (header.ACK)
                SendACK(); // the server hasn't seen that its answer arrived
            return true;
        }
        if (!UpdateRxFrame(header))
        {
            Dropped++;
            return false;
        }
        if (header.RST)
        {
            ChangeState(State.CLOSED);
            return true;
        }

        var sendScheduled = false;
        if (header.ACK && !ProcessAcknowledgement(header, out sendScheduled))
        {
            ChangeState(State.CLOSED);
            return true;
        }
        ReadUnreliable(packet);
        if (header.NumReliable > 0)
        {
            ReadReliable(packet);
            if (!sendScheduled)
                SendACK();
        }
        lastRx = Now;
        return true;
    }

    /// <summary>
    /// Without a seal, only one who knows the connection can name its numbers. The last datagrams of both ends may have been lost.
    /// </summary>
    bool IsExpected(Header reset)
    {
        const int mostLost = 16;        // too few for whoever guesses
        lock (syncRoot)
            return state != State.SYN_RCVD
                && (byte)(ackNum + 1 - reset.SeqNum) <= mostLost
                && (byte)(reset.AckNum + 1 - sends.SeqNum) <= sends.ReliableCount
                && (ushort)(reset.Frame - rxFrame) is > 0 and <= mostLost;
    }

    /// <summary>
    /// Answers whether a datagram is newer than all before. The frame number alone looks new again after half a round;
    /// a peer that counts on in the nonce, as this end does, is held to that. Others have a random nonce, which looks so once in a while.
    /// </summary>
    bool UpdateRxFrame(Header header)
    {
        const int proof = 3;
        var ahead = header.LongFrame - rxFrame;
        if (countedOn is >= 0 and < proof)
            countedOn = ahead == (short)ahead ? countedOn + 1 : -1;
        if (countedOn < proof)
            ahead = (short)ahead;
        if (ahead < 1)
            return false;
        rxFrame = header.LongFrame;
        return true;
    }

    bool ProcessAcknowledgement(Header header, out bool sendScheduled)
    {
        lock (syncRoot)
        {
            sendScheduled = false;
            var waiting = sends.SeqNum;
            if (!sends.Acknowledge(header.AckNum))
            {
                Logger.Warning("invalid ack num. seq={0},ack={1},rseq={2},rack={3},size={4}",
                    sends.SeqNum, ackNum, header.SeqNum, header.AckNum, sends.ReliableCount);
                return false;
            }
            if (sends.SeqNum != waiting)
                lastHeard = Now;
            sendScheduled = sends.ReliableCount > 0;
            if (sendScheduled)
                StartPshTimer(sends.GoesOn);
            else
                roundTrip.EndProbeRtt(header.AckNum, Now);
            return true;
        }
    }

    void ReadUnreliable(in Packet packet)
    {
        var body = packet.Body;
        for (var i = 0; Chunk.TryParse(ref body, out var message); i++)
        {
            if (i >= packet.Header.NumReliable)
                handler.OnRead(message, false);
        }
    }

    /// <summary>Takes the chunks that are next in order. The peer sends the others again.</summary>
    void ReadReliable(in Packet packet)
    {
        var body = packet.Body;
        for (var i = 0; i < packet.Header.NumReliable && state == State.ESTABLISHED; i++)
        {
            Chunk.TryParse(ref body, out var message);
            if ((byte)(packet.Header.SeqNum + i) != (byte)(ackNum + 1))
                continue;
            ackNum++;
            if (!message.IsEmpty)
                Join(message, packet.Header.Fragmented && i == packet.Header.NumReliable - 1);
        }
    }

    void Join(ReadOnlySpan<byte> piece, bool more)
    {
        if (fragment.WrittenCount + piece.Length > MaxMessageLength)
        {
            Logger.Warning("message is too long. {0}", remote);
            ChangeState(State.CLOSED);
            return;
        }
        if (!more && fragment.WrittenCount == 0)
        {
            handler.OnRead(piece, true);
            return;
        }
        fragment.Write(piece);
        if (more)
            return;
        handler.OnRead(fragment.WrittenSpan, true);
        fragment.ResetWrittenCount();
    }

    void ProcessInCloseWait(in Packet packet)
    {
        if (packet.Header.RST)
            ChangeState(State.CLOSED);
        else
            TrySendRST();
    }
}
