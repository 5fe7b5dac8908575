/*
 * Paints the hub's screens and their parts from code, in a space 576 wide. All lists the pictures
 * and binds each name to a size and a painting method. A shop's picture is split into a back and a
 * front of equal size; the front holds awning, counter and goods, and CounterY is the line on
 * which goods and keeper agree. Sign puts back, keeper and front together again, scaled down
 * inside a window. Within the painters, order is depth: what is painted later covers what came
 * before.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Backgrounds of the hub screens. Shops have a back and a front, between which their keeper stands.</summary>
static class HubPictures
{
    const float Width = 576;
    const float Height = 1024;
    const float StallHeight = 320;
    /// <summary>
    /// Upper edge of the counter in a stall. Goods are set by it, and a keeper's figure is drawn
    /// 174 below it, so moving the counter moves them along in Sign.
    /// </summary>
    const float CounterY = 258;
    const float ShelfHeight = 498;

    /// <summary>
    /// The names are the keys of the pictures. The front's goods are given as icon names, three at
    /// the left and two at the right, which leaves the middle free for the keeper.
    /// </summary>
    public static IEnumerable<Picture> All() =>
    [
        Picture.Sized("hub/shop_back", Width, StallHeight, DrawShopBack),
        Backdrop.HangingCloud("hub/cloud", 0.6f, White, Rgb(0xD3ECF7), 180),
        Backdrop.HangingCloud("hub/cloud_small", 0.5f, White, Rgb(0xD3ECF7), 130),
        Picture.Sized("hub/shop_front", Width, StallHeight, c => DrawShopFront(c, Coral, ["ink", "glue", "onigiri"], ["bread", "milk"])),
        Shelf("shop", Coral),
        Picture.Sized("hub/stock", Width, 516, DrawStock),
        Picture.Sized("hub/art_shop_back", Width, StallHeight, DrawArtShopBack),
        Picture.Sized("hub/art_shop_front", Width, StallHeight,
            c => DrawShopFront(c, Violet, ["paint", "origami", "crayon_stone"], ["drawing_paper", "sticky_notes"])),
        Shelf("art_shop", Violet),
        Picture.Sized("hub/medal_shop_back", Width, StallHeight, DrawMedalShopBack),
        Picture.Sized("hub/medal_shop_front", Width, StallHeight, c => DrawShopFront(c, Teal, ["medal", "gold_pin", "crayon_stone"], ["flower_crown", "gold_origami"])),
        Shelf("medal_shop", Teal),
        Sign("shop", Cast.Chiyo, DrawShopBack, Coral, ["onigiri"], ["bread"]),
        Sign("art_shop", Cast.Kei, DrawArtShopBack, Violet, ["paint"], ["drawing_paper"]),
        Sign("medal_shop", Cast.Zara, DrawMedalShopBack, Teal, ["medal"], ["gold_origami"]),
        Full("hub/market", DrawMarket),
        Keeper("chiyo", Cast.Chiyo),
        Keeper("kei", Cast.Kei),

        Full("hub/stage", DrawStage),
        new("hub/curtain_left", new(0, 0, 320, Height), c => DrawCurtain(c, false)),
        new("hub/curtain_right", new(0, 0, 320, Height), c => DrawCurtain(c, true)),
        Picture.Sized("hub/valance", Width, 110, DrawValance),
        Full("hub/craft", DrawCraftRoom),
        Full("hub/cork", DrawCork),
        Full("hub/dungeon", DrawDungeon),
        new("hub/gacha_machine", new(-170, -440, 170, 10), DrawMachine),
    ];

    // The anchor lies on the counter's upper edge; the counter hides what is below.
    static Picture Keeper(string name, Look look) => new($"hub/{name}_counter", new(-110, -240, 130, 50), canvas =>
        HumanDrawing.Build(look, Pose.Counter, Mood.Joy).Draw(canvas, 0, 174, 1.06f, new() { Line = 3.6f, InnerLine = 2 }));

    /// <summary>A card with a look into the shop. Its right half is left for the name.</summary>
    static Picture Sign(string shop, Look keeper, Action<SKCanvas> drawBack, Tone awning, string[] left, string[] right) =>
        Picture.Element($"hub/{shop}_button", 528, 168, default, canvas =>
        {
            // The shadow sticks out 3 at both sides and 8 below. Of the two cards above it the
            // upper is 6 shorter, so that a strip of shade remains as the thickness of the paper.
            canvas.Fill(Rounded(-3, 5, 534, 171, 21), Ink.Base.Fade(0.2f));
            canvas.Outlined(Rounded(0, 0, 528, 168, 18), Paper.Shade);
            canvas.Fill(Rounded(0, 0, 528, 162, 18), Paper);
            var window = Rounded(10, 10, 236, 142, 12);
            // The offset brings the stall's point (196, 34) to the window's corner (10, 10). The
            // keeper at 400 then lands at 10 + 204 * 0.58, about 128, the middle of the window.
            // The counter's edge lands at about 140 of 152, so only a narrow strip of it shows.
            // Back, keeper and front must be painted in this order, or the counter would not hide
            // the keeper's lower part.
            canvas.Within(window, c => c.Place(10 - 196 * 0.58f, 10 - 34 * 0.58f, 0.58f, 0, stall =>
            {
                drawBack(stall);
                HumanDrawing.Build(keeper, Pose.Counter, Mood.Joy).Draw(stall, 400, CounterY + 174, 1.06f, new() { Line = 4.4f, InnerLine = 2.6f });
                DrawShopFront(stall, awning, left, right, 236, 512);
            }));
            // Comes after the clipped scene, which would otherwise cover the inner half of the
            // line.
            canvas.Line(window, Ink, PaperPiece.Line);
        });

    /// <summary>
    /// The painter works in 576 by 1024 whatever the scale is; only Scale is replaced on the
    /// picture that Sized returns.
    /// </summary>
    static Picture Full(string name, Action<SKCanvas> paint) => Picture.Sized(name, Width, Height, paint) with { Scale = 1.5f };

    /// <summary>
    /// Also painted inside the shop's sign, so it must stay within the stall's coordinates. The
    /// posts come last and stand before the hills.
    /// </summary>
    static void DrawShopBack(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, Width, StallHeight), Rgb(0x6CC6EC), Rgb(0xBFEAF2), Rgb(0xFFF3D6));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, 330, 222, 18, 2, 0.5f), Rgb(0xA6DEC8));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, 330, 250, 14, 2, 2.5f), Rgb(0x7CC9A2));
        DrawPosts(canvas, Kraft);
    }

    // Boxes that wait on their shelves to be opened.
    static void DrawStock(SKCanvas canvas)
    {
        Tone[] tapes = [Coral, Teal, Yuzu, Violet, Leaf];
        canvas.Fill(0, 0, Width, 516, Rgb(0xF7E9CF));
        for (var x = 0; x < Width; x += 72)
            canvas.Fill(x, 0, 3, 516, Rgb(0xEFDDBC));
        // Each y is the upper edge of a board, on which the boxes stand. The shadow reaches 30
        // below it, and the board painted later covers the first 18, so 12 remain visible.
        foreach (var (row, y) in new[] { (0, 160f), (1, 326f), (2, 492f) })
        {
            canvas.Fill(0, y, Width, 30, Ink.Base.Fade(0.07f));
            float x = 22 - row * 8;
            for (var i = 0; x < Width - 60; i++)
            {
                // Sizes follow from the indices, so the picture is the same each time. As i * 3
                // leaves no remainder, the width depends on the row alone: 78, 102 or 126. The
                // height alternates within a row, for example 62 and 94 in the first.
                var (width, height) = (78f + (i * 3 + row) % 3 * 24, 62f + (i * 2 + row * 3) % 4 * 16);
                var box = Rounded(x, y - height, width, height, 4);
                var tape = tapes[(i + row * 2) % tapes.Length].Mix(Kraft.Base, 0.35f);
                Backdrop.Layer(canvas, box, (i + row) % 2 == 0 ? Rgb(0xE6C79A) : Rgb(0xDDB985), 0.4f);
                canvas.Fill(x + width / 2 - 9, y - height, 18, height * 0.42f, tape.Base);
                canvas.Fill(Rounded(x + 10, y - 26, 26, 16, 3), Paper.Base.Fade(0.8f));
                // Gaps go through 10, 19 and 28. The first row's boxes start at 22, 110, 207, 313,
                // 401 and 498; the next would start at 604 and ends the loop. The limit tests only
                // where a box starts, not where it ends.
                x += width + 10 + (i + row) % 3 * 9;
            }

            // Painted after the boxes, so that the board's front edge lies over whatever their
            // outlines leave below y.
            canvas.Fill(0, y, Width, 14, Rgb(0xD9A86C));
            canvas.Fill(0, y, Width, 4, Rgb(0xEBC793));
            canvas.Fill(0, y + 14, Width, 4, Rgb(0xB98550));
        }
    }

    static void DrawArtShopBack(SKCanvas canvas)
    {
        canvas.Fill(0, 0, Width, StallHeight, Rgb(0xF3E6D0));
        for (int shelf = 0; shelf < 2; shelf++)
        {
            // The boards lie at 150 and 234. The lower one ends at 244, above the counter's edge
            // at 258, so the front does not hide it.
            float y = 150 + shelf * 84;
            for (int i = 0; i < 11; i++)
            {
                // Mixed almost half with the wall's colour, which keeps these goods paler than
                // those on the counter. The second shelf starts two colours further on, so equal
                // tones do not stand above each other.
                Tone tone = new[] { Coral, Yuzu, Leaf, Sky, Violet, Teal }[(i + shelf * 2) % 6].Mix(Rgb(0xF3E6D0), 0.45f);
                // One block for every third place, three pointed sticks for the others. Three
                // sticks at steps of 11, each 9 wide, take 31 and so fill a place about as a block
                // of 30 does.
                if ((i + shelf) % 3 == 0)
                    canvas.Fill(Rounded(44 + i * 46, y - 34, 30, 34, 4), tone.Base);
                else
                    for (int k = 0; k < 3; k++)
                        canvas.Fill(Polygon(44 + i * 46 + k * 11, y, 44 + i * 46 + k * 11, y - 40, 48 + i * 46 + k * 11, y - 50,
                            53 + i * 46 + k * 11, y - 40, 53 + i * 46 + k * 11, y), tone.Base);
            }
            canvas.Fill(30, y, Width - 60, 10, Rgb(0xD9BC93));
        }
        DrawPosts(canvas, Wood);
    }

    /// <summary>Medals hang on their ribbons.</summary>
    static void DrawMedalShopBack(SKCanvas canvas)
    {
        canvas.Fill(0, 0, Width, StallHeight, Rgb(0xD5EEE6));
        for (var x = 0f; x < Width; x += 48)
            canvas.Fill(x, 0, 24, StallHeight, Rgb(0xC5E6DC));
        var medal = IconBook.Get("medal");
        // The medals hang by turns at 118 and 164, so that neighbours only 51 apart have more
        // room.
        for (var i = 0; i < 10; i++)
            medal.Draw(canvas, 60 + i * 51, 118 + i % 2 * 46, 0.9f, new() { Line = 2.4f, InnerLine = 1.6f });
        DrawPosts(canvas, Wood);
    }

    /// <summary>
    /// The posts stand 18 from either edge, as 538 + 20 + 18 is 576. They run 10 beyond top and
    /// bottom, which keeps their end outlines out of the picture.
    /// </summary>
    static void DrawPosts(SKCanvas canvas, Tone tone)
    {
        foreach (float x in new[] { 18f, 538f })
            new PaperPiece(Rounded(x, -10, 20, StallHeight + 20, 2), tone, ShadeWidth: 5).Draw(canvas);
    }

    /// <summary>
    /// leftX and rightX are the places of the first goods on each side, and further ones follow to
    /// the right. With the defaults they stand at 76, 137, 198 and at 474, 528. Sign passes its own
    /// places, as its window shows only a part of the stall.
    /// </summary>
    static void DrawShopFront(SKCanvas canvas, Tone awning, string[] left, string[] right, float leftX = 76, float rightX = 474)
    {
        DrawAwning(canvas, awning);

        // Wider than the stall and deeper than its lower edge, so that only the counter's upper
        // edge shows an outline. The goods have to come after it, since they stand at that edge.
        new PaperPiece(Rounded(-10, CounterY, 600, 90, 4), new(0xE3BA85, 0xA87B4C), c =>
        {
            c.Line(Wave(-10, 590, CounterY + 42, 11, 26), Rgb(0xD2A46C), 5);
            c.Fill(-10, CounterY, 600, 16, Rgb(0xF3D6A8));
            c.Fill(-10, CounterY + 16, 600, 2.6f, Ink);
        }, 0).Draw(canvas);

        for (int i = 0; i < left.Length; i++)
            Put(canvas, left[i], leftX + i * 61);
        for (int i = 0; i < right.Length; i++)
            Put(canvas, right[i], rightX + i * 54);
    }

    static void Put(SKCanvas canvas, string icon, float x)
    {
        var thing = IconBook.Get(icon);
        const float scale = 1.2f;
        // Sets the icon by its lowest point, wherever its own origin lies. With a bottom of 20 it
        // is drawn at 258 - 2 - 24 = 232, and its foot comes to 256, just above the counter's
        // edge.
        thing.Draw(canvas, x, CounterY - 2 - thing.Bounds.Bottom * scale, scale, new() { Line = 2.8f, InnerLine = 2 });
    }

    static void DrawAwning(SKCanvas canvas, Tone tone)
    {
        const int count = 9;
        const float wide = Width / count, y = 52, drop = wide * 0.38f;
        SKPath Cloth(int i) => Svg($"M{i * wide},-10 H{(i + 1) * wide} V{y} A{wide / 2},{drop} 0 0 1 {i * wide},{y} Z");
        // Three passes over the strips instead of one: all shadows, then all lines, then all
        // faces. In a single pass a strip's shadow and line would fall on the face of its left
        // neighbour. The faces also cover the ink at the seams, so that only the outer contour
        // keeps it.
        for (int i = 0; i < count; i++)
            canvas.Fill(Cloth(i).At(0, 7), Ink.Base.Fade(0.16f));
        for (int i = 0; i < count; i++)
            canvas.Line(Cloth(i), Ink, PaperPiece.Line * 2);
        for (int i = 0; i < count; i++)
        {
            var cloth = Cloth(i);
            // With nine strips the even ones, first and last included, have the shop's tone. The
            // face is filled again 7 higher inside its own clip, which leaves a rim of shade along
            // the hem.
            var stripe = i % 2 == 0 ? tone : new Tone(Paper.Base, Rule, White);
            canvas.Fill(cloth, stripe.Shade);
            canvas.Within(cloth, c => c.Fill(cloth.At(0, -7), stripe.Base));
        }
    }

    /// <summary>Wrapping paper behind the goods.</summary>
    static Picture Shelf(string shop, Tone tone) => Picture.Sized($"hub/{shop}_tile", Width, ShelfHeight, canvas =>
    {
        canvas.Fill(0, 0, Width, ShelfHeight, Paper);
        // Twelve columns of 48 fill the width exactly. Eleven rows are needed for 498, and the
        // last, with its centre at 504, is cut by the lower edge.
        for (var row = 0; row * 48 < ShelfHeight; row++)
            for (var column = 0; column < 12; column++)
                if ((row + column) % 2 == 0)
                    canvas.Fill(Star(24 + column * 48, 24 + row * 48, 11, 0.55f), tone.Base.Fade(0.14f));
                else
                    canvas.Dot(24 + column * 48, 24 + row * 48, 5, Yuzu.Base.Fade(0.3f));
    }) with { Scale = 1 };

    /// <summary>The schoolyard before the shops: the sky is left open.</summary>
    static void DrawMarket(SKCanvas canvas)
    {
        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 560, 30, 2, 0.5f), Rgb(0xA6DEC8));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 640, 22, 2, 2.5f), Rgb(0x7CC9A2));
        // Painted between the second and third hills, so that the nearest hill lies before the
        // school wherever they overlap.
        Backdrop.School(canvas, 430, 664, 0.4f, SchoolPaint.Day);
        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 700, 10, 3, 4), Rgb(0x5FB58A));
        Tone[] flags = [Coral, Yuzu, Teal, Violet, Leaf];
        foreach (var (y, sag) in new[] { (104f, 46f), (128f, 74f) })
        {
            canvas.Line($"M-10,{y} Q288,{y + 2 * sag} 586,{y}", Ink.Base.Fade(0.55f), 3);
            for (var i = 0; i < 13; i++)
            {
                var share = (i + 0.5f) / 13;
                // The string is a quadratic curve with its control point 2 * sag below the ends,
                // which makes its height y + 4 * sag * t * (1 - t). The flags use the same formula
                // and so hang on it: the middle one of the first string is at 104 + 46 = 150 and
                // upright, the outer ones are turned by about 8 degrees.
                var flag = Polygon(-15, 0, 15, 0, 0, 30).At(share * Width, y + 4 * sag * share * (1 - share), 1, (0.5f - share) * 18);
                new PaperPiece(flag, flags[(i + (int)y) % flags.Length], ShadeWidth: 3).Draw(canvas, 2.4f);
            }
        }
    }

    // A school stage: painted hills at the back, boards in front.
    static void DrawStage(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, Width, 760), Rgb(0x4E4A93), Rgb(0x8A6DB5), Rgb(0xF4B49A));
        // The two beams mirror each other about the middle, 288. They come before stars and hills,
        // and so shine only on the sky.
        foreach (var (x, angle) in new[] { (130f, 12f), (446f, -12f) })
            canvas.Fill(Polygon(-26, 0, 26, 0, 150, 860, -150, 860).At(x, -40, 1, angle), Rgb(0xFFF3C4).Fade(0.16f));
        Backdrop.HangingStars(canvas, Rgb(0xFFF0C0), 0.4f, (80, 180, 9), (180, 110, 7), (300, 210, 8), (400, 130, 9), (500, 220, 7));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, 780, 560, 30, 2, 1.3f), Rgb(0xA972A8));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, 780, 640, 24, 2, 3.7f), Rgb(0x7A5AA3));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, 780, 700, 14, 3, 0.4f), Rgb(0x4C6C94));

        // Covers the feet of the hills, which reach down to 780, so it has to follow them.
        canvas.Fill(0, 740, Width, Height - 740, Rgb(0xD79A5B));
        // The joints spread from steps of 56 at the back to 110 at the front, which makes the
        // floor recede. Six to each side are enough to pass both edges even at the back: 288 - 336
        // is -48.
        for (int i = -6; i <= 6; i++)
            canvas.Line(288 + i * 56, 740, 288 + i * 110, Height, Rgb(0xB67B45), 3);
        canvas.Fill(0, 737, Width, 3, Ink);
        canvas.Fill(0, 740, Width, 7, Rgb(0xF0BE84));
        canvas.Dot(288, 856, 220, 62, Rgb(0xFFF3C4).Fade(0.35f));
    }

    static void DrawCurtain(SKCanvas canvas, bool isRight)
    {
        // Maps x to 320 - x, which mirrors the curtain within its own bounds. It must come before
        // any painting, as it acts only on what follows.
        if (isRight)
            canvas.Concat(SKMatrix.CreateScale(-1, 1, 160, 0));
        var cloth = Svg("M-10,-10 H312 V980 Q290,1010 268,984 Q244,1014 218,986 Q194,1016 166,988 Q140,1016 112,988 Q84,1014 58,986 Q30,1012 -10,984 Z");
        new PaperPiece(cloth, Coral, c =>
        {
            for (float x = 20; x < 320; x += 54)
            {
                c.Fill(Polygon(x, 0, x + 18, 0, x + 22, 1024, x - 4, 1024), Coral.Shade.Fade(0.55f));
                c.Fill(Polygon(x + 26, 0, x + 33, 0, x + 33, 1024, x + 28, 1024), White.Fade(0.14f));
            }
            c.Fill(-10, 930, 330, 14, Gold);
        }, 0).Draw(canvas);
    }

    static void DrawValance(SKCanvas canvas)
    {
        const float wide = 96;
        // Ink for all six cloths first, then their faces, so that no outline crosses a neighbour.
        // A cloth hangs down to 83, the middle of 46 and 120, as its curve goes only half way to
        // the control point; the gold trim reaches 76.
        for (int pass = 0; pass < 2; pass++)
            for (int i = 0; i < 6; i++)
            {
                var cloth = Svg($"M{i * wide},-10 H{(i + 1) * wide} V46 Q{(i + 0.5f) * wide},120 {i * wide},46 Z");
                if (pass == 0)
                    canvas.Line(cloth, Ink, 6);
                else
                    new PaperPiece(cloth, Coral, c => c.Line($"M{i * wide},40 Q{(i + 0.5f) * wide},112 {(i + 1) * wide},40", Gold, 7),
                        0).DrawFace(canvas);
            }
    }

    static void DrawCraftRoom(SKCanvas canvas)
    {
        canvas.Fill(0, 0, Width, Height, Rgb(0xF6E3C4));
        for (float x = 0; x < Width; x += 72)
            canvas.Fill(x, 0, 3, 620, Rgb(0xEBD2A9));

        // Tools hang on a board of holes.
        new PaperPiece(Rounded(60, 130, 456, 250, 12), new(0xC9A77C, 0x9A7750), c =>
        {
            for (float x = 84; x < 510; x += 24)
                for (float y = 152; y < 376; y += 24)
                    c.Dot(x, y, 2.6f, Rgb(0x9A7750));
        }, 6).Draw(canvas);
        string[] tools = ["craft", "large_sword", "rod", "spear", "tape_core", "glue"];
        // Three tools to a row, at 136, 288 and 440, centred on the board. A seventh name would
        // open a third row at 416, below the board's end at 380.
        for (int i = 0; i < tools.Length; i++)
            IconBook.Get(tools[i]).Draw(canvas, 136 + i % 3 * 152, 200 + i / 3 * 108, 1.7f, new() { Line = 3, InnerLine = 2 });

        // These stand on y 586, 2 below the shelf's upper edge, and the shelf painted next covers
        // their feet.
        foreach (var (x, tone) in new[] { (70f, Sky), (128f, Leaf), (420f, Coral), (478f, Violet) })
            new PaperPiece(Rounded(x, 520, 44, 66, 6), tone, c => c.Fill(x, 540, 44, 16, Paper), 5).Draw(canvas);
        new PaperPiece(Rounded(30, 584, 516, 22, 4), Wood, ShadeWidth: 5).Draw(canvas);

        new PaperPiece(Rounded(-10, 800, 600, 240, 0), Wood, c =>
        {
            c.Fill(-10, 800, 600, 30, Rgb(0xF0BE84));
            c.Fill(-10, 830, 600, 3, Ink);
            c.Line("M40,880 H300 M340,880 H540 M80,930 H420 M20,980 H240 M300,980 H560", Wood.Shade.Fade(0.5f), 4);
        }, 0).Draw(canvas);
    }

    /// <summary>
    /// The remainders spread the specks over x from 0 to 576 and y from 0 to 1030; speck 10, for
    /// example, lies at (123, 255). At 900 specks the products stay near 11 million, well inside an
    /// int.
    /// </summary>
    static void DrawCork(SKCanvas canvas)
    {
        canvas.Fill(0, 0, Width, Height, Rgb(0xDDB27C));
        // Cork: specks at places that look scattered but never change.
        for (int i = 0; i < 900; i++)
            canvas.Dot(i * i * 7 % 577, (i * i * 13 + i * 411) % 1031, 1.4f + i % 3 * 0.7f,
                (i % 2 == 0 ? Rgb(0xC4935C) : Rgb(0xEBCB9C)).Fade(0.7f));
        // The outer edge lies 20 outside the picture, so only the inner edge of the frame is seen,
        // 16 from each side.
        var frame = Rounded(-20, -20, Width + 40, Height + 40, 0).Without(Rounded(16, 16, Width - 32, Height - 32, 10));
        new PaperPiece(frame, Wood, ShadeWidth: 4).Draw(canvas);
    }

    static void DrawDungeon(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, Width, Height), Rgb(0x2A2147), Rgb(0x4A3868), Rgb(0x6A4E78));
        for (int row = 0; row < 22; row++)
            for (int i = -1; i < 7; i++)
                if ((i * 3 + row * 4 + 70) % 7 > 1)
                    canvas.Fill(Rounded(i * 96 + row % 2 * 48 + 3, row * 48 + 3, 90, 42, 6),
                        Rgb(0x7A6796).Fade(0.22f + (i + row + 1) % 3 * 0.06f));
        foreach (float x in new[] { 90f, 486f })
        {
            // Two faint discs overlap, so the glow is stronger near the flame without a gradient.
            canvas.Dot(x, 180, 120, Rgb(0xFFE58F).Fade(0.1f));
            canvas.Dot(x, 180, 70, Rgb(0xFFE58F).Fade(0.14f));
            new Cutout()
                .Add(Rounded(x - 7, 196, 14, 60, 5), Wood)
                .Add(Blob("0,-46! 18,-14 20,6 10,20 -10,20 -20,6 -14,-10").At(x, 184), Coral,
                    c => c.Fill(Blob("0,-14! 10,4 5,18 -6,18 -10,6").At(x, 184), Yuzu), 4)
                .Draw(canvas);
        }
    }

    static void DrawMachine(SKCanvas canvas)
    {
        // The origin is the middle of the machine's foot, and heights are negative. The globe ends
        // at -184 and the body begins at -190; the yellow band, added last, spans -200 to -176 and
        // so straddles that seam.
        var machine = new Cutout()
            .Add(Rounded(-120, -26, 240, 28, 10), Board, shade: 5)
            .Add(Rounded(-108, -190, 216, 172, 18), Coral, c =>
            {
                c.Fill(Rounded(-78, -82, 74, 62, 12), Ink);
                c.Fill(Rounded(-70, -74, 58, 46, 8), Board);
                c.Fill(-120, -176, 240, 12, Coral.Light);
            }, 12)
            .Add(Disc(52, -88, 34), Paper, shade: 5)
            .Add(Rounded(18, -97, 68, 18, 9), Yuzu, shade: 4)
            .Add(Rounded(-130, -396, 260, 212, 44), Glass, DrawCapsules, 8)
            .Add("M-92,-394 Q-80,-430 0,-430 Q80,-430 92,-394 Z", Coral, shade: 6)
            .Add(Rounded(-136, -200, 272, 24, 10), Yuzu, shade: 5);
        machine.Draw(canvas, style: new() { Line = 4, InnerLine = 2.6f });
    }

    /// <summary>
    /// Fills the globe in the machine's own coordinates, so the two must be moved together. Rows
    /// hold 6 and 5 capsules by turns, the shorter ones shifted by 21 to lie in the gaps.
    /// </summary>
    static void DrawCapsules(SKCanvas canvas)
    {
        Tone[] tones = [Coral, Yuzu, Teal, Violet, Leaf, Sky];
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 6 - row % 2; i++)
            {
                float x = -108 + i * 43 + row % 2 * 21, y = -212 - row * 37;
                // Steps of 5 among 6 tones go backwards through the list, so a row of six shows
                // each tone once.
                var tone = tones[(i * 5 + row * 2) % 6];
                canvas.Dot(x, y, 23, Ink);
                canvas.Dot(x, y, 20, Paper);
                // Only the upper half is coloured, the lower stays paper. The turn lies between
                // -60 and 59 degrees, for instance -60, -13 and 34 for the first three, so the
                // halves never stand on their heads.
                canvas.Fill(Svg("M-20,0 A20,20 0 0 1 20,0 Z").At(x, y, 1, (i * 47 + row * 71) % 120 - 60), tone);
                canvas.Dot(x - 7, y - 9, 4, White.Fade(0.8f));
            }
        // The reflection belongs to the glass and therefore goes over all capsules.
        canvas.Line("M-104,-300 Q-104,-372 -50,-378", White.Fade(0.9f), 9);
    }
}
