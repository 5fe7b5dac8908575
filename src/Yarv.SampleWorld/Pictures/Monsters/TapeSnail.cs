/*
 * Forms a snail from a soft body, a tape roll as shell and eyes on stalks. The eyes are parts of
 * their own, so the face on the body holds little more than a mouth. A hurt snail therefore takes
 * three alternatives: "face_hurt" and a shut eye for each stalk. Eye makes the open and the shut
 * version of one stalk through OnStalk, and Build spreads both into its list.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>テープマイマイ: a snail whose house is a roll of paper tape.</summary>
static class TapeSnail
{
    static readonly Tone Skin = new(0xD8E79A, 0x97AF5E);
    static readonly Tone Stalk = new(0xC9D98A, 0x8FA65A);
    /// <summary>
    /// Joint of the faces only; the body that carries them has another, at 0,-4.
    /// </summary>
    static readonly SKPoint Neck = new(80, -46);

    public static Puppet Build() => new("tape_snail",
    [
        new("tape", Tape(), new(-20, -8)),
        .. Eye("eye_far", new(86, -50), new(103, -88)),
        .. Eye("eye_near", new(70, -52), new(80, -96)),
        new("body", new Cutout().Add(Blob("-70,0! 84,0! 104,-18 104,-46 84,-60 62,-50 44,-24 0,-22 -52,-16"), Skin, shade: 6), new(0, -4)),
        .. MonsterFace.On("body", Neck, Rounded(62, -44, 46, 36, 0), DrawFace,
            ("tell", canvas => canvas.Line("M84,-24 L92,-29 L101,-25", Ink, 3.6f)), ("hurt", canvas => canvas.Dot(94, -26, 6, 5, Ink))),
        new("shell", Shell(), new(-6, -74)),
        MonsterFace.Ticks(112, -110, 60),
    ]);

    static Cutout Tape() => new Cutout().Add("M-22,-16 L-104,-12 L-97,-6 L-106,0 L-18,0 Z", Coral, canvas =>
    {
        for (int i = 0; i < 6; i++)
            canvas.Dot(-88 + i * 15, -8, 2.6f, Coral.Light);
    });

    /// <summary>On its stalk, open and pressed shut.</summary>
    static IEnumerable<BodyPart> Eye(string name, SKPoint foot, SKPoint at) =>
    [
        new(name, OnStalk(foot, at, canvas =>
        {
            // Measured from the eye's centre, so the look moves along with the stalk. The pupil
            // sits 4 ahead, towards the right.
            canvas.Dot(at.X + 4, at.Y + 1, 5.5f, 7.5f, Ink);
            canvas.Dot(at.X + 2.4f, at.Y - 2, 2, 2.4f, White);
        }), foot),
        new($"{name}_hurt", OnStalk(foot, at, canvas => canvas.Line($"M{at.X - 4},{at.Y - 6} L{at.X + 5},{at.Y} L{at.X - 4},{at.Y + 6}", Ink, 4)), foot)
        {
            // Named after its own open eye, so each stalk swaps its eye independently of the face
            // and of the other stalk.
            IsAlternative = true, InPlaceOf = name,
        },
    ];

    /// <summary>
    /// The eyeball follows the limb because it is centred on the limb's end and has to cover it.
    /// The look belongs to the eyeball, not to the stalk.
    /// </summary>
    static Cutout OnStalk(SKPoint foot, SKPoint at, Action<SKCanvas> look) => new Cutout()
        .Add(Limb(foot.X, foot.Y, 4.5f, at.X, at.Y, 4.5f), Stalk, shade: 2)
        .Add(Oval(at.X, at.Y, 12, 13), Snow, look);

    static void DrawFace(SKCanvas canvas)
    {
        canvas.Line("M86,-26 Q94,-20 101,-28", Ink, 3.2f);
        MonsterFace.Cheek(canvas, 76, -30);
    }

    static Cutout Shell() => new Cutout()
        .Add(Disc(-6, -74, 66), Coral, canvas =>
        {
            // Twelve dots, 30 degrees apart. At radius 52 with a size of 5 they fill 47 to 57,
            // clear of the ring at 40 and the rim at 66.
            for (int i = 0; i < 12; i++)
            {
                var dot = OnCircle(new(-6, -74), 52, i * MathF.PI / 6 + 0.2f);
                canvas.Dot(dot.X, dot.Y, 5, Coral.Light);
            }
            canvas.Ring(-6, -74, 40, Ink, 2.4f);
            // Has to come before the two inner rings, which it would cover, and is 1 smaller than
            // the dark ring, so that one stays visible.
            canvas.Dot(-6, -74, 39, Rgb(0xF6DDB4));
            canvas.Ring(-6, -74, 35, Kraft, 2);
            // The hole is 3 right of and 4 below the core's centre, a shift of 5. As 18 + 5 = 23
            // is less than 25, it stays inside and leaves a rim from 2 to 12 wide.
            canvas.Ring(-6, -74, 31, Kraft, 2);
        }, 9)
        .Add(Disc(-6, -74, 25), Kraft, canvas => canvas.Dot(-3, -70, 18, Rgb(0x5C3F4A)), 0);
}
