/*
 * Pairs a getter with a setter for one vector of a transform, so that position, angles and scale
 * share one way to become a tween. Of picks among the pairs below the parent, and To builds a
 * tween that has the transform as its target and so ends with it.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>One tweenable vector of a transform.</summary>
sealed record TransformValue(Func<Transform, Vector3> Get, Action<Transform, Vector3> Set)
{
    public static TransformValue Position { get; } = new(t => t.Position, (t, v) => t.Position = v);

    public static TransformValue Angles { get; } = new(t => t.Angles, (t, v) => t.Angles = v);

    public static TransformValue LocalPosition { get; } = new(t => t.LocalPosition, (t, v) => t.LocalPosition = v);

    public static TransformValue LocalAngles { get; } = new(t => t.LocalAngles, (t, v) => t.LocalAngles = v);

    public static TransformValue LocalScale { get; } = new(t => t.LocalScale, (t, v) => t.LocalScale = v);

    public static TransformValue Of(Placement placement) => placement switch
    {
        Placement.Position => LocalPosition,
        Placement.Angles => LocalAngles,
        _ => LocalScale,
    };

    public Tween<Vector3> To(Transform transform, Vector3 end, double seconds, TweenWay<Vector3>? way = null) =>
        new ValueTween<Transform, Vector3>(transform, Get, Set, end, seconds) { Target = transform, Way = way };

    public Tween<float> To(Transform transform, Axis axis, float end, double seconds) =>
        Tween.To(
            transform,
            t => Get(t)[(int)axis],
            (t, v) =>
            {
                // Read afresh at each write, with one component replaced, so that tweens of X and
                // Y on the same vector can run together without undoing each other.
                var whole = Get(t);
                whole[(int)axis] = v;
                Set(t, whole);
            },
            end,
            seconds);
}
