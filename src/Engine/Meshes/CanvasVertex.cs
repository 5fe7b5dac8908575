using System.Numerics;

namespace Engine;

/// <summary>Corner of a triangle of a picture, a text or any other flat graphic.</summary>
public struct CanvasVertex(Vector3 position, Vector2 uv, Color32 colour)
{
    public Vector3 Position = position;
    public Vector2 Uv = uv;
    public Color32 Colour = colour;
}
