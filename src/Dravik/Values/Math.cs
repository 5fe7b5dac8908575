using System;
using System.Numerics;

namespace Dravik;

public static class Math
{
    /// <summary>Equal but for the rounding of single precision.</summary>
    public static bool FloatEqual(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);

    /// <summary>In 256ths, a half to the even one.</summary>
    public static int FixedPoint(float value) => (int)MathF.Round(value * 256);

    /// <summary>From 0 to below 1, also for negative values.</summary>
    public static float FracFloat(float value) => value - MathF.Floor(value);

    public static double FracDouble(double value) => value - System.Math.Floor(value);

    public static DoubleVector4 FracDoubleVector4(DoubleVector4 value) =>
        new(FracDouble(value.X), FracDouble(value.Y), FracDouble(value.Z), FracDouble(value.W));

    public static bool CheckIfAcceptableRange(float checkValue, float targetValue, float allowRange) =>
        checkValue - allowRange <= targetValue && targetValue <= checkValue + allowRange;

    /// <summary>Finds how to throw something so that it peaks at a height above its goal. False when it would never arrive.</summary>
    /// <param name="gravity">Negative downwards.</param>
    public static bool GetParabolaInfo(
        Vector3 startPos, Vector3 endPos, float hight, float gravity,
        out float time, out Vector3 firstVelocityNormal, out float firstVelocityValue)
    {
        var rise = SpeedOver(hight - (startPos.Y - endPos.Y), gravity);
        var fall = SpeedOver(hight, gravity);
        time = (rise + fall) / -gravity;
        firstVelocityNormal = Vector3.UnitY;
        firstVelocityValue = 0;
        if (!(time > 0))
            return false;

        var velocity = (endPos - startPos) / time;
        velocity.Y = rise;
        firstVelocityValue = velocity.Length();
        if (firstVelocityValue > 0)
            firstVelocityNormal = velocity / firstVelocityValue;
        return true;
    }

    /// <summary>Speed after a fall from that height, or that carries up to it.</summary>
    static float SpeedOver(float height, float gravity) => MathF.Sqrt(MathF.Max(-2 * gravity * height, 0));
}
