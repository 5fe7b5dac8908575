/*
 * Paints the pieces of a stage on which capsules open: wall, boards, curtains, lamps, capsule
 * balls, rosettes, coins and recipe sheets. All gives each a name, an area and a callback that
 * paints it. Pieces made through Sheet are drawn in stage coordinates and share an anchor and a
 * scale, so they line up when put at one point; the others have coordinates of their own. Rarities
 * ties circles, frames and rosettes together by index. Within a piece the order of painting is its
 * depth, and clips keep folds and gloss inside their shape.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The theatre in which capsules open. Whole sheets have the middle of the stage as their anchor, all else its own.</summary>
static class TheatrePictures
{
    static readonly Tone Velvet = new(0xC63B4C, 0x9C2940, 0xE35B62);
    static readonly SKColor Dark = Rgb(0x1F1A42);
    /// <summary>
    /// Half of 576 × 1024. The wall goes 30 past a stage of that size on each side, so it can shift
    /// that far without baring an edge.
    /// </summary>
    static readonly SKPoint Middle = new(288, 512);

    /// <summary>Of circles, rosettes and frames, from common to rare.</summary>
    public static readonly Tone[] Rarities = [Paper, Sky, Coral, Yuzu];

    /// <summary>
    /// Indices into Rarities end the names circle_0 to circle_3 and frame_0 to frame_3, and colour
    /// the ranks c, b, a, s in that order. A fifth rank without a fifth tone would index past the
    /// array, and reordering the tones recolours all three sets.
    /// </summary>
    public static IEnumerable<Picture> All() =>
    [
        Sheet("theatre/wall", new(-30, -30, 606, 1054), DrawWall),
        Sheet("theatre/boards", new(-40, 720, 616, 1060), DrawBoards),
        Sheet("theatre/drape", new(-60, -30, 200, 960), DrawDrape),
        Sheet("theatre/valance", new(-30, -30, 606, 130), DrawValance),
        Sheet("theatre/lamps", new(0, 890, 576, 945), DrawLamps),
        new("theatre/beam", new(-230, 0, 230, 800), c =>
        {
            // The wide cone opens from 84 to 424 over a drop of 780. The narrower, paler one over
            // it, from 36 to 284, makes the light stronger along the middle.
            c.Fill(Polygon(-42, 0, 42, 0, 212, 780, -212, 780), Rgb(0x8A80C8).Fade(0.5f));
            c.Fill(Polygon(-18, 0, 18, 0, 142, 780, -142, 780), Rgb(0xB9B0E6).Fade(0.45f));
        }),
        new("theatre/rays", new(-620, -620, 620, 620), c => DrawRays(c, 16)) { Scale = 0.8f },
        new("theatre/burst", new(-340, -340, 340, 340), DrawBurst) { Scale = 1.2f },
        new("theatre/halo", new(-175, -175, 175, 175), c =>
        {
            // Where the two discs overlap, the white adds up to 1 - 0.78 × 0.7, about 45 %,
            // against 22 % in the outer ring, so the halo fades in two steps.
            c.Dot(0, 0, 168, White.Fade(0.22f));
            c.Dot(0, 0, 132, White.Fade(0.3f));
        }),
        new("theatre/shadow", new(-150, -24, 150, 24), c => c.Dot(0, 0, 138, 17, Ink.Base.Fade(0.4f))),
        new("theatre/cord", new(-8, -700, 8, 8), c =>
        {
            c.Line(0, 0, 0, -700, Ink, 8);
            c.Line(0, 0, 0, -700, Rgb(0xFFF3D8), 3.6f);
        }) { Scale = 1 },
        new("theatre/seam", new(-130, -24, 130, 24), DrawSeam),
        new("theatre/sandbag", new(-34, -300, 34, 20), DrawSandbag),
        new("theatre/puff", new(-44, -30, 44, 30), c => new PaperPiece(Puffs("-18,4,16 4,-4,20 22,6,14"), new(0xF3E3C9, 0xC9A98A), ShadeWidth: 5).Draw(c, 2.6f)),
        .. Audience(),
        .. Rarities.Select((tone, i) => new Picture($"theatre/circle_{i}", new(-226, -60, 226, 60), c => DrawCircle(c, tone))),
        .. Rarities.Select((tone, i) => new Picture($"theatre/frame_{i}", new(-100, -100, 100, 100), c => DrawFrame(c, tone))),
        .. new[] { ("red", Coral), ("blue", Sky), ("star", Gold), ("festival", Violet) }.Select(static kind => Picture.Sized($"theatre/ball_{kind.Item1}", 256, 256, c => DrawBall(c, kind.Item2))),
        new("theatre/inside", new(-112, -32, 112, 32), c =>
        {
            c.Dot(0, 0, 108, 28, Ink);
            c.Dot(0, 0, 103, 23, Rgb(0x7A5A52));
        }),
        .. new[] { (Name: "c", Size: "並"), (Name: "b", Size: "小"), (Name: "a", Size: "中"), (Name: "s", Size: "大") }.Select(static (rank, i) =>
            new Picture($"theatre/rank_{rank.Name}", new(-64, -60, 64, 76), c => DrawRank(c, rank.Size, Rarities[i]))),
        new("theatre/star_plain", new(-44, -44, 44, 50), c => DrawStar(c, Silver)),
        new("theatre/star_rare", new(-44, -44, 44, 50), c => DrawStar(c, Yuzu)),
        new("theatre/coin", new(-100, -100, 100, 106), DrawCoin),
        new("theatre/sheet_paper", new(-92, -118, 92, 104), c => DrawSheet(c, Cream, Ink.Shade)),
        new("theatre/sheet_blue", new(-92, -118, 92, 104), c => DrawSheet(c, new(0x4F8FD0, 0x2E62A3), White)),
        new("theatre/sheet_gold", new(-92, -118, 92, 104), c => DrawSheet(c, new(0xC58B4E, 0x8A5A33), Cream)),
        Picture.Sized("theatre/white", 8, 8, c => c.Fill(0, 0, 8, 8, White)),
    ];

    /// <summary>
    /// For pictures drawn in stage coordinates. With the stage's middle as their common anchor,
    /// sheets of quite different areas fall into place at the same point, and none needs a position
    /// of its own.
    /// </summary>
    static Picture Sheet(string name, SKRect area, Action<SKCanvas> paint) => new(name, area, paint) { Anchor = Middle, Scale = 1.5f };

    static void DrawWall(SKCanvas canvas)
    {
        canvas.Fill(-30, -30, 636, 1084, Rgb(0x4F478C));
        // Odd rows start half a column further right: row 0 at x = 48, row 1 at 93.
        for (var row = 0; row < 9; row++)
            for (var column = 0; column < 7; column++)
                canvas.Fill(Star(48 + column * 90 + row % 2 * 45, 120 + row * 80, 8, 0.45f, 4), Rgb(0x635AA6));
    }

    static void DrawRays(SKCanvas canvas, int count)
    {
        // A ray spans about 12°, so 16 of them, 22.5° apart, leave gaps, while more than 30 would
        // run together. The tips lie 618 from the middle, just inside the area's 620.
        for (var i = 0; i < count; i++)
            canvas.Fill(Polygon(0, 0, 615, -64, 615, 64).Turned(i * 360f / count), White);
    }

    static void DrawBurst(SKCanvas canvas)
    {
        canvas.Fill(Star(0, 0, 330, 0.66f, 14), Rgb(0xFFE58F));
        canvas.Outlined(Star(0, 0, 262, 0.62f, 14), Yuzu.Light, 3.5f);
        canvas.Fill(Star(0, 0, 214, 0.64f, 14), White);
    }

    static void DrawBoards(SKCanvas canvas)
    {
        // Starts 3 above the boards, which leaves a dark line along their back edge. Later strips
        // overlap the earlier ones: the front edge at 920 covers the last 3 of the boards, and the
        // strip at 954 the last 6 of the front edge, so no gap opens between them.
        canvas.Fill(-40, 745, 656, 320, Ink);
        canvas.Fill(-40, 748, 656, 175, Rgb(0xDDA870));
        // Joints lie 58 apart at the back and 104 apart at the front, and widen from 3 to 6, which
        // makes the floor recede. For i = 0 the joint runs straight down the middle; for i = 2 it
        // goes from about x = 404 to 496.
        for (var i = -5; i < 7; i++)
            canvas.Fill(Polygon(287 + i * 58, 748, 290 + i * 58, 748, 291 + i * 104, 923, 285 + i * 104, 923), Rgb(0xB9825C));
        canvas.Fill(-40, 748, 656, 8, White.Fade(0.25f));
        canvas.Fill(-40, 920, 656, 40, Rgb(0x9A6440));
        canvas.Fill(-40, 920, 656, 6, Rgb(0xB9825C));
        canvas.Fill(-40, 954, 656, 110, Rgb(0x3A3160));
    }

    static void DrawLamps(SKCanvas canvas)
    {
        for (var i = 0; i < 6; i++)
        {
            // Lamps 96 apart, with half of that before the first, fill 576 evenly from 48 to 528.
            // Their feet end at 934, on the front edge that DrawBoards paints from 920.
            float x = 48 + i * 96;
            canvas.Fill(Polygon(x - 9, 918, x + 9, 918, x + 15, 934, x - 15, 934), Ink);
            canvas.Dot(x, 915, 9, Ink);
            canvas.Dot(x, 915, 6.4f, Rgb(0xFFF3C4));
        }
    }

    /// <summary>The left half of the curtain, tied back.</summary>
    static void DrawDrape(SKCanvas canvas)
    {
        // The cloth is 1.5 × 96 = 144 wide at the top, about 60 at the tie and about 101 at the
        // foot. The folds use the same factors and so follow a change of width; the x of the
        // tassel does not.
        const float width = 96, tie = 600, bottom = 930;
        var cloth = Svg($"M-50,-20 H{width * 1.5f} C{width * 1.5f},330 {width * 1.3f},540 {width * 0.62f},{tie} C{width * 0.9f},680 {width},850 {width * 1.05f},{bottom} H-50 Z");
        canvas.Fill(cloth.At(9, 6), Ink.Base.Fade(0.3f));
        canvas.Outlined(cloth, Velvet);
        canvas.Within(cloth, c =>
        {
            for (var i = 0; i < 5; i++)
            {
                // A fold starts at the same fraction, i / 5, of the cloth's width at top, tie and
                // foot, so the folds gather where it is tied. For i = 2 that is x = 57.6, 23.8 and
                // 40.3. The fold itself is 14.4, 5.8 and 9.6 wide there.
                float top = width * 1.5f * i / 5, tied = width * 0.62f * i / 5, foot = width * 1.05f * i / 5, fold = width * 0.1f;
                c.Fill(
                    Svg($"M{top},-20 C{top},330 {tied + width * 0.3f * i / 5},540 {tied},{tie} C{tied},680 {foot},850 {foot},{bottom} H{foot + fold} " +
                        $"C{foot + fold},850 {tied + fold * 0.6f},680 {tied + fold * 0.6f},{tie} C{tied + fold + width * 0.3f * i / 5},540 {top + fold * 1.5f},330 {top + fold * 1.5f},-20 Z"),
                    i % 2 == 0 ? Velvet.Shade : Velvet.Light);
            }
        });
        // Painted outside the clip, because the band ends at about 71.5, some 12 past the tied
        // cloth, as if wrapped around it.
        new PaperPiece(Rounded(-52, tie - 11, width * 0.62f + 64, 22, 10), Yuzu, ShadeWidth: 5).Draw(canvas);
        new PaperPiece(Polygon(54, tie + 10, 69, tie + 10, 74, tie + 52, 49, tie + 52), Yuzu, ShadeWidth: 4).Draw(canvas);
    }

    static void DrawValance(SKCanvas canvas)
    {
        var cloth = Build(b =>
        {
            b.MoveTo(-30, -30);
            b.LineTo(-30, 62);
            // The negative sweep from 180° passes through the bottom, so the scallops hang down to
            // 94; a positive one would arch up to 34. Nine arcs of 77 run from -30 to 663, which
            // puts the uneven right end outside the area, whose edge is at 606.
            for (float x = -30; x < 600; x += 77)
                b.ArcTo(new SKRect(x, 34, x + 77, 94), 180, -180, false);
            b.LineTo(610, -30);
            b.Close();
        });
        canvas.Fill(cloth.At(0, 16), Ink.Base.Fade(0.3f));
        // The cloth joined with a copy 9 lower lies under the velvet, so a trim 9 deep stays
        // visible along the scallops.
        canvas.Outlined(cloth.With(cloth.At(0, 9)), Yuzu);
        canvas.Fill(cloth, Velvet);
        canvas.Within(cloth, c =>
        {
            // Has the same start and step as the arcs, which puts the dark strip on the join
            // between two scallops and the light one over a scallop's middle. Change all of these
            // together.
            for (float x = -30; x < 610; x += 77)
            {
                c.Fill(x - 8, -30, 16, 130, Velvet.Shade);
                c.Fill(x + 34, -30, 8, 130, Velvet.Light);
            }
        });
    }

    /// <summary>Who watches is seen from behind, as a shape.</summary>
    static IEnumerable<Picture> Audience()
    {
        // Figures are built or looked up inside the callbacks, at painting. Front poses serve
        // here, since only the outline survives the recolouring below.
        yield return Shape("theatre/sota", c => HumanDrawing.Build(Cast.Sota, Pose.Front).Draw(c, 0, 122, 0.86f));
        yield return Shape("theatre/rabbit", c => MonsterBook.Get(2004).Whole.Draw(c, 0, 24, 1.05f));
        yield return Shape("theatre/frog", c => MonsterBook.Get(2008).Whole.Draw(c, 0, 20, 1.05f));
        yield return Shape("theatre/tsumugi", c => HumanDrawing.Build(Cast.Tsumugi, Pose.Front).Draw(c, 0, 140, 0.86f));

        static Picture Shape(string name, Action<SKCanvas> draw) => new(name, new(-100, -220, 100, 100), canvas =>
        {
            // SrcIn keeps the layer's coverage and replaces its colours with Dark. The filter
            // works on the finished layer when Restore merges it, so overlapping parts of a figure
            // leave no seams. The draw callback has to balance its own saves, or Restore would
            // close the wrong one.
            using var filter = SKColorFilter.CreateBlendMode(Dark, SKBlendMode.SrcIn);
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.SaveLayer(paint);
            draw(canvas);
            canvas.Restore();
        });
    }

    /// <summary>The capsule's halves meet in the very middle.</summary>
    internal static void DrawBall(SKCanvas canvas, Tone lid)
    {
        const float radius = 116;
        // Moves the origin to the middle of a 256 × 256 picture and does not move it back, so a
        // caller that goes on drawing must save and restore the canvas around the call.
        canvas.Translate(128, 128);
        var (whole, upper) = (Disc(0, 0, radius), Svg($"M{-radius},0 A{radius},{radius} 0 0 1 {radius},0 Z"));
        canvas.Dot(0, 0, radius + 5, Ink);
        canvas.Fill(whole, Cream.Shade);
        canvas.Within(whole, c =>
        {
            // The disc moved up and to the left leaves a crescent of shade at the lower right. The
            // lid does the same with its own colours.
            c.Fill(whole.At(-14, -16), Cream);
            c.Fill(Svg("M-86,36 Q-66,80 -22,92 Q-70,92 -92,44 Z"), White);
            c.Within(upper, top =>
            {
                top.Fill(upper, lid.Shade);
                top.Fill(whole.At(-14, -16), lid.Base);
                top.Line("M-78,-36 Q-62,-76 -26,-88", White.Fade(0.75f), 17);
                top.Dot(-2, -94, 8, White.Fade(0.75f));
                if (lid == Gold)
                    foreach (var (x, y, size) in new[] { (30f, -54f, 22f), (76f, -24f, 14f), (-26f, -24f, 15f) })
                        top.Fill(Star(x, y, size), White.Fade(0.85f));
            });
            // Follows the lid, whose lower edge at 0 it covers. The band reaches 1 under each of
            // the dark lines, -14 to -10 and 10 to 14, so no gap shows between them.
            c.Fill(-radius, -11, radius * 2, 22, lid.Light);
            c.Fill(-radius, -14, radius * 2, 4, Ink);
            c.Fill(-radius, 10, radius * 2, 4, Ink);
        });
        canvas.Outlined(Rounded(20, 30, 56, 42, 8), Yuzu.Light, 2.6f);
        canvas.Fill(Star(48, 52, 15), Yuzu.Shade);
    }

    static void DrawSeam(SKCanvas canvas)
    {
        var seam = Build(b =>
        {
            b.MoveTo(-118, -12);
            // The corners lie in the middles of twelve equal steps and alternate between low and
            // high: the first two are at about (-108, 13) and (-88, -12).
            for (var i = 0; i < 12; i++)
                b.LineTo(-118 + 236 * (i + 0.5f) / 12, i % 2 == 0 ? 13 : -12);
            b.LineTo(118, -12);
        });
        // Widest first, so that 3.5 of dark and 2.5 of yellow remain along each side of the white.
        foreach (var (colour, width) in new[] { (Ink.Base, 17f), (Yuzu.Base, 10f), (White, 5f) })
            canvas.Line(seam, colour, width);
    }

    static void DrawSandbag(SKCanvas canvas)
    {
        // The rope ends at -40, behind the bag's neck, which begins at -52 and is painted over it.
        canvas.Line(0, -40, 0, -300, Ink, 8);
        canvas.Line(0, -40, 0, -300, Rgb(0xE0C498), 3.6f);
        new PaperPiece(Svg("M-9,-52 L9,-52 L6,-38 Q28,-26 25,-6 Q22,8 0,8 Q-22,8 -25,-6 Q-28,-26 -6,-38 Z"), new(0xD8C6A4, 0xA08A6A), ShadeWidth: 6).Draw(canvas);
    }

    /// <summary>Lies on the boards.</summary>
    static void DrawCircle(SKCanvas canvas, Tone tone)
    {
        canvas.Dot(0, 0, 214, 50, tone.Base.Fade(0.25f));
        // The scale flattens line widths as well as shapes, so rings and star seem to lie on the
        // floor: a radius of 214 becomes about 51 in height. The disc before it has its flat radii
        // written out and must stay outside the scale.
        canvas.Save();
        canvas.Scale(1, 0.24f);
        canvas.Ring(0, 0, 214, tone, 9);
        canvas.Ring(0, 0, 180, tone, 5);
        canvas.Line(Star(0, 0, 180, 0.382f), tone, 6);
        canvas.Restore();
    }

    static void DrawFrame(SKCanvas canvas, Tone tone)
    {
        new PaperPiece(Star(0, 0, 96, 0.86f, 14), tone, ShadeWidth: 9).Draw(canvas);
        canvas.Dot(0, 0, 72, Ink);
        canvas.Dot(0, 0, 69, Paper);
    }

    /// <summary>A rosette for a prize. It says small, middle or big, as letters rank capsules and stars rank things.</summary>
    static void DrawRank(SKCanvas canvas, string size, Tone tone)
    {
        // The sign of x mirrors one ribbon into two. Ribbons are coral except on the coral
        // rosette, where they would blend in.
        foreach (var side in new[] { -1, 1 })
            new PaperPiece(
                Polygon(side * 9, 21, side * 40, 17, side * 48, 63, side * 34, 54, side * 19, 65), tone == Coral ? Yuzu : Coral, ShadeWidth: 5).Draw(canvas);
        // The paper tone is also that of the middle and the banner, so silver stands in for it to
        // keep the rosette distinct.
        new PaperPiece(Star(0, 0, 50, 0.86f, 14), tone == Paper ? Silver : tone, ShadeWidth: 7).Draw(canvas, 3.4f);
        canvas.Dot(0, 0, 33, Ink);
        canvas.Dot(0, 0, 30, Paper);
        canvas.Write(size, 0, 0, 42, Ink, 0.13f);
        new PaperPiece(Polygon(-43, 35, 43, 33, 41, 62, -41, 62), Paper, ShadeWidth: 0).Draw(canvas);
        canvas.Write("あたり", 0, 48, 23, Ink, 0.13f);
    }

    static void DrawStar(SKCanvas canvas, Tone tone)
    {
        var star = Star(0, 0, 38, 0.55f);
        canvas.Fill(star.At(0, 6), Ink.Base.Fade(0.3f));
        new PaperPiece(star, tone, ShadeWidth: 6).Draw(canvas, 4);
        canvas.Fill(Star(-5, -7, 13, 0.55f), tone.Light);
    }

    static void DrawCoin(SKCanvas canvas)
    {
        new PaperPiece(Disc(0, 0, 92), Gold, ShadeWidth: 12).Draw(canvas, 4);
        canvas.Ring(0, 0, 70, Gold.Shade, 5);
        new PaperPiece(Star(0, 2, 52), Yuzu.Light, ShadeWidth: 6).Draw(canvas, 3);
        canvas.Line("M-70,-26 Q-58,-58 -28,-70", White.Fade(0.8f), 9);
    }

    /// <summary>The clipboard behind a recipe.</summary>
    static void DrawSheet(SKCanvas canvas, Tone sheet, SKColor lines)
    {
        var board = Rounded(-82, -96, 164, 190, 9);
        canvas.Fill(board.At(6, 10), Ink.Base.Fade(0.25f));
        new PaperPiece(board, sheet, c =>
        {
            for (var i = -6; i < 7; i++)
            {
                c.Line(i * 16, -100, i * 16, 100, lines.Fade(0.22f), 1.8f);
                c.Line(-90, i * 16, 90, i * 16, lines.Fade(0.22f), 1.8f);
            }
        }, 8).Draw(canvas, 4);
        // Painted last, because the clip straddles the board's top edge at -96.
        new PaperPiece(Rounded(-34, -110, 68, 27, 7), Yuzu, ShadeWidth: 4).Draw(canvas);
    }
}
