using System;
using System.Collections.Generic;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.Servers;

/// <summary>The answers to all calls of the web API, each found by its call class. They run while the game's gate is held.</summary>
sealed class CallTable
{
    readonly Dictionary<string, Handler> handlers = [];

    public sealed record Handler(Func<byte[], ProtoGenApi> Read, Func<ProtoGenApi, Session, ProtoGenModelBase> Answer);

    /// <summary>Answers players; strangers are sent to the title.</summary>
    public void Add<TCall, TResponse>(Func<TCall, Player, TResponse> answer)
        where TCall : ProtoGenApi<TResponse>, new()
        where TResponse : ProtoGenModelBase, new() =>
        AddOpen((TCall call, Session session) => answer(call, session.Require()));

    /// <summary>Answers anybody.</summary>
    public void AddOpen<TCall, TResponse>(Func<TCall, Session, TResponse> answer)
        where TCall : ProtoGenApi<TResponse>, new()
        where TResponse : ProtoGenModelBase, new() =>
        handlers.Add(new TCall().GetEndPoint(), new(Read<TCall>, (call, session) => answer((TCall)call, session)));

    public Handler? Find(string path) => handlers.GetValueOrDefault(path);

    static TCall Read<TCall>(byte[] parameters) where TCall : ProtoGenApi, new()
    {
        var call = new TCall();
        var reader = new TqMsgPackReader(parameters);
        if (reader.Read())
            call.GetParamModel().Unpack(reader);
        return call;
    }
}
