namespace Engine;

/// <summary>Bounds between which each particle gets a value by chance.</summary>
public record struct Spread(float From, float To)
{
    public readonly float At(float share) => From + (To - From) * share;

    public static implicit operator Spread(float value) => new(value, value);
}
