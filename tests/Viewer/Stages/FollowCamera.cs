using System;
using System.Numerics;

namespace Viewer;

/// <summary>Keeps the player in view: looks ahead, and rises only once there is new ground below the feet.</summary>
[UpdateOrder(-100)]
sealed class FollowCamera : Component
{
    const float Ahead = 1.6f;

    /// <summary>Of the middle of the view above the ground.</summary>
    const float Above = 4;

    float lead;
    float ground;

    public Player Player { get; set; } = null!;

    public float Left { get; set; }

    public float Right { get; set; }

    protected override void OnFirstFrame()
    {
        ground = Player.Place.Y;
        Transform.Position = new Vector3(Goal, Transform.Position.Z);
    }

    protected override void OnLateFrame()
    {
        var seconds = (float)Clock.Delta;
        lead += (Player.Facing * Ahead - lead) * Share(1.8f, seconds);
        var feet = Player.Place.Y;
        if (Player.Grounded || feet < ground || feet > ground + 5)
            ground = Player.Grounded || feet < ground ? feet : feet - 5;
        var now = new Vector2(Transform.Position.X, Transform.Position.Y);
        var way = Goal - now;
        now += way * new Vector2(Share(7, seconds), Share(way.Y < 0 ? 7 : 3.5f, seconds));
        Transform.Position = new Vector3(now, Transform.Position.Z);
    }

    Vector2 Goal => new(Math.Clamp(Player.Place.X + lead, Left, Right), ground + Above);

    /// <summary>Of the way left that is gone in this time.</summary>
    static float Share(float pace, float seconds) => 1 - MathF.Exp(-pace * seconds);
}
