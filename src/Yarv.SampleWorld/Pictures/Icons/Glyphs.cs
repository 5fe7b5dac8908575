/*
 * Draws one-colour signs from a table that maps a name to an action taking a canvas and a colour.
 * Draw looks the action up and runs it with the caller's colour, and All goes through the same
 * Draw with white to offer the whole table as pictures. Simple signs come from three factories,
 * Lines, Solid and Figure, which hand back a closure over the path text, while signs that need
 * more steps are methods of their own. Building the table draws nothing; a path text is first used
 * when its sign is drawn.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Signs of one colour, in a box of 24. As pictures they are white, so that an image can tint them.</summary>
static class Glyphs
{
    /// <summary>
    /// Coordinates run from the centre, with y growing downwards. A circle is written as an arc
    /// that ends 0.1 short of its start and is closed by Z, because an SVG arc whose two ends
    /// coincide draws nothing. A stub such as v0.1 makes a dot about as wide as the pen, so the dot
    /// of "info" grows with its width of 4.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas, SKColor>> Signs = new()
    {
        ["back"] = Lines("M4,-8 L-5,0 L4,8"),
        ["next"] = Lines("M-4,-8 L5,0 L-4,8"),
        ["up"] = Lines("M-7,3 L0,-4 L7,3"),
        ["down"] = Lines("M-7,-3 L0,4 L7,-3"),
        ["close"] = Lines("M-6,-6 L6,6 M6,-6 L-6,6"),
        ["plus"] = Lines("M0,-7 V7 M-7,0 H7", 4),
        ["minus"] = Lines("M-7,0 H7", 4),
        ["none"] = Lines("M0,-9 A9,9 0 1 1 -0.1,-9 Z M-6.4,-6.4 L6.4,6.4", 3),
        ["check"] = Lines("M-7,0 L-2,6 L8,-6", 4),
        ["menu"] = Lines("M-8,-6 H8 M-8,0 H8 M-8,6 H8"),
        ["info"] = Lines("M0,-7 v0.1 M0,-1 V8", 4),
        ["alert"] = Lines("M0,-8 V2 M0,8 v0.1", 4.2f),
        ["help"] = Lines("M-5,-4 Q-5,-9 0,-9 Q5.5,-9 5.5,-4.5 Q5.5,-1 0,1 V3 M0,8.6 v0.1", 3.6f),
        ["pen"] = Lines("M-8,8 L-6,2 L4,-8 L8,-4 L-2,6 Z", 2.7f),
        ["clock"] = Lines("M0,-8 A8,8 0 1 1 -0.1,-8 Z M0,-4.5 V0 L3.6,2", 2.7f),
        ["trash"] = Lines("M-6,-4 L-5,8 H5 L6,-4 M-8,-5 H8 M-3,-8.5 H3", 2.7f),
        ["link"] = Lines("M-3,-7 H-6 Q-9,-7 -9,-4 V7 Q-9,9 -6,9 H2 M-2,2 L9,-8 M2,-8.5 H9.3 V-1", 2.6f),
        ["reload"] = Lines("M7,-5 A8.5,8.5 0 1 0 8.5,2 M8,-10 V-4.4 H2.4", 3),
        ["search"] = Lines("M-2,-8.5 A6.5,6.5 0 1 1 -2.1,-8.5 Z M3,3 L9,9", 3.2f),
        ["sort"] = Lines("M-6,-8 V8 M-9.5,4.5 L-6,8 L-2.5,4.5 M2,-7 H9 M2,-1 H7.5 M2,5 H5.5", 2.7f),
        ["filter"] = Lines("M-9,-8 H9 L2.4,0.5 V8 L-2.4,5.5 V0.5 Z", 2.7f),
        ["hanger"] = Lines("M0,-3 V-4.6 Q3.8,-5 2.8,-7.8 Q1,-10 -1.6,-7.8 M0,-3 L9.4,4 Q10.4,7 7.4,7 H-7.4 Q-10.4,7 -9.4,4 Z", 3),
        ["leaf"] = Lines("M-8.6,8.6 L1,-1 M-5.6,5.6 Q-10,-6 8.4,-8.4 Q6,10 -5.6,5.6 Z", 3),
        ["share"] = Lines("M0,3 V-9 M-4.5,-5 L0,-9.4 L4.5,-5 M-8,0 V8 H8 V0", 3),
        ["play"] = Lines("M-4,-7 V7 L7,0 Z", 4),
        ["pause"] = Lines("M-4.5,-6.5 V6.5 M4.5,-6.5 V6.5", 5),
        ["gear"] = Gear,
        ["news"] = News,
        ["run"] = Run,
        ["walk"] = Figure("M1,-4 L0,3 M1,-4 L-4,1 M1,-4 L5,1 M0,3 L3,6 L4,11 M0,3 L-2,7 L-6,10", 2, -8.8f),
        ["crouch"] = Figure("M1,-1 L-5,4 M1,-1 L4,4 L8,4 M-5,4 L2,6 L-1,11 M-5,4 L-7,11 H-3", 4.5f, -5.5f),
        ["vault"] = Figure("M0,-3 L-5,1 M0,-3 L3,2 V5 M-5,1 L-10,-1 M-5,1 L-9,6 M-3,10 V6 H9 V10", 3.5f, -8),
        ["jump"] = Figure("M2,-4 L0,3 M2,-4 L-4,-8 M2,-4 L8,-7.5 M0,3 L5,4 L4,9.5 M0,3 L-5,5 L-9,2", 3.4f, -8.6f),
        ["roll"] = Lines("M-8,3 A8.6,8.6 0 1 1 1,8.6 M-12,-1 L-8,3.6 L-3.6,-0.6 M-2,2 A3,3 0 1 1 3,1", 3.2f),
        ["climb"] = Figure("M0,-3 L-1,4 M0,-3 L5,-8 M0,-3 L5,-1 M-1,4 L4.5,3 M-1,4 L-4,10 M7,-11 V11", -2, -8),
        ["attack"] = Lines("M-9,9 L-5,5 M-8,2 L-2,8 M-4.5,4.5 L8,-8.4", 3.4f),
        ["talk"] = Talk,
        ["hand"] = Lines("M-5,1 V-5 M-1.5,-1 V-9 M2,-1 V-8.6 M5.5,0 V-6 M-5,1 Q-8.6,-1 -8.6,1 Q-6,8.6 0,8.8 Q5.5,8.6 5.5,0", 3),
        ["guard"] = Lines("M0,-9 L8,-6 V0 Q7,6 0,9.4 Q-7,6 -8,0 V-6 Z", 3.2f),
        ["person"] = Person,
        ["sound"] = Lines("M-9,-3 V3 H-5 L0,7.5 V-7.5 L-5,-3 Z M4,-4 Q7,0 4,4 M7.5,-7 Q12,0 7.5,7", 2.6f),
        ["eye"] = Lines("M-10,0 Q0,-11 10,0 Q0,11 -10,0 Z M0,-2 V2", 3),
        ["hidden"] = Lines("M-10,0 Q0,-11 10,0 Q0,11 -10,0 Z M-8,8 L8,-8", 3),
        ["camera"] = Lines("M-9,-5 H-4.5 L-3,-8 H3 L4.5,-5 H9 V7 H-9 Z M0,-2.4 A3,3 0 1 1 -0.1,-2.4 Z", 2.7f),
        ["heart"] = Solid("M0,9 Q-10,2 -10,-3.6 A5,5 0 0 1 0,-5 A5,5 0 0 1 10,-3.6 Q10,2 0,9 Z"),
        ["star"] = Solid("M0,-9 L2.8,-3.2 L9,-2.4 L4.5,2 L5.6,8.2 L0,5.2 L-5.6,8.2 L-4.5,2 L-9,-2.4 L-2.8,-3.2 Z"),
        ["sword"] = Solid("M9,-9 L9,-5 L-0.6,4.6 L1,6.2 L-0.6,7.8 L-3,5.4 L-7,9.4 L-9.4,7 L-5.4,3 L-7.8,0.6 L-6.2,-1 L-4.6,0.6 L5,-9 Z"),
        ["shield"] = Solid("M0,-9 L8,-6 V0 Q7,6 0,9.4 Q-7,6 -8,0 V-6 Z"),
    };

    /// <summary>
    /// The bounds reach 2 units past the box on each side, since a stroke spreads beyond its path:
    /// "roll" starts at x -12 with a pen of 3.2, so its ink gets to about -13.6.
    /// </summary>
    public static IEnumerable<Picture> All() =>
        Signs.Keys.Select(name =>
            new Picture($"glyph/{name}", new(-14, -14, 14, 14), canvas => Draw(canvas, name, SKColors.White)) { Scale = 3 });

    /// <summary>
    /// The name must be a key of the table; an unknown one throws KeyNotFoundException.
    /// </summary>
    public static void Draw(SKCanvas canvas, string name, SKColor color) => Signs[name](canvas, color);

    /// <summary>
    /// Signs with close strokes need a thinner pen than the default, or their gaps fill up: "sort"
    /// passes 2.7.
    /// </summary>
    static Action<SKCanvas, SKColor> Lines(string svg, float width = 3.4f) => (canvas, color) => canvas.Line(svg, color, width);

    static Action<SKCanvas, SKColor> Solid(string svg) => (canvas, color) =>
    {
        canvas.Fill(Svg(svg), color);
        // The stroke follows the filled edge in the same colour and so adds 1 unit all round: the
        // heart's path ends at x -10, its ink at about -11.
        canvas.Line(svg, color, 2);
    };

    /// <summary>
    /// The head has its own position because it leans with the pose: x 2 for "walk", -2 for
    /// "climb". Its radius and the pen are fixed here, so changing them alters Run as well.
    /// </summary>
    static Action<SKCanvas, SKColor> Figure(string limbs, float headX, float headY) => (canvas, color) =>
    {
        canvas.Dot(headX, headY, 2.9f, color);
        canvas.Line(limbs, color, 3);
    };

    /// <summary>
    /// Figure just builds the action, so the second pair of brackets runs it at once on this
    /// canvas.
    /// </summary>
    static void Run(SKCanvas canvas, SKColor color) =>
        Figure("M2,-3.5 L-1,3 M2,-3.5 L-4,-5 L-7,-1 M2,-3.5 L5,0 L9,-1 M-1,3 L4,5.5 L3,11 M-1,3 L-4,7 L-9,7", 4.5f, -8.6f)(canvas, color);

    static void Gear(SKCanvas canvas, SKColor color)
    {
        // Eight steps of 45 degrees close the circle. A tooth spans radius 4 to 10.
        for (int i = 0; i < 8; i++)
            canvas.Fill(Rounded(-2, -10, 4, 6, 1).Turned(i * 45), color);
        // Covers radius 3.4 to 7.4, which joins the feet of the teeth, leaves about 2.6 units of
        // them showing and keeps a hole in the middle.
        canvas.Ring(0, 0, 5.4f, color, 4);
    }

    static void News(SKCanvas canvas, SKColor color)
    {
        // One path serves both the fill and the stroke, which thickens the horn as in Solid.
        var horn = Svg("M-8,-3 H-4 L5,-8 V8 L-4,3 H-8 Z");
        canvas.Fill(horn, color);
        canvas.Line(horn, color, 2);
        canvas.Line("M9,-3 Q11,0 9,3", color, 2.4f);
        canvas.Line("M-5,4 L-4,9", color, 3);
    }

    static void Talk(SKCanvas canvas, SKColor color)
    {
        var balloon = Svg("M-6,-8 H6 Q10,-8 10,-4 V1 Q10,5 6,5 H1 L-4,10 V5 H-6 Q-10,5 -10,1 V-4 Q-10,-8 -6,-8 Z");
        // With a single colour the dots have to be holes: they are joined into one path and cut
        // from the balloon, so whatever lies behind shows through.
        var dots = Disc(-4.5f, -1.5f, 1.5f).With(Disc(0, -1.5f, 1.5f)).With(Disc(4.5f, -1.5f, 1.5f));
        canvas.Fill(balloon.Without(dots), color);
    }

    static void Person(SKCanvas canvas, SKColor color)
    {
        // The head ends at y 0.1 and the shoulders begin at y 2; without that gap the two would
        // run together.
        canvas.Dot(0, -4.5f, 4.6f, color);
        canvas.Fill(Svg("M-8.5,10 Q-8,2 0,2 Q8,2 8.5,10 Z"), color);
    }
}
