using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class AttendanceTests
{
    [Fact]
    public async Task The_first_login_of_a_day_brings_the_next_present_and_the_last_is_followed_by_the_first()
    {
        await using var servers = await TestServers.Start();
        var (world, now) = (new TestWorld(servers.ContentFolder), servers.Clock.Now.UtcDateTime);
        world.WriteRows(
            new MasterLoginBonus { Id = 1, StartAt = now, EndAt = now.AddDays(30) },
            new MasterLoginBonus { Id = 2, StartAt = now.AddDays(-9), EndAt = now });
        world.WriteRows([.. new[] { (11, 1), (12, 1), (21, 2) }.Select(static day => new MasterLoginBonusPresent
        {
            Id = day.Item1, LoginBonusId = day.Item2, Times = day.Item1 % 10, Presents = [ItemIds.Value(ItemSubCategory.Money, 5)],
        })]);
        await servers.Restart();
        using var client = await TestClient.Register(servers.Running);

        var presents = new List<int>();
        foreach (var hours in new[] { 0, 3, 2, 1, 24, 48 })       // from noon on; days begin at 16:00
        {
            servers.Clock.Now += TimeSpan.FromHours(hours);
            presents.Add((await client.Login()).LoginBonusData.SingleOrDefault()?.LoginBonusPresentId ?? 0);
        }

        Assert.Equal([0, 0, 11, 0, 12, 11], presents);
    }
}
