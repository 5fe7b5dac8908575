/*
 * Checks the exact bytes that the MessagePack writer makes. Hex gives a fresh writer to a callback
 * and returns what it wrote as hex, so no case affects another. The type of the argument picks the
 * overload and with it the form: 128 as a long becomes D10080, while a byte of 200 becomes CCC8.
 */
using System;
using System.Text;
using Sunderbow.MsgPack;

namespace Sunderbow.Tests.MessagePack;

public class TqMsgPackWriterTests
{
    static string Hex(Action<TqMsgPackWriter> write)
    {
        var writer = new TqMsgPackWriter();
        write(writer);
        return Convert.ToHexString(writer.WrittenSpan);
    }

    /// <summary>
    /// The cases lie on both sides of the limits: -32 still fits into one byte, -33 needs a head
    /// and one more, and 1L &lt;&lt; 31 is one too much for 32 signed bits.
    /// </summary>
    [Theory]
    [InlineData(0, "00")]
    [InlineData(127, "7F")]
    [InlineData(128, "D10080")]      // never an unsigned form
    [InlineData(-1, "FF")]
    [InlineData(-32, "E0")]
    [InlineData(-33, "D0DF")]
    [InlineData(-128, "D080")]
    [InlineData(-129, "D1FF7F")]
    [InlineData(32767, "D17FFF")]
    [InlineData(32768, "D200008000")]
    [InlineData(1L << 31, "D30000000080000000")]
    public void Integers_take_their_shortest_signed_form(long value, string bytes) => Assert.Equal(bytes, Hex(w => w.Write(value)));

    [Theory]
    [InlineData(5, "05")]
    [InlineData(200, "CCC8")]
    public void Bytes_alone_have_an_unsigned_form(byte value, string bytes) => Assert.Equal(bytes, Hex(w => w.Write(value)));

    /// <summary>
    /// The number is multiplied by 16 and rounded: 0.09375 makes 1.5 and 0.15625 makes 2.5, and
    /// both become 2. NaN turns into 0, and what exceeds an int stops at its largest value.
    /// </summary>
    [Theory]
    [InlineData(1.5f, "18")]
    [InlineData(0.03125f, "00")]
    [InlineData(0.09375f, "02")]
    [InlineData(0.15625f, "02")]
    [InlineData(-0.09375f, "FE")]
    [InlineData(-0.15625f, "FE")]
    [InlineData(float.NaN, "00")]
    [InlineData(1e30f, "D27FFFFFFF")]
    public void Fixed_point_numbers_round_halves_to_even(float value, string bytes) =>
        Assert.Equal(bytes, Hex(w => w.WriteFixed(value, 4)));

    [Theory]
    [InlineData(0, "A0")]
    [InlineData(31, "BF")]
    [InlineData(32, "D920")]
    [InlineData(256, "DA0100")]
    [InlineData(65536, "DB00010000")]
    public void Texts_stand_behind_their_length_in_bytes(int length, string head)
    {
        Assert.Equal(head + Convert.ToHexString(Encoding.UTF8.GetBytes(new string('a', length))), Hex(w => w.Write(new string('a', length))));

        // The same length in characters of two bytes, and one of a single byte.
        var wide = new string('é', length / 2) + new string('a', length % 2);
        // For a length of 32 these are 16 characters in 32 bytes; a head chosen by characters
        // would be B0 instead of D920.
        Assert.Equal(head + Convert.ToHexString(Encoding.UTF8.GetBytes(wide)), Hex(w => w.Write(wide)));
    }

    /// <summary>
    /// Arrays and maps have no form with a one-byte size, so 16 goes straight to two bytes.
    /// </summary>
    [Theory]
    [InlineData(15, "9F", "8F")]
    [InlineData(16, "DC0010", "DE0010")]
    [InlineData(65536, "DD00010000", "DF00010000")]
    public void Containers_announce_their_size(int size, string array, string map)
    {
        Assert.Equal(array, Hex(w => w.WriteArraySize(size)));
        Assert.Equal(map, Hex(w => w.WriteMapSize(size)));
    }

    [Fact]
    public void Other_values_keep_the_width_of_their_type()
    {
        Assert.Equal("C0", Hex(w => w.WriteNil()));
        Assert.Equal("C3", Hex(w => w.Write(true)));
        Assert.Equal("CA3F800000", Hex(w => w.Write(1f)));
        Assert.Equal("CB3FF0000000000000", Hex(w => w.Write(1d)));
        Assert.Equal("C400", Hex(w => w.Write(Array.Empty<byte>())));
        // Only the head is compared: two digits for the form and four for the length.
        Assert.Equal("C50100", Hex(w => w.Write(new byte[256]))[..6]);
    }

    /// <summary>
    /// The fraction is dropped. Parse returns local time for texts with an offset, so the writer
    /// has to turn it into UTC for these bytes to come out in any time zone.
    /// </summary>
    [Theory]
    [InlineData("1970-01-01T00:00:01.9Z", "01")]
    [InlineData("1969-12-31T23:59:59Z", "FF")]
    [InlineData("2020-01-01T00:00:00Z", "D25E0BE100")]
    [InlineData("2020-01-01T01:00:00+01:00", "D25E0BE100")]
    public void Dates_are_whole_seconds_since_1970(string date, string bytes) =>
        Assert.Equal(bytes, Hex(w => w.Write(DateTime.Parse(date))));
}
