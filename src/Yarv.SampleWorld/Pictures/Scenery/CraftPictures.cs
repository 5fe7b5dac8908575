/*
 * Draws the craft room's large background and the small pictures and stretchable elements that go
 * with it. DrawRoom works from back to front: wallpaper, carton, the five boxes, then the
 * furniture of each box. The furniture methods take a point on the floor and place everything
 * relative to it, while small pictures such as the planter are drawn around their own origin.
 * Nearly all shapes go through Add, which paints at once, so the order of calls decides what
 * covers what.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The craft room: a house of boxes, with a box for each kind of work.</summary>
static class CraftPictures
{
    const float Width = 576;

    /// <summary>Its floor goes on below the screen, as the camera looks down at the lower boxes.</summary>
    public const float RoomHeight = 1320;

    static readonly Tone Carton = new(0xE3BA85, 0xA87550);
    static readonly Tone Bench = new(0xE9B56C, 0xA8713F);
    /// <summary>
    /// The first colour repeats the second one of Bench, which ties the legs to the bench top;
    /// change the two together.
    /// </summary>
    static readonly Tone Leg = new(0xA8713F, 0x7A4C30);

    public static IEnumerable<Picture> All() =>
    [
        Picture.Sized("craft/room", Width, RoomHeight, DrawRoom) with { Scale = 2 },
        new("craft/quest", new(-24, -26, 24, 26), DrawQuest),
        new("craft/light", new(-250, -250, 250, 250), DrawLight),
        new("craft/rays", new(-420, -420, 420, 420), DrawRays) { Scale = 0.5f },
        new("craft/planter", new(-56, -66, 56, 8), DrawPlanter),
        new("craft/work", new(-50, -26, 62, 26), canvas => canvas.Place(-44, 0, 0.8f, 92, c => WeaponCutouts.Get("sword", true).Draw(c))),
        new("craft/boiler", new(-82, -114, 82, 6), DrawBoiler),
        new("craft/node", new(-42, -42, 42, 46), canvas => new PaperPiece(Disc(0, 0, 39), Snow, ShadeWidth: 5).Draw(canvas)),
        new("craft/node_open", new(-42, -42, 42, 46), canvas => new PaperPiece(Disc(0, 0, 39), Leaf, c => c.Dot(0, -6, 21, White.Fade(0.9f)), 5).Draw(canvas)),
        new("craft/node_flash", new(-60, -60, 60, 60), canvas => new PaperPiece(Star(0, 0, 56, 0.75f, 12), Yuzu, ShadeWidth: 4).Draw(canvas)),
        Picture.Element("craft/vine", 17, 40, new(9, 9, 9, 9), canvas =>
        {
            // The ink fills the whole 17 by 40 and the leaf colour leaves 3 free on each side,
            // which makes the outline without a stroke.
            canvas.Fill(Rounded(0, 0, 17, 40, 8), Ink);
            canvas.Fill(Rounded(3, 3, 11, 34, 5), Leaf);
        }),
        Picture.Element("craft/trail", 10, 40, new(5, 5, 5, 5), canvas => canvas.Fill(Rounded(0, 0, 10, 40, 5), Rgb(0xBFD9A4))),
        Picture.Element("craft/growth", 120, 120, new(30, 30, 30, 30), canvas =>
        {
            // The light sheet is 6 shorter than the dark one beneath it, so a dark strip remains
            // along the lower edge as the card's thickness.
            canvas.Outlined(Rounded(0, 0, 120, 120, 24), Leaf.Shade);
            canvas.Fill(Rounded(0, 0, 120, 114, 24), Rgb(0xECF7DC));
        }),
    ];

    /// <summary>
    /// The first number after the tone is the width of the outline and the second that of the
    /// shade. Details are drawn in the same coordinates as the shape, not relative to it.
    /// </summary>
    static void Add(SKCanvas canvas, SKPath shape, Tone tone, float line = 2.6f, float shade = 3, Action<SKCanvas>? details = null) =>
        new PaperPiece(shape, tone, details, shade).Draw(canvas, line);

    /// <summary>
    /// Size is divided by 48 to get the scale: 48 draws an icon unscaled, 92 at about 1.92.
    /// </summary>
    static void AddIcon(SKCanvas canvas, string icon, float x, float y, float size) =>
        IconBook.Get(icon).Draw(canvas, x, y, size / 48, new() { Line = 2.4f, InnerLine = 1.6f });

    static void DrawRoom(SKCanvas canvas)
    {
        canvas.Fill(0, 0, Width, RoomHeight, Rgb(0xF6DCA4));
        // Odd rows are shifted by 26, half the spacing of 52, to stagger the stars. The 28 rows
        // reach y = 1370, so they cover the full RoomHeight of 1320; a taller room would need
        // more.
        for (var i = 0; i < 12; i++)
            for (var j = 0; j < 28; j++)
                canvas.Fill(Star(26 + i * 52 + j % 2 * 26, 20 + j * 50, 7, 0.5f), Rgb(0xFBE8BE));

        // The flaps come before the carton's front, which covers their inner edges. Their outer
        // ends lie beyond the picture, at x = -40 and 616, and are cut off there.
        AddCarton(canvas, Polygon(30, 112, -34, 70, -40, 250, 24, 330));
        AddCarton(canvas, Polygon(546, 112, 610, 70, 616, 250, 552, 330));
        // A shadow that shows 4 on either side of the carton and 12 below it, so it has to be
        // painted first.
        canvas.Fill(Rounded(10, 98, 556, 690, 20), Ink.Base.Fade(0.2f));
        AddCarton(canvas, Rounded(14, 92, 548, 684, 18));
        AddBox(canvas, 28, 106, 520, 196, 0xCFEFF6, 0xBDE6F0, Slanted);
        AddBox(canvas, 28, 316, 254, 214, 0xFFD9CF, 0xFFCBBD, Striped);
        AddBox(canvas, 294, 316, 254, 214, 0xD6E9FB, 0xC2DDF6, Dotted);
        AddBox(canvas, 28, 544, 254, 218, 0xFFEFC4, 0xFBE0A0, Squared);
        AddBox(canvas, 294, 544, 254, 218, 0xDDF2C8, 0xCBE8AE, Slanted);
        // The last argument of the four calls after this one is where the floor begins in the box,
        // 40 above its lower edge: 316 + 214 - 40 = 490 and 544 + 218 - 40 = 722. Move or resize a
        // box and its furniture has to follow.
        DrawUpstairs(canvas);
        DrawForge(canvas, 158, 490);
        DrawTailor(canvas, 424, 490);
        DrawKitchen(canvas, 154, 722);
        DrawDesk(canvas, 424, 722);
    }

    /// <summary>
    /// The waves are laid over the shape's bounding box and overrun it by 4 at the sides, so their
    /// ends fall outside the shape, also for the slanted flaps.
    /// </summary>
    static void AddCarton(SKCanvas canvas, SKPath shape) => Add(canvas, shape, Carton, 3, 6, c =>
    {
        var bounds = shape.TightBounds;
        for (var y = bounds.Top - 10; y < bounds.Bottom + 20; y += 26)
            c.Line(Wave(bounds.Left - 4, bounds.Right + 4, y, 5, 52), Rgb(0xD3A56C), 3);
    });

    /// <summary>
    /// The outline is stroked first and the inside painted over its inner half, so 3 of its 6 units
    /// remain visible. Inside, the order matters too: the pattern fills the whole box, the floor
    /// then covers its lowest 40, and the shadow under the ceiling comes last. Fills may overrun
    /// the box because Within keeps them to the rounded shape.
    /// </summary>
    static void AddBox(SKCanvas canvas, float x, float y, float width, float height, uint wall, uint pattern, Action<SKCanvas, SKRect, SKColor> draw)
    {
        var shape = Rounded(x, y, width, height, 10);
        canvas.Line(shape, Ink, 6);
        canvas.Within(shape, c =>
        {
            c.Fill(x, y, width, height, Rgb(wall));
            draw(c, SKRect.Create(x, y, width, height), Rgb(pattern));
            c.Fill(x, y + height - 40, width, 60, Rgb(0xC98F5E));
            c.Fill(x, y + height - 40, width, 4, Rgb(0xE9B98A));
            for (var i = x + 20; i < x + width; i += 58)
                c.Fill(i, y + height - 36, 2.4f, 50, Rgb(0xA9714A));
            c.Fill(x, y, width, 14, Ink.Base.Fade(0.14f));
        });
    }

    /// <summary>
    /// Like the other patterns, this one may paint past the area and relies on AddBox to confine
    /// it.
    /// </summary>
    static void Striped(SKCanvas canvas, SKRect area, SKColor colour)
    {
        for (var x = area.Left; x < area.Right; x += 26)
            canvas.Fill(x, area.Top, 11, area.Height, colour);
    }

    static void Dotted(SKCanvas canvas, SKRect area, SKColor colour)
    {
        // Odd rows start 15 further right, half the spacing of 30, so their dots sit between those
        // of the rows above and below.
        for (var row = 0; row * 22 < area.Height; row++)
            for (var x = area.Left + row % 2 * 15; x < area.Right; x += 30)
                canvas.Dot(x, area.Top + 12 + row * 22, 4, colour);
    }

    static void Squared(SKCanvas canvas, SKRect area, SKColor colour)
    {
        for (var x = area.Left; x < area.Right; x += 28)
            canvas.Fill(x, area.Top, 2.4f, area.Height, colour);
        for (var y = area.Top + 6; y < area.Bottom; y += 28)
            canvas.Fill(area.Left, y, area.Width, 2.4f, colour);
    }

    static void Slanted(SKCanvas canvas, SKRect area, SKColor colour)
    {
        // Each bar leans right by half the area's height. Starting a full height to the left keeps
        // the upper left corner covered: at a height of 196 the first bar begins 196 left of the
        // area and ends 98 left of it at the top.
        for (var x = area.Left - area.Height; x < area.Right; x += 30)
            canvas.Fill(Polygon(x, area.Bottom, x + 12, area.Bottom, x + 12 + area.Height / 2, area.Top, x + area.Height / 2, area.Top), colour);
    }

    static void DrawUpstairs(SKCanvas canvas)
    {
        var window = Rounded(60, 128, 104, 92, 8);
        canvas.Line(window, Ink, 6);
        canvas.Within(window, c =>
        {
            c.Fill(60, 128, 104, 92, Rgb(0x7CCBEE));
            c.Fill(Puffs("96,172,12 112,166,16 130,173,12"), White);
            // The hill's centre, at y = 236, lies below the window's lower edge at 220, so only
            // its top shows.
            c.Dot(112, 236, 70, 34, Rgb(0x8FD3A0));
        });
        canvas.Line("M112,128 V220 M60,172 H164", Paper, 5);
        Tone[] flags = [Coral, Yuzu, Teal, Violet];
        for (var i = 0; i < 9; i++)
        {
            // Half a sine wave makes the string of flags sag: the first hangs about 2 below y =
            // 112, the middle one, i = 4, the full 14. The four colours repeat, so flag 4 is coral
            // again.
            var (x, y) = (196 + i * 40f, 112 + MathF.Sin((i + 0.5f) / 9 * MathF.PI) * 14);
            Add(canvas, Polygon(x, y, x + 28, y + 1, x + 14, y + 26), flags[i % 4], 2, 2);
        }

        DrawBench(canvas, 356, 246, 132);
        canvas.Place(356, 246, 0.6f, 0, DrawPot);
    }

    /// <summary>
    /// Here x is the middle and y the upper edge of the top. The legs end at y + 54, so callers
    /// pass y - 54 to have the feet at y. They are drawn first, and the top hides their upper 7
    /// units.
    /// </summary>
    static void DrawBench(SKCanvas canvas, float x, float y, float width)
    {
        foreach (var leg in new[] { 14 - width / 2, width / 2 - 14 })
            Add(canvas, Rounded(x + leg - 6, y + 8, 12, 46, 3), Leg, 2.6f, 2);
        Add(canvas, Rounded(x - width / 2, y, width, 15, 5), Bench, 2.8f, 4);
    }

    /// <summary>A pencil sharpener with a crank, and an anvil.</summary>
    static void DrawForge(SKCanvas canvas, float x, float y)
    {
        Add(canvas, Rounded(x - 112, y - 150, 92, 62, 6), Kraft, 2.6f, 4);
        AddIcon(canvas, "bow", x - 88, y - 119, 44);
        AddIcon(canvas, "large_sword", x - 46, y - 119, 46);
        DrawBench(canvas, x, y - 54, 218);
        Add(canvas, Rounded(x - 92, y - 106, 62, 52, 9), Coral, 2.8f, 6, c => c.Dot(x - 76, y - 84, 10, Ink));
        // The crank is one path stroked twice, ink 11 wide and then steel 6 wide, which leaves a
        // rim of 2.5 on each side; both strings must stay the same. It ends at x - 4, under the
        // knob that is drawn next.
        canvas.Line(Svg($"M{x - 30},{y - 84} h14 v-22 h12"), Ink, 11);
        canvas.Line(Svg($"M{x - 30},{y - 84} h14 v-22 h12"), Steel, 6);
        Add(canvas, Disc(x - 2, y - 106, 8), Yuzu, 2.4f);
        Add(canvas, Svg($"M{x + 24},{y - 54} L{x + 32},{y - 72} H{x + 20} L{x + 12},{y - 88} H{x + 98} L{x + 88},{y - 74} H{x + 76} L{x + 84},{y - 54} Z"), new(0x8A94B8, 0x5A6390), 2.8f, 5);
        foreach (var (star, height, size) in new[] { (84f, 128f, 13f), (40f, 124f, 8f) })
            Add(canvas, Star(x + star, y - height, size, 0.36f, 4), Yuzu, 2.2f, 2);
    }

    /// <summary>A sewing machine, and somebody who tries things on.</summary>
    static void DrawTailor(SKCanvas canvas, float x, float y)
    {
        Add(canvas, Rounded(x + 68, y - 58, 7, 56, 3), Leg, 2.4f, 2);
        Add(canvas, Oval(x + 71.5f, y - 4, 24, 6), Leg, 2.4f, 2);
        AddIcon(canvas, "hoodie", x + 72, y - 96, 92);
        Tone[] threads = [Coral, Yuzu, Sky, Violet];
        for (var i = 0; i < 4; i++)
            Add(canvas, Rounded(x - 106 + i * 26, y - 142, 16, 18, 3), threads[i], 2.2f);
        Add(canvas, Rounded(x - 114, y - 123, 112, 8, 3), Bench, 2.4f, 2);
        DrawBench(canvas, x - 42, y - 54, 150);
        // The cloth comes before the machine, which must cover it. It begins above the bench top
        // at y - 54 and hangs down over the front edge.
        Add(canvas, Svg($"M{x - 106},{y - 46} Q{x - 112},{y - 62} {x - 88},{y - 62} H{x + 12} Q{x + 32},{y - 56} {x + 22},{y - 30} L{x + 4},{y - 38} L{x - 14},{y - 28} L{x - 30},{y - 44} Z"), Sky, 2.4f, 4);
        Add(canvas, Svg($"M{x - 94},{y - 56} V{y - 66} H{x - 30} V{y - 86} H{x - 66} V{y - 74} H{x - 82} V{y - 98} Q{x - 82},{y - 108} {x - 72},{y - 108} H{x - 18} Q{x - 8},{y - 108} {x - 8},{y - 98} V{y - 56} Z"), Teal, 2.8f, 5);
        Add(canvas, Oval(x - 2, y - 92, 9, 12), Yuzu, 2.4f);
        // The needle runs down the middle of the machine's head, which spans x - 82 to x - 66 and
        // ends at y - 74.
        canvas.Line(x - 74, y - 74, x - 74, y - 60, Ink, 2.6f);
    }

    static void DrawKitchen(SKCanvas canvas, float x, float y)
    {
        Add(canvas, Rounded(x - 112, y - 116, 84, 8, 3), Bench, 2.4f, 2);
        AddIcon(canvas, "noodle_bread", x - 90, y - 132, 38);
        AddIcon(canvas, "pudding", x - 50, y - 134, 38);
        // The stove stands in for a bench here. Its top plate, drawn next, starts at y - 64, which
        // is also where the pot's base is.
        Add(canvas, Rounded(x - 76, y - 56, 164, 54, 6), Steel, 2.8f, 6, c =>
        {
            c.Fill(Rounded(x - 60, y - 44, 62, 34, 5), Trough);
            c.Fill(Rounded(x - 54, y - 38, 50, 22, 4), Rgb(0xF2A65A));
            foreach (var knob in new[] { 26f, 46f, 66f })
                c.Dot(x + knob, y - 36, 5, Coral);
        });
        Add(canvas, Rounded(x - 84, y - 64, 180, 11, 4), Steel, 2.6f);
        foreach (var steam in new[] { 0f, 26f, 50f })
            canvas.Line(Svg($"M{x - 10 + steam},{y - 128} q-10,-10 0,-20 q9,-9 0,-19"), White.Fade(0.9f), 6);
        Add(canvas, Svg($"M{x - 36},{y - 108} H{x + 68} L{x + 60},{y - 64} H{x - 28} Z"), Coral, 2.8f, 7);
        Add(canvas, Oval(x + 16, y - 109, 54, 10), new(0xF2A65A, 0xC0743A), 2.6f, 0);
        foreach (var handle in new[] { -42f, 74f })
            Add(canvas, Rounded(x + handle - 8, y - 98, 16, 9, 4), new(0xA8323F, 0x7A2230), 2.4f, 2);
        Add(canvas, Tapered(new(x + 44, y - 112), 3, new(x + 74, y - 150), 4), Bench, 2.4f, 2);
    }

    /// <summary>A wide pot that boils over, as large as the one that it takes the place of.</summary>
    static void DrawBoiler(SKCanvas canvas)
    {
        foreach (var steam in new[] { -34f, 2f, 38f })
            canvas.Line($"M{steam},-76 q-10,-8 0,-16 q9,-8 0,-16", White.Fade(0.9f), 6);
        // Drawn before the body, so that the 7 units where each handle overlaps it are hidden.
        foreach (var handle in new[] { -66f, 66f })
            Add(canvas, Rounded(handle - 12, -40, 24, 13, 5), Steel, 2.4f, 2);
        Add(canvas, Rounded(-61, -50, 122, 50, 7), Steel, 2.8f, 7, c => c.Fill(Rounded(-48, -38, 9, 24, 4), White.Fade(0.7f)));
        Add(canvas, Puffs("-48,-50,11 -26,-53,13 0,-51,12 24,-53,13 48,-49,10"), Snow, 2.6f, 4);
        // The lid has its own origin, tilted by 7 degrees, and comes after the foam so that it
        // seems to ride on it. Its knob is drawn first, which tucks the knob's foot behind the
        // lid.
        canvas.Place(4, -62, 1, -7, c =>
        {
            Add(c, Rounded(-7, -14, 14, 10, 4), Coral, 2.4f, 2);
            Add(c, Rounded(-60, -7, 120, 10, 5), Steel, 2.6f, 3);
        });
    }

    static void DrawDesk(SKCanvas canvas, float x, float y)
    {
        Add(canvas, Rounded(x - 112, y - 146, 96, 58, 6), Paper, 2.6f, 4, c =>
        {
            c.Fill(Polygon(x - 104, y - 94, x - 82, y - 122, x - 64, y - 106, x - 50, y - 118, x - 26, y - 94), Leaf);
            c.Dot(x - 44, y - 130, 7, Yuzu);
        });
        Add(canvas, Rounded(x + 18, y - 122, 92, 8, 3), Bench, 2.4f, 2);
        AddIcon(canvas, "ink", x + 42, y - 140, 36);
        AddIcon(canvas, "origami", x + 84, y - 140, 34);
        // Drawn ahead of the things that stand on it; the cup at the end reaches down to y - 54,
        // exactly the upper edge of the bench.
        DrawBench(canvas, x, y - 54, 220);
        AddIcon(canvas, "glue", x - 84, y - 78, 54);
        AddIcon(canvas, "paint", x - 34, y - 74, 52);
        AddIcon(canvas, "paper_flower", x + 32, y - 80, 46);
        Add(canvas, Rounded(x + 74, y - 84, 26, 30, 4), Teal, 2.6f, 4);
    }

    /// <summary>A piece planted like a bulb: the sign of growing.</summary>
    static void DrawPot(SKCanvas canvas)
    {
        // The clip cuts the sword off at y = -30, behind the planter's rim, which spans -42 to -28
        // and hides the cut. It must be lifted before DrawPlanter, or the pot below -30 would be
        // missing.
        canvas.Save();
        canvas.ClipRect(new(-80, -200, 80, -30));
        canvas.Place(0, -42, 0.5f, 0, c => WeaponCutouts.Get("sword", true).Draw(c));
        canvas.Restore();
        DrawPlanter(canvas);
    }

    /// <summary>
    /// Leaves, pot and rim are drawn in that order, so the rim covers both the leaves' roots and
    /// the pot's upper edge. The base is at y = 0, which lets DrawUpstairs set it right on the
    /// bench.
    /// </summary>
    static void DrawPlanter(SKCanvas canvas)
    {
        Add(canvas, Blob("-6,-38! -30,-58 -50,-46! -36,-32"), Leaf);
        Add(canvas, Blob("6,-38! 28,-62 52,-52! 38,-34"), Leaf);
        Add(canvas, Svg("M-30,-32 H30 L22,0 H-22 Z"), new(0xE9825A, 0xB4553A), 3, 5);
        Add(canvas, Rounded(-36, -42, 72, 14, 5), new(0xF29A6E, 0xB4553A), 3, 4);
    }

    static void DrawQuest(SKCanvas canvas)
    {
        // The arc takes the long way round with a radius of 17, so its centre is near y = -4.4 and
        // its top near -21.4; the two straight edges meet in the tip at y = 22.
        Add(canvas, Svg("M0,22 L-9,10 A17,17 0 1 1 9,10 Z"), Yuzu, 3, 4);
        canvas.Fill(Rounded(-3, -16, 6, 15, 3), Ink);
        canvas.Dot(0, 4, 3.4f, Ink);
    }

    static void DrawLight(SKCanvas canvas)
    {
        canvas.Fill(Star(0, 0, 246, 0.84f, 24), Yuzu.Light);
        canvas.Dot(0, 0, 170, Paper);
    }

    static void DrawRays(SKCanvas canvas)
    {
        // Twelve wedges, 30 degrees apart, close the circle. Each is 68 wide at a distance of 420,
        // about 9 degrees, so the gaps are roughly twice as wide as the rays.
        for (var i = 0; i < 12; i++)
            canvas.Fill(Polygon(0, 0, -34, -420, 34, -420).Turned(i * 30), Yuzu.Light.Fade(0.4f));
    }
}
