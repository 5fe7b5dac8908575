/*
 * Draws the large king poster and three smaller sheets. Each picture paints its paper first and
 * then its content, clipped to that paper, so content may fill the whole rectangle and still keep
 * the rounded corners. Sheet does this for the small ones and is handed only the content; the king
 * poster has its own size and does the same steps itself.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>What hangs on walls and is looked at closely.</summary>
static class PosterPictures
{
    const float Width = 400;
    const float Height = 540;
    const float SheetWidth = 340;
    const float SheetHeight = 300;

    public static IEnumerable<Picture> All()
    {
        yield return Picture.Sized("poster/king", Width, Height, static canvas =>
        {
            var paper = Rounded(12, 12, Width - 24, Height - 24, 10);
            canvas.Outlined(paper, Yuzu.Shade, 5);
            canvas.Within(paper, static c =>
            {
                c.Fill(0, 0, Width, Height, Yuzu);
                // Twelve wedges, 30 degrees apart, start behind the king at (200, 300). Each is
                // about 15 degrees wide (78 to either side at a distance of 600), so rays and gaps
                // look equal, and 600 reaches past the farthest corner.
                for (var i = 0; i < 12; i++)
                    c.Fill(Polygon(0, 0, 600, -78, 600, 78).At(Width / 2, 300, 1, i * 30), Yuzu.Light);
                MonsterBook.Get(MaskKing.Number).Whole.Draw(c, Width / 2, Height - 50, 0.72f);
            });
            // The pins are drawn after the clip, on top of the paper and the king.
            foreach (var x in (float[])[34, Width - 34])
                canvas.Dot(x, 34, 9, Coral.Shade);
        });
        yield return Sheet("poster/dance", static canvas =>
        {
            canvas.Fill(0, 0, SheetWidth, SheetHeight, Yuzu.Light);
            canvas.Fill(0, 206, SheetWidth, SheetHeight, Coral);
            canvas.Place(-65, -104, 0.74f, 0, GalleryScenes.Dancers);
        });
        yield return Sheet("poster/fold", static canvas =>
        {
            // Dashes of 14 with gaps of 12 down the middle; the last runs from 268 to 282, inside
            // the paper's edge at 292.
            for (var y = 34; y < SheetHeight - 30; y += 26)
                canvas.Line(SheetWidth / 2, y, SheetWidth / 2, y + 14, Coral, 5);
        });
        yield return Sheet("poster/arrow", static canvas =>
        {
            canvas.Place(0, 170, 1, 0, LostStoreScenery.DrawWall);
            canvas.Line("M94 34 L64 86 H112 M95 60 V112 M142 78 H188 M222 50 L242 34 V112", Cream, 9);     // 4-1
            canvas.Line("M168 136 L172 214 M134 180 L172 216 L206 176", Cream, 9);
        });
    }

    /// <summary>A sheet of paper, small enough to be held up in a talk.</summary>
    static Picture Sheet(string name, Action<SKCanvas> paint) => Picture.Sized(name, SheetWidth, SheetHeight, canvas =>
    {
        var paper = Rounded(8, 8, SheetWidth - 16, SheetHeight - 16, 6);
        // Drawn before the clip, so the outer part of the outline isn't cut off.
        canvas.Outlined(paper, Paper.Base, 4);
        canvas.Within(paper, paint);
    });
}
