/*
 * Checks the time manager against a time source that moves only when a test tells it to. The
 * constructor creates the manager for each test, which then sets a server time, a scale or stored
 * play time, moves the counter or the wall clock, and runs frames or sends notices so that the
 * manager can react. Comparing the two clocks shows which one a result rests on.
 */
using System;

namespace Yarv.Tests;

public sealed class TimeTests : ServiceTest
{
    static readonly DateTime ServerNow = new(2026, 7, 1, 8, 30, 0);

    readonly TimeManager time;

    public TimeTests() : base("PlayTime") => time = TimeManager.CreateObject();

    [Fact]
    public void The_clock_shows_the_servers_time_whatever_happens_to_the_machines()
    {
        Assert.Equal(Time.Clock, time.UtcNow());

        time.SetSyncNow(ServerNow);
        // The wall clock is now decades off and Pass moves it on from there, so the expected 90.5
        // seconds can come only from the counter. The Unix time drops the half second and gains
        // 90.
        Time.Clock = new DateTime(1999, 1, 1);
        Time.Pass(90.5);

        Assert.Equal(ServerNow.AddSeconds(90.5), time.UtcNow());
        Assert.Equal(time.UtcNow().Ticks / 10_000, time.GetNowTimeMilliSec());
        Assert.Equal(new DateTimeOffset(ServerNow, default).ToUnixTimeSeconds() + 90, time.UnixTimeStamp());
    }

    [Fact]
    public void The_clock_goes_on_while_the_machine_sleeps()
    {
        time.SetSyncNow(ServerNow);
        Time.Pass(10);
        Frame();
        // Only the wall clock jumps, so the counter still says 10 seconds and the 8 hours have to
        // be taken from the wall clock on Resumed.
        Time.Clock = Time.Clock.AddHours(8);        // the machine's own time stands meanwhile
        World.Notify(Notice.Resumed);

        Assert.Equal(ServerNow.AddHours(8).AddSeconds(10), time.UtcNow());
    }

    /// <summary>
    /// A limit equal to now (0 days) is neither expired nor in the future. The last two rows fall
    /// in 1986 and 2046 and count as no limit, just as default does on either side of a period.
    /// </summary>
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(-1, true, false)]
    [InlineData(1, false, true)]
    [InlineData(-40 * 365, false, false)]       // before and after these years there is no limit
    [InlineData(20 * 365, false, false)]
    public void Limits_are_compared_with_the_clock(int days, bool isExpired, bool isFuture)
    {
        time.SetSyncNow(ServerNow);
        var limit = ServerNow.AddDays(days);

        Assert.Equal((isExpired, isFuture), (time.IsExpired(limit), time.IsFuture(limit)));
        Assert.Equal(!isFuture, time.IsInPeriod(limit, default));
        Assert.Equal(!isExpired, time.IsInPeriod(default, limit));
    }

    [Fact]
    public void Listeners_are_called_once_a_second_until_they_or_their_owners_go()
    {
        var calls = "";
        var (a, b, c) = (new SceneObject("a"), new SceneObject("b"), new SceneObject("c"));
        time.AddUpdatePerSec(a, () => calls += "old");
        // A second listener of the same owner replaces the first, so "old" must never turn up in
        // the calls.
        time.AddUpdatePerSec(a, () => calls += "a");
        time.AddUpdatePerSec(b, () =>
        {
            calls += "b";
            time.RemoveUpdatePerSec(b);
            throw new InvalidOperationException("This keeps nobody else from hearing.");
        });
        time.AddUpdatePerSec(c, () => calls += "c");

        // Three seconds within one frame still give one call per listener, and the second frame,
        // with no time passed, gives none. After a is destroyed and b has removed itself, the next
        // second adds just "c".
        Time.Pass(3);
        Frame();
        Frame();
        Assert.Equal("abc", calls);

        EngineObject.Destroy(a);
        Time.Pass(1);
        Frame();
        Assert.Equal("abcc", calls);
    }

    [Fact]
    public void Time_that_was_stopped_twice_goes_on_at_its_old_speed()
    {
        time.SetTimeScale(0.5);
        time.StopTimeScale();
        // The second stop must not remember 0 as the speed to return to, or the reset would leave
        // time standing.
        time.StopTimeScale();
        Assert.Equal(0, Clock.Scale);

        time.ResetTimeScaleFromStop();
        Assert.Equal(0.5, Clock.Scale);
    }

    [Fact]
    public void Only_time_with_the_focus_counts_as_played()
    {
        // 100 stored seconds plus 50 and 10 with the focus make 160; the 20 without it stay out,
        // even though a save falls among them.
        Settings.Set("PlayTime", 100f);
        Frame();
        Pass(50);
        World.Notify(Notice.Unfocused);
        Pass(20);
        time.SavePlayTime();
        World.Notify(Notice.Focused);
        Pass(10);
        World.Notify(Notice.Quit);

        Assert.Equal(160, Settings.Float("PlayTime"), 0.1f);
    }

    /// <summary>
    /// Fractions are cut off, not rounded, and hours don't wrap into days: 3725.9 is 3600 + 2 * 60
    /// + 5.9, hence 1:02:05, and 360000 is 100 hours.
    /// </summary>
    [Theory]
    [InlineData(59.99f, "0:00:59")]
    [InlineData(3725.9f, "1:02:05")]
    [InlineData(360000, "100:00:00")]
    public void Play_time_is_told_in_hours_minutes_and_seconds(float seconds, string text)
    {
        time.SetTakeOverPlayTime(seconds);
        Assert.Equal(text, time.GetPlayTimeText());
    }
}
