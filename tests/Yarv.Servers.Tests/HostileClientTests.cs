/*
 * Starts servers for each test, enters them with RoomClients and sends what an honest game would
 * not, then checks what the others hear, what the room answers and what is stored. Hear waits for
 * a matching message and takes it out, while Heard shows those still there, so the order of the
 * two matters. A question for the time serves as a barrier: once it is answered, what the same
 * client sent before has been handled. Time limits are tested by moving servers.Clock.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;
using Sunderbow.ProtoGen;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

/// <summary>Somebody whose program says whatever he likes. He harms nobody but himself.</summary>
public class HostileClientTests
{
    const int StatusOperation = 22, AttackOperation = 23, EnemyStatusOperation = 32, EnemyHitsOperation = 34, RewardOperation = 14, ObjectOperation = 13, ChatOperation = 43;
    /// <summary>
    /// Added to a running number it makes up character ids, 1,000,001 to 1,000,999 in the test of
    /// the stored file.
    /// </summary>
    const int Everywhere = 1_000_000;

    [Fact]
    public async Task What_he_says_reaches_nobody_and_the_others_play_on()
    {
        await using var servers = await TestServers.Start();
        using var hostile = await RoomClient.Enter(servers.Running, 20);
        using var player = await RoomClient.Enter(servers.Running, 12);
        using var friend = await RoomClient.Enter(servers.Running, 14);
        var enemy = hostile.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;
        // Waits until the player has been seen and then empties the friend's list, so that
        // statuses from the time of entering don't count in the checks below.
        friend.Hear<StatusPcApiParam>(StatusOperation, message => message.UserId == player.UserId);
        friend.Forget();

        foreach (var message in Nonsense(hostile.Map.Resume.CharaId, enemy))
            hostile.Send(message);
        // The answer shows that the nonsense has been handled. Only then does the player step to
        // 13, and once the friend has heard that step, anything passed on earlier would be in his
        // list.
        hostile.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        player.Tell(13);
        friend.Hear<StatusPcApiParam>(StatusOperation, message => message.Pos[0] == 13);
        Assert.DoesNotContain(friend.Heard<StatusPcApiParam>(StatusOperation), message => message.UserId == hostile.UserId);
        Assert.DoesNotContain(friend.Heard<StatusNpcApiParam>(EnemyStatusOperation), message => message.OwnerId == hostile.UserId);
        // One parameter type serves for six operations, because the lists have to be empty and no
        // field is read.
        foreach (var operation in (int[])[AttackOperation, 24, 28, EnemyHitsOperation, 36, ObjectOperation])
            Assert.Empty(friend.Heard<LeaveNotifyApiParam>(operation));

        // Somebody who enters later is told the state of the objects, so a state of -1 or 4 that
        // the room had kept without passing it on would show here.
        using var newcomer = await RoomClient.Enter(servers.Running, 15);
        Assert.All(newcomer.Heard<StatusGimmickApiParam>(ObjectOperation), message => Assert.InRange(message.State, 0, 3));
        hostile.Tell(20);
        friend.Hear<StatusPcApiParam>(StatusOperation, message => message.UserId == hostile.UserId);       // he plays on himself
    }

    /// <summary>The room adds who has sent it.</summary>
    [Fact]
    public async Task A_message_that_fills_a_datagram_arrives_and_the_next_ones_too()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 12);
        using var friend = await RoomClient.Enter(servers.Running, 14);
        // Counts up from a length that must fit until Send throws. The loop leaves the first
        // length that failed, so the longest message that went out has one value less: if 950
        // fails, the friend has to hear 949.
        var longest = 900;
        while (TrySend(longest))
            longest++;
        friend.Hear<AttackPcApiParam>(AttackOperation, message => message.EffectValues!.Count == longest - 1);
        player.Tell(13);
        friend.Hear<StatusPcApiParam>(StatusOperation, message => message.Pos[0] == 13);

        bool TrySend(int length)
        {
            try
            {
                // Goes out unreliably, as it is the size of a single datagram that is probed. Only
                // an ArgumentException counts as too long; another exception fails the test.
                player.Send(new AttackPcApi { Param = { Pos = [12, 5], EffectValues = [.. new int[length]] } }, isReliable: false);
                return true;
            }
            catch (ArgumentException)
            {
                return false;
            }
        }
    }

    [Fact]
    public async Task Enemies_and_finds_far_away_arent_his()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 20);
        var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;
        player.Tell(100);
        // A hit of 100 would fell this enemy at once. Health still at 100 and no reward therefore
        // show that neither this hit nor the one after the pause counted.
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-100], ElementValues = [0] } });
        player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Spot, State = 1 } });
        servers.Clock.Now += TimeSpan.FromSeconds(10);          // his silence brings him no nearer
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-100], ElementValues = [0] } });
        Assert.Equal(100, HpOf(player, enemy));
        Assert.Empty(player.Heard<GetRewardApiParam>(RewardOperation));

        // The enemy's home is at 20, as the test of its homecoming shows: from 100 it is 80 away
        // and out of reach, from 79 it is 59 away and the same hit brings the reward.
        player.Tell(79);        // so far nobody sees, but a status may have been lost
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-100], ElementValues = [0] } });
        player.Hear<GetRewardApiParam>(RewardOperation);
    }

    [Fact]
    public async Task Who_comes_in_anew_again_and_again_gets_about_no_faster()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        // Each call returns the place where the room puts him on entering, which is what the call
        // before achieved. The leap from 12 to 79 is taken at once. The way back to 12 is refused
        // while the clock stands still, so 79 comes three times.
        Assert.Equal(12, await ComeInAndTell(79));
        for (var i = 0; i < 3; i++)
            Assert.Equal(79, await ComeInAndTell(12));
        servers.Clock.Now += TimeSpan.FromSeconds(5);
        // Still returns 79, since it reports the place from before; but after five seconds its own
        // step to 12 is accepted, which the next call shows.
        Assert.Equal(79, await ComeInAndTell(12));
        Assert.Equal(12, await ComeInAndTell(12));

        async Task<float> ComeInAndTell(float x)
        {
            using var client = RoomClient.Enter(await web.Login(), x);
            // Without waiting for an answer the client could be disposed before the room has
            // handled the place he told.
            client.Ask<SyncTimeApiResponse>(new SyncTimeApi());
            return client.Map.Resume.Pos[0];
        }
    }

    [Fact]
    public async Task He_neither_heals_an_enemy_of_others_nor_takes_one_that_is_far_away()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 20);
        using var hostile = await RoomClient.Enter(servers.Running, 12);
        var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;
        player.Send(EnemyStatus(enemy, [20, 5]));
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-60], ElementValues = [0] } });
        // The health runs 100 - 60 = 40, stays 40 when the other one adds 50, and becomes 45 when
        // the player who leads the enemy adds 5. So healing is not refused as such; it depends on
        // who asks for it.
        Assert.Equal(40, HpOf(player, enemy));
        hostile.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [50], ElementValues = [0] } });
        Assert.Equal(40, HpOf(hostile, enemy));
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [5], ElementValues = [0] } });
        Assert.Equal(45, HpOf(player, enemy));

        player.Dispose();
        // The room must have noticed that the player is gone before the hostile one claims the
        // enemy, or the claim would be refused merely because it still had somebody else.
        hostile.Hear<LeaveNotifyApiParam>(42, message => message.UserId == player.UserId);
        hostile.Tell(100);
        // Tries it by a status instead of a hit: he stands at 100, says that the enemy is there
        // too and has no health left. The 45 must survive that.
        hostile.Send(Changed(EnemyStatus(enemy, [100, 5]), status => status.Param.Hp = 0));
        Assert.Equal(45, HpOf(hostile, enemy));
    }

    [Fact]
    public async Task He_neither_ends_the_fight_of_a_hall_nor_shuts_a_way()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var player = await RoomClient.Enter(servers.Running, 10);
        using var hostile = await RoomClient.Enter(servers.Running, 12);
        foreach (var member in new[] { hostile, player })
            member.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message is { SyncId: TestWorld.PartyDoor, State: 2 });
        // Tries 5 things with 4 states each, 19 messages in all, because state 1 of the LockArea
        // is left out: that one begins the fight, which the player himself does further down.
        foreach (var thing in new[] { TestWorld.PartyDoor, TestWorld.HallDoor, TestWorld.LockArea, TestWorld.Planks, TestWorld.Exit })
            foreach (var state in (int[])[0, 1, 2, 3])
                if ((thing, state) != (TestWorld.LockArea, 1))
                    hostile.Send(new StatusGimmickApi { Param = { SyncId = thing, State = state } });
        // Two barriers are needed: the first shows that the room has handled the hostile messages,
        // the second that whatever they caused has reached the player. The opening of the
        // PartyDoor was already taken out by Hear, so his list must be empty.
        hostile.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        player.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(player.Heard<StatusGimmickApiParam>(ObjectOperation));

        // The hall still works after all that: entering brings an enemy, and its fall, not a
        // message of a client, sets the LockArea to 2.
        player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.LockArea, State = 1 } });
        var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-1000], ElementValues = [0] } });
        player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message is { SyncId: TestWorld.LockArea, State: 2 });
    }

    [Fact]
    public async Task He_fills_nobodys_view_with_words_and_followers()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 12);
        using var web = await TestClient.Register(servers.Running);
        await web.Call(new UserSettingInputBirthdayApi { Param = { Year = 1990, Month = 1 } });
        using var hostile = RoomClient.Enter(await web.Login(), 14);
        // The clock isn't moved during these rounds, so all 20 lines and follows fall into one
        // moment. Five lines and one notice of a follower get through.
        for (var number = 1; number <= 20; number++)
        {
            await web.Call(new FollowFollowApi { Param = { ToUserIds = [player.UserId] } });
            await web.Call(new FollowUnfollowApi { Param = { ToUserIds = [player.UserId] } });
            Say(number);
        }

        hostile.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        servers.Clock.Now += TimeSpan.FromSeconds(2);
        Say(21);
        player.Hear<ChatNotifyApiParam>(ChatOperation, message => message.UniqueId == 21);
        Assert.Equal([1, 2, 3, 4, 5], player.Heard<ChatNotifyApiParam>(ChatOperation).Select(static message => message.UniqueId));      // a bad line may bring so many at once
        Assert.Single(player.Heard<FollowerNotifyApiParam>((int)RoomNotice.Follower));

        void Say(int number) => hostile.Send(new ChatNotifyApi { Param = { Command = CommandType.Message, Text = "やあ", UniqueId = number } });
    }

    [Fact]
    public async Task Many_who_follow_a_player_are_told_together()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 12);
        foreach (var name in (string[])["そうた", "ファン", "ファン", "ファン"])
        {
            using var web = await TestClient.Register(servers.Running, name);
            await web.Call(new FollowFollowApi { Param = { ToUserIds = [player.UserId] } });
        }

        player.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        // The first follower is announced at once and by name; the three after him are held back.
        Assert.Equal("そうた", Assert.Single(player.Heard<FollowerNotifyApiParam>((int)RoomNotice.Follower)).Name);
        servers.Clock.Now += TimeSpan.FromSeconds(10);
        // The three are told in one message: one name and "ほか2人", two others.
        Assert.Equal("ファンほか2人", player.Hear<FollowerNotifyApiParam>((int)RoomNotice.Follower, static news => news.Name != "そうた").Name);
    }

    [Fact]
    public async Task He_greets_and_fishes_no_faster_than_a_player_can()
    {
        await using var servers = await TestServers.Start();
        using var friend = await RoomClient.Enter(servers.Running, 12);
        using var hostile = await RoomClient.Enter(servers.Running, 14);
        for (var number = 1; number <= 100; number++)
        {
            hostile.Send(new ChatNotifyApi { Param = { Command = CommandType.Emotion, Text = "90001", UniqueId = number } });
            hostile.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Shore, State = (int)PlacementObjectState.Wait } });
        }

        hostile.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        friend.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        // Of 100 greetings 10 reach the friend, and of 100 attempts at fishing 3 bring a reward,
        // which goes to the hostile player himself. Hence both clients ask for the time first.
        Assert.Equal(10, friend.Heard<ChatNotifyApiParam>(ChatOperation).Count);
        Assert.Equal(3, hostile.Heard<GetRewardApiParam>(RewardOperation).Count);
    }

    [Fact]
    public async Task An_enemy_that_was_led_away_comes_home_when_nobody_cares_for_it()
    {
        await using var servers = await TestServers.Start();
        using var hostile = await RoomClient.Enter(servers.Running, 20);
        var enemy = hostile.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;
        hostile.Tell(75);
        hostile.Send(EnemyStatus(enemy, [170, 5]));
        // The claim of 170 isn't taken as it stands; the room keeps 85 for a leader who is at 75.
        // The number depends on how far the room lets an enemy be led.
        Assert.Equal(85, hostile.Ask<InfoNpcApiResponse>(new InfoNpcApi { Param = { SyncId = enemy } }).Pos[0]);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        // For eleven seconds nobody sends a status of the enemy, and the room itself puts it back
        // to 20.
        servers.Clock.Now += TimeSpan.FromSeconds(11);
        Assert.Equal(20, friend.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.SyncId == enemy).Pos[0]);
    }

    [Fact]
    public async Task His_file_doesnt_grow()
    {
        await using var servers = await TestServers.Start();
        using var hostile = await RoomClient.Enter(servers.Running, 20);
        // Every round names a character he doesn't have, 999 in all. If the room kept the statuses
        // or meals, the file would grow with them.
        for (var id = 1; id < 1000; id++)
        {
            hostile.Send(Status(Everywhere + id));
            hostile.Send(new MealPcApi { Param = { FoodId = 800000101, Characters = [new() { Id = Everywhere + id }] } });
        }

        hostile.Tell(21);
        hostile.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        await servers.Stop();
        // Measured only after the servers have stopped; the lower bound of 1 makes the test fail
        // if nothing was written at all.
        Assert.InRange(new FileInfo(servers.PlayerFile).Length, 1, 10_000);
    }

    /// <summary>The others wait for him neither while he floods the rooms nor once he has been put out.</summary>
    [Fact]
    public async Task A_flood_stops_nobody()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 12);
        using var friend = await RoomClient.Enter(servers.Running, 14);
        using var hostile = await RoomClient.Enter(servers.Running, 20);
        var status = Status(hostile.Map.Resume.CharaId);
        for (var i = 0; i < 100_000; i++)
            hostile.Send(status, isReliable: false);
        // Each step has to be heard before the next one is told, so the room must go on serving
        // the others while it still has the flood to deal with.
        for (var x = 13; x < 16; x++)
        {
            player.Tell(x);
            friend.Hear<StatusPcApiParam>(StatusOperation, message => message.UserId == player.UserId && message.Pos[0] == x);
        }

        // His client has not been closed here, so this message means that the servers have put him
        // out.
        friend.Hear<LeaveNotifyApiParam>(42, message => message.UserId == hostile.UserId);
    }

    /// <summary>
    /// Yields 25 messages: 12 from the loop over speeds, 10 single ones and 3 states. The statuses
    /// start from valid ones in which Changed spoils a single field, so that a failure points to
    /// that field.
    /// </summary>
    static IEnumerable<ProtoGenTqxApi> Nonsense(long ownCharacter, long enemy)
    {
        // 1e30 is a finite number, so looking for NaN and infinity alone would let it pass.
        foreach (var speed in (float[])[1e30f, float.NaN, float.NegativeInfinity])
        {
            yield return Changed(Status(ownCharacter), status => status.Param.Velocity = [speed, 0]);
            yield return Changed(EnemyStatus(enemy, [20, 5]), status => status.Param.Velocity = [0, speed]);
            yield return new AttackPcApi { Param = { AttackType = 3, Pos = [20, 5], Speed = speed } };
            yield return new AttackPcApi { Param = { AttackType = 3, Pos = [20, 5], LifeTime = 1, Rotate = [speed, 0, 0, 1] } };
        }

        yield return Changed(Status(ownCharacter), status => status.Param.Pos = [1e9f, 0]);
        yield return Changed(Status(ownCharacter), status => status.Param.Pos = []);
        yield return Changed(Status(ownCharacter), status => status.Param.Enchants = [null!]);
        yield return Changed(EnemyStatus(enemy, [20, 5]), status => status.Param.Enchants = [null!]);
        yield return Changed(EnemyStatus(enemy, [20, 5]), status => status.Param.Node = new string('x', 5000));
        // The lowest int has no positive counterpart: negated without an overflow check it stays
        // -2,147,483,648, and two of them added give 0.
        yield return new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [int.MinValue, int.MinValue], ElementValues = [0, 0] } };
        yield return new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-1], ElementValues = [] } };
        yield return new UpdatePcHpApi { Param = { Value = int.MinValue, Type = 1 } };
        yield return new AttackNpcApi { Param = { SyncId = enemy, Pos = [20, 5], MovePos = [] } };
        yield return new MealPcApi { Param = { FoodId = 800000101, Characters = [null!] } };
        // -1 and 4 lie just outside the states 0 to 3 on either side.
        foreach (var state in (int[])[-1, 4, int.MinValue])
            yield return new StatusGimmickApi { Param = { SyncId = TestWorld.LockArea, State = state } };
    }

    static StatusPcApi Status(long character) => new()
    {
        Param = { CharaId = character, Pos = [20, 5], Velocity = [0, 0], View = [-10, -25, 60, 60], Hp = 100, MaxHp = 100, Enchants = [] },
    };

    /// <summary>
    /// Says 100 health unless the caller changes it, and keeps the list it is given as the place.
    /// </summary>
    static StatusNpcApi EnemyStatus(long enemy, List<float> place) => new()
    {
        Param = { SyncId = enemy, Pos = place, Velocity = [0, 0], Hp = 100, Node = "", Enchants = [] },
    };

    /// <summary>
    /// Asks the room instead of reading notices. The answer includes earlier hits only if they were
    /// sent by the same client, so pass the one who has just hit.
    /// </summary>
    static int HpOf(RoomClient player, long enemy) => player.Ask<InfoNpcApiResponse>(new InfoNpcApi { Param = { SyncId = enemy } }).Hp;

    /// <summary>
    /// Changes the message itself and hands it back, so give it a new one and not one that is used
    /// elsewhere.
    /// </summary>
    static T Changed<T>(T message, Action<T> change)
    {
        change(message);
        return message;
    }
}
