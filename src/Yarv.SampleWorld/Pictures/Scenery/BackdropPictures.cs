/*
 * Paints the scenery behind the fields in strips 1152 wide that are laid side by side, along with
 * skies, sun and moon. All() pairs each name with a painting method, and Layer, Sky or Picture
 * gives it its frame. A painting method works from back to front with the shapes of Backdrop and
 * mostly ends with a row of hills that hides the feet of what stands behind. What may cross a side
 * edge goes through Around; the rest has to fit inside the width or repeat evenly in it. Sizes and
 * places that look random are computed from the index, so each painting gives the same picture.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// Layers behind the fields, for each location far to near: clouds, far, middle, near.
/// Each repeats after its width; the anchor is the middle of the lower edge.
/// </summary>
static class BackdropPictures
{
    const float Width = 1152;
    const float Height = 640;

    /// <summary>Height of what closes the view above, such as leaves and walls.</summary>
    const float FullHeight = 1240;
    /// <summary>
    /// Comes to 640 - 1240 = -600: tall layers grow upwards into negative y, and the ground keeps
    /// its coordinates.
    /// </summary>
    const float Top = Height - FullHeight;

    public static IEnumerable<Picture> All() =>
    [
        Layer("plain_clouds", c => Clouds(c, White, Rgb(0xD3ECF7))),
        Layer("plain_far", PlainFar),
        Layer("plain_middle", PlainMiddle),
        Layer("plain_near", PlainNear),

        Layer("school_clouds", c => Clouds(c, White, Rgb(0xD3ECF7))),
        Layer("school_far", SchoolFar),
        Layer("school_middle", SchoolMiddle),
        Layer("school_near", SchoolNear),

        Layer("forest_far", c => Wood(c, 300, 16, 1.9f, Rgb(0xA9DCCB), Rgb(0x92CDBC), 0.4f)),
        Layer("forest_middle", c => Wood(c, 390, 11, 3, Rgb(0x6FBD9E), Rgb(0x58A98D), 2)),
        Layer("forest_near", ForestNear, FullHeight),

        Layer("highland_clouds", c => Clouds(c, White, Rgb(0xE3DDF6))),
        Layer("highland_far", HighlandFar),
        Layer("highland_middle", HighlandMiddle),
        Layer("highland_near", HighlandNear),

        Layer("dungeon_far", DungeonFar, FullHeight),
        Layer("dungeon_middle", DungeonMiddle),
        Layer("dungeon_near", DungeonNear, FullHeight),

        Sky("sky_day", Rgb(0x5CBBE8), Rgb(0x9FDCF1), Rgb(0xFFF1CF)),
        Sky("sky_evening", Rgb(0x5A55A8), Rgb(0xA374B8), Rgb(0xF2907F), Rgb(0xFFC97D), Rgb(0xFFEBB8)),
        Sky("sky_night", Rgb(0x1F2152), Rgb(0x3A3F85), Rgb(0x7D73B8)),
        Sky("sky_dungeon", Rgb(0x2A2147), Rgb(0x4A3868), Rgb(0x7A5878)),
        new Picture("backdrop/sun", new(-70, -70, 70, 70), DrawSun),
        new Picture("backdrop/moon", new(-70, -70, 70, 70), DrawMoon),
    ];

    /// <summary>
    /// The lower edge stays at 640 for both heights, so tall and normal layers share the anchor
    /// (576, 640) and line up at the ground.
    /// </summary>
    static Picture Layer(string name, Action<SKCanvas> paint, float height = Height) =>
        new($"backdrop/{name}", new(0, Height - height, Width, Height), paint) { Scale = 1.5f, Anchor = new(Width / 2, Height) };

    /// <summary>
    /// A strip 16 wide is enough, as the colours are spread over its height alone. It takes any
    /// number of colours, such as three for the day and five for the evening.
    /// </summary>
    static Picture Sky(string name, params SKColor[] colors) =>
        Picture.Sized($"backdrop/{name}", 16, 1024, canvas => canvas.Sky(new(0, 0, 16, 1024), colors)) with { Scale = 1 };

    // Runs through the repeated places so that what crosses the edge continues on the other side.
    static void Around(float x, Action<float> draw)
    {
        // A block from -10 to 48 loses 10 units at the left; its copy one width further on starts
        // at 1142 and shows them at the right edge. The callback runs three times and must depend
        // on nothing but the place it is given. The copies of one thing are painted before the
        // next thing, so overlaps have the same order at both edges.
        draw(x);
        draw(x - Width);
        draw(x + Width);
    }

    static void Clouds(SKCanvas canvas, SKColor color, SKColor shade)
    {
        foreach (var (x, y, scale) in new[] { (130f, 150f, 0.95f), (410f, 250f, 0.6f), (640f, 96f, 1.05f), (880f, 210f, 0.75f),
            (1060f, 120f, 0.5f) })
            Around(x, at => Backdrop.Cloud(canvas, at, y, scale, color, shade, -10));
    }

    /// <summary>
    /// The bottom lies 10 units under the picture, which keeps the lit line along the lower edge
    /// out of view.
    /// </summary>
    static SKPath Hills(float y, float height, int waves, float phase) => Backdrop.Hills(Width, Height + 10, y, height, waves, phase);

    static void PlainFar(SKCanvas canvas)
    {
        Backdrop.Layer(canvas, Hills(330, 26, 3, 0.6f), Rgb(0xCBEDE6));
        // Stands between two rows of hills. It reaches from about 302 to 538 and so needs no
        // Around.
        Backdrop.School(canvas, 420, 336, 0.92f, SchoolPaint.Day);
        Backdrop.Layer(canvas, Hills(356, 18, 4, 2.4f), Rgb(0xA6DFC6));
    }

    static void PlainMiddle(SKCanvas canvas)
    {
        for (int i = 0; i < 14; i++)
        {
            // The remainder is taken before the subtraction: i = 5 gives 35 % 12 = 11, so y = 423,
            // with a scale of 1.26. In the next line x becomes 40 + 410 + 325 % 30 = 475.
            float scale = 0.9f + 0.18f * (i % 3), y = 434 - i * 7 % 12;
            Around(40 + i * 82 + i * i * 13 % 30, at => Tree(canvas, i, at, y, scale, Rgb(0x86CFAE), Rgb(0x63B094)));
        }
        Backdrop.Layer(canvas, Hills(424, 22, 4, 4.2f), Rgb(0x79CB9C));
    }

    static void PlainNear(SKCanvas canvas)
    {
        for (int i = 0; i < 17; i++)
        {
            float scale = 1.15f + 0.25f * (i % 2), y = 506 - i * 5 % 11;
            // Passing i + 1 makes the even places pointed trees, which have the smaller scale of
            // 1.15, and the odd ones round trees of 1.4.
            Around(18 + i * 67 + i * i * 11 % 26, at => Tree(canvas, i + 1, at, y, scale, Rgb(0x5DB285), Rgb(0x459573)));
        }
        Backdrop.Layer(canvas, Hills(496, 14, 6, 1.2f), Rgb(0x52AF7C));
    }

    static void Tree(SKCanvas canvas, int kind, float x, float y, float scale, SKColor color, SKColor shade)
    {
        if (kind % 2 == 0)
            Backdrop.RoundTree(canvas, x, y, scale, color, shade);
        else
            Backdrop.PointedTree(canvas, x, y, scale, color, shade);
    }

    static void SchoolFar(SKCanvas canvas)
    {
        Backdrop.Layer(canvas, Hills(316, 24, 3, 2.6f), Rgb(0xCBEDE6));
        for (int i = 0; i < 16; i++)
        {
            // Tops vary from 300 up to 239: i = 1 gives 263, i = 2 gives 288. Sixteen blocks at a
            // step of 72 fill the 1152 exactly, so the spacing holds across the edge.
            float top = 300 - i * 37 % 62;
            Around(i * 72 + 20, at =>
            {
                canvas.Fill(at - 30, top, 58, 400, Rgb(0xBFE3E2));
                // Windows below 400 aren't needed, since the hills in front begin at 388 or
                // higher.
                for (float y = top + 12; y < 400; y += 20)
                    canvas.Fill(at - 20, y, 38, 8, Rgb(0xD9F1EC));
            });
        }
        Backdrop.Layer(canvas, Hills(372, 12, 4, 0.4f), Rgb(0xA6DFC6));
    }

    static void SchoolMiddle(SKCanvas canvas)
    {
        // At this scale the school reaches from about 31 to 569, so it fits without Around, and
        // the trees start right of it.
        Backdrop.School(canvas, 300, 470, 2.1f, SchoolPaint.Day);
        foreach (float x in new[] { 620f, 700f, 800f, 1010f, 1100f })
            Around(x, at => Backdrop.RoundTree(canvas, at, 470, 1.9f, Rgb(0x86CFAE), Rgb(0x63B094)));
        // A gymnasium with a round roof.
        canvas.Fill(Svg("M840,470 V396 Q910,346 980,396 V470 Z"), Rgb(0x9CCBD8));
        canvas.Fill(848, 400, 124, 70, Rgb(0xEAF5EE));
        for (float x = 858; x < 960; x += 28)
            canvas.Fill(Rounded(x, 414, 18, 26, 2), Rgb(0x9BD0DE));
        // Almost flat, about 4 units up and down, because the buildings stand on a straight line
        // at 470.
        Backdrop.Layer(canvas, Hills(474, 3, 2, 0), Rgb(0x8FD3A4));
    }

    /// <summary>
    /// The fence needs no Around: 1152 / 24 = 48 strips fit exactly, each inside its own 24 units.
    /// A new step must divide the width as well, or the gap at the edge will differ.
    /// </summary>
    static void SchoolNear(SKCanvas canvas)
    {
        // A fence of card strips, and a hedge in front of it.
        for (float x = 0; x < Width; x += 24)
            canvas.Fill(Polygon(x + 4, 640, x + 4, 470, x + 10, 462, x + 16, 470, x + 16, 640), Rgb(0xE6F3EC));
        canvas.Fill(0, 482, Width, 7, Rgb(0xD2E6DF));
        canvas.Fill(0, 510, Width, 7, Rgb(0xD2E6DF));
        Backdrop.Layer(canvas, Hills(530, 7, 12, 1), Rgb(0x5FB787));
    }

    static void Wood(SKCanvas canvas, float ground, int count, float scale, SKColor color, SKColor shade, float phase)
    {
        // A float division, so the trees spread evenly even when the count doesn't divide the
        // width: 11 trees stand about 104.7 apart.
        float step = Width / count;
        for (int i = 0; i < count; i++)
        {
            float size = scale * (1 + 0.2f * MathF.Sin(i * 2.4f + phase));
            // The feet are at ground + 60, while the hills painted afterwards dip no lower than
            // about ground + 46, so no foot shows.
            Around(i * step + step * 0.4f, at => Pencil(canvas, at, ground + 60, size, color, shade, i));
        }
        Backdrop.Layer(canvas, Hills(ground + 30, 12, 5, phase), color.Mix(shade, 0.5f));
    }

    // In the pencil wood, pencils grow among the firs.
    static void Pencil(SKCanvas canvas, float x, float y, float scale, SKColor color, SKColor shade, int kind)
    {
        // Kinds 1, 4, 7 and so on become pencils, the others firs.
        if (kind % 3 != 1)
        {
            Backdrop.PointedTree(canvas, x, y, scale * 1.5f, color, shade);
            return;
        }
        // Here width is half the pencil's breadth: a scale of 3 gives a shaft 66 wide and 330
        // high, with a point of about 86 on top.
        float width = 11 * scale, height = 110 * scale;
        canvas.Fill(x - width, y - height, width * 2, height, color);
        canvas.Fill(x + width * 0.3f, y - height, width * 0.7f, height, shade);
        canvas.Fill(Polygon(x - width, y - height, x + width, y - height, x, y - height - width * 2.6f), color.Mix(Cream, 0.5f));
        // The lead starts 1.6 of the 2.6 widths up the point, where the cone has narrowed to about
        // 0.38 of its breadth, so 0.4 fits its sides.
        canvas.Fill(Polygon(x - width * 0.4f, y - height - width * 1.6f, x + width * 0.4f, y - height - width * 1.6f, x,
            y - height - width * 2.6f), shade);
    }

    static void ForestNear(SKCanvas canvas)
    {
        foreach (var (x, width) in new[] { (90f, 44f), (330f, 60f), (560f, 40f), (790f, 66f), (1020f, 48f) })
            Around(x, at =>
            {
                Backdrop.Layer(canvas,
                    Polygon(at - width / 2, Height, at - width * 0.3f, Top, at + width * 0.3f, Top, at + width / 2, Height), Rgb(0x4E8F7C),
                    0.2f);
                canvas.Fill(Polygon(at + width * 0.1f, Height, at + width * 0.06f, Top, at + width * 0.3f, Top, at + width / 2, Height),
                    Rgb(0x417C6E));
            });
        foreach (var (rise, color) in new[] { (0f, Rgb(0x68B596)), (-60f, Rgb(0x4FA383)) })
        {
            // The second mass of leaves ends 60 units higher, so the first shows beneath it. The
            // same value moves its discs 60 to the left, which keeps the two scalloped edges from
            // lining up. Both come after the trunks and hide their tops.
            var leaves = Rounded(-100, Top - 100, Width + 200, 240 + rise, 0);
            for (int i = -1; i < 13; i++)
                leaves = leaves.With(Disc(i * 96 + 40 + rise, Top + 120 + rise + i % 2 * 16, 74));
            Backdrop.Layer(canvas, leaves, color, 0.25f);
        }
        Backdrop.Layer(canvas, Hills(540, 16, 7, 3), Rgb(0x45957A));
    }

    static void HighlandFar(SKCanvas canvas)
    {
        foreach (var (x, width, height) in new[] { (160f, 420f, 230f), (470f, 360f, 170f), (760f, 460f, 260f), (1030f, 340f, 180f) })
            Around(x, at => Backdrop.Mountain(canvas, at, 420, width, height, Rgb(0xC3D6F2), Rgb(0xF4F8FF)));
        Backdrop.Layer(canvas, Hills(404, 16, 4, 1.4f), Rgb(0xB9E3D4));
    }

    // Plateaus of stacked notebooks.
    static void HighlandMiddle(SKCanvas canvas)
    {
        SKColor[] covers = [Rgb(0xA9D8C4), Rgb(0xF3D3A6), Rgb(0xB8CBEF), Rgb(0xEBB9BE)];
        foreach (var (x, width, books) in new[] { (120f, 250f, 5), (420f, 190f, 3), (700f, 280f, 6), (1000f, 200f, 4) })
            Around(x, at =>
            {
                for (int i = 0; i < books; i++)
                {
                    // Each book is 16 narrower than the one below and pushed right by up to 16
                    // units: i = 2 gives 22 % 17 = 5.
                    float y = 470 - i * 26, wide = width - i * 16, left = at - wide / 2 + i * 11 % 17;
                    // Adding the number of books gives the four stacks different lowest covers: 5,
                    // 3, 6 and 4 lead to the indices 1, 3, 2 and 0.
                    canvas.Fill(left, y, wide, 24, covers[(i + books) % 4]);
                    canvas.Fill(left + 6, y + 6, wide - 6, 12, Rgb(0xFBF6EA));
                    canvas.Fill(left + 6, y + 11, wide - 6, 2, Rgb(0xDCE3EE));
                }
            });
        Backdrop.Layer(canvas, Hills(482, 12, 5, 3.1f), Rgb(0x93D2AE));
    }

    static void HighlandNear(SKCanvas canvas)
    {
        foreach (var (x, turn) in new[] { (200f, -7f), (610f, 5f), (930f, -4f) })
            Around(x, at =>
            {
                // Rulers stand like old stones.
                canvas.Place(at, 560, 1, turn, c =>
                {
                    c.Fill(Rounded(-17, -150, 34, 190, 4), Rgb(0xF2D58E));
                    // Marks 0, 5 and 10 are long. They start 6 units further left and are 6 wider,
                    // so long and short ones end alike at the ruler's right edge, 17.
                    for (int i = 0; i < 14; i++)
                        c.Fill(3 + (i % 5 == 0 ? -6 : 0), -140 + i * 11, i % 5 == 0 ? 20 : 14, 2.4f, Rgb(0xCBA45E));
                });
            });
        Backdrop.Layer(canvas, Hills(530, 18, 5, 0.4f), Rgb(0x6DBE8F));
    }

    static void DungeonFar(SKCanvas canvas)
    {
        canvas.Fill(0, Top, Width, FullHeight, Rgb(0x5A4878));
        for (int row = -13; row < 14; row++)
            for (int i = -1; i < 13; i++)
            {
                // Odd rows move by half a brick. For negative rows the remainder is -1 and the
                // move goes left, but the joints fall in the same places, as they repeat after 96.
                // The extra brick on the left and right covers both cases.
                float x = i * 96 + row % 2 * 48, y = row * 48;
                // Adding 96 keeps the sum positive; its smallest is -5 - 39 + 96 = 52. The
                // remainder gives 0 to 3 and so a blend of 0, 1/3, 2/3 or 1. Twelve bricks further
                // on the sum has grown by 60, a multiple of 12, so the tints match at the
                // picture's edge.
                canvas.Fill(Rounded(x + 3, y + 3, 90, 42, 6), Rgb(0x64527F).Mix(Rgb(0x6F5C8A), (i * 5 + row * 3 + 96) % 12 % 4 / 3f));
            }
    }

    static void DungeonMiddle(SKCanvas canvas)
    {
        // Shelves full of lost things.
        foreach (float x in new[] { 60f, 444f, 828f })
        {
            // The three cases stand 384 apart, a third of the width, so they repeat evenly without
            // Around.
            canvas.Fill(x, 150, 270, 500, Rgb(0x46365F));
            for (int shelf = 0; shelf < 4; shelf++)
            {
                float y = 262 + shelf * 106;
                for (int i = 0; i < 5; i++)
                {
                    // Things are 28 to 41 wide at a step of 49, and at most 77 high with shelves
                    // 106 apart, so they touch neither each other nor the board above. Larger
                    // numbers must keep to that room.
                    float width = 28 + (i * 7 + shelf * 5) % 14, height = 34 + (i * 17 + shelf * 29) % 44;
                    canvas.Fill(Rounded(x + 16 + i * 49, y - height, width, height, 5), LostThing(i + shelf * 3));
                }
                canvas.Fill(x, y, 270, 12, Rgb(0x7E6597));
            }
            canvas.Fill(x, 150, 12, 500, Rgb(0x7E6597));
            canvas.Fill(x + 258, 150, 12, 500, Rgb(0x6A5483));
            canvas.Fill(x - 8, 140, 286, 14, Rgb(0x8D73A6));
        }
    }

    /// <summary>
    /// Neighbours on a shelf have following indices and so differ in colour. The index mustn't be
    /// negative, as the remainder would be too.
    /// </summary>
    static SKColor LostThing(int index) => new[] { Rgb(0x8C6C8F), Rgb(0x6D7BA0), Rgb(0x9A7F7B), Rgb(0x6B8F92), Rgb(0xA08A6E) }[index % 5];

    static void DungeonNear(SKCanvas canvas)
    {
        foreach (var (x, size) in new[] { (110f, 120f), (210f, 80f), (560f, 140f), (900f, 100f), (990f, 130f) })
            Around(x, at =>
            {
                // The boxes go 10 units below the picture, so their lower edge and its lit line
                // stay hidden.
                Backdrop.Layer(canvas, Rounded(at - size / 2, 640 - size, size, size + 10, 4), Rgb(0x735A76), 0.2f);
                canvas.Fill(at - size * 0.1f, 640 - size, size * 0.2f, size * 0.4f, Rgb(0x8B7189));
            });
        foreach (float x in new[] { 330f, 760f })
        {
            canvas.Line(x, Top, x, 120, Rgb(0x3A2C50), 5);
            canvas.Fill(Polygon(x - 34, 150, x - 14, 118, x + 14, 118, x + 34, 150), Rgb(0x3A2C50));
            // The beam is nearly transparent and comes after the boxes, so it lightens those it
            // falls on. It widens from 60 to 240 and stays inside the picture.
            canvas.Fill(Polygon(x - 30, 152, x + 30, 152, x + 120, 520, x - 120, 520), Rgb(0xFFE58F).Fade(0.1f));
            canvas.Dot(x, 152, 15, 9, Rgb(0xFFE58F));
        }
    }

    static void DrawSun(SKCanvas canvas)
    {
        // The star's inner corners lie at 56 * 0.8 = 44.8, outside the disc of 39, so a pale ring
        // shows all round.
        canvas.Fill(Star(0, 0, 56, 0.8f, 16), White.Fade(0.45f));
        canvas.Dot(0, 0, 39, Rgb(0xFFE58F));
    }

    static void DrawMoon(SKCanvas canvas)
    {
        canvas.Dot(0, 0, 58, White.Fade(0.12f));
        canvas.Dot(0, 0, 40, Rgb(0xFFF6D6));
        canvas.Dot(12, -10, 8, Rgb(0xF0DFB0));
        canvas.Dot(-12, 12, 11, Rgb(0xF0DFB0));
        canvas.Dot(14, 18, 5, Rgb(0xF0DFB0));
    }
}
