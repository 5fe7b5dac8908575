using System.Numerics;

namespace Engine;

/// <summary>What is set for a single particle; all that is left out follows its system.</summary>
public record struct ParticleStart
{
    /// <summary>In the world, or in the system's own space if its particles live there.</summary>
    public Vector3? Position;

    public float? Size;
    public float? Lifetime;
    public Color32? Colour;

    /// <summary>Decides everything that is left to chance: the same seed gives the same particle.</summary>
    public int? Seed;
}
