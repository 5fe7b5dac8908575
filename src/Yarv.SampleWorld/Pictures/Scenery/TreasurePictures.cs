/*
 * Supplies the pictures of things to find and use in the fields, many of them in two states such
 * as fresh and used, up and down, or shut and open. All lists them; Make turns a size and a
 * builder into a picture whose cutout is built when it is painted. Builders return a new cutout,
 * so one can go on adding to another's result: Stone, Stalk and NoteStubs are the used states and
 * also the base of the fresh ones. The surprise ball, the tap water and the shadow are painted by
 * callbacks of their own.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What can be taken, opened, pressed and broken in the fields, with its foot at the origin. 52 units are one of the field's.</summary>
static class TreasurePictures
{
    static readonly Tone Rock = new(0xA7A3BE, 0x716C92);
    static readonly Tone Petal = new(0xFF9DB0, 0xD96A86);
    static readonly Tone Iron = new(0x5E6E9C, 0x3F4A78);
    static readonly Tone Box = new(0xDDAF74, 0xA8743F);

    static readonly CutoutStyle Touchable = new() { InnerLine = 1.6f };

    /// <summary>
    /// Entries made without Make give their name and area in full. The ball's area runs from -10
    /// down to 84, since it hangs below its origin. The pencil fruit has the same size as the tree
    /// and contains no tree, so the two line up when laid over each other at one origin.
    /// </summary>
    public static IEnumerable<Picture> All() =>
    [
        Make("crayon_stone", 112, 108, CrayonStone),
        Make("crayon_stone_used", 112, 56, () => Stone(isUsed: true)),
        Make("paper_flower", 84, 112, PaperFlower),
        Make("paper_flower_used", 84, 60, () => Stalk().Add(Oval(2, -44, 9, 8), Leaf.Light, shade: 3)),
        Make("paint_tube", 112, 62, () => PaintTube(isUsed: false)),
        Make("paint_tube_used", 112, 62, () => PaintTube(isUsed: true)),
        Make("note_bush", 104, 100, NoteBush),
        Make("note_bush_used", 104, 40, NoteStubs),
        Make("pencil_tree", 120, 200, PencilTree),
        Make("pencil_fruit", 120, 200, PencilFruit),
        Make("satchel", 112, 84, () => Satchel(isOpen: false)),
        Make("satchel_open", 112, 150, () => Satchel(isOpen: true)),
        new("treasure/surprise_ball", new(-44, -10, 44, 84), canvas => SurpriseBall(canvas, isOpen: false)),
        new("treasure/surprise_ball_open", new(-70, -10, 70, 130), canvas => SurpriseBall(canvas, isOpen: true)),

        Make("tap", 130, 130, Tap),
        new("treasure/tap_water", new(-44, -82, 44, -34), DrawTapWater),
        new("treasure/key", new(-30, -34, 30, 34), canvas => IconBook.Get("key").Draw(canvas, 0, 0, 1, Touchable)),
        Make("door_frame", 136, 168, DoorFrame),
        new("treasure/door", new(-44, -130, 44, 6), canvas => DoorCard().Draw(canvas, style: Touchable)),
        Make("button", 90, 30, () => Button(isDown: false)),
        Make("button_down", 90, 30, () => Button(isDown: true)),
        Make("scale", 190, 40, () => Scale(isDown: false)),
        Make("scale_down", 190, 40, () => Scale(isDown: true)),
        Make("bell", 80, 130, () => Bell(isOn: false)),
        Make("bell_on", 80, 130, () => Bell(isOn: true)),
        Make("carton", 92, 80, Carton),
        Make("carton_wall", 100, 220, CartonWall),
        Make("exit", 130, 176, Exit),
        new("treasure/drop_shadow", new(-30, -8, 30, 8), canvas => canvas.Dot(0, 0, 28, 6, Ink.Base.Fade(0.28f))),
    ];

    /// <summary>
    /// Centres the width on the origin and adds 6 units under the foot, which the height does not
    /// count: "tap" with 130 by 130 becomes "treasure/tap" with the area -65, -130, 65, 6. The
    /// builder runs anew at each painting, so it has to return a finished cutout every time.
    /// </summary>
    static Picture Make(string name, float width, float height, Func<Cutout> build) =>
        new($"treasure/{name}", new(-width / 2, -height, width / 2, 6), canvas => build().Draw(canvas, style: Touchable));

    /// <summary>
    /// The crayons are added first and the stone last, so that the stone covers their lower ends.
    /// The left crayon stands at y -30, for instance, where the stone's edge is at about -39.
    /// </summary>
    static Cutout CrayonStone() => new Cutout()
        .Add(Crayon(Sky), -20, -30, 1, -24)
        .Add(Crayon(Yuzu), 24, -30, 0.95f, 22)
        .Add(Crayon(Coral), 2, -38, 1.2f, -2)
        .Add(Stone(isUsed: false));

    static Cutout Crayon(Tone wax) => new Cutout().Add("M-11,0 V-36 L-6,-50 Q0,-55 6,-50 L11,-36 V0 Z", wax, c =>
    {
        // The label reaches from -14 to 16 although the crayon is only 11 wide on either side; the
        // ends are left to be cut off by the part's outline.
        c.Fill(-14, -31, 30, 20, wax.Base.Mix(White, 0.55f));
        c.Line("M-12,-26 q6,-5 12,0 t12,0", wax.Shade, 2.6f);
    }, 4);

    static Cutout Stone(bool isUsed) => new Cutout().Add(Polygon(-46, 0, -50, -22, -32, -42, -8, -36, 8, -46, 34, -38, 50, -18, 44, 0), Rock, c =>
    {
        // The light face reuses three corners of the outline, (-32,-42), (-8,-36) and (-50,-22),
        // and so lies flush with the edge. Whoever moves those corners must move them here too.
        c.Fill(Polygon(-32, -42, -8, -36, -20, -20, -50, -22), Rgb(0xC4C1D6));
        // The dark hollows sit at x -20, 4 and 26, close to where CrayonStone puts its crayons
        // (-20, 2 and 24), so the used stone looks picked.
        if (isUsed)
            foreach (var (x, y) in new[] { (-20f, -30f), (4f, -33f), (26f, -30f) })
                c.Dot(x, y, 9, 4, Rgb(0x4A4470));
    }, 7);

    /// <summary>Tissue paper, folded like a fan and pulled open.</summary>
    static Cutout PaperFlower() => Stalk()
        .Add(Ruffle(33, 10).At(2, -66), Petal, shade: 6)
        .Add(Ruffle(22, 8).At(0, -69), new(0xFFC3CE, 0xF08CA3), shade: 4, line: 0.7f)
        .Add(Ruffle(11, 6).At(-1, -71), new(0xFFE9EC, 0xFFB3C1), shade: 2, line: 0.6f);

    /// <summary>
    /// The stem's tip is at (2, -40). The ruffles of the fresh flower and the small bud of the used
    /// one are placed to meet it.
    /// </summary>
    static Cutout Stalk() => new Cutout()
        .Add(Limb(0, 0, 3.4f, 2, -40, 3), Leaf, shade: 2)
        .Add("M0,-8 Q-26,-10 -32,-30 Q-8,-30 0,-8 Z", Leaf, shade: 4)
        .Add("M1,-14 Q22,-16 28,-34 Q6,-34 1,-14 Z", Leaf, shade: 4);

    /// <summary>
    /// Builds a round shape with a scalloped edge. The small discs sit at 0.72 of the radius and
    /// are 0.34 of it in size, so the edge reaches 1.06 times the radius: 33 gives about 35. With
    /// 10 folds they are 36 degrees apart and overlap.
    /// </summary>
    static SKPath Ruffle(float radius, int folds)
    {
        var shape = Disc(0, 0, radius * 0.78f);
        for (var i = 0; i < folds; i++)
        {
            var middle = OnCircle(default, radius * 0.72f, i * MathF.Tau / folds);
            // With hands back the joined path, so it must be assigned again; joining leaves one
            // outline round the whole flower instead of one round each disc.
            shape = shape.With(Disc(middle.X, middle.Y, radius * 0.34f));
        }

        return shape;
    }

    /// <summary>Squeezed out, it has rolled up.</summary>
    static Cutout PaintTube(bool isUsed)
    {
        var tube = new Cutout();
        // The used tube is a different drawing and returns early. Its rolled end is added after
        // the flat piece and covers that piece's left edge.
        if (isUsed)
            return tube
                .Add("M-10,-12 L22,-16 L30,-9 L30,7 L22,0 L-10,0 Z", Snow, c => c.Fill(-4, -20, 18, 24, Violet), 4)
                .Add(Disc(-18, -11, 13), Snow, c => c.Ring(-18, -11, 6, Snow.Shade, 3), 4)
                .Add(Rounded(30, -9, 12, 13, 3), Violet, shade: 2);
        return tube
            .Add("M28,-2 Q44,-4 50,-1 Q56,2 40,3 Q24,4 28,-2 Z", Violet, shade: 2)
            .Add("M-44,-40 L14,-42 Q24,-38 26,-28 L26,-10 Q24,0 14,2 L-44,0 Z", Snow, c =>
            {
                // The bands run from y -50 to 10, past the tube's own -42 to 2, so that they fill
                // its full height wherever the edge slopes.
                c.Fill(-26, -50, 30, 60, Violet);
                c.Line("M-18,-30 H-4 M-18,-20 H-8", White, 3.4f);
                c.Fill(-46, -50, 8, 60, Rgb(0xAEBCCB));
            }, 6)
            .Add(Rounded(26, -28, 13, 16, 3), Violet, shade: 3);
    }

    /// <summary>Sticky notes grow on it like leaves.</summary>
    static Cutout NoteBush()
    {
        // NoteStubs gives a cutout of its own here, so the notes do not turn up in the used bush.
        // Add changes the cutout it is called on, which is why its result can be dropped in the
        // loop.
        var bush = NoteStubs();
        // The order is the stacking order: the yellow note in the middle comes last and overlaps
        // its neighbours.
        foreach (var (x, y, turn, tone) in new[]
            { (-26f, -30f, -28f, Sky), (27f, -32f, 26f, Coral), (-14f, -56f, -10f, Leaf), (16f, -58f, 12f, Violet), (0f, -34f, 0f, Yuzu) })
            bush.Add(Note(tone), x, y, 1, turn);
        return bush;
    }

    /// <summary>
    /// The half-faded band covers the upper 7 units of the note, from -17 to -10, where it would
    /// stick. The lower right corner is cut away as if it curled.
    /// </summary>
    static Cutout Note(Tone paper) => new Cutout().Add("M-15,14 L-15,-17 L15,-17 L15,6 Q8,7 6,14 Z", paper, c =>
        c.Fill(-16, -18, 32, 8, paper.Shade.Fade(0.5f)), 3);

    static Cutout NoteStubs() => new Cutout()
        .Add(Limb(-18, 0, 3, -24, -22, 2.4f), Leaf, shade: 2)
        .Add(Limb(18, 0, 3, 24, -24, 2.4f), Leaf, shade: 2)
        .Add(Limb(0, 0, 3.6f, 0, -28, 3), Leaf, shade: 2);

    /// <summary>A pencil that has struck root. Its leaves are its own shavings.</summary>
    static Cutout PencilTree()
    {
        var tree = new Cutout()
            .Add(Polygon(-13, 2, -13, -96, 0, -128, 13, -96, 13, 2), Yuzu, c =>
            {
                // The light strip comes first, because the zigzag of bare wood painted next has to
                // cover its upper end.
                c.Fill(-5, -98, 10, 102, Yuzu.Light);
                c.Fill(Polygon(-16, -96, 0, -130, 16, -96, 8, -102, 0, -95, -8, -102), Rgb(0xF6DDB4));
            }, 4);
        // The third shaving sits on the point of the pencil. Its foot lies at -138 + 20 * 1.15 =
        // -115, below the point at -128, so it hides the point.
        foreach (var (x, y, scale, turn) in new[] { (-30f, -104f, 1f, -34f), (30f, -106f, 1f, 34f), (0f, -138f, 1.15f, 0f) })
            tree.Add(Shaving(), x, y, scale, turn);
        return tree;
    }

    static Cutout Shaving() => new Cutout().Add(
        "M0,20 L-30,-4 Q-34,-18 -24,-22 Q-18,-34 -6,-30 Q0,-38 8,-30 Q20,-34 25,-22 Q35,-17 30,-4 Z", new(0x6CBB62, 0x3B8653),
        c => c.Line("M0,18 L-22,-12 M0,18 L-8,-24 M0,18 L9,-24 M0,18 L23,-11", Rgb(0xA5DA7E), 2.4f), 5);

    static Cutout PencilFruit()
    {
        var fruit = new Cutout();
        // The loop variables are new for each fruit, so the callbacks keep their own x and y even
        // though they run later, when the cutout is drawn.
        foreach (var (x, y, tone) in new[] { (-36f, -88f, Coral), (36f, -90f, Sky), (-12f, -112f, Violet), (16f, -118f, Coral) })
            fruit.Add(Disc(x, y, 11), tone, c =>
            {
                // Callbacks paint in the cutout's coordinates, not from the centre of the disc, so
                // x and y must be added to the four offsets.
                foreach (var (dx, dy) in new[] { (-3f, -3f), (3f, -3f), (-3f, 3f), (3f, 3f) })
                    c.Dot(x + dx, y + dy, 1.7f, Ink);
            }, 3);
        return fruit;
    }

    static Cutout Satchel(bool isOpen)
    {
        // The order of adding makes the satchel: the raised lid goes behind the bag when open, the
        // closed lid goes over it, and the lock comes last in both states.
        var satchel = new Cutout();
        if (isOpen)
            satchel.Add("M-37,-52 L-41,-100 Q-40,-116 -24,-116 H24 Q40,-116 41,-100 L37,-52 Z", new(0xFFD9A8, 0xDDA66E), c =>
                c.Line(Rounded(-30, -106, 60, 60, 8), Rgb(0xC98A55), 2.4f), 6);
        satchel
            .Add(Rounded(-48, -44, 10, 26, 4), Coral.Far, shade: 0)
            .Add(Rounded(38, -44, 10, 26, 4), Coral.Far, shade: 0)
            .Add("M-40,0 L-42,-54 Q-42,-64 -32,-64 H32 Q42,-64 42,-54 L40,0 Z", Coral, c =>
            {
                // The dark opening is centred at y -60 with a half height of 11, so its upper part
                // runs beyond the bag's edge at -64 and only the part inside the bag is meant to
                // show.
                if (isOpen)
                    c.Dot(0, -60, 36, 11, Rgb(0x5C2338));
                c.Line(Rounded(-27, -36, 54, 27, 5), Coral.Shade, 2.6f);
            }, 7);
        if (!isOpen)
            satchel.Add("M-42,-54 Q-42,-72 -26,-72 H26 Q42,-72 42,-54 L39,-22 Q38,-12 28,-12 H-28 Q-38,-12 -39,-22 Z", new(0xF67B6E, 0xBC3B48), c =>
                c.Line("M-33,-54 L-31,-24 Q-30,-19 -25,-19 H25 Q30,-19 31,-24 L33,-54", Coral.Light, 2.2f), 7);
        // The closed lock covers -20 to -3 and so bridges the lid's lower edge at -12. With the
        // lid up it sits higher, on the bag alone.
        var lockY = isOpen ? -32 : -20;
        return satchel.Add(Rounded(-9, lockY, 18, 17, 4), Yuzu, c => c.Dot(0, lockY + 9, 3.4f, Ink), 3);
    }

    /// <summary>Hangs from its string and opens over whoever strikes it.</summary>
    static void SurpriseBall(SKCanvas canvas, bool isOpen)
    {
        canvas.Line(0, -10, 0, 12, Ink, 5);
        // This is the left half, with its top point at its own origin. The right half is the same
        // piece mirrored by a scale of -1, so a change here shows on both sides.
        var half = new Cutout().Add("M0,0 A32,32 0 0 0 0,64 Z", Gold, c => c.Line("M-20,14 Q-8,32 -20,50", Gold.Light, 4), 5);
        var ball = new Cutout();
        // The streamer goes in before the halves, which then cover its upper end.
        if (isOpen)
            ball.Add("M-13,12 H13 V112 L0,102 L-13,112 Z", Paper, c => c.Fill(Star(0, 56, 10), Coral), 3);
        // Both halves hang at (0, 10) and turn about that point, 42 degrees in opposite
        // directions, so they part at the bottom and stay joined at the top.
        ball.Add(half, 0, 10, 1, isOpen ? 42 : 0)
            .Add(half.Through(SKMatrix.CreateScale(-1, 1)), 0, 10, 1, isOpen ? -42 : 0);
        ball.Draw(canvas, style: Touchable);
    }

    /// <summary>Where one drinks after sports. Whoever does feels better.</summary>
    static Cutout Tap() => new Cutout()
        .Add(Rounded(-52, -44, 104, 46, 5), new(0xBFDDE8, 0x84AEC2), c =>
        {
            // Six joints at -52, -31, -10, 11, 32 and 53 make tiles 21 units wide; the outer two
            // fall on the edges of the basin.
            for (var x = -52; x < 60; x += 21)
                c.Line(x, -44, x, 4, White.Fade(0.7f), 2.4f);
            c.Line(-60, -20, 60, -20, White.Fade(0.7f), 2.4f);
        }, 6)
        .Add(Rounded(-60, -52, 120, 14, 6), Steel, shade: 4)
        .Add(Rounded(-6, -104, 12, 54, 3), Steel, shade: 3)
        .Add("M-6,-104 V-112 Q-6,-122 8,-122 H22 Q34,-122 34,-110 V-96 H22 V-106 Q22,-110 18,-110 H6 V-104 Z", Steel, shade: 3)
        .Add(Rounded(-14, -120, 28, 9, 4), Coral, shade: 2);

    /// <summary>
    /// The stream is 10 wide and centred on x 28, the middle of Tap's spout, which spans 22 to 34.
    /// It lines up as long as both are drawn at the same x.
    /// </summary>
    static void DrawTapWater(SKCanvas canvas)
    {
        canvas.Fill(Rounded(23, -82, 10, 34, 4), Sky.Light.Fade(0.9f));
        canvas.Fill(Rounded(26, -82, 3, 34, 1.5f), White);
        canvas.Dot(28, -46, 14, 4, White.Fade(0.8f));
    }

    /// <summary>A picture-card theatre. The card is the door, and behind it the way just goes on.</summary>
    static Cutout DoorFrame() => new Cutout()
        .Add(Rounded(-54, -140, 108, 16, 4).With(Rounded(-54, -140, 13, 142, 3)).With(Rounded(41, -140, 13, 142, 3)), Wood, shade: 4)
        .Add(Polygon(-62, -138, -50, -160, 50, -160, 62, -138), new(0xE9B874, 0x9C6339), shade: 4);

    /// <summary>
    /// The card fits DoorFrame: 80 wide between posts whose inner sides are at -41 and 41, and with
    /// its top at -124, where the lintel ends. Change the sizes of both together.
    /// </summary>
    static Cutout DoorCard() => new Cutout().Add(Rounded(-40, -124, 80, 126, 3), Coral, c =>
    {
        c.Line(Rounded(-31, -115, 62, 108, 3), Coral.Light, 3);
        c.Fill(Star(0, -64, 22), Yuzu);
    }, 7);

    /// <summary>
    /// Pressed, the cap and its highlight move down by the same 9 units, and the colour turns from
    /// Coral to Leaf. The base is added after the cap, so the cap seems to sink into it.
    /// </summary>
    static Cutout Button(bool isDown) => new Cutout()
        .Add(Rounded(-26, isDown ? -13 : -22, 52, 18, 7), isDown ? Leaf : Coral, c =>
            c.Line(-16, isDown ? -9 : -18, 6, isDown ? -9 : -18, White.Fade(0.7f), 3), 4)
        .Add(Rounded(-38, -8, 76, 10, 4), Iron, shade: 3);

    /// <summary>Kitchen scales for two.</summary>
    static Cutout Scale(bool isDown) => new Cutout()
        .Add(Polygon(-60, -6, -48, isDown ? -12 : -20, 48, isDown ? -12 : -20, 60, -6), Iron, shade: 3)
        .Add(Rounded(-86, isDown ? -18 : -30, 172, 12, 6), isDown ? Leaf : Yuzu, shade: 4)
        .Add(Rounded(-72, -8, 144, 10, 4), Steel, shade: 3);

    /// <summary>The bell that ends a lesson.</summary>
    static Cutout Bell(bool isOn) => new Cutout()
        .Add(Rounded(-4, -70, 8, 72, 3), Wood, shade: 2)
        .Add(Rounded(-20, -8, 40, 10, 4), Iron, shade: 3)
        .Add(Disc(0, -90, 30), isOn ? Yuzu : Coral, c =>
        {
            // The ring and the dot share the centre (0, -90) with the disc and have to move with
            // it.
            c.Ring(0, -90, 20, White.Fade(0.5f), 3);
            c.Dot(0, -90, 7, Ink);
        }, 6)
        .Add(Limb(18, -62, 3, 32, -72, 5), Steel, shade: 1);

    static Cutout Carton() => new Cutout().Add(Rounded(-38, -68, 76, 70, 3), Box, c =>
    {
        // The strip of tape starts 2 units above the carton's top edge at -68, so no gap shows
        // there.
        c.Fill(-9, -70, 18, 30, Rgb(0xEBC88F));
        c.Line(-40, -54, 40, -54, Box.Shade, 2.4f);
        c.Line("M-26,-28 l16,16 M-10,-28 l-16,16", Coral, 5);
    }, 7);

    static Cutout CartonWall()
    {
        var wall = new Cutout();
        // Each entry holds the middle, the foot, the width and the height of one carton. The
        // second carton's foot is at -72, 2 units above the first one's top at -70; the extra 2 in
        // the drawn height closes that gap. The third follows in the same way, and the stack ends
        // at -204.
        foreach (var (x, y, width, height) in new[] { (0f, 0f, 88f, 70f), (-4f, -72f, 80f, 64f), (3f, -138f, 84f, 66f) })
            wall.Add(Rounded(x - width / 2, y - height, width, height + 2, 3), Box, c =>
            {
                c.Fill(x - 9, y - height, 18, 26, Rgb(0xEBC88F));
                c.Line(x - 46, y - height + 14, x + 46, y - height + 14, Box.Shade, 2.4f);
                // The zigzag is drawn round its own origin and then moved to 12 units above the
                // carton's foot, so it follows the carton's place in the stack.
                c.Line(Svg("M-14,0 L-2,-16 L4,-8 L16,-24").At(x, y - 12), Rgb(0x8A5A33), 3);
            }, 7);
        return wall;
    }

    static Cutout Exit() => new Cutout()
        .Add(Rounded(-46, -132, 92, 134, 4), Leaf, c =>
        {
            c.Fill(Rounded(-36, -122, 72, 126, 2), White);
            // The floor narrows from 72 units at the front to 36 at y -50, which makes it seem to
            // lead away. It must follow the white, which would otherwise cover it.
            c.Fill(Polygon(-36, 4, 36, 4, 18, -50, -18, -50), Leaf.Light);
        }, 5)
        .Add(Rounded(-40, -170, 80, 30, 5), Leaf, c =>
        {
            c.Dot(-8, -162, 4, White);
            // One path holds both signs: the body and limbs of a runner, whose head is the dot
            // above, and from x 10 onwards an arrow pointing right.
            c.Line("M-10,-155 L-14,-147 M-10,-155 L-2,-148 L2,-143 M-14,-147 L-22,-145 M10,-155 H26 M20,-160 L27,-155 L20,-150", White, 3.4f);
        }, 4);
}
