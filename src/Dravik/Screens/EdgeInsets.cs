namespace Dravik;

/// <summary>What is covered at each edge of the screen, in pixels.</summary>
public readonly record struct EdgeInsets(float Top, float Left, float Bottom, float Right)
{
    public static EdgeInsets Zero => default;

    public override string ToString() => $"[EdgeInsets: ({Top},{Left},{Bottom},{Right})]";
}
