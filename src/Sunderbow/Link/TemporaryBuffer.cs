using System;

namespace Sunderbow.Tqx;

/// <summary>
/// A fixed array used as a ring, for messages that are released in the order in which they were stored.
/// One that doesn't fit gets an array of its own.
/// </summary>
sealed class TemporaryBuffer(int capacity)
{
    readonly byte[] _data = new byte[capacity];
    int _top;
    int _bottom;

    public ArraySegment<byte> Store(ReadOnlySpan<byte> input)
    {
        if (Place(input.Length) is not { } start)
            return input.ToArray();
        input.CopyTo(_data.AsSpan(start));
        _bottom = start + input.Length;
        return new ArraySegment<byte>(_data, start, input.Length);
    }

    public void Release(ArraySegment<byte> range)
    {
        if (range.Array == _data)
            _top = range.Offset + range.Count;
    }

    int? Place(int size)
    {
        if (size >= _data.Length)
            return null;
        if (_top == _bottom)
            return _top = 0;
        if (_top > _bottom)
            return size < _top - _bottom ? _bottom : null;
        return size <= _data.Length - _bottom ? _bottom : size < _top ? 0 : null;
    }
}
