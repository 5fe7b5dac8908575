using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Cuts triangle lists along straight lines.</summary>
static class TriangleCut
{
    static readonly List<CanvasVertex> Kept = [];
    static readonly List<CanvasVertex> Whole = [];

    /// <summary>Keeps what lies on the side of a line that the direction points to.</summary>
    public static void Keep(List<CanvasVertex> mesh, Vector2 direction, Vector2 point)
    {
        Kept.Clear();
        Span<CanvasVertex> corners = stackalloc CanvasVertex[4];
        for (var i = 0; i + 2 < mesh.Count; i += 3)
        {
            var count = 0;
            for (var n = 0; n < 3; n++)
            {
                var (a, b) = (mesh[i + n], mesh[i + (n + 1) % 3]);
                var (sideA, sideB) = (Side(a, direction, point), Side(b, direction, point));
                if (sideA >= 0)
                    corners[count++] = a;
                if (sideA > 0 && sideB < 0 || sideA < 0 && sideB > 0)
                    corners[count++] = Between(a, b, sideA / (sideA - sideB));
            }

            for (var n = 2; n < count; n++)
            {
                Kept.Add(corners[0]);
                Kept.Add(corners[n - 1]);
                Kept.Add(corners[n]);
            }
        }

        mesh.Clear();
        mesh.AddRange(Kept);
    }

    /// <summary>Keeps a share of the full turn around the centre, from the top, clockwise for 1 and the other way round for −1.</summary>
    public static void KeepSector(List<CanvasVertex> mesh, Vector2 centre, float share, int side)
    {
        var (sin, cos) = MathF.SinCos(share * 2 * MathF.PI);
        var end = new Vector2(-cos * side, sin);
        if (share <= 0.5f)
        {
            Keep(mesh, new Vector2(side, 0), centre);
            Keep(mesh, end, centre);
            return;
        }

        // More than half: the first half whole, and of the second what lies before the end.
        Whole.Clear();
        Whole.AddRange(mesh);
        Keep(mesh, new Vector2(-side, 0), centre);
        Keep(mesh, end, centre);
        Keep(Whole, new Vector2(side, 0), centre);
        mesh.AddRange(Whole);
    }

    static float Side(in CanvasVertex corner, Vector2 direction, Vector2 point) =>
        Vector2.Dot(new Vector2(corner.Position.X, corner.Position.Y) - point, direction);

    static CanvasVertex Between(in CanvasVertex a, in CanvasVertex b, float share) =>
        new(Vector3.Lerp(a.Position, b.Position, share), Vector2.Lerp(a.Uv, b.Uv, share), (Color32)Color.Lerp(a.Colour, b.Colour, share));
}
