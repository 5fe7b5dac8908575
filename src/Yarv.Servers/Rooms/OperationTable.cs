using System;
using System.Collections.Generic;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>What the rooms do with each operation of a client.</summary>
sealed class OperationTable
{
    readonly Dictionary<int, Operation> operations = [];

    /// <param name="IsOpen">Also for connections that haven't joined a room.</param>
    public sealed record Operation(
        Func<TqMsgPackReader, ProtoGenModelBase> Read, Action<Rooms, Connection, ProtoGenModelBase, bool> Apply, bool IsOpen);

    public static OperationTable OfRooms()
    {
        var table = new OperationTable();
        EntryOperations.Add(table);
        PlayerOperations.Add(table);
        EnemyOperations.Add(table);
        RevivalOperations.Add(table);
        TravelOperations.Add(table);
        ObjectOperations.Add(table);
        DungeonOperations.Add(table);
        return table;
    }

    /// <summary>An operation of members.</summary>
    /// <param name="apply">Gets whether the message came reliably.</param>
    public void Add<TCall, TMessage>(Action<Member, TMessage, bool> apply)
        where TCall : ProtoGenTqxApi, new() where TMessage : ProtoGenModelBase, new() =>
        Add<TCall, TMessage>((_, from, message, reliable) => apply(from.Member!, message, reliable), isOpen: false);

    /// <summary>An operation of members that is answered under its own code, before they hear what else follows from it.</summary>
    public void Answer<TCall, TMessage>(Func<Member, TMessage, ProtoGenModelBase?> answer)
        where TCall : ProtoGenTqxApi, new() where TMessage : ProtoGenModelBase, new()
    {
        var code = new TCall().GetOperationCode();
        Add<TCall, TMessage>((rooms, from, message, _) =>
        {
            var first = rooms.Outbox.Count;
            if (answer(from.Member!, message) is { } reply)
                rooms.Outbox.Insert(first, from, code, reply);
        }, isOpen: false);
    }

    public void Add<TCall, TMessage>(Action<Rooms, Connection, TMessage, bool> apply, bool isOpen)
        where TCall : ProtoGenTqxApi, new() where TMessage : ProtoGenModelBase, new() =>
        operations.Add(
            new TCall().GetOperationCode(),
            new(Read<TMessage>, (rooms, from, message, reliable) => apply(rooms, from, (TMessage)message, reliable), isOpen));

    /// <summary>Null for what no room knows.</summary>
    public Operation? Find(int code) => operations.GetValueOrDefault(code);

    static ProtoGenModelBase Read<T>(TqMsgPackReader reader) where T : ProtoGenModelBase, new()
    {
        var message = new T();
        if (reader.Read())
            message.Unpack(reader);
        return message;
    }
}
