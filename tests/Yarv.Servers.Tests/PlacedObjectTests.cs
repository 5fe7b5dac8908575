/*
 * Checks that players in a field share the state of the things placed there, such as a spot, a
 * key, a door and a wall. Each test starts its own servers, lets players enter, reports a new
 * state with Use and reads with Hear what a player is told about that thing. Messages are taken in
 * turn, so a state that was heard once does not answer the next Hear. Late or returning players
 * show what is told on entering.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;

namespace Yarv.Servers.Tests;

public class PlacedObjectTests
{
    /// <summary>
    /// Numbers by which the tests pick room messages, each paired with the type it is read as:
    /// StatusGimmickApiParam for 13, GetRewardApiParam for 14.
    /// </summary>
    const int ObjectOperation = 13, RewardOperation = 14;

    [Fact]
    public async Task The_first_one_empties_a_spot_for_all_until_it_has_grown_back()
    {
        await using var servers = await TestServers.Start();
        using var first = await RoomClient.Enter(servers.Running, 10);
        using var second = await RoomClient.Enter(servers.Running, 12);

        Use(first, TestWorld.Spot, 1);
        Assert.Equal((800000101, 2), first.Hear<GetRewardApiParam>(RewardOperation).Reward.Items!.Select(item => (item.Id, item.Num)).Single());
        var emptied = Hear(second, TestWorld.Spot);
        Assert.Equal((2, servers.Clock.Now.AddSeconds(60).UtcDateTime), (emptied.State, emptied.Expires));

        // The spot is still empty, so the same request that paid the first player must bring no
        // reward. Whoever enters afterwards is told of state 2 although he missed the change.
        Use(second, TestWorld.Spot, 1);
        using var late = await RoomClient.Enter(servers.Running, 14);
        Assert.Equal(2, Hear(late, TestWorld.Spot).State);
        Assert.Empty(second.Heard<GetRewardApiParam>(RewardOperation));

        // One second past the 60 of the expiry; the spot returns to 1 without a player touching
        // it, and then pays again.
        servers.Clock.Now += TimeSpan.FromSeconds(61);
        Assert.Equal(1, Hear(late, TestWorld.Spot).State);
        Use(second, TestWorld.Spot, 1);
        Assert.Single(second.Hear<GetRewardApiParam>(RewardOperation).Reward.Items!);
    }

    [Fact]
    public async Task A_key_unlocks_its_door_which_opens_for_its_opener_too()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 10);
        Use(player, TestWorld.Key, 2);
        Assert.Equal(1, Hear(player, TestWorld.Door).State);
        Use(player, TestWorld.Door, 2);
        Assert.Equal(2, Hear(player, TestWorld.Door).State);
        // Using the key again must not put the open door back from 2 to 1. A newcomer is asked,
        // because he is told the present state on entering.
        Use(player, TestWorld.Key, 2);
        using var late = await RoomClient.Enter(servers.Running, 12);
        Assert.Equal(2, Hear(late, TestWorld.Door).State);
    }

    /// <summary>A button is pressed on the player's side, which unlocks the doors by itself.</summary>
    [Fact]
    public async Task A_button_unlocks_a_door_for_all()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        // The client reports the door itself, with no key used, and the sender hears the change as
        // well as his friend.
        Use(player, TestWorld.Door, 1);
        Assert.Equal((1, 1), (Hear(player, TestWorld.Door).State, Hear(friend, TestWorld.Door).State));
    }

    /// <summary>Each blow tells of the wall, and his line is slow.</summary>
    [Fact]
    public async Task A_wall_that_one_has_broken_does_not_stand_again_for_the_blow_of_another()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        Use(player, TestWorld.Wall, 2);
        Assert.Equal((2, 2), (Hear(player, TestWorld.Wall).State, Hear(friend, TestWorld.Wall).State));
        // This blow still reports 1 for a wall that is already at 2, so the friend is answered
        // with 2 to set him right.
        Use(friend, TestWorld.Wall, 1);
        Assert.Equal(2, Hear(friend, TestWorld.Wall).State);
        // Waiting for this answer gives a stray wall message time to arrive; without it the check
        // below could pass too early. The player's earlier message was already taken by Hear, so
        // nothing may be left.
        player.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(player.Heard<StatusGimmickApiParam>(ObjectOperation));
    }

    /// <summary>Building the field takes a while, and nobody tells him later.</summary>
    [Fact]
    public async Task Who_still_loads_the_field_hears_what_the_others_change()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        // The friend leaves and enters again but sends nothing after that, so the key is used
        // while he counts as loading.
        friend.Ask<ExitMapApiResponse>(new ExitMapApi());
        friend.Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = true } });
        Use(player, TestWorld.Key, 2);
        Assert.Equal(2, Hear(friend, TestWorld.Key).State);
    }

    [Fact]
    public async Task Who_was_away_for_a_moment_hears_of_what_is_again_as_it_was()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        Use(player, TestWorld.Spot, 1);
        Assert.Equal(2, Hear(friend, TestWorld.Spot).State);
        // Takes the message with 2 off the player's line, so that his next Hear gets the one with
        // 1.
        Assert.Equal(2, Hear(player, TestWorld.Spot).State);
        friend.Ask<ExitMapApiResponse>(new ExitMapApi());
        servers.Clock.Now += TimeSpan.FromSeconds(61);
        // Hearing this first makes sure the spot has grown back before the friend returns.
        Assert.Equal(1, Hear(player, TestWorld.Spot).State);
        friend.Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = true } });
        // The last he heard was 2, so he must be told even of a state that is back at its start,
        // or he would go on seeing the spot empty.
        Assert.Equal(1, Hear(friend, TestWorld.Spot).State);
    }

    /// <summary>
    /// Only sends and awaits no answer; what came of it is seen through Hear or Heard.
    /// </summary>
    static void Use(RoomClient player, int thing, int state) =>
        player.Send(new StatusGimmickApi { Param = { SyncId = thing, State = state } });

    /// <summary>
    /// Filters by thing, since one use can change another: a key also brings a message about its
    /// door.
    /// </summary>
    static StatusGimmickApiParam Hear(RoomClient player, int thing) =>
        player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == thing);
}
