/*
 * Evaluates keyed values with cubic Hermite pieces. A time outside the keys is first folded back
 * into their range as Before or After asks; then a binary search finds the two keys around it and
 * their values and slopes are blended. The search relies on the order of the keys, which nothing
 * here checks.
 */
using System;

namespace Engine;

/// <summary>A value over time, smooth between its keys. An infinite slope holds a key's value until the next one.</summary>
public sealed class Curve
{
    public Curve()
    {
    }

    public Curve(params CurveKey[] keys) => Keys = keys;

    /// <summary>In order of time.</summary>
    [Stored]
    public CurveKey[] Keys { get; set; } = [];

    [Stored]
    public CurveEnd Before { get; set; }

    [Stored]
    public CurveEnd After { get; set; }

    public float At(float time)
    {
        if (Keys.Length == 0)
            return 0;
        var (first, last) = (Keys[0].Time, Keys[^1].Time);
        if (time < first || time > last)
            time = Within(time, first, last, time < first ? Before : After);

        var next = FirstAfter(time);
        return next == 0 ? Keys[0].Value
            : next == Keys.Length ? Keys[^1].Value
            : Between(Keys[next - 1], Keys[next], time);
    }

    static float Within(float time, float first, float last, CurveEnd end)
    {
        var length = last - first;
        if (end == CurveEnd.Hold || length <= 0)
            return Math.Clamp(time, first, last);
        var rounds = (time - first) / length;
        var round = MathF.Floor(rounds);
        var share = rounds - round;
        // With keys from 0 to 2, time 2.5 gives round 1 and share 0.25: 0.5 when repeating, 1.5
        // when going back and forth. Before the first key the odd rounds are negative, hence the
        // test against 0 and not 1.
        return first + length * (end == CurveEnd.BackAndForth && round % 2 != 0 ? 1 - share : share);
    }

    /// <summary>
    /// A key exactly at the time counts as passed, so Between gets two keys with different times
    /// and its length is above 0.
    /// </summary>
    int FirstAfter(float time)
    {
        var (low, high) = (0, Keys.Length);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (Keys[middle].Time > time)
                high = middle;
            else
                low = middle + 1;
        }

        return low;
    }

    static float Between(CurveKey a, CurveKey b, float time)
    {
        if (!float.IsFinite(a.Out) || !float.IsFinite(b.In))
            return a.Value;
        var length = b.Time - a.Time;
        var t = (time - a.Time) / length;
        var (t2, t3) = (t * t, t * t * t);
        // Slopes are per unit of time while t runs from 0 to 1, so they are scaled by the length.
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * length * a.Out
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * length * b.In;
    }
}
