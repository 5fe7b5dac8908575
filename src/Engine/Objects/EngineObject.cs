using System.Numerics;
using System.Threading;

namespace Engine;

/// <summary>Base of all that the engine owns. A destroyed object equals null from the moment its destruction is asked for.</summary>
public abstract class EngineObject
{
    static int lastId;

    /// <summary>Unique for the run, above 0.</summary>
    public int Id { get; } = Interlocked.Increment(ref lastId);

    public virtual string Name { get; set; } = "";

    internal bool Destroyed { get; set; }

    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (a is null || a.Destroyed) && (b is null || b.Destroyed);

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => Id;

    public override string ToString() => Destroyed ? $"{Name} (destroyed {GetType().Name})" : $"{Name} ({GetType().Name})";

    /// <summary>Copies an object or component with its whole tree; the local placement stays.</summary>
    public static T Instantiate<T>(T template, Transform? parent = null) where T : EngineObject =>
        Copier.Copy(template, parent, null, null);

    /// <summary>Copies to a place in the world.</summary>
    public static T Instantiate<T>(T template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : EngineObject =>
        Copier.Copy(template, parent, position, rotation);

    /// <summary>
    /// The object, its components and its children are none at once; their last hooks run at the end of the frame. A transform stands for its
    /// object.
    /// </summary>
    public static void Destroy(EngineObject? target)
    {
        if (target != null)
            Destruction.Request(Whole(target));
    }

    /// <summary>As <see cref="Destroy"/>, with all hooks inside the call.</summary>
    public static void DestroyNow(EngineObject? target)
    {
        if (target != null)
            Destruction.RunNow(Whole(target));
    }

    /// <summary>Frees what the object holds outside the scene, once, when it is destroyed.</summary>
    internal virtual void Release()
    {
    }

    static EngineObject Whole(EngineObject target) => target is Transform part ? part.Object : target;
}
