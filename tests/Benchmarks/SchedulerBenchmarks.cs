using System.Collections;
using BenchmarkDotNet.Attributes;
using Dravik;
using Engine;

/// <summary>
/// Whole frames with 10,000 tasks that wait: under 0.2 ms, and nothing allocated. Those that wait for the next frame take a step in each.
/// </summary>
[MemoryDiagnoser]
[ShortRunJob]
public class SchedulerBenchmarks
{
    const int Tasks = 10_000;

    [Params("condition", "time", "task", "next frame")]
    public string Awaited { get; set; } = "";

    [GlobalSetup]
    public void SetUp()
    {
        var manager = TaskGroupManager.CreateObject();
        for (var i = 0; i < Tasks; i++)
            manager.RunTask(Steps(Awaited switch
            {
                "condition" => Wait.While(() => true),
                "time" => Wait.Seconds(1e9),
                "task" => new Task(),
                _ => null,
            }));
        World.Frame();
    }

    [Benchmark]
    public void Waiting_tasks() => World.Frame();

    [GlobalCleanup]
    public void CleanUp() => World.Clear();

    static IEnumerator Steps(object? wait)
    {
        while (true)
            yield return wait;
    }
}
