using System;
using System.Collections.Generic;
using System.Reflection;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.Servers;

/// <summary>The answers to all calls of the web API, each found by its call class. They run while the game's gate is held.</summary>
sealed class CallTable
{
    /// <summary>Clients send some hundred at most: all pieces of a full bag.</summary>
    const int LongestList = 1000;

    readonly Dictionary<string, Handler> handlers = [];

    public sealed record Handler(Func<byte[], ProtoGenApi> Read, Func<ProtoGenApi, Session, ProtoGenModelBase> Answer)
    {
        /// <summary>Only players get it, and the same again when they repeat the call, also from the next servers.</summary>
        public bool IsKept { get; init; }

        /// <summary>The password that the call brings, and the player whose it should be; null for calls without one.</summary>
        public Func<ProtoGenApi, Player?, (Player? Owner, string? Password)>? FindPassword { get; init; }
    }

    /// <summary>Takes up every class of answers whose <c>Add</c> asks for nothing but this table.</summary>
    public void AddFound()
    {
        foreach (var type in typeof(CallTable).Assembly.GetTypes())
            type.GetMethod("Add", BindingFlags.Static | BindingFlags.Public, [typeof(CallTable)])?.CreateDelegate<Action<CallTable>>()(this);
    }

    /// <summary>Answers players; strangers are sent to the title.</summary>
    public void Add<TCall, TResponse>(Func<TCall, Player, TResponse> answer)
        where TCall : ProtoGenApi<TResponse>, new()
        where TResponse : ProtoGenModelBase, new() =>
        Add<TCall>(new(Read<TCall>, (call, session) => answer((TCall)call, session.Require())) { IsKept = true });

    /// <summary>Answers players who enter a password of theirs.</summary>
    /// <param name="answer">Gets the password's hash, too.</param>
    public void Add<TCall, TResponse>(Func<TCall, string?> password, Func<TCall, Player, string, TResponse> answer)
        where TCall : ProtoGenApi<TResponse>, new()
        where TResponse : ProtoGenModelBase, new() =>
        Add<TCall>(new(Read<TCall>, (call, session) => answer((TCall)call, session.Require(), session.PasswordHash))
        {
            IsKept = true, FindPassword = (call, caller) => (caller, password((TCall)call)),
        });

    /// <summary>Answers players with a way into a room, which ends with the servers.</summary>
    public void AddWay<TCall, TResponse>(Func<TCall, Player, TResponse> answer)
        where TCall : ProtoGenApi<TResponse>, new()
        where TResponse : ProtoGenModelBase, new() =>
        AddOpen((TCall call, Session session) => answer(call, session.Require()));

    /// <summary>Answers anybody.</summary>
    public void AddOpen<TCall, TResponse>(Func<TCall, Session, TResponse> answer)
        where TCall : ProtoGenApi<TResponse>, new()
        where TResponse : ProtoGenModelBase, new() =>
        Add<TCall>(new(Read<TCall>, (call, session) => answer((TCall)call, session)));

    /// <summary>Answers anybody who enters the password of a player.</summary>
    public void AddOpen<TCall, TResponse>(Func<TCall, (Player? Owner, string? Password)> password, Func<TCall, Session, TResponse> answer)
        where TCall : ProtoGenApi<TResponse>, new()
        where TResponse : ProtoGenModelBase, new() =>
        Add<TCall>(new(Read<TCall>, (call, session) => answer((TCall)call, session)) { FindPassword = (call, _) => password((TCall)call) });

    public Handler? Find(string path) => handlers.GetValueOrDefault(path);

    void Add<TCall>(Handler handler) where TCall : ProtoGenApi, new() => handlers.Add(new TCall().GetEndPoint(), handler);

    static TCall Read<TCall>(byte[] parameters) where TCall : ProtoGenApi, new()
    {
        var call = new TCall();
        var reader = new TqMsgPackReader(parameters) { LongestList = LongestList };
        if (reader.Read())
            call.GetParamModel().Unpack(reader);
        return call;
    }
}
