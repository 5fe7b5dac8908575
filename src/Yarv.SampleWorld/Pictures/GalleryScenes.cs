/*
 * Paints the story's scenes, each sheet by one method that layers sky, hills, ground and figures
 * from back to front. Pictures maps a file name to its sheets; Sheets tells which exist and Of
 * hands out the method to run. Shared settings such as Pond, Backstage, Dancers and Ground are
 * drawn by helpers, and figures go through the two Put overloads, one for people and one for
 * monsters. Coordinates are those of a sheet of 624 by 544, and figures may stand with their feet
 * below it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The gallery's pictures: moments of the story, each of one or more sheets.</summary>
static class GalleryScenes
{
    public const float Width = 624, Height = 544;

    const int King = 2901;

    static readonly CutoutStyle Style = new() { Line = 3.4f, InnerLine = 1.8f };
    /// <summary>
    /// Copies Style, so it has to be declared after it: static fields are set in the order of the
    /// text.
    /// </summary>
    static readonly CutoutStyle Mirrored = Style with { IsMirrored = true };
    static readonly Tone[] Snips = [Coral, Yuzu, Leaf, Sky, Violet, Paper];

    /// <summary>
    /// The place in the array is the sheet's number. The first sheet also makes the file's
    /// thumbnail.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas>[]> Pictures = new()
    {
        ["gallery_0001"] = [DrawFirstStage],
        ["gallery_0002"] = [DrawYard],
        ["gallery_0003"] = [DrawOldTale, DrawCrossing],
        ["gallery_0004"] = [DrawDance, DrawCord, DrawConfetti],
        ["gallery_0005"] = [DrawOldClass],
    };

    public static IEnumerable<(string File, int Count)> Sheets => Pictures.Select(static picture => (picture.Key, picture.Value.Length));

    /// <summary>
    /// Throws for a file that isn't listed or a sheet outside its array, so take both from Sheets.
    /// </summary>
    public static Action<SKCanvas> Of(string file, int sheet) => Pictures[file][sheet];

    static void DrawFirstStage(SKCanvas canvas)
    {
        canvas.Place(24, -420, 1, 0, PictureBook.Get("hub/stage").Paint);
        // The stage is placed 24 from the left; these two strips fill the margins up to 24 and
        // from 600.
        canvas.Fill(0, 0, 24, Height, Board);
        canvas.Fill(600, 0, 24, Height, Board);
        Put(canvas, Cast.Tsumugi, Pose.Wave, Mood.Joy, 170, 448, 0.86f);
        Put(canvas, Cast.Sota, Pose.Wave, Mood.Joy, 452, 448, 0.86f);
        Put(canvas, Cast.Hinata, Pose.Wave, Mood.Joy, 312, 490, 0.98f);
        canvas.Place(-96, -20, 0.6f, 0, PictureBook.Get("hub/curtain_left").Paint);
        canvas.Place(528, -20, 0.6f, 0, PictureBook.Get("hub/curtain_right").Paint);
        canvas.Place(-4, -4, 1.1f, 0, PictureBook.Get("hub/valance").Paint);
    }

    /// <summary>
    /// GalleryPictures also shows a part of this scene in a frame on the wall, so moving figures
    /// here changes that too.
    /// </summary>
    static void DrawYard(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, Width, 420), Rgb(0x6CC6EC), Rgb(0xBFEAF2), Rgb(0xFFF3D6));
        foreach (var (x, y, scale) in new[] { (90f, 120f, 0.9f), (520f, 96f, 0.8f), (330f, 70f, 0.5f) })
            Backdrop.Cloud(canvas, x, y, scale, White, Rgb(0xD3ECF7));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 300, 22, 2, 0.5f), Rgb(0xA6DEC8));
        Backdrop.School(canvas, 168, 372, 1.05f, SchoolPaint.Day);
        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 368, 14, 2, 2.5f), Rgb(0x7CC9A2));
        Ground(canvas, GroundPaper.School, 420);
        Put(canvas, Cast.Hinata, Pose.Slash, Mood.Joy, 268, 420, 0.8f, "sword");
        Put(canvas, 2001, 424, 404, 0.86f, isMirrored: true, turn: 12);
        Put(canvas, 2010, 556, 420, 0.6f, isMirrored: true);
        Put(canvas, Cast.Sota, Pose.Run, Mood.Joy, 74, 420, 0.76f, "spear");
    }

    /// <summary>ざらじい tells what happens here at night.</summary>
    static void DrawOldTale(SKCanvas canvas)
    {
        Pond(canvas, isNight: false);
        Put(canvas, Cast.Sota, Pose.Side, Mood.Surprise, 142, 470, 0.95f);
        Put(canvas, Cast.Zara, Pose.Counter, Mood.Joy, 470, 470, 0.98f);
        Boat(canvas, 306, 356, 0.7f, null);
    }

    static void DrawCrossing(SKCanvas canvas)
    {
        Pond(canvas, isNight: true);
        Boat(canvas, 132, 352, 0.84f, 2010);
        Boat(canvas, 300, 376, 1.05f, 2001);
        Boat(canvas, 496, 348, 0.92f, 2002);
        // Feet at 660 are 116 below the sheet, which brings these two close to the viewer, cut off
        // by the lower edge.
        foreach (var (look, x) in new[] { (Cast.Zara, 78f), (Cast.Sota, 180f) })
            Put(canvas, look, Pose.Front, Mood.Joy, x, 660, 0.86f);
    }

    static void DrawDance(SKCanvas canvas)
    {
        Backstage(canvas);
        Put(canvas, King, 312, 312, 0.64f);
        // The move is undone at the end of the block, so the two at the sides keep their own
        // place. Dancers at 446 come to stand at 390.
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.Translate(0, -56);       // above what is said
            Dancers(canvas);
        }

        Put(canvas, Cast.Tsumugi, Pose.Wave, Mood.Joy, 50, 650, 0.84f);
        Put(canvas, Cast.Hinata, Pose.Wave, Mood.Joy, 570, 650, 0.84f);
    }

    /// <summary>わし先生 has remembered the cord.</summary>
    static void DrawCord(SKCanvas canvas)
    {
        Backstage(canvas);
        Put(canvas, King, 236, 400, 0.84f);
        // The ends are fixed numbers that must follow the figures: x 236 is the king's own, and
        // the other end meets the raised arm, whose last point (-74, -196) at scale 1.04 from
        // (508, 508) comes to about (431, 304).
        canvas.Line("M236,318 Q344,350 428,299", Ink, 9);
        canvas.Line("M236,318 Q344,350 428,299", Yuzu, 4.4f);
        Put(canvas, Cast.Washi, Pose.Counter with { ArmFar = new(-27, -168, -54, -172, -74, -196) }, Mood.Joy, 508, 508, 1.04f);
        Put(canvas, Cast.Kei, Pose.Wave, Mood.Surprise, 70, 620, 0.92f);
    }

    static void DrawConfetti(SKCanvas canvas)
    {
        Backstage(canvas);
        canvas.Fill(Star(312, 170, 620, 0.02f, 14), Yuzu.Light.Fade(0.28f));
        OpenKing(canvas, 312, 380, 0.8f);
        Dancers(canvas);
        foreach (var (look, x) in new[] { (Cast.Sota, 76f), (Cast.Hinata, 196f), (Cast.Tsumugi, 426f), (Cast.Washi, 548f) })
            Put(canvas, look, Pose.Wave, Mood.Joy, x, 650, 0.92f);
        // A fixed seed gives the same scatter at each painting. Since x, y, scale and turn are
        // drawn from it in that order, another call in between would move all that follows.
        var dice = new System.Random(4);
        for (var i = 0; i < 130; i++)
            canvas.Fill(
                Rounded(-7, -4, 14, 8, 1).At(dice.Next(624), dice.Next(544), 0.7f + dice.NextSingle() * 0.7f, dice.Next(180)), Snips[i % Snips.Length]);
    }

    /// <summary>Class 4-1 in the yard, with the parcels that it had sent to itself, and who has brought them.</summary>
    static void DrawOldClass(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, Width, 420), Rgb(0x7A5CA8), Rgb(0xF08A72), Rgb(0xFFD98A));
        foreach (var (x, y, scale) in new[] { (80f, 84f, 0.8f), (560f, 60f, 0.7f) })
            Backdrop.Cloud(canvas, x, y, scale, Rgb(0xFFE0C2), Rgb(0xE59A96));
        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 300, 22, 2, 0.5f), Rgb(0x9A6FA0));
        Backdrop.School(canvas, 156, 340, 0.9f, SchoolPaint.Evening);
        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 340, 12, 2, 2.5f), Rgb(0x6F7FA0));
        // Comes before the ground, which begins at 362 and so hides the feet at 372.
        Put(canvas, Beasts.Golem, 312, 372, 0.88f);
        Ground(canvas, GroundPaper.School, 362);
        Cranes(canvas);
        foreach (var (look, x) in new[] { (Cast.Dan, 112f), (Cast.Chiyo, 240f), (Cast.Kei, 396f), (Cast.Oriha, 536f) })
        {
            Put(canvas, look, Pose.Wave, Mood.Joy, x, 388, 0.58f);
            IconBook.Get("parcel").Draw(canvas, x - 46, 372, 0.9f, Style);
        }
    }

    /// <summary>A few of the thousand, on their threads.</summary>
    static void Cranes(SKCanvas canvas)
    {
        // Nine threads with three cranes each.
        for (var i = 0; i < 27; i++)
        {
            var (thread, place) = (i % 9, i / 9);
            // Every third thread starts at the same height, the others 9 or 18 lower. For i = 14
            // the thread is 5 and the place 1, which gives x = 384 and y = 18 + 34 + 18 = 70.
            var (x, y) = (24 + thread * 72f, 18 + place * 34 + thread % 3 * 9f);
            // As long as the step between places, so the pieces join into one thread.
            canvas.Line(x, y - 34, x, y, White.Fade(0.75f), 1.6f);
            new PaperPiece(Svg("M-17,-7 L-4,2 L0,-11 L5,2 L17,-8 L12,-5 L4,9 L-5,9 Z").At(x, y), Snips[i % Snips.Length], ShadeWidth: 2).Draw(canvas, 1.8f);
        }
    }

    /// <summary>His halves hang from the crown.</summary>
    static void OpenKing(SKCanvas canvas, float x, float y, float scale)
    {
        const float spread = 24;
        // With y = 380 and a scale of 0.8 the hinge is at 100.
        var hinge = y - 350 * scale;
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Save();
            // Has to come before the clip, which then turns along and cuts down the king's middle.
            // The left half turns by +24 degrees, which moves its lower end to the left.
            canvas.RotateDegrees(-side * spread, x, hinge);
            canvas.ClipRect(side < 0 ? new(0, -Height, x, 2 * Height) : new(x, -Height, Width, 2 * Height));
            Put(canvas, King, x, y, scale);
            // Inks the cut edge, still within the turned half.
            canvas.Line(x, hinge, x, y - 100 * scale, Ink, 7);
            // Drops turn and clip, or the second half would add its own to them.
            canvas.Restore();
        }
    }

    /// <summary>
    /// Night and day share hills, water and waves and differ in colours and sky. The bank in front
    /// is drawn only by day, so at night the water runs on to the lower edge.
    /// </summary>
    public static void Pond(SKCanvas canvas, bool isNight)
    {
        var (far, near, water, light) = isNight
            ? (Rgb(0x3B3F86), Rgb(0x2C2F6B), Rgb(0x3F5FA8), Rgb(0x6F8FD0))
            : (Rgb(0xFAC3CD), Rgb(0x8AD3C0), Rgb(0x8ADBE6), Rgb(0xC8F1F4));
        if (isNight)
        {
            canvas.Sky(new(0, 0, Width, 320), Rgb(0x1D2150), Rgb(0x2F3577), Rgb(0x6E6BB8));
            Backdrop.HangingStars(canvas, Yuzu.Light, 0.3f, (70, 110, 9), (190, 66, 7), (330, 130, 8), (430, 54, 7), (580, 150, 8));
            // A disc with another cut out of its upper left leaves a crescent at the lower right.
            canvas.Fill(Disc(500, 96, 40).Without(Disc(480, 86, 38)), Yuzu.Light);
        }
        else
        {
            canvas.Sky(new(0, 0, Width, 320), Rgb(0x86CDE6), Rgb(0xFFE3C8), Rgb(0xFFF4E0));
            Backdrop.Cloud(canvas, 150, 96, 0.9f, White, Rgb(0xF3D9CF));
            Backdrop.Cloud(canvas, 470, 130, 0.7f, White, Rgb(0xF3D9CF));
        }

        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 236, 26, 2, 0.9f), far, 0.2f);
        Backdrop.Layer(canvas, Backdrop.Hills(Width, Height, 276, 16, 3, 2.1f), near, 0.2f);
        canvas.Fill(0, 310, Width, 240, water);
        for (var row = 0; row < 4; row++)
            canvas.Line(Wave(-10, Width + 10, 330 + row * 32, 4, 60, row * 1.7f), light.Fade(0.7f), 4);
        if (!isNight)
            Ground(canvas, GroundPaper.Pond, 466);
    }

    /// <summary>
    /// Positions and lengths grow with scale, while the width of the lines stays. Without a guest
    /// there is no mast or flag either.
    /// </summary>
    static void Boat(SKCanvas canvas, float x, float y, float scale, int? guest)
    {
        if (guest is { } monster)
        {
            canvas.Line(x + 40 * scale, y - 20 * scale, x + 40 * scale, y - 128 * scale, Ink, 5);
            canvas.Outlined(Polygon(x + 40 * scale, y - 128 * scale, x + 84 * scale, y - 112 * scale, x + 40 * scale, y - 94 * scale), Coral, 2.6f);
            // Drawn before the hull, which then hides the monster's feet.
            Put(canvas, monster, x - 12 * scale, y - 18 * scale, 0.56f * scale);
        }

        new PaperPiece(Svg("M-96,-34 L-30,-22 L0,-44 L30,-22 L96,-34 L58,14 L-58,14 Z").At(x, y, scale), Snow, ShadeWidth: 7).Draw(canvas, 3.4f);
        canvas.Line(x - 70 * scale, y + 20 * scale, x + 70 * scale, y + 20 * scale, White.Fade(0.6f), 4);
    }

    public static void Backstage(SKCanvas canvas)
    {
        canvas.Sky(new(0, 0, Width, 444), Rgb(0x2B2458), Rgb(0x4B3A86), Rgb(0x8A5AA3));
        foreach (var (x, turn) in new[] { (150f, 14f), (474f, -14f) })
            canvas.Fill(Polygon(-26, 0, 26, 0, 150, 640, -150, 640).At(x, -40, 1, turn), Rgb(0xFFF3C4).Fade(0.14f));
        // The lanterns below follow this curve, so change both together.
        canvas.Line("M-10,34 Q312,110 634,34", Ink.Base.Fade(0.7f), 3);
        for (var i = 0; i < 9; i++)
        {
            var share = (i + 0.5f) / 9;
            // The height follows a parabola about 26 below the cord: the middle lantern, with a
            // share of 0.5, is at (312, 97.5), where the cord is at 72. Taking i % 5 leaves out
            // the last of the six tones, Paper.
            new PaperPiece(Oval(share * Width, 60 + 150 * share * (1 - share), 15, 19), Snips[i % 5], ShadeWidth: 4).Draw(canvas, 2.6f);
        }

        Ground(canvas, GroundPaper.Stage, 440);
    }

    public static void Dancers(SKCanvas canvas)
    {
        Put(canvas, 2010, 156, 446, 0.72f, turn: -8);
        Put(canvas, 2001, 238, 452, 0.66f, turn: 8);
        Put(canvas, 2002, 396, 452, 0.7f, isMirrored: true, turn: -6);
        Put(canvas, 2004, 480, 446, 0.66f, isMirrored: true, turn: 8);
    }

    /// <summary>
    /// Moves the origin to the ground's edge, so its line runs at 0, with 10 to spare on either
    /// side. For y = 420 the depth is 144, which ends 20 below the sheet.
    /// </summary>
    static void Ground(SKCanvas canvas, GroundPaper paper, float y) =>
        canvas.Place(0, y, 1, 0, c => GroundDrawing.Draw(c, paper, [new(-10, 0), new(Width + 10, 0)], Height - y + 20, false, 0.1f));

    static void Put(SKCanvas canvas, Look look, Pose pose, Mood mood, float x, float y, float scale, string? weapon = null) =>
        HumanDrawing.Build(look, pose, mood, weapon).Draw(canvas, x, y, scale, Style);

    /// <summary>
    /// The style is copied for the turn, so the shared Style and Mirrored stay as they are.
    /// </summary>
    static void Put(SKCanvas canvas, int monster, float x, float y, float scale, bool isMirrored = false, float turn = 0) =>
        MonsterBook.Get(monster).Whole.Draw(canvas, x, y, scale, (isMirrored ? Mirrored : Style) with { Turn = turn });
}
