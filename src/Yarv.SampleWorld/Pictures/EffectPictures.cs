/*
 * Lists the small pictures for effects and emotions, each a name, bounds around the origin and a
 * lambda that paints it on a canvas. Most go through Square, emotions through Emotion, which adds
 * the prefix and one common size; the slashes and the light aren't square and build their Picture
 * directly. Simple shapes are painted in place, the others by the Draw methods, and no state is
 * kept here between them. Within one picture the order of calls is the order of layers, so a later
 * shape covers an earlier one.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What particles and blows are made of, and the marks that show a feeling.</summary>
static class EffectPictures
{
    /// <summary>
    /// The list is made anew on each call, but its lambdas paint only when run, and an icon is
    /// looked up just then. Each half size has to hold the outline as well as the shape: the ring
    /// of radius 46 gets 52.
    /// </summary>
    public static IEnumerable<Picture> All() =>
    [
        Square("effect/puff", 34, c => DrawPuff(c, Paper)),
        Square("effect/dust", 26, c => DrawPuff(c, new(0xF3E0BE, 0xD0B083))),
        Square("effect/smoke", 34, c => DrawPuff(c, new(0x8E86A8, 0x5E5679))),
        Square("effect/burst", 36, DrawBurst),
        new("effect/slash", new(-110, -110, 110, 60), c => DrawSlash(c, Rgb(0xFFDD66))),
        new("effect/slash_final", new(-110, -110, 110, 60), c => DrawSlash(c, Coral)),
        Square("effect/ring", 52, c => c.Ring(0, 0, 46, White, 7)),
        Square("effect/glow", 32, c =>
        {
            // Discs of radius 30, 23, 16 and 9 lie on each other, so the faint white adds up in
            // steps towards the centre.
            for (int i = 0; i < 4; i++)
                c.Dot(0, 0, 30 - i * 7, White.Fade(0.25f));
        }),
        Square("effect/star", 20, c => new PaperPiece(Star(0, 1, 15, 0.54f), Yuzu).Draw(c, 2.4f)),
        Square("effect/spark", 18, c => c.Fill(Star(0, 0, 16, 0.3f, 4), White)),
        Square("effect/bit", 8, c => c.Fill(Rounded(-6, -6, 12, 12, 1.5f), White)),
        Square("effect/ribbon", 16, c => c.Line("M-11,5 Q-6,-8 0,0 T11,-5", White, 5)),
        Square("effect/plus", 18, c => new PaperPiece(Svg("M-5,-14 H5 V-5 H14 V5 H5 V14 H-5 V5 H-14 V-5 H-5 Z"), Leaf).Draw(c, 2.4f)),
        Square("effect/drop", 18, c => new PaperPiece(Blob("0,-14! 9,0 7,10 0,13 -7,10 -9,0"), Sky).Draw(c, 2.4f)),
        Square("effect/flame", 20, DrawFlame),
        Square("effect/leaf", 20, c => new PaperPiece(Blob("13,-14! 14,2 5,12 -6,10 -11,4 -8,-7 2,-13"), Leaf).Draw(c, 2.4f)),
        Square("effect/shade", 20, c => new PaperPiece(Svg("M4,-15 A15,15 0 1 0 15,6 A12,12 0 0 1 4,-15 Z"), Violet).Draw(c, 2.4f)),
        Square("effect/glue", 22, c => new PaperPiece(Blob("0,-15 13,-10 16,4 6,15 -8,13 -16,3 -11,-11"), Snow, ShadeWidth: 5).Draw(c, 2.6f)),
        Square("effect/swirl", 17, c => Strokes(c, "M0,0 Q4,-5 6,0 Q6,7 -1,8 Q-10,7 -10,-1 Q-9,-11 2,-12", Violet)),
        Square("effect/arrow", 34, DrawArrow),
        Square("effect/tape", 20, c => new PaperPiece(Disc(0, 0, 16).Without(Disc(0, 0, 7)), Coral, inner => inner.Line(Disc(0, 0, 11.5f), Coral.Light, 2)).Draw(c, 2.4f)),
        new("effect/light", new(-190, -20, 20, 20), c =>
        {
            c.Fill(Polygon(-188, -5, 0, -17, 0, 17, -188, 5).With(Disc(0, 0, 17)), Yuzu.Light.Fade(0.6f));
            c.Fill(Polygon(-188, -2, 0, -8, 0, 8, -188, 2).With(Disc(0, 0, 8)), White);
        }),
        Square("effect/seal_here", 44, c =>
        {
            c.Dot(0, 0, 40, White.Fade(0.85f));
            // Twelve dashes 30 degrees apart close the circle. Their outer corners are about 42.4
            // from the centre, just inside the half size of 44.
            for (var i = 0; i < 12; i++)
                c.Fill(Rounded(-6, -42, 12, 5, 2).Turned(i * 30), Coral);
            c.Write("印", 0, 0, 46, Coral);
        }),
        Square("effect/sealed", 44, c =>
        {
            c.Ring(0, 0, 38, Coral, 6);
            c.Write("済", 0, 0, 46, Coral);
        }),

        Emotion("heart", c => IconBook.Get("heart").Draw(c, 0, 0, 0.8f, CutoutStyle.Icon)),
        Emotion("anger", c => Strokes(c, "M-4,-14 Q-3,-4 -13,-4 M4,-14 Q3,-4 13,-4 M-4,14 Q-3,5 -13,5 M4,14 Q3,5 13,5", Coral)),
        Emotion("sweat",
            c => new PaperPiece(Blob("0,-18! 11,1 9,13 0,17 -9,13 -11,1"), Sky, d => d.Line("M-5,5 Q-5,10 -1,12", White, 3)).Draw(c, 2.4f)),
        Emotion("question", c => Strokes(c, "M-8,-8 Q-8,-17 0,-17 Q9,-17 9,-9 Q9,-4 0,1 V5 M0,15 v0.1", Teal)),
        Emotion("surprise", c => Strokes(c, "M-7,-16 L-4,3 M-2,14 v0.1 M9,-16 L6,3 M6,14 v0.1", Coral)),
        Emotion("note", c => Strokes(c, "M-7,10 V-14 L11,-17 V7 M-11,11 h1 M7,8 h1", Violet)),
        Emotion("sleep", c => Strokes(c, "M-13,-2 H0 L-13,13 H0 M4,-16 H14 L4,-5 H14", Sky)),
        Emotion("sparkle", c =>
        {
            foreach (var (x, y, size) in new[] { (-7f, 4f, 14f), (10f, -9f, 10f), (10f, 12f, 7f) })
                new PaperPiece(Star(x, y, size, 0.34f, 4), Yuzu, ShadeWidth: 2).Draw(c, 2.4f);
        }),
        Emotion("tears", c =>
        {
            // Dividing x by 3 also sets the height: the left drop goes to (-9, -3), the right one
            // to (9, 3), so they hang unevenly.
            foreach (float x in new[] { -9f, 9f })
                new PaperPiece(Blob("0,-16! 7,2 5,11 0,13 -5,11 -7,2").At(x, x / 3), Sky).Draw(c, 2.4f);
        }),
        Emotion("idea", c => IconBook.Get("bulb").Draw(c, 0, 0, 0.8f, CutoutStyle.Icon)),
        Emotion("silence", c => Strokes(c, "M-12,2 v0.1 M0,2 v0.1 M12,2 v0.1", Ink.Shade)),
        Emotion("star", c => IconBook.Get("star").Draw(c, 0, 0, 0.8f, CutoutStyle.Icon)),
    ];

    static Picture Square(string name, float half, Action<SKCanvas> paint) => new(name, new(-half, -half, half, half), paint);

    static Picture Emotion(string name, Action<SKCanvas> paint) => Square($"emotion/{name}", 24, paint);

    /// <summary>
    /// Draws the same path twice, wide in ink and then narrower in the tone, which leaves (11 -
    /// 5.6) / 2 = 2.7 of ink on either side. A "v0.1" in a path is a stroke of almost no length
    /// that shows as a dot.
    /// </summary>
    static void Strokes(SKCanvas canvas, string svg, Tone tone)
    {
        canvas.Line(svg, Ink, 11);
        canvas.Line(svg, tone, 5.6f);
    }

    /// <summary>
    /// The whole cloud is filled with the shade first. The lighter copy is moved up and left but
    /// kept within the cloud's outline, so a shaded rim remains at the lower right.
    /// </summary>
    static void DrawPuff(SKCanvas canvas, Tone tone)
    {
        var cloud = Disc(-10, 6, 14).With(Disc(8, -8, 16)).With(Disc(12, 9, 12)).With(Disc(-9, -9, 11));
        canvas.Fill(cloud, tone.Shade);
        canvas.Within(cloud, c => c.Fill(cloud.At(-3, -5), tone.Base));
    }

    static void DrawFlame(SKCanvas canvas) =>
        new PaperPiece(
            Blob("0,-16! 9,-4 11,6 5,14 -5,14 -11,6 -8,-3"), Coral, c => c.Fill(Blob("0,-3! 5,6 2,13 -3,13 -5,6"), Yuzu)).Draw(canvas, 2.4f);

    /// <summary>
    /// The head begins at 12 while the shaft ends at 14, so they overlap and no gap shows. The tip
    /// at 30 leaves 4 for the outline within the half size of 34.
    /// </summary>
    static void DrawArrow(SKCanvas canvas) => new Cutout()
        .Add(Limb(-28, 0, 2.4f, 14, 0, 2.4f), Wood, shade: 1)
        .Add(Polygon(12, -8, 30, 0, 12, 8), Steel, shade: 2)
        .Add(Polygon(-30, -8, -18, 0, -30, 8, -24, 0), Coral, shade: 0)
        .Draw(canvas);

    static void DrawBurst(SKCanvas canvas)
    {
        var burst = Star(0, 0, 30, 0.5f, 8);
        canvas.Outlined(burst, Yuzu, 2.5f);
        // Eight points repeat every 45 degrees, so a turn of 12 sets the inner star's points off
        // from the outer ones.
        canvas.Fill(Star(0, 0, 18, 0.5f, 8).Turned(12), White);
    }

    // A crescent that runs thin at its beginning.
    static void DrawSlash(SKCanvas canvas, SKColor color)
    {
        var outer = Crescent(92, 0, 26);
        canvas.Outlined(outer, color, lineColor: White);
        // The white crescent has a radius 2 smaller, begins a fifth of the way along and is
        // thinner, so the colour stays visible around it and alone at the thin beginning.
        canvas.Fill(Crescent(90, 0.2f, 14), White);
    }

    /// <summary>
    /// Walks along the outer arc and back along an inner one whose distance varies, then closes the
    /// outline. The begin value is the share of the full sweep to skip, from 0 to below 1.
    /// </summary>
    static SKPath Crescent(float radius, float begin, float thickness) => Build(b =>
    {
        const int steps = 30;
        // Turns a share of the sweep into radians, from -168 degrees at 0 to 10 degrees at 1. A
        // begin of 0.2 starts at -132.4.
        float Angle(float t) => (-168 + 178 * t) * MathF.PI / 180;
        for (int i = 0; i <= steps; i++)
        {
            var point = OnCircle(default, radius, Angle(begin + (1 - begin) * i / steps));
            if (i == 0)
                b.MoveTo(point);
            else
                b.LineTo(point);
        }
        // Runs backwards so that the outline doesn't cross itself.
        for (int i = steps; i >= 0; i--)
        {
            float t = i / (float)steps;
            // The width grows from 0 at the beginning and is cut down over about the last tenth.
            // With a thickness of 26 it is 0 at t = 0, about 22.7 at 0.9 and 3.9 at 1, so the end
            // stays slightly blunt.
            float width = thickness * MathF.Pow(t, 1.3f) * MathF.Min(1, (1 - t) * 9 + 0.15f);
            b.LineTo(OnCircle(default, radius - width, Angle(begin + (1 - begin) * t)));
        }
        b.Close();
    });
}
