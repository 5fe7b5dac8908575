/*
 * A real handshake shows which certificates the server sends along, and direct calls of
 * ServerCertificates.Open show when a stored set is used again or replaced. Both calls get the
 * same file, so equal pins mean that the second kept what the first had made.
 */
using System;
using System.IO;
using System.Linq;
using System.Net.Http;
using System.Security.Cryptography.X509Certificates;
using System.Threading.Tasks;

namespace Yarv.Servers.Tests;

public class CertificateTests
{
    /// <summary>The game refuses a chain of one.</summary>
    [Fact]
    public async Task The_handshake_shows_the_issuer_too()
    {
        await using var servers = await TestServers.Start();
        string[] sent = [];
        using var http = new HttpClient(new HttpClientHandler
        {
            ServerCertificateCustomValidationCallback = (_, _, chain, _) =>
            {
                // .NET puts the certificates that the peer sent into ExtraStore. Returning true
                // lets the request go on whatever the check of the chain has found.
                sent = [.. chain!.ChainPolicy.ExtraStore.Select(certificate => certificate.Subject)];
                return true;
            },
        });
        await http.GetAsync(servers.Running.Host);

        Assert.Contains("CN=Local game issuer", sent);
    }

    /// <summary>
    /// A year less 30 days is 335 days, and the first two cases lie on either side of that. 400
    /// days back is too long before the set was made.
    /// </summary>
    [Theory]
    [InlineData(334, true)]
    [InlineData(336, false)]
    [InlineData(-2, true)]              // the clock was ahead at the first start
    [InlineData(-400, false)]
    public void Certificates_are_kept_while_they_hold_for_another_month(int days, bool isKept)
    {
        var path = Path.GetTempFileName();
        try
        {
            var now = DateTimeOffset.UtcNow;
            // GetTempFileName leaves an empty file, so this call has to make a set although the
            // file exists.
            var first = ServerCertificates.Open(path, now);
            var later = ServerCertificates.Open(path, now.AddDays(days));
            Assert.Equal(isKept, first.Pin.SequenceEqual(later.Pin));

            using var chain = new X509Chain { ChainPolicy = { TrustMode = X509ChainTrustMode.CustomRootTrust, RevocationMode = X509RevocationMode.NoCheck } };
            chain.ChainPolicy.CustomTrustStore.Add(later.Root);
            chain.ChainPolicy.ExtraStore.Add(later.Issuer);
            // The chain has to hold at the later time, whether the set was kept or made anew.
            chain.ChainPolicy.VerificationTime = now.AddDays(days).UtcDateTime;
            Assert.True(chain.Build(later.Server));
        }
        finally
        {
            File.Delete(path);
        }
    }
}
