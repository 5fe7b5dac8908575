using System;
using System.Net;
using System.Threading;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Https;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Yarv.Servers;

/// <summary>Listens for HTTPS on this machine only.</summary>
static class WebHost
{
    /// <summary>Well above the largest form, so that one that is somewhat too large is still read and gets its refusal.</summary>
    const int LargestRequest = 4 * ApiRequest.LargestForm;

    public static async Task<WebApplication> Start(int port, ServerCertificates certificates, RequestDelegate answer)
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = TimeSpan.FromSeconds(2));
        builder.WebHost.UseKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LargestRequest;
            kestrel.Listen(IPAddress.Loopback, port, listen => listen.UseHttps(new HttpsConnectionAdapterOptions
            {
                ServerCertificate = certificates.Server,
                ServerCertificateChain = [certificates.Issuer],
            }));
        });

        var web = builder.Build();
        web.Run(answer);
        await web.StartAsync();
        return web;
    }

    /// <summary>The game decides when the program ends; the usual lifetime would end the servers alone on Ctrl+C.</summary>
    sealed class GuestLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellation) => Task.CompletedTask;
        public Task StopAsync(CancellationToken cancellation) => Task.CompletedTask;
    }
}
