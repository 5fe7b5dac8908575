/*
 * Frames messages with a header each and appends them to one reusable buffer.
 */
using System;
using System.Buffers;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tqx;

/// <summary>Gathers messages for one write to a stream.</summary>
sealed class ChunkWriter
{
    const int MaxHeaderLength = 5;

    readonly ArrayBufferWriter<byte> buffer = new();

    public ReadOnlyMemory<byte> Written => buffer.WrittenMemory;

    public void Add(ReadOnlySpan<byte> message, bool urgent = false)
    {
        // Advance commits just the bytes the header took, so the message follows it without a gap.
        buffer.Advance(Chunk.WriteHeader(buffer.GetSpan(MaxHeaderLength), message.Length, urgent));
        buffer.Write(message);
    }

    public void Clear() => buffer.ResetWrittenCount();
}
