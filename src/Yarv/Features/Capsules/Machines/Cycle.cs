using System;

namespace Yarv;

/// <summary>Values that go to and fro.</summary>
static class Cycle
{
    /// <summary>Rises from 0 to the length and falls back, again and again.</summary>
    public static float PingPong(double x, float length)
    {
        var place = (float)(x - System.Math.Floor(x / (2 * length)) * 2 * length);
        return length - MathF.Abs(place - length);
    }

    /// <summary>What is left when all whole lengths are taken off.</summary>
    public static float Repeat(float x, float length) => x - MathF.Floor(x / length) * length;
}
