using System;
using System.Buffers.Binary;
using System.Text;

namespace Sunderbow.MsgPack;

/// <summary>
/// Writes MessagePack into a buffer that grows. Integers take their shortest signed form; maps and arrays are a size,
/// followed by as many values as it announces.
/// </summary>
public sealed class TqMsgPackWriter
{
    byte[] buffer = new byte[256];
    int length;

    public ReadOnlySpan<byte> WrittenSpan => buffer.AsSpan(0, length);

    internal int Capacity => buffer.Length;

    public byte[] ToArray() => WrittenSpan.ToArray();

    /// <summary>Forgets what was written and keeps the room for the next message.</summary>
    public void Clear() => length = 0;

    public void WriteNil() => Put(0xC0);

    public void Write(bool value) => Put(value ? (byte)0xC3 : (byte)0xC2);

    /// <summary>The only integer that has an unsigned form on the wire.</summary>
    public void Write(byte value)
    {
        if (value < 0x80)
            Put(value);
        else
            Put(0xCC, value);
    }

    public void Write(sbyte value) => Write((int)value);
    public void Write(short value) => Write((int)value);

    public void Write(int value)
    {
        if (value is >= -32 and <= sbyte.MaxValue)
            Put((byte)value);
        else if (value is >= sbyte.MinValue and <= sbyte.MaxValue)
            Put(0xD0, (byte)value);
        else if (value is >= short.MinValue and <= short.MaxValue)
            Put(0xD1, (ushort)value);
        else
            Put(0xD2, (uint)value);
    }

    public void Write(long value)
    {
        if (value is >= int.MinValue and <= int.MaxValue)
            Write((int)value);
        else
            Put(0xD3, (ulong)value);
    }

    /// <summary>Writes a real number as an integer, <paramref name="q"/> of whose bits are the fraction; halves go to the even neighbour.</summary>
    public void WriteFixed(float value, int q) => Write((int)MathF.Round(value * (1u << q)));

    public void Write(float value) => Put(0xCA, BitConverter.SingleToUInt32Bits(value));
    public void Write(double value) => Put(0xCB, BitConverter.DoubleToUInt64Bits(value));

    /// <summary>Writes the whole seconds since 1970. A date that isn't marked as UTC counts as local.</summary>
    public void Write(DateTime value) => Write((value.ToUniversalTime() - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond);

    public void Write(byte[] bytes)
    {
        ArgumentNullException.ThrowIfNull(bytes);

        if (bytes.Length <= byte.MaxValue)
            Put(0xC4, (byte)bytes.Length);
        else
            PutLength(bytes.Length, 0xC5, 0xC6);

        bytes.CopyTo(Grow(bytes.Length));
    }

    public void Write(string value)
    {
        ArgumentNullException.ThrowIfNull(value);

        // Most texts are short and take their place at once, behind a header of one byte.
        const int longestFix = 31, bytesPerChar = 3;
        if (value.Length * bytesPerChar <= longestFix)
        {
            Reserve(1 + longestFix);
            var written = Encoding.UTF8.GetBytes(value, buffer.AsSpan(length + 1));
            buffer[length] = (byte)(0xA0 | written);
            length += 1 + written;
            return;
        }

        var size = Encoding.UTF8.GetByteCount(value);
        if (size <= longestFix)
            Put((byte)(0xA0 | size));
        else if (size <= byte.MaxValue)
            Put(0xD9, (byte)size);
        else
            PutLength(size, 0xDA, 0xDB);

        Encoding.UTF8.GetBytes(value, Grow(size));
    }

    public void WriteArraySize(int size)
    {
        if (size < 16)
            Put((byte)(0x90 | size));
        else
            PutLength(size, 0xDC, 0xDD);
    }

    public void WriteMapSize(int size)
    {
        if (size < 16)
            Put((byte)(0x80 | size));
        else
            PutLength(size, 0xDE, 0xDF);
    }

    /// <summary>
    /// Begins a map whose size shows only at its end, which is told to <see cref="EndMap"/>
    /// together with what this gives back and the same <paramref name="mostPairs"/>.
    /// </summary>
    public int BeginMap(int mostPairs)
    {
        var start = length;
        Grow(mostPairs < 16 ? 1 : 3);
        return start;
    }

    public void EndMap(int start, int mostPairs, int pairs)
    {
        if (pairs >= 16)
        {
            buffer[start] = 0xDE;
            BinaryPrimitives.WriteUInt16BigEndian(buffer.AsSpan(start + 1), (ushort)pairs);
            return;
        }

        buffer[start] = (byte)(0x80 | pairs);
        if (mostPairs >= 16)
        {
            WrittenSpan[(start + 3)..].CopyTo(buffer.AsSpan(start + 1));
            length -= 2;
        }
    }

    void PutLength(int size, byte short16, byte long32)
    {
        if (size <= ushort.MaxValue)
            Put(short16, (ushort)size);
        else
            Put(long32, (uint)size);
    }

    void Put(byte value)
    {
        Reserve(1);
        buffer[length++] = value;
    }

    void Put(byte format, byte value)
    {
        var bytes = Grow(2);
        bytes[0] = format;
        bytes[1] = value;
    }

    void Put(byte format, ushort value)
    {
        var bytes = Grow(3);
        bytes[0] = format;
        BinaryPrimitives.WriteUInt16BigEndian(bytes[1..], value);
    }

    void Put(byte format, uint value)
    {
        var bytes = Grow(5);
        bytes[0] = format;
        BinaryPrimitives.WriteUInt32BigEndian(bytes[1..], value);
    }

    void Put(byte format, ulong value)
    {
        var bytes = Grow(9);
        bytes[0] = format;
        BinaryPrimitives.WriteUInt64BigEndian(bytes[1..], value);
    }

    Span<byte> Grow(int size)
    {
        Reserve(size);
        var place = buffer.AsSpan(length, size);
        length += size;
        return place;
    }

    void Reserve(int size)
    {
        if (size > buffer.Length - length)
            Array.Resize(ref buffer, Math.Max(buffer.Length * 2, checked(length + size)));
    }
}
