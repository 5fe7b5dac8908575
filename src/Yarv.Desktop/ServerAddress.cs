using System;
using System.Collections.Generic;
using System.IO;
using System.Security.Cryptography.X509Certificates;
using System.Text.Json;
using Dravik;
using Yarv.Networking;
using Yarv.Servers;

namespace Yarv;

/// <summary>What the game must know of its servers. A JSON file can say it, with bytes as Base64: a key has no place in a command line.</summary>
sealed record ServerAddress
{
    /// <summary>An origin such as "https://example.com". It serves whatever has no host of its own.</summary>
    public required string Host { get; init; }

    public string? CdnHost { get; init; }

    public string? AssetHost { get; init; }

    /// <summary>SHA-256 digests of certificates' signatures.</summary>
    public required IReadOnlyList<byte[]> CertificatePins { get; init; }

    /// <summary>A certificate as in a PEM file. Null for the authorities that the system trusts.</summary>
    public byte[]? RootCertificate { get; init; }

    /// <summary>Checks the signature of table files.</summary>
    public required byte[] TablePublicKey { get; init; }

    public required byte[] TableCipherKey { get; init; }

    public static ServerAddress Of(LocalServers servers) => new()
    {
        Host = servers.Host,
        CertificatePins = [servers.CertificatePin],
        RootCertificate = servers.RootCertificate.RawData,
        TablePublicKey = servers.TablePublicKey,
        TableCipherKey = servers.TableCipherKey,
    };

    /// <summary>Null for a file that names no servers; the reason has been told then.</summary>
    public static ServerAddress? Read(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<ServerAddress>(File.ReadAllBytes(file), JsonSerializerOptions.Web);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            Console.Error.WriteLine($"{file} names no servers: {e.Message}");
            return null;
        }
    }

    /// <summary>From now on the game talks to these.</summary>
    public void Use()
    {
        Credentials.Use(new Credential(Host, CdnHost ?? Host, AssetHost ?? Host)
        {
            CertificatePins = CertificatePins,
            Root = RootCertificate is null ? null : X509CertificateLoader.LoadCertificate(RootCertificate),
        });
        Cipher.UseKeys(TablePublicKey, TableCipherKey);
    }
}
