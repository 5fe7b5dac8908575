/*
 * Turns a block encryptor into a stream cipher and serves as the base of the CCM and GCM
 * transforms. TransformBlock passes each piece through BeforeTransform, ApplyKeystream and
 * AfterTransform, and TransformFinalBlock does the same into a new array. FillKeystream encrypts
 * successive values of Counter; what a piece leaves over in the keystream serves the next one, so
 * the result does not depend on how the message is cut. Derived classes hook in their tag and
 * decide which part of the counter is incremented.
 */
using System;
using System.Numerics;
using System.Security.Cryptography;

namespace Sunderbow.Security.Cryptography;

/// <summary>
/// Counter mode: the message is combined with a keystream of encrypted counter blocks, the same way in both directions.
/// The keystream is made several blocks ahead, since one call of the platform costs far more than a block.
/// </summary>
class AesCtrCryptoTransform : AesManagedTransform
{
    protected const int BlockLength = 16;
    const int BlocksAhead = 32;

    readonly ICryptoTransform transform;
    readonly byte[] counters = new byte[BlocksAhead * BlockLength];
    readonly byte[] keystream = new byte[BlocksAhead * BlockLength];
    /// <summary>
    /// The unread keystream lies between keystreamUsed and keystreamEnd; when they are equal, the
    /// next byte needs a new filling.
    /// </summary>
    int keystreamUsed;
    int keystreamEnd;
    bool disposed;

    internal AesCtrCryptoTransform(ICryptoTransform transform, byte[] nonce) : this(transform) => ResetTransform(nonce);

    /// <summary>
    /// Leaves the counter unset, so a derived constructor must call its own Reset once its fields
    /// are ready.
    /// </summary>
    protected AesCtrCryptoTransform(ICryptoTransform transform) => this.transform = transform;

    public override bool CanReuseTransform => transform.CanReuseTransform;
    public override bool CanTransformMultipleBlocks => transform.CanTransformMultipleBlocks;
    public override int InputBlockSize => transform.InputBlockSize;
    public override int OutputBlockSize => transform.OutputBlockSize;

    /// <summary>The next counter block to encrypt.</summary>
    protected byte[] Counter { get; } = new byte[BlockLength];

    /// <summary>Bytes of the message so far.</summary>
    protected int MessageLength { get; private set; }

    public override void Reset(byte[] nonce) => ResetTransform(nonce);

    public override int TransformBlock(byte[] inputBuffer, int inputOffset, int inputCount, byte[] outputBuffer, int outputOffset)
    {
        CheckArguments(inputBuffer, inputOffset, inputCount, outputBuffer, outputOffset);
        var input = inputBuffer.AsSpan(inputOffset, inputCount);
        var output = outputBuffer.AsSpan(outputOffset, inputCount);
        BeforeTransform(input);
        ApplyKeystream(input, output);
        AfterTransform(output);
        // Added last, so that both hooks see the position at which the piece begins.
        MessageLength += inputCount;
        return inputCount;
    }

    public override byte[] TransformFinalBlock(byte[] inputBuffer, int inputOffset, int inputCount)
    {
        if (inputBuffer is null || inputCount == 0)
            return [];

        var output = new byte[inputCount];
        TransformBlock(inputBuffer, inputOffset, inputCount, output, 0);
        return output;
    }

    protected virtual void BeforeTransform(ReadOnlySpan<byte> input)
    {
    }

    protected virtual void AfterTransform(ReadOnlySpan<byte> output)
    {
    }

    /// <summary>Adds one to the counter block, which is one big-endian number.</summary>
    protected virtual void IncrementCounter() => Increment(Counter);

    protected static void Increment(Span<byte> number)
    {
        // Goes on to the left only while a byte overflows to 0: 00 FF becomes 01 00, and FF FF
        // wraps to 00 00.
        for (var i = number.Length - 1; i >= 0 && ++number[i] == 0; i--)
        {
        }
    }

    protected void StartMessage()
    {
        MessageLength = 0;
        keystreamUsed = keystreamEnd = 0;
    }

    /// <summary>Takes one whole block out of the keystream, and has <paramref name="blocksAfter"/> more ready.</summary>
    protected ReadOnlySpan<byte> TakeKeystreamBlock(int blocksAfter)
    {
        // Filling starts over at Counter and drops unread keystream, so this belongs at the start
        // of a message. The returned span is a view that holds only until the next filling.
        FillKeystream(1 + blocksAfter);
        keystreamUsed = BlockLength;
        return keystream.AsSpan(0, BlockLength);
    }

    protected void EncryptBlock(byte[] block) => transform.TransformBlock(block, 0, BlockLength, block, 0);

    protected override void Dispose(bool disposing)
    {
        if (disposed)
            return;
        disposed = true;
        if (disposing)
            transform.Dispose();
    }

    void ResetTransform(byte[] nonce)
    {
        ArgumentNullException.ThrowIfNull(nonce);
        if (nonce.Length != BlockLength)
            throw new ArgumentException("Cryptography_InvalidIVSize", nameof(nonce));
        nonce.CopyTo(Counter, 0);
        StartMessage();
    }

    void CheckArguments(byte[] inputBuffer, int inputOffset, int inputCount, byte[] outputBuffer, int outputOffset)
    {
        if (inputCount < 1)
            throw new ArgumentException("Cryptography_InvalidInputCount", nameof(inputCount));
        ArgumentNullException.ThrowIfNull(inputBuffer);
        if (inputBuffer.Length == 0)
            throw new ArgumentException("Cryptography_InvalidInputBuffer", nameof(inputBuffer));
        // Subtracting avoids the overflow that offset plus count could cause. If the count exceeds
        // the buffer, the right side is negative and no offset passes.
        if (inputOffset < 0 || inputOffset > inputBuffer.Length - inputCount)
            throw new ArgumentOutOfRangeException(nameof(inputOffset));
        if (outputOffset < 0 || outputOffset > outputBuffer.Length - inputCount)
            throw new ArgumentOutOfRangeException(nameof(outputOffset));
        ObjectDisposedException.ThrowIf(disposed, this);
    }

    void ApplyKeystream(ReadOnlySpan<byte> input, Span<byte> output)
    {
        while (!input.IsEmpty)
        {
            // Asks for no more blocks than the piece needs, rounded up: 20 bytes take 2 blocks and
            // leave 12 bytes for the next piece. For 1000 bytes the limit of 32 blocks applies, so
            // the loop fills twice, with 512 and then 496 bytes.
            if (keystreamUsed == keystreamEnd)
                FillKeystream((input.Length + BlockLength - 1) / BlockLength);
            var length = Math.Min(input.Length, keystreamEnd - keystreamUsed);
            Xor(input[..length], keystream.AsSpan(keystreamUsed, length), output);
            keystreamUsed += length;
            input = input[length..];
            output = output[length..];
        }
    }

    void FillKeystream(int blocks)
    {
        keystreamUsed = 0;
        keystreamEnd = Math.Min(blocks, BlocksAhead) * BlockLength;
        for (var i = 0; i < keystreamEnd; i += BlockLength)
        {
            // Counter always ends up at the first block not yet encrypted, which is where the next
            // filling continues.
            Counter.CopyTo(counters, i);
            IncrementCounter();
        }
        transform.TransformBlock(counters, 0, keystreamEnd, keystream, 0);
    }

    static void Xor(ReadOnlySpan<byte> left, ReadOnlySpan<byte> right, Span<byte> result)
    {
        var i = 0;
        // Whole vectors first, then the remaining bytes singly. Each step reads before it writes,
        // so the result may be the same memory as the left side.
        for (; i <= left.Length - Vector<byte>.Count; i += Vector<byte>.Count)
            (new Vector<byte>(left[i..]) ^ new Vector<byte>(right[i..])).CopyTo(result[i..]);
        for (; i < left.Length; i++)
            result[i] = (byte)(left[i] ^ right[i]);
    }
}
