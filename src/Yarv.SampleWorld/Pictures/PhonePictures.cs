using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The phone itself: a case that stretches, and what its screen shows behind the apps.</summary>
static class PhonePictures
{
    static readonly Tone Body = new(0x51478A, 0x352C63, 0x7A6DB8);

    public static IEnumerable<Picture> All()
    {
        yield return Picture.Element("phone/case", 140, 200, new(50, 62, 50, 84), DrawCase, drop: 8);
        yield return Picture.Sized("phone/wallpaper", 480, 800, DrawWallpaper) with { Scale = 1.5f };
        yield return Picture.Sized("phone/bar", 24, 40, canvas => canvas.Fill(0, 0, 24, 40, Ink.Base.Fade(0.35f)));
        yield return new Picture("phone/home", new(-26, -26, 26, 26), canvas =>
        {
            new PaperPiece(Disc(0, 0, 21), Paper, ShadeWidth: 4).Draw(canvas);
            canvas.Line(Rounded(-7, -7, 14, 14, 4), Ink, 3);
        });
    }

    static void DrawCase(SKCanvas canvas)
    {
        canvas.Fill(Rounded(-3, 5, 146, 206, 47), Ink.Base.Fade(0.2f));
        var outline = Rounded(0, 0, 140, 200, 44);
        canvas.Outlined(outline, Body.Shade);
        var face = Rounded(0, 0, 140, 192, 44);
        canvas.Fill(face, Body.Base);
        canvas.Fill(face.Without(Rounded(-2, 5, 144, 240, 44)), Body.Light);
        canvas.Line(Rounded(17, 40, 106, 92, 12), Ink, 5);
        canvas.Fill(Rounded(17, 40, 106, 92, 12), Sky.Light);
    }

    static void DrawWallpaper(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, 480, 800), Rgb(0x7FD0EE), Rgb(0xC7EDE8), Rgb(0xFFF3D6));
        foreach (var (x, y, scale) in new[] { (110f, 150f, 0.9f), (370f, 240f, 0.7f), (250f, 90f, 0.5f) })
            Backdrop.Cloud(canvas, x, y, scale, White, Rgb(0xD3ECF7));
        Backdrop.Layer(canvas, Backdrop.Hills(480, 820, 600, 26, 2, 0.6f), Rgb(0xB9E8D8));
        Backdrop.School(canvas, 330, 606, 0.7f, SchoolPaint.Day);
        Backdrop.Layer(canvas, Backdrop.Hills(480, 820, 650, 20, 2, 2.8f), Rgb(0x93D8B2));
        Backdrop.Layer(canvas, Backdrop.Hills(480, 820, 720, 16, 3, 1.2f), Rgb(0x6CC290));
    }
}
