using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;
using Yarv;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;
using Yarv.Servers;
using Yarv.Tests;
using Task = System.Threading.Tasks.Task;

namespace Benchmarks;

/// <summary>
/// Time and allocations of what a crowd of monsters thinks each frame, in the running game. Their bodies are not counted: the minds are
/// taken out of the frame and called by hand.
/// </summary>
public sealed class MindFrames : GameTest
{
    const int Count = 40;
    const int MeasuredFrames = 1200;
    const double FrameTime = 1 / 60.0;

    static readonly int[] Kinds = [2001, 2002, 2003, 2004, 2005, 2006, 2007, 2008, 2009, 2010];

    readonly List<Character> monsters = [];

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
            game.Gather();
            Console.WriteLine(game.Measure());
        }
        finally
        {
            await game.DisposeAsync();
        }
    }

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "OnFrame")]
    static extern void Step(BattleAIController controller);

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "OnFrame")]
    static extern void Step(VistrelBehaviour graph);

    static void Pass(int frames)
    {
        for (var i = 0; i < frames; i++)
            Frame(FrameTime);
    }

    /// <summary>Around the player, who can't be hurt.</summary>
    void Gather()
    {
        var player = UserManager.I.MyUser.MainChara;
        player.DefenseStateController.SetStateTimer(DefenseState.NoHit, float.MaxValue);
        var rows = new ServerTables().Enemy;
        for (var i = 0; i < Count; i++)
        {
            var row = rows.Find(row => row.Enemy.EnemyId == Kinds[i % Kinds.Length])!;
            var place = player.Transform.Position + new Vector3((i - Count / 2) * 0.4f, 1, 0);
            var number = 900_000 + i;
            CharacterManager.I.EnqueueEnemyBuild(
                new EnemyBuilder(row.Enemy), TeamID.Enemy, built => CharacterManager.I.Run(Live(built!, row, place, number)));
        }

        while (monsters.Count < Count)
            Frame(FrameTime);
        Pass(120);
    }

    IEnumerator Live(Character enemy, WorldEnemy row, Vector3 place, int number)
    {
        enemy.SyncId = number;
        enemy.SetEnemySpawnModel(row.Enemy, place, true);
        enemy.RespawnPosition = place.AsVector2();
        enemy.CalcStatus(row.Enemy, new InfoNpcApiResponse { Level = 1, MaxHp = row.Hp, Hp = row.Hp, Atk = row.Atk, Def = row.Def });
        yield return CharacterManager.I.AttachBattleAIController(enemy);
        enemy.StateParam.Enabled = true;
        enemy.SetTerritory(place.AsVector2(), new Vector2(20, 10));
        enemy.Setup();
        enemy.SetUpFinishCulling();
        monsters.Add(enemy);
    }

    string Measure()
    {
        var minds = monsters.ConvertAll(static monster => (BattleAIController)monster.Controller!);
        var graphs = minds.ConvertAll(static mind => mind.MyVistrel);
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
            seen.UnionWith(graphs.Select(static graph => graph.ActiveNode!.Name));
        }

        Array.Sort(times);
        Array.Sort(allocated);
        var owned = minds.Count(static mind => mind.NowOwnerType == OwnerType.Myself);
        return $"""
            {Count} minds, {owned} awake, in {string.Join(", ", seen)}
            median {times[MeasuredFrames / 2]:F3} ms, 99 % {times[MeasuredFrames * 99 / 100]:F3} ms, longest {times[^1]:F3} ms, {allocated[MeasuredFrames / 2]} bytes (with a blow {allocated[^1]})
            """;
    }
}
