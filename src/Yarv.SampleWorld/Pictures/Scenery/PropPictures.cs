/*
 * Draws the plants, fittings and small objects of the fields around an origin at their foot, with
 * negative y going up. All names each picture and states its bounds through Prop, which are set by
 * hand and not measured from the paint. Plants go through Plant for their green outline, built
 * objects are stacked as layers of a Cutout and drawn by DrawThing, and a few are icons from
 * IconBook set on the ground. DrawSails is shared with the taxi's map.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// Things that stand in the fields, their foot at the origin. What can be touched has an ink line, plants have a green one.
/// </summary>
static class PropPictures
{
    /// <summary>
    /// A width. It hides the colour of the same name that comes in with the static using, which is
    /// why that one is written Palette.PlantLine here.
    /// </summary>
    const float PlantLine = 2.6f;
    static readonly SKColor Bark = Rgb(0x6E4C3C);

    public static IEnumerable<Picture> All() =>
    [
        Prop("tree", 170, 240, DrawTree),
        Prop("round_tree", 170, 220, DrawRoundTree),
        Prop("bush", 110, 70, DrawBush),
        Prop("tuft", 40, 30, DrawTuft),
        Prop("flowers", 78, 46, DrawFlowers),
        Prop("mushrooms", 72, 46, DrawMushrooms),
        Prop("pinwheel", 80, 120, DrawPinwheel),
        Prop("fence", 122, 60, DrawFence),
        Prop("notebooks", 130, 80, DrawNotebooks),
        Prop("crate", 76, 72, DrawCrate),
        Prop("lamp", 60, 170, DrawLamp),

        Prop("quest_board", 204, 170, DrawQuestBoard),
        Prop("stop", 90, 150, DrawStop),
        Prop("dungeon_door", 200, 210, DrawDungeonDoor),
        Prop("sign", 98, 96, DrawSign),
        Prop("crayon_stone", 90, 96, canvas => DrawIcon(canvas, "crayon_stone", 1.7f)),
        Prop("paper_flower", 70, 84, canvas => DrawIcon(canvas, "paper_flower", 1.5f)),
        Prop("capsule", 50, 56, canvas => DrawIcon(canvas, "capsule_blue", 1)),

        new("prop/shadow", new(-40, -10, 40, 10), canvas => canvas.Dot(0, 0, 38, 7, Ink.Base.Fade(0.28f))),
    ];

    /// <summary>
    /// Centres the bounds on the foot and leaves 6 units below it for outlines and parts that dip
    /// under the ground line. A width of 170 and a height of 240 give (-85, -240, 85, 6).
    /// </summary>
    static Picture Prop(string name, float width, float height, Action<SKCanvas> paint) =>
        new($"prop/{name}", new(-width / 2, -height, width / 2, 6), paint);

    /// <summary>
    /// Takes the shade before the details, the other way round from PaperPiece, so that a plant
    /// without details can leave them out.
    /// </summary>
    static void Plant(SKCanvas canvas, SKPath shape, Tone tone, float shade, Action<SKCanvas>? details = null) =>
        new PaperPiece(shape, tone, details, shade).Draw(canvas, PlantLine, Palette.PlantLine);

    /// <summary>
    /// Icons are drawn from a point above their foot. The lift of 22 grows with the scale, so at
    /// 1.7 the icon sits at y = -37.4.
    /// </summary>
    static void DrawIcon(SKCanvas canvas, string icon, float scale) =>
        IconBook.Get(icon).Draw(canvas, 0, -22 * scale, scale, new() { Line = 3, InnerLine = 1.8f });

    static void DrawTree(SKCanvas canvas)
    {
        new PaperPiece(Polygon(-9, 2, -6, -92, 6, -92, 10, 2), Kraft, ShadeWidth: 4).Draw(canvas, PlantLine, Bark);
        Tone[] tones = [new(0x4FA06A, 0x2F7150), new(0x5FB36A, 0x3B8653), new(0x79C46C, 0x4C9A57)];
        // Three tiers from the bottom up, so that each covers the tip of the one beneath. Their
        // half widths are 74, 59 and 44, their lower edges lie at -52, -96 and -140, and the
        // topmost tip comes to -210.
        for (int i = 0; i < 3; i++)
        {
            float width = 74 - i * 15, y = -(52 + i * 44);
            Plant(canvas, Build(b =>
            {
                b.MoveTo(0, y - 70);
                b.LineTo(width, y);
                // Cuts the lower edge into six teeth from right to left, each a third of the half
                // width. At a width of 74 the first tooth dips at 61.7 and rises again at 49.3;
                // the sixth ends at -74, where Close leads back to the tip.
                for (int k = 0; k < 6; k++)
                {
                    b.LineTo(width - (k + 0.5f) * width / 3, y + 9);
                    b.LineTo(width - (k + 1) * width / 3, y);
                }
                b.Close();
            }), tones[i], 10);
        }
    }

    static void DrawRoundTree(SKCanvas canvas)
    {
        new PaperPiece(Polygon(-11, 2, -7, -110, 7, -110, 12, 2), Kraft, ShadeWidth: 4).Draw(canvas, PlantLine, Bark);
        // The ovals are merged into one shape before it is painted, so the outline runs around the
        // whole crown and not through it. The crown reaches down to -78 and hides the top of the
        // trunk at -110.
        var crown = Oval(-34, -120, 38, 36).With(Oval(32, -118, 40, 36)).With(Oval(0, -156, 46, 44)).With(Oval(0, -112, 46, 34));
        Plant(canvas, crown, new(0x6CBB62, 0x3B8653), 12, c =>
        {
            foreach (var (x, y) in new[] { (-36f, -134f), (2f, -174f), (34f, -128f), (-4f, -120f) })
                c.Line(Svg("M-8,0 L0,-7 L8,0").At(x, y), Rgb(0xA5DA7E), 3.4f);
        });
    }

    /// <summary>
    /// The flat bar fills the corners under the three ovals, and the merged shape gets a single
    /// outline.
    /// </summary>
    static void DrawBush(SKCanvas canvas) => Plant(
        canvas, Oval(-26, -14, 22, 20).With(Oval(0, -26, 27, 28)).With(Oval(27, -13, 22, 19)).With(Rounded(-46, -14, 92, 14, 4)),
        new(0x5FAF63, 0x33784B), 9, c =>
        {
            foreach (var (x, y) in new[] { (-20f, -20f), (4f, -34f), (26f, -18f) })
                c.Line(Svg("M-6,0 L0,-6 L6,0").At(x, y), Rgb(0x94D07C), 3);
        });

    static void DrawTuft(SKCanvas canvas) =>
        Plant(canvas, Polygon(-12, 2, -14, -13, -5, -4, -1, -20, 4, -4, 13, -12, 11, 2), Leaf, 3);

    static void DrawFlowers(SKCanvas canvas)
    {
        foreach (var (x, height, tone) in new[] { (-22f, 24f, Coral), (2f, 32f, Yuzu), (23f, 22f, Violet) })
        {
            // The stem is drawn twice, 7 wide in the line colour and then 3 wide in green, which
            // leaves an outline of 2 on each side.
            canvas.Line(x, 0, x, -height, Palette.PlantLine, 7);
            canvas.Line(x, 0, x, -height, Leaf, 3);
            var flower = new Cutout();
            EquipmentIcons.Flower(flower, x, -height, 10, tone);
            flower.Draw(canvas, style: new() { Line = PlantLine, InnerLine = 0 });
        }
    }

    static void DrawMushrooms(SKCanvas canvas)
    {
        foreach (var (x, scale, tone) in new[] { (10f, 1f, Coral), (-15f, 0.7f, Yuzu) })
        {
            // The stem comes first, so that the cap covers its upper end.
            Plant(canvas, Rounded(-6, -20, 12, 22, 5).At(x, 0, scale), Plaster, 3);
            Plant(canvas, Blob("-20,-16! -14,-34 14,-34 20,-16!").At(x, 0, scale), tone, 4, c =>
            {
                // Details are painted in the picture's coordinates, so the scale given to the
                // shape doesn't reach them and is multiplied in by hand. For the small mushroom
                // the first spot lies at x = -15 - 6 * 0.7 = -19.2 and y = -18.9.
                c.Dot(x - 6 * scale, -27 * scale, 3 * scale, Paper);
                c.Dot(x + 7 * scale, -24 * scale, 3.6f * scale, Paper);
            });
        }
    }

    static void DrawPinwheel(SKCanvas canvas)
    {
        new PaperPiece(Rounded(-2.4f, -74, 4.8f, 76, 2), Paper, ShadeWidth: 2).Draw(canvas, 2.4f);
        // The hub sits on the upper end of the stick at -74. Both numbers have to change together.
        canvas.Place(0, -74, 1, 18, DrawSails);
    }

    /// <summary>A pinwheel without its stick.</summary>
    public static void DrawSails(SKCanvas canvas)
    {
        Tone[] tones = [Coral, Yuzu, Teal, Violet];
        // All four outlines are drawn before any sail is filled. The fills then cover the inner
        // half of each line and whatever runs into a neighbour near the hub, so about 2.7 units of
        // ink remain around the outside.
        for (int i = 0; i < 4; i++)
            canvas.Line(Polygon(0, 0, 0, -32, 21, -21).Turned(i * 90), Ink, 5.4f);
        for (int i = 0; i < 4; i++)
        {
            canvas.Fill(Polygon(0, 0, 0, -32, 21, -21).Turned(i * 90), tones[i]);
            // The folded half of the sail, in the darker tone over the lighter one.
            canvas.Fill(Polygon(0, 0, 21, -21, 8, -14).Turned(i * 90), tones[i].Shade);
        }
        canvas.Dot(0, 0, 5, Ink);
        canvas.Dot(0, 0, 2.8f, Paper);
    }

    static void DrawFence(SKCanvas canvas)
    {
        // The rail goes in first and the five posts, from -48 to 48, stand in front of it.
        new PaperPiece(Rounded(-56, -36, 112, 9, 3), Cream, ShadeWidth: 2).Draw(canvas, PlantLine, Bark);
        for (float x = -48; x < 50; x += 24)
            new PaperPiece(Polygon(x - 7, 2, x - 7, -44, x, -54, x + 7, -44, x + 7, 2), Cream, ShadeWidth: 3).Draw(canvas, PlantLine, Bark);
    }

    static void DrawNotebooks(SKCanvas canvas)
    {
        // From the bottom of the pile to the top. Each book is 22 high and the next lies 20 above
        // it, so they overlap by 2 and no gap shows between the outlines.
        foreach (var (x, y, width, tone) in new[] { (0f, -22f, 112f, Sky), (-6f, -42f, 96f, Coral), (5f, -62f, 84f, Leaf) })
            new PaperPiece(Rounded(x - width / 2, y, width, 22, 4), tone, c =>
            {
                // The pages begin 8 units in from the left and are as wide as the book, so they
                // run out over the right edge and are cut there. What stays coloured on the left
                // is the spine.
                c.Fill(x - width / 2 + 8, y + 5, width, 12, Paper);
                c.Fill(x - width / 2 + 8, y + 10, width, 2, Paper.Shade);
            }, 0).Draw(canvas, PlantLine, Ink);
    }

    static void DrawCrate(SKCanvas canvas) => canvas.DrawThing(new Cutout().Add(Rounded(-32, -58, 64, 60, 4), Card, c =>
    {
        c.Fill(-8, -60, 16, 26, Kraft.Shade.Fade(0.5f));
        c.Line("M-32,-40 H32", Card.Shade, 2.4f);
        c.Line("M10,-14 l6,-8 l6,8 M16,-22 V-6", Card.Shade, 3);
    }, 6));

    static void DrawLamp(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-3, -130, 6, 132, 3), Board, shade: 1)
        .Add(Rounded(-13, -8, 26, 10, 4), Board, shade: 2)
        .Add(Polygon(-18, -128, 18, -128, 12, -158, -12, -158), Yuzu.Light, c => c.Dot(0, -138, 8, White))
        .Add(Polygon(-17, -156, 17, -156, 0, -168), Board, shade: 2));

    /// <summary>
    /// Layers are added from back to front: posts, board, notes, the pins that hold the notes, and
    /// last the roof, which covers the upper edge of the board. A pin added before its note would
    /// vanish behind it.
    /// </summary>
    static void DrawQuestBoard(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-70, -112, 10, 114, 3), Wood, shade: 3)
        .Add(Rounded(60, -112, 10, 114, 3), Wood, shade: 3)
        .Add(Rounded(-82, -128, 164, 92, 6), Wood, c => c.Fill(Rounded(-72, -118, 144, 72, 3), Rgb(0x8FCB8C)), 5)
        .Add(Rounded(-62, -110, 40, 50, 2).At(0, 0, 1, -1), Paper, c => c.Line("M-54,-94 H-30 M-54,-84 H-30 M-54,-74 H-38", Ink.Shade, 3),
            4, 0.8f)
        .Add(Rounded(-14, -106, 34, 38, 2), Yuzu, shade: 4, line: 0.8f)
        .Add(Rounded(28, -110, 36, 46, 2), Paper, c => c.Fill(Star(46, -88, 11, 0.5f), Coral), 4, 0.8f)
        .Add(Disc(-42, -110, 4), Coral, shade: 0, line: 0.7f)
        .Add(Disc(3, -106, 4), Teal, shade: 0, line: 0.7f)
        .Add(Disc(46, -110, 4), Coral, shade: 0, line: 0.7f)
        .Add(Polygon(-94, -126, 0, -160, 94, -126), Coral, shade: 6));

    static void DrawStop(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-4, -90, 8, 90, 3), Steel, shade: 2)
        .Add(Rounded(-22, -8, 44, 10, 5), new(0x5E5679, 0x2B2545), shade: 3)
        .Add(Rounded(-24, -70, 48, 30, 4), Paper, c => c.Line("M-16,-60 H16 M-16,-51 H8", Teal, 3.4f), 4)
        .Add(Disc(0, -108, 32), Yuzu, c =>
        {
            c.Ring(0, -108, 25, Yuzu.Shade, 2.6f);
            IconBook.Get("taxi").Draw(c, 0, -107, 0.78f, new() { Line = 2, InnerLine = 1.4f });
        }, 5));

    static void DrawDungeonDoor(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add("M-84,2 V-104 A84,84 0 0 1 84,-104 V2 Z", new(0xB9A6C9, 0x7C6A99), c =>
        {
            // Nine joints at steps of an eighth of pi divide the arch into eight stones. They
            // start at 54, the radius of the opening, and end at 88, past the outer radius of 84,
            // so that the outline cuts them off cleanly.
            for (int i = 0; i < 9; i++)
            {
                SKPoint inner = OnCircle(new(0, -104), 54, -MathF.PI + i * MathF.PI / 8),
                    outer = OnCircle(new(0, -104), 88, -MathF.PI + i * MathF.PI / 8);
                c.Line(inner.X, inner.Y, outer.X, outer.Y, Rgb(0x7C6A99), 3.4f);
            }
            // The straight joints of the two pillars, from the outer edge at 84 to the opening at
            // 54.
            c.Line("M-84,-70 H-54 M-84,-34 H-54 M54,-70 H84 M54,-34 H84", Rgb(0x7C6A99), 3.4f);
        }, 8)
        .Add("M-54,2 V-104 A54,54 0 0 1 54,-104 V2 Z", Board, c =>
        {
            c.Fill(Svg("M-30,2 V-90 A30,30 0 0 1 30,-90 V2 Z"), Board.Shade);
            c.Dot(-11, -84, 5, 7, Yuzu);
            c.Dot(13, -84, 5, 7, Yuzu);
        }, 0)
        .Add(Star(0, -186, 17, 0.55f), Yuzu, shade: 4));

    static void DrawSign(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-5, -50, 10, 52, 3), Wood, shade: 3)
        .Add("M-38,-84 H24 L42,-64 L24,-44 H-38 Z", Wood, c => c.Line("M-24,-64 H14 M4,-74 L15,-64 L4,-54", Cream, 5), 5));
}
