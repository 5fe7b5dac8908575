/*
 * Plays whole dungeon runs against started servers. A Partner joins a web client, which creates,
 * searches and invites, with a room client, which plays. Come registers him, Make and Join bring
 * him into a lobby, GetReady or SetOut begins the run, Win beats the waves, and Lose and Return
 * break and restore his line. Hear takes the matching message out of a client's list and Heard
 * shows the rest; a question for the time makes sure that earlier messages of that client have
 * been handled. Waiting is done by moving servers.Clock.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

/// <summary>Players who go into a dungeon together, without a game.</summary>
public sealed class PartyTests : IAsyncLifetime
{
    /// <summary>
    /// StatusOperation is the status of the party here, 71, and not the 22 that HostileClientTests
    /// uses for the status of a player.
    /// </summary>
    const int ObjectOperation = 13, RewardOperation = 14, FallenOperation = 25, EnemyStatusOperation = 32, EnemyHitsOperation = 34, LeaveOperation = 42, StatusOperation = 71, ReadyOperation = 72, StartOperation = 73;

    const int FieldZone = 101;

    /// <summary>
    /// Filled by InitializeAsync before the test runs. xUnit makes a new instance for each test, so
    /// every test has servers and a clock of its own.
    /// </summary>
    TestServers servers = null!;

    public async ValueTask InitializeAsync() => servers = await TestServers.Start();

    public ValueTask DisposeAsync() => servers.DisposeAsync();

    [Fact]
    public async Task Three_find_each_other_by_a_number_and_set_out_together()
    {
        using var first = await Make();
        using var second = await Join(first);
        using var third = await Join(first);
        // The room decides where they stand, by the order of joining: Enter passes 12 for each of
        // them, but they get 10, 12 and 14.
        Assert.Equal([10f, 12f, 14f], new[] { first, second, third }.Select(player => player.Room.Map.Resume.Pos[0]));
        Assert.All([first, second, third], player => Assert.Equal(first.Id, player.Room.OwnerUser));
        Assert.Null((await Search(await Come(), first.Number)).Room);        // there is no seat left

        GetReady(first);
        GetReady(second);
        Assert.True(second.Room.Hear<ReadyDungeonNotifyApiParam>(ReadyOperation, message => message.UserId == first.Room.UserId).Ready);
        // Two of three are ready, which must not be enough; the third one's message then starts
        // the run for everybody.
        Assert.Empty(first.Room.Heard<StartDungeonNotifyApiParam>(StartOperation));
        GetReady(third);
        foreach (var player in new[] { first, second, third })
        {
            player.Room.Hear<StartDungeonNotifyApiParam>(StartOperation);
            Assert.Equal(3, Hear(player, DungeonPartyStatus.Playing).Members.Count);
            Assert.Equal(2, player.Room.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == TestWorld.PartyDoor).State);
        }
    }

    [Fact]
    public async Task Nothing_comes_and_no_door_opens_before_all_are_ready()
    {
        using var first = await Make();
        using var second = await Join(first);
        // He tries both ways to begin early, opening the door and calling the wave. Neither may
        // have an effect, not even after 20 seconds.
        first.Room.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.PartyDoor, State = 2 } });
        first.Room.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
        servers.Clock.Now += TimeSpan.FromSeconds(20);
        first.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(first.Room.Heard<StatusNpcApiParam>(EnemyStatusOperation));
        Assert.DoesNotContain(second.Room.Heard<StatusGimmickApiParam>(ObjectOperation), message => message.SyncId == TestWorld.PartyDoor);

        GetReady(first);
        GetReady(second);
        // The enemy appears once both are ready, though nobody has called the wave again.
        Assert.Equal(160, first.Room.Ask<InfoNpcApiResponse>(new InfoNpcApi
        {
            Param = { SyncId = first.Room.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId },
        }).MaxHp);
    }

    /// <summary>He is ready, loses his line, and the others get ready meanwhile.</summary>
    [Fact]
    public async Task The_party_waits_a_minute_for_whoever_has_lost_his_line()
    {
        using var first = await Make();
        using var second = await Join(first);
        GetReady(first);
        // Waits until the room has passed on that the first is ready. If his line broke sooner,
        // the message might be lost and the test would show something else.
        second.Room.Hear<ReadyDungeonNotifyApiParam>(ReadyOperation);
        Lose(first, second);
        GetReady(second);
        // Fifty seconds stay below the minute for which a seat is kept in the lobby; other tests
        // let 61 pass to have it given up.
        servers.Clock.Now += TimeSpan.FromSeconds(50);
        second.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(second.Room.Heard<StartDungeonNotifyApiParam>(StartOperation));

        // He doesn't get ready a second time: his earlier word still holds, and his return alone
        // starts the run.
        first.Return();
        Hear(first, DungeonPartyStatus.Playing);
        Hear(second, DungeonPartyStatus.Playing);
        Lose(second, first);
        servers.Clock.Now += TimeSpan.FromMinutes(5);       // in the run his seat is kept until the end
        second.Return();
        Assert.Equal(2, Hear(second, DungeonPartyStatus.Playing).Members.Count);
    }

    /// <summary>He is ready, but his game hangs.</summary>
    [Fact]
    public async Task The_party_waits_until_a_silent_member_is_heard_again()
    {
        using var first = await Make();
        using var second = await Join(first);
        GetReady(first);
        second.Room.Hear<ReadyDungeonNotifyApiParam>(ReadyOperation);
        // After six seconds without a message he counts as silent although his line still stands,
        // so the second one's readiness doesn't start the run.
        servers.Clock.Now += TimeSpan.FromSeconds(6);
        GetReady(second);
        second.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(second.Room.Heard<StartDungeonNotifyApiParam>(StartOperation));
        // Any sign of life would do; the question for the time is enough, and the run starts
        // without another GetReady.
        first.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        second.Room.Hear<StartDungeonNotifyApiParam>(StartOperation);
    }

    /// <summary>Nobody finds himself alone in a dungeon because the others have gone.</summary>
    [Fact]
    public async Task When_somebody_stays_away_or_leaves_who_is_left_decides_anew()
    {
        using var first = await Make();
        using var second = await Join(first);
        using var third = await Join(first);
        GetReady(first);
        Lose(second, first);
        // That the third one leaves takes back the readiness of the first, who agreed to set out
        // with three. A ticker tells him why.
        third.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        HearNotReady(first);
        Assert.Contains("帰りました", first.Room.Hear<TickerNotifyApiParam>((int)RoomNotice.Ticker).Text);
        GetReady(first);            // he hasn't seen it yet
        // Ready again too soon after somebody has left is answered with not ready, or he would set
        // out on the strength of what he saw before.
        HearNotReady(first);
        third.Room.Tell(50);        // his client doesn't know yet
        using var next = await Join(first);
        next.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());

        first.Room.Forget();
        // The lost second gives up his seat after a minute. The first is then alone in the lobby,
        // but isn't sent off by that.
        servers.Clock.Now += TimeSpan.FromSeconds(61);
        first.Room.Hear<StatusDungeonApiParam>(StatusOperation, static status => status is { PartyStatus: DungeonPartyStatus.Matching, Members.Count: 1 });
        Assert.Empty(first.Room.Heard<StartDungeonNotifyApiParam>(StartOperation));
        // Two more seconds pass so that his readiness is taken as an answer to the new state; now
        // he does set out alone.
        servers.Clock.Now += TimeSpan.FromSeconds(2);
        GetReady(first);
        Assert.Single(Hear(first, DungeonPartyStatus.Playing).Members);
        // The third comes by a new login and not by his old way in, and therefore stands in the
        // field. From there the search only tells him that the party has set out.
        third.Return(await third.Web.Login());
        Assert.Equal(FieldZone, third.Room.Map.Resume.ZoneId);
        Assert.Contains("出発", (await Search(third, first.Number)).ErrorMessage);
    }

    [Fact]
    public async Task Whoever_has_made_the_party_leaves_it_to_his_friends_and_finds_them_again()
    {
        using var first = await Make();
        using var second = await Join(first);
        using var third = await Join(first);
        first.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        // The members stay in the order in which they joined, without the one who left.
        Assert.Equal([second.Id, third.Id], third.Room.Hear<StatusDungeonApiParam>(StatusOperation, static status => status.Members.Count == 2).Members.Select(static member => member.UserId));

        using var stranger = await Come();
        // A stranger who asks for any party must not land in the one that friends made by number,
        // even though it has a free seat.
        var elsewhere = await stranger.Web.Call(new DungeonRandomMatchingApi { Param = { DungeonId = TestWorld.PartyDungeonId } });
        stranger.Enter(elsewhere.Room!, elsewhere.Ticket!);
        Assert.NotEqual(first.Number, Hear(stranger, DungeonPartyStatus.Matching).PartyNumber);
        // The same call leads the first back to the friends he left. He returns as an ordinary
        // member: the party belongs to the second by now.
        var back = await first.Web.Call(new DungeonRandomMatchingApi { Param = { DungeonId = TestWorld.PartyDungeonId } });
        first.Enter(back.Room!, back.Ticket!);
        Assert.Equal(first.Number, Hear(first, DungeonPartyStatus.Matching).PartyNumber);
        Assert.Equal(second.Id, first.Room.OwnerUser);
    }

    [Fact]
    public async Task Each_opens_the_chest_and_leaves_when_he_likes()
    {
        using var first = await Make();
        using var second = await Join(first);
        SetOut(first, second);
        Win(second);
        Hear(first, DungeonPartyStatus.Cleared);
        Use(first, TestWorld.Chest);
        first.Room.Hear<GetRewardApiParam>(RewardOperation, static reward => reward.SyncId == TestWorld.Chest);
        Use(first, TestWorld.Exit);
        // Only the one who uses the exit is finished. Further down the second is checked not to
        // have heard Finished from it.
        Hear(first, DungeonPartyStatus.Finished);
        Assert.Equal(50, Finish(first));

        Use(second, TestWorld.Chest);
        // The second use must bring nothing: one reward is taken out by Hear, and after the
        // barrier no other may be in the list.
        Use(second, TestWorld.Chest);
        second.Room.Hear<GetRewardApiParam>(RewardOperation, static reward => reward.SyncId == TestWorld.Chest);
        Assert.Equal(default, second.Room.Hear<StatusGimmickApiParam>(ObjectOperation, static status => status.SyncId == TestWorld.Chest).Expires);
        second.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.DoesNotContain(second.Room.Heard<GetRewardApiParam>(RewardOperation), static reward => reward.SyncId == TestWorld.Chest);
        Assert.DoesNotContain(second.Room.Heard<StatusDungeonApiParam>(StatusOperation), static status => status.PartyStatus == DungeonPartyStatus.Finished);
        // He never uses the exit; after 301 seconds the run ends for him too, with the same 50.
        servers.Clock.Now += TimeSpan.FromSeconds(301);
        Hear(second, DungeonPartyStatus.Finished);
        Assert.Equal(50, Finish(second));

        static void Use(Partner partner, int thing) => partner.Room.Send(new StatusGimmickApi { Param = { SyncId = thing, State = 1 } });

        static int Finish(Partner partner) =>
            partner.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } }).Clear!.Money;
    }

    [Fact]
    public async Task Whoever_has_hit_an_enemy_and_comes_back_before_it_falls_is_paid()
    {
        using var first = await Make();
        using var second = await Join(first);
        SetOut(first, second);
        first.Room.Tell(12);
        second.Room.Tell(12);
        second.Room.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
        var enemy = second.Room.Hear<StatusNpcApiParam>(EnemyStatusOperation, static message => message.Hp > 0).SyncId;
        Hit(second, 10);
        // Once the other one hears the hit, the room has counted it. Only then may the line of the
        // fighter be broken.
        first.Room.Hear<UpdateNpcHpApiParam>(EnemyHitsOperation);
        Lose(second, first);
        servers.Clock.Now += TimeSpan.FromMinutes(1);
        second.Return();
        Hear(second, DungeonPartyStatus.Playing);

        // The first deals the last blow, yet the second is paid for his 10 points from before the
        // break, though he was away for a minute.
        Hit(first, 1000);
        second.Room.Hear<GetRewardApiParam>(RewardOperation, reward => reward.SyncId == enemy);

        void Hit(Partner fighter, int value) =>
            fighter.Room.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-value], ElementValues = [0] } });
    }

    /// <summary>One has lost his line meanwhile.</summary>
    [Fact]
    public async Task A_spot_that_a_quest_asks_for_counts_once_for_each_of_the_party()
    {
        const int quest = 1, questOperation = 17, wanted = 3;
        var forever = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        var world = new TestWorld(servers.ContentFolder);
        world.WriteRows(new MasterScenario { Id = 1, Name = "", StartQuestId = quest, EndAt = forever, ExpireAt = forever });
        world.WriteRows(new MasterOpenQuest { Id = quest, ScenarioId = 1, TargetParams = [new() { TargetType = TargetType.Gimmick, TargetNum = wanted }] });
        // The rows are written into the content folder of running servers, which have to start
        // again to use them. This comes before the players are made.
        await servers.Restart();
        using var first = await Make();
        using var second = await Join(first);
        foreach (var player in new[] { first, second })
            await player.Web.Call(new QuestStartApi { Param = { QuestId = quest } });
        SetOut(first, second);

        Lose(second, first);
        Find(first);
        second.Return();
        // On his return he is shown that the spot has been found. He reports it once more all the
        // same, to try whether it counts twice.
        Assert.Equal(2, second.Room.Hear<StatusGimmickApiParam>(ObjectOperation, static message => message.SyncId == TestWorld.Label).State);
        Find(second);
        foreach (var player in new[] { first, second })
        {
            player.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
            // Three are wanted and one is found, so 2 remain for each. With both reports counted
            // it would be 1.
            Assert.Equal([wanted - 1], player.Room.Heard<StatusQuestApiParam>(questOperation).Last().Conditions);
        }

        static void Find(Partner partner) => partner.Room.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Label, State = 1 } });
    }

    [Fact]
    public async Task Waves_count_also_for_who_has_just_lost_his_line()
    {
        const int quest = 1, questOperation = 17;
        var forever = new DateTime(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        var world = new TestWorld(servers.ContentFolder);
        world.WriteRows(new MasterScenario { Id = 1, Name = "", StartQuestId = quest, EndAt = forever, ExpireAt = forever });
        world.WriteRows(new MasterOpenQuest
        {
            Id = quest, ScenarioId = 1, TargetParams = [new() { TargetType = TargetType.ClearWaveEvent, TargetValue = 3, TargetNum = 2 }],
        });
        await servers.Restart();
        using var first = await Make();
        using var second = await Join(first);
        await second.Web.Call(new QuestStartApi { Param = { QuestId = quest } });
        SetOut(first, second);

        Lose(second, first);
        Win(first);
        Hear(first, DungeonPartyStatus.Cleared);
        second.Return();
        // The quest wants 2 and one counts for the waves that the first has beaten, so 1 remains
        // although the second was away all that time.
        Assert.Equal([1], second.Room.Hear<StatusQuestApiParam>(questOperation).Conditions);
    }

    [Fact]
    public async Task Who_comes_back_after_his_partys_end_goes_on_in_the_field()
    {
        using var first = await Make();
        using var second = await Join(first);
        SetOut(first, second);
        Lose(first, second);
        // Nobody is left in the room to hear him go, so Lose, which waits for a friend's notice,
        // can't be used.
        second.Room.Dispose();
        using var others = await Make();
        // While the party is out, a search for its number gives an error; when it has ended, there
        // is none. The minute in each round also keeps the search within the number of tries
        // allowed, as too many would give an error of their own.
        for (var minutes = 0; (await Search(others, first.Number)).ErrorMessage is not null; minutes++)
        {
            Assert.True(minutes < 900, "The party never ends.");        // it counts from when the room has noticed the second loss
            servers.Clock.Now += TimeSpan.FromMinutes(1);
            // Real time, not that of the test clock: it gives the servers a moment to act on the
            // minute that has passed.
            await Task.Delay(100);
        }

        first.Return(await first.Web.Login());
        Assert.Equal(FieldZone, first.Room.Map.Resume.ZoneId);
    }

    [Fact]
    public async Task A_lost_friend_counts_as_standing_and_the_fallen_win_with_the_others()
    {
        using var first = await Make();
        using var second = await Join(first);
        SetOut(first, second);
        Lose(first, second);
        second.Room.Tell(12, hp: 0);
        second.Room.Hear<DeadPcNotifyApiParam>(FallenOperation);
        await second.Web.Call(new UserReviveApi { Param = { UserCharaIds = [second.Room.Map.Resume.CharaId] } });       // the last time
        servers.Clock.Now += TimeSpan.FromSeconds(40);
        second.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        // The second has fallen and the first is away. If a lost member didn't count as standing,
        // the party would have failed within these 40 seconds.
        Assert.DoesNotContain(second.Room.Heard<StatusDungeonApiParam>(StatusOperation), static status => status.PartyStatus == DungeonPartyStatus.Failed);

        first.Return();
        Win(first);

        Hear(second, DungeonPartyStatus.Cleared);
        // The first notice of his fall was taken out above, so this is a later one, and it sets no
        // time limit for helping him up.
        Assert.Equal(default, second.Room.Hear<DeadPcNotifyApiParam>(FallenOperation, message => message.UserId == second.Room.UserId).ReviveExpires);
        first.Room.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Exit, State = 1 } });       // nobody is left who could help
        foreach (var player in new[] { first, second })
        {
            Hear(player, DungeonPartyStatus.Finished);
            Assert.Equal(50, player.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } }).Clear!.Money);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public async Task Three_win_together_whoever_of_them_gets_lost_on_the_way(int lost)
    {
        using var first = await Make();
        using var second = await Join(first);
        using var third = await Join(first);
        Partner[] party = [first, second, third];
        foreach (var player in party)
            GetReady(player);
        foreach (var player in party)
            Hear(player, DungeonPartyStatus.Playing);
        // Picks the next one in the party, with 2 followed by 0, so the fighter is never the one
        // who gets lost.
        var fighter = party[(lost + 1) % party.Length];
        Lose(party[lost], fighter);
        Win(fighter);

        Hear(fighter, DungeonPartyStatus.Cleared);
        party[lost].Return();
        // Nobody uses the exit here. The run ends by time, also for the one who has come back only
        // after the victory, and he gets the same 50.
        servers.Clock.Now += TimeSpan.FromSeconds(301);
        foreach (var player in party)
        {
            Hear(player, DungeonPartyStatus.Finished);
            Assert.Equal(50, player.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } }).Clear!.Money);
            Assert.StartsWith("1-", (await player.Web.Login()).Room.Id);       // back in the field
        }
    }

    [Fact]
    public async Task The_others_hear_of_whoever_gives_up()
    {
        using var first = await Make();
        using var second = await Join(first);
        SetOut(first, second);
        first.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());

        Assert.Contains("帰りました", second.Room.Hear<TickerNotifyApiParam>((int)RoomNotice.Ticker).Text);
        // The news goes to those who stay and not to the one who has given up.
        Assert.Empty(first.Room.Heard<TickerNotifyApiParam>((int)RoomNotice.Ticker));
    }

    [Fact]
    public async Task Friends_help_nobody_up_where_that_is_forbidden()
    {
        using var free = await Make();
        using var strict = await Make(TestWorld.PaidDungeonId);
        // The number of times that friends may help each other up comes with the map on entering:
        // 3 in the ordinary dungeon, 0 in the paid one.
        Assert.Equal((3, 0), (free.Room.Map.ReviveRemains, strict.Room.Map.ReviveRemains));
    }

    [Fact]
    public async Task Nobody_finds_a_party_by_trying_all_numbers()
    {
        using var party = await Make();
        using var stranger = await Come();
        // Ten guesses are answered. The eleventh search is refused even with the right number, so
        // that he learns nothing from it, and works again after a minute.
        for (var guess = 0; guess < 10; guess++)
            Assert.True((await Search(stranger, guess)).Success);
        Assert.NotEmpty((await Search(stranger, party.Number)).ErrorMessage!);
        servers.Clock.Now += TimeSpan.FromMinutes(1);
        Assert.NotNull((await Search(stranger, party.Number)).Room);
    }

    [Fact]
    public async Task Friends_are_invited_and_led_to_the_party_that_a_stranger_does_not_find()
    {
        using var first = await Make();
        var (friend, stranger) = (await Come(), await Come());
        // Follows both, but only the friend follows back. An invitation needs both directions:
        // naming the stranger alone fails, while with the friend beside him the call succeeds.
        await first.Web.Call(new FollowFollowApi { Param = { ToUserIds = [friend.Id, stranger.Id] } });
        await friend.Web.Call(new FollowFollowApi { Param = { ToUserIds = [first.Id] } });
        var login = await friend.Web.Login();
        friend.Enter(login.Room, login.RoomTicket);
        Assert.False((await first.Web.Call(new DungeonInviteApi { Param = { UserIds = [stranger.Id] } })).Success);
        Assert.True((await first.Web.Call(new DungeonInviteApi { Param = { UserIds = [friend.Id, stranger.Id] } })).Success);
        Assert.StartsWith($"番号 {first.Number}", friend.Room.Hear<TickerNotifyApiParam>((int)RoomNotice.Ticker).Text);
        login = await friend.Web.Login();       // his window was closed before he had read it
        friend.Enter(login.Room, login.RoomTicket);
        Assert.StartsWith($"番号 {first.Number}", friend.Room.Hear<TickerNotifyApiParam>((int)RoomNotice.Ticker).Text);

        // The dungeon is marked as recruiting only for somebody with a friend waiting there, and
        // for him the search for any party leads to that friend.
        Assert.False(Assert.Single(await List(stranger)).RecruitingFlg);
        Assert.True(Assert.Single(await List(friend)).RecruitingFlg);
        var way = await friend.Web.Call(new DungeonRandomMatchingApi { Param = { DungeonId = TestWorld.PartyDungeonId } });
        friend.Enter(way.Room!, way.Ticket!);
        Assert.Equal(first.Number, Hear(friend, DungeonPartyStatus.Matching).PartyNumber);

        static async Task<List<MasterDungeon>> List(Partner player) =>
            (await player.Web.Call(new DungeonListApi())).MasterDungeons.FindAll(static dungeon => dungeon.Id == TestWorld.PartyDungeonId);
    }

    [Fact]
    public async Task A_friend_reads_each_invitation_once_and_another_one_after_a_while()
    {
        using var first = await Make();
        using var friend = await Come();
        await Befriend(first, friend);
        var login = await friend.Web.Login();
        friend.Enter(login.Room, login.RoomTicket);
        // Three calls that name the same friend 900 times each make 2,700 invitations, of which he
        // may read one.
        for (var call = 0; call < 3; call++)
            Assert.True((await first.Web.Call(new DungeonInviteApi { Param = { UserIds = [.. Enumerable.Repeat(friend.Id, 900)] } })).Success);
        Assert.Equal(1, CountInvitations());
        servers.Clock.Now += TimeSpan.FromSeconds(10);
        await first.Web.Call(new DungeonInviteApi { Param = { UserIds = [friend.Id] } });
        // Heard leaves the messages in the list, so the count includes the first invitation: 1 and
        // then 2.
        Assert.Equal(2, CountInvitations());

        int CountInvitations()
        {
            // Asked twice so that an invitation that goes out only after the first answer is
            // counted as well.
            friend.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
            friend.Room.Ask<SyncTimeApiResponse>(new SyncTimeApi());
            return friend.Room.Heard<TickerNotifyApiParam>((int)RoomNotice.Ticker).Count(news => news.Text!.StartsWith($"番号 {first.Number}"));
        }
    }

    [Fact]
    public async Task An_invitation_reaches_a_friend_who_is_still_on_his_way()
    {
        using var first = await Make();
        using var friend = await Come();
        await Befriend(first, friend);
        var login = await friend.Web.Login();
        // He has logged in but not entered a room, so the call reports no success. The invitation
        // is kept nevertheless and shown to him as he enters.
        Assert.False((await first.Web.Call(new DungeonInviteApi { Param = { UserIds = [friend.Id] } })).Success);

        friend.Enter(login.Room, login.RoomTicket);
        Assert.StartsWith($"番号 {first.Number}", friend.Room.Hear<TickerNotifyApiParam>((int)RoomNotice.Ticker).Text);
    }

    [Fact]
    public async Task Who_is_invited_where_he_cannot_go_yet_reads_what_is_missing()
    {
        const string missing = "きっぷ";
        // Uses up his ticket first: he sets out alone and gives up. After that he lacks what the
        // paid dungeon asks for.
        using var friend = await Make(TestWorld.PaidDungeonId);
        GetReady(friend);
        Hear(friend, DungeonPartyStatus.Playing);
        friend.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        var login = await friend.Web.Login();
        friend.Enter(login.Room, login.RoomTicket);

        using var host = await Make(TestWorld.PaidDungeonId);
        await Befriend(host, friend);
        Assert.True((await host.Web.Call(new DungeonInviteApi { Param = { UserIds = [friend.Id] } })).Success);
        friend.Room.Hear<TickerNotifyApiParam>((int)RoomNotice.Ticker, static news => news.Text!.Contains(missing));
        // The invitation is still delivered and names what is missing, and the search refuses him
        // with the same word.
        Assert.Contains(missing, (await Search(friend, host.Number)).ErrorMessage);
    }

    [Fact]
    public async Task The_way_in_is_paid_at_the_start_and_given_back_when_the_servers_end()
    {
        using var first = await Make(TestWorld.PaidDungeonId);
        using var second = await Join(first, TestWorld.PaidDungeonId);
        // Making or joining a party costs nothing yet; the ticket goes when the run starts, from 1
        // to 0.
        Assert.Equal(1, Tickets(await first.Web.Login()));
        SetOut(first, second);
        Assert.Equal(0, Tickets(await first.Web.Login()));
        second.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        Assert.Contains("きっぷ", (await second.Web.Call(new DungeonCreateApi { Param = { DungeonId = TestWorld.PaidDungeonId } })).ErrorMessage);

        await servers.Restart();
        // The same players on the restarted servers: new clients that carry the old tokens.
        using var back = new TestClient(servers.Running) { Token = first.Web.Token };
        using var gone = new TestClient(servers.Running) { Token = second.Web.Token };
        var login = await back.Login();
        // The first was still in the run when the servers ended and has his ticket back. The
        // second had given up before, so his stays spent.
        Assert.Equal((1, 0), (Tickets(login), Tickets(await gone.Login())));
        using var field = RoomClient.Enter(login, 10);
        Assert.Contains("券も", field.Hear<TickerNotifyApiParam>((int)RoomNotice.Ticker).Text);
    }

    [Fact]
    public async Task The_way_into_a_dungeon_that_was_lost_is_spent_also_when_the_servers_end()
    {
        using var player = await Make(TestWorld.PaidDungeonId);
        GetReady(player);
        Hear(player, DungeonPartyStatus.Playing);
        // After 601 seconds the run has failed. It is over before the restart, so nothing is given
        // back.
        servers.Clock.Now += TimeSpan.FromSeconds(601);
        Hear(player, DungeonPartyStatus.Failed);

        await servers.Restart();
        using var back = new TestClient(servers.Running) { Token = player.Web.Token };
        Assert.Equal(0, Tickets(await back.Login()));
    }

    [Fact]
    public async Task Who_has_sold_his_ticket_is_not_ready_and_nobody_pays_before_he_is()
    {
        using var first = await Make(TestWorld.PaidDungeonId);
        using var second = await Join(first, TestWorld.PaidDungeonId);
        await second.Web.Call(new ShopOtherSellApi
        {
            Param = { Items = [new() { Category = ItemCategory.Item, TypeId = TestWorld.EntryTicket, Amount = 1 }] },
        });
        // The one without a ticket reports first. If the room believed him, the first one's
        // readiness would complete the party and start the run.
        GetReady(second);
        GetReady(first);
        first.Room.Hear<ReadyDungeonNotifyApiParam>(ReadyOperation, message => message.UserId == second.Id && !message.Ready);
        Assert.Empty(first.Room.Heard<StartDungeonNotifyApiParam>(StartOperation));
        // The first still has his ticket, so a start that doesn't come about takes nothing from
        // anybody.
        Assert.Contains((await first.Web.Login()).UserItems, static item => item is { ItemId: TestWorld.EntryTicket, Amount: 1 });
    }

    /// <summary>His place was given up after a minute; the others have paid and set out.</summary>
    [Fact]
    public async Task Who_comes_late_is_let_in_and_pays_as_the_others_have()
    {
        using var first = await Make(TestWorld.PaidDungeonId);
        using var second = await Join(first, TestWorld.PaidDungeonId);
        Lose(second, first);
        servers.Clock.Now += TimeSpan.FromSeconds(61);
        first.Room.Hear<StatusDungeonApiParam>(StatusOperation, static status => status.Members.Count == 1);
        servers.Clock.Now += TimeSpan.FromSeconds(2);
        GetReady(first);
        Hear(first, DungeonPartyStatus.Playing);

        // His old way in still works after his seat was given up, because he lost his line and
        // didn't leave. He becomes the second member again and his ticket is taken now.
        second.Return();
        Assert.Equal(2, Hear(second, DungeonPartyStatus.Playing).Members.Count);
        Assert.Equal(0, Tickets(await second.Web.Login()));
    }

    [Fact]
    public async Task Who_has_left_the_lobby_gets_nothing_of_what_the_others_win()
    {
        using var first = await Make(TestWorld.PaidDungeonId);
        using var second = await Join(first, TestWorld.PaidDungeonId);
        second.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        servers.Clock.Now += TimeSpan.FromSeconds(2);
        GetReady(first);
        Hear(first, DungeonPartyStatus.Playing);

        // Whoever has left by his own choice can't use his old way in: an assertion fails while
        // entering. Room is assigned only after a successful entry, so it still holds the earlier
        // client with its open line.
        Assert.Throws<Xunit.Sdk.NotEqualException>(second.Return);
        second.Room.Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = true } });
        second.Room.Ask<EnterFieldApiResponse>(new EnterFieldApi { Param = { View = [0, 0, 60, 60] } });
        second.Room.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Chest, State = 1 } });
        first.Room.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
        // He calls the wave and beats the enemies over that old line, and still no reward may
        // reach him.
        Win(second);        // his line still stands
        Assert.Empty(second.Room.Heard<GetRewardApiParam>(RewardOperation));
    }

    /// <summary>Three lines that break, leave and get ready as it comes. The others always set out in the end.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public async Task Whatever_happens_in_the_lobby_those_who_stay_set_out(int seed)
    {
        // A fixed seed gives the same steps again, so a case that fails can be repeated.
        var random = new Random(seed);
        using var first = await Make();
        using var second = await Join(first);
        using var third = await Join(first);
        for (var step = 0; step < 12; step++)
        {
            // The first stays untouched, so the party exists throughout and its number remains
            // good for the searches below.
            var player = random.Next(2) == 0 ? second : third;
            switch (random.Next(4))
            {
                case 0:
                    player.Room.Dispose();
                    player.Return();
                    break;
                case 1:
                    player.Room.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
                    // Having left, he needs a new seat and ticket. Enter remembers them, so a
                    // later Return uses this way and not the old one.
                    var seat = await Search(player, first.Number);
                    player.Enter(seat.Room!, seat.Ticket!);
                    break;
                default:
                    player.Room.Send(new ReadyDungeonNotifyApi { Param = { Ready = random.Next(2) == 0 } });
                    break;
            }
        }

        second.Room.Dispose();
        servers.Clock.Now += TimeSpan.FromSeconds(2);       // by then they have seen who has left
        // The second is away while the others get ready. The run may start only when he is back
        // and ready, and all three have to be in it.
        GetReady(third);
        GetReady(first);
        second.Return();
        GetReady(second);
        foreach (var player in new[] { first, second, third })
            Assert.Equal(3, Hear(player, DungeonPartyStatus.Playing).Members.Count);
    }

    /// <summary>
    /// Registers a player without entering a room: Room stays null until Enter is called.
    /// </summary>
    async Task<Partner> Come()
    {
        var web = await TestClient.Register(servers.Running);
        return new Partner(web, (await web.Login()).User.Id);
    }

    async Task<Partner> Make(int dungeon = TestWorld.PartyDungeonId)
    {
        var partner = await Come();
        var way = await partner.Web.Call(new DungeonCreateApi { Param = { DungeonId = dungeon } });
        partner.Enter(way.Room!, way.Ticket!);
        // Only the maker's Number is set. Whoever joins keeps 0, so searches and invitations must
        // be checked against the partner who made the party.
        partner.Number = Hear(partner, DungeonPartyStatus.Matching).PartyNumber;
        return partner;
    }

    async Task<Partner> Join(Partner friend, int dungeon = TestWorld.PartyDungeonId)
    {
        var partner = await Come();
        var way = await Search(partner, friend.Number, dungeon);
        partner.Enter(way.Room!, way.Ticket!);
        // Waits until he is in the party before returning, so that several calls of Join fill the
        // seats in their order.
        Hear(partner, DungeonPartyStatus.Matching);
        return partner;
    }

    static async Task Befriend(Partner one, Partner other)
    {
        await one.Web.Call(new FollowFollowApi { Param = { ToUserIds = [other.Id] } });
        await other.Web.Call(new FollowFollowApi { Param = { ToUserIds = [one.Id] } });
    }

    /// <summary>
    /// Defaults to the ordinary party dungeon; for a party in the paid one its id must be passed
    /// along with the number.
    /// </summary>
    static Task<DungeonSearchApiResponse> Search(Partner partner, int number, int dungeon = TestWorld.PartyDungeonId) =>
        partner.Web.Call(new DungeonSearchApi { Param = { DungeonId = dungeon, PartyNumber = $"{number}" } });

    static void HearNotReady(Partner partner) =>
        partner.Room.Hear<ReadyDungeonNotifyApiParam>(ReadyOperation, message => message.UserId == partner.Id && !message.Ready);

    /// <summary>One of the party beats all waves.</summary>
    void Win(Partner fighter)
    {
        // Steps near the enemies first, because hits from too far away don't count.
        fighter.Room.Tell(12);
        fighter.Room.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
        for (var wave = 0; wave < 2; wave++)
        {
            // Takes only a status with health left, so that one of an enemy already beaten isn't
            // mistaken for the next wave.
            var enemy = fighter.Room.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.Hp > 0).SyncId;
            fighter.Room.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-1000], ElementValues = [0] } });
            fighter.Room.Hear<DeadNpcNotifyApiParam>(35, message => message.SyncId == enemy);
            // The clock has to move for the next wave to come and, after the second, for the run
            // to be cleared.
            servers.Clock.Now += TimeSpan.FromSeconds(5);
        }
    }

    /// <summary>
    /// No entry for the ticket counts as 0.
    /// </summary>
    static int Tickets(SchoolLoginApiResponse login) => login.UserItems.Find(item => item.ItemId == TestWorld.EntryTicket)?.Amount ?? 0;

    static void SetOut(Partner first, Partner second)
    {
        GetReady(first);
        GetReady(second);
        // Waits for the first one only. The second's own Playing status stays in his list, and
        // this is for parties of two: with a third member the run wouldn't start.
        Hear(first, DungeonPartyStatus.Playing);
    }

    /// <summary>
    /// Only sends and doesn't wait. Where the order between two players matters, the caller must
    /// first hear the effect.
    /// </summary>
    static void GetReady(Partner partner) => partner.Room.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });

    /// <summary>His line breaks, and the room has noticed: from then on it counts how long he is away.</summary>
    static void Lose(Partner partner, Partner friend)
    {
        // The friend must be in the same room with an open line. Wait here before moving the
        // clock, or the time might pass before the absence has begun.
        partner.Room.Dispose();
        friend.Room.Hear<LeaveNotifyApiParam>(LeaveOperation, message => message.UserId == partner.Id);
    }

    static StatusDungeonApiParam Hear(Partner partner, DungeonPartyStatus status) =>
        partner.Room.Hear<StatusDungeonApiParam>(StatusOperation, message => message.PartyStatus == status);

    /// <summary>A player's device, with the way by which he came last.</summary>
    sealed class Partner(TestClient web, int userId) : IDisposable
    {
        /// <summary>
        /// Does nothing until Enter has stored a way, so Return without a login is of use only
        /// after that.
        /// </summary>
        Action enter = () => { };

        public int Id => userId;
        public TestClient Web => web;
        public RoomClient Room { get; private set; } = null!;
        public int Number { get; set; }

        public void Enter(WebAPI.Model.RoomInfo room, byte[] ticket)
        {
            // Keeps the old client aside, since enter overwrites Room. The new line is opened
            // before the old one is closed, so the player is never without one when he changes
            // rooms.
            var (id, address, last) = (room.Id, room.Address, Room);
            enter = () => Room = RoomClient.Enter(id, address, ticket, 12, userId);
            enter();
            last?.Dispose();
        }

        /// <summary>
        /// Comes by a new login to wherever the servers now place him, and closes the old line
        /// first. The stored way stays as it was, so a later Return without a login still leads to
        /// the earlier room.
        /// </summary>
        public void Return(SchoolLoginApiResponse login)
        {
            Room?.Dispose();
            Room = new RoomClient { UserId = userId };
            Room.Join(login.Room.Id, login.Room.Address, login.RoomTicket);
        }

        /// <summary>
        /// Enters again with the same room and ticket. It doesn't close the present line; a test
        /// that wants a broken one calls Lose or disposes Room beforehand.
        /// </summary>
        public void Return() => enter();

        public void Dispose()
        {
            Room?.Dispose();
            Web.Dispose();
        }
    }
}
