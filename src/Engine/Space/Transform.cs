using System;
using System.Numerics;

namespace Engine;

/// <summary>
/// Place of an object below its parent. Positions go through full matrices; a world rotation is the plain product of quaternions.
/// </summary>
public class Transform : Component
{
    [Flags]
    enum Stale
    {
        None = 0,
        Matrix = 1,
        Rotation = 2,
        Inverse = 4,
        All = Matrix | Rotation | Inverse,
    }

    readonly MemberList<Transform> children = new();
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;
    Matrix4x4 matrix = Matrix4x4.Identity;
    Matrix4x4 inverse = Matrix4x4.Identity;
    Quaternion rotation = Quaternion.Identity;
    Stale stale = Stale.All;

    public Transform? Parent { get; private set; }

    public Transform Root => Parent is { } parent ? parent.Root : this;

    /// <summary>In sibling order. A walk over them may move or destroy them.</summary>
    public MemberList<Transform> Children => children;

    public int ChildCount => children.Count;

    /// <summary>Counts changes of the world matrix: the first one after each reading of <see cref="Matrix"/>. So read that before keeping the number.</summary>
    public int Version { get; private set; }

    /// <summary>Called when the world matrix changes, once until someone reads <see cref="Matrix"/> again.</summary>
    internal Action? Moved { get; set; }

    [Stored]
    public Vector3 LocalPosition
    {
        get
        {
            Resolve();
            return localPosition;
        }
        set
        {
            Resolve();
            if (localPosition == value)
                return;
            localPosition = value;
            OnMoved();
            Invalidate();
        }
    }

    [Stored]
    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            value = Rotations.Normalized(value);
            if (localRotation == value)
                return;
            localRotation = value;
            Invalidate();
        }
    }

    [Stored]
    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            Invalidate();
        }
    }

    /// <summary>Degrees about x, y and z, from 0 to 360; z turns first, counter-clockwise.</summary>
    public Vector3 LocalAngles
    {
        get => Rotations.ToAngles(localRotation);
        set => LocalRotation = Rotations.FromAngles(value);
    }

    public Vector3 Position
    {
        get => Matrix.Translation;
        set
        {
            if (Parent is not { } parent)
                LocalPosition = value;
            else if (parent.TryGetInverse(out var toParent))
                LocalPosition = Vector3.Transform(value, toParent);
        }
    }

    public Quaternion Rotation
    {
        get
        {
            if ((stale & Stale.Rotation) != 0)
            {
                rotation = Parent is { } parent ? parent.Rotation * localRotation : localRotation;
                stale &= ~Stale.Rotation;
            }

            return rotation;
        }
        set => LocalRotation = Parent is { } parent ? Quaternion.Conjugate(parent.Rotation) * value : value;
    }

    public Vector3 Angles
    {
        get => Rotations.ToAngles(Rotation);
        set => Rotation = Rotations.FromAngles(value);
    }

    /// <summary>Scale along the object's own axes in the world; negative where the axis points backwards.</summary>
    public Vector3 Scale
    {
        get
        {
            var m = Matrix;
            var turned = Matrix4x4.CreateFromQuaternion(Rotation);
            return new Vector3(
                Vector3.Dot(m.X.AsVector3(), turned.X.AsVector3()),
                Vector3.Dot(m.Y.AsVector3(), turned.Y.AsVector3()),
                Vector3.Dot(m.Z.AsVector3(), turned.Z.AsVector3()));
        }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    /// <summary>From this object's space to the world.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            Resolve();
            if ((stale & Stale.Matrix) != 0)
            {
                matrix = LocalMatrix();
                if (Parent is { } parent)
                    matrix *= parent.Matrix;
                stale &= ~Stale.Matrix;
            }

            return matrix;
        }
    }

    /// <summary>Place among the children of the parent, or among those without one. Too high a number means the last place.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? -1;
        set
        {
            Siblings?.Move(this, value);
            World.TreeChanged(this);
        }
    }

    /// <summary>From the world to this object's space; false, with the identity, where a scale of 0 leaves no way back.</summary>
    public bool TryGetInverse(out Matrix4x4 toLocal)
    {
        var m = Matrix;
        if ((stale & Stale.Inverse) != 0)
        {
            if (!Matrix4x4.Invert(m, out inverse))
                inverse = default;
            stale &= ~Stale.Inverse;
        }

        var exists = inverse.M44 != 0;
        toLocal = exists ? inverse : Matrix4x4.Identity;
        return exists;
    }

    /// <summary>Turns a local point into a world point.</summary>
    public Vector3 Point(Vector3 local) => Vector3.Transform(local, Matrix);

    /// <summary>Turns a world point into a local one; without a way back it stays as it is.</summary>
    public Vector3 InversePoint(Vector3 world) => TryGetInverse(out var toLocal) ? Vector3.Transform(world, toLocal) : world;

    /// <summary>Turns a local direction into a world one, by rotation alone.</summary>
    public Vector3 Direction(Vector3 local) => Vector3.Transform(local, Rotation);

    public Vector3 InverseDirection(Vector3 world) => Vector3.Transform(world, Quaternion.Conjugate(Rotation));

    public void LookAt(Vector3 point, Vector3 up) => Rotation = Rotations.Look(point - Position, up);

    public Transform Child(int index) => children[index];

    public bool IsBelow(Transform other)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (ReferenceEquals(at, other))
                return true;
        return false;
    }

    /// <summary>Hangs the object below another one or, with null, at the top of the scene.</summary>
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        parent = parent == null ? null : parent;
        if (Destroyed || ReferenceEquals(parent, Parent))
            return;
        if (parent is { Object.ActiveInTree: false } && !parent.IsBelow(this))
        {
            Object.Leave();
            // Whoever was told of it may have put an end to either side.
            if (Destroyed || parent.Destroyed)
                return;
        }

        if (parent is not null && parent.IsBelow(this))
            throw new InvalidOperationException($"{Object} can't hang below {parent.Object}, which is part of it.");

        var (position, turned, size) = keepWorld ? (Position, Rotation, Scale) : default;
        Unlink();
        Hang(parent);
        OnParentChanged();
        Invalidate();
        if (keepWorld)
            PlaceInWorld(position, turned, size);
        Object.UpdateActive();
    }

    internal void Hang(Transform? parent)
    {
        Parent = parent;
        Siblings?.Add(this);
        World.TreeChanged(this);
    }

    /// <summary>Takes the object out of its parent's list; it still knows its parent.</summary>
    internal void Unlink()
    {
        Siblings?.Remove(this);
        World.TreeChanged(this);
    }

    /// <summary>Ends the ties within a destroyed tree. Else whoever still knows one of its objects would keep all of them in memory.</summary>
    internal void Scatter()
    {
        foreach (var child in children.Span)
            child.Scatter();
        children.Clear();
        Parent = null;
    }

    /// <summary>Steps into another transform's place, with its placement, parent and children.</summary>
    internal void TakeOver(Transform former)
    {
        localPosition = former.localPosition;
        localRotation = former.localRotation;
        localScale = former.localScale;
        (stale, Version) = (former.stale, former.Version);
        Parent = former.Parent;
        Moved = former.Moved;
        Siblings?.Replace(former, this);
        foreach (var child in former.children)
        {
            child.Parent = this;
            children.Add(child);
            child.OnParentChanged();
        }

        OnMoved();
        Invalidate();
        World.TreeChanged(this);
    }

    /// <summary>Marks everything that depends on this placement, here and below.</summary>
    protected void Invalidate()
    {
        if (stale == Stale.All)
            return;
        stale = Stale.All;
        Version++;
        Moved?.Invoke();
        foreach (var child in children.Span)
            child.Invalidate();
    }

    /// <summary>Brings a placement that depends on the parent's up to date.</summary>
    protected virtual void Resolve()
    {
    }

    protected virtual void OnMoved()
    {
    }

    protected virtual void OnParentChanged()
    {
    }

    /// <summary>Sets the local position without telling <see cref="OnMoved"/>.</summary>
    protected void SetResolved(float x, float y)
    {
        localPosition.X = x;
        localPosition.Y = y;
    }

    protected Vector3 RawPosition => localPosition;

    /// <summary>None for the root of a template.</summary>
    MemberList<Transform>? Siblings => Parent is { } parent ? parent.children : Object.IsTemplate ? null : World.Roots;

    void PlaceInWorld(Vector3 position, Quaternion turned, Vector3 size)
    {
        Position = position;
        Rotation = turned;
        var former = localScale;
        LocalScale = Vector3.One;
        var above = Scale;
        LocalScale = new Vector3(
            above.X == 0 ? former.X : size.X / above.X,
            above.Y == 0 ? former.Y : size.Y / above.Y,
            above.Z == 0 ? former.Z : size.Z / above.Z);
    }

    Matrix4x4 LocalMatrix()
    {
        var m = localRotation.IsIdentity ? Matrix4x4.Identity : Matrix4x4.CreateFromQuaternion(localRotation);
        m.X *= localScale.X;
        m.Y *= localScale.Y;
        m.Z *= localScale.Z;
        m.Translation = localPosition;
        return m;
    }
}
