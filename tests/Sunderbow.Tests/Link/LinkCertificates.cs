/*
 * Makes certificates for localhost that carry their private keys and are valid from a day before
 * to a day after their making. Server and Long are self-signed and made once per process, so tests
 * share them and mustn't dispose them; CreateIssued makes a new one at each call, which belongs to
 * the caller.
 */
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

    /// <summary>Made by an issuer that nobody knows, whose own certificate is said to be at an address.</summary>
    public static X509Certificate2 CreateIssued(string issuerAddress)
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        request.CertificateExtensions.Add(new X509AuthorityInformationAccessExtension(null, [issuerAddress]));
        // The certificate's own key signs here too, but under another issuer name, so it doesn't
        // pass for self-signed.
        var issuer = X509SignatureGenerator.CreateForRSA(key, RSASignaturePadding.Pkcs1);
        var now = DateTimeOffset.UtcNow;
        using var certificate = request.Create(new X500DistinguishedName("CN=Nobody"), issuer, now.AddDays(-1), now.AddDays(1), [1]);
        // Signing through a generator yields a certificate without a private key. It is given a
        // copy, because key is disposed on return.
        return certificate.CopyWithPrivateKey(RSA.Create(key.ExportParameters(true)));
    }

    static X509Certificate2 Create(int names)
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        var alternatives = new SubjectAlternativeNameBuilder();
        // Create(1) names just localhost; Create(150) adds room1.test to room149.test, which makes
        // the certificate longer.
        foreach (var i in Enumerable.Range(0, names))
            alternatives.AddDnsName(i == 0 ? "localhost" : $"room{i}.test");
        request.CertificateExtensions.Add(alternatives.Build());
        using var certificate = request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        // The reloaded certificate has its own private key and so outlives both objects disposed
        // here.
        return X509CertificateLoader.LoadPkcs12(certificate.Export(X509ContentType.Pkcs12), null);
    }
}
