using System;
using System.Buffers.Binary;
using System.Text;

namespace Sunderbow.MsgPack;

/// <summary>
/// Reads MessagePack one value at a time: <see cref="Read"/> steps to the next value, the other operations hand it out.
/// A map of n pairs is followed by 2n values, an array by its elements. The data is neither copied nor owned.
/// </summary>
public sealed class TqMsgPackReader
{
    byte[] data = [];
    int position, end;
    long integer;
    double real;

    /// <summary>A reader without data, for <see cref="ChangeSource(byte[])"/>.</summary>
    public TqMsgPackReader() { }

    public TqMsgPackReader(byte[] inputData) => ChangeSource(inputData);

    /// <param name="inputData">The bytes to read from; they must not change meanwhile.</param>
    /// <param name="offset">Where to begin.</param>
    /// <param name="size">Where to end, counted from the start of the array.</param>
    public TqMsgPackReader(byte[] inputData, int offset, int size) => ChangeSource(inputData, offset, size);

    public Format CurrentFormat { get; private set; }

    /// <summary>A model with a longer list isn't read.</summary>
    public int LongestList { get; init; } = int.MaxValue;

    /// <summary>Pairs of the current map, elements of the array, or bytes of the string or binary.</summary>
    public int ContainerLength { get; private set; }

    public bool IsSigned => CurrentFormat is Format.NegativeInt or >= Format.SignedInt8 and <= Format.SignedInt64;
    public bool IsUnsigned => CurrentFormat is Format.PositiveInt or >= Format.UnsignedInt8 and <= Format.UnsignedInt64;
    public bool IsString => CurrentFormat is Format.FixString or >= Format.String8 and <= Format.String32;
    public bool IsBinary => CurrentFormat is >= Format.Binary8 and <= Format.Binary32;
    public bool IsMap => CurrentFormat is Format.FixMap or Format.Map16 or Format.Map32;
    public bool IsArray => CurrentFormat is Format.FixArray or Format.Array16 or Format.Array32;

    internal int BytesLeft => end - position;

    public void ChangeSource(byte[] inputData) => ChangeSource(inputData, 0, inputData.Length);

    /// <inheritdoc cref="TqMsgPackReader(byte[], int, int)"/>
    public void ChangeSource(byte[] inputData, int offset, int size)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)size, (uint)inputData.Length, nameof(size));
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)offset, (uint)size, nameof(offset));

        data = inputData;
        position = offset;
        end = size;
        CurrentFormat = Format.Nil;
    }

    /// <summary>Steps to the next value. False when the data ends before it, or inside its number or length.</summary>
    public bool Read()
    {
        if (position >= end)
            return false;

        var first = data[position++];
        if (first < 0x80)
        {
            CurrentFormat = Format.PositiveInt;
            integer = first;
            return true;
        }

        return ReadHead(first);
    }

    bool ReadHead(byte first)
    {
        switch (first)
        {
            case < 0x90:
                CurrentFormat = Format.FixMap;
                ContainerLength = first & 0x0F;
                return true;
            case < 0xA0:
                CurrentFormat = Format.FixArray;
                ContainerLength = first & 0x0F;
                return true;
            case < 0xC0:
                CurrentFormat = Format.FixString;
                ContainerLength = first & 0x1F;
                return true;
            case >= 0xE0:
                CurrentFormat = Format.NegativeInt;
                integer = (sbyte)first;
                return true;
            default:
                CurrentFormat = Format.Nil + (first - 0xC0);
                return ReadBody();
        }
    }

    bool ReadBody()
    {
        ulong bits;
        switch (CurrentFormat)
        {
            case Format.Nil or Format.False or Format.True:
                return true;

            case Format.UnsignedInt8:
                return Take(1, out bits) && Keep((long)bits);
            case Format.UnsignedInt16:
                return Take(2, out bits) && Keep((long)bits);
            case Format.UnsignedInt32:
                return Take(4, out bits) && Keep((long)bits);
            case Format.UnsignedInt64 or Format.SignedInt64:
                return Take(8, out bits) && Keep((long)bits);
            case Format.SignedInt8:
                return Take(1, out bits) && Keep((sbyte)bits);
            case Format.SignedInt16:
                return Take(2, out bits) && Keep((short)bits);
            case Format.SignedInt32:
                return Take(4, out bits) && Keep((int)bits);

            case Format.Float32:
                return Take(4, out bits) && Keep(BitConverter.UInt32BitsToSingle((uint)bits));
            case Format.Float64:
                return Take(8, out bits) && Keep(BitConverter.UInt64BitsToDouble(bits));

            case Format.String8 or Format.Binary8:
                return Take(1, out bits) && KeepLength(bits);
            case Format.String16 or Format.Binary16 or Format.Array16 or Format.Map16:
                return Take(2, out bits) && KeepLength(bits);
            case Format.String32 or Format.Binary32 or Format.Array32 or Format.Map32:
                return Take(4, out bits) && KeepLength(bits);

            default:
                throw new NotSupportedException("FormatType:" + CurrentFormat);
        }
    }

    bool Take(int size, out ulong bits)
    {
        bits = 0;
        if (size > end - position)
            return false;

        var bytes = data.AsSpan(position, size);
        position += size;
        bits = size switch
        {
            1 => bytes[0],
            2 => BinaryPrimitives.ReadUInt16BigEndian(bytes),
            4 => BinaryPrimitives.ReadUInt32BigEndian(bytes),
            _ => BinaryPrimitives.ReadUInt64BigEndian(bytes),
        };
        return true;
    }

    bool Keep(long value)
    {
        integer = value;
        return true;
    }

    bool Keep(double value)
    {
        real = value;
        return true;
    }

    bool KeepLength(ulong length)
    {
        if (length > int.MaxValue)
            throw StreamEnd();

        ContainerLength = (int)length;
        return true;
    }

    /// <summary>Steps over what is left of the current value, with everything in it.</summary>
    public void SkipValue()
    {
        // Counted, not recursive: the depth of the nesting is the sender's choice.
        var pending = SkipHead();
        while (pending > 0)
        {
            if (!Read())
                throw StreamEnd();
            pending += SkipHead() - 1;
        }
    }

    /// <summary>Skips the bytes of a string or binary; gives the number of values inside a map or array.</summary>
    long SkipHead()
    {
        if (IsMap)
            return 2L * ContainerLength;
        if (IsArray)
            return ContainerLength;
        if (IsString || IsBinary)
            position += Math.Min(ContainerLength, end - position);
        return 0;
    }

    public long ReadInteger() => IsUnsigned || IsSigned ? integer : throw WrongFormat();

    // The narrow forms keep the low bits of what was sent.
    public byte ReadU8() => (byte)ReadInteger();
    public sbyte ReadI8() => (sbyte)ReadInteger();
    public short ReadI16() => (short)ReadInteger();
    public int ReadI32() => (int)ReadInteger();

    /// <summary>The last integer read, whatever the current value is.</summary>
    public long ReadI64() => integer;

    public bool ReadBoolean() => CurrentFormat switch
    {
        Format.True => true,
        Format.False => false,
        _ => throw WrongFormat(),
    };

    /// <summary>A real number that was sent as an integer, <paramref name="q"/> of whose bits are the fraction.</summary>
    public float ReadFixed(int q)
    {
        var value = ReadInteger();
        return (IsUnsigned ? (float)(double)(ulong)value : value) / (1u << q);
    }

    /// <summary>The last real number read, whatever the current value is.</summary>
    public float ReadFloat() => (float)real;

    /// <inheritdoc cref="ReadFloat"/>
    public double ReadDouble() => real;

    /// <summary>The last integer read as seconds since 1970, in UTC.</summary>
    public DateTime ReadDatetime()
    {
        const long first = -62_135_596_800, last = 253_402_300_799;
        return integer is >= first and <= last ? DateTime.UnixEpoch.AddTicks(integer * TimeSpan.TicksPerSecond) : throw WrongFormat();
    }

    /// <summary>The current string; null for nil.</summary>
    public string? ReadString()
    {
        if (CurrentFormat == Format.Nil)
            return null;
        return IsString ? Encoding.UTF8.GetString(TakePayload()) : throw WrongFormat();
    }

    /// <summary>A copy of the current binary or string; null for nil.</summary>
    public byte[]? ReadBinary()
    {
        if (CurrentFormat == Format.Nil)
            return null;
        return IsBinary || IsString ? TakePayload().ToArray() : throw WrongFormat();
    }

    ReadOnlySpan<byte> TakePayload()
    {
        if (ContainerLength > end - position)
            throw StreamEnd();

        var payload = data.AsSpan(position, ContainerLength);
        position += ContainerLength;
        return payload;
    }

    internal FormatException WrongFormat() => new("type:" + CurrentFormat);

    static IndexOutOfRangeException StreamEnd() => new("stream end.");
}
