using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Numerics;
using System.Threading;
using Engine;
using Support;
using Yarv;
using Yarv.Tests;
using Task = System.Threading.Tasks.Task;

namespace Benchmarks;

/// <summary>
/// Main-thread time and allocations of frames in the running game, with its real world, servers and other players, but without a window:
/// alone, among friends, among monsters, and running over the seams.
/// </summary>
public sealed class FieldFrames : GameTest
{
    const double FrameTime = 1 / 60.0;
    const int Friends = 10;

    static readonly Vector2 Middle = new(Screen.Width / 2f, Screen.Height / 2f);

    /// <summary>Told at the end, as the link writes into the console meanwhile.</summary>
    static readonly List<string> Report = [];

    readonly List<RoomClient> friends = [];

    FieldFrames(int zone, float x) => StartPlace = (zone, x, 8);

    public static async Task Run()
    {
        Report.Add($"{"",-34}{"median",8}{"99 %",8}{"longest",9} ms{"bytes",10} a frame");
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
        await Play(101, 60, game =>
        {
            game.Run("running over two seams", 2400);
            return Task.CompletedTask;
        });
        Report.ForEach(Console.WriteLine);
    }

    static async Task Play(int zone, float x, Func<FieldFrames, Task> play)
    {
        var game = new FieldFrames(zone, x);
        await game.InitializeAsync();
        try
        {
            Register("ひなた");
            ArriveInField();
            ((RecordingDevice)GraphicsDevice.Current).Records = false;
            SoundManager.I.StopBGM(0, 0);
            Pass(300);
            await play(game);
        }
        finally
        {
            game.friends.ForEach(friend => friend.Dispose());
            await game.DisposeAsync();
        }
    }

    /// <summary>They run to and fro around the player.</summary>
    async Task Invite(int count)
    {
        var first = friends.Count;
        for (var i = 0; i < count; i++)
            friends.Add(await RoomClient.Enter(LocalServers!, 40));
        if (first == 0)
            new Thread(KeepRunning) { IsBackground = true }.Start();
        Pass(600);
    }

    void KeepRunning()
    {
        for (var time = Stopwatch.StartNew(); LocalServers is not null; Thread.Sleep(200))
            foreach (var (place, friend) in friends.ToArray().Index())
                friend.Tell(40 + place % 5 + 4 * MathF.Sin((float)time.Elapsed.TotalSeconds + place));
    }

    void Run(string what, int frames)
    {
        Input.Press(0, Middle);
        for (var i = 1; i <= 10; i++)
        {
            Input.Move(0, Middle + new Vector2(Screen.Width * 0.025f * i, 0));
            Pass(1);
        }

        Measure(what, frames);
        Input.Release(0, Middle);
    }

    void Measure(string what, int frames)
    {
        var (times, allocated) = Pass(frames);
        Array.Sort(times);
        Report.Add($"{what,-34}{times[frames / 2],8:F2}{times[frames * 99 / 100],8:F2}{times[^1],9:F2}   {allocated / frames,10}");
    }

    /// <summary>In real time, as the servers and the others do.</summary>
    static (double[] Times, long Allocated) Pass(int frames)
    {
        var times = new double[frames];
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var next = Stopwatch.GetTimestamp();
        for (var i = 0; i < frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            Frame(FrameTime);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            next += (long)(FrameTime * Stopwatch.Frequency);
            var rest = Stopwatch.GetElapsedTime(Stopwatch.GetTimestamp(), next);
            if (rest > TimeSpan.Zero)
                Thread.Sleep(rest);
        }

        return (times, GC.GetAllocatedBytesForCurrentThread() - allocated);
    }
}
