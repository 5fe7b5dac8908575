/*
 * Composes a floating sheet of paper with two index flags for arms. Body, faces and the puppet's
 * Middle share the point Centre, so they shift together. MonsterFace.On ties four expressions to
 * the body: the usual one, and those for "tell", "hit" and "hurt" in its place. Each is drawn
 * whole by its own method, in the coordinates of the sheet.
 */
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>フワセン: a sticky note that came loose and wants a hug. It drifts above the origin.</summary>
static class StickyNote
{
    static readonly Tone Sheet = new(0xFFE66B, 0xE8B23A);
    static readonly SKPoint Centre = new(0, -90);

    public static Puppet Build() => new("sticky_note",
    [
        new("arm_far", Flag(46, -92, -20), new(48, -92)),
        new("body", Body(), Centre),
        .. MonsterFace.On("body", Centre, Rounded(-40, -124, 92, 70, 0), DrawFace, ("tell", DrawCalling), ("hit", DrawHugging), ("hurt", DrawHurt)),
        new("arm_near", Flag(-46, -90, 160), new(-46, -90)),
        MonsterFace.Ticks(96, -116, 66),
    ])
    {
        Middle = Centre,
    };

    /// <summary>
    /// The root of the flag is at 0,0, so x and y are both its place and the point it turns about;
    /// Build repeats them as the joint. The turns -20 and 160 are half a circle apart, so the arms
    /// point in opposite directions.
    /// </summary>
    static Cutout Flag(float x, float y, float turn) => new Cutout().Add(Svg("M0,-10 H34 L25,0 L34,10 H0 Z").At(x, y, 1, turn), Sky);

    /// <summary>
    /// The curled corner and the sheet share the edge from 54,-62 to 14,-42 with the same control
    /// point at 40,-44. Change it in both paths or a gap opens.
    /// </summary>
    static Cutout Body() => new Cutout()
        .Add("M-52,-144 Q0,-150 54,-146 Q60,-96 54,-62 Q40,-44 14,-42 Q-20,-38 -54,-50 Q-48,-98 -52,-144 Z", Sheet, canvas =>
            canvas.Fill(Svg("M-70,-160 H70 V-129 Q0,-133 -70,-127 Z"), Rgb(0xFFF4B0)), 8)
        .Add("M54,-62 Q36,-72 20,-68 Q26,-52 14,-42 Q40,-44 54,-62 Z", new(0xFFF8D0, 0xE8B23A), shade: 0);

    static void DrawFace(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -8, -98, 6.8f, 10.5f);
        MonsterFace.Eye(canvas, 28, -98, 6.4f, 10.5f);
        MonsterFace.Cheek(canvas, -24, -84);
        MonsterFace.Cheek(canvas, 42, -86, 5);
        canvas.Line("M4,-82 Q10,-76 16,-82", Ink, 3.8f);
    }

    static void DrawCalling(SKCanvas canvas)
    {
        MonsterFace.Eye(canvas, -10, -102, 8, 13);
        MonsterFace.Eye(canvas, 30, -102, 7.6f, 13);
        MonsterFace.Cheek(canvas, -28, -84);
        MonsterFace.Cheek(canvas, 44, -86, 5);
        MonsterFace.Mouth(canvas, "M-2,-82 Q10,-85 22,-82 Q20,-62 10,-62 Q0,-62 -2,-82 Z");
    }

    /// <summary>
    /// Arches replace the eyes here, so MonsterFace.Eye is not called.
    /// </summary>
    static void DrawHugging(SKCanvas canvas)
    {
        canvas.Line("M-21,-96 Q-12,-110 -3,-96 M21,-96 Q30,-110 39,-96", Ink, 5.4f);
        MonsterFace.Cheek(canvas, -26, -82);
        MonsterFace.Cheek(canvas, 44, -84, 6);
        canvas.Line("M0,-84 Q10,-72 20,-84", Ink, 4);
    }

    /// <summary>
    /// The mouth falls halfway between the eyes, at (-8 + 29) / 2 = 10.5, close to where the other
    /// faces have it.
    /// </summary>
    static void DrawHurt(SKCanvas canvas) => MonsterFace.Hurt(canvas, -8, 29, -98, 7, -76);
}
