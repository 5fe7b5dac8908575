/*
 * Runs a series of scenes in the real game and prints a table of frame times and allocations. Run
 * lists the scenes; Play starts a fresh game for each, brings the player into the field, lets it
 * settle and tears it down even if the scene fails. A scene adds its load and measures through
 * Pass, and Tell turns the result into a line of the shared Report, printed after the last scene.
 * Other players are moved by a background thread, so the list of friends is used under its lock.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Numerics;
using System.Threading;
using Engine;
using Support;
using Yarv;
using Task = System.Threading.Tasks.Task;

namespace Benchmarks;

/// <summary>
/// Main-thread time and allocations of frames in the running game, with its real world, servers and other players, but without a window:
/// alone, among friends, among much of each kind, and running over the seams.
/// </summary>
public sealed class FieldFrames : CrowdedGame
{
    const int Friends = 10;

    static readonly Vector2 Middle = new(Screen.Width / 2f, Screen.Height / 2f);

    /// <summary>Told at the end, as the link writes into the console meanwhile.</summary>
    static readonly List<string> Report = [];

    /// <summary>
    /// Set by Run before the first scene and checked by Play, which leaves out the other zones.
    /// </summary>
    static int? onlyZone;

    readonly List<RoomClient> friends = [];

    FieldFrames(int zone, float x) => StartPlace = (zone, x, 8);

    /// <param name="only">The zone to measure; all when null.</param>
    public static async Task Run(int? only)
    {
        onlyZone = only;
        // The column widths match those in Tell; change both together.
        Report.Add($"{"",-34}{"median",8}{"99 %",8}{"longest",9} ms{"bytes",10} a frame");
        // The three measurements share one game, so each adds friends to those already there:
        // none, one, ten.
        await Play(101, 40, async game =>
        {
            game.Measure("schoolyard, alone", 600);
            await game.Invite(1);
            game.Measure("with a friend who runs", 600);
            await game.Invite(Friends - 1);
            game.Measure($"with {Friends} friends who run", 600);
        });
        await Play(102, 130, game =>
        {
            game.Measure($"hill, {Enumerable.Range(0, 4).Sum(team => CharacterManager.I.GetAliveCharaList(team).Count)} characters", 600);
            return Task.CompletedTask;
        });
        // The same zone and place as the scene before, so the two lines show what the monsters
        // add.
        await Play(102, 130, static game => game.Fill("60 monsters more", static () => Monsters(60)));
        await Play(990, 40, static game => game.Fill("300 things more", static () => Things(300)));
        await Play(101, 40, static game => game.Fill("100 hit boxes", static () => HitBoxes(100)));
        await Play(101, 40, static game => game.Fill("100 bullets", static () => Bullets(100)));
        await Play(101, 40, static game => game.Fill("40 numbers", static () => Numbers(40)));
        await Play(101, 60, static game => game.Run("running from 101 to 102"));
        await Play(102, 180, static game => game.Run("running from 102 to 103"));
        await Play(103, 260, static game => game.Run("running from 103 to 104"));
        Report.ForEach(Console.WriteLine);
    }

    static async Task Play(int zone, float x, Func<FieldFrames, Task> play)
    {
        if (onlyZone is { } wanted && wanted != zone)
            return;
        var game = new FieldFrames(zone, x);
        await game.InitializeAsync();
        try
        {
            Sound.Open();       // so that workers decode what sounds, as they do for players
            Register("ひなた");
            ArriveInField();
            foreach (var lesson in Enumerable.Range(20000001, 20))
                EventManager.I.ForceSetVistrelHistoryCash(lesson, isPlayed: true);      // they would stop who runs by
            ((RecordingDevice)GraphicsDevice.Current).Records = false;
            SoundManager.I.StopBGM(0, 0);
            // About five seconds of frames, whose times are dropped, so that arrival and loading
            // do not count.
            Pass(300);
            await play(game);
        }
        finally
        {
            // Keeps KeepRunning from speaking for a friend that is being disposed; afterwards it
            // finds an empty list.
            lock (game.friends)
            {
                game.friends.ForEach(static friend => friend.Dispose());
                game.friends.Clear();
            }

            await game.DisposeAsync();
        }
    }

    /// <summary>They run to and fro around the player.</summary>
    async Task Invite(int count)
    {
        var first = friends.Count;
        for (var i = 0; i < count; i++)
        {
            // Entered outside the lock, since C# allows no await within one.
            var friend = await RoomClient.Enter(LocalServers!, 40);
            lock (friends)
                friends.Add(friend);
        }

        // Only the first call starts the thread; friends invited later are picked up from the
        // list.
        if (first == 0)
            new Thread(KeepRunning) { IsBackground = true }.Start();
        Pass(600);
    }

    void KeepRunning()
    {
        // Wakes five times a second and ends once the servers are gone. Friend 7 swings around 42,
        // between 38 and 46, near the scene's start at 40.
        for (var time = Stopwatch.StartNew(); LocalServers is not null; Thread.Sleep(200))
            lock (friends)
                foreach (var (place, friend) in friends.Index())
                    friend.Tell(40 + place % 5 + 4 * MathF.Sin((float)time.Elapsed.TotalSeconds + place));
    }

    /// <summary>
    /// Measures the same game before and after the load, with a second of frames between, so that
    /// the cost of creating it stays out.
    /// </summary>
    Task Fill(string what, Action fill)
    {
        Measure("alone", 300);
        fill();
        Pass(60);
        Measure(what, 300);
        return Task.CompletedTask;
    }

    /// <summary>To the right, with a jump now and then, until the field has changed and its neighbours are there.</summary>
    Task Run(string what)
    {
        // A leap is 46 frames: four for the upward swipe, one each for release and new press, and
        // 40 held to the right. All 20 leaps are run, 920 frames, even if the field changes
        // earlier.
        const int leap = 40, leaps = 20;
        var field = StageManager.CurrentField;
        List<double> times = [];
        long allocated = 0;
        for (var i = 0; i < leaps; i++)
        {
            Input.Press(0, Middle);
            for (var step = 1; step <= 4; step++)
            {
                Input.Move(0, Middle + new Vector2(0, Screen.Height * 0.03f * step));
                Add(Pass(1));
            }

            Input.Release(0, Middle + new Vector2(0, Screen.Height * 0.12f));
            Add(Pass(1));
            Input.Press(0, Middle);
            Add(Pass(1));
            Input.Move(0, Middle + new Vector2(Screen.Width * 0.25f, 0));
            Add(Pass(leap));
            Input.Release(0, Middle + new Vector2(Screen.Width * 0.25f, 0));
        }

        // Compares the field with the one at the start; if it is still the same, no seam was
        // crossed and the line says so.
        Tell(StageManager.CurrentField == field ? what + ": stuck" : what, [.. times], allocated);
        return Task.CompletedTask;

        // Joins the short passes into one series, so that median and longest cover the whole run.
        // What is allocated between passes is not counted.
        void Add((double[] Times, long Allocated) passed)
        {
            times.AddRange(passed.Times);
            allocated += passed.Allocated;
        }
    }

    void Measure(string what, int frames)
    {
        var (times, allocated) = Pass(frames);
        Tell(what, times, allocated);
    }

    /// <summary>
    /// Sorts the given array in place, so its order in time is lost, and needs at least one entry.
    /// Of 600 times, the median is entry 300, the 99 % value entry 594 and the longest entry 599.
    /// </summary>
    static void Tell(string what, double[] times, long allocated)
    {
        var count = times.Length;
        Array.Sort(times);
        Report.Add($"{what,-34}{times[count / 2],8:F2}{times[count * 99 / 100],8:F2}{times[^1],9:F2}   {allocated / count,10}");
    }
}
