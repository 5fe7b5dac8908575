/*
 * Points the game at the given servers: Use installs the hosts and certificate checks first, then
 * the keys for table files.
 */
using System.Security.Cryptography.X509Certificates;
using Dravik;
using Yarv.Networking;
using Yarv.Servers;

namespace Yarv;

static class ServerAddressExtensions
{
    /// <summary>From now on the game talks to these.</summary>
    public static void Use(this ServerAddress servers)
    {
        // With only Host set, all three origins are Host; a null root certificate leaves Root
        // null.
        Credentials.Use(new Credential(servers.Host, servers.CdnHost ?? servers.Host, servers.AssetHost ?? servers.Host)
        {
            CertificatePins = servers.CertificatePins,
            Root = servers.RootCertificate is { } root ? X509CertificateLoader.LoadCertificate(root) : null,
        });
        Cipher.UseKeys(servers.TablePublicKey, servers.TableCipherKey);
    }
}
