using System.Collections.Generic;
using System.Security.Cryptography.X509Certificates;

namespace Yarv.Networking;

/// <summary>The servers that the game talks to. Hosts are origins such as "https://example.com", without a slash at the end.</summary>
public sealed record Credential(string Host, string CdnHost, string AssetHost)
{
    /// <summary>The API host must show one of these certificates: SHA-256 digests of their signatures.</summary>
    public required IReadOnlyCollection<byte[]> CertificatePins { get; init; }

    /// <summary>The authority that all hosts must have. Null for those that the system trusts.</summary>
    public X509Certificate2? Root { get; init; }
}
