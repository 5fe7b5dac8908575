using System;

namespace Sunderbow.Tqx;

/// <summary>
/// A fixed array used as a ring, for messages that are released in the order in which they were stored.
/// One that doesn't fit gets an array of its own.
/// </summary>
sealed class TemporaryBuffer(int capacity)
{
    readonly byte[] data = new byte[capacity];
    int top;
    int bottom;

    public ArraySegment<byte> Store(ReadOnlySpan<byte> input)
    {
        if (Place(input.Length) is not { } start)
            return input.ToArray();
        input.CopyTo(data.AsSpan(start));
        bottom = start + input.Length;
        return new ArraySegment<byte>(data, start, input.Length);
    }

    public void Release(ArraySegment<byte> range)
    {
        if (range.Array == data)
            top = range.Offset + range.Count;
    }

    int? Place(int size)
    {
        if (size >= data.Length)
            return null;
        if (top == bottom)
            return top = 0;
        if (top > bottom)
            return size < top - bottom ? bottom : null;
        return size <= data.Length - bottom ? bottom : size < top ? 0 : null;
    }
}
