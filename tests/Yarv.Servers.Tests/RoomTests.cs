/*
 * Plays through the rooms with real clients: players seeing each other, enemies and their owners,
 * falling and revival, resuming, and crossing into the next zone. Every test starts servers of its
 * own, whose clock stands still until the test moves it, so respawns and revivals come by jumps of
 * that clock. Clients send or ask, then wait for a matching notice. Before claiming that nothing
 * came, several tests first ask for the time, which makes a round trip through the room. Cross and
 * Status build the connections and enemy reports that several tests need.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class RoomTests
{
    /// <summary>
    /// Hear and Heard look messages up by these numbers, so each must belong to the message type it
    /// is used with.
    /// </summary>
    const int StatusOperation = 22, EnemyStatusOperation = 32, EnemyHitsOperation = 34, EnemyDeathOperation = 35, RewardOperation = 14, LeaveOperation = 42, FallenOperation = 25, RevivedOperation = 27;

    [Fact]
    public async Task Two_players_see_each_other_come_and_go()
    {
        await using var servers = await TestServers.Start();
        using var first = await RoomClient.Enter(servers.Running, 10, "ひなた");
        using var second = await RoomClient.Enter(servers.Running, 12, "そうた");

        // Each hears the place where the other entered: 12 for the second, 10 for the first.
        Assert.Equal(12, first.Hear<StatusPcApiParam>(StatusOperation, message => message.UserId == second.UserId).Pos[0]);
        Assert.Equal(10, second.Hear<StatusPcApiParam>(StatusOperation, message => message.UserId == first.UserId).Pos[0]);
        var described = first.Ask<InfoPcApiResponse>(new InfoPcApi { Param = { UserId = second.UserId } });
        Assert.Equal(("そうた", 1000100, 601000101, -1), (described.UserName, described.BaseCharaId, described.WeaponId, described.AvatarHeadId));

        second.Tell(79);        // out of sight: told once more, and then no longer
        second.Tell(78);
        // Leaving is asked for after both positions were told, so once the notice arrives below,
        // the list of positions can be judged.
        second.Ask<ExitMapApiResponse>(new ExitMapApi { Param = { Main = true } });
        Assert.Equal(second.UserId, first.Hear<LeaveNotifyApiParam>(LeaveOperation).UserId);
        // Places up to 50 are dropped, as they come from before the move. Of 79 and 78 only the
        // first may remain.
        Assert.Equal([79f], first.Heard<StatusPcApiParam>(StatusOperation).Select(message => message.Pos[0]).Where(x => x > 50));
    }

    [Fact]
    public async Task Who_still_chooses_his_character_is_not_there_yet()
    {
        // Status 0 leaves the new player before the choice of a character; the default would put
        // him past the lessons.
        await using var servers = await TestServers.Start(startStatus: 0);
        using var web = await TestClient.Register(servers.Running);
        using var newcomer = RoomClient.Enter(await web.Login(), 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        // Both make a round trip, so a status of the newcomer would have had its chance to reach
        // the friend before the list is found empty.
        newcomer.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        friend.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(friend.Heard<StatusPcApiParam>(StatusOperation));

        // The choice goes over the web, not the room. The next position told in the room is then
        // enough to make him visible.
        await web.Call(new UserAddFirstCharaApi { Param = { InitialPlayerCharaId = 1 } });
        newcomer.Tell(11);
        Assert.Equal(newcomer.UserId, friend.Hear<StatusPcApiParam>(StatusOperation).UserId);
    }

    [Fact]
    public async Task The_first_who_tells_of_an_enemy_steers_it_until_he_leaves()
    {
        await using var servers = await TestServers.Start();
        using var first = await RoomClient.Enter(servers.Running, 10);
        using var second = await RoomClient.Enter(servers.Running, 12);
        // An enemy nobody has told of yet has owner 0, and stands at x = 20 with 100 points.
        var free = first.Hear<StatusNpcApiParam>(EnemyStatusOperation);
        Assert.Equal((0, 100, 20f), (free.OwnerId, free.Hp, free.Pos[0]));
        Assert.Equal(TestWorld.EnemyId, first.Ask<InfoNpcApiResponse>(new InfoNpcApi { Param = { SyncId = free.SyncId } }).EnemyId);

        first.Send(Status(first, free.SyncId, 21, 100));
        second.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.OwnerId == first.UserId && message.Pos[0] == 21);
        // The second player claims the enemy at 25. The room must keep to the first owner and go
        // on telling 21.
        second.Send(Status(second, free.SyncId, 25, 100));
        second.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.OwnerId == first.UserId && message.Pos[0] == 21);

        first.Dispose();
        // Statuses from before the first claim also have owner 0, but x = 20, so they are skipped.
        // The enemy becomes free where its owner left it, at 21, and not at its starting place.
        Assert.Equal(21, second.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.OwnerId == 0 && message.Pos[0] != 20).Pos[0]);
    }

    [Fact]
    public async Task A_beaten_enemy_pays_everybody_who_hit_it_and_comes_back()
    {
        await using var servers = await TestServers.Start();
        using var first = await RoomClient.Enter(servers.Running, 10);
        using var second = await RoomClient.Enter(servers.Running, 12);
        var enemy = first.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;

        // Two hits in one message take 60 of the 100 points, which leaves 40 for the second player
        // to finish off.
        first.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-30, -30], ElementValues = [0, 0] } });
        // Waiting here puts the first player's hits before the deadly one, so both have a share in
        // the enemy.
        Assert.Equal([-30, -30], second.Hear<UpdateNpcHpApiParam>(EnemyHitsOperation).Values);
        second.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-40], ElementValues = [0] } });
        foreach (var player in new[] { first, second })
        {
            Assert.Equal(enemy, player.Hear<DeadNpcNotifyApiParam>(EnemyDeathOperation).SyncId);
            var paid = player.Hear<GetRewardApiParam>(RewardOperation).Reward;
            // Each gets the whole 7, not a part by damage done, and no items.
            Assert.Equal((7, 0), (paid.Money, paid.Items!.Count));
        }

        servers.Clock.Now += TimeSpan.FromSeconds(13);
        // The enemy returns under a new SyncId. Waiting for a different id also skips statuses of
        // the dead one.
        Assert.NotEqual(enemy, first.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.SyncId != enemy).SyncId);
    }

    [Fact]
    public async Task Who_sits_on_a_boss_falls_with_him()
    {
        await using var servers = await TestServers.Start();
        using var player = await RoomClient.Enter(servers.Running, 70);
        player.Tell(70);
        player.Ask<InfoNpcApiResponse>(new InfoNpcApi());         // the room has heard where the player stands
        servers.Clock.Now += TimeSpan.FromSeconds(3);
        // Two enemies stand at x = 75, and which is heard first is not settled. Both ids are
        // collected, and the room is then asked which one is the boss.
        var one = player.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.Pos[0] == 75).SyncId;
        var other = player.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.Pos[0] == 75 && message.SyncId != one).SyncId;
        var boss = player.Ask<InfoNpcApiResponse>(new InfoNpcApi { Param = { SyncId = one } }).EnemyId == TestWorld.BossId ? one : other;
        // Only the boss is hit, with all of his 100 points, yet two deaths must follow.
        player.Send(new UpdateNpcHpApi { Param = { SyncId = boss, Values = [-100], ElementValues = [0] } });
        // The deaths may come in either order, so both sides are sorted before they are compared.
        Assert.Equal(new[] { one, other }.Order(), new[] { player.Hear<DeadNpcNotifyApiParam>(EnemyDeathOperation), player.Hear<DeadNpcNotifyApiParam>(EnemyDeathOperation) }.Select(dead => dead.SyncId).Order());
    }

    [Fact]
    public async Task A_hit_that_never_reached_the_owner_is_forgotten_after_a_while()
    {
        await using var servers = await TestServers.Start();
        using var owner = await RoomClient.Enter(servers.Running, 10);
        using var friend = await RoomClient.Enter(servers.Running, 12);
        var enemy = owner.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;
        // With no hits outstanding the room takes the owner's word: told 100, kept 100.
        Assert.Equal(100, After(100));
        friend.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-40], ElementValues = [0] } });
        // Once the owner has the notice, the room has surely taken in the hit, and the next report
        // is measured against it.
        owner.Hear<UpdateNpcHpApiParam>(EnemyHitsOperation);
        // The owner still tells 100, as if he knew nothing of the hit, so the room takes the 40
        // off itself: 100 - 40 = 60.
        Assert.Equal(60, After(100));
        servers.Clock.Now += TimeSpan.FromSeconds(2.5);
        // After 2.5 seconds the hit no longer counts. A told 90 stays 90, where a remembered hit
        // would give 50.
        Assert.Equal(90, After(90));

        // Reports the enemy as its owner and reads back what the room made of it. Both go over the
        // same client, the question after the report.
        int After(int told)
        {
            owner.Send(Status(owner, enemy, 20, told));
            return owner.Ask<InfoNpcApiResponse>(new InfoNpcApi { Param = { SyncId = enemy } }).Hp;
        }
    }

    [Fact]
    public async Task Who_falls_is_helped_up_by_a_friend_beside_him()
    {
        await using var servers = await TestServers.Start();
        using var first = await RoomClient.Enter(servers.Running, 10);
        using var second = await RoomClient.Enter(servers.Running, 12);
        first.Hear<StatusPcApiParam>(StatusOperation);
        // The fall is told twice on purpose; the friend must hear of one death only, which is
        // checked at the end.
        first.Tell(10, hp: 0);
        first.Tell(10, hp: 0);
        Assert.Equal((first.UserId, 3), Of(second.Hear<DeadPcNotifyApiParam>(FallenOperation)));
        // Nobody sends a request for help. The friend stands at 12, two away from the fallen at
        // 10, and the passing of 11 seconds brings the revival.
        servers.Clock.Now += TimeSpan.FromSeconds(11);
        var up = first.Hear<ExecuteReviveApiParam>(RevivedOperation);
        // One of the three revivals is used up, which leaves 2, and the character gets up with 200
        // points.
        Assert.Equal((first.UserId, 2, 200), (up.UserId, up.ReviveRemains, up.ReviveUserCharas.Single().Hp));
        Assert.Empty(second.Heard<DeadPcNotifyApiParam>(FallenOperation));
        // The count belongs to the player and not to the room: the next room must also know of 2.
        using var next = Cross(first, 10, isMain: false);
        Assert.Equal(2, next.Map.ReviveRemains);

        static (int, int) Of(DeadPcNotifyApiParam message) => (message.UserId, message.ReviveRemains);
    }

    [Fact]
    public async Task Who_has_paid_gets_up_even_if_his_game_ends_before_the_room_hears_of_it()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        // The inner scope closes the connection after the payment but before any ticket is used in
        // the room.
        using (var fallen = RoomClient.Enter(await web.Login(), 10))
        {
            fallen.Tell(10, hp: 0);
            fallen.Hear<DeadPcNotifyApiParam>(FallenOperation);
            await web.Call(new UserReviveApi { Param = { UserCharaIds = [fallen.Map.Resume.CharaId] } });
        }

        await servers.Restart();
        // The restarted servers need a new web client. The token carries over who the player is.
        using var again = new TestClient(servers.Running) { Token = web.Token };
        var login = await again.Login();
        using var player = RoomClient.Enter(login, 10);
        // The payment outlived the restart, so the new login hands out a ticket for it.
        player.Send(new UseOperationTicketApi { Param = { Data = login.Tickets! } });
        player.Hear<ExecuteReviveApiParam>(RevivedOperation);
        player.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        // Once the ticket is used, a further login must not offer it again.
        Assert.Empty((await again.Login()).Tickets!);
    }

    [Fact]
    public async Task Who_has_paid_gets_up_where_he_is_even_if_his_former_line_still_hangs()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        using var former = RoomClient.Enter(await web.Login(), 75);
        // The clock does not run by itself, so without this step both connections would begin at
        // the same moment.
        servers.Clock.Now += TimeSpan.FromSeconds(1);
        // The player goes on in the next zone as his main connection, while the former one stays
        // open until the test ends.
        using var here = Cross(former, 85, isMain: true);
        here.Tell(85, hp: 0);
        here.Hear<DeadPcNotifyApiParam>(FallenOperation);
        var answer = await web.Call(new UserReviveApi { Param = { UserCharaIds = [here.Map.Resume.CharaId] } });
        // The ticket is used on the newer connection, and the revival must come there although the
        // old one still stands.
        here.Send(new UseOperationTicketApi { Param = { Data = answer.Tickets! } });
        here.Hear<ExecuteReviveApiParam>(RevivedOperation);
    }

    [Fact]
    public async Task Who_has_paid_once_gets_up_once_with_however_many_tickets()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        using var fallen = RoomClient.Enter(await web.Login(), 10);
        fallen.Tell(10, hp: 0);
        fallen.Hear<DeadPcNotifyApiParam>(FallenOperation);
        // One payment yields tickets twice: here in the answer to the payment, and below at a
        // login ten seconds later.
        var first = (await web.Call(new UserReviveApi { Param = { UserCharaIds = [fallen.Map.Resume.CharaId] } })).Tickets!;
        servers.Clock.Now += TimeSpan.FromSeconds(10);
        var second = (await web.Login()).Tickets!;

        fallen.Send(new UseOperationTicketApi { Param = { Data = second } });
        fallen.Hear<ExecuteReviveApiParam>(RevivedOperation);
        // He must be up again before he can fall a second time. That second fall is not paid for.
        fallen.Tell(10);
        fallen.Tell(10, hp: 0);
        // This ticket was never used itself, but its payment is spent, so it must not raise him.
        fallen.Send(new UseOperationTicketApi { Param = { Data = first } });
        // The round trip gives a wrong revival time to arrive before the list is found empty.
        fallen.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(fallen.Heard<ExecuteReviveApiParam>(RevivedOperation));
    }

    /// <summary>
    /// A full 100 comes back as -1 and not as a number. One point less is kept as 99, and 0 stays
    /// 0, so neither is mistaken for full.
    /// </summary>
    [Theory]
    [InlineData(100, -1)]
    [InlineData(99, 99)]
    [InlineData(0, 0)]
    public async Task Who_lacked_nothing_comes_back_so_whatever_room_for_more_he_has_got(int told, int kept)
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        var login = await web.Login();
        using (var client = new RoomClient())
        {
            client.Join(login.Room.Id, login.Room.Address, login.RoomTicket);
            client.Tell(12, told);
            // Leaving is asked for and answered before the client closes, so the told points have
            // reached the room before the next login.
            client.Ask<ExitMapApiResponse>(new ExitMapApi());
        }

        login = await web.Login();
        using var back = new RoomClient();
        back.Join(login.Room.Id, login.Room.Address, login.RoomTicket);
        Assert.Equal(kept, back.Map.Resume.Characters.Single().Hp);
    }

    [Fact]
    public async Task Players_go_on_as_they_were_after_a_restart_and_come_back_well_from_the_school()
    {
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        var login = await web.Login();
        using (var client = new RoomClient())
        {
            // Join passes no place, so what Resume holds is the servers' own knowledge: first the
            // usual start at (12, 5), later what was saved.
            client.Join(login.Room.Id, login.Room.Address, login.RoomTicket);
            Assert.Equal((12, 5), (client.Map.Resume.Pos[0], client.Map.Resume.Pos[1]));
            client.Tell(33.5f, hp: 40);
            client.Ask<ExitMapApiResponse>(new ExitMapApi());
        }

        await servers.Restart();
        // Token and step are carried over from the old client, so the restarted servers meet the
        // same player at the same point.
        using var again = new TestClient(servers.Running) { Token = web.Token, Step = web.Step };
        login = await again.Login();
        using var back = new RoomClient();
        back.Join(login.Room.Id, login.Room.Address, login.RoomTicket);
        Assert.Equal((33.5f, 40), (back.Map.Resume.Pos[0], back.Map.Resume.Characters.Single().Hp));
        back.Ask<ExitMapApiResponse>(new ExitMapApi());
        // Entering anew over a connection that has just left brings no character states, unlike
        // the join after a login above.
        Assert.Empty(back.Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = true } }).Resume.Characters);
    }

    /// <summary>No status tells of him until the player changes to him.</summary>
    [Fact]
    public async Task Who_waits_in_the_party_keeps_what_he_was_given_and_what_works_on_him()
    {
        const int strength = 7;
        await using var servers = await TestServers.Start();
        using var web = await TestClient.Register(servers.Running);
        using var player = RoomClient.Enter(await web.Login(), 12);
        // The second character of the deck, who is not the one being played.
        var waiting = (await web.Call(new DeckCurrentApi())).UserCharacters[1].Id;
        // One status tells of him, with 10 of 100 points and one enchant. After it, his state
        // changes only through messages that name his id.
        player.Send(new StatusPcApi
        {
            Param = { CharaId = waiting, Pos = [12, 5], Velocity = [0, 0], View = [-18, -25, 60, 60], Hp = 10, MaxHp = 100, Enchants = [new() { Id = strength }] },
        });
        player.Tell(12);
        player.Send(new UpdatePcHpApi { Param = { CharaId = waiting, Type = 2, Value = 30 } });
        // 10 points and the 30 given make 40, and the enchant is untouched.
        Assert.Equal((40, strength), Waiting());
        // The meal names the resulting points, so 60 replaces the 40 and is not added to it.
        player.Send(new MealPcApi { Param = { ToUserId = player.UserId, FoodId = 800000101, Characters = [new() { Id = waiting, Hp = 60 }] } });
        Assert.Equal((60, strength), Waiting());

        (int, int) Waiting()
        {
            // Entering the map again makes the room hand out the states it keeps. Single fails if
            // the character or his enchant is missing or doubled.
            var map = player.Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = true } });
            var state = map.Resume.Characters.Single(character => character.Id == waiting);
            return (state.Hp, state.Enchants!.Single().Id);
        }
    }

    [Fact]
    public async Task Who_crosses_a_border_is_seen_on_both_sides_until_he_is_over()
    {
        await using var servers = await TestServers.Start();
        using var walker = await RoomClient.Enter(servers.Running, 75);
        using var behind = await RoomClient.Enter(servers.Running, 72);
        using var pioneer = await RoomClient.Enter(servers.Running, 79);
        // The pioneer only serves to bring a listener to the far side, at 85.
        using var ahead = Cross(pioneer, 85, isMain: true);
        var border = walker.Ask<EnterFieldApiResponse>(new EnterFieldApi()).RelayArea.Single();
        Assert.Equal((TestWorld.NextZone, 70f, 1), (border.ZoneId, border.Rect[0], border.ConnectDir));

        // A second connection of the same player that is not his main one: he looks over the
        // border while he still walks on the near side.
        using var scout = Cross(walker, 75, isMain: false);
        // Told once, over the old connection, and heard in both rooms.
        walker.Tell(79);
        behind.Hear<StatusPcApiParam>(StatusOperation, message => message.UserId == walker.UserId && message.Pos[0] == 79);
        ahead.Hear<StatusPcApiParam>(StatusOperation, message => message.UserId == walker.UserId && message.Pos[0] == 79);

        // The two connections change roles before the old one leaves, so the far room already has
        // him as a main player when the near one loses him.
        walker.Send(new PromoteConnectionApi { Param = { Main = false } });
        scout.Send(new PromoteConnectionApi { Param = { Main = true } });
        walker.Ask<ExitMapApiResponse>(new ExitMapApi());
        behind.Hear<LeaveNotifyApiParam>(LeaveOperation, message => message.UserId == walker.UserId);
        scout.Tell(81);
        ahead.Hear<StatusPcApiParam>(StatusOperation, message => message.UserId == walker.UserId && message.Pos[0] == 81);
        // The status at 81 is awaited first. A leave notice on the far side would mean that he
        // vanished there while crossing.
        Assert.Empty(ahead.Heard<LeaveNotifyApiParam>(LeaveOperation));
    }

    [Fact]
    public async Task Enemies_are_heard_of_in_their_own_room_only_and_no_border_leads_into_a_dungeon()
    {
        await using var servers = await TestServers.Start();
        var scout = await RoomClient.Enter(servers.Running, 60);
        using var ahead = Cross(scout, 60, isMain: true);
        // The scout was only needed to get a ticket into the next room; his other connection stays
        // there as the listener.
        scout.Dispose();
        using var walker = await RoomClient.Enter(servers.Running, 60);
        using var friend = await RoomClient.Enter(servers.Running, 60);
        // The walker is present in the listener's room too, so his enemy report could leak over if
        // rooms did not keep enemies apart.
        using var overTheBorder = Cross(walker, 60, isMain: false);
        var enemy = walker.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;
        walker.Send(Status(walker, enemy, 61, 90));
        // The friend hearing it shows that the report was accepted and passed on before the far
        // room is checked.
        friend.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.OwnerId == walker.UserId);
        ahead.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(ahead.Heard<StatusNpcApiParam>(EnemyStatusOperation));

        // Sent and not asked, because no answer may come. The round trip below gives one the time
        // to arrive.
        walker.Send(new GetNextRoomApi { Param = { ZoneId = TestWorld.DungeonZone, Pos = [60, 5] } });
        walker.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        Assert.Empty(walker.Heard<GetNextRoomApiResponse>(new GetNextRoomApi().GetOperationCode()));
    }

    [Fact]
    public async Task Who_is_carried_over_a_border_by_a_taxi_still_arrives_at_his_stop()
    {
        await using var servers = await TestServers.Start();
        using var rider = await RoomClient.Enter(servers.Running, 10);
        rider.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Stop } });
        rider.Tell(75);
        using var behindBorder = Cross(rider, 75, isMain: false);
        // The ride is ordered over the old connection, and only then does the main role pass to
        // the other one.
        rider.Ask<UseFastTravelApiResponse>(new UseFastTravelApi { Param = { TravelType = TravelType.Taxi, TravelTo = 1 } });
        rider.Send(new PromoteConnectionApi { Param = { Main = false } });
        behindBorder.Send(new PromoteConnectionApi { Param = { Main = true } });
        behindBorder.Tell(85);
        // The place told last was 85, but the ride wins: he arrives at x = 30.
        Assert.Equal(30, behindBorder.Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = true } }).Resume.Pos[0]);
    }

    /// <summary>Goes into the next room, or looks over the border. The former line stays.</summary>
    static RoomClient Cross(RoomClient player, float x, bool isMain)
    {
        // The ticket for the next zone is asked for over the player's own connection, and x serves
        // both for the request and for entering. The new client has the same user id; the caller
        // must dispose of both.
        var next = player.Ask<GetNextRoomApiResponse>(new GetNextRoomApi { Param = { ZoneId = TestWorld.NextZone, Pos = [x, 5] } });
        return RoomClient.Enter(next.Room!.Id, next.Room.Address, next.Ticket!, x, player.UserId, isMain);
    }

    /// <summary>
    /// The sender names himself as owner, so sending this for a free enemy is also the claim to it.
    /// </summary>
    static StatusNpcApi Status(RoomClient owner, long enemy, float x, int hp) => new()
    {
        Param = { SyncId = enemy, OwnerId = owner.UserId, Pos = [x, 5], Velocity = [0, 0], Hp = hp, Node = "", Enchants = [] },
    };
}
