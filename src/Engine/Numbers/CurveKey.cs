namespace Engine;

/// <summary>A point of a <see cref="Curve"/>, with the slopes at which the curve comes and leaves.</summary>
public record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);
