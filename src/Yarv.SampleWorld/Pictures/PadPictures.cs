/*
 * Yields the named pictures of the touch pad one by one as the caller asks for them. Apart from
 * the strip, each is drawn around 0,0 within bounds that leave room for its pen. The three discs
 * have equal bounds and come from DrawDisc with different tones, so one can replace another
 * without a shift.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Parts of the touch pad: a strip that grows, shown clear, from the disc with the action to the finger.</summary>
static class PadPictures
{
    public static IEnumerable<Picture> All()
    {
        // A border of 42.5 on either side of 86 leaves a middle of 1 to stretch, so the round ends
        // with their radius of 41 keep their shape.
        yield return Picture.Sized("pad/strip", 86, 86, canvas =>
        {
            canvas.Fill(Rounded(3, 3, 80, 80, 40), White);
            canvas.Line(Rounded(2, 2, 82, 82, 41), Ink.Base.Fade(0.5f), 2.5f);
        }) with { Border = new(42.5f) };
        yield return new Picture("pad/arrow", new(-6, -12, 14, 12), canvas => canvas.Fill(Polygon(-3, -9, 10, 0, -3, 9), White));
        yield return new Picture("pad/finger", new(-28, -28, 28, 28), canvas =>
        {
            canvas.Dot(0, 0, 24, White.Fade(0.85f));
            canvas.Ring(0, 0, 24, Teal, 4);
        });
        yield return new Picture("pad/disc", new(-35, -35, 35, 35), canvas => DrawDisc(canvas, Teal));
        yield return new Picture("pad/disc_attack", new(-35, -35, 35, 35), canvas => DrawDisc(canvas, Coral));
        yield return new Picture("pad/disc_charged", new(-35, -35, 35, 35), canvas => DrawDisc(canvas, Yuzu));
        // The pen of 7 reaches 46 + 3.5 = 49.5, inside the bounds of 52.
        yield return new Picture("pad/ring", new(-52, -52, 52, 52), canvas => canvas.Ring(0, 0, 46, White.Fade(0.8f), 7));
        yield return new Picture("pad/touch", new(-40, -40, 40, 40), DrawTouch);
    }

    static void DrawDisc(SKCanvas canvas, Tone tone)
    {
        canvas.Dot(0, 0, 33, Ink);
        canvas.Dot(0, 0, 30, tone.Base);
        // Taking away the same disc raised by 5 leaves a crescent along the lower edge, 5 thick at
        // the bottom.
        canvas.Fill(Disc(0, 0, 30).Without(Disc(0, -5, 30)), tone.Shade);
    }

    // The answer to every tap: bits of paper fly off.
    static void DrawTouch(SKCanvas canvas)
    {
        canvas.Ring(0, 0, 18, White.Fade(0.9f), 5);
        Tone[] tones = [Yuzu, Coral, Teal, Violet, Leaf, Sky];
        // The count must match the tones, which i also indexes. The bits lie 60 degrees apart at
        // radius 30, and i * 35 tilts each differently.
        for (int i = 0; i < 6; i++)
        {
            var bit = OnCircle(default, 30, i * System.MathF.PI / 3 + 0.3f);
            canvas.Fill(Rounded(-4, -4, 8, 8, 1.5f).At(bit.X, bit.Y, 1, i * 35), tones[i]);
        }
    }
}
