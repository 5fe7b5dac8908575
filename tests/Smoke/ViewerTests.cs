using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;

namespace Yarv.Tests;

/// <summary>Whatever the viewer can show opens without a fault, and shows something. The pictures lie in artifacts/exhibits afterwards.</summary>
public sealed class ViewerTests : IDisposable
{
    readonly VirtualScreen screen = new(shrink: 1);

    public void Dispose() => screen.Dispose();

    [Fact]
    public void Every_exhibit_opens()
    {
        var names = Run("--list").Output.Split('\n').Where(line => line.StartsWith("  ")).Select(line => line.Trim().Split(' ')[0]).ToArray();
        Assert.Distinct(names);

        // One program opens many, one after another. Neighbours take about as long, so each program gets some of all kinds.
        var programs = Math.Max(Environment.ProcessorCount / 2, 1);
        string[] faults = [.. names.Index().GroupBy(entry => entry.Index % programs, entry => entry.Item).AsParallel().WithDegreeOfParallelism(programs)
            .Select(some => Run([.. some, "--picture", Artifacts.PictureFolder("exhibits"), "--frames", "20"]))
            .Where(run => run.Code != 0).SelectMany(run => run.Output.Split('\n').SkipWhile(line => !line.StartsWith("Exception")).Take(6).Prepend($"ended with {run.Code}"))];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }

    (int Code, string Output) Run(params IReadOnlyList<string> arguments)
    {
        using var viewer = Process.Start(new ProcessStartInfo(System.IO.Path.Combine(Artifacts.ProgramFolder("Viewer"), "Viewer"), arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen.Name, ["SDL_AUDIODRIVER"] = "dummy" },
        })!;
        var errors = viewer.StandardError.ReadToEndAsync();
        var output = viewer.StandardOutput.ReadToEnd();
        viewer.WaitForExit();
        return (viewer.ExitCode, output + errors.Result);
    }
}
