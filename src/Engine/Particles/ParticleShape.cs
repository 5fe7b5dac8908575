namespace Engine;

/// <summary>Where particles begin, and which way they go, in the x–y plane of their system.</summary>
public enum ParticleShape
{
    /// <summary>From a line as wide as the radius to both sides, upwards, spread by the angle to both sides.</summary>
    Cone,

    /// <summary>From anywhere in the circle, away from its middle.</summary>
    Disc,

    /// <summary>From the circle's line, away from its middle.</summary>
    Rim,
}
