/*
 * Makes the pictures of the gallery screen: wall, light and cords, board, three frames, record
 * player, and the sheets and thumbnails of the scenes. All yields them one by one, and scene art
 * comes from GalleryScenes, whose Sheets decides how many files there are. The same painting
 * lambda serves a full sheet, a thumbnail and the art in a frame; only the placing and scale
 * differ. Two more thumbnails, festival and king, are composed here from pictures and monsters of
 * other books.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The phone's gallery: a papered wall with frames, the board with the record player, and what hangs in the frames.</summary>
static class GalleryPictures
{
    const float Width = 576, Height = 1024;

    /// <summary>Where the board with the record player begins.</summary>
    public const float BoardTop = 796;

    /// <summary>Of the picture in a card.</summary>
    public const float ThumbnailWidth = 234, ThumbnailHeight = 204;

    static readonly SKColor Wallpaper = Rgb(0xF3E3C9), Stripe = Rgb(0xF8ECD6);
    static readonly CutoutStyle Far = new() { Line = 3, InnerLine = 1.6f };

    public static IEnumerable<Picture> All()
    {
        yield return Picture.Sized("gallery/wall", Width, Height, DrawWall) with { Scale = 1 };
        yield return Picture.Sized("gallery/room", Width, BoardTop, DrawRoom) with { Scale = 1 };
        yield return Picture.Sized("gallery/board", Width, Height - BoardTop, DrawBoard) with { Scale = 1 };
        // The window of this frame is 490 by 202, so it shows the scene from x 44 to 534 and from
        // y 160 to 362.
        yield return Frame("gallery/frame_illust", 520, 286, Yuzu, c => c.Place(-44, -160, 1, 0, GalleryScenes.Of("gallery_0002", 0)));
        yield return Frame("gallery/frame_chara", 256, 236, Coral, DrawPeople);
        yield return Frame("gallery/frame_movie", 256, 236, Violet, DrawProjection);
        yield return new("gallery/record", new(-64, -64, 84, 70), DrawRecord);
        yield return Picture.Sized("gallery/bar", 12, 46, c => c.Fill(Rounded(0, 0, 12, 46, 3), White));

        foreach (var (file, count) in GalleryScenes.Sheets)
        {
            for (var sheet = 0; sheet < count; sheet++)
                yield return Picture.Sized(
                    SheetOf(file, sheet), GalleryScenes.Width, GalleryScenes.Height, GalleryScenes.Of(file, sheet)) with { Scale = 1.5f };
            yield return Thumbnail(file, GalleryScenes.Of(file, 0), GalleryScenes.Width);
        }

        yield return Thumbnail("festival", DrawFestival, Width);
        yield return Thumbnail("king", DrawKing, Width);
    }

    /// <summary>
    /// Takes the file name from AssetPath.Gallery, as ThumbnailOf does, so that the rule for names
    /// stays in one place.
    /// </summary>
    public static string SheetOf(string file, int sheet) => "gallery/" + AssetPath.Gallery.GetSheetName(file, sheet);

    public static string ThumbnailOf(string file) => "gallery/" + AssetPath.Gallery.GetThumbnailName(file);

    /// <summary>
    /// Scales by width alone. Art 576 wide gets 0.40625, so only its upper 502 or so units fit into
    /// the height; DrawFestival and DrawKing move their art up to bring the right part there.
    /// </summary>
    static Picture Thumbnail(string file, Action<SKCanvas> paint, float width) =>
        Picture.Sized(ThumbnailOf(file), ThumbnailWidth, ThumbnailHeight, canvas => canvas.Place(0, 0, ThumbnailWidth / width, 0, paint));

    static void DrawWall(SKCanvas canvas)
    {
        canvas.Fill(0, 0, Width, Height, Wallpaper);
        for (var x = 20; x < Width; x += 48)
            canvas.Fill(x, 0, 20, Height, Stripe);
    }

    /// <summary>Light on the wall, and the cords on which the three frames hang.</summary>
    static void DrawRoom(SKCanvas canvas)
    {
        foreach (var x in new[] { 150, 430 })
            canvas.Fill(Polygon(x - 26, 80, x + 26, 80, x + 150, BoardTop, x - 150, BoardTop), Rgb(0xFFF6D6).Fade(0.5f));
        // Two cords for each frame: 132 and 444 for the wide one, 74 and 222, 350 and 502 for the
        // lower ones. They are 88 long and so end at 168 and 488.
        foreach (var (x, top) in new[] { (132, 80), (444, 80), (74, 400), (222, 400), (350, 400), (502, 400) })
        {
            canvas.Line(x, top, x, top + 88, Ink, 5);
            canvas.Line(x, top, x, top + 88, Rgb(0xFFF3D8), 2.2f);
        }
    }

    static void DrawBoard(SKCanvas canvas)
    {
        canvas.Fill(0, 0, Width, Height - BoardTop, Wood.Shade);
        canvas.Fill(0, 0, Width, 5, Ink);
        canvas.Fill(0, 5, Width, 12, Wood);
    }

    /// <summary>A picture behind a frame, with a plate for its name below.</summary>
    static Picture Frame(string name, float width, float height, Tone tone, Action<SKCanvas> art) => Picture.Element(name, width, height, default, canvas =>
    {
        var frame = Rounded(0, 0, width, height, 14);
        canvas.Fill(frame.At(0, 13), Ink.Base.Fade(0.25f));
        // One line around the frame and its copy 6 lower makes both look like a single thick body.
        canvas.Line(frame.With(frame.At(0, 6)), Ink, 7);
        canvas.Fill(frame.At(0, 6), tone.Shade);
        canvas.Fill(frame, tone);
        canvas.Line(Rounded(5, 5, width - 10, height - 10, 10), White.Fade(0.4f), 3);
        // The 84 taken off the height is 15 above the window and 69 below it: a gap of 11, the
        // plate of 44 and 14 to the edge.
        var window = Rounded(15, 15, width - 30, height - 84, 6);
        canvas.Line(window, Ink, 5);
        // The art has its origin at the window's corner and is clipped there. It covers the inner
        // half of the ink line, so this has to follow it.
        canvas.Within(window, c => c.Place(15, 15, 1, 0, art));
        canvas.Outlined(Rounded(15, height - 58, width - 30, 44, 8), Paper, 2.2f);
    }, drop: 16);

    static void DrawPeople(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 230, 160, Sky.Light);
        canvas.Fill(Star(113, 90, 300, 0.02f, 12), White.Fade(0.6f));
        // The feet lie far below the window's 152, so only the upper bodies show. The middle
        // figure comes last and stands in front.
        foreach (var (look, x, foot) in new[] { (Cast.Riku, 46f, 252f), (Cast.Sota, 180f, 252f), (Cast.Hinata, 113f, 268f) })
            HumanDrawing.Build(look, Pose.Front, Mood.Joy).Draw(canvas, x, foot, 0.66f, Far);
    }

    static void DrawProjection(SKCanvas canvas)
    {
        canvas.Fill(0, 0, 230, 160, Rgb(0x2E2756));
        canvas.Dot(113, 74, 66, Yuzu.Light.Fade(0.25f));
        MonsterBook.Get(2901).Whole.Draw(canvas, 113, 186, 0.42f, Far);
        // Drawn after the monster so that the lower film strip covers it. That strip ends at 156,
        // a little past the window.
        foreach (var y in new[] { 0, 132 })
        {
            canvas.Fill(0, y, 230, 24, Ink);
            for (var x = 8; x < 230; x += 20)
                canvas.Fill(Rounded(x, y + 9, 10, 6, 1), Paper);
        }

        canvas.Outlined(Disc(113, 76, 28), Paper, 4);
        // The triangle reaches further right than left of 113, which puts its centre of mass close
        // to the disc's centre.
        canvas.Fill(Polygon(104, 61, 104, 91, 129, 76), Coral);
    }

    static void DrawRecord(SKCanvas canvas)
    {
        canvas.Dot(0, 5, 60, Ink.Base.Fade(0.2f));
        canvas.Dot(0, 0, 58, Ink);
        canvas.Dot(0, 0, 55, Board);
        foreach (var radius in new[] { 48, 41, 34 })
            canvas.Ring(0, 0, radius, Rgb(0x5B4F95), 2);
        canvas.Fill(Polygon(0, 0, 54, 6, 46, 30).With(Polygon(0, 0, -54, -6, -46, -30)), White.Fade(0.14f));
        canvas.Dot(0, 0, 23, Coral);
        canvas.Fill(Star(0, 0, 13, 0.5f), White);
        // The arm belongs to this picture, so turning the picture would turn it too. Its tip is
        // about 34.5 from the centre, on the innermost groove.
        canvas.Line("M70,-58 L68,-22 L34,6", Ink, 11);
        canvas.Line("M70,-58 L68,-22 L34,6", Steel, 5.4f);
    }

    static void DrawFestival(SKCanvas canvas)
    {
        canvas.Translate(0, -380);
        // Ordered from back to front; a name moved in this list changes what covers what.
        foreach (var name in new[] { "sky", "sun", "hills_far", "school", "hills_middle", "hills_near", "ground", "snail", "sota", "hinata", "crow" })
        {
            var piece = PictureBook.Get("title/" + name);
            var place = TitlePictures.PlaceOf(piece);
            // PlaceOf says where the anchor goes, while Place moves the origin, hence the
            // subtraction.
            canvas.Place(place.X - piece.Anchor.X, place.Y - piece.Anchor.Y, 1, 0, piece.Paint);
        }
    }

    static void DrawKing(SKCanvas canvas)
    {
        canvas.Translate(0, -330);
        PictureBook.Get("hub/stage").Paint(canvas);
        // After the move by -330 the feet stand at 470, within the 502 units that a thumbnail
        // shows.
        MonsterBook.Get(2901).Whole.Draw(canvas, 288, 800, 1.05f, Far);
    }
}
