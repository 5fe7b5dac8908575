using System;
using System.Collections.Generic;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>
/// What the rooms send at the end of a step. A message to many is packed once, so nobody changes it after adding it. Calls of the web API add
/// theirs at any time: whoever adds or takes holds the game's gate.
/// </summary>
sealed class Outbox
{
    /// <summary>Only reliable messages may be cut into several.</summary>
    const int LongestDatagram = 1000;

    readonly List<(Connection To, int Operation, ProtoGenModelBase Message, bool Reliable)> waiting = [], taken = [];

    public void Add(Connection to, int operation, ProtoGenModelBase message, bool reliable) =>
        waiting.Add((to, operation, message, reliable));

    public int Count => waiting.Count;

    /// <summary>Sends a reliable message ahead of others that wait.</summary>
    public void Insert(int place, Connection to, int operation, ProtoGenModelBase message) =>
        waiting.Insert(place, (to, operation, message, true));

    /// <summary>What waits now is sent next.</summary>
    public void Take()
    {
        taken.AddRange(waiting);
        waiting.Clear();
    }

    /// <summary>Packing and sending need no gate. What can't be sent costs nobody else anything.</summary>
    /// <param name="fail">Gets the operation that failed.</param>
    public void Send(TqMsgPackWriter writer, Action<int, Exception> fail)
    {
        ProtoGenModelBase? packed = null;
        foreach (var (to, operation, message, reliable) in taken)
            try
            {
                if (!ReferenceEquals(packed, message))
                {
                    packed = null;
                    writer.Clear();
                    writer.Write(operation);
                    message.Pack(writer);
                    packed = message;
                }

                to.Peer.Send(writer.WrittenSpan, reliable || writer.WrittenSpan.Length > LongestDatagram);
            }
            catch (Exception exception)
            {
                fail(operation, exception);
            }

        taken.Clear();
    }
}
