using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What shows the player where to tap: dark card with a window cut into it, and a hand of card.</summary>
static class LessonPictures
{
    /// <summary>How far the frame reaches beyond the window.</summary>
    const float Rim = 24;

    const float Corner = 20;

    /// <summary>Of the card around the window.</summary>
    public static readonly SKColor Dark = new(0x24, 0x1D, 0x42, 173);

    static readonly Tone Steel = new(0xDCE6EE, 0x97ADBF);

    public static IEnumerable<Picture> All()
    {
        yield return new Picture("lesson/window", new(-Rim, -Rim, 96 + Rim, 96 + Rim), DrawWindow)
        {
            Frame = new(0, 0, 96, 96), Border = new(Rim + 22, Rim + 22, Rim + 22, Rim + 46), Anchor = new(48, 48),
        };
        yield return new Picture("lesson/hand", new(-60, -14, 60, 160), canvas => Hand().Draw(canvas, 0, 0, 1, HandStyle)) { Anchor = new(0, 73) };
        yield return new Picture("lesson/ring", new(-24, -24, 24, 24), canvas => canvas.Ring(0, 0, 20, White, 4));
        yield return new Picture("lesson/arrow", new(-44, -60, 44, 56), canvas =>
            new Cutout().Add("M-14,-52 H14 V0 H38 L0,46 L-38,0 H-14 Z", Yuzu).Draw(canvas, 0, 0, 1, HandStyle));
    }

    static CutoutStyle HandStyle => new() { Line = 3.4f, InnerLine = 1.8f, Border = 5 };

    /// <summary>Rounds the corners of the square hole, with the cutting line and the scissors that have just come round.</summary>
    static void DrawWindow(SKCanvas canvas)
    {
        var window = Rounded(0, 0, 96, 96, Corner);
        canvas.Fill(Svg("M0,0 H96 V96 H0 Z").Without(window), Dark);
        canvas.Line(window, Ink, 3);
        canvas.Dashes(Rounded(-7, -7, 110, 110, Corner + 7), Yuzu, 4.6f, 13, 9);
        canvas.Place(-7, 89, 0.7f, 0, c => new Cutout()
            .Add("M-5,-2 L-12,-46 Q-3,-50 2,-40 L5,0 Z", Steel).Add("M5,-2 L12,-46 Q3,-50 -2,-40 L-5,0 Z", Steel)
            .Add(Oval(-11, 12, 10, 13).Without(Oval(-11, 12, 4.5f, 7)), Coral).Add(Oval(11, 12, 10, 13).Without(Oval(11, 12, 4.5f, 7)), Coral)
            .Draw(c, 0, 0, 1, new() { Line = 3.6f, InnerLine = 2 }));
    }

    /// <summary>The fingertip is the origin.</summary>
    static Cutout Hand() => new Cutout()
        .Add("M-25,104 L31,104 L34,146 L-28,146 Z", Teal, static canvas => canvas.Fill(-40, 104, 90, 11, Yuzu), 6)
        .Add("M-11,8 Q-11,-4 0,-4 Q11,-4 11,8 V48 Q14,42 22,44 Q29,46 30,54 Q36,52 41,58 Q44,62 43,72 Q41,94 33,108 H-27 Q-30,92 -42,78 "
            + "Q-50,68 -43,61 Q-36,55 -27,62 L-11,76 Z", Paper, static canvas => canvas.Line("M11,48 V66 M30,54 V70", Ink.Base.Fade(0.4f), 3), 6);
}
