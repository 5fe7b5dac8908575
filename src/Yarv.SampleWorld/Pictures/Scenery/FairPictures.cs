/*
 * Draws the parts of a prize stall: the night, the table and the bunting in the coordinates of the
 * whole scene, and the drum, crank, balls, tray and cards around places of their own. The scene
 * layers share the anchor Middle, so they fit together when put at one point. Cards come from one
 * method that takes a tone, and the table Backs decides how many numbered ones there are.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The stall of the ふくびき: a drum with balls, and cards that hang on threads.</summary>
static class FairPictures
{
    public const float CardWidth = 92;
    public const float CardHeight = 124;

    /// <summary>Above the card, in the colour of its threads.</summary>
    public const float ThreadPatch = 8;

    /// <summary>
    /// The middle of the scene layers: their bounds run from -30 to 606 and from -30 to 1054, which
    /// is 576 by 1024 with a margin of 30 on every side.
    /// </summary>
    static readonly SKPoint Middle = new(288, 512);

    /// <summary>Backs of cards by the stars of the prize, from 0.</summary>
    static readonly Tone[] Backs = [new(0xEDE6F5, 0xB9B0CC), new(0xEDE6F5, 0xB9B0CC), Sky, Coral, Yuzu];

    /// <summary>
    /// Follows the table, as do the pictures fair/card_0 to fair/card_4, so a new tone in Backs
    /// adds a kind and its picture at once.
    /// </summary>
    public static int CardKinds => Backs.Length;

    public static IEnumerable<Picture> All() =>
    [
        new("fair/night", new(-30, -30, 606, 1054), DrawNight) { Anchor = Middle, Scale = 1.5f },
        new("fair/bunting", new(-30, -30, 606, 140), DrawBunting) { Anchor = Middle, Scale = 1.5f },
        new("fair/table", new(-30, 790, 606, 1054), DrawTable) { Anchor = Middle, Scale = 1.5f },
        new("fair/lantern", new(-34, -170, 34, 44), static c => StallPictures.DrawLantern(c, thread: 170)),
        new("fair/legs", new(-230, -20, 230, 310), DrawLegs),
        new("fair/drum", new(-200, -200, 200, 200), DrawDrum),
        new("fair/crank", new(-30, -30, 240, 150), DrawCrank),
        new("fair/chiyo", new(-130, -300, 130, 12), c =>
            HumanDrawing.Build(Cast.Chiyo, Pose.Wave, Mood.Joy).Draw(c, 0, 0, 0.8f)),
        new("fair/tray", new(-310, -130, 310, 130), DrawTray),
        Picture.Sized("fair/ball_white", 220, 220, c => DrawBall(c, Snow)),
        Picture.Sized("fair/ball_gold", 220, 220, c => DrawBall(c, Yuzu)),
        Picture.Sized("fair/burst_white", 520, 520, c => c.Fill(Star(260, 260, 170, 0.6f, 12), White.Fade(0.35f))),
        Picture.Sized("fair/burst_gold", 520, 520, c =>
        {
            c.Fill(Star(260, 260, 250, 0.5f, 12), Rgb(0xFFC95A).Fade(0.6f));
            c.Fill(Star(260, 260, 185, 0.6f, 12), Yuzu.Light.Fade(0.85f));
        }),
        Card("fair/card", new(0xB7A8E8, 0x7C6BC0)),
        .. Backs.Select(static (tone, i) => Card($"fair/card_{i}", tone)),
        Picture.Sized("fair/front", CardWidth - 12, CardHeight - 16, c => c.Fill(Rounded(0, 0, CardWidth - 12, CardHeight - 16, 7), White)),
    ];

    static Picture Card(string name, Tone tone) => new(name, new(-50, -66 - ThreadPatch, 50, 72), canvas =>
    {
        // The patch is 6 high within the 8 kept for it, which leaves a gap of 2 above the card's
        // own part of the bounds.
        canvas.Fill(-50, -66 - ThreadPatch, 100, ThreadPatch - 2, White.Fade(0.55f));
        var card = Rounded(-CardWidth / 2, -CardHeight / 2, CardWidth, CardHeight, 12);
        canvas.Outlined(card, tone.Shade, 3);
        // This face is 6 shorter than the outlined card below it, so a strip in the shade colour
        // stays at the bottom as the card's thickness.
        canvas.Fill(Rounded(-CardWidth / 2, -CardHeight / 2, CardWidth, CardHeight - 6, 12), tone);
        // The frame keeps 8 from the face on all sides. At the bottom the face ends at 56 and the
        // frame at 48, hence 22 off the height and not 16.
        canvas.Line(Rounded(-CardWidth / 2 + 8, -CardHeight / 2 + 8, CardWidth - 16, CardHeight - 22, 7), tone.Light, 3);
        canvas.Fill(Star(0, -3, 23, 0.5f), tone.Light);
        // The factor sets the small stars in opposite corners: -28, -41 at the upper left and 28,
        // 35 at the lower right.
        foreach (var side in new[] { -1, 1 })
            canvas.Fill(Star(side * 28, side * 38 - 3, 7, 0.5f), tone.Light);
    });

    static void DrawNight(SKCanvas canvas)
    {
        canvas.Fill(-30, -30, 636, 1084, Rgb(0x3D3580));
        // The beams are 900 long so that they pass the corners of the picture, of which the
        // farthest is about 665 from their centre.
        for (var i = 0; i < 14; i++)
            canvas.Fill(Polygon(0, 0, 900, -84, 900, 84).At(288, 470, 1, i * 360f / 14), Rgb(0x4A4191));
        // The remainders scatter the stars, but the same way each time. Multiplication comes
        // first: i = 4 gives 692 % 540 = 152, so x is 176, y is 488 and the size 7.
        for (var i = 0; i < 18; i++)
            canvas.Fill(Star(24 + i * 173 % 540, 100 + i * 97 % 420, 5 + i % 3 * 2, 0.45f, 4), Rgb(0xFFE9A6).Fade(0.6f));
    }

    static void DrawBunting(SKCanvas canvas)
    {
        const int strips = 10;
        const float wide = 60;
        var cloth = Build(b =>
        {
            b.MoveTo(-12, -30);
            b.LineTo(588, -30);
            b.LineTo(588, 96);
            // Runs from right to left, because the outline has just come down the right side. Each
            // strip ends in an arc whose control point at 120 pulls it down to 108. Strips times
            // width must stay 600, the distance from -12 to 588.
            for (var i = strips; i > 0; i--)
                b.QuadTo(-12 + wide * (i - 0.5f), 120, -12 + wide * (i - 1), 96);
            b.Close();
        });
        canvas.Fill(cloth.At(0, 9), Ink.Base.Fade(0.2f));
        canvas.Outlined(cloth, Paper);
        canvas.Within(cloth, c =>
        {
            for (var i = 0; i < strips; i++)
            {
                var x = -12 + i * wide;
                // Odd strips need no fill, since the cloth is already the colour of paper. The
                // rectangles reach down to 130 and are cut to the arcs by Within.
                if (i % 2 == 0)
                    c.Fill(x, -30, wide, 160, Coral);
                c.Fill(x + wide - 11, -30, 11, 160, (i % 2 == 0 ? Coral.Shade : Paper.Shade).Fade(0.75f));
            }
        });
    }

    static void DrawTable(SKCanvas canvas)
    {
        canvas.Fill(-30, 803, 636, 260, Ink);
        canvas.Fill(-30, 806, 636, 260, Coral);
        canvas.Fill(-30, 806, 636, 16, Coral.Light);
        // Ten arcs of 64 from -10 to 630, so the last one passes the right edge.
        for (var x = -10; x < 600; x += 64)
        {
            canvas.Fill(Svg($"M{x},822 Q{x + 32},876 {x + 64},822 Z"), Paper);
            canvas.Line($"M{x},822 Q{x + 32},876 {x + 64},822", Coral.Shade, 3);
        }

        foreach (var x in new[] { 132f, 444f })
            canvas.Fill(Star(x, 940, 26, 0.5f), Paper);
        canvas.Dot(288, 940, 50, Paper);
        canvas.Ring(288, 940, 41, Coral, 4);
        canvas.Fill(Star(288, 942, 30), Coral);
    }

    static void DrawLegs(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
            new PaperPiece(Polygon(side * 38, -10, side * 80, -10, side * 186, 270, side * 140, 270), Wood, ShadeWidth: 7).Draw(canvas, 4);
        // Begins at 258 and is drawn last, so it covers the feet of the legs that end at 270.
        new PaperPiece(Rounded(-212, 258, 424, 30, 8), Wood, ShadeWidth: 7).Draw(canvas, 4);
    }

    /// <summary>Eight boards around a hub. It turns.</summary>
    static void DrawDrum(SKCanvas canvas)
    {
        const float radius = 190;
        Tone[] boards = [Coral, Paper, Yuzu, Paper, Teal, Paper, Violet, Paper];
        canvas.Outlined(Octagon(radius), Wood, 5);
        for (var i = 0; i < boards.Length; i++)
        {
            // Board i is centred on i times 45 degrees and its corners lie half a step to both
            // sides. The octagons have theirs at the same angles, so edges and rings meet. The
            // step of a quarter of pi fits eight boards only.
            var (from, to, reach) = (OnCircle(default, radius * 0.86f, (i - 0.5f) * MathF.PI / 4), OnCircle(default, radius * 0.86f, (i + 0.5f) * MathF.PI / 4), i);
            canvas.Fill(Polygon([new(0, 0), from, to]), boards[reach]);
            // Darkens the half from the middle of the outer edge to its second corner, which makes
            // each board look bent.
            canvas.Fill(Polygon([new(0, 0), new((from.X + to.X) / 2, (from.Y + to.Y) / 2), to]), boards[i].Shade.Fade(0.5f));
        }

        canvas.Line(Octagon(radius * 0.86f), Ink, 3);
        canvas.Line(Octagon(radius * 0.5f), Ink, 3);
        for (var i = 0; i < boards.Length; i++)
        {
            var pin = OnCircle(default, radius * 0.93f, (i + 0.5f) * MathF.PI / 4);
            canvas.Dot(pin.X, pin.Y, 6.6f, Yuzu.Light);
        }

        canvas.Outlined(Octagon(radius * 0.34f), Yuzu, 3.5f);
        canvas.Fill(Star(0, 0, 38, 0.5f), White);
        // The opening is painted on one board, about 137 from the centre, and so goes round with
        // the drum.
        canvas.Dot(92, 102, 19, Ink);
        canvas.Dot(92, 102, 14, Rgb(0x5C2338));

        static SKPath Octagon(float size) => Polygon([.. Enumerable.Range(0, 8).Select(i => OnCircle(default, size, (i + 0.5f) * MathF.PI / 4))]);
    }

    /// <summary>
    /// The origin is the axle, about which the arm and the grip can turn. The grip is centred near
    /// 188, 101, just past the arm's end.
    /// </summary>
    static void DrawCrank(SKCanvas canvas) => new Cutout()
        .Add(Limb(0, 0, 11, 167, 100, 10), Steel, shade: 3)
        .Add(Rounded(150, 84, 76, 34, 14), Coral, shade: 5)
        .Add(Disc(0, 0, 21), Steel, shade: 4)
        .Draw(canvas, style: new CutoutStyle { Line = 4, InnerLine = 2.4f });

    static void DrawTray(SKCanvas canvas)
    {
        // Each oval is smaller, and the inner ones sit lower, so more of the far wall shows than
        // of the near one: between the dark oval and the red it is 24 at the top and 4 at the
        // bottom.
        canvas.Dot(0, 0, 300, 112, Ink);
        canvas.Dot(0, -4, 294, 106, Rgb(0x7E1F36));
        canvas.Dot(0, 6, 276, 92, Coral);
        canvas.Dot(0, 20, 250, 70, Rgb(0xD9524F));
        canvas.Dot(0, 30, 92, 20, Ink.Base.Fade(0.4f));
    }

    static void DrawBall(SKCanvas canvas, Tone tone)
    {
        new PaperPiece(Disc(110, 110, 98), tone, c => c.Dot(76, 70, 30, 20, White.Fade(0.9f)), 18).Draw(canvas, 4);
        // The golden ball is known by its tone alone, so its picture must pass Yuzu itself to get
        // the star.
        if (tone == Yuzu)
            canvas.Fill(Star(110, 118, 40), Rgb(0xFFF3C4));
    }
}
