using System;
using System.Collections.Generic;
using System.IO;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text.Json;

namespace Yarv.Servers;

/// <summary>What the game must know of its servers. A JSON file can say it, with bytes as Base64: a key has no place in a command line.</summary>
public sealed record ServerAddress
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

    /// <summary>Fails with the reason if the file names no servers.</summary>
    public static ServerAddress Read(string file)
    {
        try
        {
            var servers = JsonSerializer.Deserialize<ServerAddress>(File.ReadAllBytes(file), JsonSerializerOptions.Web) ?? throw new JsonException("it is empty.");
            servers.Check();
            return servers;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or CryptographicException)
        {
            throw new InvalidDataException($"{file} names no servers: {e.Message}", e);
        }
    }

    /// <summary>The file holds a key.</summary>
    internal void Write(string file) => SafeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(this, JsonSerializerOptions.Web));

    void Check()
    {
        foreach (var host in new[] { Host, CdnHost ?? Host, AssetHost ?? Host })
            if (!Uri.TryCreate(host, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttps)
                throw new JsonException($"'{host}' is no address such as https://example.com.");
        using var tableKey = RSA.Create();
        tableKey.ImportSubjectPublicKeyInfo(TablePublicKey, out _);
        using var cipher = Aes.Create();
        cipher.Key = TableCipherKey;
        using var root = RootCertificate is null ? null : X509CertificateLoader.LoadCertificate(RootCertificate);
    }
}
