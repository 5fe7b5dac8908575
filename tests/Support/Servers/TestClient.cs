/*
 * Speaks to the web server over HTTPS and carries the session from one reply to the next call.
 * Call and Get only differ in how they pack the parameters; both end in Send, which adds Token and
 * Step, checks the reply and stores the new values. As each call needs the step of the reply
 * before it, calls on one client go one after another.
 */
using System;
using System.Linq;
using System.Net.Http;
using System.Security.Cryptography.X509Certificates;
using System.Threading.Tasks;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Support;

/// <summary>A player's device: sends calls as the game does and keeps the cookie and the step.</summary>
public sealed class TestClient(LocalServers servers) : IDisposable
{
    /// <summary>
    /// The handler's own cookie store is off, because Send writes the cookie header from Token.
    /// </summary>
    readonly HttpClient http = new(new SocketsHttpHandler
    {
        UseCookies = false,
        SslOptions = { CertificateChainPolicy = Trust(servers.RootCertificate) },
    });

    public string? Token { get; set; }
    public string? Step { get; set; }

    public static async Task<TestClient> Register(LocalServers servers, string name = "ひなた")
    {
        var client = new TestClient(servers);
        // This first reply brings the step with which the registration is sent.
        await client.Call(new SchoolVersionApi());
        await client.Call(new UserRegisterApi { Param = { Name = name, DeviceId = "" } });
        return client;
    }

    public Task<SchoolLoginApiResponse> Login() => Call(new SchoolLoginApi());

    public Task<R> Call<R>(ProtoGenApi<R> call) where R : ProtoGenModelBase, new() =>
        Send(call, new(HttpMethod.Post, Url(call))
        {
            Content = new FormUrlEncodedContent([new("data", Convert.ToBase64String(call.GetParamBytes()))]),
        });

    /// <summary>
    /// Base64 can contain +, / and =, which have meanings of their own in a query, hence the
    /// escaping.
    /// </summary>
    public Task<R> Get<R>(ProtoGenApi<R> call) where R : ProtoGenModelBase, new() =>
        Send(call, new(HttpMethod.Get, $"{Url(call)}?data={Uri.EscapeDataString(Convert.ToBase64String(call.GetParamBytes()))}&v=1"));

    /// <summary>
    /// Goes past Send: no cookie, no step and no check, and the caller owns the reply.
    /// </summary>
    public Task<HttpResponseMessage> Download(string path) => http.GetAsync(servers.Host + path);

    /// <summary>The code with which a call is refused.</summary>
    public static async Task<(StatusCode, ErrorActionType)> Refusal(Task call)
    {
        var refused = await Assert.ThrowsAsync<ServerErrorException>(() => call);
        return ((StatusCode)refused.ErrorInfo.Id, refused.ErrorInfo.ActionType);
    }

    public async Task<R> Send<R>(ProtoGenApi<R> call, HttpRequestMessage request) where R : ProtoGenModelBase, new()
    {
        if (Token is not null)
            request.Headers.Add("Cookie", "pt=" + Token);
        if (Step is not null)
            request.Headers.Add("X-St", Step);

        using var reply = await http.SendAsync(request);
        Assert.Equal(200, (int)reply.StatusCode);
        Assert.Equal("application/x-msgpack", reply.Content.Headers.ContentType?.ToString());

        // "pt=abc; path=/" gives "abc". Without a new cookie the old token stays.
        if (reply.Headers.TryGetValues("Set-Cookie", out var cookies))
            Token = cookies.Single().Split(';')[0]["pt=".Length..];
        // Stored before the body is read, so a refusal thrown from there still moves the step on.
        Step = reply.Headers.GetValues("X-St").Single();
        return call.DeserializeResponse(new TqMsgPackReader(await reply.Content.ReadAsByteArrayAsync()));
    }

    public void Dispose() => http.Dispose();

    string Url(ProtoGenApi call) => servers.Host + "/ajax" + call.GetEndPoint();

    static X509ChainPolicy Trust(X509Certificate2 root) => new()
    {
        TrustMode = X509ChainTrustMode.CustomRootTrust,
        CustomTrustStore = { root },
        RevocationMode = X509RevocationMode.NoCheck,
    };
}
