/*
 * Names pictures under map/ and gives each a box and a drawing routine: All lists them, Mark
 * supplies the common box and outline of the small signs, and painting waits until a picture's
 * routine is called with a canvas.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Marks on the small map, and arrows that point the way.</summary>
static class MapPictures
{
    static readonly SKColor Player = Rgb(0x7DEBFF);

    public static IEnumerable<Picture> All() =>
    [
        Mark("player", Polygon(0, 9, -9, -7, 9, -7), Player),
        Mark("member", Polygon(0, 8, -8, -6, 8, -6), Leaf),
        Mark("enemy", Disc(0, 0, 5), Coral),
        Mark("person", Disc(0, 0, 5), White),
        Mark("heal", Svg("M0,8 L-8,0 A4.6,4.6 0 0 1 0,-5.5 A4.6,4.6 0 0 1 8,0 Z"), Leaf.Light),
        Mark("thing", Disc(0, 0, 4), Yuzu),
        Mark("quest", Star(0, 0, 9, 0.55f), Yuzu),
        Mark("door", Svg("M-6,7 V-2 A6,6 0 0 1 6,-2 V7 Z"), Violet),
        new("map/arrow", new(-26, -26, 26, 26), c => new PaperPiece(Polygon(0, -20, 18, 14, 0, 5, -18, 14), Yuzu, ShadeWidth: 4).Draw(c)),
        new("map/target", new(-34, -34, 34, 34), DrawTarget),
    ];

    /// <summary>
    /// The box reaches 14 from the centre, and no shape in All goes beyond 9 on either axis, which
    /// leaves room for the outline.
    /// </summary>
    static Picture Mark(string name, SKPath shape, SKColor color) =>
        new($"map/mark_{name}", new(-14, -14, 14, 14), c => c.Outlined(shape, color, 2.3f));

    // Four paper corners round an aimed enemy.
    static void DrawTarget(SKCanvas canvas)
    {
        // The top left corner is turned by 0, 90, 180 and 270 degrees.
        for (int i = 0; i < 4; i++)
            new PaperPiece(Svg("M-29,-29 H-10 V-22 H-22 V-10 H-29 Z").Turned(i * 90), Coral, ShadeWidth: 2).Draw(canvas, 2.4f);
    }
}
