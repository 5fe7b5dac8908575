/*
 * Builds the layers of a title scene, from the sky to the hanging letters, and tells where they
 * belong. Strips made through Stage are drawn in stage coordinates and anchored at their own
 * middle, so PlaceOf can answer with that anchor. Figures, clouds, sun, school and letters are
 * drawn around an origin instead and have an entry in Places under the same name. Some of those
 * positions recur as plain numbers in DrawSky and DrawGround, so moving the sun or a figure means
 * changing both.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// The title's stage, back to front. <see cref="PlaceOf"/> tells where each piece stands on the stage of 576 × 1024.
/// </summary>
static class TitlePictures
{
    const float Width = 576;
    const float Height = 1024;
    /// <summary>
    /// The line on which the figures stand. The hill strips end at 840, 28 below it, where the
    /// ground painted after them hides the cut.
    /// </summary>
    const float GroundY = 812;
    static readonly SKColor Cloud = Rgb(0xFFD9C2);
    static readonly SKColor CloudShade = Rgb(0xE9A6A6);

    /// <summary>
    /// Strokes are centre lines, which Outline thickens, and threads are x positions relative to
    /// the letter's middle. The tone also picks the pattern: DrawPattern tests for three tones, and
    /// logo_r, with one of its own, gets the grid.
    /// </summary>
    static readonly (string Name, string Stroke, Tone Tone, float Turn, float[] Threads)[] Letters =
    [
        ("title/logo_y", "M12,8 L52,66 M92,8 L52,66 L52,128", Coral, -7, [-38, 38]),
        ("title/logo_a", "M8,128 L50,12 L92,128 M26,90 H74", Yuzu, 4, [5]),
        ("title/logo_r", "M17,130 V14 H53 A33,33 0 0 1 53,80 H17 M50,80 L88,130", new(0x2DB5AB, 0x0F6B6C), -3, [-18]),
        ("title/logo_v", "M8,8 L50,122 L92,8", Violet, 6, [-32, 42]),
    ];

    /// <summary>
    /// Keys must match the names in All: for a name not found here, PlaceOf falls back to the
    /// anchor without an error.
    /// </summary>
    static readonly Dictionary<string, SKPoint> Places = new()
    {
        ["title/sun"] = new(400, 600),
        ["title/cloud_left"] = new(74, 396),
        ["title/cloud_right"] = new(516, 440),
        ["title/cloud_small"] = new(300, 468),
        ["title/school"] = new(170, 672),
        ["title/sota"] = new(112, GroundY - 4),
        ["title/hinata"] = new(318, GroundY - 36),
        ["title/snail"] = new(448, GroundY - 3),
        ["title/crow"] = new(484, 596),
        ["title/logo_y"] = new(107, 212),
        ["title/logo_a"] = new(228, 198),
        ["title/logo_r"] = new(348, 214),
        ["title/logo_v"] = new(469, 202),
    };

    /// <summary>Where a piece's anchor lies, from the stage's upper left corner, y down.</summary>
    public static SKPoint PlaceOf(Picture piece) => Places.GetValueOrDefault(piece.Name, piece.Anchor);

    /// <summary>
    /// Runs lazily, making each picture as the caller reaches it and new ones at each enumeration.
    /// The order of the yields is the order of the layers.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        yield return Stage("title/sky", 0, 1024, DrawSky);
        yield return Stage("title/stars", 0, 320, DrawStars);
        yield return new Picture("title/sun", new(-100, -100, 100, 100), canvas =>
        {
            canvas.Dot(0, 0, 96, Rgb(0xFFF0BE).Fade(0.5f));
            canvas.Dot(0, 0, 74, Rgb(0xFFF6D6));
        });
        yield return Backdrop.HangingCloud("title/cloud_left", 0.95f, Cloud, CloudShade, 400);
        yield return Backdrop.HangingCloud("title/cloud_right", 0.82f, Cloud, CloudShade, 440);
        yield return Backdrop.HangingCloud("title/cloud_small", 0.45f, Rgb(0xFFE6CB), Rgb(0xF3B9A8), 0);
        yield return Stage("title/hills_far", 560, 840, canvas =>
        {
            Backdrop.Layer(canvas, Hills(640, 26, 1.3f, 86), Rgb(0xDE8F9C));
            Backdrop.Layer(canvas, Hills(690, 34, 3.7f, 100), Rgb(0xA972A8), 0.28f);
        });
        yield return new Picture("title/school", new(-170, -216, 170, 4),
            canvas => Backdrop.School(canvas, 0, 0, 1.3f, SchoolPaint.Evening));
        yield return Stage("title/hills_middle", 580, 840, DrawTrees);
        yield return Stage("title/hills_near", 730, 840, canvas => Backdrop.Layer(canvas, Hills(762, 12, 0.4f, 50), Rgb(0x4C6C94), 0.26f));
        yield return Stage("title/ground", 730, 1024, DrawGround);

        yield return Actor("title/sota",
            canvas => HumanDrawing.Build(Cast.Sota, Pose.Run, Mood.Joy, "spear").Draw(canvas, 0, 0, 0.68f, ActorStyle));
        yield return Actor("title/hinata",
            canvas => HumanDrawing.Build(Cast.Hinata, Pose.Jump, Mood.Joy, "sword").Draw(canvas, 0, 0, 0.68f, ActorStyle));
        yield return Snail("title/snail");
        yield return Actor("title/crow",
            canvas => MonsterBook.Get(2006).Whole.Draw(canvas, 0, 0, 0.5f, ActorStyle with { IsMirrored = true, Turn = -6 }));

        // Outline is called inside the callback, so a letter's path is worked out when it is
        // painted, not while the pictures are listed.
        foreach (var (name, stroke, tone, turn, threads) in Letters)
            yield return new Picture(name, new(-92, -290, 92, 146), canvas => DrawLetter(canvas, Outline(stroke), tone, turn, threads));
    }

    static readonly CutoutStyle ActorStyle = new() { Line = 3.4f, InnerLine = 1.9f };

    // A strip across the whole stage, drawn where it stands.
    static Picture Stage(string name, float top, float bottom, Action<SKCanvas> paint) =>
        new(name, new(0, top, Width, bottom), paint) { Anchor = new(Width / 2, (top + bottom) / 2) };

    /// <summary>
    /// Under a name other than title/snail the picture has no entry in Places, and PlaceOf answers
    /// with its anchor.
    /// </summary>
    public static Picture Snail(string name) =>
        Actor(name, canvas => MonsterBook.Get(2007).Whole.Draw(canvas, 0, 0, 0.6f, ActorStyle with { IsMirrored = true }));

    static Picture Actor(string name, Action<SKCanvas> paint) => new(name, new(-110, -230, 110, 20), paint);

    static SKPath Hills(float y, float height, float phase, float length) => Build(b =>
    {
        b.MoveTo(-20, Height);
        // Two sines of unlike pace make an uneven ridge that stays within 1.35 × height of y: with
        // 640 and 26, between about 605 and 675. A main swell is 2π × length long, about 540 for a
        // length of 86. The sides lie beyond the stage's edges, out of sight.
        for (float x = -20; x <= Width + 20; x += 6)
            b.LineTo(x, y - (MathF.Sin(x / length + phase) + 0.35f * MathF.Sin(x / length * 2.3f + phase * 1.7f)) * height);
        b.LineTo(Width + 20, Height);
        b.Close();
    });

    static void DrawSky(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, Width, 800), Rgb(0x5A55A8), Rgb(0xA374B8), Rgb(0xF2907F), Rgb(0xFFC97D), Rgb(0xFFEBB8));
        // Goes on in the last colour of the gradient, which ends at 800, so no seam shows.
        canvas.Fill(0, 800, Width, 224, Rgb(0xFFEBB8));
        // The rays spread from (400, 600), the sun's entry in Places.
        for (int i = 0; i < 16; i++)
            canvas.Fill(Polygon(0, 0, 640, -46, 640, 46).At(400, 600, 1, i * 22.5f + 6), White.Fade(0.07f));
    }

    static void DrawStars(SKCanvas canvas) => Backdrop.HangingStars(
        canvas, Rgb(0xFFF0C0), 0.35f, (40, 250, 9), (112, 64, 7), (520, 286, 10), (470, 58, 7), (288, 44, 8), (556, 92, 6), (20, 120, 6));

    static void DrawTrees(SKCanvas canvas)
    {
        Backdrop.Layer(canvas, Hills(712, 16, 5.2f, 70), Rgb(0x7A5AA3), 0.26f);
        for (int i = 0; i < 7; i++)
        {
            // Even trees are round at scale 1.3 and odd ones pointed at 1.6, with feet between 704
            // and 712. Number 5 is left out, which opens a gap at x = 480.
            float x = 10 + i * 94, y = 712 - MathF.Abs(MathF.Sin(i * 2.1f)) * 8, scale = 1.3f + 0.3f * (i % 2);
            if (i % 2 == 0)
                Backdrop.RoundTree(canvas, x, y, scale, Rgb(0x664B95), Rgb(0x503B80));
            else if (i != 5)
                Backdrop.PointedTree(canvas, x, y, scale, Rgb(0x664B95), Rgb(0x503B80));
        }
    }

    static void DrawGround(SKCanvas canvas)
    {
        // Looks the prop up during painting, so the props must be in the book by then.
        void Put(string prop, float x, float scale) => canvas.Place(x, GroundY, scale, 0, PictureBook.Get($"prop/{prop}").Paint);
        // Bushes precede the ground, which paints over whatever of them lies below its line; the
        // tufts come after it and stay on top.
        Put("bush", 40, 1);
        Put("bush", 548, 1.1f);
        // The ground's points are relative to its line, hence the shift. It must be undone before
        // the tufts and shadows, which add GroundY themselves. The depth of 1024 - 812 + 20 = 232
        // runs 20 past the stage's foot.
        canvas.Translate(0, GroundY);
        GroundDrawing.Draw(canvas, GroundPaper.Plain, [new(-10, 0), new(Width + 10, 0)], Height - GroundY + 20, false, 0.1f);
        canvas.Translate(0, -GroundY);
        Put("tuft", 196, 1);
        Put("tuft", 404, 0.9f);
        // The x values repeat those of sota, hinata and snail in Places. As the shadows belong to
        // the ground, hinata's stays down there while the figure is placed 36 above the line.
        foreach (var (x, width) in new[] { (112f, 34f), (318f, 30f), (448f, 58f) })
            canvas.Dot(x, GroundY + 2, width, 6, Ink.Base.Fade(0.26f));
    }

    // A letter of thick card on a white border, hanging from its threads.
    static void DrawLetter(SKCanvas canvas, SKPath letter, Tone tone, float turn, float[] threads)
    {
        const float thickness = 9;
        // Drawn before the turn, so the threads hang straight while the letter tilts.
        foreach (float x in threads)
            canvas.Line(x, -290, x, -40, White.Fade(0.85f), 2.4f);

        // Turns what follows about the letter's middle; the method does not undo it.
        canvas.RotateDegrees(turn);
        // Builds up from the back: shadow, white border, dark outline, the card's side 9 lower,
        // then the face. Strokes straddle the contour, so 32 reaches 16 outside it and 13 reaches
        // 6.5, which leaves 9.5 of white.
        canvas.Line(letter.At(0, 15), Rgb(0x3A2A6B).Fade(0.35f), 32);
        canvas.Line(letter, Paper, 32);
        canvas.Line(letter, Ink, 13);
        canvas.Line(letter.At(0, thickness), Ink, 13);
        canvas.Fill(letter.At(0, thickness), tone.Shade);
        canvas.Outlined(letter, tone.Base, 1);
        canvas.Within(letter, c =>
        {
            // What the letter moved by (3, 6) leaves uncovered is a thin rim along the upper and
            // left edges, painted lighter as if lit from there.
            c.Fill(letter.Without(letter.At(3, 6)), tone.Base.Mix(White, 0.5f));
            DrawPattern(c, tone);
        });
    }

    static void DrawPattern(SKCanvas canvas, Tone tone)
    {
        // The marks run past the letter's edges and count on the clip that DrawLetter has set. In
        // the dotted pattern odd rows shift by 10, half a step.
        for (int i = -80; i < 90; i += 20)
            if (tone == Coral)
                canvas.Fill(Polygon(i, 80, i + 8, 80, i + 58, -80, i + 50, -80), White.Fade(0.16f));
            else if (tone == Yuzu)
                for (int k = 0; k < 9; k++)
                    canvas.Dot(i + k % 2 * 10, -70 + k * 17, 3, White.Fade(0.4f));
            else if (tone == Violet)
                canvas.Line(-90, i, 90, i, White.Fade(0.2f), 5);
            else
            {
                canvas.Line(i, -90, i, 90, White.Fade(0.16f), 2);
                canvas.Line(-90, i, 90, i, White.Fade(0.16f), 2);
            }
    }

    static SKPath Outline(string stroke)
    {
        // A miter limit of 3 just keeps the tips of logo_a and logo_v sharp, as their ratios are
        // about 2.94 and 2.89. A slightly narrower letter would pass 3 and have its tip cut flat.
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 33, StrokeJoin = SKStrokeJoin.Miter, StrokeMiter = 3 };
        using var strip = pen.GetFillPath(Svg(stroke));
        // Merges overlapping bars, such as the arms and stem of logo_y, into one contour, so that
        // no inner edges appear when it is outlined. The result is a path of its own and outlives
        // strip, which is disposed on return.
        var letter = strip.Simplify();
        // Brings the middle of the stroke's box to the origin, about which DrawLetter turns: the
        // fork of logo_y at (52, 66) lands at (2, 0).
        return letter.With(letter.Inked(7)).At(-50, -66);
    }
}
