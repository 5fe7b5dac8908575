using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Moves all bodies once a tick and then tells who touches whom.</summary>
static class Simulation
{
    static readonly List<Body2D> Bodies = [];
    static readonly List<Collider2D> Sweepers = [];

    public static BoundsTree Tree { get; } = new();

    public static void Add(Body2D body) => Bodies.Add(body);

    public static void Remove(Body2D body) => Bodies.Remove(body);

    public static void KeepSweeper(Collider2D collider, bool keep)
    {
        Sweepers.Remove(collider);
        collider.Passed = null;
        if (keep)
            Sweepers.Add(collider);
    }

    /// <summary>Puts every transform where its body is, for the steps of this tick.</summary>
    public static void BeginTick()
    {
        Anchor2D.Sync();
        foreach (var body in Bodies)
            body.ShowSimulated();
    }

    public static void Tick()
    {
        Anchor2D.Sync();
        Contacts.BeginTick();
        foreach (var body in Bodies)
            body.Step();
        foreach (var body in Bodies)
            body.ShowSimulated();
        FindContacts();
        Contacts.TellAll();
    }

    /// <summary>Puts every transform between the last two ticks, for the frame that follows.</summary>
    public static void ShowBetweenTicks()
    {
        Anchor2D.Sync();
        var progress = (float)Clock.TickProgress;
        foreach (var body in Bodies)
            body.ShowBetween(progress);
    }

    static void FindContacts()
    {
        foreach (var body in Bodies)
            foreach (var anchor in body.Anchors)
                foreach (var collider in anchor.Colliders)
                    if (!collider.Sweeps)
                        Contacts.Find(collider, Vector2.Zero);

        foreach (var collider in Sweepers)
        {
            var now = collider.Anchor!.Origin;
            Contacts.Find(collider, now - (collider.Passed ?? now));
            collider.Passed = now;
        }
    }
}
