namespace Dravik;

/// <summary>Whole numbers on the ground plane.</summary>
public record struct IntVector2XZ(int X, int Z);
