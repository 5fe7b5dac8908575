using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Pupils as large as they get, cut out of paper, and the strips that cross behind them.</summary>
static class IntroductionPictures
{
    public const float Width = 540;
    public const float Height = 660;

    /// <summary>Of the figure, so that the page ends at its knees.</summary>
    const float Size = 2.2f;

    static readonly CutoutStyle Style = new() { Line = 3.4f, InnerLine = 1.9f, Border = 9 };

    public static IEnumerable<Picture> All()
    {
        foreach (var look in new[] { Cast.Hinata, Cast.Sota, Cast.Tsumugi, Cast.Riku })
            yield return Picture.Sized($"introduction/{look.Name}", Width, Height, canvas =>
                HumanDrawing.Build(look, Pose.Wave, Mood.Joy).Draw(canvas, Width / 2, Height + 64, Size, Style)) with { Scale = 1.5f };
        yield return Picture.Sized("introduction/dots", 576, 1024, DrawDots) with { Scale = 1 };
        yield return Strip("teal", Teal);
        yield return Strip("coral", Coral);
    }

    static Picture Strip(string name, Tone tone) => Picture.Sized($"introduction/strip_{name}", 760, 200, canvas =>
    {
        canvas.Fill(0, 8, 760, 184, Paper.Base);
        canvas.Fill(0, 18, 760, 164, tone.Base);
        for (var x = -80; x < 760; x += 56)
            canvas.Fill(Svg($"M{x},182 L{x + 90},18 H{x + 112} L{x + 22},182 Z"), tone.Light.Fade(0.35f));
    });

    /// <summary>Denser towards the lower edge.</summary>
    static void DrawDots(SKCanvas canvas)
    {
        const int step = 36;
        const float rowStep = PanelCharacterCutIn.DotPitch / 2;     // every other row is alike
        for (var row = 0; row * rowStep <= 1024; row++)
            for (var x = row % 2 * step / 2; x <= 576; x += step)
                canvas.Dot(x, row * rowStep, 2 + 9 * row * rowStep / 1024, Yuzu.Base.Fade(0.55f));
    }
}
