namespace Engine;

/// <summary>A colour or alpha of a <see cref="Gradient"/> at a place from 0 to 1.</summary>
public record struct GradientKey<T>(float At, T Value);
