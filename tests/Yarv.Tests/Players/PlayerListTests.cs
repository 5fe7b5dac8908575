/*
 * Checks the player lists that UserManager keeps and the nesting of events on MyUser. The follow
 * list is cut into pages, reserved places for other players lapse with game time, and events are
 * counted so that the outermost end closes them. The tests share the manager made in the field and
 * move the clock on with Frame.
 */
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class PlayerListTests : EngineTest
{
    readonly UserManager players = UserManager.CreateObject();

    /// <summary>
    /// Five follows at two a page make three pages. Page 0 is raised to 1 and page 9 lowered to 3,
    /// where only the fifth is left.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, "1 2 3 4 5")]
    [InlineData(1, 3, 1, "1 2")]
    [InlineData(3, 3, 3, "5")]
    [InlineData(9, 3, 3, "5")]
    public void Follows_come_in_pages(int page, int pages, int shown, string ids)
    {
        players.AddFollowUser([.. Enumerable.Range(1, 5).Select(static i => new UserFollow { UserId = i })]);
        var data = players.GetFollowData(page, 2);
        Assert.Equal((pages, shown, 5), (data.MaxPage, data.Page, data.SumFollowNum));
        Assert.Equal(ids, string.Join(' ', data.FollowList.Select(static f => f.UserId)));
    }

    [Fact]
    public void A_place_lapses_unless_somebody_comes_and_friends_come_first()
    {
        players.AddFollowUser([new UserFollow { UserId = 1 }]);
        players.AddReservationUsers(1);
        players.AddReservationUsers(2);
        players.AddReservationUsers(3);
        Assert.False(players.CheckReservationUsers(4));
        Assert.True(players.CheckReservationUsers(1));
        // Three asked for a place and two have one: the followed user 1, and 2, who asked before
        // 3.
        Assert.Equal((true, true, false), (players.IsCreatedUser(1), players.IsCreatedUser(2), players.IsCreatedUser(3)));

        for (var i = 0; i < 60; i++)
            Frame(0.1);
        // Asking again at about 6 seconds renews the place of 2. User 1 asked only at the start,
        // so that place has lapsed by 12 seconds.
        players.AddReservationUsers(2);
        for (var i = 0; i < 60; i++)
            Frame(0.1);
        Assert.Equal((false, true), (players.IsCreatedUser(1), players.IsCreatedUser(2)));
    }

    [Fact]
    public void Events_lie_within_each_other()
    {
        var me = players.MyUser = new SceneObject("me").Add<MyUser>();
        var before = me.OnlineStatus;
        me.StartEvent(false);
        me.StartEvent(false);
        me.EndEvent();
        Assert.True(me.IsEvent);
        me.EndEvent();
        // One end more than there were starts must change nothing, or the status would not come
        // back right.
        me.EndEvent();
        Assert.Equal(before, me.OnlineStatus);

        me.StartEvent(false);
        me.StartEvent(false);
        // A status set during an event must outlast the end of an inner one.
        me.OnlineStatus = OnlineStatus.Online;
        me.EndEvent();
        Assert.Equal(OnlineStatus.Online, me.OnlineStatus);
    }
}
