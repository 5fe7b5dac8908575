using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Cuts a province's sheets out of its drawing. The mesh is flat; its normals tell how far each corner rises towards the viewer. Cards follow
/// in a sub-mesh of their own.
/// </summary>
sealed class ReliefMesh
{
    /// <summary>From one corner of an outline to the next, in the drawing.</summary>
    const float Step = 9;

    /// <summary>Of an outline's soft rim.</summary>
    const float Rim = 1.2f;

    /// <summary>Units of the drawing by which a sheet rises in one of the relief's.</summary>
    const float Rise = 70;

    /// <summary>The camera looks at the map at this slant, and cards face it.</summary>
    static readonly Vector3 Up = new(0, 0.866f, -0.5f);

    readonly List<Vector3> vertices = [];
    readonly List<Vector3> normals = [];
    readonly List<Vector2> uv = [];
    readonly List<Color32> colours = [];
    readonly List<int> sheets = [];
    readonly List<int> cards = [];

    /// <param name="sprites">Of the cards; all lie on one texture.</param>
    public static Mesh Build(ReliefPlan plan, Func<string, Sprite> sprites)
    {
        var relief = new ReliefMesh();
        foreach (var sheet in plan.Sheets)
            relief.Add(sheet);
        foreach (var card in plan.Cards)
            relief.Add(card, sprites(card.Picture));
        var mesh = new Mesh($"relief {plan.Province}")
        {
            Vertices = [.. relief.vertices], Normals = [.. relief.normals], Uv = [.. relief.uv], Colours = [.. relief.colours],
            Indices = [[.. relief.sheets], [.. relief.cards]],
        };
        mesh.Apply();
        return mesh;
    }

    void Add(ReliefSheet sheet)
    {
        var outline = Outline(sheet.Shape);
        var edge = Shade(sheet.Tone);
        var count = outline.Length;
        var first = vertices.Count;
        foreach (var (place, outwards) in outline)
        {
            Put(place, place - outwards * 6, sheet.Top - sheet.Thickness, edge);
            Put(place, place - outwards * 6, sheet.Top, edge);
            Put(place, place, sheet.Top, Color32.White);
            Put(place + outwards * Rim, place, sheet.Top, new Color32(255, 255, 255, 0));
        }

        for (var i = 0; i < count; i++)
            Strip(i, 0);
        foreach (var corner in Triangulate([.. outline.Select(static point => point.Place)]))
            sheets.Add(first + corner * 4 + 2);
        for (var i = 0; i < count; i++)
            Strip(i, 2);

        void Strip(int i, int row)
        {
            var (a, b) = (first + i * 4 + row, first + (i + 1) % count * 4 + row);
            sheets.AddRange([a, a + 1, b + 1, a, b + 1, b]);
        }
    }

    void Add(ReliefCard card, Sprite sprite)
    {
        var (foot, first) = (new Vector3(ReliefPlan.ToMap(card.X, card.Y), 0), vertices.Count);
        var (area, picture) = (sprite.Area, sprite.Uv);
        foreach (var (x, y) in new[] { (0, 0), (0, 1), (1, 1), (1, 0) })
        {
            var corner = (area.Min + new Vector2(x, y) * area.Size) * card.Scale;
            vertices.Add(foot + corner.X * Vector3.UnitX + corner.Y * Up);
            normals.Add(new Vector3(0, 0, -card.Ground / Rise));
            uv.Add(picture.Min + new Vector2(x, y) * picture.Size);
            colours.Add(Color32.White);
        }

        cards.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
    }

    /// <param name="source">Where the drawing has the corner's colour.</param>
    void Put(Vector2 place, Vector2 source, float height, Color32 colour)
    {
        vertices.Add(new Vector3(ReliefPlan.ToMap(place.X, place.Y), 0));
        normals.Add(new Vector3(0, 0, -height / Rise));
        uv.Add(new Vector2(source.X / ReliefPlan.Width, 1 - source.Y / ReliefPlan.Height));
        colours.Add(colour);
    }

    /// <summary>What makes the edge's colour out of the face's.</summary>
    static Color32 Shade(Tone tone)
    {
        return new Color32(Share(tone.Shade.Red, tone.Base.Red), Share(tone.Shade.Green, tone.Base.Green), Share(tone.Shade.Blue, tone.Base.Blue), 255);

        static byte Share(byte shade, byte face) => (byte)Math.Min(255, 255 * shade / Math.Max((int)face, 1));
    }

    /// <summary>Corners along a shape, and which way is out.</summary>
    static (Vector2 Place, Vector2 Outwards)[] Outline(SKPath shape)
    {
        using var measure = new SKPathMeasure(shape, true);
        var count = Math.Max(4, (int)(measure.Length / Step));
        var points = new Vector2[count];
        for (var i = 0; i < count; i++)
            points[i] = measure.GetPosition(measure.Length * i / count) is var point ? new Vector2(point.X, point.Y) : default;
        if (Area(points) < 0)
            Array.Reverse(points);
        return [.. points.Select((place, i) =>
        {
            var way = Vector2.Normalize(points[(i + 1) % count] - points[(i + count - 1) % count]);
            return (place, new Vector2(way.Y, -way.X));
        })];
    }

    static float Area(Vector2[] points) => points.Select((point, i) => Cross(point, points[(i + 1) % points.Length])).Sum();

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Cuts off one ear after another.</summary>
    static IEnumerable<int> Triangulate(Vector2[] points)
    {
        List<int> rest = [.. Enumerable.Range(0, points.Length)];
        while (rest.Count > 2)
        {
            var ear = Math.Max(0, Enumerable.Range(0, rest.Count).FirstOrDefault(IsEar, -1));
            foreach (var corner in Around(ear))
                yield return corner;
            rest.RemoveAt(ear);
        }

        int[] Around(int at) => [rest[(at + rest.Count - 1) % rest.Count], rest[at], rest[(at + 1) % rest.Count]];

        bool IsEar(int at)
        {
            var corners = Around(at);
            var (a, b, c) = (points[corners[0]], points[corners[1]], points[corners[2]]);
            return Cross(b - a, c - b) > 0 && !rest.Exists(other =>
                !corners.Contains(other) && Cross(b - a, points[other] - a) >= 0 && Cross(c - b, points[other] - b) >= 0 && Cross(a - c, points[other] - c) >= 0);
        }
    }
}
