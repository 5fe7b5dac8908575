namespace Engine;

/// <summary>
/// A line around a graphic. Under texts it follows the shape of the letters. Several lie under each other in component order.
/// </summary>
public sealed class Outline : GraphicEffect
{
    /// <summary>Of the part that is seen, in canvas units.</summary>
    [Stored]
    public float Width
    {
        get;
        set => Change(ref field, value);
    } = 2;

    [Stored]
    public Color Colour
    {
        get;
        set => Change(ref field, value);
    } = Color.Black;
}
