/*
 * Draws the devices of the fields, such as ropes, springs, a belt, a boat and water, as a list of
 * named pictures. Simple ones are single paper pieces, and those of several parts are cutouts
 * built up piece by piece. Rope, thread and water are made to be repeated: their patterns and
 * heights follow Tile, so a change to one of them must keep the seams closed. The belt is a short
 * series of pictures to be shown in turn.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What carries, throws and hinders in the fields. 52 units are one of the field's, and floors have their surface at 0.</summary>
static class GimmickPictures
{
    /// <summary>Pictures that together move the belt by one of its arrows.</summary>
    public const int BeltSteps = 4;

    /// <summary>Where threads hold a book, from its middle.</summary>
    public const float BookClip = 62;

    const float Tile = GroundDrawing.Tile;
    const float ArrowSpan = 36;

    static readonly Tone Cord = new(0xFFE9C2, 0xDB9F6F);
    static readonly Tone Tassel = new(0xDB7F5F, 0xA9513F);
    static readonly Tone Slate = new(0x5E6E9C, 0x3F4A78);
    static readonly SKColor Crest = Rgb(0xC8F1F5);
    static readonly SKColor Shallow = Rgb(0x6CCBDD);
    static readonly SKColor Deep = Rgb(0x5C9BD2);

    public static IEnumerable<Picture> All() =>
    [
        new("gimmick/rope", new(-12, 0, 12, Tile), DrawRope),
        new("gimmick/rope_top", new(-17, 0, 17, 34), DrawRopeTop),
        new("gimmick/rope_end", new(-18, 0, 18, 42), DrawRopeEnd),

        new("gimmick/spring_foot", new(-36, -16, 36, 5), canvas => new PaperPiece(Rounded(-32, -12, 64, 13, 6), Slate).Draw(canvas)),
        new("gimmick/spring_coil", new(-28, -36, 28, 4), DrawCoil),
        new("gimmick/spring_cap", new(-40, -22, 40, 5), canvas =>
            new PaperPiece(Rounded(-36, -17, 72, 17, 8), Coral, c => c.Line(-24, -11, 8, -11, Coral.Light, 4), 4).Draw(canvas)),

        new("gimmick/book", new(-92, -24, 92, 58), DrawBook),
        new("gimmick/thread", new(-4, -Tile, 4, 0), canvas =>
        {
            canvas.Fill(-3, -Tile, 6, Tile, Ink);
            canvas.Fill(-1.2f, -Tile, 2.4f, Tile, Cord.Light);
        }),
        new("gimmick/boat", new(-100, -82, 100, 50), DrawBoat),
        new("gimmick/ruler", new(-84, -5, 84, 30), DrawRuler),
        new("gimmick/note", new(-70, -5, 70, 24), DrawNote),
        new("gimmick/pencil", new(-120, -14, 120, 14), DrawPencil),
        new("gimmick/pin", new(-14, -14, 14, 14), canvas => new PaperPiece(Disc(0, 0, 9), Steel).Draw(canvas)),
        .. from step in Enumerable.Range(0, BeltSteps)
           select new Picture($"gimmick/belt_{step}", new(-112, -4, 112, 30), canvas => DrawBelt(canvas, step * ArrowSpan / BeltSteps)),
        new("gimmick/gloss", new(-108, -4, 108, 14), DrawGloss),
        new("gimmick/trap", new(-56, -5, 56, 34), DrawTrap),
        new("gimmick/flap", new(-44, -150, 44, 5), DrawFlap),

        Water("back", Tile, canvas => FillBelow(canvas, Wave(-2, Tile + 4, 43, 3, Tile / 2), Crest.Fade(0.9f))),
        Water("body", 84, canvas =>
        {
            canvas.Fill(0, 0, Tile, 84, Shallow.Fade(0.5f));
            canvas.Fill(0, 42, Tile, 42, Deep.Fade(0.25f));
            canvas.Fill(Rounded(9, 18, 28, 5, 2.5f), White.Fade(0.4f));
        }),
        Water("front", Tile, canvas => FillBelow(canvas, Wave(-2, Tile + 4, 48, 2, Tile / 2, 1.5f), Shallow.Fade(0.5f))),
    ];

    /// <summary>One unit of a surface that goes on to both sides, or what lies below it.</summary>
    static Picture Water(string name, float height, Action<SKCanvas> paint) =>
        new($"gimmick/water_{name}", new(0, 0, Tile, height), paint) { Anchor = new(Tile / 2, Tile / 2) };

    /// <summary>
    /// The surface has to be an open path from left to right, as the outline goes on from its end.
    /// The corners use the x values that the callers give to Wave, which lie outside the picture,
    /// so the sides do not show.
    /// </summary>
    static void FillBelow(SKCanvas canvas, SKPath surface, SKColor colour) => canvas.Fill(Build(b =>
    {
        b.AddPath(surface);
        b.LineTo(Tile + 4, Tile);
        b.LineTo(-2, Tile);
        b.Close();
    }), colour);

    static void DrawRope(SKCanvas canvas)
    {
        // Goes 1 past the tile at both ends, so that no gap opens between one length of rope and
        // the next.
        canvas.Fill(-6.5f, -1, 13, 54, Ink);
        canvas.Fill(-4, -1, 8, 54, Cord);
        canvas.Within(Rounded(-4, -1, 8, 54, 0), c =>
        {
            // Six strands to a tile, so the pattern goes on unbroken in the rope below. It begins
            // at -13 to bring in strands that enter from above.
            for (var y = -13f; y < 60; y += Tile / 6)
                c.Line(-6, y + 6, 6, y - 2, Tassel, 3.4f);
        });
    }

    /// <summary>Slung round the edge of a floor.</summary>
    static void DrawRopeTop(SKCanvas canvas)
    {
        // The rope is clipped but not moved, so its strands lie where they do in a full length.
        // The two loops then cover its cut end.
        canvas.Within(Rounded(-12, 12, 24, 30, 0), DrawRope);
        new PaperPiece(Rounded(-12, 3, 24, 9, 4.5f), Cord).Draw(canvas, 2.4f);
        new PaperPiece(Rounded(-12, 10, 24, 9, 4.5f), Cord).Draw(canvas, 2.4f);
    }

    static void DrawRopeEnd(SKCanvas canvas)
    {
        new PaperPiece(Blob("-7,10 7,10 11,30! 3,24 -3,32! -6,24 -12,28!").At(0, 4), Tassel).Draw(canvas, 2.4f);
        new PaperPiece(Rounded(-9, 2, 18, 12, 5), Cord).Draw(canvas, 2.4f);
    }

    static void DrawCoil(SKCanvas canvas)
    {
        var wire = Svg("M-20,0 L20,-4 L-20,-8 L20,-12 L-20,-16 L20,-20 L-20,-24 L20,-28 L-20,-32");
        canvas.Line(wire, Ink, 9);
        canvas.Line(wire, Steel.Shade, 5);
        // The last stroke is moved up and to the left, which puts the light on one side of the
        // wire.
        canvas.Line(wire.At(-0.8f, -1), Steel, 2.6f);
    }

    /// <summary>A schoolbook between two clips.</summary>
    static void DrawBook(SKCanvas canvas)
    {
        // Parts are added from back to front: the ribbon, the pages, the cover and then the clips.
        var book = new Cutout()
            .Add("M38,20 V54 L44,48 L50,54 V20 Z", Coral)
            .Add(Rounded(-74, 4, 150, 18, 2), Cream, c =>
            {
                c.Line(-80, 9, 80, 9, Cream.Shade, 2);
                c.Line(-80, 14, 80, 14, Cream.Shade, 2);
            }, 0)
            .Add("M-84,0 Q-84,-4 -80,-4 H80 V5 H-74 Q-80,13 -74,21 H80 V29 H-74 Q-86,27 -84,12 Z", Teal);
        foreach (var x in (float[])[-BookClip, BookClip])
            book.Add(Polygon(x - 12, -6, x + 12, -6, x + 8, -18, x - 8, -18), Slate);
        book.Draw(canvas, style: new() { Line = 3, InnerLine = 1.6f });
    }

    /// <summary>Of paper. One stands before its sail.</summary>
    static void DrawBoat(SKCanvas canvas) => new Cutout()
        .Add(Polygon(-34, 6, 0, -76, 34, 6), Snow, c => c.Fill(Polygon(0, -76, 34, 6, 0, 6), Snow.Shade.Fade(0.5f)), 3)
        .Add(Polygon(-94, -20, -56, 42, 56, 42, 94, -20, 36, 4, -36, 4), Snow, c => c.Line(-100, 26, 100, 26, Coral, 6), 6)
        .Draw(canvas, style: new() { Line = 3, InnerLine = 1.6f });

    static void DrawRuler(SKCanvas canvas) => new PaperPiece(Rounded(-78, 0, 156, 22, 3), Yuzu, c =>
    {
        // Twenty marks, 8 apart, from -74 to 78. Those at 0, 5, 10 and 15 are 13 long and the
        // others 8.
        for (var i = 0; i < 20; i++)
            c.Line(-74 + i * 8, 0, -74 + i * 8, i % 5 == 0 ? 13 : 8, Ink, 2.4f);
    }, 4).Draw(canvas);

    /// <summary>A sticky note: its gummed edge is darker, and the rest curls.</summary>
    static void DrawNote(SKCanvas canvas) => new PaperPiece(Svg("M-64,0 H64 L58,14 Q0,20 -64,14 Z"), Violet, c =>
        c.Fill(-64, 0, 30, 20, Violet.Shade.Fade(0.5f)), 4).Draw(canvas);

    static void DrawPencil(SKCanvas canvas) => new Cutout()
        .Add(Polygon(-88, -9, -112, 0, -88, 9), Cream)
        .Add(Polygon(-104, -3, -112, 0, -104, 3), Ink, line: 0)
        .Add(Rounded(-90, -9, 168, 18, 0), Coral, c => c.Line(-90, -2, 80, -2, Coral.Light, 4), 4)
        .Add(Rounded(76, -9, 12, 18, 0), Steel)
        .Add(Rounded(88, -9, 24, 18, 6), new Tone(0xFFB8C8, 0xE08AA0))
        .Draw(canvas, style: CutoutStyle.Thing);

    /// <summary>A tape that two rolls carry on.</summary>
    static void DrawBelt(SKCanvas canvas, float shift) => new PaperPiece(Rounded(-106, 0, 212, 24, 12), Slate, c =>
    {
        // Starts left of the tape, which begins at -106, so that arrows come in at that end under
        // every shift; the spacing must be ArrowSpan for the series to close.
        for (var x = -130 + shift; x < 120; x += ArrowSpan)
            c.Line($"M{x},5 l9,7 l-9,7", Yuzu, 5);
    }, 4).Draw(canvas);

    static void DrawGloss(SKCanvas canvas)
    {
        var sheet = Rounded(-104, -2, 208, 12, 4);
        canvas.Fill(sheet, Sky.Light.Fade(0.8f));
        canvas.Within(sheet, c =>
        {
            // Four slanting streaks that reach beyond the sheet and are clipped to it. The outline
            // is drawn afterwards, outside the clip, and keeps its full width.
            for (var x = -90f; x < 110; x += 52)
                c.Line(x, 12, x + 16, -4, White, 7);
        });
        canvas.Line(sheet, Sky.Shade.Fade(0.7f), 2);
    }

    /// <summary>Somebody has begun to cut it out.</summary>
    static void DrawTrap(SKCanvas canvas) => new PaperPiece(Rounded(-52, 0, 104, 26, 2), Card, c =>
    {
        c.Dashes(Rounded(-45, 6, 90, 14, 2), Ink, 2.6f, 8, 6);
        c.Line("M-12,2 L-4,12 L-14,24 M16,2 L10,10 L18,22", Card.Shade, 2.6f);
    }, 4).Draw(canvas);

    /// <summary>A card on a post that gives way to the left.</summary>
    static void DrawFlap(SKCanvas canvas) => new Cutout()
        .Add(Rounded(16, -142, 12, 146, 4), Wood, shade: 3)
        .Add("M16,-128 H-28 L-40,-96 L-28,-64 H16 Z", Leaf, c => c.Line("M4,-96 H-22 M-12,-108 L-24,-96 L-12,-84", White, 6), 5)
        .Draw(canvas, style: CutoutStyle.Thing);
}
