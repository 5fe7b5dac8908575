/*
 * Paints the party's theatre as one large stage picture, and beside it two clouds, two round
 * stages and a fitting room. DrawStage runs the layers from the sky at the back to the valance in
 * front, and each one covers parts of those before it. The layers share one coordinate system: the
 * wide ones run from about -220 to 796, whose middle is 288, so they reach past Whole on both
 * sides. The smaller pictures have an origin of their own, and their methods draw around it.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// The puppet stage of the party. Its members stand at (157, 776) on the boards, at (433, 711) on the books and at (280, 288) on the moon. It is
/// larger than the view, which also looks at each of them alone.
/// </summary>
static class PartyPictures
{
    /// <summary>What the camera can come to see.</summary>
    static readonly SKRect Whole = new(-110, -15, 630, 1250);

    /// <summary>Lines of the theatre's own wood and cloth.</summary>
    static readonly SKColor WoodLine = Rgb(0x4A3358);

    static readonly SKColor ClothLine = Rgb(0x14545C);
    static readonly SKColor MoonLine = Rgb(0xA8683A);

    /// <summary>Where the template has its place in the world.</summary>
    static readonly SKPoint Anchor = new(299.1f, 469.3f);

    /// <summary>
    /// Static initialisers run in the order of the text, so Whole and Anchor have to stay above
    /// this property. Placed below it, they would still be zero when the picture is made.
    /// </summary>
    public static Picture Stage { get; } = new("party/stage", Whole, DrawStage) { Anchor = Anchor, Scale = 1.5f };

    public static IEnumerable<Picture> All() =>
    [
        Stage,
        Backdrop.HangingCloud("party/cloud", 0.78f, Rgb(0xFFE3D6), Rgb(0xE9A6B6), 330),
        Backdrop.HangingCloud("party/cloud_small", 0.7f, Rgb(0xFFEDDC), Rgb(0xF3B9B0), 440),
        new("party/disc", new(-140, -34, 140, 60), c => DrawDisc(c, Rgb(0xFFE9B0), Coral)),
        new("party/fitting", new(-220, -20, 220, 460), DrawFitting),
        new("party/disc_fashion", new(-140, -34, 140, 60), c => DrawDisc(c, Rgb(0xFFE9F0), Violet)),
    ];

    static void DrawStage(SKCanvas canvas)
    {
        // Back to front: the boards have to come before the books that lie on them, and the
        // curtains before the valance that hides their upper ends.
        DrawSky(canvas);
        DrawMoon(canvas);
        DrawFar(canvas);
        DrawBoards(canvas);
        DrawBooks(canvas);
        DrawFront(canvas);
        canvas.BothSides(288, DrawCurtain);
        DrawValance(canvas);
    }

    static void DrawSky(SKCanvas canvas)
    {
        canvas.Sky(new(-220, 0, 796, 760), Rgb(0x4F4AA0), Rgb(0x8D6BC0), Rgb(0xF0949A), Rgb(0xFFCF94), Rgb(0xFFEFC9));
        // Carries the gradient's first colour on above y = 0, so that no seam shows at the top of
        // the view, which begins at -15.
        canvas.Fill(-220, -80, 1016, 80, Rgb(0x4F4AA0));
        // Eighteen rays, 20 degrees apart, make the full circle around the sun at (292, 604). Each
        // is about 6.6 degrees wide, so the gaps are twice as wide as the rays.
        for (var i = 0; i < 18; i++)
            canvas.Fill(Polygon(0, 0, 760, -44, 760, 44).At(292, 604, 1, i * 20 + 4), White.Fade(0.08f));
        canvas.Dot(292, 604, 150, Rgb(0xFFF3CF).Fade(0.55f));
        canvas.Dot(292, 604, 116, Rgb(0xFFF9E4));
        Backdrop.HangingStars(
            canvas, Rgb(0xFFF0C0), 0.4f, (70, 214, 9), (152, 98, 7), (448, 250, 8), (508, 140, 10), (404, 74, 7), (96, 330, 7), (520, 356, 7));
    }

    static void DrawMoon(SKCanvas canvas)
    {
        foreach (var (x, end) in new[] { (196f, 150f), (396f, 140f) })
            canvas.Line(x, -15, x, end, White.Fade(0.8f), 2.2f);
        var moon = Oval(292, 166, 116, 116).Without(Oval(306, 108, 108, 104));
        canvas.Fill(moon.At(0, 9), Ink.Base.Fade(0.16f));
        new PaperPiece(moon, new(0xFFE58F, 0xF0B04A), c =>
        {
            // The spots are given in the stage's coordinates, not from the middle of the moon, and
            // have to move along with it.
            foreach (var (x, y, radius) in new[] { (214f, 214f, 8f), (352f, 236f, 9f), (246f, 250f, 6f), (382f, 196f, 5f) })
                c.Dot(x, y, radius, Rgb(0xF7CB62));
        }, 9).Draw(canvas, 2.6f, MoonLine);
    }

    /// <summary>Card at the back of the stage.</summary>
    static void DrawFar(SKCanvas canvas)
    {
        Backdrop.Layer(canvas, Hills(640, 20, 78, 1.1f), Rgb(0xB9A2D6), 0.34f);
        Backdrop.School(canvas, 300, 648, 0.72f, new(Rgb(0xE9DBF0), Rgb(0xC3A9D8), Rgb(0x9A7FC4), Rgb(0xFFE08A), Rgb(0xFFF3C4), Yuzu));
        Backdrop.Layer(canvas, Hills(668, 13, 58, 3.2f), Rgb(0x8E86C9));
        var (tree, shade) = (Rgb(0x7B78BE), Rgb(0x6663A8));
        for (var i = -1; i < 9; i++)
        {
            // Adding 3 before the remainder keeps it from going negative at i = -1: (2 % 3) * 4 =
            // 8 puts that tree at (-50, 664). Odd trees are a fifth larger than even ones.
            var (x, y, scale) = (26 + i * 76, 672 - (i + 3) % 3 * 4, 1 + 0.2f * (i & 1));
            // Leaves out the trees at x = 254 and x = 330, which would stand in front of the
            // school at 300.
            if (i is 3 or 4)
                continue;
            if ((i & 1) == 0)
                Backdrop.RoundTree(canvas, x, y, scale, tree, shade);
            else
                Backdrop.PointedTree(canvas, x, y, scale, tree, shade);
        }
    }

    /// <summary>
    /// The outline of a range of hills, closed far below at 1100 so that it can be filled. Two sine
    /// waves of unequal length keep the crests from looking regular. Together they reach at most
    /// 1.35 times the height from y, so a height of 20 stays within 27 units of it.
    /// </summary>
    static SKPath Hills(float y, float height, float length, float phase) => Build(b =>
    {
        b.MoveTo(-220, 1100);
        for (float x = -220; x <= 796; x += 6)
            b.LineTo(x, y - (System.MathF.Sin(x / length + phase) + 0.35f * System.MathF.Sin(x / length * 2.3f + phase * 1.7f)) * height);
        b.LineTo(796, 1100);
        b.Close();
    });

    static void DrawBoards(SKCanvas canvas)
    {
        var floor = Polygon(-220, 694, 796, 694, 796, 862, -220, 862);
        canvas.Fill(floor, Rgb(0xE7B98A));
        canvas.Within(floor, c =>
        {
            // The range is wider than the floor needs, since the boards lean outwards and the clip
            // cuts off what is too much.
            for (var i = -9; i < 10; i++)
            {
                // Boards are 62 wide at the back and 88 at the front, both counted from 288, which
                // gives the floor its depth. The seam for i = 1 runs from (350, 694) to (376,
                // 862), while the one for i = 0 stands upright.
                float far = 288 + i * 62, near = 288 + i * 88;
                if (i % 2 == 0)
                    c.Fill(Polygon(far, 694, far + 62, 694, near + 88, 862, near, 862), Rgb(0xDDA976));
                c.Line(far, 694, near, 862, Rgb(0xBE8455), 2.2f);
            }

            // Comes after the boards, so that the shadow at the back lies over their seams too.
            c.Fill(-220, 694, 1016, 7, Rgb(0xA06A4C).Fade(0.55f));
        });
    }

    /// <summary>A pile of textbooks for the second member.</summary>
    static void DrawBooks(SKCanvas canvas)
    {
        // The shadow is centred at y = 791, the lower edge of the bottom book (764 + 27). The top
        // book begins at 712, right under the feet of the second member at 711, so a change in the
        // pile has to move that place as well.
        canvas.Dot(436, 791, 116, 10, Ink.Base.Fade(0.18f));
        Book(436, 764, 206, new(0x62B7C9, 0x3C8699), -0.6f);
        Book(428, 738, 190, new(0xF2A65A, 0xC0743A), 0.8f);
        Book(436, 712, 176, new(0xF07F86, 0xBC4F66), -0.5f);

        // Draws one book around its own middle, so that it turns about the centre of its upper
        // edge. Books are 27 high but only 26 apart, so each one laps over the one beneath it by a
        // unit.
        void Book(float x, float y, float width, Tone tone, float turn) => canvas.Place(x, y, 1, turn, c =>
            new PaperPiece(Rounded(-width / 2, 0, width, 27, 6), tone, q =>
            {
                // The two bands are equally far from the ends: at a width of 206 the left one
                // begins at -78.3 and the right one ends at 78.0.
                q.Fill(-width * 0.38f, 0, 8, 27, White.Fade(0.4f));
                q.Fill(width * 0.34f, 0, 8, 27, White.Fade(0.4f));
            }, 5).Draw(c, 2.6f, WoodLine));
    }

    /// <summary>The edge of the stage with its lamps.</summary>
    static void DrawFront(SKCanvas canvas)
    {
        canvas.Fill(-220, 860, 1016, 460, Rgb(0xA86B4C));
        canvas.Fill(-220, 860, 1016, 6, Rgb(0xF3D0A0));
        canvas.Fill(-220, 866, 1016, 3, WoodLine.Fade(0.5f));
        for (float x = -194; x < 790; x += 46)
            canvas.Fill(x, 869, 3, 460, Rgb(0x8E563F));
        for (var i = -3; i < 11; i++)
        {
            float x = 36 + i * 72;
            // The light widens upwards from 32 to 88 units. Lamps are 72 apart, so neighbouring
            // beams overlap by 16 at the top and leave no dark gap there.
            canvas.Fill(Polygon(x - 16, 862, x + 16, 862, x + 44, 742, x - 44, 742), Rgb(0xFFF3C4).Fade(0.09f));
            new PaperPiece(Svg("M-19,0 A19,19 0 0 1 19,0 Z").At(x, 874), new(0xFFE58F, 0xE8A13A), c =>
            {
                // The ribs end outside the lamp's radius of 19 and are cut off by its outline.
                foreach (var rib in new[] { -9f, 0, 9 })
                    c.Line(x, 874, x + rib * 1.6f, 852, Rgb(0xE8A13A), 2);
            }, 4).Draw(canvas, 2.4f, WoodLine);
        }
    }

    /// <summary>
    /// The left curtain, from the edge at -220 to 96. BothSides takes 288, the middle of the stage,
    /// to make the pair.
    /// </summary>
    static void DrawCurtain(SKCanvas canvas)
    {
        var cloth = Svg("M-220,-60 H96 Q92,150 62,270 Q40,372 22,430 Q36,470 30,560 Q40,700 34,866 H-220 Z");
        canvas.Fill(cloth.At(7, 4), Ink.Base.Fade(0.16f));
        new PaperPiece(cloth, new(0x23A39B, 0x14706F), c =>
        {
            // Each pair gives a fold's x at the top and at the tie, y = 430. The pair (62, 18)
            // starts at 62, is drawn in to 18 and falls from there to the floor, narrowing from 17
            // units to 7. A change of the tie's height has to be made in these paths, in the cloth
            // and in the band below.
            foreach (var (top, tied) in new[]
                     {
                         (-186, -186), (-146, -150), (-106, -112), (-66, -74), (-28, -36), (6, 2), (34, 10), (62, 18),
                     })
                c.Fill(
                    Svg($"M{top},-60 Q{top - 2},240 {tied},430 Q{tied + 4},650 {tied},870 L{tied + 7},870 Q{tied + 12},650 {tied + 7},430 Q{top + 14},240 {top + 17},-60 Z"),
                    Rgb(0x178783));
        }, 0).Draw(canvas, 2.6f, ClothLine);
        new PaperPiece(Rounded(-34, 420, 68, 20, 8), Yuzu, ShadeWidth: 4).Draw(canvas, 2.6f, MoonLine);
        new PaperPiece(Disc(-36, 430, 13), Yuzu, ShadeWidth: 4).Draw(canvas, 2.6f, MoonLine);
    }

    static void DrawValance(SKCanvas canvas)
    {
        const float wide = 72;
        // The first pass lays down all the shadows and the second the cloths. In a single pass the
        // shadow of one flap would fall on the neighbour already drawn.
        for (var pass = 0; pass < 2; pass++)
            for (var i = -3; i < 11; i++)
            {
                // The arc goes back from right to left and bulges downwards, so a flap that ends
                // at 14 at its sides hangs to 35 in the middle.
                var cloth = Svg($"M{i * wide},-60 H{(i + 1) * wide} V14 A{wide / 2},21 0 0 1 {i * wide},14 Z");
                if (pass == 0)
                    canvas.Fill(cloth.At(0, 5), Ink.Base.Fade(0.16f));
                else
                    new PaperPiece(cloth, i % 2 == 0 ? new(0x2DB5AB, 0x14706F) : new(0xFFF3D8, 0xE6C79A), ShadeWidth: 4).Draw(canvas, 2.2f, ClothLine);
            }
    }

    /// <summary>A fitting room whose curtains are open. The middle of its rail is the anchor.</summary>
    static void DrawFitting(SKCanvas canvas)
    {
        canvas.Fill(Rounded(-180, 14, 360, 430, 10), Rgb(0x7A3B66));
        var wall = Rounded(-170, 14, 340, 424, 6);
        canvas.Fill(wall, Rgb(0xF7D9E6));
        canvas.Within(wall, c =>
        {
            for (var x = -158; x < 170; x += 24)
                c.Fill(x, 14, 11, 430, Rgb(0xF3C3D8));
            // Three triangles of light lie over each other, 60, 104 and 148 to each side at the
            // foot, so the middle is brightest and the light fades in steps.
            for (var ray = 0; ray < 3; ray++)
                c.Fill(Polygon(0, -25, -60 - ray * 44, 443, 60 + ray * 44, 443), White.Fade(0.14f));
        });
        DrawHalf(canvas);
        // The right curtain is the left one mirrored at x = 0, so its shadow also falls inwards.
        // Restore has to come before the rail and the rings, which are drawn in plain coordinates
        // and cover the upper edge of the cloth.
        canvas.Save();
        canvas.Scale(-1, 1);
        DrawHalf(canvas);
        canvas.Restore();
        new PaperPiece(Rounded(-206, -11, 412, 22, 11), new(0xFFD75A, 0xD98A14), ShadeWidth: 6).Draw(canvas, 3);
        for (var ring = -4; ring <= 4; ring++)
            new PaperPiece(Disc(ring * 44, 9, 8), Paper, ShadeWidth: 3).Draw(canvas, 2.4f);
    }

    static void DrawHalf(SKCanvas canvas)
    {
        var cloth = Svg("M-192,3 H-82 Q-88,133 -128,223 Q-160,273 -168,313 Q-154,363 -160,447 H-196 Z");
        canvas.Fill(cloth.At(6, 4), Ink.Base.Fade(0.18f));
        new PaperPiece(cloth, Coral, c =>
        {
            // The folds work like those of the stage curtain, but are drawn in to the left: (-150,
            // -184) goes from -150 at the top to -174 at the tie, and from 16 units wide to 8.
            foreach (var (top, tied) in new[] { (-184, -194), (-150, -184), (-116, -174) })
                c.Fill(Svg($"M{top},3 Q{top},153 {tied + 10},309 Q{tied + 14},393 {tied + 6},453 H{tied + 14} Q{tied + 22},393 {tied + 18},309 Q{top + 16},153 {top + 16},3 Z"), Rgb(0xD84E50));
        }, 0).Draw(canvas, 3);
        new PaperPiece(Rounded(-198, 301, 44, 20, 8), Yuzu, ShadeWidth: 4).Draw(canvas, 3);
    }

    /// <summary>A round stage for one, with stars along its edge. Its top's middle is the anchor.</summary>
    static void DrawDisc(SKCanvas canvas, SKColor top, Tone side)
    {
        const float radius = 128, height = radius * 0.24f;
        canvas.Dot(0, 22, radius + 8, height + 6, Ink.Base.Fade(0.24f));
        var face = Oval(0, 0, radius, height);
        // The rim goes down 14 at each side and follows the lower half of the face's ellipse, so
        // its lowest point is 14 + 30.72 = 44.72.
        var rim = Svg($"M{-radius},0 V14 A{radius},{height} 0 0 0 {radius},14 V0 Z");
        canvas.Outlined(face.With(rim), side.Shade);
        canvas.Within(rim, c =>
        {
            for (var i = 0; i < 17; i++)
            {
                // Equal angles over half a circle make the stars crowd towards the ends, as they
                // would on a round edge. The first is at x = -128, the ninth at 0 and the last at
                // 128; neighbours are 25 apart in the middle and less than 3 at the ends.
                var (sin, cos) = System.MathF.SinCos(i * System.MathF.PI / 16);
                c.Fill(Star(-radius * cos, 10 + height * sin, 5.6f, 0.5f), White.Fade(0.85f));
            }
        });
        // The face comes after the rim and covers the part of it that lies behind the front edge.
        canvas.Fill(face, top);
        canvas.Line(Oval(0, 0, radius - 14, height - 5), White.Fade(0.7f), 3);
    }
}
