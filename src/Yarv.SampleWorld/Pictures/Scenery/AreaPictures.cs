/*
 * Builds pots, barriers and festival things as paper cutouts, and lists them as pictures under
 * "area/". Most builders return a Cutout whose pieces are added from back to front, and the
 * picture's callback builds it anew and draws it in the shared Touchable style. Make sets the
 * bounds of things that stand on the ground, while things of other shapes state theirs in All().
 * Hanging things have their top at the origin or lie wholly above it, so their bounds differ from
 * the standing ones.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Pots, and what shuts a stretch of a field. Each has its foot at the origin.</summary>
static class AreaPictures
{
    static readonly Tone Clay = new(0xE8A06A, 0xB5693F, 0xF6C596);
    static readonly Tone Cracked = new(0xA99CC4, 0x74668F, 0xC8BEDC);
    static readonly Tone Box = new(0xDDAF74, 0xA8743F);
    static readonly CutoutStyle Touchable = new() { InnerLine = 1.6f };

    /// <summary>
    /// A property, so each use parses a new path. The heart lies around the origin, and the caller
    /// moves it to its place on the pot.
    /// </summary>
    static SKPath Heart => Svg("M0,16 L-17,-1 Q-21,-14 -10,-16 Q-3,-16 0,-9 Q3,-16 10,-16 Q21,-14 17,-1 Z");

    public static IEnumerable<Picture> All() =>
    [
        Make("pot_heal", 84, 96, () => Pot(Clay, c => c.Fill(Heart.At(0, -34), Coral))),
        Make("pot_sp", 84, 96, () => Pot(Clay, c => c.Fill(Star(0, -34, 17), Yuzu.Light))),
        Make("pot_trap", 84, 96, () => Pot(Cracked, c =>
        {
            // The small letters are relative moves: the first cross runs from (-16,-44) to
            // (-6,-34), jumps up 10 and runs back down to (-16,-34).
            c.Line("M-16,-44 l10,10 m0,-10 l-10,10 M6,-44 l10,10 m0,-10 l-10,10", Ink, 3.6f);
            // The t mirrors the bend before it, so the mouth rises in its left half and dips in
            // its right half, from x = -14 to 14.
            c.Line("M-14,-20 q7,-6 14,0 t14,0", Ink, 3.2f);
            c.Line("M22,-62 l-8,10 l6,6 l-7,9", Ink.Base.Fade(0.6f), 2.4f);
        })),
        Make("lost_box", 190, 130, LostBox),
        Make("blind", 90, 290, Blind),
        Make("clown_box", 110, 90, ClownBox),
        new("area/clown", new(-46, -150, 46, 4), canvas => Clown().Draw(canvas, style: Touchable)),
        new("area/postman", new(-150, -320, 150, 6), canvas =>
        {
            MonsterBook.Get(Beasts.Golem).Whole.Draw(canvas, 0, 0, 0.95f, Touchable);
            // The heaps are drawn after the golem and so lie in front of it, the smallest one in
            // the middle last. The book is asked for "deco/heap" when the picture is painted, not
            // while All() makes the list.
            foreach (var (x, scale) in new[] { (-64f, 0.5f), (62f, 0.46f), (0f, 0.4f) })
                canvas.Place(x, 0, scale, 0, PictureBook.Get("deco/heap").Paint);
        }),
        new("area/paper_boat", new(-60, -98, 60, 6), canvas => new Cutout()         // high enough to float in the pond
            .Add(Polygon(-26, -48, 0, -92, 26, -48), Snow, c => c.Fill(Polygon(0, -92, 26, -48, 0, -48), Snow.Shade.Fade(0.5f)), 3)
            .Add(Polygon(-54, -58, -30, -28, 30, -28, 54, -58, 20, -48, -20, -48), Snow, c => c.Line(-60, -36, 60, -36, Coral, 4), 5)
            .Draw(canvas, style: Touchable)),
        new("area/garland", new(-160, -260, 160, -150), DrawGarland),
        new("area/tower", new(-210, -392, 210, 6), canvas => Tower().Draw(canvas, style: Touchable)),
        new("area/tower_rail", new(-190, -216, 190, -140), canvas => Rail().Draw(canvas, style: Touchable)),
        new("area/ball_left", new(-48, -4, 4, 94), canvas => Half(false).Draw(canvas, 0, 44, style: Touchable)),
        new("area/ball_right", new(-4, -4, 48, 94), canvas => Half(true).Draw(canvas, 0, 44, style: Touchable)),
        new("area/ball_strip", new(-32, 0, 32, 200), canvas => new Cutout()
            .Add(Rounded(-28, 0, 56, 192, 3), Snow, c => c.Line("M-20,-4 V200 M20,-4 V200", Coral, 5), 3).Draw(canvas, style: Touchable)),
        Make("bridge_shut", 200, 60, () => Planks(2)),
        Make("bridge_open", 200, 60, () => Planks(6)),
    ];

    /// <summary>
    /// Centres the width on the origin and leaves 6 units below the foot for what reaches under it.
    /// A pot of 84 by 96 gets the bounds -42, -96, 42, 6. The cutout is built inside the callback,
    /// so listing the pictures builds none.
    /// </summary>
    static Picture Make(string name, float width, float height, Func<Cutout> build) =>
        new($"area/{name}", new(-width / 2, -height, width / 2, 6), canvas => build().Draw(canvas, style: Touchable));

    /// <summary>Made of clay in the crafts lesson.</summary>
    static Cutout Pot(Tone clay, Action<SKCanvas> mark) => new Cutout()
        .Add("M-18,-66 Q-38,-52 -36,-28 Q-34,-4 -18,0 H18 Q34,-4 36,-28 Q38,-52 18,-66 Z", clay, mark, 6)
        .Add(Rounded(-24, -80, 48, 16, 7), clay, c => c.Dot(0, -78, 17, 4, clay.Shade), 4);

    /// <summary>Something in it has noticed you.</summary>
    static Cutout LostBox() => new Cutout()
        .Add(Polygon(-64, -74, -88, -100, -30, -92, -8, -74), Box, shade: 4)
        .Add(Polygon(64, -74, 86, -104, 32, -94, 8, -74), Box, shade: 4)
        .Add(Rounded(-68, -78, 136, 80, 3), Box, c =>
        {
            // The dark opening is wider than the box by 2 units at each side and starts 2 above
            // it, so no rim of the box's own tone is left there.
            c.Fill(-70, -80, 140, 20, Rgb(0x4A3550));
            foreach (var x in new[] { -36f, -16f, 18f, 38f })
            {
                // The pupils sit 1.5 units right of the middle of the white, which makes the eyes
                // look to that side. The four positions form two pairs, each 20 apart.
                c.Dot(x, -69, 7, 6, White);
                c.Dot(x + 1.5f, -69, 3, Ink);
            }

            c.Fill(Rounded(-46, -50, 92, 34, 3), Paper);
            c.Write("わすれもの", 0, -33, 17, Ink, 0.13f);
        }, 7);

    /// <summary>A roll of paper that has shot up out of the floor. The arrow shows the way that is free.</summary>
    static Cutout Blind() => new Cutout()
        .Add("M-17,2 L-22,-50 L-15,-98 L-22,-148 L-15,-198 L-20,-262 H20 L14,-198 L21,-148 L14,-98 L21,-50 L16,2 Z", Coral, c =>
        {
            // Draws five arrowheads at y = -225, -175 and so on to -25. Their tip is at x = -8, so
            // they point left.
            for (var y = -250; y < 0; y += 50)
                c.Line(Svg("M8,-12 L-8,0 L8,12").At(0, y + 25), White, 6);
        }, 7)
        .Add(Rounded(-34, -282, 68, 24, 11), Snow, c => c.Ring(0, -270, 6, Snow.Shade, 3), 4)
        .Add(Rounded(-36, -8, 72, 10, 4), Ink, shade: 2);

    static Cutout ClownBox() => new Cutout().Add(Rounded(-44, -70, 88, 72, 4), Violet, c =>
    {
        c.Fill(Star(0, -34, 22), Yuzu);
        c.Line(-48, -58, 48, -58, Violet.Light, 3);
    }, 7);

    static Cutout Clown()
    {
        var spring = new Cutout();
        // Makes four coils at y = -6, -20, -34 and -48. Each is 16 high at a step of 14, so
        // neighbours overlap by 2. The top one ends at -56, just under the head, whose lower edge
        // is at -58.
        for (var y = 0; y < 56; y += 14)
            spring.Add(Oval(0, -y - 6, 18, 8), Steel, shade: 2, line: 0.7f);
        return spring
            .Add(Disc(0, -88, 30), new(0xFFE2C8, 0xEFB48E), c =>
            {
                c.Dot(-11, -92, 4, 6, Ink);
                c.Dot(11, -92, 4, 6, Ink);
                c.Dot(0, -82, 7, Coral);
                c.Line("M-14,-74 Q0,-62 14,-74", Ink, 3.4f);
            }, 5)
            .Add("M-22,-106 L0,-148 L22,-106 Q0,-118 -22,-106 Z", Sky, c => c.Fill(Star(0, -122, 8), Yuzu), 4);
    }

    /// <summary>Of a ball that opens over a festival. It hangs on its top.</summary>
    static Cutout Half(bool isRight)
    {
        var side = isRight ? 1 : -1;
        // The sweep flag picks the side: 1 runs clockwise from top to bottom and bulges right, 0
        // bulges left. The half is centred on the origin here, and All() draws it 44 lower to
        // bring its top, where it hangs, to the origin.
        return new Cutout().Add(Svg($"M0,-44 A44,44 0 0 {(isRight ? 1 : 0)} 0,44 Z"), Yuzu, c =>
        {
            c.Fill(Star(side * 18, -4, 13), Coral);
            c.Line($"M{side * 4},-50 V50", Yuzu.Light, 4);
        }, 5);
    }

    static void DrawGarland(SKCanvas canvas)
    {
        canvas.Line("M-156,-252 Q0,-190 156,-252", Ink, 3);
        Tone[] papers = [Coral, Yuzu, Leaf, Sky, Violet];
        var flags = new Cutout();
        for (var i = 0; i < 9; i++)
        {
            var x = -136 + i * 34;
            // Follows the string drawn above. A quadratic curve from y = -252 with its control
            // point at -190 sags by half of that, 31, in the middle. So x = 0 gives -221, and x =
            // -136 gives about -244.6. The float divisor matters: x is an int, and a whole
            // division would give 0 for each flag. A change to the string needs the same change
            // here.
            var y = -252 + 31 * (1 - x * x / (156f * 156f));
            flags.Add(Polygon(x - 13, y, x + 13, y, x, y + 34), papers[i % papers.Length], shade: 3);
        }

        flags.Draw(canvas, style: Touchable);
    }

    /// <summary>The drum's tower of the festival, with its deck three units high.</summary>
    static Cutout Tower()
    {
        // Heights of the deck and of the roof's lower edge, negative because y grows downwards.
        // Most parts are placed from these two, but the roof's ridge at -386 is fixed and doesn't
        // move with them.
        const float deck = -156, eaves = -322;
        var tower = new Cutout();
        foreach (var x in new[] { -150f, -58, 58, 150 })
            tower.Add(Rounded(x - 6, deck, 12, -deck + 2, 3), Wood, shade: 3);
        tower.Add(Polygon(-150, -20, -58, deck + 60, -58, deck + 72, -150, -8), Wood, shade: 2)
            .Add(Polygon(150, -20, 58, deck + 60, 58, deck + 72, 150, -8), Wood, shade: 2)
            .Add(Rounded(-168, deck + 8, 336, 46, 3), Snow, c =>
            {
                // The stripes start above the cloth and end below it, so they fill its whole
                // height. Six of them, 28 wide with gaps of 28, span the 336 units.
                for (var x = -168f; x < 168; x += 56)
                    c.Fill(x, deck, 28, 60, Coral);
            }, 4);
        foreach (var x in new[] { -132f, 132 })
            tower.Add(Rounded(x - 6, eaves, 12, deck - eaves, 3), Wood, shade: 3);
        tower.Add(Rounded(40, deck - 14, 56, 14, 3), Wood, shade: 3)
            .Add(Disc(68, deck - 42, 31), Coral, c => c.Dot(68, deck - 42, 22, Paper), 5)
            .Add(Polygon(-186, eaves + 8, -40, -386, 40, -386, 186, eaves + 8), Violet, c => c.Line(-190, eaves, 190, eaves, Yuzu, 9), 8);
        foreach (var (x, paper) in new[] { (-150f, Yuzu), (-75, Coral), (0, Yuzu), (75, Coral), (150, Yuzu) })
            tower.Add(Oval(x, eaves + 28, 12, 16), paper, c => c.Line(x - 14, eaves + 28, x + 14, eaves + 28, White.Fade(0.6f), 3), 3);
        // Added last, the deck covers the upper edge of the cloth and the place where the lower
        // and upper posts meet at y = -156.
        return tower.Add(Rounded(-178, deck - 4, 356, 14, 4), Wood, shade: 4);
    }

    static Cutout Rail()
    {
        var rail = new Cutout();
        // Gives nine posts, as 344 / 43 = 8 steps and the last at 172 is included. They end at y =
        // -150, within the height of the tower's deck board, so rail and tower fit together when
        // drawn at the same point.
        for (var x = -172f; x <= 172; x += 43)
            rail.Add(Rounded(x - 4, -198, 8, 48, 3), Snow, shade: 2);
        return rail.Add(Rounded(-182, -206, 364, 12, 5), Coral, shade: 3);
    }

    static Cutout Planks(int count)
    {
        var planks = new Cutout();
        // Lays planks from the left at a step of 32. Six reach from -94 to 94, the whole bridge,
        // and two end at -34, which leaves the rest open.
        for (var i = 0; i < count; i++)
            planks.Add(Rounded(-94 + i * 32, -16, 28, 18, 3), Wood, shade: 3);
        return planks;
    }
}
