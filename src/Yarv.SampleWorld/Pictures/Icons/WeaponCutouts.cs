/*
 * Maps the name of a weapon type to a method that builds its Cutout in a plain or a master
 * version. Callers list the names through Types and pass one to Get, which looks up the method and
 * runs it, so each call builds anew. The master flag swaps tones and, on the pencil, adds dots;
 * the outlines stay the same, so both versions are held alike.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// Weapons made of stationery. The hand holds them at the origin, the blade points up.
/// The master's pieces are of gilded paper.
/// </summary>
public static class WeaponCutouts
{
    static readonly Tone Rubber = new(0xFFFFFF, 0xC9D6E6);

    /// <summary>
    /// Holds the methods themselves, not finished cutouts, so the flag can be passed at each call.
    /// The keys name the weapon, the methods the stationery: "spear" gives the pencil.
    /// </summary>
    static readonly Dictionary<string, Func<bool, Cutout>> Cutouts = new()
    {
        ["sword"] = Ruler, ["glove"] = Glove, ["large_sword"] = Scissors, ["spear"] = Pencil, ["bow"] = Protractor, ["rod"] = Brush,
    };

    public static IReadOnlyCollection<string> Types => Cutouts.Keys;

    /// <summary>
    /// Throws KeyNotFoundException for a type that is not among Types.
    /// </summary>
    public static Cutout Get(string type, bool isMaster = false) => Cutouts[type](isMaster);

    static Cutout Ruler(bool isMaster) => new Cutout()
        .Add("M-11,-16 L11,-16 L11,-112 L0,-130 L-11,-112 Z", isMaster ? Gold : new(0xEAF6F8, 0xA9CBD8), canvas =>
        {
            // Ten marks, 9 units apart, from y = -24 to -105, which stays below the shoulder at
            // -112. Marks 0 and 5 are longer and reach x = -2 instead of 4.
            for (int i = 0; i < 10; i++)
                canvas.Line(11, -24 - i * 9, i % 5 == 0 ? -2 : 4, -24 - i * 9, Ink, 2.2f);
        }, 5)
        .Add(Rounded(-20, -20, 40, 10, 5), isMaster ? Violet : Yuzu)
        .Add(Rounded(-5.5f, -11, 11, 30, 5), isMaster ? Teal : Coral);

    /// <summary>
    /// The parts share edges: wood and barrel meet at y = -96, wood and lead at the tip, y = -126.
    /// The lead's half width of 3.2 follows from the cone, which narrows from 8 to 0 over 30 units:
    /// 12 units below the tip it is 8 * 12 / 30 = 3.2. Move the tip and this has to be worked out
    /// again.
    /// </summary>
    static Cutout Pencil(bool isMaster)
    {
        var paint = isMaster ? Violet : Teal;
        return new Cutout()
            .Add(Polygon(-8, -96, 8, -96, 8, 92, -8, 92), paint, canvas =>
            {
                canvas.Line(3, -100, 3, 95, paint.Shade, 3);
                canvas.Line(-3, -100, -3, 95, paint.Light, 2.4f);
                if (isMaster)
                    for (float y = -74; y < 90; y += 22)
                        canvas.Dot(0, y, 3.4f, Gold);
            }, 0)
            .Add(Polygon(-8, -96, 8, -96, 0, -126), new(0xF8D9A8, 0xD9A66B))
            .Add(Polygon(-3.2f, -114, 3.2f, -114, 0, -126), isMaster ? Gold : Ink.Flat, shade: 0, line: 0.4f)
            .Add(Rounded(-9, 88, 18, 10, 1), isMaster ? Gold : Steel, shade: 2, line: 0.7f)
            .Add(Rounded(-8, 97, 16, 14, 6), Coral);
    }

    static Cutout Brush(bool isMaster) => new Cutout()
        .Add(Limb(0, 60, 4, 0, -50, 7), isMaster ? Teal : Violet)
        .Add("M-8,-50 L8,-50 L9,-68 L-9,-68 Z", isMaster ? Gold : Steel)
        .Add(Blob("-9,-68! 9,-68! 14,-86 2,-116! -14,-88"), isMaster ? Coral : Sky, shade: 5);

    /// <summary>
    /// The string is added first, so its ends at y = -54 and 54 disappear under the band, which
    /// lies between radius 44 and 62.
    /// </summary>
    static Cutout Protractor(bool isMaster) => new Cutout()
        .Add(Svg("M2,-54 L2,54").Inked(3.4f, SKStrokeCap.Butt), Paper.Flat, line: 0.8f)
        .Add("M0,-62 A62,62 0 0 1 0,62 L0,44 A44,44 0 0 0 0,-44 Z", isMaster ? new(0xFF9E8F, 0xBC3B48) : new(0xFFE58F, 0xE8961E), canvas =>
        {
            // Marks 1 to 11 stand at -75 to 75 degrees; 0 and 12 would fall on the straight ends
            // of the band.
            for (int i = 1; i < 12; i++)
            {
                // Angles are in radians and 0 points right, so i = 6 gives the mark in the middle
                // of the arc.
                float angle = (-90 + i * 15) * MathF.PI / 180;
                SKPoint outer = OnCircle(default, 62, angle), inner = OnCircle(default, 54, angle);
                canvas.Line(outer.X, outer.Y, inner.X, inner.Y, isMaster ? White : Ink, 2);
            }
        }, 4);

    /// <summary>Half a pair of scissors.</summary>
    static Cutout Scissors(bool isMaster) => new Cutout()
        .Add("M-8,-20 L10,-20 L14,-108 Q13,-134 -2,-142 Q-10,-80 -8,-20 Z", isMaster ? Gold : new(0xE3EEF5, 0x9FB6C8), canvas =>
            canvas.Line("M2,-30 Q6,-90 4,-122", White.Fade(0.8f), 3), 6)
        .Add(Disc(0, -16, 8), isMaster ? Coral : Yuzu)
        .Add(Oval(0, 14, 20, 24).Without(Oval(0, 14, 10, 14)), isMaster ? Violet : Coral, shade: 4);

    /// <summary>A boxing glove of eraser rubber.</summary>
    static Cutout Glove(bool isMaster) => new Cutout()
        .Add(Blob("-20,-14 -18,-38 0,-46 20,-38 22,-12 14,8! -14,8!"), isMaster ? Gold : Rubber, shade: 5)
        .Add(Limb(-14, -14, 8, -23, -28, 8.5f), isMaster ? Gold : Rubber, line: 0.8f)
        .Add(Rounded(-17, 2, 34, 16, 4), isMaster ? Coral : Sky, canvas => canvas.Fill(-17, 8, 34, 4, White));
}
