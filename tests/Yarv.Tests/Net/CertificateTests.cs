/*
 * Checks the validator of server certificates against a chain made on the spot: a root signs an
 * issuer, which signs the server, and a stranger stands apart. The constructor builds the chain,
 * since the validator is handed a finished one. Pins are SHA-256 hashes of a certificate's
 * signature, which Signature cuts out of the encoded form.
 */
using System;
using System.Collections.Generic;
using System.Formats.Asn1;
using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Dravik.Http;

namespace Yarv.Tests;

public sealed class CertificateTests : IDisposable
{
    /// <summary>
    /// All certificates share this key, so they differ in their names and signatures, not in their
    /// public keys.
    /// </summary>
    readonly ECDsa key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    readonly Dictionary<string, X509Certificate2> certificates = [];
    readonly X509Chain chain = new();

    public CertificateTests()
    {
        var now = DateTimeOffset.UtcNow;
        certificates["root"] = Authority("root").CreateSelfSigned(now.AddDays(-1), now.AddDays(9));
        // Create returns a certificate without its private key. The issuer has to sign the
        // server's, so the key is added again.
        certificates["issuer"] = Authority("issuer")
            .Create(certificates["root"], now.AddDays(-1), now.AddDays(8), [1]).CopyWithPrivateKey(key);
        // An issued certificate may not outlast its issuer, or Create throws; hence 9, 8 and 7
        // days down the chain.
        certificates["server"] = new CertificateRequest("CN=server", key, HashAlgorithmName.SHA256)
            .Create(certificates["issuer"], now.AddDays(-1), now.AddDays(7), [2]);
        certificates["stranger"] = Authority("stranger").CreateSelfSigned(now.AddDays(-1), now.AddDays(9));

        // Trusts the root given below instead of the machine's own, and asks nobody about
        // revocation, so the test needs no network.
        chain.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
        chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        chain.ChainPolicy.CustomTrustStore.Add(certificates["root"]);
        // Helps to find the way from server to root but doesn't make the issuer trusted.
        chain.ChainPolicy.ExtraStore.Add(certificates["issuer"]);
        Assert.True(chain.Build(certificates["server"]));
    }

    public void Dispose()
    {
        chain.Dispose();
        key.Dispose();
    }

    /// <summary>
    /// A pin on the server or the issuer is enough. One on the root is refused although the root is
    /// in the chain, and a matching pin doesn't outweigh a reported error.
    /// </summary>
    [Theory]
    [InlineData("server", SslPolicyErrors.None, true)]
    [InlineData("issuer", SslPolicyErrors.None, true)]
    [InlineData("root", SslPolicyErrors.None, false)]
    [InlineData("stranger", SslPolicyErrors.None, false)]
    [InlineData("server", SslPolicyErrors.RemoteCertificateNameMismatch, false)]
    [InlineData("server", SslPolicyErrors.RemoteCertificateChainErrors, false)]
    public void A_chain_needs_a_known_certificate_below_its_root_and_no_errors(string pinned, SslPolicyErrors errors, bool valid)
    {
        // The pin in question stands second, so the valid cases also show that the search goes
        // beyond the first.
        var check = new CCV([new byte[32], SHA256.HashData(Signature(certificates[pinned]))]);
        Assert.Equal(valid, check.IsValid(this, certificates["server"], chain, errors));
    }

    CertificateRequest Authority(string name)
    {
        var request = new CertificateRequest("CN=" + name, key, HashAlgorithmName.SHA256);
        // Marks the certificate as an authority, without a limit on the length of the path. Create
        // refuses an issuer that lacks this mark.
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(true, false, 0, true));
        return request;
    }

    /// <summary>It stands at the very end.</summary>
    static byte[] Signature(X509Certificate2 certificate)
    {
        var parts = new AsnReader(certificate.RawData, AsnEncodingRules.DER).ReadSequence();
        byte[] last = [];
        // A certificate is a sequence of its content, the algorithm and the signature, so the last
        // value read is the signature.
        while (parts.HasData)
            last = parts.ReadEncodedValue().ToArray();
        // Drops the tag, the length and the count of unused bits, one byte each. A P-256 signature
        // is short enough, below 128 bytes, for its length to fit in one byte.
        return last[3..];
    }
}
