using System.Numerics;

namespace Engine;

/// <summary>A joint of a <see cref="ChainSolver"/>.</summary>
public sealed class ChainBone
{
    ChainBone()
    {
    }

    internal ChainBone(Transform transform)
    {
        Transform = transform;
        DefaultPosition = transform.LocalPosition;
        Position = transform.Position;
    }

    [Stored]
    public Transform Transform { get; private set; } = null!;

    /// <summary>Where the joint sits in the one before it. The solver brings it back there every frame.</summary>
    [Stored]
    public Vector3 DefaultPosition { get; set; }

    /// <summary>Its place in the world as it was solved last.</summary>
    public Vector3 Position { get; internal set; }
}
