using System;

namespace Engine;

public static class Noise
{
    /// <summary>Perlin noise from 0 to 1, the same at every run. It is 0.5 wherever both coordinates are whole.</summary>
    public static float Perlin(float x, float y)
    {
        var (left, low) = (MathF.Floor(x), MathF.Floor(y));
        var (dx, dy) = (x - left, y - low);
        var (column, row) = ((int)left, (int)low);
        var (u, v) = (Smooth(dx), Smooth(dy));
        var bottom = Lerp(Slope(column, row, dx, dy), Slope(column + 1, row, dx - 1, dy), u);
        var top = Lerp(Slope(column, row + 1, dx, dy - 1), Slope(column + 1, row + 1, dx - 1, dy - 1), u);
        return Math.Clamp(0.5f + Lerp(bottom, top, v) / MathF.Sqrt(2), 0, 1);
    }

    /// <summary>A number that looks like chance but depends on the given one alone.</summary>
    internal static uint Mix(uint value)
    {
        value = (value ^ value >> 16) * 0x7FEB352D;
        value = (value ^ value >> 15) * 0x846CA68B;
        return value ^ value >> 16;
    }

    static float Slope(int column, int row, float dx, float dy)
    {
        var (sin, cos) = MathF.SinCos(Mix((uint)column + Mix((uint)row)) * (2 * MathF.PI / uint.MaxValue));
        return cos * dx + sin * dy;
    }

    static float Smooth(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    static float Lerp(float a, float b, float share) => a + (b - a) * share;
}
