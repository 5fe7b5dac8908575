/*
 * Checks that a newcomer first gets a sky of his own and then, after his first day, the shared
 * one, moving the clock and reading the room's notices.
 */
using System;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class FirstDayTests
{
    const int SharedSky = -1;

    [Fact]
    public async Task A_newcomer_shares_the_sky_of_the_others_when_it_is_day_there()
    {
        await using var servers = await TestServers.Start();
        servers.Clock.Now += TimeSpan.FromMinutes(10);
        using var player = await RoomClient.Enter(servers.Running, 10);
        Assert.Equal((int)Timezone.Morning, NextSky(player));
        servers.Clock.Now += TimeSpan.FromMinutes(16);      // evening for the others
        Assert.Equal((int)Timezone.Day, NextSky(player));
        // After 38 minutes in all, -1 replaces the time of day.
        servers.Clock.Now += TimeSpan.FromMinutes(12);
        Assert.Equal(SharedSky, NextSky(player));
    }

    static int NextSky(RoomClient player) =>
        player.Hear<EnvironmentNotifyApiParam>((int)RoomNotice.Environment, static told => told.ZoneId == 101).TimezoneId;
}
