using System;
using System.Diagnostics;
using System.Linq;
using System.Threading;

namespace Yarv.Tests;

/// <summary>
/// What a player does on every way: he runs, strikes, rides, opens what he stands at, and listens. The log tells where he is and what has come
/// of it, so nothing here waits for the clock: a touch that nothing follows is done again.
/// </summary>
sealed class Road(PlayedGame game)
{
    /// <summary>Of the schoolyard's board.</summary>
    public const float Board = 53.5f;

    /// <summary>The button over a board or a door that he stands at.</summary>
    public const string Sign = "FieldEventButton";

    public const string Yes = "はい";

    const string Decline = "やめておく", Skip = "スキップ";

    /// <summary>How near is there, as the shortest run is longer.</summary>
    const float Reach = 1.6f;

    /// <summary>How near is beside somebody.</summary>
    const float Beside = 1.4f;

    /// <summary>Nobody stands in a way that is so short, and a tap may do something else there.</summary>
    const float Elbowroom = 5;

    const int MostQuestions = 10;

    /// <summary>Of who runs, in a second.</summary>
    const float Speed = 7;

    /// <summary>Pixels of a unit of the field.</summary>
    const float Unit = 44;

    /// <summary>Where a board's button lies that only a lesson's mask leaves free: the game doesn't tell of it then, and the camera looks ahead.</summary>
    const int SignHeight = 575;

    static readonly int[] Asides = [0, -100, 100, -50, 50, 150, -150];

    static readonly (int X, int Y) Anywhere = (288, 800);

    static readonly TimeSpan Blow = TimeSpan.FromSeconds(0.2), Touch = TimeSpan.FromSeconds(0.7), Opening = TimeSpan.FromSeconds(2);

    /// <summary>The longest runs: past a wall, among enemies, and on a free way.</summary>
    static readonly TimeSpan Jump = TimeSpan.FromSeconds(0.8), Stretch = TimeSpan.FromSeconds(1.5), Sprint = TimeSpan.FromSeconds(6);

    /// <summary>From the left end of the province.</summary>
    public float Place
    {
        get
        {
            var place = game.Last("The player stands at", "The player plays at").Split(',');
            return place.Length > 1 ? float.Parse(place[1]) : 0;
        }
    }

    /// <summary>Somebody speaks or teaches, and waits for a touch.</summary>
    public bool IsListening => game.Last("PanelEventMask has").Contains("opened");

    /// <summary>Somebody in the way offers a fight, and waits for an answer.</summary>
    bool IsChallenged => game.Last("PanelWaveBattleUI has").Contains("opened");

    /// <summary>Hears out whoever speaks now, if anybody does.</summary>
    public void Listen()
    {
        if (!IsListening)
            return;
        game.TapAtOnce(Anywhere.X, Anywhere.Y);
        Wait(Touch, () => !IsListening);
    }

    /// <summary>Taps on these places in turn, until the log tells that.</summary>
    public void Tap(string line, params (int X, int Y)[] places)
    {
        var next = 0;
        Tap(line, Touch, () => places[next++ % places.Length]);
    }

    /// <summary>Taps on the first of these buttons that is there, or reads on where none is, until the log tells that.</summary>
    public void Tap(string line, params string[] buttons) => Tap(line, Touch, buttons);

    /// <summary>Runs there, however long that takes. Whoever speaks is listened to, who stands in the way is struck, and walls are jumped over.</summary>
    public void GoTo(float place, float reach = Reach) => Go(place, () => Math.Abs(place - Place) <= reach, $"a way to {place}");

    /// <summary>Runs there until the log tells that.</summary>
    public void GoTo(float place, string line) => Go(place, line, isFighting: false);

    /// <summary>Fights his way there, and turns to who is behind, until the log tells that.</summary>
    public void FightTo(float place, string line) => Go(place, line, isFighting: true);

    /// <summary>By taxi to a stop.</summary>
    /// <param name="province">Another one, if it lies there.</param>
    public void RideTo(string stop, string? province = null)
    {
        game.Forget();
        game.TapUntilOpens("taxi", "PanelSmartPhoneTaxi");
        game.Closes("PanelSmartPhoneSplashImage");
        if (province is not null)
            Tap("The map shows " + province, Opening, province, "map");
        Tap("takes a taxi", Touch, Yes, stop, "minus");
        game.Await("The player plays");
        game.Opens("PanelBattle");
    }

    /// <summary>Opens what he stands at. He declines what else asks him there, and comes back if somebody has pushed him away.</summary>
    public void Open(string panel, float place)
    {
        var line = panel + " has opened";
        var next = 0;
        Tap(line, Opening, () =>
        {
            Go(place, () => Math.Abs(place - Place) <= Reach || game.Tells(line), $"a way back to {place}");
            var x = VirtualScreen.Width / 2 + (int)(Unit * (place - Place));
            return game.PlaceOf(Decline) ?? game.Buttons(Sign).Select(static sign => (sign.X, sign.Y)).OrderBy(sign => Math.Abs(sign.X - x))
                .FirstOrDefault((x + Asides[next++ % Asides.Length], SignHeight));
        });
    }

    /// <summary>Goes to the board and touches one of its stories.</summary>
    /// <param name="panel">What opens then.</param>
    public void TouchStory(string story, string panel)
    {
        GoTo(Board);
        Open("PanelQuestBoard", Board);
        game.Tap(story);
        game.Opens(panel);
    }

    /// <summary>Takes the quest that the board has shown.</summary>
    /// <param name="hasTalk">It begins with a talk, which he skips.</param>
    public void Accept(int quest, bool hasTalk = false)
    {
        game.Tap("受ける！");
        game.Closes("QuestInformationDialog");
        if (hasTalk)
        {
            game.Opens("PanelTalk");
            SkipTalk();
        }

        game.Await($"Quest {quest} is ");
    }

    /// <summary>The talk that has opened.</summary>
    public void SkipTalk()
    {
        game.Tap(Skip);
        game.Closes("PanelTalk");
    }

    /// <summary>Reads on, and says yes to every question, until the log tells that.</summary>
    public void Read(string line) => Tap(line, Yes);

    /// <summary>Skips every talk, and says yes to every question between them, until the log tells that.</summary>
    public void SkipTo(string line) => Tap(line, Skip, Yes);

    /// <summary>Sees what a story has brought.</summary>
    public void TakeReward() => Tap("QuestResultContent has closed", "やったね！");

    /// <summary>Goes to somebody and talks to him, until the log tells that. Others may stand near, so he comes again if they answer.</summary>
    public void Ask(float place, string line)
    {
        game.Forget();
        GoTo(place, Beside);
        for (var tries = 0; !game.Tells(line); tries++)
        {
            Assert.NotEqual(MostQuestions, tries);
            game.Strike();
            Wait(Opening, () => game.Tells(line));
            if (game.Tells(line))
                break;
            GoTo(place - 4);
            GoTo(place, Beside);
        }

        game.Await(line);
    }

    void Tap(string line, TimeSpan patience, params string[] buttons) =>
        Tap(line, patience, () => buttons.Select(game.PlaceOf).FirstOrDefault(static place => place is not null) ?? Anywhere);

    void Tap(string line, TimeSpan patience, Func<(int X, int Y)> choose)
    {
        game.Forget();
        game.Repeat(() =>
        {
            var (x, y) = choose();
            game.TapAtOnce(x, y);
            Wait(patience, () => game.Tells(line));
        }, () => game.Tells(line), line);
        game.Await(line);
    }

    void Go(float place, string line, bool isFighting)
    {
        game.Forget();
        Go(place, () => game.Tells(line), line, isFighting);
        game.Await(line);
    }

    void Go(float place, Func<bool> isThere, string what, bool isFighting = false)
    {
        var (step, far) = (0, Far());
        while (!isThere())
        {
            var before = (Far(), Felled());
            game.Repeat(
                () => Step(place, isThere, isFighting || step > 0 && Math.Abs(place - Place) > Elbowroom, step++),
                () => isThere() || (Far(), Felled()) != before, what);
            if (Far() != far)
                (step, far) = (0, Far());
        }

        // On a busy machine the way takes longer than anything else here, so only what leads nowhere ends it.
        int Far() => (int)(Math.Abs(place - Place) / 10);
        int Felled() => game.Log.Count(static line => line.Contains("has vanished") || line.Contains("PanelEventMask"));
    }

    /// <param name="count">Of those that have led nowhere.</param>
    void Step(float place, Func<bool> isThere, bool strikes, int count)
    {
        if (IsListening)
        {
            Listen();
            return;
        }

        if (IsChallenged)
        {
            game.TapAtOnce(Decline);
            Wait(Touch, () => !IsChallenged);
            return;
        }

        var leaps = count % 4 == 1;      // at once, as nobody can jump while he strikes
        for (var blow = 0; strikes && !leaps && blow < 3 && !isThere(); blow++)
        {
            game.Strike();
            Thread.Sleep(Blow);
        }

        var way = place - Place;
        var isBack = count % 4 == 3;
        var time = TimeSpan.FromSeconds(Math.Max(Math.Abs(way) / Speed - 0.15, 0.05));
        var stops = Stops();
        game.Pull(288, 700, way > 0 != isBack ? 142 : -142, count > 0 && !isBack ? -142 : 0);
        var longest = count > 0 ? Jump : strikes ? Stretch : Sprint;
        Wait(time < longest ? time : longest, () => isThere() || IsListening);
        game.LetGo();
        Wait(Touch, () => Stops() > stops);

        int Stops() => game.Log.Count(static line => line.Contains("The player stands at"));
    }

    static void Wait(TimeSpan time, Func<bool> isOver)
    {
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < time && !isOver();)
            Thread.Sleep(20);
    }
}
