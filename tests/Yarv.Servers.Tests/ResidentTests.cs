/*
 * Puts one scripted resident into the content of real servers and follows him through a room
 * client. His rows are written between the first start and a restart, so the restarted servers
 * find them. The test clock then carries him along his tour, and a crowd of further clients makes
 * him leave.
 */
using System;
using System.Collections.Generic;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;

namespace Yarv.Servers.Tests;

public class ResidentTests
{
    const int StatusOperation = 22, LeaveOperation = 42, ChatOperation = 43;
    const int Resident = 1;

    [Fact]
    public async Task A_resident_walks_about_greets_and_makes_room_for_a_crowd()
    {
        await using var servers = await TestServers.Start();
        var world = new TestWorld(servers.ContentFolder);
        world.WriteRows(new WorldResident
        {
            UserId = Resident, Name = "のりまき", AppealComment = "", Characters = [new() { PlayerCharaId = 2 }],
        });
        // Two steps: x = 12 at second 0, and x = 14 at second 5 together with the greeting "2".
        world.WriteRows(new WorldTour
        {
            UserId = Resident, ZoneId = 101, Duration = 10, Steps = [At(0, 12), At(5, 14, "2")],
        });
        await servers.Restart();

        using var player = await RoomClient.Enter(servers.Running, 10);
        Assert.Equal(12, Seen(player).Pos[0]);
        var described = player.Ask<InfoPcApiResponse>(new InfoPcApi { Param = { UserId = Resident } });
        Assert.Equal(("のりまき", 2000100), (described.UserName, described.BaseCharaId));

        // Six seconds pass the step at second 5, so both the new place and the greeting are due.
        servers.Clock.Now += TimeSpan.FromSeconds(6);
        Assert.Equal(14, Seen(player, x => x > 12).Pos[0]);
        Assert.Equal("2", player.Hear<ChatNotifyApiParam>(ChatOperation).Text);

        List<RoomClient> crowd = [];
        // With the first client these make eight players.
        for (var i = 0; i < 7; i++)
            crowd.Add(await RoomClient.Enter(servers.Running, 10));
        player.Hear<LeaveNotifyApiParam>(LeaveOperation, notice => notice.UserId == Resident);
        crowd.ForEach(one => one.Dispose());
    }

    /// <summary>
    /// Without a condition any status of the resident will do; x &gt; 12 skips those from before
    /// his step.
    /// </summary>
    static StatusPcApiParam Seen(RoomClient player, Func<float, bool>? where = null) => player.Hear<StatusPcApiParam>(
        StatusOperation, status => status.UserId == Resident && (where is null || where(status.Pos[0])));

    static WorldTourStep At(float time, float x, string? greeting = null) => new()
    {
        Time = time,
        Status = new() { Pos = [x, 5], Velocity = [0, 0], Enchants = [], View = [0, 0, 0, 0] },
        Chat = greeting is null ? null : new() { Command = CommandType.Emotion, Text = greeting },
    };
}
