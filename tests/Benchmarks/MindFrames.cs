/*
 * Measures the thinking of forty monsters apart from the rest of the frame. Run starts the game
 * and places the monsters; Measure disables their controllers and behaviour graphs, then runs a
 * normal frame and steps both by hand inside the timed part. The world thus keeps moving between
 * the steps, but its cost is left out.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Runtime.CompilerServices;
using Engine;
using Yarv;
using Task = System.Threading.Tasks.Task;

namespace Benchmarks;

/// <summary>
/// Time and allocations of what a crowd of monsters thinks each frame, in the running game. Their bodies are not counted: the minds are
/// taken out of the frame and called by hand.
/// </summary>
public sealed class MindFrames : CrowdedGame
{
    const int Count = 40;
    const int MeasuredFrames = 1200;

    /// <summary>
    /// Set in the constructor, so the place is known before InitializeAsync runs.
    /// </summary>
    MindFrames() => StartPlace = (102, 130, 8);

    public static async Task Run()
    {
        var game = new MindFrames();
        await game.InitializeAsync();
        try
        {
            Register("ひなた");
            ArriveInField();
            ((RecordingDevice)GraphicsDevice.Current).Records = false;
            var monsters = Monsters(Count);
            Pass(120);
            Console.WriteLine(Measure(monsters));
        }
        finally
        {
            await game.DisposeAsync();
        }
    }

    /// <summary>
    /// Reaches the OnFrame of the controller without access checks or the cost of reflection. The
    /// runtime finds it by the name and the type of the first parameter, so renaming OnFrame breaks
    /// this only when it is called.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "OnFrame")]
    static extern void Step(BattleAIController controller);

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "OnFrame")]
    static extern void Step(VistrelBehaviour graph);

    static string Measure(List<Character> monsters)
    {
        var minds = monsters.ConvertAll(static monster => (BattleAIController)monster.Controller!);
        var graphs = minds.ConvertAll(static mind => mind.MyVistrel);
        // Otherwise Frame would step them as well, and each mind would think twice a frame.
        foreach (var (mind, graph) in minds.Zip(graphs))
            mind.Enabled = graph.Enabled = false;

        HashSet<string> seen = [];
        var times = new double[MeasuredFrames];
        var allocated = new long[MeasuredFrames];
        for (var i = 0; i < MeasuredFrames; i++)
        {
            Frame(FrameTime);
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            foreach (var mind in minds)
                Step(mind);
            foreach (var graph in graphs)
                Step(graph);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            allocated[i] = GC.GetAllocatedBytesForCurrentThread() - before;
            // Read after both counters, as the query and the set allocate themselves.
            seen.UnionWith(graphs.Select(static graph => graph.ActiveNode!.Name));
        }

        // The arrays are sorted separately, so a time and an allocation at the same index need not
        // share a frame. Of 1,200 values, index 600 is the median, 1,188 the 99 % mark and the
        // last one the longest.
        Array.Sort(times);
        Array.Sort(allocated);
        var owned = minds.Count(static mind => mind.NowOwnerType == OwnerType.Myself);
        return $"""
            {Count} minds, {owned} awake, in {string.Join(", ", seen)}
            median {times[MeasuredFrames / 2]:F3} ms, 99 % {times[MeasuredFrames * 99 / 100]:F3} ms, longest {times[^1]:F3} ms
            {allocated[MeasuredFrames / 2]} bytes (with a blow {allocated[^1]})
            """;
    }
}
