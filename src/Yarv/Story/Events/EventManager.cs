using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Plays events: lessons, scenes and surprises that a graph directs. Only one plays at a time, and the others wait for their turn. Whatever
/// ends an event, the player gets back all that it has taken.
/// </summary>
public sealed partial class EventManager : SingletonComponent<EventManager>
{
    /// <summary>Of the music that events ask for.</summary>
    const int EVENT_BGM_PRIORITY = SoundManager.TITLE_BGM_PRIORITY;

    /// <summary>Events begin a few steps from where they are met.</summary>
    const float FarthestStart = 30;

    readonly List<EventStandby> eventPlaybackStandby = [];
    PlayingEventData? playing;
    LockingContext? dialogs;
    Routine? beginning;
    bool isPlayerAlive;

    /// <summary>Hears of each event that takes the player's hands off the game.</summary>
    public event Action<int>? OnStartCannotControllPlayerEvent;

    public event Action<int>? OnEndEvent;

    /// <summary>Also while the event still waits for the player to stand still.</summary>
    public bool IsPlayingVistrelEvent => playing is not null;

    /// <summary>0 while none plays.</summary>
    public int PlayingEventId => playing?.EventId ?? 0;

    /// <summary>The present event goes on beside the game.</summary>
    public bool CanControllPlayerEvent => playing is not null && mode is null;

    /// <summary>The event counts as seen when it ends by itself.</summary>
    public bool WillSetPlayedFlag { get; set; }

    /// <summary>Runs once, when everything has been given back.</summary>
    public Action? ActionEndEvent { get; set; }

    /// <summary>Who was talked to still says after the event what there was to say.</summary>
    public bool ReTalk { get; set; }

    /// <summary>In whose talk the event plays; 0 for none.</summary>
    public int NowTalkNpcId { get; set; }

    /// <summary>The screen doesn't go dark as long as the event plays.</summary>
    public bool StaysAwake
    {
        get => Screen.StaysAwake;
        set => Screen.StaysAwake = value;
    }

    /// <summary>Asks for an event. One without a script is over at once; one that was asked for already isn't played twice.</summary>
    /// <param name="playerStartPos">Where the player's character walks first.</param>
    /// <param name="fastStart">It doesn't wait for the character.</param>
    /// <param name="canControlPlayer">The game goes on beside it.</param>
    /// <param name="onFinish">Always runs, also for an event that was cut off.</param>
    /// <param name="doCharaFade">The others leave the stage.</param>
    public void PlayEvent(
        int eventId, Vector2? playerStartPos = null, bool fastStart = false, bool canControlPlayer = false, Action? onFinish = null,
        bool doCharaFade = true)
    {
        if (!HasScript(eventId))
        {
            onFinish?.Invoke();
            return;
        }

        var request = playing?.Request is { } present && present.EventId == eventId
            ? present
            : eventPlaybackStandby.Find(waiting => waiting.EventId == eventId);
        if (request is null)
            eventPlaybackStandby.Add(request = new EventStandby(eventId, playerStartPos, fastStart, canControlPlayer, doCharaFade));
        request.OnFinish += onFinish;
        PlayNext();
    }

    /// <summary>Ends the present event, whatever it is doing, and begins the next one.</summary>
    /// <param name="willSetPlayedFlag">It was played to its end. Otherwise it comes again.</param>
    public void EndEvent(bool willSetPlayedFlag)
    {
        if (playing is not { } ended)
            return;
        if (willSetPlayedFlag && WillSetPlayedFlag)
            Run(RegistVistrelHistory(new VistrelHistory { Id = ended.EventId, IsRead = true }));
        if (willSetPlayedFlag)
            changes.Clear();
        else
            TakeBackChanges();
        playing = null;
        beginning?.Stop();
        CleanEvent();
        ended.Release();
        ended.Request.OnFinish?.Invoke();
        OnEndEvent?.Invoke(ended.EventId);
        PlayNext();
    }

    /// <summary>Tells the present script what the player has done.</summary>
    public void SetVariable(string name, object? value)
    {
        if (FindRunner() is { } runner)
            runner.StateMachine.SetVariable(name, value);
    }

    /// <summary>Loads something that goes with the present event.</summary>
    /// <returns>Null while none plays.</returns>
    public AssetBundleLoading? LoadAsset<T>(AssetAddress asset, Action<T> onComplete) where T : EngineObject =>
        playing?.LoadAsset(asset, onComplete);

    protected override void OnCreated()
    {
        base.OnCreated();
        Init();
    }

    protected override void OnFirstFrame()
    {
        if (MMO.MmoManager.IsValid)
            MMO.MmoManager.I.OnStartReturnMmoField += DisableCanStartEvent;
        if (SoundManager.IsValid)
            SoundManager.I.IsPlayingEvent = () => mode is not null;
    }

    protected override void OnFrame()
    {
        if (playing is null)
            PlayNext();
        else if (mode is not null && isPlayerAlive && LocalPlayer.MainChara() is { Hp: <= 0 })
            EndEvent(false);
    }

    protected override void OnDestroyed()
    {
        playing?.Release();
        playing = null;
        base.OnDestroyed();
    }

    static bool HasScript(int eventId) => eventId > 0 && AssetManager.Has(AssetPath.EventData.GetAssetBundleName(eventId));

    /// <summary>Whoever comes back to a field can stand in a trigger before there is anything to see.</summary>
    internal static bool IsStageReady() => !BattleSceneManager.IsValid || BattleSceneManager.I.IsPlaying && !BattleSceneManager.I.IsWarping;

    /// <summary>Runs the present script. Null before that begins.</summary>
    VistrelBehaviour? FindRunner() => playing?.Behaviour.Alive();

    void PlayNext()
    {
        if (playing is not null || eventPlaybackStandby.Count == 0 || !IsStageReady())
            return;
        if (IsLeftBehind(eventPlaybackStandby[0]))
        {
            var request = eventPlaybackStandby[0];
            eventPlaybackStandby.RemoveAt(0);
            request.OnFinish?.Invoke();
        }
        else
            Play(0);
    }

    /// <summary>The player has travelled while the event waited, and would run all the way back to it. It comes again when he does.</summary>
    static bool IsLeftBehind(EventStandby request) =>
        request.PlayerStartPos is { } start && LocalPlayer.MainChara() is { } player && MathF.Abs(start.X - player.GetPosition2D().X) > FarthestStart;

    void Play(int place)
    {
        playing = new PlayingEventData(eventPlaybackStandby[place]);
        eventPlaybackStandby.RemoveAt(place);
        dialogs = UIManager.I.DialogQueueLocker.Hold(this);
        isPlayerAlive = LocalPlayer.MainChara() is { Hp: > 0 };
        ResetSettings();
        beginning = Run(Begin(playing));
    }

    /// <summary>The script is loaded while the player's character comes to its place.</summary>
    IEnumerator Begin(PlayingEventData data)
    {
        var (request, script) = (data.Request, data.LoadEvent());
        var entering = request.CanControlPlayer ? null : Run(EnterMode(request.DoCharaFade));
        if (!request.FastStart)
            yield return BringPlayer(request.PlayerStartPos);
        yield return entering;
        yield return script;
        if (data.Script is null)
        {
            EndEvent(false);
            yield break;
        }

        yield return SetUpCharacterEffects(data.Script);
        CommonEventAction.Init();
        data.Start(Transform);
        if (mode is not null)
            OnStartCannotControllPlayerEvent?.Invoke(data.EventId);
        UpdateEventButtons();
    }

    static IEnumerator BringPlayer(Vector2? place)
    {
        if (LocalPlayer.MainChara() is not { } player)
            yield break;
        yield return CommonEventAction.WaitPlayerIdle(player);
        SoundManager.I.StopEnvironmentAll();
        if (place is not { } start || player == null)
            yield break;
        var isToLeft = start.X < player.GetPosition2D().X;
        yield return new WaitForCallback(done => player.MoveController.PlayAutoMove(
            new Vector3(start, 0), new MoveController.AutoMoveParam { CompleteDirectionLeft = isToLeft }, done));
    }

    /// <summary>Gives back all that the event has taken, in the order in which the player should see it.</summary>
    void CleanEvent()
    {
        StopSkip();
        TalkManager.I.InterruptPlayingTalk();
        isPlayingVistrelStory = false;
        ClosePanels();
        CleanMessage();
        CleanNoBalloonMessage();
        CleanCursors();
        CleanObjects();
        CloseSigns();
        CommonEventAction.ResetFade();
        ReturnCamera();
        DeletePopEventCharas();
        DeleteEventEffects();
        CommonEventAction.RestoreOriginPlayer();
        if (eventPlaybackStandby is [{ CanControlPlayer: false } next, ..] && !IsLeftBehind(next))
            Leftovers |= EventLeftovers.Hud;        // it would only show up for a moment
        LeaveMode();
        PointToStartedQuests();
        dialogs?.Dispose();
        SoundManager.I.StopBGM(1, 0.5f, EVENT_BGM_PRIORITY);
        SoundManager.I.PlayEnvironmentAll();
        (NowTalkNpcId, StaysAwake, Leftovers) = (0, false, EventLeftovers.None);
        var last = ActionEndEvent;
        ActionEndEvent = null;
        last?.Invoke();
    }
}
