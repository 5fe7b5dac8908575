/*
 * Links one track of a clip to the value it drives, passing each kind of value through a Vector4
 * so that poses can treat them alike. Of picks the target once: the track's component name and
 * member lead to a stored field, whose type decides the conversions both ways and whether the
 * value steps or turns. Read and Write then move values between that field and the pose.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>One value that clips set, as up to four numbers.</summary>
abstract class PoseTarget
{
    public abstract Mixing Mixing { get; }

    /// <summary>Its owner was destroyed.</summary>
    public abstract bool Gone { get; }

    public abstract Vector4 Read();

    public abstract void Write(Vector4 value);

    /// <summary>What the track's curves start from, given the value at rest.</summary>
    public virtual Vector4 Take(ClipTrack track, Vector4 rest) =>
        Mixing == Mixing.Turn ? new Vector4(Rotations.ToAngles(rest.AsQuaternion()), 0) : Vector4.Zero;

    /// <summary>Null where the object lacks the component.</summary>
    public static PoseTarget? Of(SceneObject owner, ClipTrack track)
    {
        if (track.Component is null)
            return new ActiveTarget(owner);
        // An unknown type name and a missing component both give null, while an unsupported member
        // of a component that was found throws below.
        if (TypeNames.Find(track.Component) is not { } type || Find(owner, type) is not { } component)
            return null;
        // Looks at the component's own class, which may derive from the one named. Values convert
        // back by kind: 1.6 becomes 2 for an int, and a bool is true only above 0.5.
        return StoredType.Of(component.GetType()).Find(track.Member) switch
        {
            StoredField<float> field => new FieldTarget<float>(component, field, v => new(v, 0, 0, 0), v => v.X),
            StoredField<int> field => new FieldTarget<int>(component, field, v => new(v, 0, 0, 0), v => (int)MathF.Round(v.X)),
            StoredField<bool> field =>
                new FieldTarget<bool>(component, field, v => new(v ? 1 : 0, 0, 0, 0), v => v.X > 0.5f, Mixing.Step),
            StoredField<Vector2> field => new FieldTarget<Vector2>(component, field, v => new(v, 0, 0), v => v.AsVector2()),
            StoredField<Vector3> field => new FieldTarget<Vector3>(component, field, v => new(v, 0), v => v.AsVector3()),
            StoredField<Vector4> field => new FieldTarget<Vector4>(component, field, v => v, v => v),
            StoredField<Color> field => new FieldTarget<Color>(component, field, v => v.Vector, Color.From),
            StoredField<Quaternion> field =>
                new FieldTarget<Quaternion>(component, field, v => v.AsVector4(), v => v.AsQuaternion(), Mixing.Turn),
            StoredField<Sprite> field => new SpriteTarget(component, field),
            _ => throw new NotSupportedException($"A clip can't set {track.Member} of {component}: no number, vector, colour or sprite."),
        };
    }

    static Component? Find(SceneObject owner, Type type)
    {
        // Of several matching components, the first that isn't destroyed is driven.
        foreach (var component in owner.Components)
            if (type.IsInstanceOfType(component) && !component.Destroyed)
                return component;
        return null;
    }
}
