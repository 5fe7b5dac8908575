using System;
using Engine;

namespace Dravik;

public record struct RectInt(int X, int Y, int Width, int Height)
{
    public RectInt(Rect rect, CastType type) : this(0, 0, 0, 0) => Set(rect, type);

    public enum CastType
    {
        Floor,
        Ceil,

        /// <summary>A half goes to the even number.</summary>
        Round,
    }

    public readonly int XMin => X;

    public readonly int YMin => Y;

    public readonly int XMax => X + Width;

    public readonly int YMax => Y + Height;

    /// <summary>Halves are cut off towards the lower left corner's side.</summary>
    public readonly IntVector2 Center => new(X + Width / 2, Y + Height / 2);

    /// <summary>Converts each of the four numbers by itself.</summary>
    public void Set(Rect rect, CastType type) =>
        (X, Y, Width, Height) = (Cast(rect.X, type), Cast(rect.Y, type), Cast(rect.Width, type), Cast(rect.Height, type));

    public readonly Rect GetRect() => new(X, Y, Width, Height);

    static int Cast(float value, CastType type) => (int)(type switch
    {
        CastType.Floor => MathF.Floor(value),
        CastType.Ceil => MathF.Ceiling(value),
        CastType.Round => MathF.Round(value),
        _ => value,
    });
}
