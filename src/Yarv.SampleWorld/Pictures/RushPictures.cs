/*
 * Lists the pictures of the boss rush, each as a name, its bounds and a callback that paints it.
 * All() builds the list at once, while the drawing code sits in the callbacks and works in the
 * coordinates of its own picture. Ranks come from array positions: index 0 of the metals and
 * papers gives the picture numbered 1. The methods paint from back to front, so the order of their
 * calls decides what covers what.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The poster of the boss rush, and all that ranks look like: medals, papers, digits and emblems.</summary>
static class RushPictures
{
    public const float PosterHeight = 480;

    static readonly Tone Velvet = new(0xC63B4C, 0x9C2940, 0xE35B62);
    /// <summary>
    /// Must stay above Metals: static fields are set in the order they are written, and Metals
    /// reads this one.
    /// </summary>
    static readonly Tone Copper = new(0xEBAE7E, 0xA8623A);

    /// <summary>Gold, silver and copper.</summary>
    static readonly Tone[] Metals = [Yuzu, Silver, Copper];

    /// <summary>The papers of the first three, and of all others.</summary>
    static readonly Tone[] Papers = [new(0xFFEFB5, 0xFFC93C), new(0xEEF3F8, 0xB4C2D2), new(0xFBE3CE, 0xDB9B68), new(0xFFFFFF, 0xD9C197)];

    public static IEnumerable<Picture> All() =>
    [
        Picture.Sized("rush/poster", 576, PosterHeight, DrawPoster) with { Scale = 1.5f },
        new("rush/banner", new(-264, -46, 264, 54), DrawBanner),
        .. Enumerable.Range(1, Rushes.LastPictured).Select(number => Picture.Sized($"rush/season_{number}", 178, 46, canvas =>
        {
            canvas.Outlined(Rounded(4, 4, 170, 38, 19), Coral);
            canvas.Number(number, 142, 23, 16, White, 4);
        })),
        .. Enumerable.Range(0, 10).Select(static digit => Picture.Sized($"rush/rank_{digit}", 56, 78, canvas => canvas.Number(digit, 28, 39, 52, Coral, 11, 4))),
        Picture.Sized("rush/rank_none", 56, 78, static canvas =>
        {
            // The narrower line on top leaves (17 - 9) / 2 = 4 units of ink around the dash.
            canvas.Line(17, 39, 39, 39, Ink, 17);
            canvas.Line(17, 39, 39, 39, Off, 9);
        }),
        .. Enumerable.Range(0, 10).Select(static digit => Picture.Sized($"rush/place_{digit}", 26, 44, canvas => canvas.Number(digit, 13, 22, 28, Ink, 6))),
        .. Enumerable.Range(0, 10).Select(static digit => Picture.Sized($"rush/season_digit_{digit}", 20, 30, canvas => canvas.Number(digit, 10, 15, 17, White, 4.4f, 2.6f))),
        .. Metals.Select(static (metal, i) => new Picture($"rush/medal_{i + 1}", new(-36, -38, 36, 50), canvas => DrawMedal(canvas, metal, i + 1))),
        .. Papers.Select(static (paper, i) => Picture.Element($"rush/row_{i + 1}", 60, 60, new(18, 18, 18, 23), canvas => DrawRow(canvas, paper))),
        .. Metals.Select(static (metal, i) => new Picture($"rush/emblem_{i + 1}", new(-50, -58, 50, 62), canvas => DrawEmblem(canvas, metal, true))),
        new("rush/emblem_0", new(-50, -58, 50, 62), static canvas => DrawEmblem(canvas, new(0xEFE6D6, 0xD9CDB8), false)),
        Picture.Element("rush/switch", 208, 44, default, static canvas => canvas.Outlined(Rounded(0, 0, 208, 44, 22), Paper, 2.6f), drop: 0),
        Picture.Sized("rush/switch_end", 102, 38, static canvas => canvas.Fill(Rounded(0, 0, 102, 38, 19), Teal)),
        Picture.Sized("rush/rays", 576, 420, static canvas => DrawRays(canvas, 288, 200, Violet, 0.4f)),
        new("rush/spike", new(-16, -12, 16, 12), static canvas => canvas.Fill(Polygon(-14, 10, 0, -10, 14, 10), Ink)),
    ];

    static void DrawRays(SKCanvas canvas, float x, float y, SKColor colour, float strength)
    {
        const int rays = 14;
        // With 14 rays the step is 360 / 14, about 25.7 degrees. A ray is 160 wide at a length of
        // 820, about 11 degrees, so the gaps are wider than the rays.
        for (var i = 0; i < rays; i++)
            canvas.Fill(Polygon(0, 0, -80, -820, 80, -820).At(x, y, 1, i * 360f / rays + 5), colour.Fade(strength));
    }

    /// <summary>The king hangs between the curtains.</summary>
    static void DrawPoster(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, PosterHeight, Rgb(0xE8545A));
        DrawRays(canvas, 288, 250, Rgb(0xF7746E), 1);
        canvas.Dot(288, 256, 212, Rgb(0xFFC95A));
        canvas.Dot(288, 256, 180, Rgb(0xFFE58F));
        MonsterBook.Get(MaskKing.Number).Whole.Draw(canvas, 288, 496, 0.98f);
        // Drawn last so that the curtains cover the discs and the king at the sides. DrawCurtain
        // describes the left one, and 288 is the middle of the 576 wide poster.
        canvas.BothSides(288, DrawCurtain);
    }

    static void DrawCurtain(SKCanvas canvas)
    {
        // The cloth starts at -10, so its upper and left edges lie outside the poster. It narrows
        // to x = 26 at y = 290, where it is tied, and widens again below.
        new PaperPiece(Svg("M-10,-10 H88 Q84,170 26,290 L58,500 H-10 Z"), Velvet, static c =>
        {
            // The folds follow the cloth: one that starts at x = 80 ends at 80 * 0.4 = 32.
            for (var x = 8f; x < 90; x += 18)
                c.Line(x, -10, x * 0.4f, 290, Velvet.Shade, 6);
            for (var x = 8f; x < 60; x += 16)
                c.Line(x * 0.5f, 300, x, 500, Velvet.Shade, 6);
        }, 0).Draw(canvas);
        // The band spans y = 280 to 302 and so hides the break between the upper folds, which end
        // at 290, and the lower ones, which start at 300.
        new PaperPiece(Rounded(-10, 280, 52, 22, 8), Yuzu, ShadeWidth: 5).Draw(canvas, 2.6f);
        new PaperPiece(Polygon(20, 302, 40, 302, 46, 352, 16, 352), Yuzu, ShadeWidth: 5).Draw(canvas, 2.6f);
    }

    static void DrawBanner(SKCanvas canvas)
    {
        var board = Polygon(-236, -36, 236, -36, 256, 0, 236, 40, -236, 40, -256, 0);
        // The shadow goes first, 8 units lower than the board. It needs the extra room that the
        // picture's bounds have below, 54 against 46 above.
        canvas.Fill(board.Inked(6).At(0, 8), Ink.Base.Fade(0.3f));
        new PaperPiece(board, Board, ShadeWidth: 6).Draw(canvas);
    }

    static void DrawMedal(SKCanvas canvas, Tone metal, int rank)
    {
        // The ribbons come before the star, which covers their upper ends. The factor of -1 or 1
        // mirrors one outline to both sides.
        foreach (var side in new[] { -1, 1 })
            new PaperPiece(Polygon(side * 3, 14, side * 22, 10, side * 27, 38, side * 17, 33, side * 9, 40), Coral).Draw(canvas, 2.6f);
        new PaperPiece(Star(0, 0, 29, 0.88f, 14), metal, ShadeWidth: 4).Draw(canvas);
        canvas.Number(rank, 0, 1, 21, White, 6, 3);
    }

    static void DrawRow(SKCanvas canvas, Tone paper)
    {
        canvas.Fill(Rounded(-3, 4, 66, 64, 19), Ink.Base.Fade(0.16f));
        canvas.Outlined(Rounded(0, 0, 60, 60, 16), paper.Shade);
        // The base is 5 units shorter than the shade beneath it, which leaves a darker lower rim.
        // The bottom inset of the element, 23 instead of 18, takes in those 5 units.
        canvas.Fill(Rounded(0, 0, 60, 55, 16), paper.Base);
    }

    /// <param name="isWon">Shows the king's face.</param>
    static void DrawEmblem(SKCanvas canvas, Tone metal, bool isWon)
    {
        const float scale = 1.9f;
        var shield = Svg("M-22,-20 Q0,-30 22,-20 V4 Q20,18 0,27 Q-20,18 -22,4 Z").At(0, 0, scale);
        new PaperPiece(shield, metal, ShadeWidth: 7).Draw(canvas);
        var field = Svg("M-17,-16 Q0,-24 17,-16 V3 Q15,14 0,21 Q-15,14 -17,3 Z").At(0, 0, scale);
        canvas.Line(field, White.Fade(0.6f), 2.6f);
        // The king is cut to the inner field, so he can't spill over the rim, and has thinner
        // lines because he is drawn at a fifth of his size.
        if (isWon)
            canvas.Within(field, static c => MonsterBook.Get(MaskKing.Number).Whole.Draw(c, 2, 61, 0.2f, new() { Line = 1.8f, InnerLine = 0.9f }));
    }
}
