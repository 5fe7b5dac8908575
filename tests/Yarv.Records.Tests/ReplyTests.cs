/*
 * Checks how a call writes its parameters and reads a reply, with the login call as the example.
 * The tests write replies token by token, or give them as raw bytes, and DeserializeResponse reads
 * them. A reply is a map with text keys: the answer is under data, a refusal under error, and what
 * stands beside them goes to the call itself.
 */
using System;
using Sunderbow.MsgPack;
using Yarv.Network.Http.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.Records.Tests;

public class ReplyTests
{
    /// <summary>
    /// Returns the call along with the response, since the versions and update flags of a reply end
    /// up on the call.
    /// </summary>
    static (SchoolLoginApi Call, SchoolLoginApiResponse Response) Read(Action<TqMsgPackWriter> write)
    {
        var writer = new TqMsgPackWriter();
        write(writer);
        var call = new SchoolLoginApi();
        return (call, call.DeserializeResponse(new TqMsgPackReader(writer.ToArray())));
    }

    [Fact]
    public void A_call_packs_its_parameters()
    {
        var call = new SchoolLoginApi { Param = { PlayTimeSeconds = 3600 } };

        Assert.Equal("/school/login", call.GetEndPoint());
        // 81 opens a map with one entry, 01 is its key, and D1 announces a 16-bit number: 0E10 is
        // 3600.
        Assert.Equal("8101D10E10", Convert.ToHexString(call.GetParamBytes()));
        Assert.Equal("{\"play_time_seconds\":3600}", call.Param.ToFormatString(false, 0));
    }

    [Fact]
    public void A_reply_tells_versions_beside_the_answer()
    {
        var (call, _) = Read(w =>
        {
            // The size must match the pairs written below. The key "new" is unknown to the call
            // and has to be skipped together with its value, and a nil error counts as none. Of
            // the two flags only 1 is read as true: force is 2 and stays false.
            w.WriteMapSize(7);
            w.Write("new");
            w.Write("ignored");
            w.Write("tv");
            w.Write(12);
            w.Write("av");
            w.Write("a3");
            w.Write("force");
            w.Write(2);
            w.Write("recommend");
            w.Write(1);
            w.Write("error");
            w.WriteNil();
            w.Write("data");
            new SchoolLoginApiResponse().Pack(w);
        });

        Assert.Equal((12, "a3", false, true), (call.MasterVersion, call.AssetVersion, call.AppForceUpdate, call.AppRecommendUpdate));
        // Even a reply without a single byte gives a response object, not null.
        Assert.NotNull(Read(_ => { }).Response);
    }

    [Fact]
    public void A_refusal_is_raised_with_what_the_server_says()
    {
        // An error that isn't nil turns the whole reply into an exception, which carries the
        // server's text and id and the call's end point.
        var error = Assert.Throws<ServerErrorException>(() => Read(w =>
        {
            w.WriteMapSize(1);
            w.Write("error");
            new ErrorInfo { Id = 100001001, Message = "メンテナンス中" }.Pack(w);
        }));

        Assert.Equal(("メンテナンス中", "/school/login", 100001001), (error.Message, error.EndPoint, error.ErrorInfo.Id));
    }

    /// <summary>
    /// In their order: the key "tv" without a value, an unknown key "x" without a value, a number
    /// where a text key belongs, and a map that ends before its first key.
    /// </summary>
    [Theory]
    [InlineData("81A2 7476", "Invalid format.")]
    [InlineData("81A1 78", "read unknown: x")]
    [InlineData("8101 01", "type:PositiveInt")]
    [InlineData("81", "read map")]
    public void A_damaged_reply_is_no_answer(string bytes, string message)
    {
        // The spaces are only there for the reader; FromHexString doesn't accept them.
        var reader = new TqMsgPackReader(Convert.FromHexString(bytes.Replace(" ", "")));
        Assert.Equal(message, Assert.Throws<FormatException>(() => new SchoolLoginApi().DeserializeResponse(reader)).Message);
    }

    /// <summary>Servers leave out what is empty, and send empty maps as arrays. Some lists only come when they have changed.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Texts_and_lists_that_an_answer_leaves_out_are_empty(bool hasAnswer)
    {
        // Without an answer the map is empty and has no data at all; with one, data is an empty
        // array in place of a map. Both must give the same defaults.
        var (_, login) = Read(w =>
        {
            w.WriteMapSize(hasAnswer ? 1 : 0);
            if (!hasAnswer)
                return;
            w.Write("data");
            w.WriteArraySize(0);
        });

        Assert.Equal("", login.UserIdHash);
        Assert.Empty(login.UserUnlockPlayerCharacters);
        // These three lists stay null when they are left out, so a caller must be ready for that,
        // unlike with the characters above.
        Assert.Null(login.MasterDungeonGroupSchedules);
        Assert.Null(login.ProvinceSchedules);
        Assert.Null(login.MasterLoginBonuses);
    }
}
