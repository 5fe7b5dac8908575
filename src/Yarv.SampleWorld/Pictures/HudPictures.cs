/*
 * Yields the pad's barred signs, the dark window, the turns of the coin and the layers of the
 * cut-ins. All is an iterator whose pictures hold drawing callbacks, so most of the work is done
 * when a picture is drawn. CutIn takes its canvas from CutInSize, and the light has the size of a
 * head layer, so that layers laid middle on middle fit together.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Parts of the HUD that nothing else has, and what flies to it.</summary>
static class HudPictures
{
    /// <summary>Turns of a spinning coin.</summary>
    public const int CoinTurns = 8;

    static readonly CutoutStyle CutInStyle = new() { Line = 3.4f, InnerLine = 2 };

    public static IEnumerable<Picture> All()
    {
        yield return Barred("pad/no_points", canvas => canvas.Fill(Blob("0,-20! 14,4 11,18 0,23 -11,18 -14,4"), Sky));
        yield return Barred("pad/no_skill", canvas => canvas.Line("M-15,-15 L15,15 M15,-15 L-15,15", Coral, 9));
        yield return Picture.Sized("hud/window", 360, 360, DrawWindow);
        for (var turn = 0; turn < CoinTurns; turn++)
        {
            // The cosine narrows the coin as it turns: 1 at turn 0, 0.71 at turn 2, and 0 at turn
            // 4, which is raised to 0.14 so that an edge stays visible. Turns 5 to 7 mirror 3 to
            // 1, so turn 7 leads smoothly back to 0. Declared inside the loop, the width is
            // captured separately for each picture.
            var width = MathF.Max(MathF.Abs(MathF.Cos(MathF.PI * turn / CoinTurns)), 0.14f);
            yield return new Picture($"hud/coin{turn}", new(-26, -26, 26, 26), canvas =>
            {
                canvas.Scale(width, 1);
                IconBook.Get("coin").Draw(canvas, 0, 0, 0.9f, CutoutStyle.Icon);
            });
        }

        foreach (var (_, look, _, _) in JobPictures.Looks)
        {
            yield return CutIn(look, "", Mood.Angry, false);
            yield return CutIn(look, "_eye0", Mood.Joy, true);
            yield return CutIn(look, "_eye1", Mood.Normal, true);
            yield return CutIn(look, "_eye2", Mood.Angry, true);
        }

        foreach (var look in Cast.Pupils)
            yield return Picture.Sized($"cutin/{look.Name}_bg", 800, 300, canvas => DrawRush(canvas, look.Eyes)) with { Scale = 1 };

        yield return Picture.Sized("cutin/light", 480, 300, canvas => canvas.Fill(Star(286, 128, 46, 0.16f, 4), White)) with { Scale = 1 };
    }

    static Picture Barred(string name, Action<SKCanvas> sign) => new(name, new(-42, -42, 42, 42), canvas =>
    {
        canvas.Dot(0, 0, 40, Ink.Base.Fade(0.72f));
        sign(canvas);
    });

    /// <summary>Black all around a clear middle.</summary>
    static void DrawWindow(SKCanvas canvas)
    {
        // The middle stays clear to 0.55 * 180 = 99 units, then darkens to full black at 180.
        // Clamp keeps the corners black, which lie about 255 from the centre.
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(
                new(180, 180), 180, [SKColors.Black.WithAlpha(0), SKColors.Black.WithAlpha(0), SKColors.Black], [0, 0.55f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(0, 0, 360, 360, paint);
    }

    /// <summary>All layers of a cut-in lie on each other by their middles. The figure goes on below the faces: the window turns over it.</summary>
    public static SKSize CutInSize(bool isHead) => new(480, isHead ? 300 : 700);

    /// <summary>Somebody's face, very near.</summary>
    static Picture CutIn(Look look, string part, Mood mood, bool isHead)
    {
        var size = CutInSize(isHead);
        return Picture.Sized($"cutin/{look.Name}{part}", size.Width, size.Height, canvas =>
        {
            // Adding half the height keeps the figure 410 below the middle in both sizes: 560 of
            // 300 for a head, 760 of 700 for the whole. Change it for one only and the eye layers
            // no longer meet the face.
            var figure = HumanDrawing.Build(look, Pose.Front, mood);
            (isHead ? figure.Only("face", "hair", "hat") : figure).Draw(canvas, 240, 410 + size.Height / 2, 1.5f, CutInStyle);
        }) with { Scale = 1.3f };   // the party's stay loaded, and are seen in motion only
    }

    static void DrawRush(SKCanvas canvas, SKColor colour)
    {
        canvas.Fill(0, 0, 800, 300, colour.Mix(Ink, 0.25f));
        for (var i = 0; i < 26; i++)
        {
            // Remainders scatter the streaks without chance, so the picture comes out the same on
            // every run. For i = 1, y is 47 and the length 247: a thin triangle from x = 71 to its
            // tip at 318.
            var (y, length) = (i * 47 % 300, 180 + i * 67 % 320);
            canvas.Fill(Polygon(i * 131 % 760 - 60, y, i * 131 % 760 - 60 + length, y + 3 + i % 4, i * 131 % 760 - 60, y + 7 + i % 5), White.Fade(0.2f + i % 3 * 0.12f));
        }
    }
}
