using System;
using System.Numerics;

namespace Engine;

/// <summary>The one source of chance for the main thread. Tests seed it. Bounds may stand in either order.</summary>
public static class Random
{
    static System.Random source = new();

    public static void Seed(int seed) => source = new System.Random(seed);

    /// <summary>Without the upper bound, unless both are equal.</summary>
    public static int Int(int from, int to) => source.Next(Math.Min(from, to), Math.Max(from, to));

    /// <summary>Both bounds included.</summary>
    public static float Float(float from = 0, float to = 1)
    {
        const int Steps = 1 << 24;
        var share = source.Next(Steps + 1) / (float)Steps;
        return from * (1 - share) + to * share;
    }

    /// <summary>A point within the circle of radius 1, evenly spread.</summary>
    public static Vector2 InCircle()
    {
        var (sin, cos) = MathF.SinCos(Float(0, 2 * MathF.PI));
        return new Vector2(cos, sin) * MathF.Sqrt(Float());
    }

    /// <summary>Any rotation, evenly spread.</summary>
    public static Quaternion Rotation()
    {
        var share = Float();
        var (sinA, cosA) = MathF.SinCos(Float(0, 2 * MathF.PI));
        var (sinB, cosB) = MathF.SinCos(Float(0, 2 * MathF.PI));
        var (a, b) = (MathF.Sqrt(1 - share), MathF.Sqrt(share));
        return new Quaternion(a * sinA, a * cosA, b * sinB, b * cosB);
    }
}
