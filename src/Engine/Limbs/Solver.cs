using System.Numerics;

namespace Engine;

/// <summary>
/// Bends bones towards a target, after all late steps. It reckons in the space of its first bone's parent, so a body that is flattened or
/// mirrored outside bends as any other.
/// </summary>
public abstract class Solver : Component
{
    static readonly StepList Solving = new(static c => ((Solver)c).Solve());

    [Stored] public Transform? Target;

    internal static void Run() => Solving.Run();

    internal abstract void Solve();

    protected sealed override void OnEnabled() => Solving.Join(this);

    protected sealed override void OnDisabled() => Solving.Leave(this);

    private protected static Vector3 PlaceIn(Transform? space, Transform bone)
    {
        var place = bone.LocalPosition;
        for (var at = bone.Parent; at is not null && !ReferenceEquals(at, space); at = at.Parent)
            place = at.LocalPosition + Vector3.Transform(at.LocalScale * place, at.LocalRotation);
        return place;
    }

    private protected static Quaternion RotationIn(Transform? space, Transform? bone)
    {
        var rotation = Quaternion.Identity;
        for (var at = bone; at is not null && !ReferenceEquals(at, space); at = at.Parent)
            rotation = at.LocalRotation * rotation;
        return rotation;
    }

    private protected static void SetRotationIn(Transform? space, Transform bone, Quaternion rotation) =>
        bone.LocalRotation = Quaternion.Conjugate(RotationIn(space, bone.Parent)) * rotation;

    /// <summary>Turns a bone so that what lay in one direction from it lies in another.</summary>
    private protected static void Aim(Transform? space, Transform bone, Vector3 from, Vector3 to)
    {
        if (from.LengthSquared() > 0 && to.LengthSquared() > 0)
            SetRotationIn(space, bone, Rotations.Between(from, to) * RotationIn(space, bone));
    }

    /// <summary>False where the space has no extent, so that nothing can be reached in it.</summary>
    private protected bool TryGetGoal(Transform? space, out Vector3 goal)
    {
        goal = Target!.Position;
        if (space is null)
            return true;
        if (!space.TryGetInverse(out var toSpace))
            return false;
        goal = Vector3.Transform(goal, toSpace);
        return true;
    }
}
