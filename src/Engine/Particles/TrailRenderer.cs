using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Leaves a band behind its moving object. It notes places only just before cameras draw, so whatever moved the object before its first
/// picture leaves no streak.
/// </summary>
public sealed class TrailRenderer : FacingRenderer
{
    static readonly List<TrailRenderer> Trails = [];

    /// <summary>Oldest first; the last one moves with the object.</summary>
    Vector3[] points = new Vector3[16];
    double[] times = new double[16];
    int count;

    /// <summary>Seconds after which a place is forgotten.</summary>
    [Stored] public float Time = 0.5f;

    /// <summary>Way between two places that are kept.</summary>
    [Stored] public float MinDistance = 0.1f;

    /// <summary>At the object.</summary>
    [Stored] public float StartWidth = 0.2f;
    [Stored] public float EndWidth;
    [Stored] public Color StartColour = Color.White;
    [Stored] public Color EndColour = Color.White;

    public override Bounds Bounds =>
        count == 0 ? new Bounds(Transform.Position, Transform.Position) : Band.BoundsOf(points.AsSpan(0, count));

    internal override int Parts => count < 2 ? 0 : SharedMaterials.Length;

    Band Band => new(Matrix4x4.Identity, EndWidth, StartWidth, EndColour, StartColour);

    /// <summary>Forgets the way so far, as before a jump to another place.</summary>
    public void Clear() => count = 0;

    internal static void FollowAll()
    {
        foreach (var trail in Trails)
            trail.Follow();
    }

    internal override void Draw(Painter painter, int part)
    {
        var material = SharedMaterials[part];
        painter.Quads(material, TextureOf(material), Block, Band.Quads(points.AsSpan(0, count), ViewForward));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Trails.Add(this);
    }

    protected override void OnDisabled()
    {
        Trails.Remove(this);
        Clear();
    }

    void Follow()
    {
        var now = Clock.Time;
        var old = 0;
        while (old < count - 1 && times[old] < now - Time)
            old++;
        Forget(old);

        var here = Transform.Position;
        if (count < 2 || Vector3.DistanceSquared(points[count - 2], here) >= MinDistance * MinDistance)
            Grow();
        (points[count - 1], times[count - 1]) = (here, now);
    }

    void Forget(int old)
    {
        if (old == 0)
            return;
        count -= old;
        Array.Copy(points, old, points, 0, count);
        Array.Copy(times, old, times, 0, count);
    }

    void Grow()
    {
        if (++count <= points.Length)
            return;
        Array.Resize(ref points, count * 2);
        Array.Resize(ref times, count * 2);
    }
}
