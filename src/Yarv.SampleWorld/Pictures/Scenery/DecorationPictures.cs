/*
 * Draws the small scenery of the fields from paper shapes, as a list of named pictures with a
 * paint method for each. Make sets the bounds around a foot at the origin; y grows downward, so
 * heights appear as negative numbers. The drawings stack calls of Piece from back to front, and a
 * later piece hides the ends and joints of earlier ones. Thin parts such as stems, rails and
 * strings are a wide dark stroke with a narrower light one on top. Nothing is remembered between
 * drawings, as the static fields hold only colours and a line width.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// What only decorates the fields, its foot at the origin; hung things begin above. It has a line in a dark tone of its place, never in
/// ink.
/// </summary>
static class DecorationPictures
{
    const float LineWidth = 2.6f;

    static readonly SKColor Brown = Rgb(0x8A5A4C), Slate = Rgb(0x4C5C92), Plum = Rgb(0x4A3358);
    static readonly Tone Tin = new(0xDCE6EE, 0x9BB0C2), Shaved = new(0xF6DDB4, 0xD9AE78);

    public static IEnumerable<Picture> All() =>
    [
        Make("bars", 150, 110, DrawBars),
        Make("tyre_red", 66, 40, c => DrawTyre(c, Coral)),
        Make("tyre_blue", 66, 40, c => DrawTyre(c, Palette.Sky)),
        Make("flowerpot", 60, 90, DrawFlowerpot),
        Make("dandelion", 64, 56, DrawDandelion),
        Make("reed_red", 60, 190, c => DrawReed(c, 112, -6, Coral)),
        Make("reed_yellow", 60, 160, c => DrawReed(c, 82, 7, Yuzu)),
        Make("tube", 120, 50, DrawTube),
        Make("stub", 64, 56, DrawStub),
        Make("shaving_red", 64, 36, c => DrawShaving(c, Coral)),
        Make("shaving_blue", 64, 36, c => DrawShaving(c, Palette.Sky)),
        Make("markers", 60, 64, DrawMarkers),
        Make("note", 76, 60, DrawNote),
        Make("compasses", 120, 370, DrawCompasses),
        Make("cartons", 96, 120, DrawCartons),
        Make("heap", 210, 176, DrawHeap),
        Make("carton", 90, 80, c => DrawCarton(c, 0, 0, 78, 70)),
        Make("parcel_pile", 300, 230, DrawParcelPile),
        Make("counter", 110, 270, DrawCounter),
        Make("post_lamp", 130, 76, DrawPostLamp),
        Make("queue", 132, 72, DrawQueue),
        Make("tag", 50, 420, c => DrawTag(c, -6, Rgb(0xF6E3BE))),
        Make("sandbag", 56, 420, DrawSandbag),
        Make("easel", 140, 134, DrawEasel),
        Make("star_tree", 130, 190, DrawStarTree),
        Make("wish_tree", 140, 230, DrawWishTree),
        Make("great_mast", 190, 380, DrawGreatMast),
        Make("film_stand", 200, 330, DrawFilmStand),
        new("deco/film_sheet", new(-68, -240, 68, 0), canvas => canvas.Fill(-68, -240, 136, 240, White)),
        new("deco/great_wheel", new(-224, -224, 224, 224), DrawGreatWheel),
    ];

    /// <summary>
    /// Centres the width on the origin and counts the height upward, with 6 more below the foot for
    /// shapes and lines that reach under 0. A tyre of 66 by 40 thus gets x from -33 to 33 and y
    /// from -40 to 6. A drawing that grows needs its numbers in the list raised too.
    /// </summary>
    static Picture Make(string name, float width, float height, Action<SKCanvas> paint) =>
        new($"deco/{name}", new(-width / 2, -height, width / 2, 6), paint) { Scale = 1.5f };

    /// <summary>
    /// Gives a shape the common line width and a line colour of its own. Details use the
    /// coordinates of the canvas, not of the shape. Some reach past the outline, as in DrawStub,
    /// where a band runs to x 33 on a body that ends at 27, so they count on PaperPiece to cut them
    /// off.
    /// </summary>
    static void Piece(SKCanvas canvas, SKPath shape, Tone tone, SKColor line, float shade = 3, Action<SKCanvas>? details = null) =>
        new PaperPiece(shape, tone, details, shade).Draw(canvas, LineWidth, line);

    /// <summary>
    /// Rails come first, so that the posts cover their ends. A post stands 4 above the rail that it
    /// holds: 66 for the rail at 62, and 92 for the one at 88.
    /// </summary>
    static void DrawBars(SKCanvas canvas)
    {
        foreach (var (from, to, height) in new[] { (-62f, 0f, 62f), (0f, 62f, 88f) })
        {
            canvas.Line(from, -height, to, -height, Brown, 10);
            // Half the width of the brown stroke, which leaves a rim of 2.5 on both sides.
            canvas.Line(from, -height, to, -height, Rgb(0xEDF3F6), 5);
        }

        foreach (var (x, height, tone) in new[] { (-62f, 66f, Coral), (0f, 92f, Yuzu), (62f, 92f, Teal) })
            Piece(canvas, Rounded(x - 5, -height, 10, height + 2, 4), tone, Brown);
    }

    /// <summary>Two poles and a bar, from which a sheet hangs, with flags above.</summary>
    static void DrawFilmStand(SKCanvas canvas)
    {
        foreach (var x in new[] { -82f, 82 })
        {
            Piece(canvas, Polygon(x - 16, 2, x, -22, x + 16, 2), Yuzu, Brown, 3);
            Piece(canvas, Rounded(x - 6, -302, 12, 304, 5), Cream, Brown, 4);
        }

        Piece(canvas, Rounded(-92, -296, 184, 12, 5), Cream, Brown, 4);
        // This backing is 146 by 250, which is 10 more each way than the picture deco/film_sheet,
        // so a centred sheet leaves a margin of 5 all round.
        Piece(canvas, Rounded(-73, -286, 146, 250, 4), Cream, Brown, 4);
        Tone[] tones = [Coral, Yuzu, Teal, Palette.Sky, Violet, Coral];
        // Flags are 24 wide and 26 apart, which leaves gaps of 2. The first begins at -78 and the
        // sixth ends at 76, within the string from -84 to 84; a seventh would pass its end.
        for (var i = 0; i < tones.Length; i++)
            Piece(canvas, Polygon(-78 + i * 26, -312, -54 + i * 26, -312, -66 + i * 26, -288), tones[i], Brown, 3);
        // Drawn after the flags, so that the string runs over their upper edges.
        canvas.Line("M-84,-312 H84", Brown, 3);
    }

    /// <summary>With a blank sheet: what is painted on it is still wet, and moves.</summary>
    static void DrawEasel(SKCanvas canvas)
    {
        foreach (var (top, foot) in new[] { (-20f, -44f), (20f, 44f) })
        {
            canvas.Line(top, -126, foot, 0, PlantLine, 10);
            // Shorter than the dark stroke by 2 at both ends, so that the line also closes the leg
            // at top and foot.
            canvas.Line(top, -124, foot, -2, Rgb(0xB57A45), 5);
        }

        Piece(canvas, Rounded(-62, -112, 124, 70, 3), Cream, Slate, 4);
        // The ledge begins at -44, 2 above the lower edge of the sheet at -42, and so hides that
        // edge.
        Piece(canvas, Rounded(-66, -44, 132, 9, 3), new(0xB57A45, 0x8A5A4C), PlantLine, 2);
    }

    /// <summary>A fir of three green cards, for the winter.</summary>
    static void DrawStarTree(SKCanvas canvas)
    {
        // The trunk ends at -10, behind the pot that begins at -20 and is drawn next.
        Piece(canvas, Rounded(-7, -34, 14, 24, 2), new(0xB57A45, 0x8A5A4C), PlantLine, 2);
        Piece(canvas, Polygon(-22, -20, 22, -20, 16, 2, -16, 2), Coral, PlantLine, 4);
        // From the lowest card to the highest, each over the tip of the one before. The first
        // reaches from -30 up to -92, and the second starts at -70, so 22 of the first are hidden.
        // The last tip is at -154, where the star sits.
        foreach (var (y, width, height) in new[] { (-30f, 54f, 62f), (-70, 43, 56), (-106, 31, 48) })
            Piece(canvas, Polygon(-width, y, 0, y - height, width, y), Leaf, PlantLine, 5);
        foreach (var (x, y, tone) in new[] { (-26f, -39f, Yuzu), (2, -44, Coral), (28, -38, Violet), (-15, -79, Palette.Sky), (16, -80, Yuzu), (0, -116, Coral) })
            Piece(canvas, Disc(x, y, 6), tone, PlantLine, 2);
        Piece(canvas, Star(0, -158, 17), Yuzu, PlantLine, 3);
    }

    /// <summary>Bamboo with wishes on strips of paper, for the seventh of July.</summary>
    static void DrawWishTree(SKCanvas canvas)
    {
        // The places of the leaves below are chosen along this curve by hand, up to its end at 26,
        // -206. If the stalk changes, they must move with it.
        var stalk = Svg("M-6,2 Q-2,-120 26,-206");
        canvas.Line(stalk, PlantLine, 12);
        canvas.Line(stalk, Leaf, 7);
        // The base of a leaf is its own origin, so the three of a group turn about one point on
        // the stalk. A turn of -70 gives leaves at -94, -70 and -46 degrees.
        foreach (var (x, y, turn) in new[] { (-4f, -70f, -70f), (-2, -104, 62), (4, -136, -66), (11, -164, 70), (19, -188, -50), (26, -206, 28) })
            foreach (var fan in new[] { -24f, 0, 24 })
                Piece(canvas, Svg("M0,0 Q7,-18 0,-40 Q-7,-18 0,0 Z").At(x, y, 1, turn + fan), Leaf, PlantLine, 2);
        foreach (var (x, y, tone) in new[] { (-36f, -62f, Coral), (34, -88, Yuzu), (-30, -124, Palette.Sky), (46, -148, Violet), (-12, -174, Yuzu) })
        {
            // The thread ends at y, where the strip begins, so both hang from the same pair of
            // numbers.
            canvas.Line(x, y - 14, x, y, PlantLine, 2);
            Piece(canvas, Rounded(x - 7, y, 14, 40, 2), tone, PlantLine, 3, c => c.Line(x, y + 9, x, y + 31, White.Fade(0.8f), 2.4f));
        }
    }

    static void DrawGreatMast(SKCanvas canvas)
    {
        // The whole figure is drawn dark before any of it is drawn light, so no dark line crosses
        // the joints. The bar meets the legs exactly: -120 is a third of the way from 2 to -364,
        // where 84 has shrunk to 56.
        foreach (var (width, color) in new[] { (15f, PlantLine), (9f, Cream.Base) })
            canvas.Line("M-84,2 L0,-364 L84,2 M-56,-120 H56", color, width);
    }

    /// <summary>A pinwheel as high as a house, with a rim on which seats go round.</summary>
    static void DrawGreatWheel(SKCanvas canvas)
    {
        const float rim = 208;
        Tone[] tones = [Coral, Yuzu, Teal, Violet];
        // Rim and spokes are finished in the dark colour before the light one starts, which lets
        // the light parts run into each other. Spokes are 4 narrower than the rim, so 10 and 4
        // against 14 and 8.
        foreach (var (width, color) in new[] { (14f, PlantLine), (8f, Cream.Base) })
        {
            canvas.Ring(0, 0, rim, color, width);
            for (var i = 0; i < 8; i++)
                canvas.Line(Svg($"M0,0 V{-rim}").Turned(i * 45), color, width - 4);
        }

        // Four sails of 90 degrees close the circle. With another number of tones the angle in
        // both calls of Turned must change too.
        for (var i = 0; i < tones.Length; i++)
        {
            var (sail, tone) = (Polygon(0, 0, 0, -168, 112, -112).Turned(i * 90), tones[i]);
            // Half of a stroke falls inside the shape and is covered by the fill, so the doubled
            // width leaves LineWidth to be seen.
            canvas.Line(sail, PlantLine, 2 * LineWidth);
            canvas.Fill(sail, tone.Base.Mix(White, 0.3f));
            // The third corner lies inside the sail, so this darker part covers only a strip along
            // one edge and looks folded over.
            canvas.Fill(Polygon(0, 0, 112, -112, 42, -74).Turned(i * 90), tone.Base);
        }

        Piece(canvas, Disc(0, 0, 20), Yuzu, PlantLine, 5);
    }

    /// <summary>
    /// Only the upper half of the ring is seen, as if the rest were in the ground. The clip ends at
    /// y 1, and since it also cuts the line, the tyre has no stroke along the ground. Restore is
    /// needed so that the clip does not outlive the method.
    /// </summary>
    static void DrawTyre(SKCanvas canvas, Tone tone)
    {
        canvas.Save();
        canvas.ClipRect(new(-40, -40, 40, 1));
        Piece(canvas, Disc(0, 0, 27).Without(Disc(0, 0, 12)), tone, Brown, 5);
        canvas.Restore();
    }

    /// <summary>A morning glory on its frame, as each pupil has one.</summary>
    static void DrawFlowerpot(SKCanvas canvas)
    {
        // The sticks lean together, from 12 beside the middle at the bottom to 9.6 at the top.
        foreach (var x in new[] { -12f, 0, 12 })
            canvas.Line(x, -18, x * 0.8f, -76, PlantLine, 3.2f);
        canvas.Line("M-14,-40 H14 M-13,-60 H13", PlantLine, 3);
        foreach (var (x, y) in new[] { (-9f, -32f), (10f, -46f), (-8f, -58f), (7f, -72f) })
            Piece(canvas, Svg("M0,7 C-12,2 -11,-9 -3,-7 L0,-4 L3,-7 C11,-9 12,2 0,7 Z").At(x, y), Leaf, PlantLine, 2);
        foreach (var (x, y, tone) in new[] { (9f, -30f, Violet), (-8f, -46f, Palette.Sky), (5f, -60f, Coral) })
        {
            Piece(canvas, Disc(x, y, 9), tone, PlantLine, 2);
            canvas.Fill(Star(x, y, 7, 0.35f), White);
        }

        // The pot comes last and hides the lower ends of the sticks, which stop at -18, below its
        // upper edge at -24.
        Piece(canvas, Polygon(-21, -24, 21, -24, 15, 2, -15, 2), Palette.Sky, PlantLine, 5, c =>
            c.Fill(-30, -24, 60, 7, Palette.Sky.Light));
    }

    /// <summary>
    /// The stems lean outward, as their tops lie at 1.2 times the x of their feet. Flower and stem
    /// use the same expression for that point and must keep doing so. The leaves come last and
    /// cover the feet.
    /// </summary>
    static void DrawDandelion(SKCanvas canvas)
    {
        foreach (var (x, height, radius) in new[] { (-9f, 24f, 8f), (7f, 34f, 9.5f) })
        {
            canvas.Line(x, 0, x * 1.2f, -height, PlantLine, 6.4f);
            canvas.Line(x, 0, x * 1.2f, -height, Leaf, 2.8f);
            Piece(canvas, Star(x * 1.2f, -height, radius, 0.72f, 11), Yuzu, PlantLine, 2.6f);
        }

        Piece(canvas, Svg("M0,2 L-22,-8 L-15,-1 L-26,2 L22,2 L14,-1 L20,-9 Z"), Leaf, PlantLine, 2);
    }

    /// <summary>Paint brushes grow like bulrushes.</summary>
    static void DrawReed(SKCanvas canvas, float height, float lean, Tone paint) => canvas.Place(0, 0, 1, lean, c =>
    {
        // The height is that of the handle alone; the metal and the hair are moved up by it and
        // add 66. A reed of 112 is thus 178 high before it leans, which fits its picture of 190.
        // The lean turns all parts together about the foot.
        Piece(c, Polygon(-2.6f, 4, -4.5f, -height, 4.5f, -height, 2.6f, 4), new(0xE7B06A, 0xB57A45), PlantLine, 2);
        Piece(c, Polygon(-5.5f, 2, -7, -22, 7, -22, 5.5f, 2).At(0, -height), Tin, PlantLine);
        Piece(c, Blob("-7,-22! 7,-22! 10,-40 1,-66! -10,-40").At(0, -height), paint, PlantLine, 5);
    });

    /// <summary>
    /// The middle of the tube is raised by 17, half its greatest thickness, so that it lies on the
    /// ground and not in it.
    /// </summary>
    static void DrawTube(SKCanvas canvas) => canvas.Place(0, -17, 1, -8, c =>
    {
        Piece(c, Svg("M-40,-13 L22,-17 L30,-9 L30,9 L22,17 L-40,13 Z"), new(0xF2F4F6, 0xB9C6D6), Slate, 5, d =>
        {
            d.Fill(-22, -20, 30, 40, Palette.Sky);
            d.Fill(-40, -20, 7, 40, Rgb(0xAEBCCB));
        });
        Piece(c, Rounded(30, -7, 13, 14, 3), Palette.Sky, Slate);
    });

    /// <summary>
    /// The shade is 0 because the two bands do that work: light up to x -12, plain to 11, dark
    /// beyond. With the oval over the upper edge, the flat body reads as a round or many-sided
    /// pencil.
    /// </summary>
    static void DrawStub(SKCanvas canvas)
    {
        Piece(canvas, Rounded(-27, -40, 54, 43, 3), Teal, PlantLine, 0, c =>
        {
            c.Fill(-27, -44, 15, 49, Teal.Base.Mix(White, 0.3f));
            c.Fill(11, -44, 22, 49, Teal.Shade);
        });
        Piece(canvas, Oval(0, -40, 27, 9), Shaved, PlantLine);
        canvas.Dot(0, -40, 7, 2.7f, Ink.Shade);
    }

    /// <summary>
    /// The fan of wood has a radius of 21 on a painted one of 26, which leaves a coloured rim of 5
    /// at the tips.
    /// </summary>
    static void DrawShaving(SKCanvas canvas, SKColor paint) => Piece(canvas, Fan(26), paint, PlantLine, 0, c =>
    {
        c.Fill(Fan(21), Shaved);
        // Five lines, 30 degrees apart, run to the tips between the two outer ones. Their angles
        // of i / 6 are those of the even points in Fan, so both counts must change together.
        for (var i = 1; i < 6; i++)
        {
            var end = OnCircle(default, 21, MathF.PI * (1 + i / 6f));
            c.Line(0, 0, end.X, end.Y, Shaved.Shade, 1.8f);
        }
    });

    /// <summary>What a sharpener leaves: a pleated fan.</summary>
    static SKPath Fan(float radius) => Build(b =>
    {
        b.MoveTo(0, 0);
        // Thirteen points over the half circle above the origin, from left to right. Even ones are
        // tips at the full radius and odd ones are notches at 0.88 of it, so a radius of 26 gives
        // notches at 22.88.
        for (var i = 0; i <= 12; i++)
            b.LineTo(OnCircle(default, i % 2 == 0 ? radius : radius * 0.88f, MathF.PI * (1 + i / 12f)));
        b.Close();
    });

    /// <summary>Sticky markers grow like grass.</summary>
    static void DrawMarkers(SKCanvas canvas)
    {
        // The second marker is drawn at 0.8, which also thins its line, from 2.6 to about 2.1.
        foreach (var (x, scale, turn, tone) in new[] { (-10f, 1f, -6f, Coral), (12f, 0.8f, 5f, Yuzu) })
            canvas.Place(x, 0, scale, turn, c => Piece(
                c, Polygon(-8, 2, -8, -52, 8, -52, 8, 2), tone, PlantLine, 4, d => d.Fill(-10, -14, 20, 20, White.Fade(0.55f))));
    }

    static void DrawNote(SKCanvas canvas) => Piece(
        canvas, Svg("M-26,2 L-28,-46 L20,-50 Q27,-20 34,-6 Q8,4 -26,2 Z"), new(0xFFE07A, 0xE0A93A), PlantLine, 6,
        c => c.Line("M-18,-34 L12,-35 M-18,-24 L12,-25 M-18,-14 L12,-15", Ink.Base.Fade(0.35f), LineWidth));

    /// <summary>They stand there like the tower of a bridge.</summary>
    static void DrawCompasses(SKCanvas canvas)
    {
        // The height of the hinge, from which the other parts are measured. The legs begin 30
        // below it, at -300, behind the block that spans -328 to -290 and is drawn later.
        const float top = -330;
        Piece(canvas, Polygon(-7, top + 30, 3, top + 30, -44, 4, -50, 4), Tin, Slate);
        Piece(canvas, Polygon(-3, top + 30, 7, top + 30, 50, -14, 42, -14), Tin, Slate, 4);
        // This leg stops at -14 and the pencil does the rest: 34 long at a scale of 0.9 from -30,
        // its tip comes down to about 0.
        Piece(canvas, Svg("M-6,0 L6,0 L4,26 L0,34 L-4,26 Z").At(47, -30, 0.9f, -10), Yuzu, Slate);
        Piece(canvas, Rounded(-33, top * 0.46f, 66, 10, 5), Coral, Slate);
        Piece(canvas, Rounded(-16, top + 2, 32, 38, 9), new(0x5E6E9C, 0x3F4A78), Slate, 5);
        Piece(canvas, Rounded(-5, top - 22, 10, 26, 4), Tin, Slate);
        canvas.Dot(0, top + 22, 6, Slate);
        canvas.Dot(0, top + 22, 3.4f, Yuzu);
    }

    /// <summary>
    /// A carton reaches 2 below its y, so one that stands on another needs a y 2 above the lower
    /// one's top: the lower is 64 high, hence -66.
    /// </summary>
    static void DrawCartons(SKCanvas canvas)
    {
        DrawCarton(canvas, 0, 0, 84, 64);
        DrawCarton(canvas, -8, -66, 60, 46);
    }

    /// <summary>
    /// From the bottom up, so that an upper carton covers what it overlaps. The left one is 66 high
    /// and the right one 58, but the next row stands at -60 on both and so hides a little of the
    /// left.
    /// </summary>
    static void DrawHeap(SKCanvas canvas)
    {
        DrawCarton(canvas, -54, 0, 92, 66);
        DrawCarton(canvas, 46, 0, 104, 58);
        DrawCarton(canvas, -14, -60, 88, 56);
        DrawCarton(canvas, 58, -60, 50, 40);
        DrawCarton(canvas, 2, -118, 60, 46);
    }

    /// <summary>
    /// The place is the middle of the lower edge. The tape is 16 wide and goes down 0.42 of the
    /// height, about 29 on a carton of 70, while the fold stays 11 below the top at every size.
    /// </summary>
    static void DrawCarton(SKCanvas canvas, float x, float y, float width, float height) =>
        Piece(canvas, Rounded(x - width / 2, y - height, width, height + 2, 3), new(0xD9A86C, 0xA8743F), Plum, 7, c =>
        {
            c.Fill(x - 8, y - height, 16, height * 0.42f, Rgb(0xEBC88F));
            c.Line(x - width / 2, y - height + 11, x + width / 2, y - height + 11, Rgb(0xA8743F), 2.4f);
        });

    static void DrawParcelPile(SKCanvas canvas)
    {
        foreach (var (x, y, width, height) in new[]
            { (-98f, 0f, 92f, 76f), (0, 0, 100, 66), (98, 0, 90, 82), (-66, -64, 106, 78), (42, -64, 110, 78), (-18, -140, 88, 70) })
            DrawCarton(canvas, x, y, width, height);
        // On the first carton of the row, which spans x from -144 to -52; it has to move along
        // with that one.
        Piece(canvas, Rounded(-106, -36, 36, 24, 3), Cream, Plum, 3, c => c.Line("M-99,-27 H-78 M-99,-20 H-86", Plum, 2.6f));
    }

    /// <summary>A desk below a pane of glass. The arrow on it shows the way over.</summary>
    static void DrawCounter(SKCanvas canvas)
    {
        // The glass goes first, as the frame covers its edges. The side posts end at -56, behind
        // the desk that begins at -66, and the board at the end hides that joint.
        canvas.Fill(Rounded(-29, -254, 58, 196, 4), Rgb(0xBFE3F5).Fade(0.45f));
        canvas.Line("M-16,-232 L12,-196 M-16,-208 L2,-184", White.Fade(0.8f), 6);
        Piece(canvas, Rounded(-35, -260, 70, 10, 4), Yuzu, Plum, 3);
        Piece(canvas, Rounded(-35, -256, 9, 200, 3), Yuzu, Plum, 2);
        Piece(canvas, Rounded(26, -256, 9, 200, 3), Yuzu, Plum, 2);
        Piece(canvas, Polygon(0, -172, 20, -146, 8, -146, 8, -112, -8, -112, -8, -146, -20, -146), Coral, Plum, 3);
        Piece(canvas, Rounded(-42, -66, 84, 68, 4), new(0xB57A45, 0x8A5A4C), Plum, 6, c => c.Fill(Rounded(-24, -42, 48, 26, 3), Rgb(0x8A5A4C)));
        Piece(canvas, Rounded(-50, -74, 100, 13, 5), Coral, Plum, 4);
    }

    static void DrawPostLamp(SKCanvas canvas)
    {
        // The glow is drawn before the shade and spans -25 to 1. The shade ends at -14, so only
        // the lower part shines out.
        canvas.Dot(0, -12, 22, 13, Rgb(0xFFF3C4));
        Piece(canvas, Svg("M-58,-14 Q-50,-54 -12,-60 V-70 H12 V-60 Q50,-54 58,-14 Z"), Teal, Plum, 7, c => c.Fill(-58, -25, 116, 5, White.Fade(0.7f)));
    }

    /// <summary>Two posts and a ribbon, where people stand in line.</summary>
    static void DrawQueue(SKCanvas canvas)
    {
        // The curve goes only half of the way to its control point at -22, so the ribbon sags to
        // -36. The posts come later and cover both ends.
        canvas.Line("M-54,-50 Q0,-22 54,-50", Plum, 15);
        canvas.Line("M-54,-50 Q0,-22 54,-50", Coral.Base, 9);
        foreach (var x in new[] { -54f, 54 })
        {
            Piece(canvas, Rounded(x - 4, -58, 8, 56, 3), Yuzu, Plum, 2);
            Piece(canvas, Disc(x, -60, 8), Yuzu, Plum, 2);
            Piece(canvas, Rounded(x - 12, -7, 24, 9, 4), Yuzu, Plum, 2);
        }
    }

    /// <summary>
    /// The paper turns about 0, -60, the point where the string ends, so the two stay joined at any
    /// turn.
    /// </summary>
    static void DrawTag(SKCanvas canvas, float turn, Tone paper)
    {
        DrawString(canvas, -60);
        canvas.Place(0, -60, 1, turn, c => Piece(c, Svg("M-11,0 L11,0 L18,10 V52 H-18 V10 Z"), paper, Plum, 5, d =>
        {
            d.Dot(0, 10, 4, Plum);
            d.Line("M-6,26 Q0,18 6,26 Q6,32 0,34 V38 M0,44 V45", Plum, 3.6f);
        }));
    }

    static void DrawSandbag(SKCanvas canvas)
    {
        // The string ends at -44, inside the neck of the bag that begins at -48 and is drawn over
        // it.
        DrawString(canvas, -44);
        Piece(
            canvas, Svg("M-7,-48 L7,-48 L5,-38 Q22,-28 20,-8 Q18,4 0,4 Q-18,4 -20,-8 Q-22,-28 -5,-38 Z"), new(0xC9A577, 0x94714C), Plum, 6,
            c => c.Line(-8, -38, 8, -38, Coral, 5));
    }

    /// <summary>
    /// Starts 10 above the pictures of 420 that use it, so its upper end lies outside their bounds
    /// and the string seems to come from further up.
    /// </summary>
    static void DrawString(SKCanvas canvas, float end)
    {
        canvas.Line(0, -430, 0, end, Plum, 6);
        canvas.Line(0, -430, 0, end, Rgb(0xE9DCC8), LineWidth);
    }
}
