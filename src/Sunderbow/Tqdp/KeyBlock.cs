using System;
using System.Security.Cryptography;
using System.Text;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>The keys of a connection, which both ends derive from the shared secret and the two hellos.</summary>
sealed class KeyBlock
{
    const int KeyLength = 16;
    const int IVLength = 6;
    const int MasterLength = 48;

    public KeyBlock(ReadOnlySpan<byte> premasterSecret, ReadOnlySpan<byte> clientRandom, ReadOnlySpan<byte> serverRandom)
    {
        Span<byte> master = stackalloc byte[MasterLength];
        PRF(master, premasterSecret, "master secret", [.. clientRandom, .. serverRandom]);
        Span<byte> block = stackalloc byte[2 * (KeyLength + IVLength)];
        PRF(block, master, "key expansion", [.. serverRandom, .. clientRandom]);

        ClientAesKey = block[..KeyLength].ToArray();
        ServerAesKey = block.Slice(KeyLength, KeyLength).ToArray();
        ClientAesIV = block.Slice(2 * KeyLength, IVLength).ToArray();
        ServerAesIV = block.Slice(2 * KeyLength + IVLength, IVLength).ToArray();
    }

    public byte[] ClientAesKey { get; }
    public byte[] ServerAesKey { get; }
    public byte[] ClientAesIV { get; }
    public byte[] ServerAesIV { get; }

    /// <summary>
    /// Fills <paramref name="dst"/> with bytes that only the holder of <paramref name="src"/> can make. It begins like the function of
    /// the same name in TLS 1.2, but from the second round on each round continues the output of the round before.
    /// </summary>
    public static void PRF(Span<byte> dst, ReadOnlySpan<byte> src, string label, ReadOnlySpan<byte> seed)
    {
        byte[] labelled = [.. Encoding.ASCII.GetBytes(label), .. seed];
        var chain = HMACSHA256.HashData(src, labelled);
        for (; !dst.IsEmpty; dst = dst[Math.Min(dst.Length, chain.Length)..])
        {
            chain = HMACSHA256.HashData(src, [.. chain, .. labelled]);
            chain.AsSpan(0, Math.Min(dst.Length, chain.Length)).CopyTo(dst);
        }
    }
}
