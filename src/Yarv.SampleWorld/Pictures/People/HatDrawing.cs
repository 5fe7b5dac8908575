/*
 * Builds a hat by name as a cutout of its own, which HumanDrawing.Head adds on top of hair and
 * marks. Pieces are listed from back to front, so their order decides what covers what. A plain
 * switch picks the hat, with helpers for the scarf's dots and the flower wreath.
 */
using System;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Hats in the figure's coordinates; the head's top lies at y = −304.</summary>
public static class HatDrawing
{
    /// <summary>
    /// Shared by all pieces of all hats, so that a hat can be told from the head's other pieces.
    /// </summary>
    const string Tag = "hat";

    /// <summary>
    /// Each call builds a new cutout. An unknown name throws instead of leaving the head bare, so a
    /// new hat needs its case here before a look can name it.
    /// </summary>
    public static Cutout Get(string name)
    {
        var hat = new Cutout();
        switch (name)
        {
            case "scarf":
                return hat.Add(Blob("-62,-254! -55,-296 0,-324 55,-296 62,-254! 0,-280"), Paper, Dots, 6, tag: Tag);
            // The knot's loose ends come first, so that the cloth across the forehead covers where
            // they start.
            case "bandana":
                return hat
                    .Add(Blob("-54,-268! -62,-246 -78,-240! -70,-256 -74,-268!"), Yuzu, shade: 3, tag: Tag)
                    .Add(Svg("M-59,-262 Q0,-296 59,-262 L57,-280 Q0,-314 -57,-280 Z"), Yuzu,
                        canvas => canvas.Line("M-57,-270 Q0,-304 57,-270", White.Fade(0.6f), 4), 4, tag: Tag);
            // Crown, then brim, then ribbon: the brim hides the crown's lower edge, and the ribbon
            // lies over both.
            case "straw":
                return hat
                    .Add(Blob("-36,-276! -34,-318 0,-330 34,-318 36,-276!"), new(0xF3D08A, 0xC4934C),
                        canvas => canvas.Line("M-34,-312 Q0,-322 34,-312 M-38,-298 Q0,-308 38,-298", Rgb(0xC4934C), 2.4f), 6, tag: Tag)
                    .Add(Oval(0, -278, 86, 19), new(0xF3D08A, 0xC4934C),
                        canvas => canvas.Line("M-80,-280 Q0,-262 80,-280 M-60,-288 Q0,-276 60,-288", Rgb(0xC4934C), 2.4f), 6, tag: Tag)
                    .Add(Svg("M-37,-290 Q0,-276 37,-290 V-279 Q0,-265 -37,-279 Z"), Coral, shade: 2, line: 0.8f, tag: Tag);
            // The stalk is added first; its foot at y = −318 disappears under the cap, whose top
            // is near −322.
            case "beret":
                return hat
                    .Add(Svg("M6,-318 Q6,-328 14,-332").Inked(7), new(0x3E8E78, 0x27645A), shade: 0, tag: Tag)
                    .Add(Blob("-60,-282 -40,-312 8,-322 58,-300 60,-276 0,-286"), new(0x3E8E78, 0x27645A),
                        canvas => canvas.Line("M-42,-296 Q-20,-312 8,-312", White.Fade(0.35f), 6), 8, tag: Tag);
            // The brim is last here and overlaps the lower edge of the ribbon.
            case "yellow_hat":
                return hat
                    .Add(Blob("-50,-272! -46,-316 0,-332 46,-316 50,-272!"), Yuzu,
                        canvas => canvas.Line("M0,-334 V-270 M-24,-330 Q-32,-300 -30,-270 M24,-330 Q32,-300 30,-270", Yuzu.Shade, 3), 7,
                        tag: Tag)
                    .Add(Svg("M-50,-288 Q0,-272 50,-288 V-274 Q0,-258 -50,-274 Z"), Coral, shade: 2, line: 0.8f, tag: Tag)
                    .Add(Svg("M-72,-272 Q0,-294 72,-272 Q60,-254 0,-262 Q-60,-254 -72,-272 Z"), Yuzu, shade: 4, tag: Tag);
            // The two horns stand behind the cone, and the paper band goes over the feet of both.
            case "paper_helmet":
                return hat
                    .Add(Polygon(-24, -300, -60, -356, -2, -322), Gold, shade: 3, tag: Tag)
                    .Add(Polygon(24, -300, 60, -356, 2, -322), Gold, shade: 3, tag: Tag)
                    .Add(Polygon(0, -348, 66, -272, -66, -272), Coral,
                        canvas => canvas.Fill(Polygon(0, -348, 66, -272, 8, -272), Coral.Shade.Fade(0.5f)), 0, tag: Tag)
                    .Add(Polygon(-70, -284, 70, -284, 60, -260, -60, -260), Paper, canvas => canvas.Dot(0, -272, 7, Coral), 4, tag: Tag);
            case "flower_crown":
                return Wreath(hat);
            default:
                throw new ArgumentException($"No hat is called {name}.");
        }
    }

    static Cutout Wreath(Cutout hat)
    {
        // The ring is laid first and the five flowers on it; their heights follow its arc, from
        // −276 at the sides to −293 in the middle.
        hat.Add(Svg("M-52,-272 Q0,-306 52,-272").Inked(12), Leaf, shade: 3, tag: Tag);
        foreach (var (x, y, tone) in new[] { (-46f, -276f, Coral), (-24f, -288f, Yuzu), (0f, -293f, Violet), (24f, -288f, Sky),
            (46f, -276f, Coral) })
            EquipmentIcons.Flower(hat, x, y, 13, tone, Tag);
        return hat;
    }

    static void Dots(SKCanvas canvas)
    {
        // Nine columns 15 apart and five rows 14 apart. Odd rows move 7 to the right, about half a
        // column, so the dots are staggered.
        for (int i = 0; i < 9; i++)
            for (int j = 0; j < 5; j++)
                canvas.Dot(-60 + i * 15 + j % 2 * 7, -322 + j * 14, 2.8f, Leaf);
    }
}
