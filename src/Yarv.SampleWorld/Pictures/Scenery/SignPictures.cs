/*
 * Draws the stands of the school's places, together with the loose parts that go with them, such
 * as door wing, clock hands, glow and medals. Sign gives a stand its bounds around a foot at the
 * origin, while the clock, its hands, the glow and the medals are laid out around their own middle
 * or pivot. Most methods collect the layers of a Cutout from back to front and draw it once with
 * DrawThing. DrawStall and DrawMedal serve several places, which differ in the goods, colours or
 * icon passed in.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The stands of the school's places, boards and signposts, their foot at the origin.</summary>
static class SignPictures
{
    /// <summary>Places whose medals hang over their stands.</summary>
    static readonly string[] Medals = ["shop", "craft", "party", "gacha", "quest", "coop", "dungeon", "boss", "flag", "school"];

    /// <summary>
    /// Each call makes the pictures anew. An entry of Medals serves twice, as the end of the
    /// picture's name and as the key of its icon, so a new place needs an icon of the same name in
    /// IconBook.
    /// </summary>
    public static IEnumerable<Picture> All() =>
    [
        Sign("shop", 216, 190, canvas => DrawStall(canvas, Coral, DrawGoods)),
        Sign("craft", 216, 190, canvas => DrawStall(canvas, Teal, DrawTools)),
        Sign("lockers", 190, 190, DrawLockers),
        Sign("gacha", 150, 200, DrawCapsuleMachine),
        Sign("notice", 130, 140, DrawNotice),
        Sign("text", 236, 150, DrawTextBoard),
        Sign("party", 250, 190, DrawPartyBoard),
        Sign("events", 120, 170, DrawEvents),
        Sign("rush", 170, 210, DrawRush),
        Sign("school_door", 250, 300, DrawSchoolDoor),
        new("sign/door_wing", new(0, -150, 50, 4), DrawDoorWing),
        new("sign/clock", new(-44, -44, 44, 44), DrawClock),
        new("sign/hand_hour", new(-6, -22, 6, 6), canvas => DrawHand(canvas, 17, 5)),
        new("sign/hand_minute", new(-6, -32, 6, 6), canvas => DrawHand(canvas, 27, 3.6f)),
        new("sign/hand_second", new(-4, -34, 4, 10), canvas => canvas.Line(0, 6, 0, -29, Coral, 2)),
        new("sign/barrier", new(-40, -200, 40, 6), DrawBarrier),
        new("sign/marker", new(-30, -70, 30, 6), DrawMarker),
        new("sign/ring", new(-40, -14, 40, 14), canvas => canvas.Line(Oval(0, 0, 34, 9), White, 6)),
        new("sign/glow", new(-170, -170, 170, 170), DrawGlow) { Scale = 1 },
        new("sign/badge", new(-24, -24, 24, 24), canvas => IconBook.Get("mark_quest").Draw(canvas, 0, 0, 0.62f, CutoutStyle.Icon)),
        .. Medals.Select(place => new Picture($"sign/medal_{place}", new(-44, -44, 44, 48), canvas => DrawMedal(canvas, place))),
    ];

    /// <summary>
    /// Centres the bounds on the foot, with 6 units below the ground line: a width of 216 and a
    /// height of 190 give (-108, -190, 108, 6).
    /// </summary>
    static Picture Sign(string name, float width, float height, Action<SKCanvas> paint) =>
        new($"sign/{name}", new(-width / 2, -height, width / 2, 6), paint);

    /// <summary>A poster with the king's face, between two poles.</summary>
    static void DrawRush(SKCanvas canvas)
    {
        canvas.DrawThing(new Cutout()
            .Add(Rounded(-70, -190, 10, 192, 3), Wood)
            .Add(Rounded(60, -190, 10, 192, 3), Wood)
            .Add(Rounded(-62, -180, 124, 138, 4), Coral, static c =>
            {
                c.Dot(0, -108, 56, Yuzu.Light);
                // Uses the monster's own drawing, reduced to about a third and with thinner lines,
                // so a change to the king shows on the poster too.
                MonsterBook.Get(MaskKing.Number).Whole.Draw(c, 0, -26, 0.32f, new() { Line = 2, InnerLine = 1.2f });
            }, 5)
            .Add(Rounded(-74, -196, 148, 12, 5), Yuzu, shade: 4));
    }

    /// <summary>A stand with an awning, and what is done there.</summary>
    static void DrawStall(SKCanvas canvas, Tone tone, Action<Cutout> fill)
    {
        var stall = new Cutout()
            .Add(Rounded(-82, -140, 10, 142, 3), Wood)
            .Add(Rounded(72, -140, 10, 142, 3), Wood)
            .Add(Rounded(-72, -128, 144, 92, 2), Cream, c => c.Fill(-72, -128, 144, 22, Cream.Shade), 0);
        // The goods go in at this point, in front of the back wall and behind the counter and the
        // awning, which are added afterwards. The callback has only to add layers; the stall is
        // drawn once, at the end.
        fill(stall);
        stall
            .Add(Rounded(-92, -52, 184, 14, 4), Wood, shade: 4)
            .Add(Rounded(-84, -40, 168, 42, 3), Card, c => c.Line("M-84,-26 H84 M-84,-11 H84", Card.Shade, 2.4f), 5)
            .Add(Awning(), Paper, c =>
            {
                // Every other one of six stripes is coloured and the paper shows between them.
                // They are 24 wide at the top and 34 at the hem, so the second coloured one goes
                // from -24..0 down to -34..0. They overrun the awning above and below and are cut
                // to its shape.
                for (int i = 0; i < 6; i += 2)
                    c.Fill(Polygon(-72 + i * 24, -180, -48 + i * 24, -180, -68 + i * 34, -110, -102 + i * 34, -110), tone);
            }, 6);
        canvas.DrawThing(stall);
    }

    static SKPath Awning() => Build(b =>
    {
        b.MoveTo(-72, -178);
        b.LineTo(72, -178);
        b.LineTo(102, -128);
        // Six half ellipses from right to left form the hem, each 34 wide and hanging 12 below y =
        // -128. The first goes from 102 to 68, where the next begins, and the sixth ends at -102.
        // Passing false keeps them in one contour, which Close then takes back up to the start.
        for (int i = 0; i < 6; i++)
            b.ArcTo(new SKRect(68 - i * 34, -140, 102 - i * 34, -116), 0, 180, false);
        b.Close();
    });

    static void DrawGoods(Cutout stall)
    {
        foreach (var (icon, x) in new[] { ("onigiri", -44f), ("capsule_box", 2f), ("bag", 46f) })
            stall.Add(IconBook.Get(icon), x, -76, 0.72f);
    }

    static void DrawTools(Cutout stall)
    {
        stall.Add(IconBook.Get("craft"), -34, -82, 1);
        stall.Add(IconBook.Get("sword"), 34, -82, 0.95f);
    }

    static void DrawLockers(SKCanvas canvas)
    {
        var lockers = new Cutout().Add(Rounded(-84, -6, 168, 8, 2), Board);
        // The lockers are 52 wide and 54 apart, which leaves a gap of 2 between them.
        foreach (var (left, tone) in new[] { (-80f, Sky), (-26f, Yuzu), (28f, Violet) })
        {
            // The details use left and tone of this round of the loop. Each round has its own
            // pair, so they stay right even if the paint runs only later, in DrawThing.
            lockers.Add(Rounded(left, -150, 52, 146, 4), tone, c =>
            {
                c.Line($"M{left + 14},-132 h24 M{left + 14},-122 h24 M{left + 14},-112 h24", tone.Shade, 4);
                c.Fill(Rounded(left + 38, -84, 6, 18, 3), Ink);
                c.Fill(Rounded(left + 10, -96, 22, 14, 2), Paper);
            }, 6);
        }

        // The bag is added last and sits on top of the left locker, whose upper edge is at -150.
        lockers.Add(IconBook.Get("bag"), -50, -168, 0.62f);
        canvas.DrawThing(lockers);
    }

    static void DrawCapsuleMachine(SKCanvas canvas)
    {
        var globe = Disc(0, -128, 56);
        canvas.DrawThing(new Cutout()
            .Add(Rounded(-48, -10, 96, 12, 4), Board)
            .Add(Rounded(-44, -84, 88, 78, 6), Coral, c =>
            {
                c.Fill(Rounded(-18, -40, 36, 28, 5), Board);
                c.Dot(0, -60, 13, Paper);
                c.Line(-9, -60, 9, -60, Steel.Shade, 6);
            }, 7)
            .Add(globe, Glass, c =>
            {
                Tone[] tones = [Coral, Yuzu, Teal, Violet, Sky, Leaf];
                // Fourteen capsules in rows of five, the last with four. Rows are 19 apart and
                // every second one is shifted by half a step of 22, so they look packed. Number 7
                // lies in the second row at x = -44 + 44 + 11 = 11 and y = -103. The outer ones
                // reach over the edge of the globe and are cut by it.
                for (int i = 0; i < 14; i++)
                {
                    float x = -44 + i % 5 * 22 + (i / 5 % 2 * 11), y = -84 - i / 5 * 19;
                    // Ink of radius 12.4 under white of 10.6 leaves an outline of 1.8.
                    c.Dot(x, y, 12.4f, Ink);
                    c.Dot(x, y, 10.6f, White);
                    // Colours only the lower half: the rectangle starts at the middle of the
                    // capsule and is clipped to its disc.
                    c.Within(Disc(x, y, 10.6f), q => q.Fill(x - 12, y, 24, 12, tones[i % 6]));
                }
                c.Line("M-32,-156 Q-20,-172 0,-174", White, 7);
            }, 0)
            .Add(Rounded(-30, -190, 60, 14, 6), Coral, shade: 4));
    }

    /// <summary>
    /// The sheet is turned by two degrees, but its lines of writing are placed straight, in the
    /// coordinates of the board.
    /// </summary>
    static void DrawNotice(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-44, -92, 8, 94, 3), Wood)
        .Add(Rounded(36, -92, 8, 94, 3), Wood)
        .Add(Rounded(-54, -122, 108, 78, 5), Wood, c => c.Fill(Rounded(-46, -114, 92, 62, 2), Rgb(0x8FCB8C)), 5)
        .Add(Rounded(-36, -110, 44, 54, 2).At(0, 0, 1, -2), Paper, c => c.Line("M-30,-96 h30 M-30,-86 h30 M-30,-76 h20", Ink.Shade, 3), 3, 0.8f)
        .Add(Rounded(16, -106, 24, 30, 2), Yuzu.Light, shade: 3, line: 0.8f));

    static void DrawTextBoard(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-74, -70, 10, 72, 3), Wood)
        .Add(Rounded(64, -70, 10, 72, 3), Wood)
        .Add(Rounded(-106, -138, 212, 86, 8), Wood, c =>
        {
            c.Fill(Rounded(-97, -129, 194, 68, 5), Paper);
            c.Dot(-90, -122, 3, Wood.Shade);
            c.Dot(90, -122, 3, Wood.Shade);
        }, 5));

    /// <summary>Name and number have to be read out to friends.</summary>
    static void DrawPartyBoard(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-80, -60, 10, 62, 3), Wood)
        .Add(Rounded(70, -60, 10, 62, 3), Wood)
        .Add(Rounded(-112, -172, 224, 122, 10), Wood, c =>
        {
            c.Fill(Rounded(-102, -162, 204, 100, 6), Paper);
            c.Fill(Rounded(-86, -118, 172, 48, 10), Ink);
        }, 5));

    static void DrawEvents(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-5, -150, 10, 152, 3), Steel)
        .Add("M-42,-146 H34 L52,-130 L34,-114 H-42 Z", Yuzu, c => c.Fill(Star(-18, -130, 10), Coral), 5)
        .Add("M42,-106 H-34 L-52,-90 L-34,-74 H42 Z", Sky, c => c.Fill(Star(16, -90, 10), Paper), 5));

    /// <summary>The doorway with its roof. Wings and clock are things of their own.</summary>
    static void DrawSchoolDoor(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add(Rounded(-96, -232, 192, 234, 3), Plaster, c =>
        {
            c.Fill(-96, -170, 192, 10, Plaster.Shade);
            // The opening reaches 50 to each side of the middle, and the wing, drawn as a picture
            // of its own, is made to that measure. The floor narrows from 100 at the threshold to
            // 52 at the back for depth.
            c.Fill(-50, -150, 100, 152, Board);
            c.Fill(Polygon(-50, 2, 50, 2, 26, -60, -26, -60), Board.Light);
        }, 7)
        .Add(Polygon(-112, -228, 0, -290, 112, -228), new(0xEE7C68, 0xC9584F), shade: 8)
        .Add(Rounded(-64, -160, 128, 12, 3), Wood)
        .Add(Rounded(-80, -4, 160, 8, 2), Steel));

    /// <summary>The right one; its hinge is at the right.</summary>
    static void DrawDoorWing(SKCanvas canvas) => canvas.DrawThing(new Cutout().Add(Rounded(2, -146, 46, 146, 2), Sky, c =>
    {
        c.Fill(Rounded(10, -136, 30, 54, 3), Glass);
        c.Line("M14,-92 L32,-126", White, 5);
        c.Fill(Rounded(8, -66, 5, 20, 2), Ink);
    }, 5));

    static void DrawClock(SKCanvas canvas)
    {
        canvas.DrawThing(new Cutout().Add(Disc(0, 0, 40), Paper, c => c.Ring(0, 0, 37, Wood, 5), 0));
        for (int i = 0; i < 12; i++)
        {
            // Marks end at radius 27. Those at 0, 3, 6 and 9 begin at 21 and are 6 long, the
            // others begin at 25 and are 2 long.
            SKPoint from = OnCircle(default, 27, i * MathF.PI / 6), to = OnCircle(default, i % 3 == 0 ? 21 : 25, i * MathF.PI / 6);
            canvas.Line(from.X, from.Y, to.X, to.Y, Ink, 3);
        }
    }

    /// <summary>
    /// The hand points straight up and its pivot is the origin, so turning the picture about its
    /// anchor sets the time. It reaches 3 past the pivot, under the dot that covers the joint.
    /// </summary>
    static void DrawHand(SKCanvas canvas, float length, float width)
    {
        canvas.Line(0, 3, 0, -length, Ink, width);
        canvas.Dot(0, 0, 4, Ink);
    }

    /// <summary>Tape across the way, with a foot at each end.</summary>
    static void DrawBarrier(SKCanvas canvas)
    {
        var barrier = new Cutout().Add(Rounded(-5, -190, 10, 192, 4), Steel).Add(Rounded(-22, -8, 44, 10, 5), Board);
        foreach (var y in new[] { -180f, -130f, -80f })
            barrier.Add(Rounded(-32, y, 64, 22, 3).At(0, 0, 1, 2), Yuzu, c =>
            {
                // Slanted stripes 12 wide at steps of 24 leave as much yellow as ink. They run 8
                // past the tape above and below and well past its ends, because the tape is tilted
                // by two degrees and the stripes are not; the clip removes the surplus.
                for (int i = -3; i < 4; i++)
                    c.Fill(Polygon(i * 24 - 8, y + 30, i * 24 + 4, y + 30, i * 24 + 16, y - 8, i * 24 + 4, y - 8), Ink);
            }, 3);
        canvas.DrawThing(barrier);
    }

    /// <summary>
    /// The tip of the pin is the origin, so the marker points exactly at the spot where it is
    /// placed. The large arc leads over the top, and its head reaches to about -63.
    /// </summary>
    static void DrawMarker(SKCanvas canvas) => canvas.DrawThing(new Cutout()
        .Add("M0,0 L-12,-18 A24,24 0 1 1 12,-18 Z", Yuzu, c =>
        {
            c.Line(0, -52, 0, -38, Ink, 7);
            c.Dot(0, -26, 4, Ink);
        }, 5));

    /// <summary>Rays and two rings of light; their colour is the sign's.</summary>
    static void DrawGlow(SKCanvas canvas)
    {
        // The three shapes are translucent and lie over each other, so the light grows towards the
        // middle: 0.3 in the rays, 0.51 within radius 118 and about 0.68 within 84.
        canvas.Fill(Star(0, 0, 166, 0.78f, 16), White.Fade(0.3f));
        canvas.Dot(0, 0, 118, White.Fade(0.3f));
        canvas.Dot(0, 0, 84, White.Fade(0.35f));
    }

    static void DrawMedal(SKCanvas canvas, string place)
    {
        canvas.DrawThing(new Cutout().Add(Disc(0, 0, 38), Paper, c => c.Ring(0, 0, 35, Yuzu, 5), 4));
        // Drawn after the disc, so that the icon lies on it and may reach over the yellow ring.
        IconBook.Get(place).Draw(canvas, 0, 0, 0.82f, CutoutStyle.Icon);
    }
}
