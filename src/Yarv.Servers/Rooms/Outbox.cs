using System.Collections.Generic;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>What the rooms send at the end of a step. A message to many is packed once, so nobody changes it after adding it.</summary>
sealed class Outbox
{
    readonly List<(Connection To, int Operation, ProtoGenModelBase Message, bool Reliable)> waiting = [];

    public void Add(Connection to, int operation, ProtoGenModelBase message, bool reliable) =>
        waiting.Add((to, operation, message, reliable));

    public int Count => waiting.Count;

    /// <summary>Sends a reliable message ahead of others that wait.</summary>
    public void Insert(int place, Connection to, int operation, ProtoGenModelBase message) =>
        waiting.Insert(place, (to, operation, message, true));

    /// <summary>Packing and sending need no gate.</summary>
    public void Send(TqMsgPackWriter writer)
    {
        ProtoGenModelBase? packed = null;
        foreach (var (to, operation, message, reliable) in waiting)
        {
            if (!ReferenceEquals(packed, message))
            {
                writer.Clear();
                writer.Write(operation);
                message.Pack(writer);
                packed = message;
            }

            to.Peer.Send(writer.WrittenSpan, reliable);
        }

        waiting.Clear();
    }
}
