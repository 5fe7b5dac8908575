/*
 * Starts servers afresh for each test and drives them through registered clients, checking friend
 * search, following and the parental lock. Effects are often read back by a later call or a new
 * login, so the order of calls within a test matters. Where time plays a part, servers.Clock.Now
 * is moved by hand instead of waiting.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public sealed class PeopleTests
{
    [Fact]
    public async Task Players_find_each_other_and_become_friends()
    {
        await using var servers = await TestServers.Start();
        using var one = await TestClient.Register(servers.Running, "あおい");
        using var other = await TestClient.Register(servers.Running);
        var (me, friend) = ((await one.Login()).User, (await other.Login()).User);
        Assert.Equal(8, friend.OpenId.Length);
        Assert.Equal(friend.Id, (await one.Call(new FollowSearchFriendCodeApi { Param = { FollowCode = friend.OpenId } })).UserFollow!.UserId);
        Assert.Null((await one.Call(new FollowSearchFriendCodeApi { Param = { FollowCode = "" } })).UserFollow);

        // The friend must be in a room before he is followed, since the follower notice is heard
        // on this connection.
        using var field = RoomClient.Enter(await other.Login(), 10);
        Assert.False((await one.Call(new FollowFollowApi { Param = { ToUserIds = [friend.Id] } })).UserFollows.Single().IsMutual);
        Assert.Equal(me.Name, field.Hear<FollowerNotifyApiParam>((int)RoomNotice.Follower).Name);
        // The badge counts the new follower until the friend reads his follower list, so the list
        // call has to stand between the two checks: 1 before it, 0 after.
        Assert.Equal(1, await Badge());
        Assert.Contains((await other.Call(new FollowFollowerListApi())).UserFollows, follower => follower.UserId == me.Id);
        Assert.Equal(0, await Badge());
        Assert.True((await other.Call(new FollowFollowApi { Param = { ToUserIds = [me.Id] } })).UserFollows.Single().IsMutual);
        // His last Login call came before this jump, so the equality below holds only if the time
        // shown follows the clock while his room connection is open.
        servers.Clock.Now += TimeSpan.FromMinutes(3);
        Assert.Equal(servers.Clock.Now.UtcDateTime, (await one.Login()).FollowUsers.Find(followed => followed.UserId == friend.Id)!.LastLogin);      // he plays
        await one.Call(new FollowUnfollowApi { Param = { ToUserIds = [friend.Id] } });
        Assert.DoesNotContain((await one.Login()).FollowUsers, followed => followed.UserId == friend.Id);

        // Friend has to be listed even when nothing is new: the 0 is read from its entry, and a
        // missing one would fail here.
        async Task<int> Badge() =>
            (await other.Call(new OmbrPhoneGetBadgeListApi())).ActiveBadgeList.Find(static badge => badge.AppType == PhoneAppType.Friend)!.BadgeParam;
    }

    [Fact]
    public async Task A_search_shows_ten_players_and_tells_how_many_there_are()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        // Numbers 10 to 21 make twelve players, and two digits keep the order by name the same as
        // the order of registration.
        for (var number = 10; number < 22; number++)
            using (await TestClient.Register(servers.Running, $"そうた{number}")) { }
        var page = await Search(1);
        // Ten of the twelve matches fit on a page, which leaves two for the second; Count is the
        // total, not the size of this page.
        Assert.Equal((10, 12, 2, true), (page.UserFollows.Count, page.Count, page.MaxPage, page.HasNext));
        Assert.Equal(["そうた20", "そうた21"], (await Search(2)).UserFollows.Select(static user => user.Name));

        Task<FollowSearchUserNameApiResponse> Search(int page) => client.Call(new FollowSearchUserNameApi { Param = { Name = "そうた", Page = page } });
    }

    [Fact]
    public async Task Only_parents_take_their_lock_off()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        Assert.False((await client.Call(new UserSettingUpdateParentalPasswordApi { Param = { Password = "1234", ConfirmPassword = "1235" } })).Success);
        Assert.True((await client.Call(new UserSettingUpdateParentalPasswordApi { Param = { Password = "1234", ConfirmPassword = "1234" } })).Success);
        Assert.False((await client.Call(new UserSettingResetParentalPasswordApi { Param = { Password = "0000" } })).Success);
        // Once set, a password is not replaced by a further update.
        Assert.False((await client.Call(new UserSettingUpdateParentalPasswordApi { Param = { Password = "0000", ConfirmPassword = "0000" } })).Success);
        Assert.True((await client.Login()).UserSetting.ParentalFlag);
        // With 0000 above, 0001 to 0004 make five wrong passwords, after which even the right one
        // is refused until the clock has moved on an hour.
        for (var guess = 1; guess < 5; guess++)
            Assert.False(await Unlock($"000{guess}"));
        Assert.False(await Unlock("1234"));
        servers.Clock.Now += TimeSpan.FromHours(1);
        Assert.True(await Unlock("1234"));
        Assert.False((await client.Login()).UserSetting.ParentalFlag);

        async Task<bool> Unlock(string password) =>
            (await client.Call(new UserSettingResetParentalPasswordApi { Param = { Password = password } })).Success;
    }
}
