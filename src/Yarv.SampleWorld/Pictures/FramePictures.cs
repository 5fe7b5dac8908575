/*
 * Paints the parts of the hub screens' frame, from headers and menu to pills, badges and the ring
 * around a face. All yields each picture with its size and a Draw method, which works in that
 * picture's own coordinates. Raised parts are made by filling a dark shape and covering all but
 * its lower edge with a lighter, shorter one.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The frame of hub screens: header, bottom menu, and the pills and badges on them.</summary>
static class FramePictures
{
    public static IEnumerable<Picture> All()
    {
        // The suffix ends up in the name, as in "ui/header_board", and each lambda keeps the tone
        // of its own round.
        foreach (var (name, tone) in new[] { ("", Teal), ("_board", Board), ("_coral", Coral) })
            yield return Picture.Sized($"ui/header{name}", 576, 92, canvas => DrawHeader(canvas, tone));

        yield return Picture.Sized("ui/menu", 24, 128, DrawMenu);
        yield return Picture.Element("ui/menu_card", 82, 126, new(18, 20, 18, 24), DrawMenuCard, drop: 0);

        // DrawMoney fills the size it is given from the corner, so the numbers in the lambda must
        // be the element's own.
        yield return Picture.Element("ui/money", 60, 44, new(23, 21, 23, 21), static canvas => DrawMoney(canvas, 60, 44), drop: 0);
        yield return Picture.Element("ui/money_medal", 90, 50, new(56, 0, 25, 0), static canvas =>
        {
            DrawMoney(canvas, 90, 50);
            IconBook.Get("medal").Draw(canvas, 28, 25, 0.8f);
        }, drop: 0);
        yield return Picture.Element("ui/badge", 34, 30, new(15.5f, 14, 15.5f, 14), static canvas => DrawBadge(canvas, Coral), drop: 0);
        yield return Picture.Element("ui/badge_place", 34, 30, new(15.5f, 14, 15.5f, 14), static canvas => DrawBadge(canvas, Teal), drop: 0);
        yield return new Picture("ui/new", new(-38, -28, 38, 28), DrawNew);
        yield return new Picture("ui/face_ring", new(-56, -56, 56, 62), DrawFaceRing);
        yield return new Picture("ui/medal_ground", new(-20, -20, 20, 20), canvas => canvas.Dot(0, 0, 18, White));
    }

    static void DrawHeader(SKCanvas canvas, Tone tone)
    {
        // Starts 4 outside the picture and is wider than its 576, so the outline at the top and
        // sides falls outside and only the lower edge shows.
        var strip = Pinked(-4, -4, 584, 84, 24);
        canvas.Fill(strip.At(0, 6), Ink.Base.Fade(0.2f));
        new PaperPiece(strip, tone.Flat).Draw(canvas);
    }

    static void DrawMenu(SKCanvas canvas)
    {
        // Each fill covers the lower part of the one before: shadow remains from 0 to 6, ink to 9,
        // light to 14, then the board's tone. All columns are alike, so the picture can be
        // stretched sideways.
        canvas.Fill(0, 0, 24, 12, Ink.Base.Fade(0.2f));
        canvas.Fill(0, 6, 24, 122, Ink);
        canvas.Fill(0, 9, 24, 119, Board);
        canvas.Fill(0, 9, 24, 5, Board.Light);
    }

    static void DrawMenuCard(SKCanvas canvas)
    {
        var card = Rounded(0, 0, 82, 126, 16);
        canvas.Outlined(card, Yuzu.Shade);
        // Being 6 shorter than the card, this leaves the shade as a lower edge.
        canvas.Fill(Rounded(0, 0, 82, 120, 16), Yuzu);
        // The shape cut away lies 4.5 lower and ends below the card, so light remains only along
        // the top.
        canvas.Fill(card.Without(Rounded(0, 4.5f, 82, 130, 16)), Yuzu.Light);
    }

    static void DrawMoney(SKCanvas canvas, float width, float height)
    {
        var pill = Rounded(0, 0, width, height, height / 2);
        canvas.Outlined(pill, Board.Shade);
        // An inset of 3 also takes 3 off the radius, which keeps the ends round and the rim even:
        // 38 high has 19.
        canvas.Fill(Rounded(3, 3, width - 6, height - 6, height / 2 - 3), Board);
    }

    static void DrawBadge(SKCanvas canvas, Tone tone)
    {
        var pill = Rounded(0, 0, 34, 30, 15);
        canvas.Outlined(pill, tone.Shade, 2.5f);
        canvas.Fill(Rounded(0, 0, 34, 27, 13.5f), tone);
    }

    static void DrawNew(SKCanvas canvas)
    {
        canvas.RotateDegrees(-10);
        var burst = Star(0, 0, 26, 0.8f, 12).Through(SKMatrix.CreateScale(1.28f, 0.86f));
        canvas.Outlined(burst, Coral, 2.5f);
        const string letters = "M-21,7 V-7 L-12,7 V-7 M3,-7 H-5 V7 H3 M-5,0 H2 M9,-7 L12,7 L16,-4 L20,7 L23,-7";
        canvas.Line(letters, Coral.Shade, 6.6f);
        canvas.Line(letters, White, 3.4f);
    }

    static void DrawFaceRing(SKCanvas canvas)
    {
        // Cutting the unmoved disc out of the shadow keeps the middle open.
        canvas.Fill(Disc(0, 6, 51).Without(Disc(0, 0, 51)), Ink.Base.Fade(0.2f));
        canvas.Ring(0, 0, 51.5f, Ink, 3);
        canvas.Ring(0, 0, 48, Paper, 4);
        canvas.Ring(0, 0, 46, Ink, 2.4f);
    }
}
