/*
 * Swings as a single stiff, damped pendulum: Push adds speed, OnFrame draws the angle in degrees
 * back towards zero, and At gives climbers the rope's place at a height.
 */
using System;
using System.Numerics;

namespace Viewer;

/// <summary>Hangs from its object and swings when somebody jumps at it.</summary>
sealed class Rope : Component
{
    const float Pull = 14;
    const float Drag = 0.9f;

    float angle;
    float speed;

    public float Length { get; set; } = 5;

    public float Top => Transform.Position.Y;

    public float Low => Top - Length;

    /// <summary>Degrees a second.</summary>
    public void Push(float by) => speed += by;

    /// <summary>
    /// Height is measured straight down, not along the rope: at 10 degrees, 5 below Top lies 0.88
    /// to the side.
    /// </summary>
    public Vector2 At(float height) =>
        new(Transform.Position.X + MathF.Tan(angle * MathF.PI / 180) * (Top - height), height);

    protected override void OnFrame()
    {
        var seconds = (float)Clock.Delta;
        // Speed changes before the angle uses it, which keeps the swing from gaining energy at
        // ordinary frame times.
        speed -= (angle * Pull + speed * Drag) * seconds;
        angle += speed * seconds;
        Transform.LocalRotation = Rotations.AboutZ(angle);
    }
}
