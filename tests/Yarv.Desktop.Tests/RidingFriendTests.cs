/*
 * Lets a friend ride on a moving panel and checks whether his copy in this game moves with it. The
 * friend is a second client that enters the room and reports itself idle at the panel's place; the
 * copy's position is then read on this side. The panel is looked up only after arrival, since it
 * is searched among the objects of the current stage.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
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
        var book = FindBook();
        Pass(5, Ride);
        List<float> distances = [];
        for (var second = 0; second < 5; second++)
        {
            Pass(1, Ride);
            distances.Add((CopyOf(friend)!.MainChara.GetPosition2D() - book.GetPosition2D()).Length());
        }

        // Once sorted, the middle of the five distances decides: 0.1, 0.2, 0.3, 4 and 9 give 0.3
        // and pass, while three bad seconds would fail.
        distances.Sort();
        Assert.InRange(distances[2], 0, 0.8f);      // a busy machine may spoil a second or two

        void Ride() => Tell(friend, CharacterStateType.Idle, book.GetPosition2D());
    }

    /// <summary>As when the player runs on, and the next floor comes into view.</summary>
    [Fact]
    public async Task A_floor_that_has_become_another_one_takes_no_friend_along()
    {
        Register("ひなた");
        ArriveInField();
        using var friend = await RoomClient.Enter(LocalServers!, BookPlace, "そうた");
        var book = FindBook();
        Pass(5, () => Tell(friend, CharacterStateType.Idle, book.GetPosition2D()));
        var copy = (NetworkController)CopyOf(friend)!.MainChara.Controller!;
        // Both must be read before the panel is put away and handed out again, as they are what
        // the new state is compared with.
        var (place, record) = (copy.TargetPos, book.SaveData!);
        var layer = StageManager.CurrentField!.Postures.First(layer => layer.Events.PlacementObjects.Contains(book));
        book.Cache();
        // The record is the old one moved by 20 to the right, and the same object has to come back
        // for it. A copy still tied to that object would be carried along by about 20, far beyond
        // the 1 allowed below.
        var next = PlacementObjectManager.I.PopObject(
            new PlacementSaveData
            {
                Name = record.Name, EventType = record.EventType, Position = record.Position + new Vector3(20, 0, 0),
                IntParams = record.IntParams, FloatParams = record.FloatParams,
                Vector2Params = [.. record.Vector2Params.Select(static point => point + new Vector2(20, 0))],
            }, layer);
        Assert.Same(book, next);
        Frame();
        Assert.InRange(MathF.Abs(copy.TargetPos.X - place.X), 0, 1);
    }

    static MovingPanel FindBook() => PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<MovingPanel>()
        .MinBy(panel => MathF.Abs(panel.GetPosition2D().X - BookPlace))!;
}
