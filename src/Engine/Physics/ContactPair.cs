using System;
using System.Numerics;

namespace Engine;

/// <summary>Two colliders that touch or overlap, and who has been told of it.</summary>
sealed class ContactPair
{
    /// <summary>The objects of both colliders, and those of their bodies where they are others.</summary>
    readonly Listener[] listeners = new Listener[4];

    Body2D? firstBody;
    Body2D? secondBody;
    int count;
    Vector2 pointA;
    Vector2 pointB;

    public Collider2D First { get; private set; } = null!;

    public Collider2D Second { get; private set; } = null!;

    public bool Trigger { get; private set; }

    /// <summary>The last tick in which the two touched.</summary>
    public int Seen { get; set; }

    /// <summary>Versions of both shapes when they were found to touch.</summary>
    public int Version { get; set; }

    public bool Over { get; private set; }

    /// <summary>A collider was hung below another body: the old one hears the end, the new one a begin in the next tick.</summary>
    public bool ChangedBody => !ReferenceEquals(firstBody, First.Anchor?.Body) || !ReferenceEquals(secondBody, Second.Anchor?.Body);

    public void Begin(Collider2D first, Collider2D second, bool trigger)
    {
        (First, Second, Trigger) = (first, second, trigger);
        (firstBody, secondBody) = (first.Anchor?.Body, second.Anchor?.Body);
        listeners[0] = new Listener { Object = first.Object, Other = second };
        listeners[1] = new Listener { Object = second.Object, Other = first };
        listeners[2] = new Listener { Object = Apart(firstBody, first), Other = second };
        listeners[3] = new Listener { Object = Apart(secondBody, second), Other = first };
        Over = false;
    }

    public void SetPoints(in Hull hull, Vector2 shift, in Hull other, Vector2 normal) =>
        count = TouchPoints.Find(hull, shift, other, normal, out pointA, out pointB);

    /// <summary>Tells begin or stay to all sides, until a handler brings the two apart.</summary>
    public void Tell()
    {
        foreach (ref var listener in listeners.AsSpan())
            for (var i = 0; i < listener.Object?.TouchListeners?.Count; i++)
            {
                if (Over || !Contacts.StillHold(this))
                    return;
                var phase = i < listener.Told ? ContactPhase.Stay : ContactPhase.Begin;
                listener.Told = Math.Max(listener.Told, i + 1);
                Tell(listener, i, phase);
            }
    }

    /// <summary>A handler may take another listener away: then this runs again inside, and that one still hears the end.</summary>
    public void End()
    {
        Over = true;
        foreach (ref var listener in listeners.AsSpan())
            while (listener.Told > 0)
                Tell(listener, --listener.Told, ContactPhase.End);
    }

    /// <summary>A spare pair keeps no scene alive.</summary>
    public void Clear()
    {
        First = Second = null!;
        firstBody = secondBody = null;
        Array.Clear(listeners);
    }

    static SceneObject? Apart(Body2D? body, Collider2D collider) =>
        body is null || ReferenceEquals(body.Object, collider.Object) ? null : body.Object;

    void Tell(in Listener listener, int index, ContactPhase phase)
    {
        var components = listener.Object!.TouchListeners!;
        if (index < components.Count && !components[index].Destroyed)
            components[index].Tell(phase, Trigger, new Contact2D(listener.Other, count, pointA, pointB));
    }

    struct Listener
    {
        public SceneObject? Object;
        public Collider2D Other;

        /// <summary>How many of the object's components have heard the begin but not the end.</summary>
        public int Told;
    }
}
