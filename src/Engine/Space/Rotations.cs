using System;
using System.Numerics;

namespace Engine;

/// <summary>Plain functions on rotations; angles in degrees.</summary>
public static class Rotations
{
    const float ToRadians = MathF.PI / 180;
    const float ToDegrees = 180 / MathF.PI;

    /// <summary>Turns about z, then x, then y.</summary>
    public static Quaternion FromAngles(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * ToRadians, angles.X * ToRadians, angles.Z * ToRadians);

    public static Quaternion AboutZ(float angle) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle * ToRadians);

    /// <summary>Of a direction: 0 to the right, 90 up.</summary>
    public static float AngleOf(Vector2 way) => MathF.Atan2(way.Y, way.X) * ToDegrees;

    /// <summary>Angles from 0 to 360 that give this rotation back.</summary>
    public static Vector3 ToAngles(Quaternion q)
    {
        var sinX = 2 * (q.W * q.X - q.Y * q.Z);
        float x, y, z;
        if (MathF.Abs(sinX) > 0.99999f)
        {
            x = MathF.CopySign(MathF.PI / 2, sinX);
            y = 2 * MathF.Atan2(q.Y, q.W);
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinX);
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }

        return new Vector3(Turn(x), Turn(y), Turn(z));
    }

    /// <summary>Points z along the direction, with y as near to up as that allows. A zero direction gives the identity.</summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() < 1e-12f)
            return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-12f)
            return Between(Vector3.UnitZ, z);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The shortest rotation that takes one direction to the other; the identity where one is zero.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        var dot = Vector3.Dot(from, to);
        if (!(dot <= -0.99999f))
            return Normalized(new Quaternion(Vector3.Cross(from, to), 1 + dot));
        var side = MathF.Abs(from.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY;
        return Quaternion.CreateFromAxisAngle(Vector3.Normalize(Vector3.Cross(from, side)), MathF.PI);
    }

    public static Quaternion Towards(Quaternion from, Quaternion to, float maxDegrees)
    {
        var angle = Angle(from, to);
        return angle <= maxDegrees ? to : Quaternion.Slerp(from, to, maxDegrees / angle);
    }

    public static float Angle(Quaternion a, Quaternion b) =>
        2 * MathF.Acos(MathF.Min(MathF.Abs(Quaternion.Dot(a, b)), 1)) * ToDegrees;

    /// <summary>Normalised blend.</summary>
    public static Quaternion Blend(Quaternion a, Quaternion b, float share) => Quaternion.Lerp(a, b, Math.Clamp(share, 0, 1));

    /// <summary>Length 1; zero counts as the identity.</summary>
    public static Quaternion Normalized(Quaternion q)
    {
        var length = q.LengthSquared();
        return length < 1e-12f || !float.IsFinite(length) ? Quaternion.Identity : MathF.Abs(length - 1) < 1e-6f ? q : Quaternion.Normalize(q);
    }

    static float Turn(float radians)
    {
        var degrees = radians * ToDegrees;
        return degrees < -1e-4f ? degrees + 360 : MathF.Max(degrees, 0);
    }
}
