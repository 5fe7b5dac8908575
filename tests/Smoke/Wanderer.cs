using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>
/// Runs, strikes and touches whatever is there, rather what he hasn't touched yet. Faults don't end his game: he tells them. Where nothing
/// changes for a minute may be a dead end; he tells that, too, and gets out.
/// </summary>
sealed class Wanderer : IDisposable
{
    const string Standing = "Info: The player stands at ";

    /// <summary>Panels and touches that he tells of at a dead end.</summary>
    const int Memory = 15;

    static readonly TimeSpan Touch = TimeSpan.FromSeconds(0.3), Opening = TimeSpan.FromSeconds(1.5), Minute = TimeSpan.FromMinutes(1);

    /// <summary>After that he rather leaves.</summary>
    static readonly TimeSpan LongestLook = TimeSpan.FromSeconds(20);

    /// <summary>Away from the field.</summary>
    static readonly TimeSpan LongestVisit = TimeSpan.FromMinutes(1.5);

    /// <summary>Parts of the names of buttons that lead out of somewhere.</summary>
    static readonly string[] Exits = ["back", "close", "cancel", "skip", "とじる", "もどる", "戻る", "いいえ", "やめる", "はい", "OK", "校庭"];

    readonly VirtualScreen screen = new();
    readonly string data = Directory.CreateTempSubdirectory("wanderer").FullName;
    readonly string pictures;
    readonly Random dice;
    readonly Stopwatch time = Stopwatch.StartNew();
    readonly Dictionary<string, int> touched = [];
    readonly HashSet<string> panels = [];
    readonly List<string> newPanels = [];
    readonly HashSet<string> faults = [];
    readonly Queue<string> deeds = [];
    PlayedGame game;
    List<(string Name, int X, int Y)> buttons = [];
    int read;
    int way = 142;
    string place = "";
    TimeSpan changedAt, inFieldAt;
    bool tellsFault;

    /// <param name="pictures">Begin of the pictures' paths.</param>
    /// <param name="options">Of the program, for a new player.</param>
    public Wanderer(string pictures, Random dice, string[] options)
    {
        (this.pictures, this.dice) = (pictures, dice);
        game = new PlayedGame(screen, data, pictures, options);
        SmokeTests.Begin(game, "Momo");
        SmokeTests.ArriveInField(game);
    }

    /// <summary>Different ones, and dead ends that only a new start has ended.</summary>
    public int Faults { get; private set; }

    /// <summary>With free hands, and nothing over it.</summary>
    bool IsInField => buttons.Exists(static button => button.Name.StartsWith("onigiri"));

    public void Play(TimeSpan length)
    {
        var minutes = 0;
        for (changedAt = inFieldAt = time.Elapsed; time.Elapsed < length;)
        {
            if (game.ExitCode is { } code)
                StartAgain($"The program has ended with {code} {Situation()}", isFault: code != 0);      // 0 if the title came just before his back key
            Look();
            if ((int)time.Elapsed.TotalMinutes > minutes)
            {
                minutes = (int)time.Elapsed.TotalMinutes;
                Tell($"{game.Megabytes} MB, at {place}, {touched.Count} buttons, {panels.Count} panels: {string.Join(' ', newPanels)}", "minute");
                newPanels.Clear();
            }

            if (time.Elapsed - changedAt > Minute || time.Elapsed - inFieldAt > LongestVisit)
                GetOut();
            else
                Act();
            Thread.Sleep(Touch);
        }
    }

    public void Dispose()
    {
        game.Dispose();
        screen.Dispose();
        Directory.Delete(data, true);
    }

    void Look()
    {
        var log = game.Log;
        foreach (var line in log.Skip(read))
            Hear(line);
        read = log.Length;
        buttons = game.Buttons();
        if (IsInField)
            inFieldAt = time.Elapsed;
    }

    void Hear(string line)
    {
        var isNews = line.StartsWith("Info: ");
        if (PlayedGame.IsFault(line))
        {
            if (tellsFault = faults.Add(line))
                TellFault(line);
        }
        else if (tellsFault && !isNews)
            Console.WriteLine("    " + line);       // where it has happened
        else if (isNews && IsPanel(line))
        {
            changedAt = time.Elapsed;
            if (panels.Add(line.Split(' ')[1]))
                newPanels.Add(line.Split(' ')[1]);
        }
        else if (line.StartsWith(Standing) && line[Standing.Length..] != place)
            (place, changedAt) = (line[Standing.Length..], time.Elapsed);
        tellsFault &= !isNews;
    }

    void Act()
    {
        var choice = dice.Next(10);
        if (time.Elapsed - changedAt > LongestLook && choice % 2 == 0)
            LookForExit();
        else if (IsInField && choice < 3)
            Run();
        else if (IsInField && choice < 5)
            for (var blow = dice.Next(8); blow >= 0; blow--)
                game.Strike();
        else if (choice == 6)
            Tap("anywhere", dice.Next(VirtualScreen.Width), dice.Next(VirtualScreen.Height));
        else if (choice == 7 && !IsInField)
            game.DragAtOnce(288, 600, dice.Next(-200, 200), dice.Next(-400, 400), 0.1);
        else if (choice == 8 && !IsInField)
            GoBack();
        else
            TouchOne(buttons);
    }

    /// <summary>Mostly on, sometimes back, and over what may be in the way.</summary>
    void Run()
    {
        if (dice.Next(12) == 0)
            way = -way;
        game.DragAtOnce(288, 700, way, dice.Next(3) switch { 0 => -142, 1 => dice.Next(-60, 60), _ => 0 }, dice.NextDouble() * 3);
    }

    /// <summary>Or anywhere, if there is none.</summary>
    void TouchOne(IEnumerable<(string Name, int X, int Y)> choice)
    {
        var (name, x, y) = choice.DefaultIfEmpty((Name: "nothing", X: 288, Y: 800)).MinBy(button => touched.GetValueOrDefault(button.Name) + 3 * dice.NextDouble());
        touched[name] = touched.GetValueOrDefault(name) + 1;
        Tap(name, x, y);
        if (name.Contains("nput"))
            screen.Do("type", $"{dice.Next(100)}");
    }

    /// <summary>By the back key and all that looks like a way out; then by taxi, and at last by a new start.</summary>
    void GetOut()
    {
        var isStuck = time.Elapsed - changedAt > Minute;
        if (isStuck)
            Tell($"Nothing changes {Situation()}", "dead end");
        var (before, start) = (changedAt, time.Elapsed);
        while (time.Elapsed - start < Minute)
        {
            Look();
            if (isStuck ? changedAt > before : IsInField)
                return;
            if (IsInField)
                RideAway();
            else
                LookForExit();
            Thread.Sleep(Opening);
        }

        StartAgain($"Only a new start leads on {Situation()}");
    }

    void LookForExit()
    {
        if (dice.Next(2) == 0)
            GoBack();
        else
            TouchOne(buttons.Where(static button => Exits.Any(exit => button.Name.Contains(exit, StringComparison.OrdinalIgnoreCase))));
    }

    void RideAway()
    {
        foreach (var button in (string[])["taxi", "touch", "はい"])
        {
            TouchOne(game.Buttons(button));
            Thread.Sleep(Opening * 2);
        }
    }

    /// <summary>Not at the title, where it ends the program: its memory is to be seen over the whole evening.</summary>
    void GoBack()
    {
        if (game.Last("PanelTitle has").Contains("opened"))
            return;
        Remember("back key");
        game.Press("Escape");
    }

    void Tap(string name, int x, int y)
    {
        Remember($"{name} at {x},{y}");
        game.TapAtOnce(x, y);
    }

    void Remember(string deed)
    {
        deeds.Enqueue(deed);
        if (deeds.Count > Memory)
            deeds.Dequeue();
    }

    /// <summary>The same player goes on where he was.</summary>
    void StartAgain(string why, bool isFault = true)
    {
        if (isFault)
            TellFault(why);
        else
            Tell(why, "end");
        game.Dispose();
        game = new PlayedGame(screen, data, pictures);
        read = 0;
        SmokeTests.ArriveInField(game);
        changedAt = inFieldAt = time.Elapsed;
    }

    static bool IsPanel(string line) => line.Contains(" has opened") || line.Contains(" has closed");

    string Situation() => $"""
        at {place}
            panels: {string.Join(", ", game.Log.Where(IsPanel).TakeLast(Memory).Select(static line => line[6..]))}
            buttons: {string.Join(", ", buttons.Select(static button => button.Name))}
            touched: {string.Join(", ", deeds)}
        """;

    void TellFault(string what)
    {
        Faults++;
        Tell(what, "fault");
        File.WriteAllLines(FileOf("fault.log"), game.Log);
    }

    string FileOf(string name) => $"{pictures} {time.Elapsed:h\\.mm\\.ss} {name}";

    void Tell(string what, string picture)
    {
        var file = FileOf($"{picture}.png");
        screen.Save(file);
        Console.WriteLine($"{time.Elapsed:h\\:mm\\:ss} {what} ({file})");
    }
}
