using System;
using System.Net.Http;
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using Dravik.Http;
using Engine;

namespace Yarv.Networking;

/// <summary>The servers of this run and the connections to them. The program names them before the first scene.</summary>
public static class Credentials
{
    static Credential? credential;

    public static string ApiHost => Current.Host;

    public static string ApiCdnHost => Current.CdnHost;

    public static string AssetHost => Current.AssetHost;

    /// <summary>For calls: it refuses servers without a pinned certificate.</summary>
    public static HttpClient ApiClient { get; internal set; } = null!;

    /// <summary>For everything that is downloaded: it checks certificates in the usual way.</summary>
    public static HttpClient ContentClient { get; internal set; } = null!;

    static Credential Current => credential ?? throw new InvalidOperationException("No servers have been named: call Use first.");

    public static void Use(Credential servers)
    {
        credential = servers;
        ApiClient = Connect(servers.Root, new CCV(servers.CertificatePins).IsValid);
        ContentClient = Connect(servers.Root, null);
    }

    /// <summary>
    /// Cookies are the callers' business, and so are time-outs. Nobody is sent on to another address: the login would go along.
    /// </summary>
    static HttpClient Connect(X509Certificate2? root, RemoteCertificateValidationCallback? check)
    {
        var handler = new SocketsHttpHandler { UseCookies = false, AllowAutoRedirect = false, Proxy = new RemoteProxy() };
        handler.SslOptions.RemoteCertificateValidationCallback = check;
        if (root is not null)
            handler.SslOptions.CertificateChainPolicy = new X509ChainPolicy
            {
                TrustMode = X509ChainTrustMode.CustomRootTrust,
                CustomTrustStore = { root },
                RevocationMode = X509RevocationMode.NoCheck,
            };

        var client = new HttpClient(handler) { Timeout = System.Threading.Timeout.InfiniteTimeSpan };
        var headers = client.DefaultRequestHeaders;
        headers.Add("Accept-Encoding", "identity");
        headers.Add("X-App-Ver", Device.VersionName);
        headers.TryAddWithoutValidation("User-Agent", Device.UserAgent);
        return client;
    }
}
