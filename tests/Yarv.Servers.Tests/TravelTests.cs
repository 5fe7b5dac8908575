/*
 * Runs servers and room clients to check the stops of fast travel: touching one opens it for that
 * player, and a meeting number brings others there who haven't opened it. Send doesn't wait for an
 * answer, so the order of events rests on the Ask or Hear calls that follow. Ride and Number wrap
 * the two requests that the tests repeat.
 */
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class TravelTests
{
    const int Stop = 1, EnemyStatusOperation = 32, RewardOperation = 14;

    [Fact]
    public async Task A_stop_opens_when_it_is_touched_and_friends_can_meet_there()
    {
        await using var servers = await TestServers.Start();
        using var first = await RoomClient.Enter(servers.Running, 10);
        using var second = await RoomClient.Enter(servers.Running, 12);
        Assert.Equal(StatusCode.ErrUnknown, Ride(first, TravelType.Taxi, Stop));
        Assert.Equal(StatusCode.ErrMeetingNotOpenFastTravel, (StatusCode)Number(first).StatusCode);

        first.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Stop } });
        var meeting = Number(first);
        Assert.InRange(meeting.Number, 10_000, 99_999);
        var found = second.Ask<SearchMeetingNumberApiResponse>(new SearchMeetingNumberApi { Param = { Number = meeting.Number } });
        Assert.Equal(Stop, found.TravelTo);
        // The second player has not touched the stop, so the taxi refuses him, while the number
        // takes him to the same place.
        Assert.Equal(StatusCode.ErrUnknown, Ride(second, TravelType.Taxi, Stop));
        Assert.Equal(StatusCode.AppStatusSuccess, Ride(second, TravelType.MeetingNumber, meeting.Number));
        first.Send(new CreateMeetingNumberApi { Param = { TravelTo = -Stop } });        // he has changed his mind
        // The withdrawal before this was sent without waiting. Once this question is answered, it
        // has been dealt with, and the late player's attempt can't overtake it.
        first.Ask<SyncTimeApiResponse>(new SyncTimeApi());
        using var late = await RoomClient.Enter(servers.Running, 14);
        Assert.Equal(StatusCode.ErrUnknown, Ride(late, TravelType.MeetingNumber, meeting.Number));
        Assert.Equal(StatusCode.AppStatusSuccess, Ride(first, TravelType.Taxi, Stop));
        first.Tell(25);         // he is still seen to go
        var map = first.Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = true } });
        Assert.Equal((Stop, 30f), (map.RespawnTravelId, map.Resume.Pos[0]));
    }

    /// <summary>The stop is farther away than anybody walks meanwhile, and he stays in his room.</summary>
    [Fact]
    public async Task Who_gets_off_a_taxi_can_strike_at_once()
    {
        await using var servers = await TestServers.Start();
        using var rider = await RoomClient.Enter(servers.Running, 20);
        var enemy = rider.Hear<StatusNpcApiParam>(EnemyStatusOperation).SyncId;
        rider.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.Stop } });
        rider.Tell(100);
        Ride(rider, TravelType.Taxi, Stop);
        rider.Ask<EnterMapApiResponse>(new EnterMapApi { Param = { Main = true } });
        // The enemy was heard of before the ride, at the old place. Its reward shows that the blow
        // counted right after the arrival.
        rider.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-100], ElementValues = [0] } });
        rider.Hear<GetRewardApiParam>(RewardOperation);
    }

    static StatusCode Ride(RoomClient player, TravelType type, int to) =>
        (StatusCode)player.Ask<UseFastTravelApiResponse>(new UseFastTravelApi { Param = { TravelType = type, TravelTo = to } }).StatusCode;

    static CreateMeetingNumberApiResponse Number(RoomClient player) =>
        player.Ask<CreateMeetingNumberApiResponse>(new CreateMeetingNumberApi { Param = { TravelTo = Stop } });
}
