using System;
using System.IO;
using System.Threading.Tasks;
using Sunderbow.Tqx.Tqdp;

namespace Sunderbow.Tqx;

/// <summary>Cuts a stream into the messages that it carries.</summary>
sealed class ChunkReader(Stream stream, int maxMessageLength, MessageQueue messages)
{
    const int FirstLength = 4096;

    byte[] buffer = new byte[FirstLength];
    int used;

    /// <summary>Waits for more bytes and returns their number; 0 at the end of the stream.</summary>
    public async ValueTask<int> Read()
    {
        if (used == buffer.Length)
            Array.Resize(ref buffer, 2 * buffer.Length);
        var length = await stream.ReadAsync(buffer.AsMemory(used)).ConfigureAwait(false);
        used += length;
        Parse();
        return length;
    }

    void Parse()
    {
        ReadOnlySpan<byte> rest = buffer.AsSpan(0, used);
        while (Chunk.TryParse(ref rest, out var message))
        {
            if (!message.IsEmpty) // a sign of life
                messages.Add(message, true);
        }
        if (Chunk.TryParseHeader(rest, out _, out var length) && length > maxMessageLength)
            throw new InvalidDataException($"A message of {length} bytes is too long.");
        rest.CopyTo(buffer);
        used = rest.Length;
    }
}
