namespace Engine;

/// <summary>How two values of a pose become one.</summary>
enum Mixing
{
    Linear,
    Turn,
    Step,
}
