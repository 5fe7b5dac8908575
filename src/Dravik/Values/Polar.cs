/*
 * Turns an offset from a centre into a distance and two angles and back, and blends between two
 * such places. V is 0 straight up and 180 straight down; H is 0 along X and 90 along Z. The vector
 * constructor and Position are each other's inverse but for rounding.
 */
using System;
using System.Numerics;

namespace Dravik;

/// <summary>A place around a centre: distance, angle from straight up and angle about it, in degrees. Equal but for rounding.</summary>
public struct Polar(float d, float v, float h) : IEquatable<Polar>
{
    const float ToRadians = MathF.PI / 180;

    public float D = d;
    public float V = v;
    public float H = h;

    /// <summary>
    /// For example, (0, 0, 2) gives D 2, V 90 and H 90. The zero vector gives 0 for all three, as
    /// Atan2(0, 0) is 0.
    /// </summary>
    public Polar(Vector3 p) : this(
        p.Length(),
        MathF.Atan2(MathF.Sqrt(p.X * p.X + p.Z * p.Z), p.Y) / ToRadians,
        MathF.Atan2(p.Z, p.X) / ToRadians)
    {
    }

    public static Polar Identity => new(1, 0, 0);

    public readonly Vector3 Direction
    {
        get
        {
            var (sinV, cosV) = MathF.SinCos(V * ToRadians);
            var (sinH, cosH) = MathF.SinCos(H * ToRadians);
            return new Vector3(sinV * cosH, cosV, sinV * sinH);
        }
    }

    public readonly Vector3 Position => Direction * D;

    public static bool operator ==(Polar a, Polar b) => a.Equals(b);

    public static bool operator !=(Polar a, Polar b) => !a.Equals(b);

    /// <summary>Turns the shorter way round. The rate is kept within 0 and 1.</summary>
    public static Polar Lerp(Polar a, Polar b, float rate)
    {
        rate = System.Math.Clamp(rate, 0, 1);
        // The angles are not wrapped afterwards: halfway from H 350 to H 10 is 360, not 0.
        return new Polar(a.D + (b.D - a.D) * rate, a.V + Way(a.V, b.V) * rate, a.H + Way(a.H, b.H) * rate);
    }

    public readonly bool Equals(Polar other) => Math.FloatEqual(D, other.D) && Math.FloatEqual(V, other.V) && Math.FloatEqual(H, other.H);

    public override readonly bool Equals(object? other) => other is Polar polar && Equals(polar);

    public override readonly int GetHashCode() => (int)D ^ (int)H ^ (int)V;

    static float Way(float from, float to)
    {
        // The fraction brings any difference into one turn from 0 up: 350 to 10 gives 20, while 10
        // to 350 gives 340, which becomes -20 below. Exactly half a turn stays positive.
        var way = 360 * Math.FracFloat((to - from) / 360);
        return way > 180 ? way - 360 : way;
    }
}
