/*
 * Draws the phone's case, its app tiles, wallpapers, small signs for the times of day and other
 * parts of its screen. All lists each picture with its size, stretch borders and draw action; the
 * private methods paint them when needed, from the back to the front, since later shapes cover
 * earlier ones. Tiles come from PhoneTile.All, and the signs of time from the Times array, whose
 * order gives them their numbers.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The phone itself: a case that stretches, the tiles of its apps, and what its screen shows behind them.</summary>
static class PhonePictures
{
    const float TileSize = 84;
    const float ScreenWidth = 426;
    const float ScreenHeight = 692;

    static readonly Tone Body = new(0x51478A, 0x352C63, 0x7A6DB8);
    static readonly CutoutStyle TileStyle = new() { Line = 2.6f, InnerLine = 1.9f };

    /// <summary>
    /// The index becomes part of the picture's name: DrawMorning is phone/time_0 and DrawMystic
    /// phone/time_5. Moving an entry changes which sign a zone shows.
    /// </summary>
    static readonly Action<SKCanvas>[] Times = [DrawMorning, DrawDay, DrawEvening, DrawNight, DrawDark, DrawMystic];

    public static IEnumerable<Picture> All()
    {
        // The borders enclose the case's rounded corners of 44 and those of the screen, so the
        // stretched middle, 40 wide and 54 high, holds straight edges only.
        yield return Picture.Element("phone/case", 140, 200, new(50, 62, 50, 84), DrawCase, drop: 8);
        yield return Picture.Sized("phone/sheen", 526, 890, DrawSheen) with { Scale = 1 };
        yield return new("phone/charm", new(-24, -6, 76, 144), DrawCharm);
        yield return Picture.Sized("phone/wallpaper_1", ScreenWidth, ScreenHeight, DrawSchool) with { Scale = 1.5f };
        yield return Picture.Sized("phone/wallpaper_2", ScreenWidth, ScreenHeight, DrawNightHill) with { Scale = 1.5f };
        // The same drawing as the full wallpaper at a third of its scale, so both change together.
        yield return Picture.Sized("phone/wallpaper_1_thumb", ScreenWidth, ScreenHeight, DrawSchool) with { Scale = 0.5f };
        yield return Picture.Sized("phone/wallpaper_2_thumb", ScreenWidth, ScreenHeight, DrawNightHill) with { Scale = 0.5f };
        yield return Picture.Sized("phone/bar", 24, 42, canvas => canvas.Fill(0, 0, 24, 42, Ink.Base.Fade(0.5f)));
        yield return Picture.Sized("phone/app_shadow", TileSize, 12, canvas => canvas.Dot(TileSize / 2, 6, 35, 5, Ink.Base.Fade(0.22f)));
        yield return new Picture("phone/home", new(-26, -26, 26, 26), canvas =>
        {
            new PaperPiece(Disc(0, 0, 21), Paper, ShadeWidth: 4).Draw(canvas);
            canvas.Line(Rounded(-7, -7, 14, 14, 4), Ink, 3);
        });
        // The drop of 6 equals the thickness that DrawTile adds below the face.
        foreach (var tile in PhoneTile.All)
            yield return Picture.Element(tile.Picture, TileSize, TileSize, default, canvas => DrawTile(canvas, tile), drop: 6);
        foreach (var (zone, draw) in Times.Index())
            yield return new($"phone/time_{zone}", new(-20, -20, 20, 20), draw);
    }

    static void DrawTile(SKCanvas canvas, PhoneTile tile)
    {
        const float radius = 22;
        var thick = Rounded(0, 0, TileSize, TileSize + 6, radius);
        // The line is twice as wide as it should look, because the fills that follow cover its
        // inner half.
        canvas.Line(thick, Ink, 2 * PaperPiece.Line);
        canvas.Fill(thick, tile.Tone.Shade);
        var face = Rounded(0, 0, TileSize, TileSize, radius);
        canvas.Fill(face, tile.Tone.Base);
        // Cutting away the same shape moved down by 4.5 leaves a thin light rim along the upper
        // edge.
        canvas.Fill(face.Without(Rounded(-2, 4.5f, TileSize + 4, TileSize + 20, radius)), tile.Tone.Light);
        // Enlarges the icon about 1.21 times and sets it one unit below the middle of the face.
        IconBook.Get(tile.Icon).Draw(canvas, TileSize / 2, TileSize / 2 + 1, 58 / 48f, TileStyle);
    }

    static void DrawCase(SKCanvas canvas)
    {
        canvas.Fill(Rounded(-3, 5, 146, 206, 47), Ink.Base.Fade(0.2f));
        var outline = Rounded(0, 0, 140, 200, 44);
        canvas.Outlined(outline, Body.Shade);
        // Is 8 shorter than the outline, so a strip of the darker tone stays visible below as the
        // case's thickness; the drop in All has the same size.
        var face = Rounded(0, 0, 140, 192, 44);
        canvas.Fill(face, Body.Base);
        canvas.Fill(face.Without(Rounded(-2, 5, 144, 240, 44)), Body.Light);
        canvas.Line(Rounded(17, 40, 106, 92, 12), Ink, 5);
        // Covers the inner half of the line drawn just before, which leaves a dark rim around the
        // glass.
        canvas.Fill(Rounded(17, 40, 106, 92, 12), Sky.Light);
    }

    /// <summary>Light on glass, above what an app shows.</summary>
    static void DrawSheen(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 526, 890, Rgb(0xBDE6EC));
        // Stripes are 30 wide and lean 80 to the right over the upper 160 units. The first starts
        // at -60 because its top still reaches into the picture, at 20 to 50; one step further
        // left would lie wholly outside.
        for (var x = -60f; x < 560; x += 70)
            canvas.Fill(Polygon(x, 160, x + 30, 160, x + 110, 0, x + 80, 0), White.Fade(0.3f));
    }

    /// <summary>A ガビョコ on a strap.</summary>
    static void DrawCharm(SKCanvas canvas)
    {
        // The wide dark line under the narrow coral one leaves an edge of 2 on either side of the
        // strap.
        canvas.Line("M0,0 Q26,10 38,70", Ink, 8);
        canvas.Line("M0,0 Q26,10 38,70", Coral, 4);
        var chick = MonsterBook.Get(PinChick.Number).Whole;
        var bounds = chick.Bounds;
        const float scale = 0.42f;
        // Hangs the chick by the middle of its top at (38, 68), 2 above the strap's end, so that
        // the two overlap.
        chick.Draw(canvas, 38 - bounds.MidX * scale, 68 - bounds.Top * scale, scale, new() { Line = 2.6f, InnerLine = 1.4f });
    }

    static void DrawSchool(SKCanvas canvas)
    {
        // Painted from far to near: sky, clouds, distant hills, the school, then the hill that
        // covers the school's foot.
        canvas.Sky(new(0, 0, ScreenWidth, ScreenHeight), Rgb(0x8BD3EA), Rgb(0xC9ECEB), Rgb(0xF4F3D9));
        foreach (var (x, y, scale) in new[] { (61f, 148f, 0.9f), (355f, 288f, 0.8f), (141f, 388f, 0.5f) })
            Backdrop.Cloud(canvas, x, y, scale, White, Rgb(0xD3ECF7));
        Backdrop.Layer(canvas, Backdrop.Hills(ScreenWidth, ScreenHeight + 20, 636, 12, 2, 0.6f), Rgb(0xA9DFC6));
        Backdrop.School(canvas, 213, 690, 0.46f, SchoolPaint.Day);
        Backdrop.Layer(canvas, Backdrop.Hills(ScreenWidth, ScreenHeight + 20, 684, 6, 3, 4.2f), Rgb(0x66BE8C));
    }

    static void DrawNightHill(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, ScreenWidth, ScreenHeight), Rgb(0x1D2150), Rgb(0x2F3577), Rgb(0x6E6BB8));
        // The fixed seed gives the wallpaper and its thumbnail the same stars. Each star takes
        // four numbers in turn, so adding or reordering a call moves all later stars.
        var dice = new Random(7);
        for (var i = 0; i < 40; i++)
            canvas.Dot(dice.Next(426), dice.Next(480), 1 + dice.NextSingle() * 1.6f, White.Fade(0.3f + dice.NextSingle() * 0.6f));
        // A crescent: the moon's disc without a slightly smaller one, shifted up and to the left.
        canvas.Fill(Disc(330, 130, 44).Without(Disc(308, 118, 42)), Yuzu.Light);
        // Three ridges, each lower and darker than the one behind it, so they must be drawn in
        // this order.
        Backdrop.Layer(canvas, Backdrop.Hills(ScreenWidth, ScreenHeight + 20, 560, 26, 2, 0.6f), Rgb(0x43498F));
        Backdrop.Layer(canvas, Backdrop.Hills(ScreenWidth, ScreenHeight + 20, 620, 20, 2, 2.8f), Rgb(0x333873));
        Backdrop.Layer(canvas, Backdrop.Hills(ScreenWidth, ScreenHeight + 20, 660, 14, 3, 1.2f), Rgb(0x262A5A));
    }

    static void DrawMorning(SKCanvas canvas)
    {
        // The clip ends at y = 7, which cuts off the sun's lower part just above the horizon line
        // at 9.
        canvas.Within(Rounded(-20, -20, 40, 27, 0), DrawDay);
        canvas.Line("M-15,9 H15", White, 3);
    }

    static void DrawDay(SKCanvas canvas) => DrawSun(canvas, Rgb(0xFFDE7A));

    static void DrawEvening(SKCanvas canvas)
    {
        canvas.Within(Rounded(-20, -20, 40, 27, 0), inner => DrawSun(inner, Rgb(0xFF9F6B)));
        canvas.Line("M-15,9 H15", White, 3);
    }

    static void DrawNight(SKCanvas canvas) => canvas.Fill(Disc(0, 0, 13).Without(Disc(7, -4, 11)), Yuzu.Light);

    static void DrawDark(SKCanvas canvas) => canvas.Ring(0, 0, 10, Violet.Light, 4);

    static void DrawMystic(SKCanvas canvas) => canvas.Fill(Star(0, 0, 15, 0.4f, 4), Violet.Light);

    static void DrawSun(SKCanvas canvas, SKColor colour)
    {
        canvas.Dot(0, 0, 10, colour);
        for (var ray = 0; ray < 8; ray++)
        {
            // Rays stand 45 degrees apart and run from 13 to 16.5, which leaves a gap around the
            // disc of radius 10.
            var (from, to) = (OnCircle(default, 13, ray * MathF.PI / 4), OnCircle(default, 16.5f, ray * MathF.PI / 4));
            canvas.Line(from.X, from.Y, to.X, to.Y, colour, 3);
        }
    }
}
