using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Weather and times of day of a place. Every client works them out by itself and comes to the same, so nobody has to tell them.
/// </summary>
public static class FieldSchedule
{
    /// <summary>Steps after which a chain of changes is left as it is.</summary>
    const int MaxSteps = 1000;

    /// <param name="hourTimeZoneIds">Pairs of an hour and the time of day that begins with it, in order.</param>
    /// <param name="next">When it changes.</param>
    public static Timezone GetTimeZone(List<int> hourTimeZoneIds, GameTime now, out DateTime next)
    {
        next = DateTime.MaxValue;
        if (hourTimeZoneIds.Count < 4)
            return hourTimeZoneIds.Count >= 2 ? (Timezone)hourTimeZoneIds[1] : Timezone.Morning;

        var last = hourTimeZoneIds.Count / 2 * 2 - 1;
        for (var i = 0; i < last; i += 2)
            if (hourTimeZoneIds[i] > now.Hour)
            {
                next = GameTime.BeginOf(now.Day, hourTimeZoneIds[i]);
                return (Timezone)hourTimeZoneIds[i == 0 ? last : i - 1];
            }

        next = GameTime.BeginOf(now.Day + 1, hourTimeZoneIds[0]);
        return (Timezone)hourTimeZoneIds[last];
    }

    /// <param name="weatherIds">Pairs of a weather and its weight.</param>
    /// <param name="next">When it may change.</param>
    public static Weather GetWeather(List<int> weatherIds, int weatherSeed, long unixTime, out DateTime next)
    {
        next = DateTime.MaxValue;
        var sum = 0;
        for (var i = 1; i < weatherIds.Count; i += 2)
            sum += weatherIds[i];
        if (sum < 1)
            return Weather.Fine;

        var value = GetRandom(weatherSeed, unixTime, GameTime.SecondsPerDay, sum - 1, out var nextTime);
        next = TimeManager.CreateUtcDateTimeByUnixTimeStamp(nextTime);
        var at = 1;
        for (var total = weatherIds[1]; value >= total; total += weatherIds[at])
            at += 2;
        return (Weather)weatherIds[at - 1];
    }

    /// <summary>
    /// A number that holds from one change to the next. Time is cut into slots. In each, changes begin at a random moment and follow each other
    /// in random steps, until those of the next slot begin.
    /// </summary>
    /// <param name="slotLength">In seconds; no step is longer.</param>
    /// <param name="max">Greatest number.</param>
    /// <param name="next">The moment of the next change.</param>
    public static int GetRandom(int seed, long unixTime, int slotLength, int max, out long next)
    {
        var baseSeed = new SimpleRandom(seed).Get();
        var slot = unixTime / slotLength;
        var change = BeginOf(slot, out var random);
        var nextSlot = change;
        if (unixTime < change)
            change = BeginOf(slot - 1, out random);
        else
            nextSlot = BeginOf(slot + 1, out _);

        for (var step = 0; change <= unixTime && step < MaxSteps; step++)
            change += random.GetInt(slotLength);
        next = System.Math.Min(nextSlot, change);
        return random.GetInt(max);

        long BeginOf(long ofSlot, out SimpleRandom chain)
        {
            chain = new SimpleRandom((int)((baseSeed + ofSlot) & int.MaxValue));
            return ofSlot * slotLength + chain.GetInt(slotLength);
        }
    }
}
