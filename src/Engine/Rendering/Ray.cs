using System;
using System.Numerics;

namespace Engine;

public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>Distance to a plane through a point, or null when it lies behind or alongside.</summary>
    public float? Meet(Vector3 point, Vector3 normal)
    {
        var speed = Vector3.Dot(Direction, normal);
        if (MathF.Abs(speed) < 1e-8f)
            return null;
        var distance = Vector3.Dot(point - Origin, normal) / speed;
        return distance >= 0 ? distance : null;
    }
}
