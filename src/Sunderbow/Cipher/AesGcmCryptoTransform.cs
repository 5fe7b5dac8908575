/*
 * Encrypts or decrypts with the counter mode of the base class and authenticates the encrypted
 * text with GaloisHash. Reset derives the first counter and the mask of the tag, then AAD and the
 * pieces of the message go through Absorb in that order. TransformFinalBlock adds the lengths and
 * the mask. Before that call the tag field is only the running hash, so Tag and CopyTag have
 * meaning only after it.
 */
using System;
using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Sunderbow.Security.Cryptography;

/// <summary>Galois/Counter Mode (NIST SP 800-38D) for messages in pieces and tags from 4 bytes on.</summary>
sealed class AesGcmCryptoTransform : AesCtrCryptoTransform
{
    const int CounterLength = 4;

    // Made together with the tag's mask: enough for the usual datagram, so that it costs one call of the platform.
    const int BlocksWithMask = 4;

    readonly AesManagedTransformMode mode;
    readonly int tagLength;
    readonly GaloisHash hash;
    UInt128 tag;
    UInt128 tagMask;
    long aadLength;

    internal AesGcmCryptoTransform(ICryptoTransform transform, byte[] nonce, AesManagedTransformMode mode, int tlen) : base(transform)
    {
        this.mode = mode;
        tagLength = tlen / 8;
        var key = new byte[BlockLength];
        // The hash key is an encrypted block of zeros. It must exist before Reset, which hashes
        // any nonce that is not 12 bytes long.
        EncryptBlock(key);
        hash = new GaloisHash(key, GaloisHash.HasHardware);
        Reset(nonce);
    }

    public override byte[] AAD
    {
        set
        {
            if (MessageLength != 0)
                throw new InvalidOperationException("AAD");
            aadLength = value.Length;
            // Starting from 0 lets a second assignment replace the first.
            tag = 0;
            Absorb(value, 0);
            CompleteBlock(value.Length);
        }
    }

    public override byte[] Tag
    {
        get
        {
            var result = new byte[tagLength];
            CopyTag(result);
            return result;
        }
    }

    /// <summary>Writes as many bytes of the tag as <paramref name="destination"/> holds, up to the tag's size.</summary>
    public void CopyTag(Span<byte> destination)
    {
        Span<byte> whole = stackalloc byte[BlockLength];
        BinaryPrimitives.WriteUInt128BigEndian(whole, tag);
        whole[..Math.Min(tagLength, destination.Length)].CopyTo(destination);
    }

    public override void Reset(byte[] nonce)
    {
        ArgumentNullException.ThrowIfNull(nonce);
        StartMessage();
        SetFirstCounter(nonce);
        // Encrypts five blocks at once: the first is the mask, and the other four cover the first
        // 64 bytes of the message.
        tagMask = BinaryPrimitives.ReadUInt128BigEndian(TakeKeystreamBlock(BlocksWithMask));
        // SetFirstCounter may have used the tag as its working value.
        tag = 0;
        aadLength = 0;
    }

    public override byte[] TransformFinalBlock(byte[] inputBuffer, int inputOffset, int inputCount)
    {
        var output = base.TransformFinalBlock(inputBuffer, inputOffset, inputCount);
        CompleteBlock(MessageLength);
        // The last block holds both lengths in bits: 20 bytes of associated data and 64 of message
        // give 160 and 512. An empty message is allowed, and the tag then covers the associated
        // data alone.
        tag = hash.Multiply(tag ^ new UInt128((ulong)aadLength * 8, (ulong)MessageLength * 8)) ^ tagMask;
        return output;
    }

    // The hash covers the encrypted text.
    protected override void BeforeTransform(ReadOnlySpan<byte> input)
    {
        // On decryption the encrypted text is the input, taken before an output in the same buffer
        // can overwrite it.
        if (mode == AesManagedTransformMode.Decrypt)
            Absorb(input, MessageLength);
    }

    protected override void AfterTransform(ReadOnlySpan<byte> output)
    {
        if (mode == AesManagedTransformMode.Encrypt)
            Absorb(output, MessageLength);
    }

    protected override void IncrementCounter() => Increment(Counter.AsSpan(BlockLength - CounterLength));

    void SetFirstCounter(byte[] nonce)
    {
        // A nonce of 12 bytes is followed by 00 00 00 01; any other is hashed, together with its
        // length in bits, into a whole counter block.
        if (nonce.Length == BlockLength - CounterLength)
        {
            nonce.CopyTo(Counter, 0);
            BinaryPrimitives.WriteInt32BigEndian(Counter.AsSpan(nonce.Length), 1);
            return;
        }

        tag = 0;
        Absorb(nonce, 0);
        CompleteBlock(nonce.Length);
        BinaryPrimitives.WriteUInt128BigEndian(Counter, hash.Multiply(tag ^ ((ulong)nonce.Length * 8)));
    }

    /// <summary>Adds data to the hash, of which <paramref name="position"/> bytes came before.</summary>
    void Absorb(ReadOnlySpan<byte> data, int position)
    {
        var start = position % BlockLength;
        // The tag is multiplied only when a block is full. With 20 bytes at position 10, the first
        // 6 fill the block and the other 14 are merely XORed in, to wait for more data or
        // CompleteBlock.
        while (data.Length >= BlockLength - start)
        {
            tag = hash.Multiply(tag ^ Block(data[..(BlockLength - start)], start));
            data = data[(BlockLength - start)..];
            start = 0;
        }
        if (!data.IsEmpty)
            tag ^= Block(data, start);
    }

    void CompleteBlock(int length)
    {
        // The missing bytes count as zeros, which XOR would not change, so only the multiplication
        // is left to do.
        if (length % BlockLength != 0)
            tag = hash.Multiply(tag);
    }

    static UInt128 Block(ReadOnlySpan<byte> data, int start)
    {
        if (data.Length == BlockLength)
            return BinaryPrimitives.ReadUInt128BigEndian(data);

        Span<byte> block = stackalloc byte[BlockLength];
        block.Clear();
        data.CopyTo(block[start..]);
        return BinaryPrimitives.ReadUInt128BigEndian(block);
    }
}
