/*
 * Keeps a signing key and a cipher key together in one file. Open takes the stored pair if Load
 * accepts it; otherwise it replaces both, so damage to one key costs the other too.
 */
using System.Security.Cryptography;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>The keys with which table files are signed and enciphered. Each installation has its own.</summary>
[Model]
partial class TableKeys
{
    [Key(1, Secret = true)] public byte[] SigningKey { get; set; }
    [Key(2, Secret = true)] public byte[] CipherKey { get; set; }

    public byte[] PublicKey
    {
        get
        {
            using var rsa = CreateSigner();
            return rsa.ExportSubjectPublicKeyInfo();
        }
    }

    public static TableKeys Open(string path)
    {
        if (SafeFile.Read(path, Load) is { } stored)
            return stored;

        using var rsa = RSA.Create(2048);
        var made = new TableKeys { SigningKey = rsa.ExportPkcs8PrivateKey(), CipherKey = RandomNumberGenerator.GetBytes(32) };
        SafeFile.Write(path, made.Pack());
        return made;
    }

    /// <summary>
    /// The caller owns the result and must dispose of it, as PublicKey does.
    /// </summary>
    public RSA CreateSigner()
    {
        var rsa = RSA.Create();
        rsa.ImportPkcs8PrivateKey(SigningKey, out _);
        return rsa;
    }

    static TableKeys? Load(byte[] file)
    {
        if (Create(new TqMsgPackReader(file)) is not { SigningKey: not null, CipherKey.Length: 32 } keys)
            return null;
        // Importing the key is the test: a damaged one throws here, SafeFile.Read turns that into
        // null, and Open makes new keys.
        keys.CreateSigner().Dispose();
        return keys;
    }
}
