using System;
using System.Linq;

namespace Yarv.Servers.Tests;

public class PaceTests
{
    readonly TestClock clock = new();
    readonly Pace pace;

    public PaceTests() => pace = new(new GameClock(clock, TimeZoneInfo.Utc), TimeSpan.FromSeconds(2));

    /// <summary>As fast as can be, on a line that now and then holds up all that he does for some seconds.</summary>
    [Fact]
    public void Who_does_what_a_player_can_is_never_refused()
    {
        for (var minute = 0; minute < 60; minute++)
        {
            Assert.All(Enumerable.Range(0, 26), _ => Do(after: 2));
            Assert.All([8, 0, 0, 0], Do);
        }

        void Do(int after)
        {
            clock.Now += TimeSpan.FromSeconds(after);
            Assert.True(pace.Allows());
        }
    }

    [Fact]
    public void Who_is_faster_does_no_more_than_the_others()
    {
        var done = 0;
        for (var time = TimeSpan.Zero; time < TimeSpan.FromMinutes(1); time += TimeSpan.FromMilliseconds(10))
        {
            clock.Now += TimeSpan.FromMilliseconds(10);
            done += pace.Allows() ? 1 : 0;
        }

        Assert.InRange(done, 30, 35);
    }
}
