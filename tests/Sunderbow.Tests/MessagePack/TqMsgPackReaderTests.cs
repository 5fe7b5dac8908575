/*
 * Checks the MessagePack reader on hand-written bytes, mostly given in hex. Reading takes two
 * steps: Read moves to the next value and finds its format, then a typed method such as ReadI32
 * takes the value out or throws if the format doesn't fit. First does the opening Read, so tests
 * that expect Read itself to fail start from Reader instead.
 */
using System;
using System.Linq;
using Sunderbow.MsgPack;

namespace Sunderbow.Tests.MessagePack;

public class TqMsgPackReaderTests
{
    static TqMsgPackReader Reader(string bytes) => new(Convert.FromHexString(bytes));

    static TqMsgPackReader First(string bytes)
    {
        var reader = Reader(bytes);
        Assert.True(reader.Read());
        return reader;
    }

    [Theory]
    [InlineData("7F", 127)]
    [InlineData("E0", -32)]
    [InlineData("CCC8", 200)]
    [InlineData("CDFFFF", 65535)]
    [InlineData("CEFFFFFFFF", 4294967295)]
    [InlineData("CFFFFFFFFFFFFFFFFF", -1)]
    [InlineData("D080", -128)]
    [InlineData("D1012C", 300)]
    [InlineData("D280000000", int.MinValue)]
    [InlineData("D38000000000000000", long.MinValue)]
    public void Integers_of_every_form_are_read(string bytes, long value)
    {
        var reader = First(bytes);

        // The typed methods don't move on, so one value can be taken four times. Narrow types keep
        // the low bits, as the casts do: 300 is 0x012C, and ReadU8 gives 0x2C, which is 44.
        Assert.Equal(value, reader.ReadInteger());
        Assert.Equal(value, reader.ReadI64());
        Assert.Equal((int)value, reader.ReadI32());
        Assert.Equal((byte)value, reader.ReadU8());
        Assert.False(reader.Read());
    }

    [Fact]
    public void Real_numbers_are_read_in_either_width()
    {
        Assert.Equal(1.5, First("CA3FC00000").ReadDouble());
        Assert.Equal(1.5f, First("CB3FF8000000000000").ReadFloat());
        // Four fraction bits mean sixteenths: 0x18 is 24, and 24 / 16 is 1.5.
        Assert.Equal(1.5f, First("18").ReadFixed(4));
        Assert.Equal(-0.5f, First("F8").ReadFixed(4));
    }

    [Fact]
    public void Texts_and_binaries_are_copied_out_and_nil_is_none()
    {
        Assert.Equal("né", First("A36EC3A9").ReadString());
        // A byte that isn't valid UTF-8 becomes the replacement character instead of an error.
        Assert.Equal("a\uFFFD", First("A261FF").ReadString());
        Assert.Null(First("C0").ReadString());
        Assert.Equal([1, 2], First("C4020102").ReadBinary());
        Assert.Equal("n"u8.ToArray(), First("A16E").ReadBinary());
        Assert.Null(First("C0").ReadBinary());
        Assert.Equal(DateTime.UnixEpoch, First("00").ReadDatetime());
    }

    [Theory]
    [InlineData("C1", "NeverUsed")]
    [InlineData("D6", "FixExt4")]
    [InlineData("C7", "Extra8")]
    public void Extensions_are_not_supported(string bytes, string format) =>
        Assert.Equal("FormatType:" + format, Assert.Throws<NotSupportedException>(() => Reader(bytes).Read()).Message);

    [Fact]
    public void Values_of_another_kind_are_named()
    {
        (string Bytes, Action<TqMsgPackReader> Read, string Format)[] cases =
        [
            ("01", r => r.ReadBoolean(), "PositiveInt"),
            ("C0", r => r.ReadI32(), "Nil"),
            ("A0", r => r.ReadI32(), "FixString"),
            ("CA00000000", r => r.ReadFixed(4), "Float32"),
            ("C400", r => r.ReadString(), "Binary8"),
            ("90", r => r.ReadBinary(), "FixArray"),
        ];

        foreach (var (bytes, read, format) in cases)
            Assert.Equal("type:" + format, Assert.Throws<FormatException>(() => read(First(bytes))).Message);
    }

    [Fact]
    public void Data_that_ends_early_is_never_read_beyond()
    {
        var empty = Reader("");
        Assert.False(empty.Read());

        // CE announces four bytes and only two follow: Read answers false, yet the format is
        // already set.
        var number = Reader("CE0102");
        Assert.False(number.Read());
        Assert.Equal(Format.UnsignedInt32, number.CurrentFormat);

        // The head is complete, so Read succeeds and the seven missing bytes show only in
        // ReadString. The next length, 4294967295, doesn't fit an int and fails in Read itself.
        Assert.Equal("stream end.", Assert.Throws<IndexOutOfRangeException>(() => First("D90A616263").ReadString()).Message);
        Assert.Throws<IndexOutOfRangeException>(() => Reader("DBFFFFFFFF").Read());

        // The array goes on, the part that belongs to the reader doesn't.
        var part = new TqMsgPackReader([0x01, 0x02, 0x03], 1, 2);
        // The two numbers are a start and an end, not a count: from 1 up to but without 2 leaves
        // only the byte 02.
        Assert.True(part.Read());
        Assert.Equal(2, part.ReadI32());
        Assert.False(part.Read());
    }

    [Fact]
    public void Skipping_takes_everything_inside_along()
    {
        // A map of two pairs, with an array and another map as values; the 07 behind it must come
        // next.
        var reader = First("8201930102A26162028103C007");
        reader.SkipValue();

        Assert.True(reader.Read());
        Assert.Equal(7, reader.ReadI32());
    }

    [Fact]
    public void Skipping_stands_any_depth_and_any_announced_size()
    {
        // If each level took a nested call, a million arrays would overflow the stack, which can't
        // be caught and would end the whole test run.
        var deep = Enumerable.Repeat((byte)0x91, 1_000_000).Append((byte)0x01).ToArray();
        var reader = new TqMsgPackReader(deep);
        reader.Read();
        reader.SkipValue();
        Assert.False(reader.Read());

        // 2147483647 pairs are twice as many values, more than an int can count.
        Assert.Throws<IndexOutOfRangeException>(() => First("DF7FFFFFFF01").SkipValue());
    }
}
