using System.Numerics;

namespace Engine;

/// <summary>A live particle as <see cref="ParticleSystem.Read"/> gives it and <see cref="ParticleSystem.Write"/> takes it back.</summary>
public struct Particle
{
    /// <summary>In the world, or in the system's own space if its particles live there.</summary>
    public Vector3 Position;
    public Vector3 Velocity;

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation;

    /// <summary>Degrees a second.</summary>
    public float Spin;

    /// <summary>At its start; size and colour over life come on top when it is drawn.</summary>
    public float Size;
    public Color32 Colour;
    public float Lifetime;
    public float Age;
    public int Seed;
}
