/*
 * Lists the pictures for a taxi trip over a map: four for each relief plan, then the sea and sky
 * textures, the small figures and the event cards. All yields named descriptions whose callbacks
 * draw when a picture is painted; the Draw methods hold the larger callbacks. DrawFestival serves
 * both its card and a small banner, so it keeps to the card's 440 by 112 space. Some callbacks
 * borrow art from PictureBook, IconBook or MonsterBook while painting, not while All is being
 * walked.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The taxi's maps, the sea around them, and the ways to events.</summary>
static class TaxiPictures
{
    /// <summary>Side of the square around a province for which its depth is drawn.</summary>
    public const float DepthSide = 8 * ReliefPlan.Unit;

    const float PuffSide = 256;
    static readonly CutoutStyle Small = new() { Line = 2.6f, InnerLine = 1.4f };

    public static IEnumerable<Picture> All()
    {
        foreach (var plan in ReliefPlans.All)
        {
            var map = Picture.Sized($"taximap/{plan.Province}", ReliefPlan.Width, ReliefPlan.Height, plan.Draw);
            yield return map with { Scale = 1 };
            yield return map with { Name = $"taximap/{plan.Province}_hd", Scale = 2 };
            yield return Picture.Sized($"taximap/{plan.Province}_depth", DepthSide, DepthSide, canvas => DrawDepth(canvas, plan)) with { Scale = 0.25f };
            yield return Picture.Sized($"taximap/{plan.Province}_button", 400, 104, canvas => DrawButton(canvas, plan)) with { Scale = 1.5f };
        }

        yield return Picture.Sized("taximap/waves", 104, 84, DrawWaves);
        yield return Picture.Sized("taximap/puffs", PuffSide, PuffSide, DrawPuffs) with { Scale = 1 };
        yield return Picture.Sized("taximap/clouds", 728, 143, canvas =>
        {
            Backdrop.Cloud(canvas, 120, 80, 0.9f, White, Rgb(0xD3ECF7), 80);
            Backdrop.Cloud(canvas, 520, 60, 0.6f, White, Rgb(0xD3ECF7), 60);
        });
        yield return new("taxi/whale", new(-50, -40, 44, 18), DrawWhale);
        yield return new("taxi/stop", new(-42, -112, 42, 4), canvas => canvas.Place(0, 0, 0.5f, 0, c => PictureBook.Get("travel/stop").Paint(c)));
        yield return new("taxi/door", new(-52, -110, 52, 6), canvas => canvas.Place(0, 0, 0.5f, 0, c => PictureBook.Get("prop/dungeon_door").Paint(c)));
        yield return new("taxi/player", new(-40, -96, 40, 8), DrawPin);
        yield return new("taxi/target", new(-26, -64, 26, 6), canvas => new Cutout()
            .Add(Svg("M0,0 L-11,-16 A22,22 0 1 1 11,-16 Z"), Coral, shade: 3).Add(Star(0, -35, 14, 0.5f), Yuzu, shade: 0, line: 0.8f).Draw(canvas));
        foreach (var (name, ground, draw) in new (string, Tone, Action<SKCanvas>)[]
        {
            ("festival", new(0x5B4A9E, 0x3A3160), DrawFestival), ("back", Sky, DrawWayBack), ("cellar", new(0xA98A94, 0x6F5680), DrawCellar),
            ("gift", new(0xF6B7A6, 0xC97868), DrawGift), ("star", new(0x4A4A94, 0x2E2E66), DrawStar),
        })
            yield return Picture.Element($"event/{name}", 440, 112, default, canvas =>
            {
                var card = Rounded(0, 0, 440, 112, 18);
                // The shaded copy goes first and 5 lower, so the card on top leaves just its lower
                // edge in sight.
                canvas.Outlined(card.At(0, 5), ground.Shade);
                canvas.Outlined(card, ground);
                canvas.Within(card, draw);
            }, drop: 8);
        yield return Picture.Element("event/festival_banner", 196, 48, default, canvas =>
        {
            var card = Rounded(0, 0, 196, 48, 14);
            canvas.Outlined(card, Rgb(0x5B4A9E));
            // 440 times 0.445 is 195.8, about the banner's width; the height comes to 49.8, and
            // the clip cuts what passes 48.
            canvas.Within(card, inner => inner.Place(0, 0, 0.445f, 0, DrawFestival));
        });
        yield return Picture.Element("event/medal_banner", 196, 48, default, canvas =>
        {
            var card = Rounded(0, 0, 196, 48, 14);
            canvas.Outlined(card, Teal.Base);
            canvas.Write("メダル", 98, 24, 28, Paper, line: 2);
            foreach (var x in (float[])[28, 168])
                IconBook.Get("medal").Draw(canvas, x, 25, 0.46f);
        });
    }

    static void DrawDepth(SKCanvas canvas, ReliefPlan plan)
    {
        canvas.Clear(SKColors.Black);
        canvas.Translate((DepthSide - ReliefPlan.Width) / 2, (DepthSide - ReliefPlan.Height) / 2);
        // Both passes walk the whole set of sheets, the wide grey one first, so no sheet's grey
        // covers another's white. Lines lie half on each side of an outline: white up to 18 away,
        // grey from there to 32, black beyond.
        foreach (var (width, light) in new[] { (64f, 0.55f), (36f, 1f) })
            foreach (var sheet in plan.Sheets)
                canvas.Line(sheet.Shape, SKColors.Black.Mix(White, light), width);
    }

    /// <summary>The province, cut out of its map.</summary>
    static void DrawButton(SKCanvas canvas, ReliefPlan plan)
    {
        var frame = Rounded(0, 0, 400, 104, 16);
        canvas.Fill(frame, Rgb(0x7CCBE6));
        canvas.Within(frame, inner =>
        {
            // Shows a slice of the full map: at 0.62 and moved up 190, the frame's 104 of height
            // covers the map from about 306 to 474 down.
            inner.Place(70, -190, 0.62f, 0, plan.Draw);
            inner.Fill(0, 0, 400, 104, White.Fade(0.12f));
        });
    }

    static void DrawWaves(SKCanvas canvas)
    {
        // The picture joins with itself on each side. Arcs come every 52, half the width of 104,
        // and the rows are 42 apart, half the height of 84. In the shifted row one arc runs from
        // -24 to 24 and another from 80 to 128, so what is cut at one side goes on at the other.
        foreach (var (y, shift, colour) in new[] { (21f, 0f, 0x93D8ECu), (63f, 26f, 0x6DBEDDu) })
            for (var x = -52 - shift; x < 156; x += 52)
                canvas.Line($"M{x + 2},{y} A24,9 0 0 0 {x + 50},{y}", Rgb(colour), 4);
    }

    /// <summary>Bright where a cloud is thick. It repeats.</summary>
    static void DrawPuffs(SKCanvas canvas)
    {
        canvas.Clear(SKColors.Black);
        // A fixed seed gives the same puffs on each build. Each puff takes three throws, in the
        // order x, y, radius, so another throw or another order moves all that follow.
        var dice = new Random(352);     // so thrown, they leave wide gaps or none: scraps of outline would show in narrow ones
        for (var i = 0; i < 32; i++)
        {
            var (x, y, radius) = (dice.NextSingle() * PuffSide, dice.NextSingle() * PuffSide, 28 + dice.NextSingle() * 32);
            // Nine copies, one tile apart, carry a puff over the edges. With x at 250 and a radius
            // of 40 it passes the right edge by 34; the copy at -6 fills the same 34 at the left.
            foreach (var across in new[] { -PuffSide, 0, PuffSide })
                foreach (var down in new[] { -PuffSide, 0, PuffSide })
                {
                    var middle = new SKPoint(x + across, y + down);
                    using var light = SKShader.CreateRadialGradient(middle, radius, [White, SKColors.Black], SKShaderTileMode.Clamp);
                    // Lighten keeps the brighter value, so a puff's black rim can't darken
                    // another, and overlaps don't add up or depend on order.
                    using var paint = new SKPaint { Shader = light, BlendMode = SKBlendMode.Lighten };
                    canvas.DrawCircle(middle, radius, paint);
                }
        }
    }

    static void DrawWhale(SKCanvas canvas)
    {
        Tone body = new(0xF4FBFF, 0x9FC4DA), fin = new(0xC5DDEB, 0x9FC4DA);
        new Cutout()
            .Add(Polygon(-46, 6, -20, -22, 26, -20, 40, 4, 8, 14), body, c => c.Fill(Polygon(26, -20, 46, 4, 8, 14), fin), 0)
            .Add(Polygon(-8, -21, 4, -36, 14, -20), fin, shade: 0)
            .Draw(canvas, style: Small);
        canvas.Dot(18, -8, 2.6f, Ink);
        canvas.Line("M-48,12 Q-34,4 -20,12 T8,12 T38,12", White.Fade(0.9f), 5);
    }

    /// <summary>Here stands who looks at the map.</summary>
    static void DrawPin(SKCanvas canvas)
    {
        canvas.Dot(0, 0, 18, 5, Ink.Base.Fade(0.3f));
        new Cutout().Add(Svg("M0,0 L-16,-24 A34,34 0 1 1 16,-24 Z"), Yuzu, shade: 4).Draw(canvas);
        canvas.Dot(0, -54, 25, Paper);
        // The shoulders reach down to -6, but the disc ends at -29, and the clip cuts them there.
        canvas.Within(Disc(0, -54, 25), face =>
        {
            face.Dot(0, -60, 10, Teal);
            face.Fill(Rounded(-17, -46, 34, 40, 16), Teal);
        });
    }

    static void DrawFestival(SKCanvas canvas)
    {
        canvas.Fill(0, 74, 440, 40, Rgb(0x43498F));
        canvas.Line("M-10,16 Q110,52 220,18 T450,20", Yuzu.Light, 3);
        foreach (var (x, y, tone) in new[] { (40f, 34f, Coral), (106f, 42f, Yuzu), (172f, 34f, Teal), (262f, 30f, Violet), (330f, 40f, Coral), (398f, 32f, Yuzu) })
        {
            canvas.Fill(Oval(x, y + 16, 15, 18), tone.Base);
            canvas.Fill(Rounded(x - 8, y - 4, 16, 5, 2), Ink);
            canvas.Fill(Rounded(x - 8, y + 31, 16, 5, 2), Ink);
        }
    }

    static void DrawWayBack(SKCanvas canvas)
    {
        canvas.Fill(Backdrop.Hills(440, 130, 84, 8, 2, 0.5f), Leaf.Base);
        Backdrop.School(canvas, 340, 96, 0.55f, SchoolPaint.Day);
        IconBook.Get("taxi").Draw(canvas, 70, 66, 1.6f);
    }

    static void DrawCellar(SKCanvas canvas)
    {
        // Each step starts 44 further right and 18 lower and covers part of the one before, so
        // they must be drawn in this order. The share of ink grows from 0 to 0.7.
        for (var step = 0; step < 6; step++)
            canvas.Fill(200 + step * 44, 16 + step * 18, 260, 120, Rgb(0x8B6FA6).Mix(Ink, 0.14f * step));
        canvas.Place(80, 104, 0.5f, 0, c => PictureBook.Get("prop/dungeon_door").Paint(c));
    }

    static void DrawGift(SKCanvas canvas)
    {
        // The lines start left of the card because they lean 60 to the right, and run from 116 to
        // -4 so that their ends fall outside its height of 112.
        for (var x = -80; x < 460; x += 44)
            canvas.Line(x, 116, x + 60, -4, White.Fade(0.3f), 12);
        MonsterBook.Get(Beasts.Dragon).Whole.Draw(canvas, 112, 112, 0.34f, Small);
    }

    static void DrawStar(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (40f, 30f, 9f), (190f, 22f, 7f), (236f, 66f, 10f), (300f, 30f, 8f), (400f, 46f, 10f) })
            canvas.Fill(Star(x, y, size, 0.45f), Yuzu.Light);
        MonsterBook.Get(Beasts.Star).Whole.Draw(canvas, 112, 110, 0.34f, Small);
    }
}
