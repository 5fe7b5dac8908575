using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// Where a part stands in the one around it, in canvas units. Distances go inwards from the named edge; from the middle they go to the right
/// and down. Without a size, a part takes its own.
/// </summary>
public readonly record struct Place
{
    Vector2 From { get; init; }
    Vector2 To { get; init; }
    Vector2 Pivot { get; init; }
    Vector2 Offset { get; init; }
    Vector2? Size { get; init; }

    /// <summary>From the upper left.</summary>
    public static Place At(float x, float y) => Edge(0, 1, x, -y);

    public static Place At(float x, float y, float width, float height) => At(x, y).Sized(width, height);

    /// <summary>With the part's middle at a point from the upper left.</summary>
    public static Place Around(float x, float y) => At(x, y) with { Pivot = new Vector2(0.5f) };

    public static Place Middle(float x = 0, float y = 0) => Edge(0.5f, 0.5f, x, -y);

    public static Place Top(float y) => Edge(0.5f, 1, 0, -y);

    public static Place Bottom(float y) => Edge(0.5f, 0, 0, y);

    public static Place Left(float x) => Edge(0, 0.5f, x, 0);

    public static Place Right(float x) => Edge(1, 0.5f, -x, 0);

    public static Place TopRight(float x, float y) => Edge(1, 1, -x, -y);

    public static Place BottomLeft(float x, float y) => Edge(0, 0, x, y);

    public static Place BottomRight(float x, float y) => Edge(1, 0, -x, y);

    /// <summary>All of the part around it but these margins.</summary>
    public static Place Fill(float left = 0, float top = 0, float right = 0, float bottom = 0) => new()
    {
        To = Vector2.One,
        Pivot = new Vector2(0.5f),
        Offset = new Vector2(left - right, bottom - top) / 2,
        Size = new Vector2(-left - right, -top - bottom),
    };

    /// <summary>A strip of that height from side to side.</summary>
    public static Place Strip(float y, float height, float left = 0, float right = 0) => new()
    {
        From = new Vector2(0, 1),
        To = Vector2.One,
        Pivot = new Vector2(0.5f, 1),
        Offset = new Vector2((left - right) / 2, -y),
        Size = new Vector2(-left - right, height),
    };

    /// <summary>A strip of that height along the lower edge.</summary>
    public static Place Foot(float height) => new()
    {
        To = new Vector2(1, 0),
        Pivot = new Vector2(0.5f, 0),
        Size = new Vector2(0, height),
    };

    public Place Sized(float width, float height) => this with { Size = new Vector2(width, height) };

    /// <summary>Farther to the right and down.</summary>
    public Place Moved(float x, float y) => this with { Offset = Offset + new Vector2(x, -y) };

    /// <summary>The same, but with the part's middle where its edge would be.</summary>
    public Place Centred() => On(new Vector2(0.5f));

    /// <summary>The same, but with another point of the part there, as a share of its size from the lower left.</summary>
    internal Place On(Vector2 pivot) => this with { Pivot = pivot };

    internal void Apply(RectTransform rect, Vector2 ownSize)
    {
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (From, To, Pivot);
        (rect.SizeDelta, rect.AnchoredPosition) = (Size ?? ownSize, Offset);
    }

    static Place Edge(float x, float y, float right, float up) => new()
    {
        From = new Vector2(x, y),
        To = new Vector2(x, y),
        Pivot = new Vector2(x, y),
        Offset = new Vector2(right, up),
    };
}
