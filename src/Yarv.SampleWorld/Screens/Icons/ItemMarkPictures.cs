/*
 * Draws the pictures that item icons lay around and over an item: open frames, ruled recipe
 * sheets, round signs, a frame for faces and a stamp. All yields them one by one under the names
 * by which the screens look them up. Frame, Sheet and Sign pair a name with a drawing function,
 * and the two larger special pieces have functions of their own. Sheets and frames measure from
 * their upper left corner, while signs, face frame and stamp are centred on 0, 0.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What item icons show besides their picture: frames that lie over a ground, the sheets of recipes, and round signs.</summary>
static class ItemMarkPictures
{
    const float Size = 92;
    /// <summary>
    /// The coloured ground only. The ink reaches 2.4 further, to 16.4, which still fits the area of
    /// 18 to each side.
    /// </summary>
    const float SignRadius = 14;

    /// <summary>
    /// Thin lines for the weapons, which are drawn at 0.46 of their size on a sign.
    /// </summary>
    static readonly CutoutStyle Tiny = new() { Line = 1.4f, InnerLine = 0.8f };

    public static IEnumerable<Picture> All()
    {
        // All three tones are white, so the shaded half does not show on this frame.
        yield return Frame("ui/item_frame", 4, new(White, White, White));
        yield return Frame("ui/item_frame_fine", 6.5f, Yuzu);
        yield return Sheet("ui/recipe_paper", Paper, Rule);
        yield return Sheet("ui/recipe_brown", Wood, Wood.Shade.Fade(0.45f));
        yield return Sheet("ui/recipe_blue", Sky, Sky.Light.Fade(0.6f));
        yield return Sheet("ui/recipe_fashion", Violet, Violet.Light.Fade(0.6f));
        // The drawing reaches 54 from the centre but the frame only 46, so the white and ink rims
        // lie outside the frame.
        yield return new Picture("ui/face_frame", new(-54, -54, 54, 54), DrawFaceFrame) { Frame = new(-46, -46, 46, 46) };

        // Types and colours are paired by position, and Zip stops at the shorter list: a type
        // without a colour would get no sign.
        foreach (var (weapon, colour) in WeaponCutouts.Types.Zip(WeaponColors))
            yield return Sign($"ui/type_{weapon}", colour.Mix(White, 0.74f), canvas => IconBook.Get(weapon).Draw(canvas, 0, 0, 0.46f, Tiny));

        // A smile, as a tick would tell that the thing is had already.
        yield return Sign("ui/gender_none", Leaf.Light, Ink, "M-4.5,-5 V-2.5 M4.5,-5 V-2.5 M-6,2.5 Q0,9 6,2.5");
        yield return Sign("ui/gender_female", Coral.Light, Ink, "M0,-8 A4.6,4.6 0 1 1 -0.1,-8 Z M0,1.4 V9 M-3.6,5.2 H3.6");
        yield return Sign("ui/gender_male", Sky.Light, Ink, "M-2.5,-2.5 A4.6,4.6 0 1 1 -2.6,-2.5 Z M1,-1 L7,-7 M2,-7.4 H7.4 V-2");
        yield return Sign("ui/mark_worn", Teal, White, "M4.5,-6.5 H-4 V6.5 H4.5 M-4,0 H3");
        yield return Sign("ui/wearer", Teal, static _ => { });     // under a face
        yield return new Picture("ui/mark_got", new(-40, -40, 40, 40), DrawGot);
    }

    /// <summary>Open in its middle, so that the ground below tells the element.</summary>
    static Picture Frame(string name, float width, Tone tone) => Picture.Element(name, Size, Size, default, canvas =>
    {
        var outside = Rounded(0, 0, Size, Size, Size * 0.18f);
        // The corner shrinks with the opening, from 16.56 to 13.56. A width of 4 leaves an opening
        // of 84, a width of 6.5 one of 79.
        var inside = Rounded(width, width, Size - 2 * width, Size - 2 * width, Size * 0.18f - 3);
        // The shape itself is cut out of its swollen copy, so ink remains only around the outside
        // and the middle stays open.
        canvas.Fill(outside.Inked(PaperPiece.Line * 2).Without(outside), Ink);
        canvas.Within(outside.Without(inside), c =>
        {
            c.Fill(0, 0, Size, Size, tone);
            // Covers the lower right half, below the diagonal from the lower left to the upper
            // right corner.
            c.Fill(Polygon(0, Size, Size, Size, Size, 0), tone.Shade);
        });
        // Of the two frames only the fine one, at 6.5, gets the inner line; 4 is not above 4.
        if (width > 4)
            canvas.Line(inside, Ink, 1.6f);
    }, drop: 0);

    static Picture Sheet(string name, Tone tone, SKColor lines) => Picture.Element(name, Size, Size, default, canvas =>
    {
        var sheet = Rounded(0, 0, Size, Size, 9);
        canvas.Outlined(sheet, tone.Shade);
        // Smaller than the sheet by 3 and 4, so the shade drawn before stays visible as an edge at
        // the right and the bottom.
        canvas.Within(Rounded(0, 0, Size - 3, Size - 4, 9), c =>
        {
            c.Fill(0, 0, Size, Size, tone);
            // Gives six lines, at 14, 27, 40, 53, 66 and 79. The next would be at 92, which is no
            // longer below Size.
            for (var y = 14f; y < Size; y += 13)
                c.Fill(0, y, Size, 2, lines);
        });
        // A pin on the upper edge: its centre is at 1, so nearly half of it stands out above the
        // sheet.
        canvas.Dot(Size / 2, 1, 7, Ink);
        canvas.Dot(Size / 2, 0.5f, 4.6f, Coral);
    }, drop: 0);

    static Picture Sign(string name, SKColor ground, SKColor ink, string svg) => Sign(name, ground, canvas => canvas.Line(svg, ink, 2.8f));

    static Picture Sign(string name, SKColor ground, Action<SKCanvas> draw) => new(name, new(-18, -18, 18, 18), canvas =>
    {
        // The larger ink dot goes first and stays visible as a ring around the ground. The sign is
        // drawn last, over both.
        canvas.Dot(0, 0, SignRadius + 2.4f, Ink);
        canvas.Dot(0, 0, SignRadius, ground);
        draw(canvas);
    })
    {
        Frame = new(-SignRadius, -SignRadius, SignRadius, SignRadius),
    };

    /// <summary>Lies below the face, which covers all but its rim.</summary>
    static void DrawFaceFrame(SKCanvas canvas)
    {
        // Each disc covers the middle of the one before: ink remains from 50 to 53, white from 46
        // to 50, and the ground fills the inside.
        canvas.Dot(0, 0, 53, Ink);
        canvas.Dot(0, 0, 50, White);
        canvas.Within(Disc(0, 0, 46), c =>
        {
            c.Fill(-48, -48, 96, 96, ItemGrounds[0]);
            c.Fill(Polygon(-48, 48, 48, 48, 48, -10), ItemGrounds[0].Shade.Fade(0.55f));
        });
    }

    /// <summary>A stamp over a reward that was won before.</summary>
    static void DrawGot(SKCanvas canvas) => canvas.Place(0, 0, 1, -14, c =>
    {
        // The broad paper strokes go under the coral ones and leave a light edge that sets the
        // stamp off from the picture: (11 - 5) / 2 = 3 on the ring, 3.5 on the tick.
        c.Ring(0, 0, 31, Paper, 11);
        c.Ring(0, 0, 31, Coral, 5);
        c.Line("M-14,0 L-3,12 L16,-12", Paper, 15);
        c.Line("M-14,0 L-3,12 L16,-12", Coral, 8);
    });
}
