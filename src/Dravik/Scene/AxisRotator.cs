using System;
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>Spins its object about an axis of its own.</summary>
public sealed class AxisRotator : Component
{
    [Stored] public Vector3 Axis = Vector3.UnitZ;

    /// <summary>Degrees a second.</summary>
    [Stored] public float Angle;

    [Stored] public bool IsLocal = true;

    protected override void OnFrame()
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(Axis), Angle * (float)Clock.Delta * MathF.PI / 180);
        if (IsLocal)
            Transform.LocalRotation *= turn;
        else
            Transform.Rotation *= turn;
    }
}
