using System;
using System.Formats.Asn1;
using System.Linq;
using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Threading.Tasks;

namespace Yarv.Servers;

/// <summary>
/// The servers' certificate and the two above it. They are made together, and the keys of the upper two are
/// thrown away at once: nobody can sign with them later.
/// </summary>
sealed class ServerCertificates
{
    const int KeySize = 2048;
    static readonly TimeSpan Lifetime = TimeSpan.FromDays(365);
    static readonly TimeSpan LeastLeft = TimeSpan.FromDays(30);

    /// <summary>A clock that was ahead at the first start may be put back by so much.</summary>
    static readonly TimeSpan Head = TimeSpan.FromDays(3);

    ServerCertificates(X509Certificate2Collection all)
    {
        Server = all.Single(certificate => certificate.HasPrivateKey);
        Root = all.Single(certificate => certificate.Subject == certificate.Issuer);
        Issuer = all.Single(certificate => certificate != Server && certificate != Root);
    }

    public X509Certificate2 Server { get; }
    public X509Certificate2 Issuer { get; }
    public X509Certificate2 Root { get; }

    /// <summary>The SHA-256 of the server certificate's signature, by which clients know it.</summary>
    public byte[] Pin
    {
        get
        {
            var parts = new AsnReader(Server.RawData, AsnEncodingRules.DER).ReadSequence();
            parts.ReadEncodedValue();
            parts.ReadEncodedValue();
            return SHA256.HashData(parts.ReadBitString(out _));
        }
    }

    /// <summary>Takes the stored certificates, or makes new ones when there are none, they end soon or haven't begun.</summary>
    public static ServerCertificates Open(string path, DateTimeOffset now)
    {
        if (SafeFile.Read(path, Load) is { Server: var stored } all && stored.NotBefore <= now.LocalDateTime && stored.NotAfter >= (now + LeastLeft).LocalDateTime)
            return all;

        var made = Make(now).Export(X509ContentType.Pkcs12)!;
        SafeFile.Write(path, made);
        return Load(made);
    }

    static ServerCertificates Load(byte[] file) => new(X509CertificateLoader.LoadPkcs12Collection(file, null));

    static X509Certificate2Collection Make(DateTimeOffset now)
    {
        // Whole seconds, as certificates hold no more: the lower ones must not outlive the upper ones.
        var from = DateTimeOffset.FromUnixTimeSeconds(now.ToUnixTimeSeconds()) - Head;
        var to = from + Head + Lifetime;

        var keys = new RSA[3];
        Parallel.For(0, keys.Length, i => keys[i] = MakeKey());
        using var rootKey = keys[0];
        using var issuerKey = keys[1];
        using var serverKey = keys[2];

        using var root = Authority("Local game root", rootKey, pathLength: 1).CreateSelfSigned(from, to);
        using var issuer = Authority("Local game issuer", issuerKey, pathLength: 0).Create(root, from, to, Serial());
        using var issuerWithKey = issuer.CopyWithPrivateKey(issuerKey);
        using var server = Localhost(serverKey).Create(issuerWithKey, from, to, Serial());

        return
        [
            server.CopyWithPrivateKey(serverKey),
            X509CertificateLoader.LoadCertificate(issuer.RawData),
            X509CertificateLoader.LoadCertificate(root.RawData),
        ];
    }

    /// <summary>Takes a while: the key is found when it is first used.</summary>
    static RSA MakeKey()
    {
        var key = RSA.Create(KeySize);
        key.ExportParameters(false);
        return key;
    }

    static CertificateRequest Authority(string name, RSA key, int pathLength)
    {
        var request = Request(name, key, X509KeyUsageFlags.KeyCertSign | X509KeyUsageFlags.CrlSign);
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(true, true, pathLength, true));
        return request;
    }

    static CertificateRequest Localhost(RSA key)
    {
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName("localhost");
        names.AddIpAddress(IPAddress.Loopback);

        var request = Request("localhost", key, X509KeyUsageFlags.DigitalSignature | X509KeyUsageFlags.KeyEncipherment);
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(false, false, 0, true));
        request.CertificateExtensions.Add(new X509EnhancedKeyUsageExtension([new("1.3.6.1.5.5.7.3.1", "Server authentication")], false));
        request.CertificateExtensions.Add(names.Build());
        return request;
    }

    static CertificateRequest Request(string name, RSA key, X509KeyUsageFlags usage)
    {
        var request = new CertificateRequest("CN=" + name, key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        request.CertificateExtensions.Add(new X509KeyUsageExtension(usage, true));
        request.CertificateExtensions.Add(new X509SubjectKeyIdentifierExtension(request.PublicKey, false));
        return request;
    }

    static byte[] Serial()
    {
        var serial = RandomNumberGenerator.GetBytes(16);
        serial[0] = (byte)(serial[0] & 0x7F | 0x40);
        return serial;
    }
}
