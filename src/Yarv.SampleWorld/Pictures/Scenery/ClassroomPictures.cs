/*
 * Draws the classroom's background, the three lesson boards and the teacher as separate pictures,
 * so that the boards can move in front of the room. Lesson paints the frame, the writing surface
 * and the chalks, then calls the delegate for that board's scene. The scenes place figures through
 * Put or directly, with the shared Size and Magnetic style, and add chalk lines in the board's own
 * coordinates.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The classroom: boards that slide up and down behind the teacher, with card figures held by magnets.</summary>
static class ClassroomPictures
{
    const float Width = 576, Height = 1024;
    const float BoardWidth = 500, BoardHeight = 560;

    /// <summary>Of the figures on the boards.</summary>
    const float Size = 0.58f;

    static readonly Tone Board = new(0x3F8A74, 0x2C6657), Floor = new(0xE5AE73, 0xB97E4C);
    static readonly SKColor Chalk = Rgb(0xF5FBF2);
    static readonly CutoutStyle Magnetic = new() { Line = 3.4f, InnerLine = 1.8f, Border = 5 };

    public static IEnumerable<Picture> All() =>
    [
        Picture.Sized("hub/classroom", Width, Height, DrawRoom) with { Scale = 1.5f },
        Lesson(1, DrawWalk),
        Lesson(2, DrawFight),
        Lesson(3, DrawChange),
        new("hub/teacher", new(-140, -370, 150, 10), DrawTeacher),
    ];

    /// <summary>
    /// The frame ends at y = 557 and the green surface at 534, which leaves a wooden strip where
    /// the chalks lie from 536 to 545. The scene comes last, as it would otherwise be painted over.
    /// </summary>
    static Picture Lesson(int number, Action<SKCanvas> draw) => Picture.Sized($"hub/lesson_{number}", BoardWidth, BoardHeight + 8, canvas =>
    {
        new PaperPiece(Rounded(3, 3, BoardWidth - 6, BoardHeight - 6, 12), Wood, ShadeWidth: 6).Draw(canvas);
        new PaperPiece(Rounded(18, 18, BoardWidth - 36, BoardHeight - 44, 6), Board, ShadeWidth: 6).Draw(canvas);
        foreach (var (x, tone) in new[] { (60f, Paper), (96f, Coral), (132f, Yuzu) })
            canvas.Fill(Rounded(x, BoardHeight - 24, 28, 9, 4), tone);
        draw(canvas);
    });

    static void DrawRoom(SKCanvas canvas)
    {
        canvas.Fill(0, 0, Width, Height, Rgb(0xF8EBCF));
        // The rails stand 14 from either side: the right one runs from 550 to 562 of 576. They
        // reach down to 780, so the floor, drawn afterwards from 770, covers their lower ends.
        foreach (var x in new[] { 14f, Width - 26 })
            new PaperPiece(Rounded(x, -10, 12, 790, 4), Steel, ShadeWidth: 4).Draw(canvas);
        new PaperPiece(Rounded(-10, 770, 600, 270, 0), Floor, c =>
        {
            c.Fill(-10, 770, 600, 26, Rgb(0xF0BE84));
            c.Fill(-10, 796, 600, 3, Ink);
            c.Line("M30,850 H320 M360,850 H550 M70,900 H400", Floor.Shade.Fade(0.5f), 4);
        }, 0).Draw(canvas);
    }

    /// <summary>
    /// Hides the imported Steel within this class, so changing it affects the rails here but not
    /// the metal of other scenes.
    /// </summary>
    static Tone Steel => new(0xDCE6EE, 0x97ADBF);

    /// <summary>
    /// Paints from back to front: the desk's front hides the teacher's legs, and its top, 16 wider
    /// on either side, covers the front's upper edge.
    /// </summary>
    static void DrawTeacher(SKCanvas canvas)
    {
        HumanDrawing.Build(Cast.Washi, Pose.Counter, Mood.Joy).Draw(canvas, 0, 0, 0.96f, new() { Line = 3.6f, InnerLine = 2 });
        new PaperPiece(Rounded(-104, -108, 208, 116, 8), Wood, c => c.Fill(-104, -108, 208, 20, Rgb(0xF0BE84)), 7).Draw(canvas);
        new PaperPiece(Rounded(-120, -122, 240, 20, 6), Wood, ShadeWidth: 5).Draw(canvas);
    }

    static void DrawWalk(SKCanvas canvas)
    {
        Put(canvas, Pose.Run, 130, 318);
        Put(canvas, Pose.Jump, 330, 298);
        canvas.Line("M196,300 H262 M244,288 L264,300 L244,312", Chalk, 6);
        canvas.Line("M412,316 V206 M398,228 L412,204 L426,228", Chalk, 6);
    }

    static void DrawFight(SKCanvas canvas)
    {
        Put(canvas, Pose.Slash, 146, 318, "sword");
        // The with expression copies the style, so only this monster is mirrored and Magnetic
        // stays as it is for the other figures.
        MonsterBook.Get(2001).Whole.Draw(canvas, 370, 318, 0.9f, Magnetic with { IsMirrored = true });
        canvas.Line(Star(266, 220, 34, 0.5f, 8), Yuzu.Light, 6);
    }

    static void DrawChange(SKCanvas canvas)
    {
        Put(canvas, Pose.Front, 130, 318, "sword");
        HumanDrawing.Build(Cast.Sota, Pose.Front, Mood.Joy, "spear").Draw(canvas, 370, 318, Size, Magnetic);
        canvas.Line("M196,166 Q250,130 302,162 M284,144 L304,164 L278,172 M304,262 Q250,298 198,266 M216,284 L196,264 L222,256", Chalk, 6);
    }

    /// <summary>
    /// Fixed to one character and mood; a scene that needs somebody else calls HumanDrawing.Build
    /// itself, as DrawChange does for its second figure.
    /// </summary>
    static void Put(SKCanvas canvas, Pose pose, float x, float y, string? weapon = null) =>
        HumanDrawing.Build(Cast.Hinata, pose, Mood.Joy, weapon).Draw(canvas, x, y, Size, Magnetic);
}
