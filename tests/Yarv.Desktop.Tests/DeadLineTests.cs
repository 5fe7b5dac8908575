/*
 * Cuts the player's connection to the room at a critical moment, lets time pass and mends it, then
 * checks that nothing is lost. The constructor puts a Relay between both sides, and the tests cut
 * its newest line, wait 300 frames and call MendLine.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.MMO;

namespace Yarv.Tests;

/// <summary>A player whom the room doesn't hear for a while, and who can't do again what he does meanwhile.</summary>
public sealed class DeadLineTests : GameTest
{
    const int PondSide = 2, StoreAlone = 9011;

    public DeadLineTests() => (StartPlace, Line) = ((103, 276, 5), new Relay());

    static DungeonManager Dungeons => GlobalDataManager.I.DungeonManager;

    [Fact]
    public void A_taxi_carries_him_to_the_stop_that_he_has_reached()
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        Assert.False(IsOpen());
        Line!.Cut(Line.Lines[^1]);
        var stops = PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<FastTravelObject>();
        // Sets him on the stop with the smallest X, which is expected to be the one with the id
        // PondSide.
        UserManager.I.MyUser.MainChara.Transform.Position = stops.MinBy(static stop => stop.Transform.Position.X)!.Transform.Position;
        Until(IsOpen, "the stop");
        Frames(300);
        MendLine();

        Until(static () => MmoManager.IsSendable(MmoManager.I.MainRoom), "the room");
        Until(() =>
        {
            // The client already counts the stop as reached while cut off, so the list is fetched
            // again until the servers' own answer contains it.
            Until(GlobalDataManager.I.UpdateAvailableFastTravelIds(false));
            return IsOpen();
        }, "the stop, as the servers know it");

        // A province without an entry gives null, which compares as not open.
        static bool IsOpen() => GlobalDataManager.I.AvailableFastTravelIds.GetValueOrDefault(GlobalDataManager.I.CurrentProvinceID)?.Contains(PondSide) == true;
    }

    /// <summary>The room doesn't hear that he is ready.</summary>
    [Fact]
    public void He_sets_out_into_a_dungeon_as_soon_as_he_is_back()
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        // Slows the line so that it can be cut after the start is known here but before his
        // readiness gets through. The delay is lifted right after the cut.
        Line!.Delay = (100, 100);
        MmoManager.I.CreateMatchingJoin(StoreAlone);
        Until(static () => Dungeons.IsStartDungeon, "the start");
        Line.Cut(Line.Lines[^1]);
        Line.Delay = default;
        Frames(300);
        Assert.False(Dungeons.IsPlayingStatus);
        MendLine();
        Until(static () => Dungeons.IsPlayingStatus && IsInField, "the dungeon");
        GetFree();
        Assert.False(UIManager.I.IsOpenErrorDialog);
    }
}
