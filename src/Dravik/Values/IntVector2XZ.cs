namespace Dravik;

public record struct IntVector2XZ(int X, int Z);
