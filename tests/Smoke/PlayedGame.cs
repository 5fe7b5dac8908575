using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>The program on a virtual screen. The player knows from its log what is open, and taps when a place has come to rest.</summary>
sealed class PlayedGame : IDisposable
{
    const string Answer = "Info: Buttons with ";

    /// <summary>Both of the clock's time and of the time that processors have given the game: on a busy machine that is much less.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(5);
    static readonly TimeSpan TouchAgain = TimeSpan.FromSeconds(3);
    static readonly TimeSpan Rest = TimeSpan.FromSeconds(0.15);
    static readonly TimeSpan LongestUnrest = TimeSpan.FromSeconds(2);
    static readonly string[] Faults = ["Error:", "Exception:", "Unhandled exception"];
    static readonly TimeSpan LongestAnswer = TimeSpan.FromSeconds(10);

    readonly VirtualScreen screen;
    readonly string pictures;
    readonly Process program;
    readonly List<string> log = [];
    readonly BlockingCollection<string> answers = [];
    int read;
    long panelsChangedAt;
    Action? lastTouch;
    long touchedAt;

    /// <param name="data">Where the program keeps its players.</param>
    /// <param name="pictures">Begin of the pictures' paths.</param>
    /// <param name="options">Further ones of the program.</param>
    public PlayedGame(VirtualScreen screen, string data, string pictures, params string[] options)
    {
        (this.screen, this.pictures) = (screen, pictures);
        program = Process.Start(new ProcessStartInfo(
            Path.Combine(Artifacts.ProgramFolder("Yarv.Desktop"), "Yarv.Desktop"), ["--data", data, "--height", $"{screen.WindowHeight}", "--verbose", .. options])
        {
            RedirectStandardError = true,
            RedirectStandardInput = true,
            Environment = { ["DISPLAY"] = screen.Name, ["SDL_AUDIODRIVER"] = "dummy", ["TZ"] = QuietZone.Name },
        })!;
        program.ErrorDataReceived += (_, line) =>
        {
            if (line.Data?.StartsWith(Answer) == true)
            {
                answers.Add(line.Data);
                return;
            }

            lock (log)
                log.Add(line.Data ?? "");
            if (line.Data?.StartsWith("Info: Panel") == true)
                Volatile.Write(ref panelsChangedAt, Stopwatch.GetTimestamp());
        };
        program.BeginErrorReadLine();
    }

    /// <summary>All lines so far.</summary>
    public string[] Log
    {
        get
        {
            lock (log)
                return [.. log];
        }
    }

    /// <summary>Memory that the program takes now; 0 once it has ended.</summary>
    public long Megabytes
    {
        get
        {
            program.Refresh();
            return program.HasExited ? 0 : program.WorkingSet64 >> 20;
        }
    }

    /// <summary>Null while the program runs.</summary>
    public int? ExitCode => program.HasExited ? program.ExitCode : null;

    public static bool IsFault(string line) => Array.Exists(Faults, line.StartsWith);

    /// <summary>Asks the game which buttons of this name or text a finger can reach now, and where.</summary>
    /// <returns>None also if the game doesn't answer.</returns>
    public List<(string Name, int X, int Y)> Buttons(string text = "")
    {
        var begin = $"{Answer}'{text}': ";
        program.StandardInput.WriteLine(text);
        while (answers.TryTake(out var answer, LongestAnswer))
            if (answer.StartsWith(begin))
                return [.. answer[begin.Length..].Split(" | ").Select(static button => button.Split([',', ' '], 3)).Where(static parts => parts.Length == 3)
                    .Select(parts => (parts[2].Trim(), screen.Enlarge(int.Parse(parts[0])), screen.Enlarge(int.Parse(parts[1]))))];
        return [];
    }

    public void Dispose()
    {
        program.Kill();
        program.WaitForExit();
        program.Dispose();
    }

    /// <summary>Waits until a panel has opened, after what was waited for before.</summary>
    public void Opens(string panel) => Await(panel + " has opened");

    public void Closes(string panel) => Await(panel + " has closed");

    /// <param name="x">From the left, in pixels as on the pictures.</param>
    /// <param name="y">From the top.</param>
    public void Tap(int x, int y)
    {
        ComesToRest(x, y);
        TapPatiently(x, y);
    }

    /// <summary>Touches a button by its name or text, when it is there and rests, or has been there for long without coming to rest.</summary>
    public void Tap(string button)
    {
        var (seen, there, since) = (PlaceOf(button), Stopwatch.GetTimestamp(), Stopwatch.GetTimestamp());
        Until(() =>
        {
            var now = PlaceOf(button);
            if (now is null)
                there = Stopwatch.GetTimestamp();
            if (now is null || now != seen)
                (seen, since) = (now, Stopwatch.GetTimestamp());
            return Stopwatch.GetElapsedTime(since) > Rest || Stopwatch.GetElapsedTime(there) > LongestUnrest;
        }, button);
        TouchPatiently(() => TapAtOnce(button));
    }

    /// <summary>Touches a button where it is now, if it is there.</summary>
    public void TapAtOnce(string button)
    {
        if (PlaceOf(button) is var (x, y))
            TapAtOnce(x, y);
    }

    /// <summary>Where a button can be touched; null if it isn't there. Of several, the one that says the least else.</summary>
    public (int X, int Y)? PlaceOf(string button) =>
        Buttons(button) is { Count: > 0 } found && found.MinBy(static one => one.Name.Length) is var (_, x, y) ? (x, y) : null;

    /// <summary>For a fight, in which nothing comes to rest.</summary>
    public void TapAtOnce(int x, int y) => screen.Do([.. screen.MoveTo(x, y), "click", "1"]);

    /// <summary>Taps on the ground: below all that would open, and away from the edges, where friends' faces and the cursors of quests stand.</summary>
    public void Strike() => TapAtOnce(200, 860);

    /// <summary>For a button that never comes to rest, or does nothing while the pupil is in the air.</summary>
    public void TapUntilOpens(int x, int y, string panel) => TapUntil(x, y, panel + " has opened");

    public void TapUntilOpens(string button, string panel) => TapUntil(button, panel + " has opened");

    /// <summary>For a panel that doesn't let go while it is busy.</summary>
    public void TapUntilCloses(int x, int y, string panel) => TapUntil(x, y, panel + " has closed");

    public void TapUntilCloses(string button, string panel) => TapUntil(button, panel + " has closed");

    void TapUntil(string button, string line)
    {
        Tap(button);
        Await(line);
    }

    void TapUntil(int x, int y, string line)
    {
        TapPatiently(x, y);
        Await(line);
    }

    void TapPatiently(int x, int y) => TouchPatiently(() => TapAtOnce(x, y));

    /// <summary>A touch that nothing follows is done again, since the game may have been busy with something else.</summary>
    void TouchPatiently(Action touch)
    {
        touch();
        (lastTouch, touchedAt) = (touch, Stopwatch.GetTimestamp());
    }

    /// <summary>Puts a finger down, moves it away at once and holds it there, until the pupil's feet or the ground have moved, and longer.</summary>
    public void Drag(int x, int y, int right, int down, double seconds)
    {
        const int Feet = 790;
        var before = screen.Look(x, Feet);
        Pull(x, y, right, down);
        Until(() => !screen.Look(x, Feet).AsSpan().SequenceEqual(before), "a move");
        screen.Do("sleep", $"{seconds}", "mouseup", "1");
    }

    /// <summary>Drags like <see cref="Drag"/>, though somebody may stand in the way.</summary>
    public void DragAtOnce(int x, int y, int right, int down, double seconds)
    {
        Pull(x, y, right, down);
        screen.Do("sleep", $"{seconds}", "mouseup", "1");
    }

    /// <summary>Puts a finger down and moves it away at once. It stays there until <see cref="LetGo"/>.</summary>
    public void Pull(int x, int y, int right, int down)
    {
        lastTouch = null;
        screen.Do(
        [
            .. screen.MoveTo(x, y), "mousedown", "1", .. screen.MoveTo(x + right / 2, y + down / 2), "sleep", "0.05",
            .. screen.MoveTo(x + right, y + down),
        ]);        // a pause before the first move may last long enough for a long press
    }

    public void LetGo() => screen.Do("mouseup", "1");

    /// <summary>Runs to the right or left, however long that takes, until the log tells something new.</summary>
    public void RunUntil(string line, int way)
    {
        Pull(288, 700, way, 0);
        Await(line);
        LetGo();
    }

    /// <summary>Does the same again and again, as long as it leads to anything.</summary>
    public void Repeat(Action action, Func<bool> isDone, string what) => Until(() =>
    {
        if (!isDone())
            action();
        return isDone();
    }, what);

    /// <summary>Taps on a text field and, when its caret is there, writes into it.</summary>
    /// <param name="x">Where the text begins.</param>
    public void Write(int x, int y, string text)
    {
        ComesToRest(x, y);
        Changes(x, () => Tap(x + 200, y));
        Changes(x + 40, () => screen.Do("type", text));

        void Changes(int place, Action action)
        {
            var before = screen.Look(place, y);
            action();
            Until(() => !screen.Look(place, y).AsSpan().SequenceEqual(before), $"{text} at {place}, {y}");
        }
    }

    /// <summary>Waits until nothing moves around a place.</summary>
    public void ComesToRest(int x, int y)
    {
        var seen = screen.Look(x, y);
        var since = Stopwatch.GetTimestamp();
        Until(() =>
        {
            var now = screen.Look(x, y);
            if (!now.AsSpan().SequenceEqual(seen))
                (seen, since) = (now, Stopwatch.GetTimestamp());
            return Stopwatch.GetElapsedTime(since) > Rest;
        }, $"rest at {x}, {y}");
    }

    public void Press(string key) => TouchPatiently(() => screen.Do("key", key));

    public void TakePicture(string name)
    {
        screen.Save($"{pictures} {name}.png");
        CheckLog();
    }

    /// <summary>Sends a signal by its name in the shell.</summary>
    public void Signal(string name)
    {
        using var kill = Process.Start("kill", ["-" + name, $"{program.Id}"]);
        kill.WaitForExit();
    }

    /// <summary>Closes the window, as a window manager does, and waits for the end of the program.</summary>
    public void Close()
    {
        screen.CloseWindow("Yarv");
        if (!program.WaitForExit(Patience))
            Fail("The program doesn't end with its window.");
        program.WaitForExit();
        CheckLog();
        if (program.ExitCode != 0)
            Fail($"The program has ended with {program.ExitCode}.");
    }

    /// <summary>Waits until the log tells something, after what was waited for before.</summary>
    public void Await(string line)
    {
        Until(() =>
        {
            if (lastTouch is { } touch && Stopwatch.GetElapsedTime(Math.Max(touchedAt, Volatile.Read(ref panelsChangedAt))) > TouchAgain)
                TouchPatiently(touch);
            return Finds(line);
        }, line);
        lastTouch = null;
    }

    /// <summary>From now on only what is logged later is waited for.</summary>
    public void Forget()
    {
        lock (log)
            read = log.Count;
    }

    /// <summary>The latest line of the log with one of these texts; empty without any.</summary>
    public string Last(params string[] texts) => Log.LastOrDefault(line => texts.Any(line.Contains)) ?? "";

    /// <summary>Whether the log has told that since what was waited for last.</summary>
    public bool Tells(string line)
    {
        lock (log)
            return log.FindIndex(read, l => l.Contains(line)) >= 0;
    }

    bool Finds(string line)
    {
        lock (log)
        {
            var found = log.FindIndex(read, l => l.Contains(line));
            if (found >= 0)
                read = found + 1;
            return found >= 0;
        }
    }

    void Until(Func<bool> condition, string what)
    {
        var (start, work) = (Stopwatch.GetTimestamp(), Work());
        for (; !condition(); Thread.Sleep(20))
        {
            CheckLog();
            if (program.HasExited)
                Fail($"The program has ended with {program.ExitCode}, before '{what}'.");
            var time = Stopwatch.GetElapsedTime(start);
            if (time > Patience && Work() - work > Patience || time > LongestWait)
                Fail($"'{what}' never comes.");
        }

        TimeSpan Work()
        {
            program.Refresh();
            return program.HasExited ? default : program.TotalProcessorTime;
        }
    }

    void CheckLog()
    {
        if (Array.Exists(Log, IsFault))
            Fail("The game has logged a fault.");
    }

    void Fail(string why)
    {
        var picture = $"{pictures} failure.png";
        screen.Save(picture);
        Assert.Fail($"{why} See {picture}. The log:\n{string.Join('\n', Log)}");
    }
}
