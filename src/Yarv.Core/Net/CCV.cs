using System;
using System.Collections.Generic;
using System.Formats.Asn1;
using System.Linq;
using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Dravik.Http;

/// <summary>
/// Accepts a server only if, beyond the usual validation, its chain holds a certificate that this game knows.
/// The usual validation must stay: a pin is the digest of a signature, and a signature alone fits many forged certificates.
/// </summary>
public sealed class CCV(IEnumerable<byte[]> pins)
{
    readonly HashSet<string> known = [.. pins.Select(Convert.ToHexString)];

    /// <summary>The root doesn't count: it signs for others too.</summary>
    public bool IsValid(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        errors == SslPolicyErrors.None && chain!.ChainElements.SkipLast(1).Any(link => known.Contains(Fingerprint(link.Certificate)));

    static string Fingerprint(X509Certificate2 certificate)
    {
        var parts = new AsnReader(certificate.RawData, AsnEncodingRules.DER).ReadSequence();
        parts.ReadEncodedValue();
        parts.ReadEncodedValue();
        return Convert.ToHexString(SHA256.HashData(parts.ReadBitString(out _)));
    }
}
