namespace Engine;

/// <summary>Which side of a surface isn't drawn. Front faces are clockwise.</summary>
public enum Culling
{
    None,
    Back,
    Front,
}
