using System;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The game's one clock. It shows the servers' time, whatever the machine's own clock says.</summary>
[UpdateOrder(UpdateOrders.TimeManager)]
public sealed class TimeManager : SingletonComponent<TimeManager>
{
    readonly List<CustomUpdateAction> onUpdatePerSec = [];
    PlayTimer timer = null!;
    DateTime epoch;
    long synchronizedAt;
    (DateTime Wall, long Own) lastFrame;
    double lastRealTime;
    double keepTimeScale = 1;
    bool isStop;
    int cacheSec;
    double counterDistance;
    double keepDeltaTime;

    /// <summary>The machine's clocks.</summary>
    public static TimeProvider Machine { get; set; } = TimeProvider.System;

    /// <summary>Asks the room server for its time and hands it on as <see cref="SetSyncNow"/> wants it. Null without a room.</summary>
    public static Action<Action<DateTime>>? RoomTime { get; set; }

    /// <summary>Times up to this one stand for no limit, and so do those from <see cref="ExpiredMax"/> on.</summary>
    public static DateTime ExpiredMin { get; } = PlayersMidnight(2000);

    public static DateTime ExpiredMax { get; } = PlayersMidnight(2037);

    public bool IsSynchronized { get; private set; }

    /// <summary>Time since the last synchronisation.</summary>
    public TimeSpan Elapsed => IsSynchronized ? Machine.GetElapsedTime(synchronizedAt) : TimeSpan.Zero;

    /// <summary>Speed of the game's time.</summary>
    public double TimeScale { get; private set; } = 1;

    /// <summary>Game seconds since the last frame that counted, see <see cref="IsEmurationFps"/>.</summary>
    public double DeltaTime3D { get; private set; }

    public double DeltaTimeUI => Clock.Delta;

    /// <summary>Real seconds between the last two frames.</summary>
    public double RealTimeSpan { get; private set; }

    /// <summary>Lets frames sleep in between, as if only <see cref="EmurationFPS"/> of them came each second.</summary>
    [Stored] public bool IsEmurationFps { get; set; }

    [Stored] public int EmurationFPS { get; set; } = 45;

    public bool IsSleepFrame { get; private set; }

    /// <summary>Seconds by which the time of day runs ahead of the servers'.</summary>
    [Stored] public double TimeSecondOffset { get; set; }

    public static DateTime CreateUtcDateTimeByUnixTimeStamp(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds);

    public static bool HasLimit(DateTime expiredAt) => ExpiredMin < expiredAt && expiredAt < ExpiredMax;

    public DateTime UtcNow() => IsSynchronized ? epoch + Elapsed : Machine.GetUtcNow().UtcDateTime;

    /// <summary>In the player's time zone.</summary>
    public DateTime Now() => TimeZoneInfo.ConvertTimeFromUtc(UtcNow(), UnixTime.Zone);

    /// <summary>Milliseconds since the year 1. What moves in fixed cycles goes by it, so that all players see the same.</summary>
    public long GetNowTimeMilliSec() => UtcNow().Ticks / TimeSpan.TicksPerMillisecond;

    public double UnixTimeStampDouble() => (UtcNow() - DateTime.UnixEpoch).TotalSeconds + TimeSecondOffset;

    public long UnixTimeStamp() => (long)UnixTimeStampDouble();

    public double UnixTimeStampMillsecondsDouble() => (UtcNow() - DateTime.UnixEpoch).TotalMilliseconds;

    public bool IsExpired(DateTime expiredAt) => HasLimit(expiredAt) && expiredAt < UtcNow();

    public bool IsFuture(DateTime time) => HasLimit(time) && UtcNow() < time;

    /// <summary>A begin or end that is no limit bounds nothing.</summary>
    public bool IsInPeriod(DateTime startAt, DateTime endAt) => !IsFuture(startAt) && !IsExpired(endAt);

    /// <summary>Without a room the clock runs on as it is.</summary>
    public void Sync() => RoomTime?.Invoke(SetSyncNow);

    /// <summary>Takes over a server's time, in UTC.</summary>
    public void SetSyncNow(DateTime now)
    {
        epoch = DateTime.SpecifyKind(now, DateTimeKind.Utc);
        synchronizedAt = Machine.GetTimestamp();
        IsSynchronized = true;
    }

    /// <summary>Calls at each change of the second until the owner goes. An owner has one action; a second replaces it.</summary>
    public void AddUpdatePerSec(EngineObject owner, Action action)
    {
        if (Find(owner) is { } known)
            known.Action = action;
        else
            onUpdatePerSec.Add(new CustomUpdateAction(owner, action));
    }

    public void RemoveUpdatePerSec(EngineObject? owner)
    {
        if (Find(owner) is { } known)
            known.Owner = null;
    }

    public void SetTimeScale(double scale) => Clock.Scale = TimeScale = keepTimeScale = scale;

    public void StopTimeScale()
    {
        if (!isStop)
            keepTimeScale = TimeScale;
        Clock.Scale = TimeScale = 0;
        isStop = true;
    }

    public void ResetTimeScaleFromStop()
    {
        Clock.Scale = TimeScale = keepTimeScale;
        isStop = false;
    }

    /// <summary>Seconds that this installation has been played.</summary>
    public float GetPlayTime() => timer.PlayTime;

    public string GetPlayTimeText() => timer.PlayTimeText;

    public void SavePlayTime() => timer.Save();

    /// <summary>For a new player.</summary>
    public void ResetPlayTime() => timer.Restart(0);

    /// <summary>Goes on from the seconds that an account was played on another device.</summary>
    public void SetTakeOverPlayTime(float takeoverTime) => timer.Restart(takeoverTime);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetTimeScale(1);
        timer = Add<PlayTimer>();
    }

    /// <summary>The clock stands while the machine sleeps. A room corrects it when the player is back in its map, but the school doesn't.</summary>
    protected override void OnResumed()
    {
        if (IsSynchronized)
            epoch += Machine.GetUtcNow().UtcDateTime - lastFrame.Wall - Machine.GetElapsedTime(lastFrame.Own);
    }

    protected override void OnFrame()
    {
        lastFrame = (Machine.GetUtcNow().UtcDateTime, Machine.GetTimestamp());
        var second = Now().Second;
        if (second != cacheSec)
        {
            cacheSec = second;
            TellSecond();
        }

        RealTimeSpan = Clock.RealTime - lastRealTime;
        lastRealTime = Clock.RealTime;
        CountFrame(Clock.Delta);
    }

    protected override void OnDestroyed()
    {
        SetTimeScale(1);
        base.OnDestroyed();
    }

    static DateTime PlayersMidnight(int year) => TimeZoneInfo.ConvertTimeToUtc(new DateTime(year, 1, 1), UnixTime.Zone);

    CustomUpdateAction? Find(EngineObject? owner) => onUpdatePerSec.Find(entry => ReferenceEquals(entry.Owner, owner));

    /// <summary>Listeners may add and remove others meanwhile.</summary>
    void TellSecond()
    {
        for (var i = 0; i < onUpdatePerSec.Count;)
            if (onUpdatePerSec[i].Owner == null)
                onUpdatePerSec.RemoveAt(i);
            else
                Guard(onUpdatePerSec[i++].Action);
    }

    void CountFrame(double delta)
    {
        IsSleepFrame = IsEmurationFps && counterDistance > delta;
        if (IsSleepFrame)
        {
            counterDistance -= delta;
            keepDeltaTime = delta;
            DeltaTime3D = 0;
            return;
        }

        counterDistance = IsEmurationFps ? System.Math.Max(counterDistance + 1.0 / EmurationFPS - delta, 0) : 0;
        DeltaTime3D = delta + keepDeltaTime;
        keepDeltaTime = 0;
    }
}
