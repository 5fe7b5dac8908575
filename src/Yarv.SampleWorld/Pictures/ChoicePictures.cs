/*
 * Builds the grounds of choices and, for the elements and weapon types, a picture for each,
 * yielded from All. Tiles and strips are a shaded body with a shorter face over it; discs are two
 * dots with the weapon's icon on top. Names and colours come from separate lists that are matched
 * by position alone. The version that is off has other colours, and a disc also sends its icon
 * through DrawPale.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Things to choose from: strips of paper, tiles of the elements and discs of the weapon types, each also as it is when it is off.</summary>
static class ChoicePictures
{
    const float TileSize = 70;
    const float DiscRadius = 29;

    /// <summary>
    /// The order has to match ItemGrounds, which is read with the same index.
    /// </summary>
    static readonly string[] Elements = ["plain", "fire", "water", "wood", "light", "dark"];
    static readonly CutoutStyle DiscStyle = new() { Line = 2, InnerLine = 1.2f };

    public static IEnumerable<Picture> All()
    {
        yield return Picture.Element("ui/choice", 50, 50, new(20, 20, 20, 24), canvas => DrawStrip(canvas, new Tone(0xFFFFFF, 0xE3D4B6), Ink));
        yield return Picture.Element("ui/choice_on", 50, 50, new(20, 20, 20, 24), DrawChosen);
        for (var i = 0; i < Elements.Length; i++)
        {
            var ground = ItemGrounds[i];
            yield return Tile($"ui/tile_{Elements[i]}", ground, Ink);
        }

        yield return Tile("ui/tile_off", Off, OffLine);
        foreach (var (weapon, colour) in Zip())
        {
            yield return Disc($"ui/disc_{weapon}", colour.Mix(White, 0.45f), Ink, weapon);
            yield return Disc($"ui/disc_{weapon}_off", Off, OffLine, weapon);
        }

        // Pairs weapons and colours by position. WeaponColors needs at least as many entries as
        // there are types, or the index runs out of range.
        static IEnumerable<(string, SKColor)> Zip()
        {
            var i = 0;
            foreach (var weapon in WeaponCutouts.Types)
                yield return (weapon, WeaponColors[i++]);
        }
    }

    static Picture Tile(string name, Tone tone, SKColor line) => Picture.Element(name, TileSize, TileSize + 4, new(22), canvas =>
    {
        canvas.Outlined(Rounded(0, 0, TileSize, TileSize + 4, 16), tone.Shade, lineColor: line);
        // The body is 74 high and the face 69, so 5 of the shade show below.
        canvas.Fill(Rounded(0, 0, TileSize, TileSize - 1, 16), tone.Base);
    }, drop: 0);

    static Picture Disc(string name, SKColor ground, SKColor line, string weapon)
    {
        const float edge = DiscRadius + 3;
        return new(name, new(-edge, -edge, edge, edge), canvas =>
        {
            // A dot of 31.5 under one of 29 leaves a ring 2.5 wide, and half a unit free to the
            // picture's edge.
            canvas.Dot(0, 0, edge - 0.5f, line);
            canvas.Dot(0, 0, DiscRadius, ground);
            // The line's colour decides the state: a disc with any line other than Ink.Base gets a
            // pale icon.
            if (line == Ink.Base)
                IconBook.Get(weapon).Draw(canvas, 0, 0, 0.9f, DiscStyle);
            else
                DrawPale(canvas, inner => IconBook.Get(weapon).Draw(inner, 0, 0, 0.9f, DiscStyle));
        })
        {
            // Takes in the ground but not the ring around it: 58 by 58 instead of 64 by 64.
            Frame = new(-DiscRadius, -DiscRadius, DiscRadius, DiscRadius),
        };
    }

    static void DrawPale(SKCanvas canvas, Action<SKCanvas> draw)
    {
        // Each row adds half of the brightness to a fixed warm part and alpha stays as it is.
        // Black turns to 0.46, 0.42, 0.40 and white to 0.96, 0.92, 0.90.
        using var filter = SKColorFilter.CreateColorMatrix([0.2f, 0.2f, 0.1f, 0, 0.46f, 0.2f, 0.2f, 0.1f, 0, 0.42f, 0.2f, 0.2f, 0.1f, 0, 0.4f, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        // The layer gathers the whole drawing, and Restore puts it down through the filter, so
        // paint and filter have to live until then.
        canvas.SaveLayer(paint);
        draw(canvas);
        canvas.Restore();
    }

    static void DrawStrip(SKCanvas canvas, Tone tone, SKColor line)
    {
        canvas.Fill(Rounded(-3, 5, 56, 52, 21), Ink.Base.Fade(0.18f));
        canvas.Outlined(Rounded(0, 0, 50, 50, 18), tone.Shade, lineColor: line);
        canvas.Fill(Rounded(0, 0, 50, 45, 18), tone.Base);
    }

    static void DrawChosen(SKCanvas canvas)
    {
        DrawStrip(canvas, new Tone(0xFFE58F, 0xFFC93C), Ink);
        // The line's outer side runs 0.5 inside the face: 2.5 - 2 at the top and 42.5 + 2 = 44.5
        // of 45 at the foot.
        canvas.Line(Rounded(2.5f, 2.5f, 45, 40, 16), Yuzu, 4);
    }
}
