/*
 * Checks the clock of the game and the schedules built on it, without a stage or any frames.
 * GameTime turns seconds into day, hour and minute; FieldSchedule turns such times, or a seed and
 * a time, into a time of day or a weather and also tells when the next change comes.
 */
using System;
using System.Collections.Generic;
using CsCheck;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class FieldScheduleTests
{
    static readonly DateTime Day7 = DateTime.UnixEpoch.AddSeconds(7 * GameTime.SecondsPerDay);

    [Theory]
    [InlineData(0, 0, 0, Timezone.Night, 0)]
    [InlineData(75 * 2, 2, 0, Timezone.Morning, 0)]
    [InlineData(75 * 6 + 1.25 * 30, 6, 30, Timezone.Day, 4.5 / 19)]
    [InlineData(75 * 19, 19, 0, Timezone.Evening, 17.0 / 19)]
    [InlineData(75 * 22, 22, 0, Timezone.Night, 1)]
    [InlineData(1799.9, 23, 59.92, Timezone.Night, 1)]
    public void A_day_lasts_half_an_hour(double second, int hour, float minute, Timezone timezone, float sun)
    {
        // An hour lasts 75 seconds and a day 24 * 75 = 1800. So 75 * 6 + 1.25 * 30 = 487.5 seconds
        // into day 7 it is 6:30.
        var time = GameTime.At(7 * GameTime.SecondsPerDay + second);
        Assert.Equal((7L, hour, timezone), (time.Day, time.Hour, GameTime.GetTimeZone(time.Hour)));
        Assert.Equal(minute, time.Minute, 0.01);
        // The rate rises from 0 at 2:00 to 1 at 21:00: 6:30 gives (6.5 - 2) / 19. Outside these
        // hours it stays at 0 or 1.
        Assert.Equal(sun, time.SunlightRate, 0.001);
    }

    [Theory]
    [InlineData(3, Timezone.Night, 6 * 75)]
    [InlineData(12, Timezone.Day, 18 * 75)]
    [InlineData(20, Timezone.Night, 30 * 75)]       // until the next morning
    public void A_place_has_its_own_times_of_day(int hour, Timezone expected, int next)
    {
        // Pairs of an hour and what holds from then on. Hour 3 lies before the first pair, so the
        // last one still holds from the day before.
        List<int> schedule = [6, (int)Timezone.Day, 18, (int)Timezone.Night];
        Assert.Equal(expected, FieldSchedule.GetTimeZone(schedule, new GameTime(7, hour, 0), out var change));
        Assert.Equal(Day7.AddSeconds(next), change);
    }

    /// <summary>What clients rely on: whoever asks between two changes hears the same.</summary>
    [Fact]
    public void Weather_holds_from_one_change_to_the_next() =>
        Gen.Select(Gen.Int, Gen.Long[0, 4_000_000_000], Gen.Double.Unit).Sample((seed, time, share) =>
        {
            var value = FieldSchedule.GetRandom(seed, time, 1800, 99, out var next);
            // A moment between the two changes. If rounding brings it to next itself, the new
            // value may already hold, so that case is let through below.
            var later = time + (long)((next - time) * share);
            return next > time && value is >= 0 and <= 99
                && (later == next || FieldSchedule.GetRandom(seed, later, 1800, 99, out var same) == value && same == next);
        });

    [Fact]
    public void Each_weather_comes_as_often_as_its_weight_says()
    {
        var counts = new int[3];
        // One draw for each 1800 seconds, 20,000 in all. The weights add up to 100, so fine
        // weather should take 0.6 of them, and clouds with weight 0 none.
        for (var time = 0L; time < 1800 * 20_000; time += 1800)
            counts[(int)FieldSchedule.GetWeather([(int)Weather.Fine, 60, (int)Weather.Cloud, 0, (int)Weather.Rain, 40], 5, time, out _)]++;
        Assert.Equal(0.6, counts[0] / 20_000.0, 0.02);
        Assert.Equal(0, counts[1]);
        // An empty list gives fine weather that does not change again.
        Assert.Equal(Weather.Fine, FieldSchedule.GetWeather([], 5, 0, out var never));
        Assert.Equal(DateTime.MaxValue, never);
    }
}
