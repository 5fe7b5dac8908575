using System;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>テープマイマイ: a snail whose house is a roll of paper tape.</summary>
static class TapeSnail
{
    static readonly Tone body = new(0xD8E79A, 0x97AF5E);
    static readonly Tone stalk = new(0xC9D98A, 0x8FA65A);
    static readonly SKPoint neck = new(76, -50);

    public static Puppet Build() => new("tape_snail",
    [
        new("tape", Tape(), new SKPoint(-20, -8)),
        new("eye_far", Eye(86, -50, 102, -84, 103, -88), neck),
        new("eye_near", Eye(70, -52, 80, -92, 80, -96), neck),
        new("body", new Cutout().Add(Blob("-70,0! 84,0! 104,-18 104,-46 84,-60 62,-50 44,-24 0,-22 -52,-16"), body, DrawFace, 6),
            new SKPoint(0, -4)),
        new("shell", Shell(), new SKPoint(-6, -74)),
    ]);

    static Cutout Tape() => new Cutout().Add("M-22,-16 L-104,-12 L-97,-6 L-106,0 L-18,0 Z", Coral, canvas =>
    {
        for (int i = 0; i < 6; i++)
            canvas.Dot(-88 + i * 15, -8, 2.6f, Coral.Light);
    });

    static Cutout Eye(float fromX, float fromY, float toX, float toY, float x, float y) => new Cutout()
        .Add(Limb(fromX, fromY, 4.5f, toX, toY, 4.5f), stalk, shade: 2)
        .Add(Oval(x, y, 12, 13), Snow, canvas =>
        {
            canvas.Dot(x + 4, y + 1, 5.5f, 7.5f, Ink);
            canvas.Dot(x + 2.4f, y - 2, 2, 2.4f, White);
        });

    static void DrawFace(SKCanvas canvas)
    {
        canvas.Line("M86,-26 Q94,-20 101,-28", Ink, 3.2f);
        MonsterFace.Cheek(canvas, 76, -30, 7);
    }

    static Cutout Shell() => new Cutout()
        .Add(Disc(-6, -74, 66), Coral, canvas =>
        {
            for (int i = 0; i < 12; i++)
            {
                var dot = OnCircle(new(-6, -74), 52, i * MathF.PI / 6 + 0.2f);
                canvas.Dot(dot.X, dot.Y, 5, Coral.Light);
            }
            canvas.Ring(-6, -74, 40, Ink, 2.4f);
            canvas.Dot(-6, -74, 39, Rgb(0xF6DDB4));
            canvas.Ring(-6, -74, 35, Kraft, 2);
            canvas.Ring(-6, -74, 31, Kraft, 2);
        }, 9)
        .Add(Disc(-6, -74, 25), Kraft, canvas => canvas.Dot(-3, -70, 18, Rgb(0x5C3F4A)), 0);
}
