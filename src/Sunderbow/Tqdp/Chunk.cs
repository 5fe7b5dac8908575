using System;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>
/// One message on its way out, or a piece of one. On the wire, in datagrams and in the TLS stream alike, the length comes first,
/// in 1, 2 or 4 bytes, and before that 0xFF when the message is urgent.
/// </summary>
sealed class Chunk
{
    public const int MaxLength = (1 << 28) - 1;
    const byte UrgentMarker = 0xFF;

    // Larger arrays aren't worth keeping for the next message.
    const int KeptCapacity = 2048;

    byte[] bytes = [];
    int start;
    bool shared;

    public int Length { get; private set; }

    /// <summary>The message goes on in the next chunk.</summary>
    public bool Fragmented { get; private set; }

    public bool Urgent { get; private set; }

    public ReadOnlySpan<byte> Bytes => bytes.AsSpan(start, Length);

    /// <summary>The size of the length in front of a message, without the urgent marker.</summary>
    public static int CalcHeaderSize(int len) => len switch
    {
        < 0x80 => 1,
        < 0x4000 => 2,
        <= MaxLength => 4,
        _ => throw new ArgumentOutOfRangeException(nameof(len)),
    };

    public static int CalcActualHeaderSize(int len, bool urgent) => CalcHeaderSize(len) + (urgent ? 1 : 0);

    /// <summary>Writes length and marker, and returns their size.</summary>
    public static int WriteHeader(Span<byte> stream, int len, bool urgent)
    {
        var size = CalcActualHeaderSize(len, urgent);
        if (urgent)
        {
            stream[0] = UrgentMarker;
            stream = stream[1..];
        }
        var form = CalcHeaderSize(len) switch { 1 => 0, 2 => 0x80, _ => 0xC0 };
        for (var i = CalcHeaderSize(len) - 1; i >= 0; i--, len >>= 8)
            stream[i] = (byte)(i == 0 ? len | form : len);
        return size;
    }

    /// <summary>Takes the next message off the front of a stream; false when the stream doesn't hold all of it.</summary>
    public static bool TryParse(ref ReadOnlySpan<byte> stream, out ReadOnlySpan<byte> message)
    {
        message = default;
        if (!TryParseHeader(stream, out var size, out var length) || stream.Length - size < length)
            return false;
        message = stream.Slice(size, length);
        stream = stream[(size + length)..];
        return true;
    }

    /// <summary>Reads length and marker; false when the stream ends within them.</summary>
    public static bool TryParseHeader(ReadOnlySpan<byte> stream, out int size, out int length)
    {
        size = !stream.IsEmpty && stream[0] == UrgentMarker ? 1 : 0;
        length = 0;
        if (stream.Length == size)
            return false;

        var first = stream[size];
        var lengthSize = first < 0x80 ? 1 : first < 0xC0 ? 2 : 4;
        if (stream.Length < size + lengthSize)
            return false;

        length = first < 0x80 ? first : first & 0x3F;
        for (var i = 1; i < lengthSize; i++)
            length = (length << 8) | stream[size + i];
        size += lengthSize;
        return true;
    }

    public void Set(ReadOnlySpan<byte> message, bool urgent)
    {
        if (shared || bytes.Length < message.Length || bytes.Length > KeptCapacity)
            bytes = new byte[message.Length];
        message.CopyTo(bytes);
        (start, Length, shared, Fragmented, Urgent) = (0, message.Length, false, false, urgent);
    }

    /// <summary>
    /// Writes the chunk, or with <paramref name="df"/> clear as much of it as fits. Returns the bytes written and in
    /// <paramref name="rest"/> how much of the message was left out.
    /// </summary>
    public int Unparse(Span<byte> stream, bool df, out int rest)
    {
        rest = 0;
        var header = CalcActualHeaderSize(Length, Urgent);
        if (header + Length > stream.Length)
        {
            if (df || header >= stream.Length)
                return 0;
            rest = header + Length - stream.Length;
        }
        header = WriteHeader(stream, Length - rest, Urgent);
        Bytes[..(Length - rest)].CopyTo(stream[header..]);
        return header + Length - rest;
    }

    /// <summary>Moves the last <paramref name="len"/> bytes into a chunk of their own.</summary>
    public void Shrink(int len, Chunk remainder)
    {
        Length -= len;
        Fragmented = shared = true;
        (remainder.bytes, remainder.start, remainder.Length) = (bytes, start + Length, len);
        (remainder.shared, remainder.Fragmented, remainder.Urgent) = (true, false, false);
    }
}
