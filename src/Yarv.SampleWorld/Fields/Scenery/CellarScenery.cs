/*
 * Paints three kinds of cellar, each a list of layers from back to front that share their helpers.
 * Wall fills the back with bricks, and Row sets eight things side by side and calls House, Pot or
 * Drip for each with its number. That number picks the height from Skyline and mostly the colour
 * from Dusky, so a row looks mixed but is the same at each painting. Street and Swamp end with the
 * lamps of LostStoreScenery, Well has none.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The upper floors of the cellar. Each is dim in a colour of its own.</summary>
static class CellarScenery
{
    /// <summary>Eight things stand side by side in a layer.</summary>
    const float Step = Width / 8;

    /// <summary>
    /// Five colours for eight places: the number is taken modulo 5, so places 5, 6 and 7 repeat the
    /// first three. Pot takes the fourth by its index, so the order matters.
    /// </summary>
    static readonly Tone[] Dusky = [new(0xB98A7E, 0x8F665F), new(0x7F8FC4, 0x5F6CA0), new(0xD0A368, 0xA87D4A), new(0x7FB0AE, 0x5A8A8B), new(0xB57BA0, 0x8D587E)];
    static readonly Tone Rubber = new(0xC3C6DC, 0x9CA0BE), Paste = new(0xB5CDB4, 0x8FAE96), Bottle = new(0xBFAE68, 0x978A4E);

    /// <summary>How tall each of the eight is, from 0 to 1.</summary>
    static readonly float[] Skyline = [0.5f, 1, 0.2f, 0.7f, 0, 0.85f, 0.35f, 0.6f];

    /// <summary>Houses of erasers, in their sleeves.</summary>
    public static IReadOnlyList<SceneryLayer> Street { get; } =
    [
        new(0.92f, 0.95f, 0, static canvas => Wall(canvas, 0x46527F, 0x3E4973)),
        new(0.75f, 0.9f, 0, static canvas => Row(canvas, Ground, House)),
        new(0.5f, 0.8f, 0, LostStoreScenery.DrawLamps),
    ];

    /// <summary>Bottles of paste that have run over, under a ceiling that drips.</summary>
    public static IReadOnlyList<SceneryLayer> Swamp { get; } =
    [
        new(0.92f, 0.95f, 0, static canvas =>
        {
            Wall(canvas, 0x35594F, 0x2E4F47);
            // These hang from above, hence y = 0 and not Ground. They end between 200 and 420.
            Row(canvas, 0, static (c, i) => Drip(c, 200 + 220 * Skyline[i], 44, Rgb(0x5F8572)));
        }),
        new(0.75f, 0.9f, 0, static canvas => Row(canvas, Ground, Pot)),
        new(0.5f, 0.8f, 0, LostStoreScenery.DrawLamps),
    ];

    /// <summary>Bricks with paint running down them.</summary>
    public static IReadOnlyList<SceneryLayer> Well { get; } =
    [
        new(0.92f, 0.95f, 0, static canvas => Wall(canvas, 0x5E4650, 0x513B46)),
        new(0.75f, 0.9f, 0, static canvas => Row(canvas, 0, static (c, i) =>
        {
            var paint = Dusky[i % Dusky.Length];
            Drip(c, 380 + 260 * Skyline[i], 56, paint.Shade);
            // The thin run beside takes its height from the other end of Skyline, so the two
            // differ: at i = 1 the broad one ends at 640, the thin one at 200 + 200 * 0.35 = 270.
            c.Place(52, 0, 1, 0, beside => Drip(beside, 200 + 200 * Skyline[7 - i], 24, paint.Shade));
            c.Dot(0, Ground, 60, 26, paint.Shade);
        })),
    ];

    /// <summary>
    /// Gives each thing an origin of its own at its middle: for what stands, y is Ground and up is
    /// negative. Half a step is left at both ends, so the spacing stays even where the layer
    /// repeats. Step and the length of Skyline must both stay at eight.
    /// </summary>
    static void Row(SKCanvas canvas, float y, Action<SKCanvas, int> draw)
    {
        foreach (var i in Enumerable.Range(0, Skyline.Length))
            Around((i + 0.5f) * Step, at => canvas.Place(at, y, 1, 0, c => draw(c, i)));
    }

    static void Wall(SKCanvas canvas, uint brick, uint joint)
    {
        const float height = 56, length = 96;
        canvas.Fill(0, Top, Width, Bottom - Top, Rgb(brick));
        for (var row = 0; Top + row * height < Bottom; row++)
        {
            canvas.Fill(0, Top + row * height, Width, 4, Rgb(joint));
            // Odd rows begin half a brick later, at 20 + 96 / 2 = 68 instead of 20, so the joints
            // do not stand in one line.
            for (var x = 20 + row % 2 * length / 2; x < Width; x += length)
                canvas.Fill(x, Top + row * height, 4, height, Rgb(joint));
        }
    }

    static void House(SKCanvas canvas, int number)
    {
        // From 210 for number 4 to 400 for number 1.
        var (height, sleeve) = (210 + 190 * Skyline[number], Dusky[number % Dusky.Length]);
        // It goes 60 below the origin, so the round lower corners are under the ground. The sleeve
        // leaves the upper 64 of rubber bare.
        canvas.Cut(Rounded(-54, -height, 108, height + 60, 26), Rubber, 8, 0.2f);
        canvas.Cut(Rounded(-58, 64 - height, 116, height, 3), sleeve, 8, 0.2f);
        canvas.Fill(-58, 76 - height, 116, 10, sleeve.Shade);
        // Taller houses get more rows: 210 gives one, at -106, and 400 gives four, from -296 to
        // -128, all above the door. The two columns are 48 apart, a multiple of 3, so windows of a
        // row are lit together: in house 1 the first row, -296 - 38 + 1 = -333, and the fourth.
        for (var y = 104 - height; y < -104; y += 56)
            foreach (var x in (float[])[-38, 10])
                canvas.Fill(Rounded(x, y, 28, 32, 4), (int)(x + y + number) % 3 == 0 ? Rgb(0xEBD59A) : sleeve.Shade);
        canvas.Fill(Rounded(-18, -62, 36, 90, 16), sleeve.Shade);
    }

    static void Pot(SKCanvas canvas, int number)
    {
        var height = 110 + 150 * Skyline[number];
        canvas.Cut(Rounded(-50, -height, 100, height + 60, 22), number % 2 == 0 ? Bottle : Dusky[3], 8, 0.2f);
        canvas.Fill(Rounded(-30, -height / 2, 60, 34, 6), Paste.Base);
        canvas.Fill(Rounded(-56, -height - 20, 112, 42, 21), Paste.Base);
        // The runs start at the bottle's top edge, under the rim of paste, and are measured from
        // there, so they keep their length on a bottle of any height.
        foreach (var (x, length) in new[] { (-38f, 56f), (4f, 34f), (38f, 76f) })
            canvas.Line(x, -height, x, length * 0.7f - height, Paste.Base, 20);
    }

    /// <summary>From above the picture down to that height.</summary>
    static void Drip(SKCanvas canvas, float end, float width, SKColor colour)
    {
        // The round tip is centred on the end, so it hangs half the width lower: an end of 640
        // with a width of 56 reaches 668.
        canvas.Fill(-width / 2, Top, width, end - Top, colour);
        canvas.Dot(0, end, width / 2, colour);
    }
}
