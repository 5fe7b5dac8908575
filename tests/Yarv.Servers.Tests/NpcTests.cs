/*
 * Asks the servers over the web calls who has something to say, and then talks to them, to show
 * that the lines are counted for each player separately.
 */
using System.Linq;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class NpcTests
{
    [Fact]
    public async Task Everybody_who_is_there_has_his_lines_for_each_player_alone()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        using var other = await TestClient.Register(servers.Running);
        var present = await client.Call(new NpcGetPopupListApi { Param = { NpcIds = [1, 2, 3], BoardIds = [7] } });
        Assert.Equal([(1, PopupState.Talk), (2, PopupState.None), (3, PopupState.None)], present.NpcPopups.Select(popup => (popup.NpcId, popup.PopupState)));
        Assert.Equal([7], present.BoardPopups.Select(board => board.BoardId));

        // The calls run from left to right: the client's second question brings "two", the other
        // player still begins with "one", and person 2 has no line.
        Assert.Equal(("one", "two", "one", null), (await Ask(client, 1), await Ask(client, 1), await Ask(other, 1), await Ask(client, 2)));
        // After the last line the first comes again.
        Assert.Equal("one", await Ask(client, 1));
    }

    static async Task<string?> Ask(TestClient client, int npcId) => (await client.Call(new NpcTalkApi { Param = { NpcId = npcId } })).Message;
}
