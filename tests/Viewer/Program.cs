using System;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Threading;
using Viewer;

var name = Array.Find(args, a => !a.StartsWith('-'));
if (name is null || args[0] == "--list")
{
    Console.WriteLine("Viewer <name> [--picture <file> [--frames <number>]] [--film <folder>] [--times]");
    foreach (var known in Exhibits.All)
        Console.WriteLine($"  {known.Name,-16}{known.Shows}");
    return 0;
}

if (Exhibits.All.Find(e => e.Name == name) is not { } exhibit)
{
    Console.Error.WriteLine($"Nothing is called '{name}'; --list shows all names.");
    return 1;
}

var failed = false;
Log.Written += (message, trace, kind) =>
{
    failed |= kind == LogKind.Exception;
    Console.Error.WriteLine($"{kind}: {message} {trace}");
};

var picture = ValueOf("--picture");
var film = ValueOf("--film");
var isTimed = Array.IndexOf(args, "--times") >= 0;
using var window = new GameWindow(name, picture is null && film is null && !isTimed ? 0 : 1024);
exhibit.Open(new Stage());
if (isTimed)
{
    // 20 seconds of play, as fast as they can be drawn.
    var times = new double[1200];
    for (var frame = 0; frame < times.Length; frame++)
    {
        Clock.Advance(1 / 60.0);
        var start = Stopwatch.GetTimestamp();
        window.Frame();
        times[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    var longest = Array.IndexOf(times, times[300..].Max());      // what comes before is loading
    var sorted = times[300..].Order().ToArray();
    Console.WriteLine($"Half of the frames take up to {sorted[450]:0.0} ms, 99 % up to {sorted[890]:0.0}; the longest, no. {longest}, takes {sorted[^1]:0.0}.");
    return failed ? 1 : 0;
}

if (film is not null)
{
    // 20 seconds, 20 pictures a second.
    Directory.CreateDirectory(film);
    for (var frame = 0; frame < 1200; frame++)
    {
        Clock.Advance(1 / 60.0);
        window.Frame();
        if (frame % 3 == 0)
            Picture.SaveStage(Path.Combine(film, $"{frame / 3:000}.png"));
    }

    return failed ? 1 : 0;
}

if (picture is null)
{
    window.Run();
    return 0;
}

// Long enough for entrances to end, and for what is loaded on other threads meanwhile.
var frames = int.Parse(ValueOf("--frames") ?? "90", CultureInfo.InvariantCulture);
for (var frame = 0; frame < frames; frame++)
{
    Clock.Advance(1.5 / frames);
    window.Frame();
    Thread.Sleep(5);
}

Picture.SaveStage(picture);
return failed ? 1 : 0;

string? ValueOf(string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
