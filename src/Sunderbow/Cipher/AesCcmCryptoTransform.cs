/*
 * Encrypts or decrypts with the counter mode of the base class and computes a CBC-MAC over the
 * plain text alongside. After Reset the caller sets AAD, if there is any, and DeclaredLength,
 * since both enter the tag before the first byte of the message. The first piece triggers
 * StartTag, each piece then passes through Absorb, and TransformFinalBlock completes the tag.
 * Until then the tag field holds the running state of the MAC.
 */
using System;
using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Sunderbow.Security.Cryptography;

/// <summary>Counter with CBC-MAC (NIST SP 800-38C). The mode needs <see cref="DeclaredLength"/> before the message.</summary>
sealed class AesCcmCryptoTransform : AesCtrCryptoTransform
{
    const byte HasAad = 0x40;

    readonly AesManagedTransformMode mode;
    readonly int tagLength;
    readonly int lengthLength;
    readonly byte[] tag = new byte[BlockLength];
    readonly byte[] tagMask = new byte[BlockLength];
    byte[]? aad;

    internal AesCcmCryptoTransform(ICryptoTransform transform, byte[] nonce, AesManagedTransformMode mode, int tlen, int mlen)
        : base(transform)
    {
        this.mode = mode;
        tagLength = tlen / 8;
        lengthLength = mlen / 8;
        Reset(nonce);
    }

    /// <summary>The length of the whole message in bytes, at least 1; set after every <see cref="Reset"/>.</summary>
    public int DeclaredLength { private get; set; }

    public override byte[] AAD
    {
        set
        {
            if (MessageLength != 0)
                throw new InvalidOperationException("AAD");
            // Empty data counts as none, because StartTag sets the HasAad flag whenever the field
            // is not null.
            aad = value.Length == 0 ? null : WithLength(value);
        }
    }

    public override byte[] Tag => tag[..tagLength];

    public override void Reset(byte[] nonce)
    {
        ArgumentNullException.ThrowIfNull(nonce);
        if (nonce.Length < BlockLength - 1 - lengthLength)
            throw new ArgumentException("nonce", nameof(nonce));
        StartMessage();
        // The nonce fills what the flag byte and the length field leave of the block: with a
        // length field of 4 bytes, the first 11 bytes are used.
        nonce.AsSpan(0, BlockLength - 1 - lengthLength).CopyTo(Counter.AsSpan(1));
        Array.Clear(tag);
        aad = null;
        DeclaredLength = 0;
    }

    public override byte[] TransformFinalBlock(byte[] inputBuffer, int inputOffset, int inputCount)
    {
        var output = base.TransformFinalBlock(inputBuffer, inputOffset, inputCount);
        // An empty last piece skips the hooks, so the length is checked here again. A message
        // without any bytes fails at one of these two checks.
        if (DeclaredLength < 1)
            throw new InvalidOperationException("Length");
        if (MessageLength != DeclaredLength)
            throw new ArgumentOutOfRangeException(nameof(inputCount));
        CompleteBlock(MessageLength);
        for (var i = 0; i < tag.Length; i++)
            tag[i] ^= tagMask[i];
        return output;
    }

    // The tag covers the plain text.
    protected override void BeforeTransform(ReadOnlySpan<byte> input)
    {
        if (MessageLength == 0)
            StartTag();
        // The plain text is taken before the output is written, so that encrypting in place does
        // not destroy it first.
        if (mode == AesManagedTransformMode.Encrypt)
            Absorb(input, MessageLength);
    }

    protected override void AfterTransform(ReadOnlySpan<byte> output)
    {
        if (mode == AesManagedTransformMode.Decrypt)
            Absorb(output, MessageLength);
    }

    /// <summary>
    /// Only the length field at the end counts, so a carry never reaches the nonce.
    /// </summary>
    protected override void IncrementCounter() => Increment(Counter.AsSpan(BlockLength - lengthLength));

    /// <summary>The tag begins with a block of flags, nonce and length, then the associated data.</summary>
    void StartTag()
    {
        if (DeclaredLength < 1)
            throw new InvalidOperationException("Length");

        var first = (byte[])Counter.Clone();
        // With associated data, a tag of 8 bytes and a length field of 4, this is 0x40 | 3 << 3 |
        // 3 = 0x5B.
        first[0] = (byte)((aad is null ? 0 : HasAad) | ((tagLength - 2) / 2 << 3) | (lengthLength - 1));
        var length = DeclaredLength;
        for (var i = BlockLength - 1; i >= BlockLength - lengthLength; i--, length >>= 8)
            first[i] = (byte)length;
        Absorb(first, 0);
        if (aad is not null)
        {
            Absorb(aad, 0);
            CompleteBlock(aad.Length);
        }

        // Counter value 0 makes the mask of the tag, and the message starts at 1. The mask is
        // copied because the next filling overwrites the keystream.
        Counter[0] = (byte)(lengthLength - 1);
        Counter.AsSpan(BlockLength - lengthLength).Clear();
        TakeKeystreamBlock(0).CopyTo(tagMask);
    }

    void Absorb(ReadOnlySpan<byte> data, int position)
    {
        foreach (var value in data)
        {
            tag[position % BlockLength] ^= value;
            if (++position % BlockLength == 0)
                EncryptBlock(tag);
        }
    }

    void CompleteBlock(int length)
    {
        if (length % BlockLength != 0)
            EncryptBlock(tag);
    }

    /// <summary>
    /// The prefix is part of the associated data for the MAC: 20 bytes get 00 14, and 65536 bytes
    /// get FF FE 00 01 00 00.
    /// </summary>
    static byte[] WithLength(byte[] data)
    {
        var prefix = new byte[data.Length < 0xFF00 ? 2 : 6];
        if (prefix.Length == 2)
            BinaryPrimitives.WriteUInt16BigEndian(prefix, (ushort)data.Length);
        else
        {
            prefix[0] = 0xFF;
            prefix[1] = 0xFE;
            BinaryPrimitives.WriteInt32BigEndian(prefix.AsSpan(2), data.Length);
        }
        return [.. prefix, .. data];
    }
}
