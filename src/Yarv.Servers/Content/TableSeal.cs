using System;
using System.Buffers.Binary;
using System.IO;
using System.Security.Cryptography;

namespace Yarv.Servers;

/// <summary>Turns plain rows into the file that clients store: compressed, enciphered and signed.</summary>
static class TableSeal
{
    public static byte[] Seal(byte[] rows, TableKeys keys)
    {
        using var aes = Aes.Create();
        aes.Key = keys.CipherKey;
        var iv = RandomNumberGenerator.GetBytes(16);
        byte[] body = [.. iv, .. aes.EncryptCbc(Compress(rows), iv)];

        using var signer = keys.CreateSigner();
        return [.. signer.SignData(body, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1), .. body];
    }

    /// <summary>The length, then an LZ4 block of literals alone: on one machine there is nothing to gain from making it smaller.</summary>
    static byte[] Compress(byte[] rows)
    {
        const int inToken = 15;

        var block = new MemoryStream(rows.Length + rows.Length / 255 + 6);
        Span<byte> length = stackalloc byte[4];
        BinaryPrimitives.WriteInt32LittleEndian(length, rows.Length);
        block.Write(length);

        block.WriteByte((byte)(Math.Min(rows.Length, inToken) << 4));
        if (rows.Length >= inToken)
        {
            var rest = rows.Length - inToken;
            for (; rest >= 255; rest -= 255)
                block.WriteByte(255);
            block.WriteByte((byte)rest);
        }

        block.Write(rows);
        return block.ToArray();
    }
}
