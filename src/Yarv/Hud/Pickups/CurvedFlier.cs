using System;
using System.Numerics;
using Dravik;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>A star that flies from a beaten enemy in a curve to its counter on the HUD.</summary>
public abstract class CurvedFlier : CacheableObject
{
    [Stored] public SceneObject Star;
    [Stored] public TrailRenderer Trail;

    Tween? flight;

    /// <param name="end">In the world of the interface.</param>
    /// <param name="seconds">Of the flight.</param>
    protected void Fly(Vector3 from, Vector3 end, double seconds, Action? onArrived, Tween? after = null)
    {
        Object.SetLayer(LayerID.UI, children: true);
        Star.Active = Trail.Object.Active = true;
        Trail.Clear();
        Transform.LocalScale = Vector3.One;
        var start = FieldToHud.Point(from) with { Z = end.Z };
        Transform.Position = start;
        flight?.Kill();
        var steps = new TweenSequence()
            .Append(Transform.Path([Bend(start, end), end], seconds).Ease(Ease.InQuad))
            .Callback(() =>
            {
                Star.Active = Trail.Object.Active = false;
                onArrived?.Invoke();
            });
        if (after is not null)
            steps.Append(after);
        flight = steps.On(this).OnComplete(Cache);
    }

    /// <summary>A point on the way, a little off to either side.</summary>
    static Vector3 Bend(Vector3 start, Vector3 end)
    {
        var way = end - start;
        var side = new Vector3(-way.Y, way.X, 0) * (Random.Int(0, 2) * 2 - 1);
        return start + 0.4f * way + side * Random.Float(0.05f, 0.2f);
    }
}
