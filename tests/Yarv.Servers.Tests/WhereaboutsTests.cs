using System;
using System.Collections.Generic;

namespace Yarv.Servers.Tests;

public class WhereaboutsTests
{
    /// <summary>Farther than anybody sees.</summary>
    const float Sight = 30;

    static readonly DateTime Start = new(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>One minute of his way. He is always near what he sees.</summary>
    [Theory]
    [InlineData(5, 1, 0)]           // runs
    [InlineData(0, 3.3, 0)]         // stands and looks round
    [InlineData(-20, 0.1, 0)]       // falls down a tower
    [InlineData(5, 1, 8)]           // runs on, and nothing of it arrives for a while
    [InlineData(15, 0.5, 5)]        // rides, on a bad line
    [InlineData(12, 60, 0)]         // rides, and tells nothing
    public void Who_gets_about_as_pupils_do_reaches_what_he_sees(float speed, double interval, double stall)
    {
        var whereabouts = new Whereabouts([0, 0], Start);
        for (var time = interval; time <= 60; time += interval)
        {
            var isStalled = time % 30 < stall;
            if (isStalled)
                continue;
            var (place, now) = (speed * (float)time, Start.AddSeconds(time));
            whereabouts.Follow([0, place], now);
            Assert.True(whereabouts.IsNear([0, place + Sight]) && whereabouts.IsNear([0, place - Sight]), $"after {time} s");
        }
    }

    /// <summary>What he tells of his way may get lost, and his blows come through.</summary>
    [Theory]
    [InlineData(6, 8)]          // runs
    [InlineData(20, 2)]         // falls down a shaft
    public void Who_strikes_before_his_way_is_heard_of_hits_what_is_beside_him(float speed, float seconds)
    {
        const float shot = 10;
        var whereabouts = new Whereabouts([0, 0], Start);
        Assert.True(whereabouts.IsNear([0, speed * seconds + shot]));
    }

    /// <summary>A rescue from a fall, a door within the field, an event that puts him somewhere.</summary>
    [Fact]
    public void Who_is_put_somewhere_else_in_the_field_can_act_there_at_once()
    {
        var whereabouts = new Whereabouts([0, 0], Start);
        whereabouts.Follow([90, 30], Start.AddSeconds(1));
        Assert.True(whereabouts.IsNear([110, 30]));
    }

    [Fact]
    public void Who_says_that_he_is_everywhere_is_not()
    {
        var whereabouts = new Whereabouts([0, 0], Start);
        HashSet<int> reached = [];
        for (var tick = 0; tick < 100; tick++)
        {
            var (place, now) = (tick % 10 * 100, Start.AddSeconds(tick / 10.0));
            whereabouts.Follow([place, 0], now);
            if (whereabouts.IsNear([place, 0]))
                reached.Add(place);
        }

        Assert.InRange(reached.Count, 1, 4);
    }
}
