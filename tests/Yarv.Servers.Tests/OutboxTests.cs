/*
 * Checks that Outbox holds a message added during Send until the next round. The Line reports the
 * first byte of what it is sent, and its callback adds message 2 while message 1 is going out.
 */
using System;
using System.Collections.Generic;
using System.Net;
using Sunderbow.MsgPack;
using Sunderbow.Tqx;
using Yarv.Proto.Game2room;

namespace Yarv.Servers.Tests;

public class OutboxTests
{
    [Fact]
    public void What_a_call_adds_while_the_rooms_send_comes_next_and_once()
    {
        var outbox = new Outbox();
        List<int> sent = [];
        // Declared ahead of its value because the callback needs the very connection that is built
        // around it.
        Connection? line = null;
        line = new(new Line(message =>
        {
            sent.Add(message);
            if (message == 1)
                outbox.Add(line!, 2, new LeaveNotifyApiParam(), reliable: true);
        }));
        outbox.Add(line, 1, new LeaveNotifyApiParam(), reliable: true);
        for (var step = 1; step <= 3; step++)
        {
            outbox.Take();
            outbox.Send(new TqMsgPackWriter(), static (_, exception) => throw exception);
            // Expects 1, 2, 2: message 2 waits for the second round and isn't repeated in the
            // third.
            Assert.Equal(Math.Min(step, 2), sent.Count);
        }
    }

    /// <param name="send">Gets the operation of each message.</param>
    sealed class Line(Action<int> send) : Peer
    {
        public override EndPoint RemoteEndPoint => new IPEndPoint(IPAddress.Loopback, 1);
        public override bool Connected => true;
        public override void Send(ReadOnlySpan<byte> message, bool reliable) => send(message[0]);
        public override void Close() { }
    }
}
