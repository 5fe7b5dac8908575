using System;
using System.Security.Cryptography;

namespace Sunderbow.Security.Cryptography;

/// <summary>
/// One direction under one key, for any number of messages: <see cref="Reset"/>, <see cref="AAD"/>, the message in pieces of any size,
/// <see cref="TransformFinalBlock"/>, <see cref="Tag"/>. Nothing here verifies a tag: whoever decrypts compares.
/// </summary>
abstract class AesManagedTransform : ICryptoTransform
{
    public abstract bool CanReuseTransform { get; }
    public abstract bool CanTransformMultipleBlocks { get; }
    public abstract int InputBlockSize { get; }
    public abstract int OutputBlockSize { get; }

    /// <summary>Data that the tag covers beside the message; given whole, before the message.</summary>
    public virtual byte[] AAD { set => throw new NotImplementedException(); }

    public virtual byte[] Tag => throw new NotImplementedException();

    /// <summary>Starts a new message. One nonce must never serve two messages under the same key.</summary>
    public abstract void Reset(byte[] nonce);

    public abstract int TransformBlock(byte[] inputBuffer, int inputOffset, int inputCount, byte[] outputBuffer, int outputOffset);

    public abstract byte[] TransformFinalBlock(byte[] inputBuffer, int inputOffset, int inputCount);

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    protected virtual void Dispose(bool disposing)
    {
    }
}
