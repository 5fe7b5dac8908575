using System;
using Dravik;
using Engine;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Extensions;

public static class WebAPIExtensions
{
    /// <summary>Starts a call for those who have no routine to wait in.</summary>
    public static Routine Reqeust<R>(
        this ProtoGenApi<R> api, Action<R>? onSuccess = null, Action<ErrorBase>? onError = null, Action? onComplete = null)
        where R : ProtoGenModelBase, new() => NetworkManager.I.Run(NetworkManager.Request(api, onSuccess, onError, onComplete));
}
