using System;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What many fields have behind them. Far things have no ink lines, only a lit edge.</summary>
static class PaperScenery
{
    /// <summary>Hills are that high; the next layer covers their foot.</summary>
    public const float Foot = 240;

    /// <summary>Down to the lower edge of the view.</summary>
    public const float ToBottom = 999;

    /// <summary>A flat piece, shaded at its right and lower edge.</summary>
    public static void Cut(
        this SKCanvas canvas, SKPath shape, Tone tone, float shade = 8, float lit = 0.28f, Action<SKCanvas>? details = null)
    {
        canvas.Fill(shape, tone.Base);
        canvas.Within(shape, c =>
        {
            details?.Invoke(c);
            if (shade > 0)
                c.Fill(shape.Without(shape.At(-shade, -shade * 0.35f)), tone.Shade);
            if (lit > 0)
                c.Line(shape, White.Fade(lit), 5);
        });
    }

    public static SKPath Hill(float y, float height, int waves, float phase, float depth = Foot) => Build(b =>
    {
        const float margin = 20, step = 8;
        var bottom = MathF.Min(Bottom + margin, y + depth);
        b.MoveTo(-margin, bottom);
        for (var x = -margin; x <= Width + margin; x += step)
            b.LineTo(x, Crest(x, y, height, waves, phase));
        b.LineTo(Width + margin, bottom);
        b.Close();
    });

    /// <summary>The right edge of hills meets their left one.</summary>
    public static float Crest(float x, float y, float height, int waves, float phase)
    {
        var angle = x / Width * MathF.Tau;
        return y - (MathF.Sin(angle * waves + phase) + 0.35f * MathF.Sin(angle * (2 * waves + 1) + phase * 1.7f)) * height;
    }

    /// <summary>Hills cut from a pile of paper, each sheet a little lower and darker.</summary>
    public static void Pile(
        SKCanvas canvas, float y, float height, int waves, float phase, SKColor top, SKColor low, int sheets = 3, float depth = Foot)
    {
        for (var i = 0; i < sheets; i++)
            canvas.Cut(
                Hill(y + i * 15, height * (1 - i * 0.16f), waves, phase + i * 0.12f, depth),
                top.Mix(low, i / MathF.Max(1, sheets - 1)), 0, 0.34f);
    }

    public static void Clouds(SKCanvas canvas, params ReadOnlySpan<(float X, float Y, float Scale)> clouds)
    {
        foreach (var (x, y, scale) in clouds)
            Around(x, at => Backdrop.Cloud(canvas, at, y, scale, White, Rgb(0xD3ECF7), Top));
    }

    public static void RoundTree(SKCanvas canvas, float x, float y, float scale, Tone leaves)
    {
        canvas.Fill(x - 3 * scale, y - 26 * scale, 6 * scale, 28 * scale, Rgb(0xA58A7E));
        var crown = Oval(-12, -38, 17, 16).With(Oval(13, -37, 17, 16)).With(Oval(0, -54, 18, 17));
        canvas.Cut(crown.At(x, y, scale), leaves, 7 * scale, 0.3f);
    }

    public static void Fir(SKCanvas canvas, float x, float y, float scale, Tone leaves)
    {
        canvas.Fill(x - 3 * scale, y - 14 * scale, 6 * scale, 16 * scale, Rgb(0x8C7468));
        canvas.Cut(Polygon(x - 19 * scale, y - 12 * scale, x, y - 72 * scale, x + 19 * scale, y - 12 * scale), leaves, 9 * scale, 0.25f);
    }
}
