namespace Engine;

/// <summary>Particles that come all at once, in seconds after the system's start and again in each of its rounds.</summary>
public record struct ParticleBurst(float Time, int Count);
