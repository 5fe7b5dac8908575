using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Lets an object move through the world and stop at obstacles. It goes where it is told: it never falls, turns or pushes.
/// Between ticks its transform shows a place on the way; writing the transform puts the body there.
/// </summary>
public sealed class Body2D : Component
{
    /// <summary>No world is so large. Where it ended, numbers couldn't tell two corners apart.</summary>
    const float LongestWay = 100_000;

    Vector2 simulated;
    Vector2 previous;
    Vector2 shownLocal;
    Vector2? wanted;

    /// <summary>Units a second, for ticks without a <see cref="MoveTo"/>.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>When false, the body and all others pass through each other; triggers still notice it.</summary>
    [Stored]
    public bool Solid { get; set; } = true;

    /// <summary>Place at the last tick. Setting it is a jump that no obstacle stops.</summary>
    public Vector2 Position
    {
        get
        {
            Anchor2D.Sync();
            return Present ? simulated : Flat(Transform.Position);
        }
        set
        {
            Anchor2D.Sync();
            if (!Present)
            {
                Transform.Position = new Vector3(value, Transform.Position.Z);
                return;
            }

            previous = simulated = value;
            Show(value);
            Follow();
        }
    }

    internal List<Anchor2D> Anchors { get; } = [];

    internal bool Present { get; private set; }

    internal Vector2 Simulated => simulated;

    /// <summary>Where the transform stands, as far as the body knows.</summary>
    internal Vector2 Shown { get; private set; }

    /// <summary>Asks for a place at the end of this tick. The body slides along what it meets on the way.</summary>
    public void MoveTo(Vector2 point) => wanted = point;

    /// <summary>Takes over what was written to the transform, or to one above it, since the body last looked.</summary>
    internal void Read()
    {
        var now = Flat(Transform.Position);
        var change = now - Shown;
        var (x, y) = (Differs(now.X, Shown.X), Differs(now.Y, Shown.Y));
        if (!x && !y)
            return;
        if (Flat(Transform.LocalPosition) == shownLocal)
            (simulated, previous) = (simulated + change, previous + change);
        else
        {
            if (x)
                simulated.X = previous.X = now.X;
            if (y)
                simulated.Y = previous.Y = now.Y;
        }

        Remember();
    }

    /// <summary>One tick of movement.</summary>
    internal void Step()
    {
        previous = simulated;
        var way = wanted is { } point ? point - simulated : Velocity * (float)Clock.TickLength;
        if (way != Vector2.Zero && way.LengthSquared() < LongestWay * LongestWay)
        {
            var reached = Sweep.Move(this, way);
            simulated = wanted is { } goal && reached == way ? goal : simulated + reached;
            Follow();
        }

        wanted = null;
    }

    internal void ShowSimulated() => Show(simulated);

    /// <summary>Shows the place between the last two ticks.</summary>
    internal void ShowBetween(float progress) => Show(previous == simulated ? simulated : Vector2.Lerp(previous, simulated, progress));

    protected override void OnEnabled()
    {
        Present = true;
        Remember();
        simulated = previous = Shown;
        wanted = null;
        Simulation.Add(this);
        Anchor2D.Of(Object).OnMoved();
        List<Collider2D> colliders = [];
        GetAll(Scope.Children, colliders);
        foreach (var collider in colliders)
            collider.Anchor?.OnMoved();
    }

    private protected override void OnLeaving()
    {
        foreach (var anchor in Anchors.ToArray())
            foreach (var collider in anchor.Colliders.ToArray())
                Contacts.End(collider);
        Present = false;
        Simulation.Remove(this);
        foreach (var anchor in Anchors.ToArray())
        {
            anchor.OnMoved();
            anchor.DropUnused();
        }

        Anchor2D.Of(Object).DropUnused();
    }

    void Show(Vector2 place)
    {
        Anchor2D.Sync();
        if (!Differs(place.X, Shown.X) && !Differs(place.Y, Shown.Y))
            return;
        Transform.Position = new Vector3(place, Transform.Position.Z);
        Remember();
        foreach (var anchor in Anchors)
            anchor.Settle();
    }

    void Remember()
    {
        Shown = Flat(Transform.Position);
        shownLocal = Flat(Transform.LocalPosition);
    }

    void Follow()
    {
        foreach (var anchor in Anchors)
            anchor.Follow();
    }

    /// <summary>More than a way through the parents' matrices and back may change.</summary>
    static bool Differs(float a, float b) => MathF.Abs(a - b) > 1e-5f + 1e-6f * MathF.Abs(b);

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
