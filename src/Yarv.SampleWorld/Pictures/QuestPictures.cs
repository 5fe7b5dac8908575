using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The quest board, the paper of quests, and the signs on it.</summary>
static class QuestPictures
{
    const float RoofWidth = 612;

    static readonly CutoutStyle SignStyle = new() { Line = 2.2f, InnerLine = 1.5f };

    /// <summary>Signs of goals. They are white, so that each quest gives them its colour.</summary>
    static readonly Dictionary<string, Func<Cutout>> Goals = new()
    {
        ["craft"] = () => Sign(Rounded(-0.6f, -9, 7.2f, 33, 3).Turned(38)).Add(Svg("M-12,-19 L11,-19 Q18,-18 20,-9 L11,-9 L11,-6 L-12,-6 Z").Turned(38), Snow),
        ["enemy"] = () => new Cutout().Add(
            "M-19,18 Q-23,2 -18,-8 L-20,-24 L-7,-16 Q0,-18 7,-16 L20,-24 L18,-8 Q23,2 19,18 L10,13 L5,19 L0,13 L-5,19 L-10,13 Z", Snow, canvas =>
            {
                canvas.Fill(Polygon(14, -6, 4, -1, 5, 6, 12, 5).With(Polygon(-14, -6, -4, -1, -5, 6, -12, 5)), Ink);
            }),
        ["other"] = () => Sign(Rounded(-15, -23, 6, 46, 3))
            .Add("M-9,-21 Q2,-26 10,-20 Q16,-16 22,-19 L17,-8 L21,4 Q14,7 8,3 Q0,-1 -9,4 Z", Snow, shade: 4),
        ["story"] = () => new Cutout().Add("M-23,-14 Q-10,-20 0,-12 Q10,-20 23,-14 V14 Q10,8 0,16 Q-10,8 -23,14 Z", Snow, canvas =>
        {
            canvas.Line(0, -14, 0, 20, Ink, 2.6f);
            canvas.Line("M-6,-5 L-17,-8 M-6,2 L-17,-1 M6,-5 L17,-8 M6,2 L17,-1", Ink.Base.Fade(0.6f), 2.4f);
        }),
        ["person"] = () => Sign(Blob("-20,22! -19,6 -7,0 7,0 19,6 20,22!")).Add(Oval(0, -10, 11.5f, 12), Snow),
        ["ask"] = () => Sign(Disc(0, 0, 22)).Add(
            Svg("M-7,-5 Q-7,-13 0,-13 Q8,-13 8,-6 Q8,-1 0,2 V5").Inked(5), Ink.Flat, shade: 0, line: 0).Add(Disc(0, 12.5f, 3), Ink.Flat, shade: 0, line: 0),
    };

    public static IEnumerable<Picture> All() =>
    [
        .. QuestPaper.All.Append(QuestPaper.Off).Select(Mount),
        .. QuestPaper.All.Select(Sheet),
        .. QuestPaper.All.Select(Frame),
        .. Goals.Select(goal => new Picture($"quest/goal_{goal.Key}", new(-30, -30, 30, 30), canvas => goal.Value().Draw(canvas, style: SignStyle))
        {
            Frame = new(-24, -24, 24, 24),
        }),
        Picture.Element("quest/board", 120, 120, new(44), DrawBoard),
        Picture.Element("quest/leg", 40, 60, default, canvas => new PaperPiece(Rounded(0, 0, 40, 60, 4), Wood).Draw(canvas)),
        new Picture("quest/roof", new(-RoofWidth / 2, -8, RoofWidth / 2, 116), DrawRoof),
        new Picture("quest/running", new(-22, -22, 22, 22), DrawRunning),
        new Picture("quest/flag", new(-16, -16, 18, 24), DrawFlag),
        new Picture("quest/disc", new(-50, -50, 50, 50), canvas => canvas.Dot(0, 0, 47, White)),
        new Picture("quest/stamp", new(-66, -66, 66, 66), DrawStamp),
        new Picture("quest/stamp_place", new(-54, -54, 54, 54), canvas => canvas.Dashes(Disc(0, 0, 50), Rgb(0xD8B98C), 3, 9, 7)),
        new Picture("quest/pin_chick", new(-50, -110, 50, 6), canvas => MonsterBook.Get(2001).Whole.Draw(canvas, 0, 0, 0.5f)),
        Ribbon("teal", Teal),
        Ribbon("coral", Coral),
        Picture.Sized("quest/notebook", 576, 1024, DrawNotebook) with { Scale = 1 },
        Picture.Sized("quest/notebook_header", 576, 112, DrawHeader) with { Border = new(0, 30, 0, 40) },
        Picture.Sized("quest/band", 48, 46, canvas => canvas.Fill(Rounded(0, 0, 48, 80, 15), White)) with { Border = new(17, 17, 17, 4) },
    ];

    /// <summary>Ruled paper, held by a wire.</summary>
    static void DrawNotebook(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, 1024, Rgb(0xFBF6E9));
        for (var y = 128; y < 1024; y += 34)
            canvas.Fill(0, y, 576, 2, Rgb(0xBBDCEB).Fade(0.8f));
        canvas.Fill(52, 0, 2.4f, 1024, Rgb(0xF3A6A0));
        for (var y = 146; y < 930; y += 44)
        {
            canvas.Dot(22, y + 3, 7.5f, Ink.Shade.Fade(0.75f));
            var ring = Svg("M-14,2 Q2,-13 21,1").At(0, y);
            canvas.Line(ring, Ink, 10);
            canvas.Line(ring, Rgb(0xB9C8DA), 5);
            canvas.Line(ring.At(0, -1), White, 1.8f);
        }
    }

    static void DrawHeader(SKCanvas canvas)
    {
        var strip = Pinked(-4, -4, 584, 106, 24);
        canvas.Fill(strip.At(0, 6), Ink.Base.Fade(0.2f));
        new PaperPiece(strip, Teal.Flat).Draw(canvas);
    }

    static Cutout Sign(SKPath shape) => new Cutout().Add(shape, Snow);

    /// <summary>A slip with its quest's portrait on the left.</summary>
    static Picture Mount(QuestPaper paper)
    {
        const float width = 140, height = 94;
        var isOff = paper == QuestPaper.Off;
        return Picture.Element(paper.Mount, width, height, new(106, 22, 24, 28), canvas =>
        {
            canvas.Fill(Rounded(-3, 5, width + 6, height + 3, 17), Ink.Base.Fade(0.2f));
            canvas.Outlined(Rounded(0, 0, width, height, 15), paper.Tone.Shade);
            canvas.Fill(Rounded(0, 0, width, height - 5, 15), paper.Tone);
            canvas.Fill(Rounded(88, 5, width - 93, height - 15, 11), isOff ? Rgb(0xE9E3E8) : Paper);
        });
    }

    static Picture Sheet(QuestPaper paper)
    {
        const float size = 84;
        return Picture.Element(paper.Sheet, size, size, new(32, 32, 32, 40), canvas =>
        {
            canvas.Fill(Rounded(-3, 5, size + 6, size + 3, 29), Ink.Base.Fade(0.2f));
            canvas.Outlined(Rounded(0, 0, size, size, 26), paper.Tone.Shade);
            canvas.Fill(Rounded(0, 0, size, size - 8, 26), paper.Tone);
            canvas.Fill(Rounded(11, 11, size - 22, size - 30, 17), Paper);
        });
    }

    static Picture Frame(QuestPaper paper) => new(paper.Frame, new(-35, -35, 35, 42), canvas =>
    {
        canvas.Dot(0, 5, 34, Ink.Base.Fade(0.2f));
        canvas.Dot(0, 0, 33, Ink);
        canvas.Dot(0, 0, 30, paper.Tone.Shade);
        canvas.Within(Disc(0, 0, 30), c => c.Dot(0, -4, 30, paper.Tone));
    }) { Frame = new(-32, -32, 32, 32) };

    /// <summary>Felt in a wooden frame.</summary>
    static void DrawBoard(SKCanvas canvas)
    {
        canvas.Fill(Rounded(-3, 5, 126, 123, 17), Ink.Base.Fade(0.2f));
        new PaperPiece(Rounded(0, 0, 120, 120, 14), Wood, c => c.Fill(0, 112, 120, 8, Wood.Shade)).Draw(canvas);
        canvas.Outlined(Rounded(14, 12, 92, 88, 8), Rgb(0x86C992), 2.5f);
    }

    static void DrawRoof(SKCanvas canvas)
    {
        var roof = Polygon(-300, 78, -248, 0, 248, 0, 300, 78);
        canvas.Fill(roof.At(0, 9), Ink.Base.Fade(0.2f));
        new PaperPiece(roof, Coral, c =>
        {
            for (var row = 0; row < 3; row++)
                for (var x = -312f + row % 2 * 26; x < 312; x += 52)
                    c.Line(Svg("M0,0 V14 Q0,28 26,28 Q52,28 52,14 V0").At(x, row * 26), Coral.Shade.Fade(0.55f), 3);
            c.Fill(-300, 68, 600, 12, Coral.Shade);
        }).Draw(canvas);
        for (var x = -258; x <= 258; x += 86)
            DrawLamp(canvas, x);
    }

    static void DrawLamp(SKCanvas canvas, float x)
    {
        canvas.Dot(x, 88, 24, Rgb(0xFFF0A8).Fade(0.3f));
        canvas.Line(x, 74, x, 80, Ink, 5);
        canvas.Dot(x, 88, 11, Ink);
        canvas.Dot(x, 88, 8.4f, Yuzu.Shade);
        canvas.Dot(x - 1, 86.4f, 7.4f, Rgb(0xFFF3C4));
    }

    static void DrawRunning(SKCanvas canvas)
    {
        canvas.Dot(0, 0, 19.5f, Ink);
        canvas.Dot(0, 0, 17, Teal.Shade);
        canvas.Dot(-0.8f, -1.8f, 16, Teal);
        canvas.Place(0, -0.5f, 1.1f, 0, c => Glyphs.Draw(c, "run", White));
    }

    static void DrawFlag(SKCanvas canvas)
    {
        new PaperPiece(Svg("M-9,-10 H10 V18 L1,11 L-9,18 Z"), Coral).Draw(canvas, 2.5f);
        canvas.Fill(Star(0.5f, 0, 6.6f), Yuzu.Light);
    }

    /// <summary>Two rings of red ink; the letters stand between them.</summary>
    static void DrawStamp(SKCanvas canvas)
    {
        var ink = Rgb(0xE0443E);
        canvas.Ring(0, 0, 58, ink, 6);
        canvas.Ring(0, 0, 49, ink, 2.2f);
    }

    /// <summary>A label that sticks out of a sheet's left edge.</summary>
    static Picture Ribbon(string name, Tone tone) => Picture.Sized($"quest/ribbon_{name}", 60, 32, canvas =>
        canvas.Fill(Polygon(0, 0, 60, 0, 51, 16, 60, 32, 0, 32), tone)) with { Border = new(8, 15, 14, 15) };
}
