/*
 * Runs are tested on two levels. The tests with TestServers start a run through the web client,
 * enter its room with the ticket from the answer, send what a game client would send and wait for
 * the room's notices before they ask the web side what came of it. The others work on the Game
 * made in the constructor and hand finished results straight to Rushes.Finish, so that points can
 * be chosen freely. The clock is moved by hand where a run or a season has to end.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

/// <summary>Points, ranks and what they bring, from a run to the end of its season.</summary>
public sealed class BossRushTests : RuleTest
{
    const int Onigiri = 800000101;
    /// <summary>
    /// Numbers by which Hear and Heard pick out the room's messages; each has to go with the
    /// parameter type that is asked for.
    /// </summary>
    const int EnemyStatusOperation = 32, DungeonStatusOperation = 71, RushOperation = 80, PointOperation = 81;

    readonly Game game;

    public BossRushTests()
    {
        game = Begin();
    }

    /// <summary>
    /// Looked up again at each use, also after a test has moved the clock. The test world has to
    /// hold this dungeon.
    /// </summary>
    RushSeason Now => RushSeason.Of(game, TestWorld.RushDungeonId)!;

    [Fact]
    public async Task A_run_lasts_its_time_and_tells_its_points()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        var money = (await web.Login()).User.Money;
        var season = (await web.Call(new RushListApi())).RushInfoList[0];
        var way = await web.Call(new RushStartApi { Param = { RushId = season.RushId, Season = season.Season } });
        using var player = RoomClient.Enter(way.Room!.Id, way.Room.Address, way.Ticket!, 10);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        Assert.Equal(RushState.Start, player.Hear<RushNotifyApiParam>(RushOperation).State);

        // The gimmick calls the enemies that Beat waits for. The first blow then brings 100 points
        // and 10 for being unhurt.
        player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
        Assert.Equal((110, "Unhurt 10"), Beat());
        Assert.True((await web.Call(new ShopListApi())).User.Money > money);      // nobody can lose what he has found here
        player.Send(new UpdatePcHpApi { Param = { Value = -5 } });
        servers.Clock.Now += TimeSpan.FromSeconds(5);
        // After the loss of 5 HP there is no Unhurt bonus, but five seconds are short enough for a
        // combo and the skill is the final one: 110 + 100 + 10 + 10 = 230.
        Assert.Equal((230, "FinalBlow 10, Combo 10"), Beat(TestWorld.FinalBlow));

        servers.Clock.Now += TimeSpan.FromMinutes(10);      // beyond the time, and the client says so
        player.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } });
        Assert.Equal(230, player.Hear<RushNotifyApiParam>(RushOperation, static notice => notice.State == RushState.End).TotalPoint);
        // The end of a run is told by the rush notice and must not also appear as a won or lost
        // dungeon.
        Assert.DoesNotContain(
            player.Heard<StatusDungeonApiParam>(DungeonStatusOperation), static status => status.PartyStatus is DungeonPartyStatus.Failed or DungeonPartyStatus.Cleared);
        var result = await web.Call(new RushResultApi());
        // Two blows make the 200 base points, and three bonuses of 10 make the rest. The player is
        // alone in the ranking, hence rank 1.
        Assert.Equal((true, 200, 230, 1), (result.Success, result.Result.BasePoint, result.Result.TotalPoint, result.Rank));
        Assert.Equal([1, 3, 4], result.Result.BonusesInResult.Select(static bonus => bonus.RushBonusId));

        (int Total, string Bonuses) Beat(int skill = 0)
        {
            var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation, static message => message.Hp > 0).SyncId;
            player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-100], ElementValues = [0], SkillId = skill } });
            var points = player.Hear<RushPointNotifyApiParam>(PointOperation);
            return (points.TotalPoint, string.Join(", ", points.Bonuses.Select(static bonus => $"{(RushFeat)bonus.RushBonusId} {bonus.Point}")));
        }
    }

    [Fact]
    public async Task Who_gives_up_hears_of_the_end_though_he_has_left_the_map()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        await web.Login();
        var season = (await web.Call(new RushListApi())).RushInfoList[0];
        var way = await web.Call(new RushStartApi { Param = { RushId = season.RushId, Season = season.Season } });
        using var player = RoomClient.Enter(way.Room!.Id, way.Room.Address, way.Ticket!, 10);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        player.Hear<RushNotifyApiParam>(RushOperation);
        player.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        player.Hear<RushNotifyApiParam>(RushOperation, static notice => notice.State == RushState.End);
        Assert.True((await web.Call(new RushResultApi())).Success);
    }

    [Theory]
    [InlineData(true, "おひらき")]
    [InlineData(false, "るすのあいだ")]
    public async Task Points_count_though_the_player_is_away_at_the_end_and_he_is_told(bool doServersEnd, string news)
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        await web.Login();
        var season = (await web.Call(new RushListApi())).RushInfoList[0];
        var way = await web.Call(new RushStartApi { Param = { RushId = season.RushId, Season = season.Season } });
        // The end of this block closes the connection while the run still goes on. The points are
        // awaited inside it, so that the blow has been counted before the player leaves.
        using (var player = RoomClient.Enter(way.Room!.Id, way.Room.Address, way.Ticket!, 10))
        {
            player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
            player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
            var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation, static message => message.Hp > 0).SyncId;
            player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-100], ElementValues = [0] } });
            player.Hear<RushPointNotifyApiParam>(PointOperation);
        }

        if (doServersEnd)
            await servers.Restart();
        else
            await Outlast();
        using var again = new TestClient(servers.Running) { Token = web.Token };
        using (var back = RoomClient.Enter(await again.Login(), 10))
            Assert.Contains(news, back.Hear<TickerNotifyApiParam>((int)RoomNotice.Ticker).Text);
        Assert.Equal(110, (await again.Call(new RushListApi())).RushInfoList[0].Point);

        async Task Outlast()
        {
            // Each try gives the room 100 ms of real time to notice that the clock has gone on by
            // a minute. The loop stops when the points show or after 600 tries; it asserts nothing
            // itself, so a run that never ended shows in the checks that follow.
            for (var tries = 0; tries < 600 && (await web.Call(new RushListApi())).RushInfoList[0].Point == 0; tries++)
            {
                await Task.Delay(100);
                servers.Clock.Now += TimeSpan.FromMinutes(1);
            }
        }
    }

    [Fact]
    public void Points_pay_once_and_only_the_best_run_counts_for_the_rank()
    {
        var player = Register();
        var before = player.Belongings.CountOf(Onigiri);
        Fight(player, 120);
        // Single runs and the sum of all runs have rewards of their own: after 120 points the next
        // one for a run is at 500, yet the sum pays four more by 300 and then has none left.
        Assert.Equal((2, 500), (player.Belongings.CountOf(Onigiri) - before, player.Rushes.Latest.NextPointReward!.Point));
        Fight(player, 50);
        Fight(player, 130);
        Assert.Equal(2 + 4, player.Belongings.CountOf(Onigiri) - before);       // 300 points in all
        var season = player.Rushes.Describe(Now, RushStatus.Active);
        Assert.Equal((130, 300, null), (season.Point, season.TotalPoint, season.NextTotalPointReward));
    }

    [Fact]
    public void Who_is_new_in_the_ranking_rises_though_he_is_the_last()
    {
        var player = Register();
        Fight(Register(), 200);
        // Someone new counts as coming from below the last place, so he rises from 3 to 2. His 50
        // points don't beat his own 100 and change nothing, while 300 pass the other player's 200.
        Assert.Equal((2, 1), Place(100));
        Assert.Equal((2, 0), Place(50));
        Assert.Equal((1, 1), Place(300));

        (int Rank, int Risen) Place(int points)
        {
            Fight(player, points);
            return (player.Rushes.Latest.Rank, player.Rushes.Latest.ChangeRank);
        }
    }

    [Fact]
    public void Equal_points_have_the_same_rank_and_each_rank_pays_once_when_its_season_is_over()
    {
        // The array registers each player once; a lazy sequence would register and fight anew on
        // each pass.
        Player[] players = [.. new[] { 300, 900, 300, 100, 0 }.Select(points =>
        {
            var player = Register();
            Fight(player, points);
            return player;
        })];
        // The two with 300 points share rank 2, so rank 3 is left out. Without points there is no
        // place, which is told as 0.
        Assert.Equal([2, 1, 2, 4, 0], players.Select(player => player.Rushes.RankIn(Now)));
        Assert.Null(players[0].Rushes.Settle(Now));

        // Three days end the season. The first Settle puts the presents in the box; the second
        // finds nothing left to pay and gives null, as did the one while the season was running.
        Clock.Now += TimeSpan.FromDays(3);
        Assert.Equal([5, 9, 5, 1, 0], players.Select(player =>
        {
            player.Rushes.Settle(Now);
            Assert.Null(player.Rushes.Settle(Now));
            return player.State.Presents.Sum(static present => present.Item.Amount);
        }));
        Assert.Equal((1, true), (players[1].State.Emblems.Count, players[1].State.Emblems[0].IsEquip));
        Assert.Empty(players[0].State.Emblems);
    }

    Player Register() =>
        Register(game, Guid.NewGuid().ToString());

    void Fight(Player player, int points) => player.Rushes.Finish(Now, new() { BasePoint = points, TotalPoint = points, BonusesInResult = [] });
}
