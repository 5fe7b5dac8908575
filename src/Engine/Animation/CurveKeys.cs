namespace Engine;

static class CurveKeys
{
    /// <summary>
    /// Gives each key the slope between its neighbours, or none at a peak, so that the curve never swings beyond its keys.
    /// </summary>
    public static CurveKey[] WithSlopes(this CurveKey[] keys, bool closed)
    {
        var last = keys.Length - 1;
        for (var i = 0; i <= last; i++)
        {
            var before = i > 0 ? Slope(keys[i - 1], keys[i]) : closed ? Slope(keys[last - 1], keys[last]) : 0;
            var after = i < last ? Slope(keys[i], keys[i + 1]) : closed ? Slope(keys[0], keys[1]) : 0;
            var slope = before * after <= 0 ? 0 : 2 * before * after / (before + after);
            keys[i] = keys[i] with { In = slope, Out = slope };
        }

        return keys;
    }

    static float Slope(CurveKey a, CurveKey b) => b.Time > a.Time ? (b.Value - a.Value) / (b.Time - a.Time) : 0;
}
