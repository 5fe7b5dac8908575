using System;
using System.Collections.Concurrent;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading.Tasks;

namespace Yarv.Tests;

/// <summary>Whatever the viewer can show opens without a fault. The pictures lie in artifacts/exhibits afterwards.</summary>
public sealed class ViewerTests : IDisposable
{
    static readonly string Program = Path.Combine(Artifacts.ProgramFolder("Viewer"), "Viewer");
    static readonly string Pictures = Artifacts.PictureFolder("exhibits");

    readonly VirtualScreen screen = new();

    public void Dispose() => screen.Dispose();

    [Fact]
    public void Every_exhibit_opens()
    {
        Directory.CreateDirectory(Pictures);
        var names = Run("--list").Output.Split('\n').Where(line => line.StartsWith("  ")).Select(line => line.Trim().Split(' ')[0]);
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(names, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(Environment.ProcessorCount / 2, 1) }, name =>
        {
            var (code, output) = Run(name, "--picture", Path.Combine(Pictures, name + ".png"), "--frames", "20");
            if (code != 0)
                faults.Add($"{name} fails:\n{output}");
        });
        Assert.Empty(faults);
    }

    (int Code, string Output) Run(params string[] arguments)
    {
        using var viewer = Process.Start(new ProcessStartInfo(Program, arguments)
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
