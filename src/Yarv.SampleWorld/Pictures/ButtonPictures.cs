/*
 * Builds the pictures that buttons lie on and hands them out from All one by one, as names with
 * paint delegates. Large, Small and Round fix the measures of a picture and the Draw methods paint
 * into those same measures, so a size or radius changed in one place has to be changed in the
 * other too. A raised ground shows a strip of its shade below the face, while a pressed one starts
 * lower and shows a thinner strip. The round ground that is off shares DrawCoin with the raised
 * ones and differs in tone and line.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Grounds of buttons: four papers, each as it lies, pressed, and one that can't be pressed.</summary>
static class ButtonPictures
{
    const float Thickness = 7;
    const float PressedDrop = 5;
    /// <summary>
    /// Has to stand above Tones: static fields are set in the order of the text, and Tones reads
    /// this value.
    /// </summary>
    static readonly Tone PaperTone = new(Paper.Base, Paper.Shade, White);

    static readonly (string Name, Tone Tone)[] Tones = [("yuzu", Yuzu), ("teal", Teal), ("paper", PaperTone), ("coral", Coral)];

    public static IEnumerable<Picture> All()
    {
        foreach (var (name, tone) in Tones)
        {
            yield return Large($"ui/button_{name}", canvas => DrawUp(canvas, 70, 22, tone));
            yield return Large($"ui/button_{name}_pressed", canvas => DrawPressed(canvas, 70, 22, tone));
            yield return Small($"ui/button_small_{name}", canvas => DrawUp(canvas, 48, 15, tone));
            yield return Small($"ui/button_small_{name}_pressed", canvas => DrawPressed(canvas, 48, 15, tone));
            yield return Round($"ui/round_{name}", canvas => DrawRound(canvas, tone));
            yield return Round($"ui/round_{name}_pressed", canvas => DrawRoundPressed(canvas, tone));
        }
        yield return Large("ui/button_off", canvas => DrawOff(canvas, 70, 22));
        yield return Small("ui/button_small_off", canvas => DrawOff(canvas, 48, 15));
        yield return Round("ui/round_off", canvas => DrawCoin(canvas, Off, OffLine));
    }

    /// <summary>
    /// The border is the corner radius plus 2, and at the foot the thickness as well: 22 + 2 = 24
    /// and 24 + 7 = 31. Small follows the same sum with its radius of 15.
    /// </summary>
    static Picture Large(string name, System.Action<SKCanvas> paint) =>
        Picture.Element(name, 70, 70, new(24, 24, 24, 31), paint);

    static Picture Small(string name, System.Action<SKCanvas> paint) =>
        Picture.Element(name, 48, 48, new(17, 17, 17, 24), paint);

    /// <summary>
    /// The height of 61 is a coin of 56 plus the 5 by which its lower disc is moved down.
    /// </summary>
    static Picture Round(string name, System.Action<SKCanvas> paint) =>
        Picture.Element(name, 56, 61, default, paint);

    static void DrawUp(SKCanvas canvas, float size, float radius, Tone tone)
    {
        canvas.Fill(Rounded(-3, 5, size + 6, size + 3, radius + 3), Ink.Base.Fade(0.2f));
        var body = Rounded(0, 0, size, size, radius);
        canvas.Outlined(body, tone.Shade);
        var face = Rounded(0, 0, size, size - Thickness, radius);
        canvas.Fill(face, tone.Base);
        // Cutting a copy that starts 4.5 lower out of the face leaves a bright rim along the top.
        // The copy is also taller, so no rim is left at the foot.
        canvas.Fill(face.Without(Rounded(-2, 4.5f, size + 4, size + 20, radius)), tone.Light);
    }

    static void DrawPressed(SKCanvas canvas, float size, float radius, Tone tone)
    {
        // The top sinks by 5 while the foot stays where DrawUp has it, at 70 for a large button,
        // so both states fill the same picture.
        var body = Rounded(0, PressedDrop, size, size - PressedDrop, radius);
        canvas.Outlined(body, tone.Shade);
        canvas.Fill(Rounded(0, PressedDrop, size, size - PressedDrop - 2, radius), tone.Base.Mix(tone.Shade, 0.3f));
    }

    static void DrawOff(SKCanvas canvas, float size, float radius)
    {
        var body = Rounded(0, 0, size, size, radius);
        canvas.Outlined(body, Off.Shade, lineColor: OffLine);
        canvas.Fill(Rounded(0, 0, size, size - Thickness, radius), Off.Base);
    }

    static void DrawRound(SKCanvas canvas, Tone tone)
    {
        canvas.Dot(28, 36, 31, Ink.Base.Fade(0.2f));
        DrawCoin(canvas, tone, Ink);
        canvas.Fill(Disc(28, 28, 28).Without(Disc(28, 32, 28.5f)), tone.Light);
    }

    static void DrawRoundPressed(SKCanvas canvas, Tone tone)
    {
        canvas.Line(Disc(28, 32, 28), Ink, PaperPiece.Line * 2);
        canvas.Dot(28, 32, 28, tone.Shade);
        // The inner cut keeps a thin crescent at the foot, from 58 to 60, free of this colour, so
        // the shade painted before stays visible there.
        canvas.Fill(Disc(28, 32, 28).Without(Disc(28, 58, 29).Without(Disc(28, 30, 28))), tone.Base.Mix(tone.Shade, 0.3f));
    }

    static void DrawCoin(SKCanvas canvas, Tone tone, SKColor line)
    {
        var body = Disc(28, 28, 28).With(Disc(28, 33, 28));
        canvas.Outlined(body, tone.Shade, lineColor: line);
        canvas.Dot(28, 28, 28, tone.Base);
    }
}
