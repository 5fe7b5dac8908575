using System;
using System.Buffers.Binary;
using System.Security.Cryptography;
using Sunderbow.Security.Cryptography;
using AesManaged = Sunderbow.Security.Cryptography.AesManaged;
using CipherMode = Sunderbow.Security.Cryptography.CipherMode;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>
/// Seals and opens the datagrams of one connection with AES-GCM and a tag of 8 bytes. Without keys it passes them through.
/// </summary>
sealed class Cipher : IDisposable
{
    public const int HEADER_SIZE = Header.Length;
    public const int AUTHENTICATION_TAG_SIZE = 8;

    const int NonceLength = 12;

    readonly Direction? sealing;
    readonly Direction? opening;
    readonly byte[] opened = new byte[Packet.MaxLength];

    public Cipher(KeyBlock? keyBlock, Role role)
    {
        if (keyBlock is null)
            return;

        var client = (keyBlock.ClientAesKey, keyBlock.ClientAesIV);
        var server = (keyBlock.ServerAesKey, keyBlock.ServerAesIV);
        var (own, peer) = role == Role.Client ? (client, server) : (server, client);
        using var aes = new AesManaged { Mode = CipherMode.GCM, TagSize = AUTHENTICATION_TAG_SIZE * 8 };
        sealing = new Direction(aes.CreateEncryptor(own.Item1, new byte[NonceLength]), own.Item2);
        opening = new Direction(aes.CreateDecryptor(peer.Item1, new byte[NonceLength]), peer.Item2);
    }

    /// <summary>Seals a datagram with its final header in place, and returns its new length: the array has room for the tag.</summary>
    public int Encrypt(byte[] datagram, int length)
    {
        if (sealing is null)
            return length;

        var total = length + AUTHENTICATION_TAG_SIZE;
        sealing.Transform(datagram, length, total, datagram);
        sealing.CopyTag(datagram.AsSpan(length, AUTHENTICATION_TAG_SIZE));
        return total;
    }

    /// <summary>Opens a datagram. False when it isn't the peer's; the payload is good until the next call.</summary>
    public bool TryDecrypt(ReadOnlySpan<byte> datagram, out ReadOnlySpan<byte> payload)
    {
        payload = default;
        var length = datagram.Length - (opening is null ? 0 : AUTHENTICATION_TAG_SIZE);
        if (length < HEADER_SIZE || datagram.Length > opened.Length)
            return false;

        datagram.CopyTo(opened);
        if (opening is not null)
        {
            opening.Transform(opened, length, datagram.Length, opened);
            Span<byte> tag = stackalloc byte[AUTHENTICATION_TAG_SIZE];
            opening.CopyTag(tag);
            if (!CryptographicOperations.FixedTimeEquals(tag, datagram[length..]))
                return false;
        }
        payload = opened.AsSpan(HEADER_SIZE, length - HEADER_SIZE);
        return true;
    }

    public void Dispose()
    {
        sealing?.Dispose();
        opening?.Dispose();
    }

    /// <summary>One key with its transform.</summary>
    sealed class Direction : IDisposable
    {
        readonly AesGcmCryptoTransform transform;
        readonly byte[] nonce = new byte[NonceLength];
        readonly byte[] aad = new byte[4];

        public Direction(AesManagedTransform transform, byte[] iv)
        {
            this.transform = (AesGcmCryptoTransform)transform;
            iv.CopyTo(nonce, 0);
        }

        /// <summary>
        /// The tag covers the length and, through the nonce, all but the first two bytes of the header. Those two are covered only for
        /// a reset, which thus can't be made out of another datagram.
        /// </summary>
        public void Transform(byte[] datagram, int length, int total, byte[] output)
        {
            datagram.AsSpan(2, HEADER_SIZE - 2).CopyTo(nonce.AsSpan(NonceLength - HEADER_SIZE + 2));
            BinaryPrimitives.WriteInt32BigEndian(aad, total);
            if (new Header(datagram).RST)
                aad[0] = datagram[0];

            transform.Reset(nonce);
            transform.AAD = aad;
            if (length > HEADER_SIZE)
                transform.TransformBlock(datagram, HEADER_SIZE, length - HEADER_SIZE, output, HEADER_SIZE);
            transform.TransformFinalBlock(datagram, 0, 0);
        }

        public void CopyTag(Span<byte> destination) => transform.CopyTag(destination);

        public void Dispose() => transform.Dispose();
    }
}
