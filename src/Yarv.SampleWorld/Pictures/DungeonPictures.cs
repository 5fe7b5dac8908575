/*
 * Builds the pictures of dungeons as one list: office, tickets, banners, posters, flags and what
 * stands in the cellar. A banner or poster is a scene painted inside Framed, which rounds the
 * corners and darkens the foot. DrawShow paints the stage of the king, while DrawRoom and
 * DrawCellar put DrawHall to use for a scenery with a boss, and DrawFighter adds the players.
 * Scenes are painted from back to front, so the order of calls decides who covers whom. Measures
 * of tickets and posters are shared constants from which other sizes are derived, and scenery,
 * monsters and icons are looked up while painting.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>A dungeon is a show: it has a box office, tickets, a poster, a lobby and a curtain call.</summary>
static class DungeonPictures
{
    /// <summary>The tear-off part of a ticket, at its right.</summary>
    public const float StubWidth = 92;

    public const float TicketWidth = 528;
    public const float TicketHeight = 128;
    /// <summary>
    /// What the stub leaves of the ticket, less 14: 528 - 92 - 14 = 422. The banner's height is 128
    /// - 12 = 116.
    /// </summary>
    public const float BannerWidth = TicketWidth - StubWidth - 14;
    public const float BannerHeight = TicketHeight - 12;
    public const float PosterWidth = 504;
    public const float PosterHeight = 356;

    /// <summary>On which all stand on the poster of a room.</summary>
    const float HallFloor = PosterHeight - 34;

    const float OfficeHeight = 322;
    const float DrawerHeight = 112;

    static readonly Tone Cloth = new(0xC63B4C, 0x9C2940);
    static readonly Tone StubTone = new(0xF3E3C3, 0xD9C197);
    /// <summary>
    /// The third colour is the light one, used for the line along the drawer's face.
    /// </summary>
    static readonly Tone Drawer = new(0xE3B27A, 0xAD7445, 0xF3CD9B);
    static readonly CutoutStyle Figures = new() { Line = 3, InnerLine = 1.7f };

    public static IEnumerable<Picture> All() =>
    [
        Picture.Sized("dungeon/office", 576, OfficeHeight, DrawOffice),
        Picture.Sized("dungeon/counter", 576, 46, DrawCounter),
        Picture.Element("dungeon/ticket", TicketWidth, TicketHeight, default, DrawTicket),
        Picture.Sized("dungeon/stub", StubWidth, TicketHeight, canvas => canvas.Within(Ticket().At(StubWidth - TicketWidth, 0), c => c.Fill(0, 0, StubWidth, TicketHeight, Yuzu))),
        Picture.Sized("dungeon/banner", BannerWidth, BannerHeight, canvas => Framed(canvas, BannerWidth, BannerHeight, 9, 46, c => DrawShow(c, 0.62f, BannerWidth, BannerHeight + 26, false))),
        Picture.Sized("dungeon/poster", PosterWidth, PosterHeight, canvas => Framed(canvas, PosterWidth, PosterHeight, 15, 48, c => DrawShow(c, 1, PosterWidth, PosterHeight - 34, true))),
        Picture.Sized("dungeon/poster_alone", PosterWidth, PosterHeight, canvas => Framed(canvas, PosterWidth, PosterHeight, 15, 48, c => DrawShow(c, 1, PosterWidth, PosterHeight - 34, false))),
        Picture.Sized("dungeon/poster_store", PosterWidth, PosterHeight, canvas => Framed(canvas, PosterWidth, PosterHeight, 15, 48, static c => DrawRoom(c, LostStoreScenery.Layers, TapeSnail.Number, 1.3f))),
        Picture.Sized("dungeon/poster_store_named", PosterWidth, PosterHeight, canvas =>
        {
            // Finds the poster by its name when painting, so this has to be the name used in the
            // entry before. The text comes after the whole poster and lies over its frame and
            // darkened foot.
            PictureBook.Get("dungeon/poster_store").Paint(canvas);
            canvas.Write("わすれもの倉庫", 136, 32, 34, White, 0.13f, 3);
        }),
        Picture.Sized("dungeon/poster_cellar", PosterWidth, PosterHeight, canvas => Framed(canvas, PosterWidth, PosterHeight, 15, 48, DrawCellar)),
        .. Room("gift", "リボンの竜", GiftScenery.Layers, Beasts.Dragon, 0.8f), .. Room("star", "落ちてきた星", FallenStarScenery.Layers, Beasts.Star, 0.8f),
        new("dungeon/star", new(-14, -14, 14, 14), canvas => canvas.Line(Star(0, 0, 11, 0.54f), Ink, 5)),
        new("dungeon/star_left", new(-12, -12, 0, 12), canvas => canvas.Fill(Star(0, 0, 11, 0.54f), White)),
        new("dungeon/star_right", new(0, -12, 12, 12), canvas => canvas.Fill(Star(0, 0, 11, 0.54f), White)),
        Flag("dungeon/flag_coral", 124, 98, Coral),
        Flag("dungeon/flag_violet", 124, 98, Violet),
        Flag("dungeon/goal", 74, 34, Teal),
        Flag("dungeon/title_coral", 208, 36, Coral),
        Flag("dungeon/title_violet", 208, 36, Violet),
        Flag("dungeon/title_teal", 208, 36, Teal),
        Picture.Sized("dungeon/confetti", 576, 420, DrawConfetti),
        Picture.Sized("dungeon/seat_free", 128, 150, DrawFreeSeat),
        new("dungeon/plane", new(-60, -48, 64, 60), canvas => new Cutout().Add(Polygon(-52, 6, 56, -40, 20, 52, -6, 20), Snow, c => c.Fill(Polygon(56, -40, -6, 20, -10, 52), Snow.Shade), 0).Draw(canvas)),
        Picture.Sized("dungeon/cupboard", 576, 1024, DrawCupboard) with { Scale = 1 },
        new("dungeon/cellar_title", new(-210, -40, 210, 46), canvas => new PaperPiece(Tape(400, 58).Turned(-2), Violet, c =>
        {
            // Slanting stripes 26 apart, each leaning 24 to the right on its way up. They start
            // left of the tape and end right of it, so that its ends are striped as well.
            for (var x = -220; x < 220; x += 26)
                c.Line(x, 40, x + 24, -40, Violet.Light.Fade(0.5f), 8);
        }, 0).Draw(canvas)),
        Picture.Element("dungeon/drawer", 500, DrawerHeight, default, DrawDrawer),
        Picture.Sized("dungeon/tower", 576, 360, DrawTower) with { Scale = 1 },
        Picture.Element("dungeon/medal", 44, 52, default, canvas => IconBook.Get("medal").Draw(canvas, 22, 26, 1, CutoutStyle.Icon), drop: 0),
    ];

    /// <summary>A window with round corners, darker at its foot, where the stars stand.</summary>
    static void Framed(SKCanvas canvas, float width, float height, float radius, float foot, Action<SKCanvas> draw) =>
        canvas.Within(Rounded(0, 0, width, height, radius), c =>
        {
            draw(c);
            // Comes after the scene so that it darkens whatever stands there, and shares the
            // scene's clip so that the lower corners stay round.
            c.Fill(0, height - foot, width, foot, Ink.Base.Fade(0.64f));
        });

    /// <summary>The great king on his stage, and those who stand against him.</summary>
    /// <param name="floor">Where all stand.</param>
    static void DrawShow(SKCanvas canvas, float scale, float width, float floor, bool isForSeveral)
    {
        // The floor may lie outside the window: the banner passes 116 + 26 = 142 for a height of
        // 116, which cuts off the feet, while the poster passes 322 of 356.
        canvas.Fill(0, 0, width, floor + 80, Rgb(0x4A4287));
        // Four beams that widen from 28 to 180, placed evenly about the middle at 0.14, 0.38, 0.62
        // and 0.86 of the width. Their turns mirror each other: 13.5, 4.5, -4.5 and -13.5.
        for (var i = 0; i < 4; i++)
            canvas.Fill(Polygon(-14, 0, 14, 0, 90, 700, -90, 700).At(width * (0.14f + i * 0.24f), -20, 1, (1.5f - i) * 9), Rgb(0xB9A8FF).Fade(0.16f));
        foreach (var (x, wide) in new[] { (0.2f, 96f), (0.8f, 120f) })
            new PaperPiece(
                Svg($"M{-wide / 2},0 V-130 Q0,-230 {wide / 2},-130 V0 Z").At(width * x, floor, scale), new(0xD7C6B4, 0xAE9788), ShadeWidth: 5).Draw(canvas, 2.4f);
        // Painted after the pieces behind, so it hides their feet and the outline there.
        canvas.Fill(0, floor, width, 100, Wood);
        canvas.Fill(0, floor, width, 5, Rgb(0xEBB97E));
        // Stands 60 below the floor line, times the scale, and is painted before the fighters, who
        // so come in front of him. Against several he takes the middle, 252 of 504; against one he
        // moves to 0.7 of the width and leaves the left side free.
        MonsterBook.Get(MaskKing.Number).Whole.Draw(canvas, width * (isForSeveral ? 0.5f : 0.7f), floor + 60 * scale, 0.82f * scale, Figures);
        Put(Cast.Hinata, "sword", isForSeveral ? 0.27f : 0.22f, false);
        if (isForSeveral)
        {
            // With the first fighter this makes two on the left and two on the right, the latter
            // mirrored so that both pairs turn the other way.
            Put(Cast.Riku, "glove", 0.11f, false);
            Put(Cast.Sota, "spear", 0.76f, true);
            Put(Cast.Tsumugi, "rod", 0.91f, true);
        }

        // Last of all, so the drapes hang over whoever stands at the sides.
        canvas.BothSides(width / 2, c => DrawDrape(c, 44 * scale, floor + 60));

        // Turns a share of the width into a place, so the same shares serve banner and poster.
        void Put(Look look, string weapon, float x, bool isMirrored) => DrawFighter(canvas, look, weapon, width * x, floor, 0.62f * scale, isMirrored);
    }

    static void DrawFighter(SKCanvas canvas, Look look, string weapon, float x, float floor, float scale, bool isMirrored) =>
        HumanDrawing.Build(look, Pose.Slash, Mood.Normal, weapon).Draw(canvas, x, floor, scale, Figures with { IsMirrored = isMirrored });

    /// <summary>The ticket and the poster of a room, with its name.</summary>
    static IEnumerable<Picture> Room(string picture, string name, IReadOnlyList<SceneryLayer> scenery, int boss, float size)
    {
        // Shrinks the poster's scene to the banner's width: 422 / 504, about 0.84.
        const float zoom = BannerWidth / PosterWidth;
        yield return Picture.Sized($"dungeon/banner_{picture}", BannerWidth, BannerHeight, canvas => Framed(canvas, BannerWidth, BannerHeight, 9, 46, c =>
        {
            // Moves the scene up so that its floor at 322 lands at 116 + 6 = 122, just below the
            // banner's edge.
            c.Place(0, BannerHeight + 6 - (PosterHeight - 34) * zoom, zoom, 0, inner => DrawRoom(inner, scenery, boss, size));
            // The place moves right by 13 a character, half of the 26 passed as size, so names of
            // different length begin at the same left edge: five characters give 79 and six give
            // 92. The poster does the same with 17 and 34.
            c.Write(name, 14 + name.Length * 13, 24, 26, White, 0.13f, 3);
        }));
        yield return Picture.Sized($"dungeon/poster_{picture}", PosterWidth, PosterHeight, canvas => Framed(canvas, PosterWidth, PosterHeight, 15, 48, c =>
        {
            DrawRoom(c, scenery, boss, size);
            c.Write(name, 17 + name.Length * 17, 32, 34, White, 0.13f, 3);
        }));
    }

    /// <summary>Who has woken up there, and who comes to see.</summary>
    static void DrawRoom(SKCanvas canvas, IReadOnlyList<SceneryLayer> scenery, int boss, float size)
    {
        // The hall brings its own ground and has to come first. The boss stands at 300, between
        // the fighters at 120 and 440.
        DrawHall(canvas, scenery, boss, 300, size);
        DrawFighter(canvas, Cast.Hinata, "sword", 120, HallFloor, 0.62f, false);
        DrawFighter(canvas, Cast.Sota, "spear", 440, HallFloor, 0.62f, true);
    }

    /// <summary>One poster for all floors. The tallest is in the middle, where neither the floor's name nor what can be found there covers him.</summary>
    static void DrawCellar(SKCanvas canvas)
    {
        // Both cuts slant by 22 each way about these places: the first runs from 190 at the top to
        // 146 at the foot.
        const float slant = 22, first = 168, second = 322;
        DrawHall(canvas, CellarScenery.Street, Eraser.Number, 76, 0.8f);
        // Each hall fills the whole poster and is clipped to the right of its cut, so the next one
        // covers what is too much of the one before. They have to be painted from left to right,
        // with the bosses near the middles of their strips.
        canvas.Within(Polygon(first + slant, 0, PosterWidth, 0, PosterWidth, PosterHeight, first - slant, PosterHeight),
            static c => DrawHall(c, ParcelHillScenery.Layers, Beasts.Golem, 246, 0.62f));
        canvas.Within(Polygon(second + slant, 0, PosterWidth, 0, PosterWidth, PosterHeight, second - slant, PosterHeight),
            static c => DrawHall(c, LostStoreScenery.Layers, Beasts.Witch, 418, 0.85f));
        // Comes last to lay a paper line over the edges where two halls meet.
        foreach (var x in (float[])[first, second])
            canvas.Line(x + slant, 0, x - slant, PosterHeight, Paper, 7);
    }

    static void DrawHall(SKCanvas canvas, IReadOnlyList<SceneryLayer> scenery, int boss, float x, float size)
    {
        const float zoom = 0.66f, ground = 715;
        canvas.Fill(0, 0, PosterWidth, PosterHeight, Rgb(0x5C4A84));
        canvas.Save();
        // Puts the scenery's height of 715 on the floor of the poster: 322 - 715 * 0.66 + 715 *
        // 0.66 = 322. The 150 cuts away about the first 227 of the scenery at the left.
        canvas.Translate(-150, HallFloor - ground * zoom);
        canvas.Scale(zoom);
        foreach (var layer in scenery)
            layer.Draw(canvas);
        // Back to the poster's own measures, in which floor and boss are given.
        canvas.Restore();
        // Hides whatever part of the scenery reaches below the floor line.
        canvas.Fill(0, HallFloor, PosterWidth, 60, Rgb(0xA98A94));
        canvas.Fill(0, HallFloor, PosterWidth, 5, Rgb(0xA58FC2));
        MonsterBook.Get(boss).Whole.Draw(canvas, x, HallFloor, size, Figures);
    }

    static void DrawDrape(SKCanvas canvas, float width, float bottom)
    {
        // Falls from the full width at the top to 0.4 of it at 0.62 of the height, then widens to
        // 0.6 at the foot. In the office, with 104 and 352, the waist is 41.6 wide at about 218.
        var cloth = Svg($"M-10,-10 H{width} Q{width * 0.9f},{bottom * 0.5f} {width * 0.4f},{bottom * 0.62f} L{width * 0.6f},{bottom} H-10 Z");
        new PaperPiece(cloth, Cloth, c =>
        {
            // Folds run from x at the top to half of x at the waist, so they draw together with
            // the cloth.
            for (var x = 6f; x < width; x += 14)
                c.Line(x, -10, x * 0.5f, bottom * 0.62f, Cloth.Shade, 5);
        }, 0).Draw(canvas, 2.6f);
        // The band is painted last and lies across the waist, where it hides the ends of the
        // folds.
        new PaperPiece(Rounded(-8, bottom * 0.6f, width * 0.5f + 10, 12, 6), Yuzu, ShadeWidth: 3).Draw(canvas, 2.4f);
    }

    /// <summary>The host's place is between the curtains, behind the counter.</summary>
    static void DrawOffice(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, OfficeHeight, Rgb(0x3F3672));
        // Five panels that widen from 24 to 120. They stand 114 apart, so neighbours overlap by 6
        // at the foot, and the last one ends at 456 + 120 = 576.
        for (var i = 0; i < 5; i++)
            canvas.Fill(Polygon(48 + i * 114, 60, 72 + i * 114, 60, 120 + i * 114, OfficeHeight, i * 114, OfficeHeight), Board.Light.Fade(0.4f));
        // The 30 more than the office's height puts the foot of the drapes outside the picture.
        canvas.BothSides(288, static c => DrawDrape(c, 104, OfficeHeight + 30));
        // Two passes: the yellow hems of all eight cloths come first, so that no hem lies over the
        // outline of the cloth next to it.
        for (var pass = 0; pass < 2; pass++)
            for (var i = 0; i < 8; i++)
            {
                // The eight cloths of 72 fill the 576. The arc bulges 24 below 92, so a cloth ends
                // at 116 and its hem, 7 lower, at 123.
                var cloth = Svg($"M{i * 72},-10 H{i * 72 + 72} V92 A36,24 0 0 1 {i * 72},92 Z");
                if (pass == 0)
                    canvas.Fill(cloth.At(0, 7), Yuzu.Shade);
                else
                    new PaperPiece(cloth, Cloth, c =>
                    {
                        // This lambda reads the loop's own i, so the piece has to be drawn within
                        // the same turn. Kept for later, it would see the last value.
                        c.Fill(i * 72, -10, 12, 130, Cloth.Shade);
                        c.Fill(i * 72 + 34, -10, 9, 130, Rgb(0xE35B62));
                    }, 0).Draw(canvas, 2.6f);
            }
    }

    static void DrawCounter(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, 46, Rgb(0xEBB97E));
        canvas.Fill(0, 0, 576, 3, Ink);
        canvas.Fill(0, 3, 576, 11, Rgb(0xF3D6A8));
        canvas.Fill(0, 14, 576, 2.6f, Ink);
        for (var x = 24; x < 576; x += 48)
            canvas.Fill(x, 18, 3, 28, Wood);
    }

    /// <summary>
    /// The one shape for the whole ticket and for its stub, with two half-round notches at 528 - 92
    /// = 436 where they part. The stub moves it left by 436 and clips to it, so its corners and
    /// notches match those of the ticket.
    /// </summary>
    static SKPath Ticket() => Rounded(0, 0, TicketWidth, TicketHeight, 14)
        .Without(Disc(TicketWidth - StubWidth, 0, 10).With(Disc(TicketWidth - StubWidth, TicketHeight, 10)));

    static void DrawTicket(SKCanvas canvas)
    {
        var ticket = Ticket();
        canvas.Fill(ticket.At(0, 8), Ink.Base.Fade(0.2f));
        // Half of the line falls inside the ticket and is covered by the paper painted next, which
        // leaves 3 outside.
        canvas.Line(ticket, Ink, 6);
        canvas.Fill(ticket, Paper);
        canvas.Within(ticket, c => c.Fill(TicketWidth - StubWidth, 0, StubWidth, TicketHeight, StubTone));
        // The tear line runs at 436 between the notches, which reach 10 in from the top and the
        // foot, and so stays clear of both.
        canvas.Dashes(Svg($"M{TicketWidth - StubWidth},15 V{TicketHeight - 12}"), Ink, 2.6f, 7, 6);
    }

    /// <summary>
    /// The polygon gives the point at the right, 12 long. The rounded clip is 20 wider than the
    /// picture, so it rounds the left corners alone. The radius is at most 15 and shrinks with the
    /// height: 98 gives 15, 34 gives 8.5.
    /// </summary>
    static Picture Flag(string name, float width, float height, Tone tone) => Picture.Sized(name, width, height, canvas => canvas.Within(
        Rounded(0, 0, width + 20, height, System.Math.Min(15, height / 4)),
        c => c.Fill(Polygon(0, 0, width - 12, 0, width, height / 2, width - 12, height, 0, height), tone)));

    /// <summary>Beams of light, and snips of paper in the air.</summary>
    static void DrawConfetti(SKCanvas canvas)
    {
        SKColor[] snips = [Coral, Yuzu, Sky, Leaf, Violet.Light, White];
        canvas.Fill(Star(288, 170, 420, 0.02f, 14), Yuzu.Light.Fade(0.22f));
        // A fixed seed, so the snips lie alike at each painting. Place, size and turn are drawn
        // from it in this order, and one more or one fewer call would move all that follow.
        var dice = new Random(4);
        for (var i = 0; i < 64; i++)
            canvas.Fill(
                Rounded(-8, -5, 16, 10, 1).At(dice.Next(576), dice.Next(400), 0.7f + dice.NextSingle() * 0.7f, dice.Next(180)), snips[i % snips.Length]);
    }

    /// <summary>A place that hasn't been cut out yet.</summary>
    static void DrawFreeSeat(SKCanvas canvas)
    {
        var line = Rgb(0xD9CCFF);
        canvas.Fill(Rounded(0, 0, 128, 150, 16), Board.Light);
        // Inset by 2, so that the dashes of 3.4 stay inside the picture: 2 - 1.7 leaves 0.3.
        canvas.Dashes(Rounded(2, 2, 124, 146, 15), line, 3.4f, 11, 8);
        canvas.Dashes(Oval(64, 48, 25, 26).With(Svg("M24,110 Q26,76 64,76 Q102,76 104,110 Z")), line, 3, 8, 6);
    }

    static void DrawCupboard(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, 1024, Rgb(0x4A3A6E));
        for (var x = 0; x < 576; x += 64)
            canvas.Fill(x, 0, 3, 1024, Rgb(0x3B2E5C));
        // Goes down to 196 + 900 = 1096, past the picture's 1024, so its lower corners and outline
        // aren't seen. The dark inside, down to 1060, runs out of the picture as well.
        new PaperPiece(Rounded(14, 196, 548, 900, 16), new(0x8A5A42, 0x5C3A36), c =>
        {
            c.Fill(14, 196, 548, 22, Rgb(0xB07A58));
            c.Fill(14, 218, 548, 8, Rgb(0x5C3A36));
        }, 0).Draw(canvas);
        canvas.Fill(Rounded(26, 230, 524, 830, 8), Rgb(0x4A2F38));
        // The monster stands at 197, on the cupboard's upper edge of 196, and the icons lie above
        // that edge too. Whoever moves the cupboard has to move these three with it.
        MonsterBook.Get(2007).Whole.Draw(canvas, 74, 197, 0.5f, Figures);
        IconBook.Get("paper_helmet").Draw(canvas, 474, 168, 1.3f, CutoutStyle.Icon);
        IconBook.Get("onigiri").Draw(canvas, 532, 174, 0.9f, CutoutStyle.Icon);
    }

    /// <summary>White where the code can make it grey.</summary>
    static void DrawDrawer(SKCanvas canvas)
    {
        canvas.Fill(Rounded(-3, 5, 506, DrawerHeight + 3, 13), Ink.Base.Fade(0.3f));
        canvas.Outlined(Rounded(0, 0, 500, DrawerHeight, 11), Drawer.Shade);
        // Ends 7 above the body, so the drawer's shade shows as a thick lower edge.
        canvas.Fill(Rounded(0, 0, 500, DrawerHeight - 7, 11), Drawer.Base);
        canvas.Line(Rounded(9, 9, 482, DrawerHeight - 25, 7), Drawer.Light, 3);
        canvas.Outlined(Rounded(22, 22, 286, 62, 8), Yuzu);
        // Leaves 6 of the yellow holder around the label: 22 + 6 = 28, and 286 - 12 = 274 wide.
        canvas.Fill(Rounded(28, 28, 274, 50, 5), Paper);
        new PaperPiece(Rounded(326, 42, 48, 20, 9), Yuzu, ShadeWidth: 5).Draw(canvas, 2.7f);
    }

    /// <summary>Two floors of a tower of books. They fit onto each other.</summary>
    static void DrawTower(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 576, 360, Rgb(0x7FB6E6));
        // Four books of 90 fill the 360 exactly, so when the picture is repeated upwards the
        // yellow one at the foot meets the coral one at the top without a gap.
        foreach (var (y, tone) in new[] { (0f, Coral), (90f, Teal), (180f, Violet), (270f, Yuzu) })
        {
            canvas.Fill(60, y, 456, 90, tone.Mix(White, 0.25f).Base);
            canvas.Fill(60, y + 78, 456, 12, tone.Shade);
            canvas.Fill(96, y, 14, 90, White.Fade(0.4f));
            canvas.Fill(466, y, 14, 90, White.Fade(0.4f));
        }

        // The sides run the whole height and no line closes the top or the foot, which would show
        // as a seam between two copies.
        canvas.Line(60, 0, 60, 360, Ink, 5);
        canvas.Line(516, 0, 516, 360, Ink, 5);
    }
}
