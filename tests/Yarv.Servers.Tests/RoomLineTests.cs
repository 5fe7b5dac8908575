/*
 * Checks what players hear of each other when packets get lost or a connection is replaced. The
 * first test puts a relay between clients and rooms. The other two differ only in how the player
 * returns: with the login he already had, he stays the same player, while a new login makes his
 * former self leave first.
 */
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;

namespace Yarv.Servers.Tests;

/// <summary>Players whose lines lose, delay and end.</summary>
public class RoomLineTests
{
    const int StatusOperation = 22, Attack = 23, Leave = 42;

    [Fact]
    public async Task All_attacks_arrive_once_and_in_order_over_a_line_that_loses_and_delays()
    {
        using var line = new Relay { Delay = (20, 60) };
        await using var servers = await TestServers.Start(line);
        using var first = await RoomClient.Enter(servers.Running, 10);
        using var second = await RoomClient.Enter(servers.Running, 12);
        using var third = await RoomClient.Enter(servers.Running, 14);
        RoomClient[] players = [first, second, third];
        // Loss begins only after all three have entered, so it bears on the attacks and not on
        // entering.
        line.Loss = 0.1;

        var attacks = Enumerable.Range(1, 30).ToList();
        foreach (var number in attacks)
            foreach (var player in players)
                player.Send(new AttackPcApi { Param = { AttackCount = number, Pos = [12, 5] } });
        // Three players each hear 30 attacks from two others, 180 in all. The sequences are
        // compared whole, so a lost, doubled or swapped number fails.
        foreach (var player in players)
            foreach (var other in players.Where(other => other != player))
                Assert.Equal(attacks, attacks.Select(_ => player.Hear<AttackPcApiParam>(Attack, message => message.UserId == other.UserId).AttackCount));
        // What was heard above is used up. A late duplicate, or a player's own attack sent back to
        // him, would still be here.
        Assert.All(players, player => Assert.Empty(player.Heard<AttackPcApiParam>(Attack)));
    }

    [Fact]
    public async Task Who_comes_back_while_his_old_connection_stands_is_still_the_same_player()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        var login = await web.Login();
        // This login serves again for the second connection, while this client stays undisposed
        // until the test ends.
        using var lost = RoomClient.Enter(login, 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        friend.Hear<StatusPcApiParam>(StatusOperation);

        using var back = RoomClient.Enter(login, 13);
        friend.Hear<StatusPcApiParam>(StatusOperation, message => message.Pos[0] == 13);
        Assert.Equal(12, back.Hear<StatusPcApiParam>(StatusOperation).Pos[0]);
        Assert.Empty(friend.Heard<LeaveNotifyApiParam>(Leave));
    }

    [Fact]
    public async Task Who_starts_anew_first_leaves_for_the_others()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        using var killed = RoomClient.Enter(await web.Login(), 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        friend.Hear<StatusPcApiParam>(StatusOperation);

        // A second login, unlike the test above, so the friend must hear a leave under the same
        // user id before the player counts as new.
        using var back = RoomClient.Enter(await web.Login(), 13);
        friend.Hear<LeaveNotifyApiParam>(Leave, message => message.UserId == back.UserId);
        friend.Hear<StatusPcApiParam>(StatusOperation, message => message.Pos[0] == 13);
    }
}
