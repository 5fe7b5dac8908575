using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Where the pieces of a figure lie on its sheet. Figures with the same plan can share one mesh and differ by the picture alone.
/// Places are pixels at <see cref="Scale"/>, from the upper left corner.
/// </summary>
sealed class SheetPlan(int width, int height)
{
    readonly Dictionary<string, (SKRect Drawing, SKRectI Place)> cells = [];

    /// <summary>Pixels in a unit of the drawing.</summary>
    public float Scale { get; init; } = 1.5f;

    /// <summary>How far outside a piece distances are known.</summary>
    public float Reach { get; init; } = FigureSheet.Reach;

    public int Width => width;

    public int Height => height;

    public IEnumerable<string> Names => cells.Keys;

    /// <summary>In units of the drawing.</summary>
    public Vector2 Size => new Vector2(width, height) / Scale;

    /// <summary>Just as large as one figure needs it.</summary>
    public static SheetPlan Of(IReadOnlyCollection<BodyPart> parts, float reach = FigureSheet.Reach)
    {
        const int width = 1024;
        var plan = new SheetPlan(width, 4096) { Reach = reach };
        foreach (var (name, area) in parts.Select(part => (part.Name, Area: FigureSheet.AreaOf(part, reach))).OrderByDescending(part => part.Area.Height))
            plan.Add(name, area);
        return plan.Cut();
    }

    /// <summary>Finds a free place for what lies there in the drawing.</summary>
    /// <param name="within">Only there; anywhere without one.</param>
    public void Add(string name, SKRect drawing, SKRectI? within = null)
    {
        var area = within ?? new SKRectI(0, 0, width, height);
        (area.Left, area.Top) = (area.Left + 1 & ~1, area.Top + 1 & ~1);
        var (wide, high) = (Pixels(drawing.Width), Pixels(drawing.Height));
        var taken = cells.Values.Select(cell => cell.Place).ToArray();
        var rows = taken.Select(place => place.Bottom).Append(area.Top)
            .Where(y => y >= area.Top && y + high <= area.Bottom).Distinct().Order();
        var columns = taken.Select(place => place.Right).Append(area.Left)
            .Where(x => x >= area.Left && x + wide <= area.Right).Distinct().Order().ToArray();
        foreach (var y in rows)
            foreach (var x in columns)
                if (SKRectI.Create(x, y, wide, high) is var place && !Array.Exists(taken, other => other.IntersectsWith(place)))
                {
                    cells.Add(name, (drawing, place));
                    return;
                }

        throw new InvalidOperationException($"There is no room on the sheet for {name}, {wide} × {high} pixels.");
    }

    /// <summary>The part of the drawing that a piece covers, with its line.</summary>
    public SKRect Area(string part) => cells[part].Drawing;

    public SKRectI Place(string part) => cells[part].Place;

    public Vector2 Uv(string part, SKPoint point)
    {
        var (drawing, place) = cells[part];
        return new((place.Left + (point.X - drawing.Left) * Scale) / width, 1 - (place.Top + (point.Y - drawing.Top) * Scale) / height);
    }

    /// <summary>Even, so that a reduced picture has no pixel that belongs to two pieces.</summary>
    int Pixels(float length) => (int)MathF.Ceiling(length * Scale) + 2 & ~1;

    SheetPlan Cut()
    {
        var cut = new SheetPlan(width, cells.Values.Max(cell => cell.Place.Bottom)) { Reach = Reach, Scale = Scale };
        foreach (var (name, cell) in cells)
            cut.cells.Add(name, cell);
        return cut;
    }
}
