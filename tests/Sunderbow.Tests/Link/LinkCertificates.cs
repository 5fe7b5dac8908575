using System;
using System.Linq;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Sunderbow.Tests;

static class LinkCertificates
{
    public static readonly X509Certificate2 Server = Create(1);

    /// <summary>Takes three datagrams.</summary>
    public static readonly X509Certificate2 Long = Create(150);

    static X509Certificate2 Create(int names)
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        var alternatives = new SubjectAlternativeNameBuilder();
        foreach (var i in Enumerable.Range(0, names))
            alternatives.AddDnsName(i == 0 ? "localhost" : $"room{i}.test");
        request.CertificateExtensions.Add(alternatives.Build());
        using var certificate = request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        return X509CertificateLoader.LoadPkcs12(certificate.Export(X509ContentType.Pkcs12), null);
    }
}
