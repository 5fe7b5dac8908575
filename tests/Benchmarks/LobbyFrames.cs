/*
 * Finds what an open party lobby adds to a frame by showing and hiding it in alternate turns and
 * comparing the medians. Run brings the player into the field, opens the lobby and has Invite
 * fetch three more members through the servers. Measure then runs twice, before and after the
 * friends report ready. The friends are live connections kept in one list, whose order also
 * decides their seats; they have to be told of regularly and are disposed before the game.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using Engine;
using Support;
using Yarv;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;
using Task = System.Threading.Tasks.Task;

namespace Benchmarks;

/// <summary>
/// Main-thread time and allocations of a party's lobby with all its four members, in the running game: what frames cost more with it than
/// without it, in turns. At most 0.1 ms, and no allocation.
/// </summary>
public sealed class LobbyFrames : CrowdedGame
{
    const int DungeonId = 9012;
    const int Friends = 3;
    const int Turns = 40;
    const int FramesOfTurn = 60;

    /// <summary>In which the lobby finds its place again.</summary>
    const int RestFrames = 10;

    readonly List<RoomClient> friends = [];

    public static async Task Run()
    {
        var game = new LobbyFrames();
        await game.InitializeAsync();
        try
        {
            Register("ひなた");
            ArriveInField();
            ((RecordingDevice)GraphicsDevice.Current).Records = false;
            // The dungeon is set up before the matching starts, and Invite later reads the party
            // number from the same manager.
            GlobalDataManager.I.DungeonManager.Setup(new ServerTables().Dungeon.Find(static dungeon => dungeon.Id == DungeonId)!);
            MmoManager.I.CreateMatchingJoin(DungeonId);
            Until(static () => PanelMatchingMain.IsOpen, "the lobby");
            await game.Invite();
            Console.WriteLine(game.Measure("nobody ready"));
            game.friends.ForEach(static friend => friend.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } }));
            Pass(120);
            Console.WriteLine(game.Measure("three ready"));
        }
        finally
        {
            game.friends.ForEach(static friend => friend.Dispose());
            await game.DisposeAsync();
        }
    }

    /// <summary>In turns, as a busy machine is faster now and then.</summary>
    string Measure(string what)
    {
        // The lobby's panel and the voices' panel are switched together, so the difference holds
        // the cost of both.
        SceneObject[] lobby = [UIManager.I.Get<PanelMatchingMain>(Scope.Children)!.Object, UIManager.I.FindPanel<FieldVoices>()!.Object];
        List<(double Time, long Allocated)> with = [], without = [];
        // 80 turns alternate, 40 for each case, beginning without the lobby. The last is odd, so
        // the lobby is left active for whatever follows.
        for (var turn = 0; turn < 2 * Turns; turn++)
        {
            foreach (var (place, friend) in friends.Index())
                friend.Tell(SeatOf(place));      // or his line counts as lost
            foreach (var part in lobby)
                part.Active = turn % 2 == 1;
            // These frames are not recorded, so the cost of switching the objects stays out of
            // both lists.
            Pass(RestFrames);
            for (var i = 0; i < FramesOfTurn; i++)
                (turn % 2 == 1 ? with : without).Add(MeasureFrame());
        }

        // Each list now has 40 × 60 = 2,400 frames. The printed cost is the difference of two
        // medians, so it can come out slightly below zero.
        var (time, allocated) = Middle(with);
        var (restTime, restAllocated) = Middle(without);
        return $"{what,-14}{time - restTime,7:F3} ms of {time:F3}, {allocated - restAllocated} bytes of {allocated}";
    }

    /// <summary>
    /// Gives friends 0, 1 and 2 the places 8, 10 and 12, the same on entering as on each later
    /// Tell.
    /// </summary>
    static float SeatOf(int friend) => 8 + 2 * friend;

    static (double Time, long Allocated) MeasureFrame()
    {
        // Counts this thread only, so allocations of the servers or other threads do not disturb
        // it. The time is elapsed time, not processor time.
        var before = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        Frame(FrameTime);
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Time and allocation are sorted separately, so the two medians may come from different
    /// frames. With 2,400 frames, the element at index 1,200 is taken.
    /// </summary>
    static (double Time, long Allocated) Middle(List<(double Time, long Allocated)> frames) =>
        (frames.Order().ElementAt(frames.Count / 2).Time, frames.OrderBy(static frame => frame.Allocated).ElementAt(frames.Count / 2).Allocated);

    /// <summary>They find the party by its number, and stand beside the player.</summary>
    async Task Invite()
    {
        for (var i = 0; i < Friends; i++)
        {
            // The web client is needed only to get the room and ticket; the RoomClient made from
            // them stays in the list until Run ends.
            using var web = await TestClient.Register(LocalServers!);
            var id = (await web.Login()).User.Id;
            var way = await web.Call(new DungeonSearchApi
            {
                Param = { DungeonId = DungeonId, PartyNumber = $"{GlobalDataManager.I.DungeonManager.PartyNumber}" },
            });
            friends.Add(RoomClient.Enter(way.Room!.Id, way.Room.Address, way.Ticket!, SeatOf(i), id));
        }

        // A member counts only when his character exists, as the lobby should be measured with the
        // whole party present.
        Until(static () => GlobalDataManager.I.DungeonManager.TeamMembers.Count(static friend => friend.MainChara != null) == Friends, "the party");
        Pass(300);
    }
}
