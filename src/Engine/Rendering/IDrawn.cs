namespace Engine;

/// <summary>Something that the render queue has put in order and now asks to be drawn.</summary>
interface IDrawn
{
    void Draw(Painter painter, int part);
}
