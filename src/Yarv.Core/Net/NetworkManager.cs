using System;
using Dravik;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;
using Yarv.Networking;

namespace Yarv;

/// <summary>The one road to the web API. Whatever goes wrong on it is settled with the player here.</summary>
public sealed class NetworkManager : SingletonComponent<NetworkManager>
{
    /// <summary>Raised with the version of the master data that the server has, at each answer.</summary>
    public event Action<int>? OnReceiveMasterVersion;

    /// <summary>Raised with the version of the assets that the server has, at each answer.</summary>
    public event Action<string?>? OnReceiveAssetVersion;

    /// <summary>Set while there are screens. Without them a failed call just ends.</summary>
    public static INetworkUI? UI { get; set; }

    /// <summary>How to get back to the title screen.</summary>
    public static Action? RebootTitle { get; set; }

    public YarvHttpCommunicator Communicator { get; private set; } = null!;

    public bool IsConnecting => Communicator.IsConnecting;

    /// <summary>
    /// A call for a routine to run or to wait for; nothing happens before. It goes on when its routine ends early.
    /// </summary>
    /// <param name="onError">Runs after the player has read the error, and not for failures that a retry has mended.</param>
    /// <param name="onComplete">Runs last, however the call ended.</param>
    public static NetworkRequest<R> Request<R>(
        ProtoGenApi<R> api, Action<R>? onSuccess = null, Action<ErrorBase>? onError = null, Action? onComplete = null)
        where R : ProtoGenModelBase, new() => new(api, onSuccess, onError, onComplete);

    protected override void OnCreated()
    {
        base.OnCreated();
        Communicator = Add<YarvHttpCommunicator>();
    }

    internal void TellVersions(ProtoGenApi api)
    {
        OnReceiveMasterVersion?.Invoke(api.MasterVersion);
        OnReceiveAssetVersion?.Invoke(api.AssetVersion);
    }

    /// <summary>An error in a callback doesn't keep the call from ending.</summary>
    internal void Tell(Action callback) => Guard(callback);
}
