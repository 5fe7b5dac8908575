using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Net.Http;
using System.Net.Http.Headers;
using Engine;
using Sunderbow;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;
using Yarv.WebAPI.Model;

namespace Dravik.Http;

/// <summary>
/// Sends the calls of the web API, one at a time. A call stays at the head of the queue until its sender has dealt with the outcome:
/// then he sends it again with <see cref="Repeat"/>, or lets the next one go with <see cref="DeleteAndCheckQueue"/>.
/// </summary>
public abstract class Communicator : BehaviourBase
{
    const string RequestTokenHeaderName = "X-St";
    const string TokenCookie = "pt";
    const string BusyMessage = "ただいま大変混雑しております。\nしばらくしてから再度ご利用ください。";
    const string OfflineMessage = "ネットワークに接続されていません。\n電波の良いところで\nもう一度お試しください。";

    readonly Queue<Action> apiRequests = new();
    readonly UserAuth authInfo = new();
    bool nowConnecting;

    /// <summary>Comes new with each reply and goes back with the next request, so that the server knows repeated ones.</summary>
    string? currentRequestToken;

    /// <summary>The master data that the server has now, as far as replies have told.</summary>
    int masterVersion;

    /// <summary>For one attempt, answer included.</summary>
    public float TimeoutSec { get; set; } = 20;

    /// <summary>A call waits, runs, or its sender still deals with the outcome.</summary>
    public bool IsConnecting => apiRequests.Count > 0;

    /// <summary>Queues a call. The response comes exactly once, with an error or an answer.</summary>
    /// <param name="retry">How often the call is repeated when the servers can't be reached.</param>
    public void Request<R>(ProtoGenApi<R> api, Action<HttpError?, R?> onResponse, Action<float>? onProgress = null, int retry = 0)
        where R : ProtoGenModelBase, new()
    {
        apiRequests.Enqueue(() => Run(ProcessEntry(api, onResponse, onProgress, retry)));
        if (apiRequests.Count == 1)
            StartConnectionFirstQueue();
    }

    /// <summary>
    /// Sends the call whose outcome has been dealt with once more. No other goes between: if only the reply was lost, the server knows the
    /// call by its step, and it happens once.
    /// </summary>
    public void Repeat()
    {
        if (!nowConnecting)
            StartConnectionFirstQueue();
    }

    /// <summary>Forgets the call whose outcome has been dealt with and starts the next one.</summary>
    public void DeleteAndCheckQueue()
    {
        if (!nowConnecting && apiRequests.TryDequeue(out _))
            StartConnectionFirstQueue();
    }

    public string GetURL(ProtoGenApi api) => GetBaseUrl(api) + api.GetEndPoint();

    /// <summary>The player's login, for pages that need it. Null before the registration.</summary>
    public string? GetToken() => authInfo.AuthToken;

    /// <summary>Takes over another account.</summary>
    public void SetToken(string? token) => authInfo.AuthToken = token;

    protected abstract string GetBaseUrl(ProtoGenApi api);

    protected abstract HttpClient GetClient(ProtoGenApi api);

    void StartConnectionFirstQueue()
    {
        if (!apiRequests.TryPeek(out var start))
            return;
        nowConnecting = true;
        start();
    }

    IEnumerator ProcessEntry<R>(ProtoGenApi<R> api, Action<HttpError?, R?> onResponse, Action<float>? onProgress, int retry)
        where R : ProtoGenModelBase, new()
    {
        HttpError? error = HttpError.Decript;
        R? answer = null;
        try
        {
            Exception? failure;
            do
            {
                using var exchange = new ApiExchange<R>(api, GetClient(api), CreateRequest(api), TimeoutSec);
                while (exchange.Waiting)
                {
                    onProgress?.Invoke(exchange.Progress);
                    yield return null;
                }

                onProgress?.Invoke(exchange.Progress);
                if (exchange.Headers is { } headers)
                    UpdateAuthInfo(headers, new Uri(GetURL(api)).Host);
                failure = exchange.Failure;
                answer = failure is null ? exchange.Answer : null;
            }
            while (IsTransport(failure) && retry-- > 0);

            if (api.MasterVersion != 0)
                masterVersion = api.MasterVersion;
            error = failure is null ? null : ToError(failure, api);
        }
        finally
        {
            nowConnecting = false;
            onResponse(error, answer);
        }
    }

    HttpRequestMessage CreateRequest(ProtoGenApi api)
    {
        var data = Convert.ToBase64String(api.GetParamBytes());
        var request = api is SchoolMasterApi
            ? new HttpRequestMessage(HttpMethod.Get, $"{GetURL(api)}?data={Uri.EscapeDataString(data)}&v={masterVersion}")
            : new HttpRequestMessage(HttpMethod.Post, GetURL(api)) { Content = new FormUrlEncodedContent([new("data", data)]) };
        if (api is UserRegisterApi)
            (authInfo.AuthToken, authInfo.Domain) = (null, null);

        var headers = request.Headers;
        if (authInfo.AuthToken is { } token)
            headers.Add("Cookie", authInfo.Domain is { } domain ? $"{TokenCookie}={token}; domain={domain}" : $"{TokenCookie}={token}");
        if (!string.IsNullOrEmpty(currentRequestToken))
            headers.Add(RequestTokenHeaderName, currentRequestToken);
        return request;
    }

    void UpdateAuthInfo(HttpResponseHeaders headers, string host)
    {
        if (headers.TryGetValues("Set-Cookie", out var cookies))
            foreach (var cookie in cookies)
                TakeCookie(cookie.Split(';', StringSplitOptions.TrimEntries), host);
        if (headers.TryGetValues(RequestTokenHeaderName, out var tokens))
            foreach (var token in tokens)
                currentRequestToken = token;
    }

    /// <summary>A cookie is a name with a value, then attributes of the same form.</summary>
    void TakeCookie(string[] parts, string host)
    {
        const string value = TokenCookie + "=";
        const string domain = "domain=";
        if (!parts[0].StartsWith(value))
            return;
        authInfo.Domain = Array.Find(parts, part => part.StartsWith(domain, StringComparison.OrdinalIgnoreCase))?[domain.Length..] ?? host;
        authInfo.AuthToken = parts[0][value.Length..];
    }

    static bool IsTransport(Exception? failure) => failure is HttpRequestException or IOException or OperationCanceledException;

    HttpError ToError(Exception failure, ProtoGenApi api)
    {
        if (failure is ServerErrorException refusal)
            return new HttpError(refusal.ErrorInfo, ErrorBase.PriorityType.Error);

        Log.Warning($"{api.GetEndPoint()} failed: {failure.Message}");
        return failure switch
        {
            HttpRequestException { StatusCode: { } status } =>
                new HttpError((int)status, BusyMessage, ErrorBase.PriorityType.Critical, moveTwitter: (int)status >= 500),
            _ when IsTransport(failure) && !Device.CanReach(new Uri(GetURL(api))) =>
                new HttpError((int)HttpError.ErrorCode.NETWORK_ERROR, OfflineMessage, ErrorBase.PriorityType.Error),
            OperationCanceledException => HttpError.Timeout,
            HttpRequestException or IOException => new HttpError(BusyMessage),
            _ => HttpError.Decript,
        };
    }
}
