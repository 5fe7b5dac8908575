using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Threading.Tasks;
using Dravik;
using Yarv.MMO;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using Task = System.Threading.Tasks.Task;

namespace Yarv.Tests;

/// <summary>
/// The whole game with its real world and servers, but without a window. The player reads what stands on the stage, and taps on it.
/// </summary>
public abstract class GameTest : EngineTest, IAsyncLifetime
{
    protected const string Title = "タップしてスタート";

    protected static readonly string WorldFolder = FindWorld();

    /// <summary>By file name. Making them takes most of a first start, so all servers of this process share them.</summary>
    static readonly Dictionary<string, byte[]> Keys = [];

    readonly string folder = Directory.CreateTempSubdirectory("game").FullName;
    string content = WorldFolder;

    static GameTest()
    {
        ShippedFiles.Folder = Path.Combine(WorldFolder, "shipped");
        LayerID.Setup();
        SortingLayerID.Setup();
        var nothing = new BundleWriter();       // new players here don't look at pictures before they play
        nothing.Add("PreDownloadAssets", new PreDownloadAssets());
        Resources.Open(nothing.ToArray());
        Resources.Open(File.ReadAllBytes(Path.Combine(WorldFolder, "resources.bundle")));
    }

    /// <summary>Where a new player begins; null for the schoolyard.</summary>
    protected (int ZoneId, float X, float Y)? StartPlace { get; init; }

    /// <summary>How far new players are in the lessons; 0 for those who begin with them.</summary>
    protected int StartStatus { get; init; } = LocalServersOptions.AfterLessons;

    /// <summary>The last quest that new players have done; 0 for none.</summary>
    protected int StartAfter { get; init; }

    /// <summary>What a new player has besides.</summary>
    protected IReadOnlyList<GeneralItem> StartItems { get; init; } = [];

    /// <summary>Between all players and the rooms; null for a perfect line.</summary>
    protected Relay? Line { get; init; }

    /// <summary>What the servers take for the time.</summary>
    protected TimeProvider ServerClock { get; init; } = TimeProvider.System;

    protected NextReplies NextReplies { get; private set; } = new();

    /// <summary>Null while they are stopped.</summary>
    protected LocalServers? LocalServers { get; private set; }

    private protected ServerAddress Servers { get; private set; } = null!;

    /// <summary>Calls that the servers have had, by path.</summary>
    protected IEnumerable<string> Calls(string path) =>
        File.ReadLines(Path.Combine(folder, "servers", "servers.log")).Where(line => line.Contains(path));

    public async ValueTask InitializeAsync()
    {
        Files.Folder = Path.Combine(folder, "game");
        foreach (var key in (string[])["userId", "AUTH_PT", "DOMAIN", "PlayTime"])
            Settings.Delete(key);
        await StartServers();
    }

    public async ValueTask DisposeAsync()
    {
        Dispose();
        await StopServers();
        Line?.Dispose();
        while (!TryDelete(folder))
            await Task.Delay(50);       // a download still writes what it has got
        GC.SuppressFinalize(this);
    }

    protected async ValueTask StartServers()
    {
        var data = Path.Combine(folder, "servers");
        Directory.CreateDirectory(data);
        foreach (var (name, key) in Keys)
            File.WriteAllBytes(Path.Combine(data, name), key);
        var options = new LocalServersOptions
        {
            DataFolder = data, ContentFolder = content, OfferField = true, StartPlace = StartPlace, Clock = ServerClock,
            StartStatus = StartStatus, StartItems = StartItems, StartAfter = StartAfter,
            RoomPort = Line?.RoomPort ?? 0, ToldRoomPort = Line?.Port ?? 0,
        };
        NextReplies = options.NextReplies;
        LocalServers = await Yarv.Servers.LocalServers.Start(options);
        foreach (var name in (string[])["certificates.p12", "table-keys"])
            Keys[name] = File.ReadAllBytes(Path.Combine(data, name));
        Servers = LocalServers.Address;
        Servers.Use();
    }

    protected async ValueTask StopServers()
    {
        if (LocalServers is not null)
            await LocalServers.DisposeAsync();
        LocalServers = null;
    }

    /// <summary>Servers that have lost a bundle. The name has no extension.</summary>
    /// <returns>Gives it back.</returns>
    protected async ValueTask<Action> Lose(string bundle)
    {
        await StopServers();
        content = Path.Combine(folder, "world");
        foreach (var file in Directory.EnumerateFiles(WorldFolder, "*", SearchOption.AllDirectories))
        {
            var copy = file.Replace(WorldFolder, content);
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }

        await StartServers();
        var lost = Path.Combine(content, "bundles", bundle + ".bundle");
        File.Move(lost, lost + ".lost");
        return () => File.Move(lost + ".lost", lost);
    }

    /// <summary>The game notices that its line is dead, and finds a new one.</summary>
    protected void MendLine()
    {
        MmoManager.I.MainRoom.Lose();
        Until(static () => MmoManager.I.MainRoom.CurrentState == MmoClient.State.CLOSED, "the end of the line");
        Line!.Mend();
    }

    /// <summary>A start of the program.</summary>
    protected static void Start()
    {
        SceneManager.LoadRoot();
        Frame();
    }

    /// <summary>What can be read, from the back to the front.</summary>
    protected static List<Label> Texts()
    {
        List<Label> labels = [];
        if (UIManager.IsValid)
            UIManager.I.GetAll(Scope.Children, labels, activeOnly: true);
        return labels;
    }

    /// <summary>Any in the field that is no boss.</summary>
    protected static Character? CommonEnemy => CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Find(
        static enemy => enemy is { IsCompleteSetup: true, SpawnModel: not null } && !enemy.EnemyCharaType.IsBoss());

    protected static bool Sees(string text) => Texts().Exists(label => label.Text.Contains(text));

    /// <summary>Lets time pass until that can be read and nothing covers it.</summary>
    protected static void Read(string text) => Until(() => Texts().Exists(label => label.Text.Contains(text) && !IsCovered(label)), text);

    /// <summary>Taps on a text, when it is there and can be reached.</summary>
    protected static void Tap(string text)
    {
        Read(text);
        Frames(20);
        Tap(Texts().FindLast(label => label.Text.Contains(text))!);
        Frames(10);
    }

    /// <summary>The answers to the first question take no tap at first.</summary>
    protected static void Answer(string text)
    {
        Read(text);
        Frames(40);
        Tap(text);
    }

    protected static void Tap(Label label) => Tap(PlaceOf(label));

    protected static void Tap(Vector2 place)
    {
        Input.Press(0, place);
        Frames(3);
        Input.Release(0, place);
        Frames(3);
    }

    /// <summary>Where a finger meets it.</summary>
    protected static Vector2 PlaceOf(Graphic shown)
    {
        var area = EngineUtility.GetScreenRectFromRectTransform(shown.RectTransform, shown.Canvas!.Root);
        return new(area.X + area.Width / 2, Screen.Height - area.Y - area.Height / 2);
    }

    /// <summary>A start as a new player.</summary>
    protected static void Register(string name)
    {
        Start();
        EnterName(name);
    }

    /// <summary>The first tap only ends the entrance, if it comes early.</summary>
    protected static void LeaveTitle()
    {
        Tap(Title);
        Frames(10);
        if (Sees(Title) && !ScreenTransitionManager.I.IsFading && !Sees("名前を入力"))
            Tap(Title);
    }

    protected static void EnterName(string name)
    {
        LeaveTitle();
        Tap("名前を入力");
        Write(name);
        Tap("利用規約に同意する");
        Tap("決定");
    }

    protected static bool IsFault(string line) => line.StartsWith("Error") || line.StartsWith("Exception");

    /// <summary>The player can act there.</summary>
    protected static bool IsInField => BattleSceneManager.IsValid && BattleSceneManager.I is { IsPlaying: true, Panel.IsOpened: true };

    protected static void ArriveInField() => Until(() => IsInField, "the field");

    /// <summary>The player gets everything back. What only an answer of the servers sets free may take a while.</summary>
    protected static void GetFree(string after = "")
    {
        Until(() => IsInField, $"the field {after}");
        Frames(100);
        Until(static () => WhatIsHeld() == "", () => $"{after} The player never gets back: {WhatIsHeld()}");
    }

    /// <summary>Goes from the field into a boss rush, past its lessons.</summary>
    protected static void BeginRush()
    {
        foreach (var lesson in (int[])[52000301, 52000302])
            EventManager.I.ForceSetVistrelHistoryCash(lesson, true);
        BattleSceneManager.I.OnClickMove(SchoolSceneState.BossRush, force: true);
        Challenge();
    }

    /// <summary>From the screen of the boss rush, which shows its button before that takes a tap.</summary>
    protected static void Challenge()
    {
        Until(static () => UIManager.IsValid && UIManager.I.FindPanel<PanelBossRush>() is { IsOpened: true, InputLocker.IsLocked: false }, "the season");
        Tap("挑戦する");
        Until(static () => IsInField && BattleSceneManager.IsRushRunning, "the rush");
    }

    protected static void Write(string text)
    {
        TextEntry.Commit(text);
        Frames(2);
    }

    protected static void Until(Func<bool> condition, string what) =>
        Until(condition, () => $"'{what}' never comes. There is: {string.Join(" | ", Texts().Select(label => label.Text))}");

    /// <summary>What the player would miss.</summary>
    static string WhatIsHeld()
    {
        var (ui, user) = (UIManager.I, UserManager.I.MyUser);
        (string Name, bool IsHeld)[] things =
        [
            ("input", InputManager.I.IsLocked), ("dialogs", ui.DialogQueueLocker.IsLocked), ("player", user.IsEvent),
            ("HUD", !BattleSceneManager.I.Panel.IsOpened), ("names", ui.PanelCharacterInformation!.IsHidden),
            ("cursors", ui.PanelTargetNavi!.MyCanvasGroup.Alpha < 1), ("marks", ui.PanelQuestTarget!.MyCanvasGroup.Alpha < 1),
            ("mask", ui.FindPanel<PanelEventMask>() != null), ("view", !CameraManager.I.MainCamera!.FollowX || !CameraManager.I.MainCamera.FollowY),
            ("people", CharacterManager.I.GetAliveCharaList(TeamID.NPC).Any(person => person.Controller is { Enabled: false })),
            ("light", ScreenTransitionManager.I.IsOpendDefaultPanel), ("balloons", Sees("画びょうが")),
        ];
        return string.Join(' ', things.Where(thing => thing.IsHeld).Select(thing => thing.Name));
    }

    /// <summary>The program's own, whichever project runs it here.</summary>
    static string FindWorld()
    {
        var own = new DirectoryInfo(AppContext.BaseDirectory);
        return Path.Combine(own.Parent!.Parent!.FullName, "Yarv.Desktop", own.Name, "world");
    }

    static bool TryDelete(string folder)
    {
        try
        {
            Directory.Delete(folder, true);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    /// <summary>Only dialogs lie above the transitions.</summary>
    static bool IsCovered(Label label) =>
        ScreenTransitionManager.I.IsOpendDefaultPanel && label.Get<PanelDialog>(Scope.Parents) is null;
}
