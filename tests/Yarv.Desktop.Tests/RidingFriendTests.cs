using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A friend on the first book of the corridor that rides to and fro.</summary>
public sealed class RidingFriendTests : FriendTest
{
    const float BookPlace = 57;

    public RidingFriendTests() => StartPlace = (990, BookPlace - 6, 8);

    [Fact]
    public async Task A_friend_who_stands_on_a_floor_goes_where_it_goes()
    {
        Register("ひなた");
        ArriveInField();
        using var friend = await RoomClient.Enter(LocalServers!, BookPlace, "そうた");
        var book = PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<MovingPanel>()
            .MinBy(panel => MathF.Abs(panel.GetPosition2D().X - BookPlace))!;
        Pass(5, Ride);
        List<float> distances = [];
        for (var second = 0; second < 5; second++)
        {
            Pass(1, Ride);
            distances.Add((CopyOf(friend)!.MainChara.GetPosition2D() - book.GetPosition2D()).Length());
        }

        distances.Sort();
        Assert.InRange(distances[2], 0, 0.8f);      // a busy machine may spoil a second or two

        void Ride() => Tell(friend, CharacterStateType.Idle, book.GetPosition2D());
    }
}
