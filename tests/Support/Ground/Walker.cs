using System;
using System.Numerics;
using Engine;

namespace Support;

/// <summary>Takes a body over the ground as the game's people go: rays find the ground, and the collider ends above the knees.</summary>
public sealed class Walker : Component
{
    public const float JumpSpeed = 19;
    const float HopSpeed = 13;
    const float Gravity = -49.05f;
    const float FastestFall = -20;

    /// <summary>Half of what the collider is wide, but for a little.</summary>
    const float Side = 0.48f;

    /// <summary>Highest step that is taken in passing.</summary>
    const float Step = 1.01f;

    readonly Hit2D[] hits = new Hit2D[1];
    Body2D body = null!;
    BoxCollider2D box = null!;
    Vector2 asked;
    Vector2 velocity;

    public int Direction { get; set; }

    public float Speed { get; set; } = 5;

    /// <summary>Velocity from outside, such as along a rope, in place of its own.</summary>
    public Vector2? Led { get; set; }

    public bool Grounded { get; private set; }

    public Vector2 Velocity => velocity;

    public event Action<float>? Landed;

    public void Jump(float speed = JumpSpeed) => (velocity.Y, Grounded) = (speed, false);

    protected override void OnCreated()
    {
        Object.Layer = GroundMap.Body;
        body = Add<Body2D>();
        box = Add<BoxCollider2D>();
        PullFeetIn(0);
    }

    protected override void OnFirstFrame() => asked = body.Position;

    protected override void OnTick()
    {
        var (seconds, at) = ((float)Clock.Delta, body.Position);
        if (Led is { } led)
        {
            (velocity, Grounded) = (led, false);
            Ask(at + led * seconds);
            return;
        }

        var held = asked - at;
        velocity.X = Direction * Speed;
        if (Grounded && held.X * Direction > 0.01f && IsStepAhead(at))
            Jump(HopSpeed);
        else if (held.Y > 0.01f && velocity.Y > 0)
            velocity.Y = 0;

        if (!Grounded)
            velocity.Y = MathF.Max(FastestFall, velocity.Y) + Gravity * seconds;
        var goal = at + velocity * seconds;

        // Inside a wall that stops the body there is no ground.
        if (!TryFindGround(goal.X, at.Y, 0.5f, out var height))
            TryFindGround(at.X, at.Y, 0.5f, out height);
        var wasGrounded = Grounded;
        Grounded = velocity.Y <= 0 && height >= (wasGrounded ? at.Y - Speed * seconds - 0.01f : goal.Y);
        if (Grounded)
        {
            if (!wasGrounded)
                Landed?.Invoke(-velocity.Y);
            (goal.Y, velocity.Y) = (height, 0);
        }
        else if (held.Y < -0.01f && velocity.Y < 0)
            goal.X += SlipOff(at) * seconds;

        PullFeetIn(Grounded ? MathF.Max(Rise(at, Side), Rise(at, -Side)) : 0);
        Ask(goal);
    }

    void Ask(Vector2 goal)
    {
        asked = goal;
        body.MoveTo(goal);
    }

    /// <summary>Height of the first surface below a point above the feet; endlessly deep without one.</summary>
    bool TryFindGround(float x, float feet, float above, out float height)
    {
        var found = Physics2D.Raycast(new Vector2(x, feet + above), -Vector2.UnitY, float.PositiveInfinity, GroundMap.Mask, hits) > 0;
        height = found ? hits[0].Point.Y : float.NegativeInfinity;
        return found;
    }

    bool IsStepAhead(Vector2 at) => TryFindGround(at.X + Direction * 0.6f, at.Y, Step + 0.1f, out var top) && top > at.Y + 0.5f;

    float Rise(Vector2 at, float aside) => TryFindGround(at.X + aside, at.Y, 0.6f, out var beside) ? MathF.Max(0, beside - at.Y) : 0;

    /// <summary>Speed away from an edge on which the collider hangs with one side.</summary>
    float SlipOff(Vector2 at)
    {
        TryFindGround(at.X - Side, at.Y, 1, out var left);
        TryFindGround(at.X + Side, at.Y, 1, out var right);
        return left > right ? 5 : -5;
    }

    /// <summary>On slopes the collider ends higher.</summary>
    void PullFeetIn(float rise)
    {
        box.Size = new Vector2(1, 1.4f - rise);
        box.Offset = new Vector2(0, 1.05f + rise * 0.6f);
    }
}
