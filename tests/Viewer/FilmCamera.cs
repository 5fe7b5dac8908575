using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;

namespace Viewer;

/// <summary>Opens exhibits for nobody to watch, and keeps what is seen.</summary>
sealed class FilmCamera
{
    const double FrameTime = 1 / 60.0;
    const double FilmSeconds = 20;

    /// <summary>What hasn't been loaded until then never comes.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(1);

    /// <summary>Of so many frames one is drawn until the last of an entrance, as that takes longest without a graphics card.</summary>
    const int DrawnOf = 4;

    readonly GameWindow window;
    int faults;

    public FilmCamera(GameWindow window)
    {
        this.window = window;
        Log.Written += (message, trace, kind) =>
        {
            if (kind == LogKind.Exception)
                faults++;
            Console.Error.WriteLine($"{kind}: {message} {trace}");
        };
    }

    public bool HasSeenFaults => faults > 0;

    /// <summary>Waits for the first thing that shows, and then until entrances have ended.</summary>
    /// <param name="frames">For the entrances. They take as long with any number, but come out coarser with few.</param>
    public void TakePicture(Exhibit exhibit, string file, int frames)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        ExhibitScene.Load(exhibit);
        Run(0);
        var (seen, faultsBefore, start) = (0, faults, Stopwatch.GetTimestamp());     // what came before has ended
        for (var frame = 0; seen < frames && Stopwatch.GetElapsedTime(start) < LongestWait && faults == faultsBefore; frame++)
        {
            var isDrawn = frame % DrawnOf == 0 || seen >= frames - 2;
            Run(1.5 / frames, isDrawn);
            Thread.Sleep(5);        // other threads load
            if (seen > 0 || isDrawn && !IsEmpty())
                seen++;
        }

        Picture.SaveStage(file);
        if (!IsEmpty())
            return;
        faults++;
        Console.Error.WriteLine($"Exception: {exhibit.Name} shows nothing.");
    }

    /// <summary>Twenty pictures a second.</summary>
    public void Film(Exhibit exhibit, string folder)
    {
        Directory.CreateDirectory(folder);
        ExhibitScene.Load(exhibit);
        for (var frame = 0; frame < FilmSeconds / FrameTime; frame++)
        {
            Run(FrameTime);
            if (frame % 3 == 0)
                Picture.SaveStage(Path.Combine(folder, $"{frame / 3:000}.png"));
        }
    }

    /// <summary>Tells how long frames take when they are drawn as fast as they can be.</summary>
    public void Time(Exhibit exhibit)
    {
        const int loading = 300;
        ExhibitScene.Load(exhibit);
        var times = new double[(int)(FilmSeconds / FrameTime)];
        for (var frame = 0; frame < times.Length; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            Run(FrameTime);
            times[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        var longest = Array.IndexOf(times, times[loading..].Max());
        var sorted = times[loading..].Order().ToArray();
        Console.WriteLine(
            $"Half of the frames take up to {sorted[sorted.Length / 2]:0.0} ms, 99 % up to {sorted[sorted.Length * 99 / 100]:0.0}; "
            + $"the longest, no. {longest}, takes {sorted[^1]:0.0}.");
    }

    static bool IsEmpty()
    {
        var pixels = Picture.ReadStage();
        return !pixels.AsSpan().ContainsAnyExcept(pixels[0]);
    }

    void Run(double seconds, bool isDrawn = true)
    {
        Clock.Advance(seconds);
        window.Frame(isDrawn);
    }
}
