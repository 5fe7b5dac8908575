/*
 * Builds outlines as new paths that the caller owns. Most shapes describe their contour to Build,
 * which lends them a builder and detaches the finished path. Compound shapes are unions of simpler
 * ones: Puffs joins discs, Tapered joins two discs with a four-sided bar, and Limb joins tapered
 * bars. Angles are in radians and go through OnCircle.
 */
using System;
using System.Linq;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Outlines to cut from paper. x runs to the right, y down.</summary>
public static class Shapes
{
    /// <summary>
    /// The parser gives null for text it can't read; the exception names that text here, before a
    /// null path reaches a caller.
    /// </summary>
    public static SKPath Svg(string data) =>
        SKPath.ParseSvgPathData(data) ?? throw new FormatException($"Not a path: {data}");

    public static SKPath Rounded(float x, float y, float width, float height, float radius) =>
        Build(b => b.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius));

    public static SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Build(b => b.AddOval(new(x - radiusX, y - radiusY, x + radiusX, y + radiusY)));

    public static SKPath Disc(float x, float y, float radius) => Oval(x, y, radius, radius);

    /// <summary>Corners as x, y, x, y …</summary>
    public static SKPath Polygon(params float[] corners) =>
        Polygon(corners.Chunk(2).Select(p => new SKPoint(p[0], p[1])).ToArray());

    public static SKPath Polygon(SKPoint[] corners) => Build(b => b.AddPoly(corners, true));

    /// <summary>A closed smooth line through "x,y" points; "x,y!" makes a corner.</summary>
    public static SKPath Blob(string points, float roundness = 0.2f)
    {
        var items = points.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The marks are read from the raw items, because ParsePoint drops them.
        var isCorner = items.Select(i => i.EndsWith('!')).ToArray();
        var at = items.Select(ParsePoint).ToArray();
        int count = at.Length;

        return Build(b =>
        {
            b.MoveTo(at[0]);
            for (int i = 0; i < count; i++)
            {
                // The indices wrap round, so the last curve ends at the first point; adding count
                // keeps i - 1 from going negative. Each handle follows the line between a point's
                // two neighbours. For "0,0 10,0 10,10 0,10" with roundness 0.2, the first curve
                // has handles (2,-2) and (8,-2), so the edge bulges outwards.
                SKPoint before = at[(i + count - 1) % count], from = at[i], to = at[(i + 1) % count], after = at[(i + 2) % count];
                b.CubicTo(
                    isCorner[i] ? Along(from, to, 0.3f) : from + Times(to - before, roundness),
                    isCorner[(i + 1) % count] ? Along(to, from, 0.3f) : to - Times(after - from, roundness),
                    to);
            }
            b.Close();
        });
    }

    /// <summary>What discs cover together, each given as "x,y,radius".</summary>
    public static SKPath Puffs(string discs) => discs.Split(' ')
        .Select(disc => disc.Split(',').Select(number => float.Parse(number)).ToArray())
        .Select(disc => Disc(disc[0], disc[1], disc[2]))
        .Aggregate(PathExtensions.With);

    /// <summary>A bar with round ends and a radius of its own at each.</summary>
    public static SKPath Tapered(SKPoint a, float radiusA, SKPoint b, float radiusB)
    {
        var way = b - a;
        // Ends that almost coincide have no usable direction, and the division by the length below
        // could give NaN. The first disc stands for both.
        if (way.Length < 0.01f)
            return Disc(a.X, a.Y, radiusA);

        float angle = MathF.Atan2(way.Y, way.X);
        // The angle between the bar's direction and the points where a straight side touches both
        // discs. Radii 5 and 2 at distance 6 give acos(0.5), 60 degrees; equal radii give 90. When
        // one disc holds the other the share passes 1 or -1, and the clamp keeps Acos from giving
        // NaN.
        float spread = MathF.Acos(Math.Clamp((radiusA - radiusB) / way.Length, -1, 1));
        SKPoint[] sides =
        [
            OnCircle(a, radiusA, angle + spread), OnCircle(b, radiusB, angle + spread),
            OnCircle(b, radiusB, angle - spread), OnCircle(a, radiusA, angle - spread),
        ];
        return Polygon(sides).With(Disc(a.X, a.Y, radiusA)).With(Disc(b.X, b.Y, radiusB));
    }

    /// <summary>Tapered bars joined at their ends: x, y, radius, x, y, radius …</summary>
    public static SKPath Limb(params float[] joints)
    {
        var limb = new SKPath();
        // Steps by one joint, so that neighbouring bars share a disc: nine numbers make two bars.
        // Fewer than six give an empty path, and an incomplete last joint is left out.
        for (int i = 0; i + 5 < joints.Length; i += 3)
        {
            using var bar = Tapered(new(joints[i], joints[i + 1]), joints[i + 2], new(joints[i + 3], joints[i + 4]), joints[i + 5]);
            limb = limb.With(bar);
        }
        return limb;
    }

    /// <param name="depth">Radius of the inner corners as a share of the outer ones.</param>
    public static SKPath Star(float x, float y, float radius, float depth = 0.52f, int tips = 5)
    {
        var corners = new SKPoint[tips * 2];
        // Even corners are tips, odd ones lie between them. The first points straight up, and five
        // tips put a corner at every 36 degrees.
        for (int i = 0; i < corners.Length; i++)
            corners[i] = OnCircle(new(x, y), i % 2 == 0 ? radius : radius * depth, -MathF.PI / 2 + i * MathF.PI / tips);
        return Polygon(corners);
    }

    /// <summary>A strip whose lower edge was cut with pinking shears.</summary>
    public static SKPath Pinked(float x, float y, float width, float height, int teeth, float tooth = 8) => Build(b =>
    {
        b.MoveTo(x, y);
        b.LineTo(x + width, y);
        b.LineTo(x + width, y + height - tooth);
        // Teeth are cut from right to left. Width 100 with 5 teeth gives steps of 20: the first
        // tip lies at x + 90, the last notch at x, where Close adds the left edge.
        float step = width / teeth;
        for (int i = 0; i < teeth; i++)
        {
            b.LineTo(x + width - step * (i + 0.5f), y + height);
            b.LineTo(x + width - step * (i + 1), y + height - tooth);
        }
        b.Close();
    });

    /// <summary>A piece of sticky tape round the origin, torn off at both ends.</summary>
    public static SKPath Tape(float width, float height, float tooth = 5) => Build(b =>
    {
        float x = width / 2, y = height / 2;
        // A whole number of teeth near 8 units high: height 20 gives 2.5, rounded to the even 2,
        // and steps of 10. The height must be above 4, or no teeth are left.
        int teeth = (int)MathF.Round(height / 8);
        float step = height / teeth;
        b.MoveTo(-x, -y);
        b.LineTo(x, -y);
        for (int i = 0; i < teeth; i++)
        {
            b.LineTo(x - tooth, -y + step * (i + 0.5f));
            b.LineTo(x, -y + step * (i + 1));
        }
        b.LineTo(-x, y);
        // Counts down because the outline now climbs the left edge.
        for (int i = teeth; i > 0; i--)
        {
            b.LineTo(-x + tooth, -y + step * (i - 0.5f));
            b.LineTo(-x, -y + step * (i - 1));
        }
        b.Close();
    });

    /// <summary>An open line that swings round a height.</summary>
    public static SKPath Wave(float from, float to, float y, float height, float length, float phase = 0) => Build(b =>
    {
        b.MoveTo(from, y);
        // Points lie 4 apart and stop before the end: from 0 to 10 they are at 0, 4 and 8. One
        // full swing takes the given length.
        for (float x = from; x < to; x += 4)
            b.LineTo(x, y + MathF.Sin(x / length * MathF.Tau + phase) * height);
    });

    public static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }

    /// <summary>
    /// Angle 0 points right, and growing angles turn clockwise on the screen because y runs down.
    /// </summary>
    public static SKPoint OnCircle(SKPoint center, float radius, float angle) =>
        new(center.X + radius * MathF.Cos(angle), center.Y + radius * MathF.Sin(angle));

    static SKPoint ParsePoint(string item)
    {
        var parts = item.TrimEnd('!').Split(',');
        return new(float.Parse(parts[0]), float.Parse(parts[1]));
    }

    static SKPoint Along(SKPoint from, SKPoint to, float share) => from + Times(to - from, share);

    static SKPoint Times(SKPoint point, float factor) => new(point.X * factor, point.Y * factor);
}
