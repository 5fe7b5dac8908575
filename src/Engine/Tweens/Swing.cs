using System;
using System.Numerics;

namespace Engine;

/// <summary>Offsets that swing about 0 and end there. They need no memory, so that an endless swing is as cheap as any.</summary>
sealed class Swing(Vector3 strength, double seconds, double perSecond)
{
    readonly double count = Math.Max(Math.Floor(seconds * perSecond), 2);
    readonly uint seed = (uint)Random.Int(0, int.MaxValue);

    /// <summary>Size of the swings to the other side.</summary>
    public float Elasticity { get; init; } = 1;

    /// <summary>Each swing is shortened on each axis as a turn by up to that many degrees would.</summary>
    public float Randomness { get; init; }

    public bool Fades { get; init; } = true;

    public bool WholeNumbers { get; init; }

    public Vector3 At(double elapsed)
    {
        var at = elapsed / (double.IsInfinity(seconds) ? 1 / perSecond : seconds / count);
        if (!(at < count))
            return default;
        var swing = Math.Floor(at);
        var offset = Vector3.Lerp(Peak(swing - 1), Peak(swing), (float)Ease.OutQuad.At(at - swing));
        return WholeNumbers ? Vector3.Round(offset) : offset;
    }

    Vector3 Peak(double swing)
    {
        if (swing < 0 || swing >= count - 1)
            return default;
        var size = swing % 2 == 0 ? 1 : -Elasticity;
        if (Fades)
            size *= (float)(1 - swing / count);
        return strength * size * new Vector3(Share(swing, 0), Share(swing, 1), Share(swing, 2));
    }

    float Share(double swing, uint axis)
    {
        if (Randomness == 0)
            return 1;
        var noise = (float)Noise.Mix(seed + (uint)swing * 3 + axis) / uint.MaxValue;
        return MathF.Cos(noise * Randomness * MathF.PI / 180);
    }
}
