/*
 * Calls the web servers over HTTP and checks how they treat repeated, broken, unanswered and too
 * frequent calls, and which versions their replies carry. Each test starts servers of its own.
 * TestClient keeps a token and a step, and a reply moves the step on; a call repeated with the
 * same token, step and body is answered again without being carried out again. NextReplies loses
 * or replaces the reply to a path.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Net.Http;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class WebApiTests
{
    [Fact]
    public async Task A_call_whose_reply_was_lost_happens_once()
    {
        await using var servers = await TestServers.Start();
        using var client = new TestClient(servers.Running);
        await client.Call(new SchoolVersionApi());
        var step = client.Step;
        var register = new UserRegisterApi { Param = { Name = "そうた" } };

        servers.NextReplies.Lose("/user/register");
        await Assert.ThrowsAsync<HttpRequestException>(() => client.Call(register));
        Assert.Equal(1001, (await client.Call(register)).UserId);

        // The right side is read first: newest takes the present step before the client is set
        // back to the old one. The repeated reply names user 1001 again and brings the step
        // forward to newest.
        client.Token = null;
        (var newest, client.Step) = (client.Step, step);
        Assert.Equal(1001, (await client.Call(register)).UserId);
        Assert.Equal(newest, client.Step);

        // With another body, or much later, the same step is a call of its own.
        (client.Token, client.Step) = (null, step);
        Assert.Equal(1002, (await client.Call(new UserRegisterApi { Param = { Name = "つむぎ" } })).UserId);
        // Six minutes later the same name at the same step makes a new user, whereas a purchase,
        // made with a token, is still recognised after that time in the next test.
        servers.Clock.Now += TimeSpan.FromMinutes(6);
        (client.Token, client.Step) = (null, step);
        Assert.Equal(1003, (await client.Call(register)).UserId);
    }

    /// <summary>The player has looked at the error for a while, and the servers may have been killed before they could answer.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task What_was_bought_is_told_late_and_not_bought_again(bool isKilled)
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        var before = Count((await client.Login()).UserFoods);
        var buy = new ShopBuyApi { Param = { ShopItemId = TestWorld.Offer, Num = 1 } };
        servers.NextReplies.Lose("/shop/buy");
        await Assert.ThrowsAsync<HttpRequestException>(() => client.Call(buy));
        // What the file holds now, with the reply lost, is what a killed server would leave
        // behind.
        var written = File.ReadAllBytes(servers.PlayerFile);
        servers.Clock.Now += TimeSpan.FromMinutes(6);
        if (isKilled)
        {
            await servers.Stop();
            // Stopping in order may write the file again; putting the earlier bytes back makes the
            // restart begin from the moment of the kill.
            File.WriteAllBytes(servers.PlayerFile, written);
            await servers.Restart();
        }

        // Both clients take token and step before either calls, so the same purchase arrives twice
        // at nearly the same time.
        using var again = new TestClient(servers.Running) { Token = client.Token, Step = client.Step };
        using var hurried = new TestClient(servers.Running) { Token = client.Token, Step = client.Step };      // the repetition seems lost, too
        foreach (var answer in await Task.WhenAll(again.Call(buy), hurried.Call(buy)))
            Assert.Equal(before + 1, Count(answer.UserFoods));
        // The reply has moved this client's step on, so the same body is now a second purchase.
        Assert.Equal(before + 2, Count((await again.Call(buy)).UserFoods));

        static int Count(List<UserFood> foods) => foods.Sum(static stack => stack.Amount);
    }

    [Fact]
    public async Task A_list_is_as_long_as_somebody_needs_it_and_names_nothing_twice()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        var id = (await client.Login()).User.SelectCharacter.Id;
        // The limit counts the ids sent, not the characters found: 1000 copies of one id are
        // accepted and give one character, 1001 are refused.
        Assert.Single((await client.Call(new AbilityListApi { Param = { UserCharaIds = [.. Enumerable.Repeat(id, 1000)] } })).UserCharacters);
        var call = client.Call(new AbilityListApi { Param = { UserCharaIds = [.. Enumerable.Repeat(id, 1001)] } });
        Assert.Equal((StatusCode.ErrUnknown, ErrorActionType.RetryTitle), await TestClient.Refusal(call));
    }

    [Fact]
    public async Task Every_reply_tells_the_same_versions_until_the_content_changes()
    {
        await using var servers = await TestServers.Start();
        using var client = new TestClient(servers.Running);
        var call = new SchoolVersionApi();
        var version = (await client.Call(call)).Versions[0].Version;
        // Call writes the versions of the reply into the call object, which is why the same object
        // can be read again after each restart.
        Assert.Equal((TestWorld.AssetVersion, version), (call.AssetVersion, call.MasterVersion));
        Assert.True(version >= 1);

        await servers.Restart();
        using var second = new TestClient(servers.Running);
        await second.Call(call);
        Assert.Equal(version, call.MasterVersion);

        await servers.Stop();
        // The content changes while the servers are down, and the restart must notice it and raise
        // the version.
        new TestWorld(servers.ContentFolder).WriteTable("Item", new MasterItem { Id = 211000101 });
        await servers.Restart();
        using var third = new TestClient(servers.Running);
        await third.Call(call);
        Assert.True(call.MasterVersion > version);
    }

    [Fact]
    public async Task Calls_that_nobody_answers_are_named()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        var request = new HttpRequestMessage(HttpMethod.Post, servers.Running.Host + "/ajax/nobody") { Content = Form("gA==") };
        Assert.Equal((StatusCode.ErrUnknown, ErrorActionType.RetryTitle), await TestClient.Refusal(client.Send(new ShopListApi(), request)));
        Assert.Contains("No handler answers /nobody", servers.Log);
        Assert.Contains("No handler answers /nobody", Assert.Single(servers.Faults));
    }

    /// <summary>
    /// The text names the case when the assertion fails. The last one has 300,000 characters, a
    /// multiple of four, so it is well-formed Base64 and meets the limit on size instead.
    /// </summary>
    public static TheoryData<string, HttpContent> BrokenRequests => new()
    {
        { "no form", new StringContent("data") },
        { "no Base64", Form("%%%") },
        { "no message", Form("wQ==") },
        { "too large", Form(new string('A', 300_000)) },
    };

    [Theory]
    [MemberData(nameof(BrokenRequests))]
    public async Task Broken_requests_get_a_readable_refusal_and_change_nothing(string what, HttpContent content)
    {
        await using var servers = await TestServers.Start();
        using var client = new TestClient(servers.Running);
        var call = new UserRegisterApi();
        var request = new HttpRequestMessage(HttpMethod.Post, servers.Running.Host + "/ajax/user/register") { Content = content };
        Assert.True((StatusCode.ErrUnknown, ErrorActionType.RetryTitle) == await TestClient.Refusal(client.Send(call, request)), what);

        using var next = await TestClient.Register(servers.Running);
        // The first registration gets 1001, so the refused request has used up no number.
        Assert.Equal(1001, (await next.Login()).User.Id);
    }

    /// <summary>In real time: the clock of the tests stands still.</summary>
    [Fact]
    public async Task A_hundred_players_begin_at_once_and_then_one_a_second()
    {
        await using var servers = await TestServers.Start();
        using var client = new TestClient(servers.Running);
        var begin = Stopwatch.GetTimestamp();
        // Four calls go beyond the hundred, which makes about four seconds at one a second. The
        // lower bound of two leaves some room, and a slow machine can't fail the test.
        for (var number = 1; number <= 104; number++)
            await client.Call(new UserRegisterApi { Param = { Name = "ファン" } });
        Assert.InRange(Stopwatch.GetElapsedTime(begin).TotalSeconds, 2, double.MaxValue);
    }

    [Fact]
    public async Task Tests_can_replace_a_reply()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        servers.NextReplies.Refuse("/shop/list", new ErrorInfo { Id = (int)StatusCode.ErrMaintenance, Message = "!", ActionType = ErrorActionType.Title });

        Assert.Equal((StatusCode.ErrMaintenance, ErrorActionType.Title), await TestClient.Refusal(client.Call(new ShopListApi())));
        // The replacement holds for one reply: the second call reaches the shops.
        Assert.Equal([1, 2], (await client.Call(new ShopListApi())).BuyShopData.Select(shop => shop.ShopId));
    }

    static FormUrlEncodedContent Form(string data) => new([new KeyValuePair<string, string>("data", data)]);
}
