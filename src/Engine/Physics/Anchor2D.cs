using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// An object that carries colliders or a body. It hears when the object's placement changes, so that thousands of resting
/// colliders cost nothing and queries still see every change at once.
/// </summary>
sealed class Anchor2D
{
    static readonly Dictionary<SceneObject, Anchor2D> All = [];
    static readonly List<Anchor2D> Moved = [];
    static readonly List<Collider2D> Changed = [];

    readonly SceneObject carrier;
    readonly List<Collider2D> colliders = [];
    Placement2D at;
    Vector2 fromBody;
    bool moved;

    Anchor2D(SceneObject carrier)
    {
        this.carrier = carrier;
        carrier.Transform.Moved = OnMoved;
        OnMoved();
    }

    /// <summary>The nearest body on the object or above it.</summary>
    public Body2D? Body { get; private set; }

    public List<Collider2D> Colliders => colliders;

    public Vector2 Origin => at.Origin;

    public static Anchor2D Of(SceneObject carrier)
    {
        if (!All.TryGetValue(carrier, out var anchor))
            All[carrier] = anchor = new Anchor2D(carrier);
        return anchor;
    }

    /// <summary>Takes over everything that was moved, resized or switched since the last call.</summary>
    public static void Sync()
    {
        for (var i = 0; i < Moved.Count; i++)
            if (Moved[i].moved)
                Moved[i].Refresh();
        Moved.Clear();
        for (var i = 0; i < Changed.Count; i++)
            if (Changed[i] is { Changed: true, Anchor: { } anchor } collider)
                collider.Place(anchor.at);
        Changed.Clear();
    }

    public void Add(Collider2D collider)
    {
        collider.Anchor = this;
        collider.Slot = colliders.Count;
        colliders.Add(collider);
        Renew(collider);
    }

    public void Remove(Collider2D collider)
    {
        var last = colliders[^1];
        colliders[collider.Slot] = last;
        last.Slot = collider.Slot;
        colliders.RemoveAt(colliders.Count - 1);
        collider.Anchor = null;
        DropUnused();
    }

    public void Renew(Collider2D collider)
    {
        if (collider.Changed)
            return;
        collider.Changed = true;
        Changed.Add(collider);
    }

    /// <summary>Looks anew for the body and the placement.</summary>
    public void OnMoved()
    {
        if (moved)
            return;
        moved = true;
        Moved.Add(this);
    }

    /// <summary>Goes along with its body, which the simulation has moved.</summary>
    public void Follow() => Put(at with { Origin = Body!.Simulated + fromBody });

    /// <summary>The body itself has written the transform: that is no news, but the next change will be.</summary>
    public void Settle()
    {
        _ = carrier.Transform.Matrix;
        moved = false;
    }

    public void DropUnused()
    {
        if (colliders.Count > 0 || carrier.Get<Body2D>() is { Present: true })
            return;
        SetBody(null);
        carrier.Transform.Moved = null;
        moved = false;
        All.Remove(carrier);
    }

    void Refresh()
    {
        moved = false;
        SetBody(FindBody());
        Body?.Read();
        var now = Placement2D.Of(carrier.Transform.Matrix);
        fromBody = Body is { } body ? now.Origin - body.Shown : now.Origin;
        Put(Body is null ? now : now with { Origin = Body.Simulated + fromBody });
    }

    void Put(in Placement2D now)
    {
        if (now == at)
            return;
        at = now;
        foreach (var collider in colliders)
            collider.Place(at);
    }

    void SetBody(Body2D? body)
    {
        if (ReferenceEquals(body, Body))
            return;
        Body?.Anchors.Remove(this);
        Body = body;
        Body?.Anchors.Add(this);
    }

    Body2D? FindBody()
    {
        for (var above = carrier.Transform; above is not null; above = above.Parent)
            if (above.Object.Get<Body2D>() is { Present: true } body)
                return body;
        return null;
    }
}
