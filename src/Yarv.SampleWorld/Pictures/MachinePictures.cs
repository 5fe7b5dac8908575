/*
 * Lists the pictures of a scene with capsule machines: the machines asleep and awake, their signs
 * and gauges, the wall and shelf, and the pieces of a road with lamps. All builds the whole list
 * at each call, but the painting waits in callbacks. The machines share DrawMachine, over which
 * DrawDressed hangs flags. Road and lamps both get their spots from Lamps, so a lamp picture made
 * from the same path as a road picture fits onto it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Capsule machines, and the road of paper on which they stand. A machine's foot is its anchor, the road's middle that of a piece.</summary>
static class MachinePictures
{
    /// <summary>
    /// The ink around the road is 6 units wider, so it reaches 20 from the middle line, and the
    /// shadow reaches 24 downwards. The bounds of the road pieces, 23 above and 26 below, depend on
    /// this.
    /// </summary>
    const float RoadWidth = 34;

    static readonly SKColor Night = Rgb(0x3F356F);
    static readonly SKColor Dotted = Rgb(0x8D83C9);

    /// <summary>
    /// Body, glass and lid use the same paths as DrawMachine, without the light on top. Change them
    /// in both places, or the dashed place no longer matches the machine that stands there.
    /// </summary>
    static readonly SKPath Outline = Svg("M-42,-76 H42 L44,-6 Q44,0 38,0 H-38 Q-44,0 -44,-6 Z")
        .With(Svg("M-35,-148 H35 L39,-72 H-39 Z")).With(Svg("M-34,-146 Q-32,-161 -18,-161 H18 Q32,-161 34,-146 Z"));

    /// <summary>From the last place of a row down to the first of the next, which lies right of the middle.</summary>
    static readonly SKPath Bend = Svg("M-23,-112 C-64,-112 -65,-50 -54,0 C-42,52 -66,112 20,112 H62");

    /// <summary>
    /// The bounds are given by hand and have to hold all that is painted. Awake machines need -200
    /// at the top because the upper ray of the light ends at y = -193, before the stroke's own
    /// width.
    /// </summary>
    public static IEnumerable<Picture> All() =>
    [
        new("machine/asleep", new(-50, -186, 66, 10), c => DrawMachine(c, isAwake: false)),
        new("machine/awake", new(-50, -200, 50, 10), c => DrawMachine(c, isAwake: true)),
        new("machine/asleep_festival", new(-50, -186, 66, 10), c => DrawDressed(c, isAwake: false)),
        new("machine/awake_festival", new(-50, -200, 50, 10), c => DrawDressed(c, isAwake: true)),
        new("machine/place", new(-50, -170, 50, 8), DrawPlace),
        new("machine/rays", new(-64, -64, 64, 64), c =>
        {
            for (var i = 0; i < 10; i++)
                c.Fill(Polygon(-8, -24, 8, -24, 4, -60, -4, -60).Turned(i * 36), Yuzu.Light.Fade(0.75f));
        }),
        new("machine/snore", new(-16, -20, 16, 20), c =>
        {
            // Each letter is drawn twice, a wide ink line and then a narrower white one, which
            // leaves an ink edge of 2 units. The small letter follows the large one so that its
            // edge stays whole.
            c.Line("M-11,1 H-1 L-11,14 H-1", Ink, 7);
            c.Line("M-11,1 H-1 L-11,14 H-1", White, 3);
            c.Line("M4,-17 H12 L4,-7 H12", Ink, 6);
            c.Line("M4,-17 H12 L4,-7 H12", White, 2.4f);
        }),
        new("machine/hatch", new(-30, -30, 30, 30), c => c.Fill(Svg("M0,-27 A27,27 0 0 0 0,27 Z"), White)),
        new("machine/max", new(-40, -20, 40, 22), DrawMax),
        new("machine/s", new(-18, -22, 18, 22), c =>
        {
            const string letter = "M9,-9 Q6,-14 0,-14 Q-8,-14 -8,-7 Q-8,-2 0,0 Q9,2 9,7 Q9,14 0,14 Q-7,14 -10,8";
            c.Line(letter, Ink, 12);
            c.Line(letter, Yuzu, 6);
        }),
        new("machine/number", new(-20, -2, 20, 28), c => c.Outlined(Rounded(-17, 1, 34, 24, 7), Board, 2.2f)),
        new("machine/gauge", new(-38, -10, 38, 10), c => c.Outlined(Rounded(-34, -6.5f, 68, 13, 6.5f), Trough, 2.2f)),
        new("machine/fill", new(-34, -6.5f, 34, 6.5f), c =>
        {
            // Three layers from dark to light, each lower in height, make the bar look round. The
            // shape is the inside of machine/gauge, 68 by 13, so the two have to change together.
            c.Fill(Rounded(-34, -6.5f, 68, 13, 6.5f), Leaf.Shade);
            c.Fill(Rounded(-34, -6.5f, 68, 9, 4.5f), Leaf);
            c.Fill(Rounded(-30, -4.5f, 60, 3, 1.5f), Leaf.Light);
        }),
        .. new[] { ("red", Coral), ("blue", Sky), ("star", Gold), ("festival", Violet) }.Select(static kind => Picture.Sized($"machine/ball_{kind.Item1}", 64, 64, c =>
        {
            // Scaled to a quarter, so the 64 units of this picture hold 256 of the ball's own.
            c.Scale(0.25f);
            TheatrePictures.DrawBall(c, kind.Item2);
        })),
        new("machine/wall", new(0, 0, 576, 1024), DrawWall) { Scale = 1, Anchor = new(288, 512) },
        new("machine/shelf", new(0, -34, 576, 50), DrawShelf) { Scale = 1.5f, Anchor = new(288, 0) },
        new("machine/road", new(-78, -23, 78, 26), c => DrawRoad(c, Svg("M-78,0 H78"))),
        new("machine/road_bend", new(-84, -135, 84, 138), c => DrawRoad(c, Bend)),
        new("machine/road_end", new(-71, -23, 71, 26), c => DrawRoad(c, Svg("M-50,0 H71"))),
        new("machine/lamps", new(-71, -9, 71, 9), c => DrawLamps(c, Svg("M-62,0 H40"))),
        new("machine/lamps_bend", new(-84, -135, 84, 138), c => DrawLamps(c, Bend)),
        new("machine/foot", new(0, 0, 576, 150), c =>
        {
            // Ink fills the whole area and the board starts 3 units lower, which leaves a line
            // along the top.
            c.Fill(0, 0, 576, 150, Ink);
            c.Fill(0, 3, 576, 147, Board);
            c.Fill(0, 3, 576, 5, Board.Light);
        }) { Scale = 1 },
        .. new[] { ("s", Yuzu), ("a", Coral), ("b", Sky), ("c", Silver), ("event", Violet) }.Select(static kind =>
            Picture.Element($"machine/count_{kind.Item1}", 54, 68, default, c =>
            {
                var card = Rounded(0, 0, 54, 68, 12);
                c.Outlined(card, Paper, 2.5f);
                // Clipped to the card, so the coloured head gets its round corners at the top and
                // a straight edge at y = 30.
                c.Within(card, d => d.Fill(0, 0, 54, 30, kind.Item2));
            })),
    ];

    static void DrawMachine(SKCanvas canvas, bool isAwake)
    {
        canvas.Dot(0, 0, 44, 7, Ink.Base.Fade(0.35f));
        if (isAwake)
            foreach (var angle in new[] { -150f, -90, -30 })
            {
                // A ray runs from 14 to 25 units around the centre of the light. Negative angles
                // point up, so the three fan out to the left, straight up and to the right.
                var (from, to) = (OnCircle(new(0, -168), 14, angle * MathF.PI / 180), OnCircle(new(0, -168), 25, angle * MathF.PI / 180));
                canvas.Line(from.X, from.Y, to.X, to.Y, Yuzu.Light, 4.4f);
            }

        // Added from top to bottom, each piece covering the edge of the one before: the lid hides
        // the foot of the light, the glass starts 2 units inside the lid, and the body covers the
        // lower 4 units of the glass.
        new Cutout()
            .Add("M-9,-158 V-168 A9,9 0 0 1 9,-168 V-158 Z", isAwake ? new(0xFFE58F, 0xFFC93C) : new(0x8F8799, 0x6B6480))
            .Add("M-34,-146 Q-32,-161 -18,-161 H18 Q32,-161 34,-146 Z", Coral, shade: 4)
            .Add("M-35,-148 H35 L39,-72 H-39 Z", isAwake ? new(0xFFF7D6, 0xFFE58F) : new(0xDDF4FB, 0x9FCFE2), c => c.Line("M-26,-138 Q-29,-110 -28,-94", White, 5), 5)
            .Add("M-42,-76 H42 L44,-6 Q44,0 38,0 H-38 Q-44,0 -44,-6 Z", Coral, c => DrawFace(c, isAwake), 6)
            .Draw(canvas, style: new CutoutStyle { Line = 3, InnerLine = 1.7f });
    }

    /// <summary>With flags for the school festival.</summary>
    static void DrawDressed(SKCanvas canvas, bool isAwake)
    {
        DrawMachine(canvas, isAwake);
        foreach (var (i, tone) in new[] { Yuzu, Sky, Leaf, Violet, Yuzu }.Index())
        {
            // Centres run from -28 to 28 in steps of 14, which is also a flag's width, so the five
            // flags touch.
            var x = (i - 2) * 14;
            canvas.Outlined(Polygon(x - 7, -147, x + 7, -147, x, -132), tone, 2);
        }
    }

    static void DrawFace(SKCanvas canvas, bool isAwake)
    {
        canvas.Fill(-50, -80, 100, 8, Coral.Light);
        foreach (var eye in new[] { -17, 17 })
        {
            // The control point lies above the ends when awake and below them when asleep, so the
            // eyes arch up or hang down.
            canvas.Line(isAwake ? $"M{eye - 7},-50 Q{eye},-62 {eye + 7},-50" : $"M{eye - 7},-55 Q{eye},-48 {eye + 7},-55", Ink, 4.4f);
            // The factor moves the cheeks outwards from the eyes, to 17 * 1.76, or about 30 on
            // either side.
            canvas.Dot(eye * 1.76f, -43, 5.4f, 3.4f, White.Fade(0.45f));
        }

        canvas.Fill(isAwake ? Svg("M-13,-45 H13 Q12,-28 0,-28 Q-12,-28 -13,-45 Z") : Rounded(-8, -43, 16, 8, 4), Rgb(0x5C2338));
    }

    /// <summary>Dots along which a machine will be cut out of the wall, and a stand for the capsule.</summary>
    static void DrawPlace(SKCanvas canvas)
    {
        canvas.Fill(Outline, White.Fade(0.05f));
        canvas.Dashes(Outline, Dotted, 3, 9, 8);
        new PaperPiece(Svg("M-32,0 L-26,-17 H26 L32,0 Z"), Card, ShadeWidth: 5).Draw(canvas);
    }

    /// <summary>The letters are shapes.</summary>
    static void DrawMax(SKCanvas canvas)
    {
        canvas.Place(0, 0, 1, -4, c =>
        {
            // The same tape 3 units lower serves as the shadow, so it goes down first.
            c.Fill(Tape(70, 28).At(0, 3), Ink.Base.Fade(0.25f));
            c.Fill(Tape(70, 28), Yuzu.Shade);
            const string letters = "M-25,7 V-7 L-18,2 L-11,-7 V7 M-5,7 L1,-7 L7,7 M-3,3 H5 M13,-7 L24,7 M24,-7 L13,7";
            c.Line(letters, Ink, 8);
            c.Line(letters, White, 3.8f);
        });
    }

    static void DrawWall(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, 1024, Night);
        // Odd rows are shifted by half the column step: the first dot stands at x = 36 in even
        // rows and at 72 in odd ones. The last row is at y = 1008, still on the wall.
        for (var row = 0; row < 20; row++)
            for (var column = 0; column < 8; column++)
                canvas.Dot(36 + column * 72 + row % 2 * 36, 20 + row * 52, 4, Rgb(0x352C63));
    }

    static void DrawShelf(SKCanvas canvas)
    {
        canvas.Fill(0, 30, 576, 16, Ink.Base.Fade(0.28f));
        // Ink goes under both faces of the shelf, which together span -26 to 30, so 3 units of it
        // show above and below.
        canvas.Fill(0, -29, 576, 62, Ink);
        canvas.Fill(0, -26, 576, 44, Card);
        canvas.Fill(0, 18, 576, 12, Card.Shade);
        canvas.Line(Wave(-8, 584, 24, 4, 52), Rgb(0xCE9B6B), 2.6f);
    }

    /// <summary>
    /// Paints the road as strokes of falling width along one path, so each wider one remains
    /// visible as an edge on both sides. The shadow comes first, and the order must not change,
    /// since a wide stroke would bury the narrower ones.
    /// </summary>
    static void DrawRoad(SKCanvas canvas, SKPath way)
    {
        Strip(Ink.Base.Fade(0.3f), RoadWidth + 4, 5);
        Strip(Ink, RoadWidth + 6);
        Strip(Rgb(0xFFF3D8), RoadWidth);
        Strip(Rgb(0xE8D6B2), RoadWidth - 8);
        Strip(Rgb(0xFBF1DA), RoadWidth - 12);
        foreach (var lamp in Lamps(way))
            canvas.Dot(lamp.X, lamp.Y, 4.6f, Rgb(0xD6C199));

        // Pieces meet without a seam.
        void Strip(SKColor colour, float width, float lower = 0)
        {
            // Butt caps stop exactly where the path ends; round or square ones would run half the
            // stroke's width into the neighbouring piece.
            using var pen = new SKPaint { IsAntialias = true, Color = colour, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Butt };
            canvas.DrawPath(way.At(0, lower), pen);
        }
    }

    /// <summary>
    /// Paints the glow and the light itself over the dull spots that DrawRoad leaves. For the bend
    /// both get the same path, so they coincide.
    /// </summary>
    static void DrawLamps(SKCanvas canvas, SKPath way)
    {
        foreach (var lamp in Lamps(way))
        {
            canvas.Dot(lamp.X, lamp.Y, 6.8f, White.Fade(0.6f));
            canvas.Dot(lamp.X, lamp.Y, 5, White);
        }
    }

    /// <summary>
    /// Spots are measured along the path, not across the picture, so they keep their distance in
    /// curves: the first after 12 units, then every 25. A path of length 102 gives four, at 12, 37,
    /// 62 and 87. Only the first contour counts, so a way has to be one unbroken line.
    /// </summary>
    static IEnumerable<SKPoint> Lamps(SKPath way)
    {
        using var measure = new SKPathMeasure(way);
        for (var at = 12f; at < measure.Length; at += 25)
            yield return measure.GetPosition(at);
    }
}
