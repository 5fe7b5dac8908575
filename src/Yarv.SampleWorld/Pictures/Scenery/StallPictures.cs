/*
 * Draws the pieces of a stall: backdrop, lanterns, framed stages, buttons, prize cards and
 * captions. All gathers them as named pictures, and the Draw methods do the painting through the
 * callbacks it passes along. Tables such as Ranks and Ways, with a few inline lists, turn one
 * drawing method into several variants, whose names end in the row's index or number. Sizes are
 * shared through the constants at the top, but some measures that depend on them are plain numbers
 * and must be kept in step by hand.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The stall of the ふくびき by day: where machines are chosen, and what lies on its cards.</summary>
static class StallPictures
{
    public const float ButtonWidth = 170;
    public const float ButtonHeight = 134;
    /// <summary>
    /// The frame leaves 16 around a stage of this size: 16 + 456 + 16 = 488 across and 16 + 298 +
    /// 16 = 330 down. All and DrawFrame spell out 488 and 330, so a new stage size means changing
    /// those as well.
    /// </summary>
    public const float StageWidth = 456;
    public const float StageHeight = 298;
    public const float PrizeWidth = 124;
    public const float PrizeHeight = 190;

    /// <summary>Of the eleventh prize, as wide as two.</summary>
    public const float GiftWidth = 2 * PrizeWidth + 12;

    static readonly SKColor Day = Rgb(0xFFE0A8);
    static readonly SKColor Ray = Rgb(0xFFD58A);

    /// <summary>Of cards by the stars of the prize, from 0.</summary>
    static readonly (SKColor Ground, Tone Plate)[] Ranks =
    [
        (Paper.Light, Snow), (Paper.Light, Snow), (Rgb(0xDDF1FC), Sky), (Rgb(0xFFE3DB), Coral), (Rgb(0xFFE58F), Yuzu), (Rgb(0xFFE58F), Yuzu),
    ];

    /// <summary>What is on a button: how often it turns a machine, and what it takes.</summary>
    static readonly (int Id, string Count, string Price, string Icon, bool IsMain)[] Ways =
        [(1, "1", "30", "gem", false), (2, "11", "300", "gem", true), (3, "1", "1", "ticket", false), (4, "1", "3", "", true)];

    /// <summary>
    /// Marks the end of the valid indices: with six rows there are prize_0 to prize_5 and gift_0 to
    /// gift_5. Rows 0 and 1 look alike, as do rows 4 and 5.
    /// </summary>
    public static int RankCount => Ranks.Length;

    /// <summary>
    /// Builds a new list on each call. Stages and shades pair up by number alone, through two
    /// separate lists, so a third stage needs an entry in both.
    /// </summary>
    public static IEnumerable<Picture> All() =>
    [
        Picture.Sized("stall/ground", 576, 1024, DrawGround) with { Scale = 1 },
        new("stall/lantern", new(-34, -120, 34, 44), c => DrawLantern(c)),
        .. "ふくびき".Select(static (letter, i) => new Picture($"stall/lantern_{i}", new(-34, -120, 34, 44), c => DrawLantern(c, letter))),
        Picture.Element("stall/frame", 488, 330, default, DrawFrame, drop: 12),
        .. new[] { (1, Rgb(0x3D8C8A), Rgb(0x57AFA5)), (2, Rgb(0x6A50B8), Rgb(0x8A70D6)) }.Select(static look =>
            Picture.Sized($"stall/stage_{look.Item1}", StageWidth, StageHeight, c => DrawStage(c, look.Item2, look.Item3))),
        .. new[] { (1, Rgb(0x1D5E62)), (2, Rgb(0x42307E)) }.Select(static look =>
            Picture.Sized($"stall/shade_{look.Item1}", 232, StageHeight - 16, c => c.Fill(Rounded(0, 0, 232, StageHeight - 16, 16), look.Item2.Fade(0.42f)))),
        .. Ways.Select(static way => Picture.Element($"stall/button_{way.Id}", ButtonWidth, ButtonHeight, default, c => DrawButton(c, way))),
        .. Ranks.Select(static (rank, i) => Picture.Element($"stall/prize_{i}", PrizeWidth, PrizeHeight, default, c => DrawPrize(c, PrizeWidth, rank.Ground, rank.Plate))),
        .. Ranks.Select(static (rank, i) => Picture.Element($"stall/gift_{i}", GiftWidth, PrizeHeight, default, c => DrawPrize(c, GiftWidth, rank.Ground, rank.Plate))),
        .. new[] { ("dot", Paper), ("dot_on", Yuzu) }.Select(static dot =>
            new Picture($"stall/{dot.Item1}", new(-11, -11, 11, 11), c => new PaperPiece(Disc(0, 0, 6.4f), dot.Item2, ShadeWidth: 0).Draw(c, 2.6f))),
        new("stall/glow", new(-90, -120, 90, 120), c => c.Fill(Rounded(-74, -107, 148, 214, 26), White.Fade(0.75f))),
        .. Pupils.All.Select(static pupil => Word("stall/name_" + pupil.Picture, pupil.Name, 62, White, 4)),
        Word("stall/job_1", "工作部員", 24, White, 0),
    ];

    static Picture Word(string name, string word, float size, SKColor colour, float line)
    {
        var width = PaperLetters.Measure(word, size) + 2 * line + 4;
        return Picture.Sized(name, width, size + 2 * line + 4, c => c.Write(word, width / 2, size / 2 + line + 2, size, colour, size > 40 ? 0.15f : 0.11f, line));
    }

    static void DrawGround(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, 1024, Day);
        // Sixteen wedges 22.5° apart close the circle. Each spans about 11°, so rays and gaps are
        // nearly equal, and a length of 900 reaches past the corners from (288, 420).
        for (var i = 0; i < 16; i++)
            canvas.Fill(Polygon(0, 0, 900, -88, 900, 88).At(288, 420, 1, i * 22.5f + 4), Ray.Fade(0.5f));
        for (var i = 0; i < 26; i++)
        {
            // Remainders scatter the marks yet repeat the same pattern at each painting. x stays
            // within 14 to 573 and y within 560 to 1009: for i = 4, 668 % 560 = 108 gives x = 122,
            // and 524 % 450 = 74 gives y = 634.
            var (x, y) = (14 + i * 167 % 560, 560 + i * 131 % 450);
            if (i % 2 == 0)
                canvas.Ring(x, y, 7, Ray, 4);
            else
                canvas.Fill(Star(x, y, 9, 0.5f), Ray);
        }
    }

    /// <param name="letter">In place of a star.</param>
    /// <param name="thread">How high above its middle it hangs.</param>
    internal static void DrawLantern(SKCanvas canvas, char? letter = null, float thread = 120)
    {
        // A thread longer than the default 120 would leave the area of the pictures made in All,
        // whose top is at -120.
        canvas.Line(0, -34, 0, -thread, Ink, 5);
        new PaperPiece(Oval(0, 0, 25, 28), Coral, c =>
        {
            foreach (var y in new[] { -18, -9, 0, 9, 18 })
                c.Line($"M-30,{y} Q0,{y + 5} 30,{y}", Coral.Shade.Fade(0.5f), 1.8f);
            c.Dot(-10, -8, 5, 11, White.Fade(0.3f));
        }, 6).Draw(canvas);
        foreach (var y in new[] { -34, 24 })
            canvas.Outlined(Rounded(-12, y, 24, 9, 2), Ink.Shade, 2);
        if (letter is { } one)
            canvas.Write(one.ToString(), 0, 0, 27, White, 0.13f, 1.6f);
        else
            canvas.Fill(Star(0, 1, 12), Yuzu.Light);
    }

    static void DrawFrame(SKCanvas canvas)
    {
        var board = Rounded(0, 0, 488, 330, 20);
        canvas.Fill(board.Inked(6).At(0, 14), Ink.Base.Fade(0.2f));
        canvas.Outlined(board.With(board.At(0, 7)), Wood.Shade);
        canvas.Fill(board, Wood);
        canvas.Line(Rounded(5, 5, 478, 320, 16), Rgb(0xEBB77C), 3);
        canvas.Outlined(Rounded(16, 16, StageWidth, StageHeight, 10), Rgb(0x3D8C8A));
    }

    static void DrawStage(SKCanvas canvas, SKColor ground, SKColor ray) => canvas.Within(Rounded(0, 0, StageWidth, StageHeight, 10), c =>
    {
        c.Fill(0, 0, StageWidth, StageHeight, ground);
        // The wedges are 600 long, while the farthest corner is only about 362 away from (126,
        // 150), so they overrun the stage and depend on the rounded clip around them.
        for (var i = 0; i < 14; i++)
            c.Fill(Polygon(0, 0, 600, -60, 600, 60).At(126, 150, 1, i * 360f / 14), ray.Fade(0.55f));
        c.Dot(126, 146, 112, White.Fade(0.22f));
        foreach (var (x, y, size) in new[] { (20f, 44f, 12f), (238f, 24f, 14f), (222f, 270f, 10f), (26f, 250f, 13f) })
            c.Fill(Star(x, y, size, 0.36f, 4), White);
    });

    static void DrawButton(SKCanvas canvas, (int Id, string Count, string Price, string Icon, bool IsMain) way)
    {
        var (whole, tone) = (Rounded(0, 0, ButtonWidth, ButtonHeight, 22), way.IsMain ? Yuzu : Paper);
        canvas.Fill(whole.Inked(6).At(0, 5), Ink.Base.Fade(0.2f));
        canvas.Outlined(whole, tone.Shade);
        canvas.Fill(Rounded(0, 0, ButtonWidth, ButtonHeight - 8, 22), tone);
        canvas.Fill(Rounded(14, 6, ButtonWidth - 28, 5, 2.5f), White.Fade(0.6f));
        var count = PaperLetters.Measure(way.Count, 52);
        canvas.Write(way.Count, ButtonWidth / 2 - 15, 42, 52, Ink, 0.16f);
        // Texts are placed by their middles. The number ends at 70 + count / 2, and the sign's
        // middle comes 17 after that, so it follows closely whether the number is 1 or 11.
        canvas.Write("回", ButtonWidth / 2 + count / 2 + 2, 52, 25, Ink, 0.14f);

        var price = PaperLetters.Measure(way.Price, 25);
        // The 64 is made of 46 before the text, where the icon goes, and 18 after it. A price 40
        // wide gives a pill of 104 from x = 33, an icon at 57 and text from 79 to 119. The room
        // before the text stays even without an icon.
        var width = price + 64;
        var left = (ButtonWidth - width) / 2;
        canvas.Fill(Rounded(left, 76, width, 40, 20), Board);
        if (way.Icon != "")
            IconBook.Get(way.Icon).Draw(canvas, left + 24, 96, 0.62f, new() { Line = 2.2f, InnerLine = 1.5f });
        canvas.Write(way.Price, left + 46 + price / 2, 96, 25, White, 0.16f);
    }

    static void DrawPrize(SKCanvas canvas, float width, SKColor ground, Tone plate)
    {
        var card = Rounded(0, 0, width, PrizeHeight, 15);
        canvas.Fill(card.Inked(6).At(0, 5), Ink.Base.Fade(0.2f));
        canvas.Outlined(card, White);
        canvas.Within(card, c =>
        {
            c.Fill(0, 0, width, PrizeHeight - 50, ground);
            // The rays start at y = 70, the middle of the upper part, and run on below it. The
            // strip painted next covers that, so the order matters.
            for (var i = 0; i < 10; i++)
                c.Fill(Polygon(0, 0, 300, -40, 300, 40).At(width / 2, (PrizeHeight - 50) / 2, 1, i * 36), White.Fade(0.4f));
            c.Fill(0, PrizeHeight - 51, width, 3, Ink);
            // Reaches from 142 past the card's foot at 190, where the clip ends it. The paler band
            // above stops at 185 and leaves 5 of the plate's own colour as a lower edge.
            c.Fill(0, PrizeHeight - 48, width, 50, plate);
            c.Fill(0, PrizeHeight - 48, width, 43, plate.Base.Mix(White, 0.45f));
        });
    }
}
