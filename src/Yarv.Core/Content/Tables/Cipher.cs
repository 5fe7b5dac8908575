using System;
using System.Security.Cryptography;

namespace Dravik;

/// <summary>Tells whether a file of master data comes from the server, and deciphers it. Any thread.</summary>
public static class Cipher
{
    static byte[] publicKey = [];
    static byte[] cipherKey = [];

    /// <summary>Names the keys of this run's servers, before the first table is loaded.</summary>
    /// <param name="signature">The server's RSA key: a DER-encoded SubjectPublicKeyInfo.</param>
    /// <param name="cipher">32 bytes for AES.</param>
    public static void UseKeys(byte[] signature, byte[] cipher) => (publicKey, cipherKey) = (signature, cipher);

    public static bool Verify(ReadOnlySpan<byte> signedData, ReadOnlySpan<byte> signature)
    {
        using var rsa = RSA.Create();
        rsa.ImportSubjectPublicKeyInfo(publicKey, out _);
        return rsa.VerifyData(signedData, signature, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
    }

    public static byte[] Decrypt(ReadOnlySpan<byte> encryptedData, ReadOnlySpan<byte> iv)
    {
        using var aes = Aes.Create();
        aes.Key = cipherKey;
        return aes.DecryptCbc(encryptedData, iv);
    }
}
