using System.Numerics;

namespace Viewer;

/// <summary>Turns its object all the time.</summary>
sealed class Turning : Component
{
    /// <summary>Degrees a second around each of its own axes.</summary>
    [Stored] public Vector3 Speed;

    protected override void OnFrame()
    {
        var step = Speed * (float)(Clock.Delta * double.Pi / 180);
        Transform.LocalRotation *= Quaternion.CreateFromYawPitchRoll(step.Y, step.X, step.Z);
    }
}
