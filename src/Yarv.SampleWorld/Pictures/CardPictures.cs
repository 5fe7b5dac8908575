/*
 * Builds the pictures of surfaces that other things are laid on and yields them from All. Sheet,
 * Well and Pill turn a few measures and colours into a picture with a border, and Prize wraps the
 * paint delegate of a Sheet to add a coloured line. The remaining pictures have measures of their
 * own and paint through a Draw method or a short lambda. The border of a picture and the shapes
 * painted in it are worked out from the same radius, so they have to change together. DrawSquares
 * can be called from outside with any size, ground and strength.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Sheets that hold other things: cards, dialogs, rows, wells, balloons and the grounds of screens.</summary>
static class CardPictures
{
    public static IEnumerable<Picture> All()
    {
        yield return Sheet("ui/dialog", 26, 8, Paper);
        yield return Sheet("ui/card", 18, 6, Paper);
        yield return Sheet("ui/card_white", 18, 6, new(White, Paper.Shade, White));
        yield return Sheet("ui/card_board", 18, 6, Board);
        yield return Prize("ui/card_s", 0xFFF3C9, Yuzu);
        yield return Prize("ui/card_a", 0xFFE9E2, Coral);
        yield return Prize("ui/card_b", 0xE8F5FD, Sky);
        yield return Sheet("ui/cell", 15, 5, new(White, Paper.Shade, White));
        yield return Well("ui/well", Paper.Light, Rule, 2);
        yield return Well("ui/row", White, Rule, 2);
        yield return Well("ui/row_chosen", ChosenRow, Yuzu, 4);
        yield return Well("ui/row_poor", LostGauge, Coral.Light, 2);

        yield return Picture.Element("ui/balloon", 60, 60, new(22), DrawBalloon, drop: 6);
        yield return new Picture("ui/balloon_tip", new(-16, -4, 36, 40), DrawBalloonTip);
        yield return Pill("ui/pill_dark", Ink.Base.Fade(0.62f));
        yield return Pill("ui/pill_coral", Coral.Shade);
        yield return Pill("ui/pill_white", White);
        yield return Picture.Element(
            "ui/pill_upgrade", 54, 30, new(16, 14, 16, 14), canvas => new PaperPiece(Rounded(0, 0, 54, 30, 15), Leaf, ShadeWidth: 3).Draw(canvas, 2.2f), drop: 0);

        yield return Picture.Sized("ui/rule", 24, 2, canvas => canvas.Fill(0, 0, 24, 2, Rule.Fade(0.75f)));
        yield return Picture.Sized("ui/ink_line", 24, 3, canvas => canvas.Fill(0, 0, 24, 3, Ink));
        // One step of the squared paper: its lines lie at 12 both ways, so copies laid side by
        // side carry on the 24 step, the next line falling at 24 + 12 = 36.
        yield return Picture.Sized("ui/squares", 24, 24, canvas => DrawSquares(canvas, 24, 24, Paper.Base, 0.4f));
        yield return Picture.Sized("ui/ground", 576, 1024, canvas => DrawSquares(canvas, 576, 1024, Paper.Light, 0.5f)) with { Scale = 1 };
        yield return Picture.Sized("ui/sheet", 576, 1024, canvas => DrawSquares(canvas, 576, 1024, Paper.Base, 0.4f)) with { Scale = 1 };
        yield return Picture.Sized("ui/shade", 16, 16, canvas => canvas.Fill(0, 0, 16, 16, White)) with { Border = new(6) };
        yield return Picture.Element("ui/sold", 60, 60, new(18), canvas => canvas.Fill(Rounded(0, 0, 60, 60, 15), Ink.Base.Fade(0.5f)));
        yield return Picture.Element("ui/map_frame", 64, 64, new(18, 18, 18, 34), DrawMapFrame);
    }

    /// <summary>Squared paper.</summary>
    public static void DrawSquares(SKCanvas canvas, float width, float height, SKColor ground, float strength)
    {
        const float step = 24;
        canvas.Fill(0, 0, width, height, ground);
        // Begins half a step in, and each line is moved back by half its width of 1.5 to lie
        // centred on x.
        for (float x = step / 2; x < width; x += step)
            canvas.Fill(x - 0.75f, 0, 1.5f, height, Rule.Fade(strength));
        for (float y = step / 2; y < height; y += step)
            canvas.Fill(0, y - 0.75f, width, 1.5f, Rule.Fade(strength));
    }

    // Thick paper: its edge shows below the face.
    static Picture Sheet(string name, float radius, float thickness, Tone tone)
    {
        // The 16 leaves a middle between the borders: 12 wide, and 12 less the thickness high. The
        // dialog is 26 * 2 + 16 = 68 with borders of 28 and 36 above and below, so 4 remain. A
        // thickness of 12 or more would leave no middle.
        float size = radius * 2 + 16;
        return Picture.Element(name, size, size, new(radius + 2, radius + 2, radius + 2, radius + thickness + 2), canvas =>
        {
            canvas.Fill(Rounded(-3, 5, size + 6, size + 3, radius + 3), Ink.Base.Fade(0.2f));
            var body = Rounded(0, 0, size, size, radius);
            canvas.Outlined(body, tone.Shade);
            canvas.Fill(Rounded(0, 0, size, size - thickness, radius), tone.Base);
        });
    }

    /// <summary>A white card with the ground and the border of a rarity.</summary>
    static Picture Prize(string name, uint ground, Tone border)
    {
        // Repeats what Sheet works out for a radius of 18 and a thickness of 6: 18 * 2 + 16 = 52,
        // with a face 46 high. The line below is placed by these numbers, so they have to follow
        // any change in Sheet.
        const float size = 52, face = size - 6;
        var sheet = Sheet(name, 18, 6, new(Rgb(ground), Paper.Shade, White));
        return sheet with
        {
            Paint = canvas =>
            {
                // Calls the paint delegate of the plain sheet held in the local, not that of the
                // copy made here, which would call itself without end.
                sheet.Paint(canvas);
                canvas.Line(Rounded(3, 3, size - 6, face - 6, 15), border, 4);
            },
        };
    }

    static Picture Well(string name, SKColor ground, SKColor border, float width) =>
        Picture.Sized(name, 48, 48, canvas =>
        {
            canvas.Fill(Rounded(0, 0, 48, 48, 14), ground);
            // Inset by half the line's width, so the line's outer side falls on the edge of the
            // ground. A width of 4 gives a box from 2 to 46 with a radius of 12.
            canvas.Line(Rounded(width / 2, width / 2, 48 - width, 48 - width, 14 - width / 2), border, width);
        }) with { Border = new(17) };

    /// <summary>
    /// The borders leave a middle of 10 by 1: 40 - 30 and 30 - 29. The round ends of radius 15 lie
    /// wholly in the borders.
    /// </summary>
    static Picture Pill(string name, SKColor color) =>
        Picture.Sized(name, 40, 30, canvas => canvas.Fill(Rounded(0, 0, 40, 30, 15), color)) with { Border = new(15, 14.5f, 15, 14.5f) };

    static void DrawBalloon(SKCanvas canvas)
    {
        canvas.Fill(Rounded(-3, 3, 66, 66, 23), Ink.Base.Fade(0.18f));
        new PaperPiece(Rounded(0, 0, 60, 60, 20), Paper, ShadeWidth: 0).Draw(canvas);
    }

    // Lies over the balloon's lower line and opens it.
    static void DrawBalloonTip(SKCanvas canvas)
    {
        var tip = Polygon(-10, -3, 16, -3, 30, 32);
        // The upper side of the tip is at -3 and its line reaches from -6 to 0, so a clip that
        // starts at 0 removes it. The fill isn't clipped and hides the balloon's line there.
        canvas.Within(Svg("M-16,0 H36 V40 H-16 Z"), c => c.Line(tip, Ink, 6));
        canvas.Fill(tip, Paper);
    }

    static void DrawMapFrame(SKCanvas canvas)
    {
        var body = Rounded(0, 0, 64, 64, 14);
        // The shadow leaves out the body, or it would darken what is seen through the opening.
        canvas.Fill(Rounded(-3, 5, 70, 67, 17).Without(body), Ink.Base.Fade(0.2f));
        canvas.Line(body, Ink, 6);
        // The opening ends at 5 + 28 = 33, which leaves a foot of 31 inside the border of 34. The
        // middle that the borders leave, from 18 to 30, lies within the opening's height.
        canvas.Fill(body.Without(Rounded(5, 5, 54, 28, 10)), Paper);
    }
}
