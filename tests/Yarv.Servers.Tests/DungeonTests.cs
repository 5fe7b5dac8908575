/*
 * Plays dungeons from start to end against running servers: waves, rewards, time limits, parties,
 * and players who leave and come back. Each test but the one for deeper floors starts its own
 * servers, enters a room with a RoomClient and uses a TestClient where logins or web calls matter.
 * Time passes by moving servers.Clock, while waiting for a message lets the room catch up. The
 * helpers at the end play the usual course: WinFirstWave gets ready, calls the wave and beats one
 * enemy; Win goes on to the victory. Money is compared between two logins, since that shows what
 * was really paid.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class DungeonTests
{
    /// <summary>
    /// The numbers by which Hear and Heard pick out messages. Each belongs to one message type, so
    /// number and type argument must be changed together.
    /// </summary>
    const int ObjectOperation = 13, EnemyStatusOperation = 32, StatusOperation = 71, ReadyOperation = 72, WaveOperation = 78;

    [Fact]
    public async Task A_dungeon_is_won_wave_by_wave_and_pays_at_its_end()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var player = await RoomClient.Enter(servers.Running, 10);
        Assert.Equal(DungeonPartyStatus.Matching, player.Hear<StatusDungeonApiParam>(StatusOperation).PartyStatus);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        // A player who is alone needs nobody else to be ready, so the next status already says
        // Playing. The limit is 600 seconds on the test clock, which is why other tests move it by
        // 601 to lose.
        var begin = player.Hear<StatusDungeonApiParam>(StatusOperation);
        Assert.Equal((DungeonPartyStatus.Playing, servers.Clock.Now.AddSeconds(600).UtcDateTime), (begin.PartyStatus, begin.Expires));

        // Enemies come only once the wave has been called.
        Assert.Empty(player.Heard<StatusNpcApiParam>(EnemyStatusOperation));
        player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
        HearWave(WaveEventState.PhaseStart, 0);
        BeatNext(player);
        // State 2 on the object of the first wave marks it as beaten.
        Assert.Equal(2, player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == TestWorld.FirstWave).State);
        HearWave(WaveEventState.PhaseEnd, 0);
        player.Tell(22);        // beside the home of the next ones: they would come out to him
        // The answer is awaited only to be sure that the room has handled the position before the
        // clock moves.
        player.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        servers.Clock.Now += TimeSpan.FromSeconds(5);
        // The clock alone proves nothing here: the room needs some real time in which it could
        // wrongly start the wave.
        await Task.Delay(300);
        Assert.DoesNotContain(player.Heard<WaveNotifyApiParam>(WaveOperation), message => message.State == (int)WaveEventState.PhaseStart);
        // The pause of 5 seconds is already over, so stepping away is all that was missing for the
        // second wave.
        player.Tell(15);
        HearWave(WaveEventState.PhaseStart, 1);
        BeatNext(player);
        HearWave(WaveEventState.EventEnd, 1);
        // The object that called the waves changes only when the whole event has ended, not after
        // a single phase.
        Assert.Equal(2, player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == TestWorld.WaveCall).State);
        Hear(player, DungeonPartyStatus.Cleared);

        var result = player.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } });
        // Each of the two enemies leaves 7 money, which makes 14 as finds; the 50 for clearing are
        // counted apart.
        Assert.Equal((true, 14, 50), (result.Complete, result.Drop!.Money, result.Clear!.Money));

        void HearWave(WaveEventState state, int phase) =>
            player.Hear<WaveNotifyApiParam>(WaveOperation, message => message.State == (int)state && message.Phase == phase);
    }

    [Fact]
    public async Task Who_comes_back_between_two_waves_is_told_that_the_first_is_won()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var web = await TestClient.Register(servers.Running);
        // Leaving the block closes the connection. The same web client logs in again below, so it
        // is the same player who comes back.
        using (var player = RoomClient.Enter(await web.Login(), 10))
            WinFirstWave(player);

        using var back = RoomClient.Enter(await web.Login(), 10);
        var told = back.Hear<WaveNotifyApiParam>(WaveOperation);
        // Phase 0 with nobody remaining tells the returning player that this wave is beaten,
        // though the next has not begun.
        Assert.Equal((WaveEventState.PhaseDuring, 0, 0), ((WaveEventState)told.State, told.Phase, told.RemainNum));
    }

    [Fact]
    public async Task Luck_is_told_again_to_whoever_comes_back_while_it_lasts()
    {
        const int luck = 3;
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        var world = new TestWorld(servers.ContentFolder);
        // The enemy is replaced by one that brings luck. The rows are written into the content
        // folder, so the servers are restarted to read them.
        world.WriteRows(new WorldEnemy { Enemy = new() { EnemyId = TestWorld.EnemyId, Name = "" }, Hp = 100, Luck = luck });
        world.WriteTable<MasterEnchant>("Enchant", new MasterEnchant { Id = luck, EffectiveTime = 300 });
        await servers.Restart();
        using var web = await TestClient.Register(servers.Running);
        // Taken before the fight, which does not move the clock, so the effect of 300 seconds ends
        // exactly then.
        var end = servers.Clock.Now.AddSeconds(300).UtcDateTime;
        using (var player = RoomClient.Enter(await web.Login(), 10))
        {
            WinFirstWave(player);
            HearLuck(player);
        }

        // The same end is expected ten seconds later: coming back repeats the message but does not
        // start the effect anew.
        servers.Clock.Now += TimeSpan.FromSeconds(10);
        using var back = RoomClient.Enter(await web.Login(), 10);
        HearLuck(back);

        void HearLuck(RoomClient player)
        {
            var told = player.Hear<EnchantNotifyApiParam>((int)RoomNotice.Enchant).InvokeEnchants[0].Enchants.Single();
            Assert.Equal((luck, end), (told.Id, told.Expires));
        }
    }

    [Fact]
    public async Task A_lock_area_calls_its_crowd_and_hears_of_its_end()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var player = await RoomClient.Enter(servers.Running, 10);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.LockArea, State = 1 } });
        // Nobody has called the wave here; touching the lock area is enough to bring the enemy
        // out.
        var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation);
        Assert.Equal(20, enemy.Pos[0]);
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy.SyncId, Values = [-100], ElementValues = [0] } });
        // The end of the crowd reaches the wave object too, not only the area that called it.
        Assert.Equal(2, player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == TestWorld.FirstWave).State);

        using var late = await RoomClient.Enter(servers.Running, 10);
        // Someone who enters late gets the present state of the objects, in this order, although
        // he saw none of the changes.
        Assert.Equal(
            [(TestWorld.PartyDoor, 2), (TestWorld.LockArea, 2), (TestWorld.FirstWave, 2)],
            late.Heard<StatusGimmickApiParam>(ObjectOperation).Select(message => ((int)message.SyncId, message.State)));
    }

    [Fact]
    public async Task Time_runs_out_and_who_gives_up_leaves_his_finds_behind()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var player = await RoomClient.Enter(servers.Running, 10);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        Hear(player, DungeonPartyStatus.Playing);
        // One second past the limit of 600.
        servers.Clock.Now += TimeSpan.FromSeconds(601);
        Hear(player, DungeonPartyStatus.Failed);
        var result = player.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        // After a defeat there is no Drop at all, rather than one with zero money.
        Assert.Equal((false, null), (result.Complete, result.Drop));
    }

    [Fact]
    public async Task A_victory_pays_once_and_leads_out_however_long_the_player_looks_at_it()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var web = await TestClient.Register(servers.Running);
        var before = await web.Login();
        using var player = RoomClient.Enter(before, 10);
        Win(servers, player);
        // Asking twice must give the same answer, while the money is added only once, as the sum
        // at the end shows.
        for (var i = 0; i < 2; i++)
            Assert.Equal(50, player.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } }).Clear!.Money);

        // Two minutes is less than the 301 seconds after which another test sees the dungeon
        // finished, so the player can still walk out himself.
        servers.Clock.Now += TimeSpan.FromMinutes(2);
        player.Tell(30);
        player.Ask<ExitMapApiResponse>(new ExitMapApi());
        var after = await web.Login();
        using var back = RoomClient.Enter(after, 30);
        // 50 for clearing and 14 as finds, once each, and the way out leads back to zone 101.
        Assert.Equal((50 + 14, 101), (after.User.Money - before.User.Money, back.Map.Resume.ZoneId));
    }

    [Fact]
    public async Task Whoever_loses_the_line_after_the_victory_still_gets_his_share()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var web = await TestClient.Register(servers.Running);
        using (var player = RoomClient.Enter(await web.Login(), 10))
        {
            Win(servers, player);
            // After 301 seconds the room closes the won dungeon by itself. The test waits for that
            // message before the connection is dropped.
            servers.Clock.Now += TimeSpan.FromSeconds(301);
            Hear(player, DungeonPartyStatus.Finished);
        }

        using var back = RoomClient.Enter(await web.Login(), 10);
        Assert.Equal(DungeonPartyStatus.Finished, back.Hear<StatusDungeonApiParam>(StatusOperation).PartyStatus);
        // The finished dungeon still lets him in and still knows his finds of 2 * 7.
        Assert.Equal(14, back.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } }).Drop!.Money);
    }

    /// <summary>He closes the window before he has taken the way out, and perhaps the servers with it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Whoever_quits_after_the_victory_still_gets_his_share(bool endsServers)
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var web = await TestClient.Register(servers.Running);
        var before = await web.Login();
        using (var player = RoomClient.Enter(before, 10))
            Win(servers, player);
        if (endsServers)
            await servers.Restart();
        // The token keeps the account the same, while the client itself is built on the servers
        // that are running now, after a possible restart.
        using var again = new TestClient(servers.Running) { Token = web.Token };
        // Each round logs in and looks at the money. If the share is missing, a minute passes on
        // the clock and 100 milliseconds in reality, so that the room can act on it.
        for (var minutes = 0; (await again.Login()).User.Money != before.User.Money + 50 + 14; minutes++)
        {
            Assert.True(minutes < 100, "He never gets it.");        // it counts from when the room has noticed that he is gone
            servers.Clock.Now += TimeSpan.FromMinutes(1);
            await Task.Delay(100);
        }
    }

    [Fact]
    public async Task A_capsule_is_listed_with_the_finds_also_for_who_comes_back()
    {
        const int capsules = 99;
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        var world = new TestWorld(servers.ContentFolder);
        world.WriteRows(new WorldCore { CoreId = 1, Ether = 100, Weight = 1 });
        // The group holds a single prize, so the draw is certain and the test does not depend on
        // chance.
        world.WriteRows(new MasterRewardGroup
        {
            GroupId = capsules, Weight = 1, Category = (int)ItemCategory.StarCore, Type = (int)ItemSubCategory.NormalCore, ItemId = 1, Num = 1,
        });
        world.WriteRows(new MasterEnemyReward { EnemyId = TestWorld.EnemyId, LevelMax = 99, RewardGroupId = capsules });
        await servers.Restart();
        using var web = await TestClient.Register(servers.Running);
        using (var player = RoomClient.Enter(await web.Login(), 10))
            WinFirstWave(player);

        using var back = RoomClient.Enter(await web.Login(), 10);
        // The capsule was found before the connection closed, so the list must come from the room
        // and not from what this client has heard.
        Assert.Equal(1, back.Ask<GetDungeonRewardsApiResponse>(new GetDungeonRewardsApi()).Reward!.Cores!.Single().CoreId);
    }

    /// <summary>Who plays alone ends the servers with his window.</summary>
    [Theory]
    [InlineData(false, 7, "ひろったものは ぶじ")]
    [InlineData(true, 0, null)]
    public async Task Finds_outlast_the_servers_unless_the_dungeon_was_lost_before(bool isLost, int kept, string? news)
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var web = await TestClient.Register(servers.Running);
        var before = await web.Login();
        using (var player = RoomClient.Enter(before, 10))
        {
            WinFirstWave(player);
            if (isLost)
            {
                servers.Clock.Now += TimeSpan.FromSeconds(601);
                Hear(player, DungeonPartyStatus.Failed);
            }
        }

        // The run ends with the servers here, without a finish request from the player.
        await servers.Restart();
        using var again = new TestClient(servers.Running) { Token = web.Token };
        var after = await again.Login();
        using var back = RoomClient.Enter(after, 10);
        // The news comes unasked. After this answer it must have arrived, so its absence can be
        // checked as well.
        back.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        var told = back.Heard<TickerNotifyApiParam>((int)RoomNotice.Ticker).SingleOrDefault()?.Text ?? "";
        // The second login must show the same sum: the 7 money of the one beaten enemy are not
        // paid again. After a defeat both differences are 0.
        Assert.Equal((kept, kept), (after.User.Money - before.User.Money, (await again.Login()).User.Money - before.User.Money));
        Assert.True(news is null ? told == "" : told.Contains(news), told);
    }

    [Fact]
    public async Task A_run_that_nobody_remembers_begins_anew_at_the_entrance()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var web = await TestClient.Register(servers.Running);
        using (var player = RoomClient.Enter(await web.Login(), 50))
            player.Ask<SyncTimeApiResponse>(new SyncTimeApi());         // by then the room knows where the player stands

        await servers.Restart();
        using var again = new TestClient(servers.Running) { Token = web.Token };
        using var back = RoomClient.Enter(await again.Login(), 10);
        // He had stood at 50, but the restarted servers put him at 10 and know no state of his
        // characters.
        Assert.Equal((10f, 0), (back.Map.Resume.Pos[0], back.Map.Resume.Characters.Count));
    }

    [Fact]
    public async Task A_party_waits_for_all_and_has_lost_when_nobody_can_get_up()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var web = await TestClient.Register(servers.Running);
        using var player = RoomClient.Enter(await web.Login(), 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        friend.Hear<ReadyDungeonNotifyApiParam>(ReadyOperation);
        // The friend has heard that the other is ready and has not answered, so the status must
        // not have moved on.
        Assert.All(
            friend.Heard<StatusDungeonApiParam>(StatusOperation),
            message => Assert.Equal(DungeonPartyStatus.Matching, message.PartyStatus));
        // Finishing takes the friend out of the party, which leaves nobody to wait for.
        friend.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        servers.Clock.Now += TimeSpan.FromSeconds(2);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        Hear(player, DungeonPartyStatus.Playing);

        // From here on he reports no health again, so for the room he stays down, even after the
        // revival is paid.
        player.Tell(10, hp: 0);
        var revive = new UserReviveApi { Param = { UserCharaIds = [player.Map.Resume.CharaId] } };
        // The answer shows that the room has handled the health of 0 before the clock goes on.
        player.Ask<GetGoldReviveRemainsApiResponse>(new GetGoldReviveRemainsApi());
        servers.Clock.Now += TimeSpan.FromSeconds(6);
        await web.Call(revive);
        player.Ask<GetGoldReviveRemainsApiResponse>(new GetGoldReviveRemainsApi());
        Assert.DoesNotContain(player.Heard<StatusDungeonApiParam>(StatusOperation), IsLost);        // who has paid may take his time
        // A second payment is refused while the first is unused.
        await TestClient.Refusal(web.Call(revive));
        // The time bought is limited: another 31 seconds on the ground, with no friend left, lose
        // the dungeon.
        servers.Clock.Now += TimeSpan.FromSeconds(31);
        Hear(player, DungeonPartyStatus.Failed);

        static bool IsLost(StatusDungeonApiParam message) => message.PartyStatus == DungeonPartyStatus.Failed;
    }

    [Fact]
    public async Task A_gate_opens_for_whoever_has_won_its_dungeon_and_come_back()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        using var before = RoomClient.Enter(await web.Login(), 40);
        Assert.Equal(1, AskGate(before));

        var way = await web.Call(new DungeonCreateApi { Param = { DungeonId = TestWorld.DungeonId } });
        // This position comes from the old room after he has set out. It must change neither his
        // place in the dungeon nor the one he returns to.
        before.Tell(12);        // the client hears of it a little later
        before.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        using var inside = RoomClient.Enter(way.Room!.Id, way.Room.Address, way.Ticket!, 10);
        Assert.Equal((TestWorld.DungeonZone, 10f), (inside.Map.Resume.ZoneId, inside.Map.Resume.Pos[0]));
        Win(servers, inside);
        inside.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } });

        using var after = RoomClient.Enter(await web.Login(), 40);
        // He is back at 40, where he stood before the dungeon, and not at the 12 that was told
        // late.
        Assert.Equal((101, 40f), (after.Map.Resume.ZoneId, after.Map.Resume.Pos[0]));
        Assert.Equal(2, AskGate(after));

        // Touches the gate and returns the state that the room answers: 1 before the dungeon is
        // won, 2 afterwards.
        static int AskGate(RoomClient player)
        {
            player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Gate, State = 1 } });
            return player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == TestWorld.Gate).State;
        }
    }

    /// <summary>Floors share a room. Their enemies are stronger the deeper one goes, and say so.</summary>
    [Fact]
    public void Enemies_of_a_deeper_floor_tell_how_strong_they_are()
    {
        var point = new SpawnPoint(new FieldObjectEvent { Pos = [0, 0, 0], EventId = -1 }, new SpawnPointParams { Level = 3 }, 0, 0);
        var kind = new WorldEnemy { Hp = 100, Atk = 10, Def = 10 };
        // The level of the spawn point and the added levels make up what is told: 3 + 2 = 5.
        Assert.Equal(5, new RoomEnemy(1, point, kind, hp: 100, levels: 2).Describe().Level);
    }

    /// <summary>
    /// Needs a dungeon that has not begun and a player who is alone in it. He must also stand away
    /// from the home of the second wave, or it does not come out.
    /// </summary>
    static void Win(TestServers servers, RoomClient player)
    {
        WinFirstWave(player);
        // The pause between the waves; without it BeatNext would wait for an enemy that does not
        // appear.
        servers.Clock.Now += TimeSpan.FromSeconds(5);
        BeatNext(player);
        Hear(player, DungeonPartyStatus.Cleared);
    }

    /// <summary>
    /// Returns once the death of the first enemy has been told, so a caller may close the
    /// connection right after it.
    /// </summary>
    static void WinFirstWave(RoomClient player)
    {
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
        BeatNext(player);
    }

    static void BeatNext(RoomClient player)
    {
        // Asks for health above 0, since a status may also tell of an enemy that is already
        // beaten.
        var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.Hp > 0).SyncId;
        // Damage is a negative change of health; 100 is enough to kill the enemies of this world
        // in one blow.
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-100], ElementValues = [0] } });
        // Waiting for the death of this very enemy keeps the next step from running ahead of the
        // room.
        player.Hear<DeadNpcNotifyApiParam>(35, message => message.SyncId == enemy);
    }

    static void Hear(RoomClient player, DungeonPartyStatus status) =>
        player.Hear<StatusDungeonApiParam>(StatusOperation, message => message.PartyStatus == status);
}
