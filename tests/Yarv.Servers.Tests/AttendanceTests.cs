/*
 * What a login tells or brings is checked against a clock that the tests move by hours or days.
 * Rows are written into the servers' content folder and followed by a restart, so that the servers
 * run with them before the logins that depend on them. Several of these things are told once, so
 * the order and number of logins matter: one more could use up what the next is expected to show.
 */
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
        // Bonus 2 ends at this very moment and must not bring its present 21. Bonus 1 has the
        // presents 11 and 12, whose last digit is their place in the row.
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
        // Noon and 15:00 still belong to the day of registration and bring nothing. 17:00 is a new
        // day and brings 11, 18:00 is the same day, and the next day brings 12. Two days later 11
        // follows, as the missed day isn't counted.
        foreach (var hours in new[] { 0, 3, 2, 1, 24, 48 })       // from noon on; days begin at 16:00
        {
            servers.Clock.Now += TimeSpan.FromHours(hours);
            presents.Add((await client.Login()).LoginBonusData.SingleOrDefault()?.LoginBonusPresentId ?? 0);
        }

        Assert.Equal([0, 0, 11, 0, 12, 11], presents);
    }

    [Fact]
    public async Task Each_week_has_its_lots_and_whoever_was_here_in_the_last_one_has_won()
    {
        await using var servers = await TestServers.Start();
        new TestWorld(servers.ContentFolder).WriteRows(new WorldLottery { Rank = 3, Weight = 1, Prizes = [ItemIds.Value(ItemSubCategory.Money, 5)] });
        await servers.Restart();
        using var client = await TestClient.Register(servers.Running);

        var seen = new List<(bool HasChance, int? Rank)>();
        // The second and the last stop follow a week in which the player was here, and win rank 3.
        // The third is in the same week as the second and brings nothing new. The fourth has a
        // skipped week behind it, so there is a chance again but no prize.
        foreach (var days in new[] { 1, 6, 1, 14, 7 })        // from a Wednesday on
        {
            servers.Clock.Now += TimeSpan.FromDays(days);
            var login = await client.Login();
            seen.Add((login.LotteryEntryInfo?.VoteEndAt > login.Now, login.ReceivedLotteryReward?.Rank));
        }

        Assert.Equal([(false, null), (true, 3), (false, null), (true, null), (true, 3)], seen);
        Assert.Equal(2, (await client.Call(new PresentListApi())).UserPresents.Count);
    }

    [Fact]
    public async Task Whoever_comes_back_after_the_begin_of_an_event_reads_of_it_once()
    {
        await using var servers = await TestServers.Start();
        var world = new TestWorld(servers.ContentFolder);
        world.WriteRows(new ProvinceSchedule { ProvinceId = TestWorld.EventProvince });       // begins anew each month
        world.WriteRows(new WorldGacha { MedalGacha = new() { Id = 7, EndAt = DateTime.MaxValue, GachaButtonList = [] } });
        await servers.Restart();
        using var client = await TestClient.Register(servers.Running);

        var pages = new List<string?>();
        // The second stop is the first of the next month, so the event has begun since the last
        // login. Ten days later it is already told, and 30 more days lead past another beginning.
        foreach (var days in new[] { 0, 1, 10, 30 })        // from the last noon of a month on
        {
            servers.Clock.Now += TimeSpan.FromDays(days);
            pages.Add((await client.Login()).PopupNewsUrls?.SingleOrDefault()?.Split('/')[^1]);
        }

        Assert.Equal([null, "event.html?id=7", null, "event.html?id=7"], pages);
    }

    [Fact]
    public async Task The_news_are_told_from_the_second_login_on()
    {
        await using var servers = await TestServers.Start();
        new TestWorld(servers.ContentFolder).WriteRows(new WorldNews { Id = 5 });
        await servers.Restart();
        using var client = await TestClient.Register(servers.Running);

        // Two rounds, with 0 and then 5. The badge list repeats the number that the login of its
        // round has told and doesn't move it on.
        for (var told = 0; told <= 5; told += 5)
        {
            Assert.Equal(told, (await client.Login()).MasterNewsId);
            Assert.Equal(told, (await client.Call(new OmbrPhoneGetBadgeListApi())).MasterNewsId);
        }
    }

    [Fact]
    public async Task New_terms_are_told_until_the_player_agrees()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        Assert.True((await client.Login()).PolicyAgreement!.Agreement);

        new TestWorld(servers.ContentFolder).WriteRows(new WorldTerms { Version = 2, Change = "第3条" });
        await servers.Restart();
        using var later = new TestClient(servers.Running) { Token = client.Token };
        var news = (await later.Login()).PolicyAgreement!;
        Assert.Equal((false, "第3条"), (news.Agreement, news.Change));
        await later.Call(new PolicyAgreeApi());
        Assert.True((await later.Login()).PolicyAgreement!.Agreement);
        // Whoever registers after the change counts as having agreed to the new version.
        using var newcomer = await TestClient.Register(servers.Running, "そうた");
        Assert.True((await newcomer.Login()).PolicyAgreement!.Agreement);
    }
}
