/*
 * Checks how a model is packed as a MessagePack map from key numbers to values, read back and
 * printed as text. Hex packs a model, and Read hands a fresh reader to Create. Create takes the
 * map's head by itself, while Unpack, which fills an existing model, needs the reader's Read
 * called first. SampleModel carries the cases, with SampleItem and SampleKind as its nested model
 * and enumeration.
 */
using System;
using System.Collections;
using System.Linq;
using Sunderbow.MsgPack;

namespace Sunderbow.Tests.Models;

public class ModelTests
{
    static string Hex(SampleModel model) => Convert.ToHexString(model.Pack());

    static SampleModel Read(string bytes)
    {
        var reader = new TqMsgPackReader(Convert.FromHexString(bytes));
        return SampleModel.Create(reader);
    }

    /// <summary>
    /// Null and default values are left out, but empty texts and lists are written, and so are
    /// zeros and nils inside a list. Direction goes out as 00 because 0.03125 isn't zero before it
    /// is rounded, and the Unix epoch goes out because it isn't DateTime's default.
    /// </summary>
    [Fact]
    public void Only_fields_that_hold_something_are_written()
    {
        Assert.Equal("80", Hex(new()));
        Assert.Equal("8101D100C8", Hex(new() { Id = 200 }));
        Assert.Equal("8104CCC8", Hex(new() { Rarity = 200 }));
        Assert.Equal("820BA00C C400".Replace(" ", ""), Hex(new() { Name = "", Ticket = [] }));
        Assert.Equal("811690", Hex(new() { Items = [] }));
        Assert.Equal("8115920007", Hex(new() { Counts = [0, 7] }));
        Assert.Equal("8116 92 C0 8101 05".Replace(" ", ""), Hex(new() { Items = [null, new() { Id = 5 }] }));
        Assert.Equal("810900", Hex(new() { Direction = 0.03125f }));
        Assert.Equal("81 0D 00".Replace(" ", ""), Hex(new() { ExpireAt = DateTime.UnixEpoch }));
    }

    /// <summary>
    /// Items comes before Counts since SampleModel declares it first; neither the keys, 22 and 21,
    /// nor the order of assignment matters.
    /// </summary>
    [Fact]
    public void Fields_are_written_in_their_declared_order() =>
        Assert.Equal("83 01 01 16 90 15 90".Replace(" ", ""), Hex(new() { Counts = [], Items = [], Id = 1 }));

    [Theory]
    [InlineData("1000000001", "010206")]
    [InlineData("11111111", "FF00")]
    [InlineData("", "00")]
    public void Bits_travel_as_bytes_and_the_number_of_unused_ones(string bits, string bytes)
    {
        // Bit 0 is the lowest bit of the first byte: of ten bits, the first and the last make 01
        // and 02, and 06 says that six of the sixteen are unused.
        var flags = new BitArray(bits.Select(bit => bit == '1').ToArray());
        var packed = new SampleModel { Flags = flags }.Pack();

        Assert.Equal($"810EC40{bytes.Length / 2}{bytes}", Convert.ToHexString(packed));
        Assert.Equal(flags.Cast<bool>(), Read(Convert.ToHexString(packed)).Flags!.Cast<bool>());
    }

    [Fact]
    public void A_map_of_more_than_fifteen_fields_is_written_with_any_number_of_them()
    {
        // Fills the 21 fields that have a key, more than the 15 that a one-byte map head can
        // announce, hence DE0015. Direction and Position hold multiples of a sixteenth, since
        // other numbers come back changed: 0.1 as 0.125.
        var full = new SampleModel
        {
            Id = 1, UserId = 1L << 40, Level = -300, Rarity = 255, Offset = -100, IsNew = true, Speed = 0.1f, ServerTime = 0.1, Direction = 1.5f,
            Kind = (SampleKind)999, Name = "ä", Ticket = [1], ExpireAt = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc), Flags = new(3, true),
            Item = new() { Name = "sword" }, Items = [null, new()], Counts = [-1, 100_000], Position = [1.5f, -2], Kinds = [SampleKind.Hidden],
            Words = ["a", ""], PtCookie = "secret",
        };
        var copy = Read(Hex(full));

        Assert.Equal("DE0015", Hex(full)[..6]);
        Assert.Equal(full.ToFormatString(false, 0), copy.ToFormatString(false, 0));
        // The text masks this field, so comparing the texts says nothing about it.
        Assert.Equal("secret", copy.PtCookie);
    }

    [Fact]
    public void Unknown_keys_are_skipped_and_a_later_value_wins()
    {
        // The value of the unknown key 0x63 is a map that has a key 1 itself; unless it is skipped
        // whole, that key would be taken for Id.
        var model = Read("84 01 01 63 81 01 92 01 A1 61 0B A1 62 01 02".Replace(" ", ""));

        Assert.Equal(2, model.Id);
        Assert.Equal("b", model.Name);
    }

    [Fact]
    public void Nil_leaves_a_field_without_a_value()
    {
        // Seven keys carry nil. UserId, Speed, ServerTime, ExpireAt and Items keep what they had,
        // while Name becomes null.
        var reader = new TqMsgPackReader(Convert.FromHexString("8716C00DC002C007C008C00BC00FC0"));
        var model = new SampleModel { UserId = 7, Speed = 1, ServerTime = 2, Name = "a", Items = [], ExpireAt = DateTime.UnixEpoch };
        reader.Read();
        model.Unpack(reader);

        Assert.Equal((7L, 1f, 2d, null, DateTime.UnixEpoch), (model.UserId, model.Speed, model.ServerTime, model.Name, model.ExpireAt));
        Assert.NotNull(model.Items);
        Assert.Null(Read("C0"));
        Assert.Null(Read("8116C0").Items);
        Assert.Null(Read("811692C080").Items![0]);
    }

    /// <summary>
    /// A message with "read" means that the data ended where that part was due; one with "type"
    /// names the format that was found. Flags need at least the byte that counts unused bits, so
    /// C400 fails, and so do 9 unused bits in a single byte of data. Nil is refused for Id, though
    /// UserId lets it pass.
    /// </summary>
    [Theory]
    [InlineData("", "read map size")]
    [InlineData("82 01 01", "read map")]
    [InlineData("81 0B", "read value: name")]
    [InlineData("81 0A", "read enum: kind")]
    [InlineData("81 16", "read array: items")]
    [InlineData("81 0E", "read array: flags")]
    [InlineData("81 16 91", "read map size")]
    [InlineData("81 15 92 01", "read value: counts")]
    [InlineData("81 18 91", "read enum: kinds")]
    [InlineData("81 1A", "read value: ptCookie")]
    [InlineData("81 63", "read unknown: 99")]
    [InlineData("81 A1 31", "type:FixString")]
    [InlineData("81 01 C0", "type:Nil")]
    [InlineData("81 09 CA 00 00 00 00", "type:Float32")]      // sixteenths are whole numbers
    [InlineData("81 02 A1 61", "type:FixString")]
    [InlineData("81 07 01", "type:PositiveInt")]
    [InlineData("81 0D CB 00 00 00 00 00 00 00 00", "type:Float64")]
    [InlineData("81 0D D3 7F FF FF FF FF FF FF FF", "type:SignedInt64")]      // no such date
    [InlineData("81 16 81 01 01", "type:FixMap")]
    [InlineData("81 0F 05", "type:PositiveInt")]
    [InlineData("81 0E C4 00", "type:Binary8")]
    [InlineData("81 0E C4 02 00 09", "type:Binary8")]
    public void A_damaged_message_says_what_is_wrong(string bytes, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => Read(bytes.Replace(" ", ""))).Message);

    [Fact]
    public void An_announced_size_alone_takes_no_memory()
    {
        // Counts announces 2147483647 numbers, about 8 GB if the list were sized by that. The
        // counter covers this thread alone, and the limit leaves room for the exception.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Throws<FormatException>(() => Read("8115DD7FFFFFFF"));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);
    }

    [Fact]
    public void The_text_shows_every_field_but_no_secret()
    {
        var model = new SampleModel { Speed = 1.5f, Kind = SampleKind.Sword, Ticket = [1], Counts = [3, 5], Items = [null], PtCookie = "secret", Links = [new()] };

        // The line breaks only help the eye and are taken out. A null Name prints as an empty
        // text, while the other null references print as null.
        Assert.Equal(
            """
            {"id":0,"user_id":0,"level":0,"rarity":0,"offset":0,"is_new":False,"speed":1.5,"server_time":0,"direction":0,"kind":Sword,
            "name":"","ticket":bytes,"expire_at":"01/01/0001 00:00:00","flags":null,"item":null,"items":[null],"counts":[3,5],
            "position":null,"kinds":null,"words":null,"ptCookie":"****","links":[{"id":0,"name":""}]}
            """.ReplaceLineEndings(""),
            model.ToFormatString(false, 0));
    }

    [Fact]
    public void The_indented_text_has_a_field_a_line()
    {
        Assert.Equal("\t{\n\t\t\"id\":7,\n\t\t\"name\":\"a\"\n\t}", new SampleItem { Id = 7, Name = "a" }.ToFormatString(true, 1));

        var lists = new SampleModel { Items = [new(), null], Counts = [3, 5], Item = new() }.ToFormatString(true, 0);
        // A model writes its own indent, so a tab stands between the field's name and the brace.
        Assert.Contains("\n\t\"item\":\t{\n\t\t\"id\":0,\n\t\t\"name\":\"\"\n\t},\n", lists);
        Assert.Contains("\n\t\"items\":[\n\t\t{\n\t\t\t\"id\":0,\n\t\t\t\"name\":\"\"\n\t\t},\nnull\n\n\t],\n", lists);
        Assert.Contains("\n\t\"counts\":[\n\t\t3,5\n\t],\n", lists);
    }

    [Fact]
    public void An_enumeration_has_its_helper()
    {
        // The values come in declared order, not by number, and an undefined number passes through
        // unchanged.
        Assert.Equal([SampleKind.None, SampleKind.Sword, SampleKind.Hidden], SampleKindUtils.Values);
        Assert.Equal((SampleKind)999, SampleKindUtils.FromId(999));
    }
}
