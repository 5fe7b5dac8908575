using System;
using System.Numerics;

namespace Engine;

/// <summary>Tweens of an object's place, turn and size. With an <see cref="Axis"/> they leave the other axes alone.</summary>
public static class TransformTweens
{
    public static Tween<Vector3> MoveTo(this Transform transform, Vector3 end, double seconds) =>
        TransformValue.Position.To(transform, end, seconds);

    public static Tween<float> MoveTo(this Transform transform, Axis axis, float end, double seconds) =>
        TransformValue.Position.To(transform, axis, end, seconds);

    public static Tween<Vector3> LocalMoveTo(this Transform transform, Vector3 end, double seconds) =>
        TransformValue.LocalPosition.To(transform, end, seconds);

    public static Tween<float> LocalMoveTo(this Transform transform, Axis axis, float end, double seconds) =>
        TransformValue.LocalPosition.To(transform, axis, end, seconds);

    public static Tween<Vector3> ScaleTo(this Transform transform, Vector3 end, double seconds) =>
        TransformValue.LocalScale.To(transform, end, seconds);

    /// <summary>To the same scale on all axes.</summary>
    public static Tween<Vector3> ScaleTo(this Transform transform, float end, double seconds) =>
        transform.ScaleTo(new Vector3(end), seconds);

    public static Tween<float> ScaleTo(this Transform transform, Axis axis, float end, double seconds) =>
        TransformValue.LocalScale.To(transform, axis, end, seconds);

    public static Tween<Vector2> AnchorTo(this RectTransform rect, Vector2 end, double seconds) =>
        Tween.To(rect, static r => r.AnchoredPosition, static (r, v) => r.AnchoredPosition = v, end, seconds);

    public static Tween<float> AnchorTo(this RectTransform rect, Axis axis, float end, double seconds) =>
        Tween.To(rect, r => r.AnchoredPosition[(int)axis], (r, v) => r.AnchoredPosition = With(r.AnchoredPosition, axis, v), end, seconds);

    /// <summary>Of <see cref="RectTransform.SizeDelta"/>.</summary>
    public static Tween<Vector2> SizeTo(this RectTransform rect, Vector2 end, double seconds) =>
        Tween.To(rect, static r => r.SizeDelta, static (r, v) => r.SizeDelta = v, end, seconds);

    public static Tween<float> SizeTo(this RectTransform rect, Axis axis, float end, double seconds) =>
        Tween.To(rect, r => r.SizeDelta[(int)axis], (r, v) => r.SizeDelta = With(r.SizeDelta, axis, v), end, seconds);

    /// <summary>To angles in the world, in degrees.</summary>
    public static Tween<Vector3> TurnTo(this Transform transform, Vector3 angles, double seconds, Turn turn = Turn.Shortest) =>
        TurnTo(transform, TransformValue.Angles, angles, seconds, turn);

    /// <summary>To angles below the parent, in degrees.</summary>
    public static Tween<Vector3> LocalTurnTo(this Transform transform, Vector3 angles, double seconds, Turn turn = Turn.Shortest) =>
        TurnTo(transform, TransformValue.LocalAngles, angles, seconds, turn);

    /// <summary>Hops to a place below the parent.</summary>
    public static Tween<Vector3> Jump(this Transform transform, Vector3 end, float height, int jumps, double seconds) =>
        TransformValue.LocalPosition.To(transform, end, seconds, (start, to, progress, _) =>
        {
            var hop = (float)(progress * jumps % 1);
            return Vector3.Lerp(start, to, (float)progress) + Vector3.UnitY * (4 * height * hop * (1 - hop));
        });

    /// <summary>
    /// Swims from where it is through these points of the world. With <paramref name="facing"/>, z keeps that direction and x follows the
    /// way.
    /// </summary>
    public static Tween<Vector3> Path(this Transform transform, Vector3[] points, double seconds, Vector3 facing = default)
    {
        SplinePath? path = null;
        return TransformValue.Position.To(transform, points[^1], seconds, (start, _, progress, _) =>
        {
            path ??= new SplinePath([start, .. points]);
            if (facing != default)
                transform.Rotation = Rotations.Look(facing, Vector3.Cross(facing, path.Direction((float)progress)));
            return path.At((float)progress);
        });
    }

    /// <summary>Knocks it that far off; it swings back within the time.</summary>
    /// <param name="vibrations">Swings a second, at least 2 in all.</param>
    /// <param name="elasticity">Size of the swings to the other side.</param>
    public static Tween<Vector3> Punch(
        this Transform transform, Placement what, Vector3 strength, double seconds, double vibrations = 10, float elasticity = 1) =>
        SwingBy(transform, what, seconds, new Swing(strength, seconds, vibrations) { Elasticity = elasticity });

    /// <summary>Shakes it up to that far on each axis.</summary>
    /// <param name="vibrations">Swings a second, at least 2 in all.</param>
    /// <param name="randomness">0 shakes along a straight line, 90 all over.</param>
    public static Tween<Vector3> Shake(
        this Transform transform, Placement what, Vector3 strength, double seconds, double vibrations = 10, float randomness = 90,
        bool fades = true, bool wholeNumbers = false) =>
        SwingBy(transform, what, seconds, new Swing(strength, seconds, vibrations)
        {
            Randomness = randomness,
            Fades = fades,
            WholeNumbers = wholeNumbers,
        });

    static Tween<Vector3> SwingBy(Transform transform, Placement what, double seconds, Swing swing) =>
        TransformValue.Of(what).To(transform, default, seconds, (start, _, _, elapsed) => start + swing.At(elapsed));

    static Tween<Vector3> TurnTo(Transform transform, TransformValue value, Vector3 angles, double seconds, Turn turn)
    {
        if (turn == Turn.Full)
            return value.To(transform, angles, seconds);
        if (turn == Turn.Shortest)
            return value.To(transform, angles, seconds, static (start, end, share, _) => start + ShortWay(end - start) * (float)share);

        var from = Quaternion.Identity;
        return Tween.To(
            transform,
            t =>
            {
                from = t.LocalRotation;
                return default;
            },
            (t, v) => t.LocalRotation = from * Rotations.FromAngles(v),
            angles,
            seconds);
    }

    /// <summary>The same turn in angles from −180 to 180.</summary>
    static Vector3 ShortWay(Vector3 angles) =>
        new(MathF.IEEERemainder(angles.X, 360), MathF.IEEERemainder(angles.Y, 360), MathF.IEEERemainder(angles.Z, 360));

    static Vector2 With(Vector2 vector, Axis axis, float value)
    {
        vector[(int)axis] = value;
        return vector;
    }
}
