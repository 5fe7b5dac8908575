/*
 * Builds the parts of controls, yielded from All. Parts that move or fill are pictures of their
 * own: the knob apart from the toggle, the bead and the filled scale apart from the ruler. The two
 * scales come from DrawScale with the same width, so their marks coincide when one is laid over
 * the other. Hollow things such as the toggle's slot, the field and the tick box look sunken
 * through a darker rim along their top.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Things to set or write on: switch, ruler slider, text field, tick box, scroll bar.</summary>
static class ControlPictures
{
    const float RulerWidth = 272;
    static readonly Tone SwitchOff = new(0xCFC4B4, 0xB0A494);

    public static IEnumerable<Picture> All()
    {
        yield return Picture.Element("ui/toggle_on", 84, 44, default, canvas => DrawToggle(canvas, Teal, true), drop: 0);
        yield return Picture.Element("ui/toggle_off", 84, 44, default, canvas => DrawToggle(canvas, SwitchOff, false), drop: 0);
        yield return new Picture("ui/toggle_knob", new(-24, -24, 24, 24), DrawKnob);

        yield return Picture.Element("ui/slider", RulerWidth, 18, default, canvas => DrawRuler(canvas, Paper, Ink.Shade), drop: 0);
        // Has no outline, unlike the ruler beneath, and is cut to the same rounded shape.
        yield return Picture.Sized("ui/slider_fill", RulerWidth, 18, canvas =>
            canvas.Within(Rounded(0, 0, RulerWidth, 18, 5), c => DrawScale(c, Teal, White)));
        // Reaches 34 down instead of 26 because the shadow ends at 6 + 24 = 30.
        yield return new Picture("ui/slider_bead", new(-26, -26, 26, 34), DrawBead);

        yield return Picture.Element("ui/field", 48, 58, new(16), canvas => DrawField(canvas, Ink, 3), drop: 0);
        yield return Picture.Element("ui/field_focused", 48, 58, new(16), canvas => DrawField(canvas, Teal, 4), drop: 0);

        yield return Picture.Element("ui/tick_box", 36, 36, default, canvas => DrawTickBox(canvas, false), drop: 0);
        yield return Picture.Element("ui/tick_box_on", 36, 36, default, canvas => DrawTickBox(canvas, true), drop: 0);

        yield return Picture.Sized("ui/scroll_bar", 10, 30, canvas => canvas.Fill(Rounded(0, 0, 10, 30, 5), Rule.Fade(0.7f)))
            with { Border = new(4.5f, 6, 4.5f, 6) };
        yield return Picture.Sized("ui/scroll_handle", 10, 30, canvas => canvas.Fill(Rounded(0, 0, 10, 30, 5), Teal))
            with { Border = new(4.5f, 6, 4.5f, 6) };
        yield return new Picture("ui/page_dot", new(-9, -9, 9, 9), canvas => canvas.Dot(0, 0, 6, Rule));
        yield return new Picture("ui/page_dot_on", new(-9, -9, 9, 9), canvas => new PaperPiece(Disc(0, 0, 6), Yuzu).Draw(canvas, 2.4f));
    }

    static void DrawToggle(SKCanvas canvas, Tone tone, bool isOn)
    {
        var slot = Rounded(0, 0, 84, 44, 22);
        canvas.Outlined(slot, tone.Base);
        // Taking away a copy moved down by 5 leaves a shaded rim at the top, as if the slot's edge
        // threw a shadow. DrawField and DrawTickBox use the same cut.
        canvas.Fill(slot.Without(Rounded(0, 5, 84, 44, 22)), tone.Shade);
        // The tick is centred at 23, in the left half of the 84, and leaves the right half free.
        if (isOn)
            canvas.Place(23, 22, 1, 0, c => c.Line("M-7,0 L-2,6 L8,-6", White, 4.4f));
    }

    static void DrawKnob(SKCanvas canvas)
    {
        canvas.Dot(0, 0, 22, Ink);
        canvas.Dot(0, 0, 19, Paper.Shade);
        // Smaller and 2 higher than the dot before it, so at the foot 19 - 16 = 3 of the shade
        // stay visible.
        canvas.Dot(0, -2, 18, Paper);
    }

    static void DrawRuler(SKCanvas canvas, SKColor ground, SKColor marks)
    {
        var ruler = Rounded(0, 0, RulerWidth, 18, 5);
        // The line lies centred on the edge, so half of it falls inside. The scale painted next
        // covers that half, and PaperPiece.Line remains outside.
        canvas.Line(ruler, Ink, PaperPiece.Line * 2);
        canvas.Within(ruler, c => DrawScale(c, ground, marks));
    }

    static void DrawScale(SKCanvas canvas, Tone ground, SKColor marks)
    {
        canvas.Fill(0, 0, RulerWidth, 18, ground.Base);
        // A tone whose shade equals its base gets no strip. The strip ends at 19, past the ruler's
        // 18, and relies on the caller's clip.
        if (ground.Shade != ground.Base)
            canvas.Fill(0, 13, RulerWidth, 6, ground.Shade);
        // Marks stand 272 / 20 = 13.6 apart. The fifth, tenth and fifteenth are longer, and both
        // ends have none, as they would fall on the edge.
        for (int i = 1; i < 20; i++)
            canvas.Line(RulerWidth * i / 20, 0, RulerWidth * i / 20, i % 5 == 0 ? 9 : 5, marks.Fade(0.85f), 1.8f);
    }

    static void DrawBead(SKCanvas canvas)
    {
        canvas.Dot(0, 6, 24, Ink.Base.Fade(0.2f));
        canvas.Dot(0, 0, 24, Ink);
        canvas.Dot(0, 0, 21, Yuzu.Shade);
        canvas.Dot(0, -2.5f, 19.5f, 19, Yuzu);
        canvas.Line("M-5,-9 v13 M5,-9 v13", Yuzu.Shade, 3.4f);
    }

    static void DrawField(SKCanvas canvas, SKColor line, float width)
    {
        var field = Rounded(0, 0, 48, 58, 14);
        // The width sets how strong the line is: 3 at rest and 4 when focused.
        canvas.Outlined(field, White, width, line);
        canvas.Fill(field.Without(Rounded(0, 5, 48, 58, 14)), Rgb(0xDED8E6));
    }

    static void DrawTickBox(SKCanvas canvas, bool isOn)
    {
        var box = Rounded(0, 0, 36, 36, 9);
        canvas.Outlined(box, isOn ? Teal : White);
        canvas.Fill(box.Without(Rounded(0, 4, 36, 36, 9)), isOn ? Teal.Shade : Rgb(0xDED8E6));
        if (isOn)
            canvas.Place(18, 19, 1.15f, 0, c => c.Line("M-7,0 L-2,6 L8,-6", White, 4.4f));
    }
}
