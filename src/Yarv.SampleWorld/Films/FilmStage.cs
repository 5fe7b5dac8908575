using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Cut-out pieces that are moved by hand from one picture of a film to the next. Each is drawn once. Any thread.</summary>
sealed class FilmStage(IEnumerable<Picture> pieces)
{
    public const int Width = 576;
    public const int Height = 1024;

    const int Quality = 82;

    readonly Dictionary<string, Picture> pieces = pieces.ToDictionary(piece => piece.Name);
    readonly ConcurrentDictionary<string, SKImage> drawn = [];

    public Picture this[string name] => pieces[name];

    /// <summary>Takes a picture of the stage.</summary>
    public byte[] Take(Action<SKCanvas> arrange)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(Palette.Ink);
        arrange(canvas);
        using var file = bitmap.Encode(SKEncodedImageFormat.Jpeg, Quality);
        return file.ToArray();
    }

    /// <summary>Puts a piece down with its anchor at a point.</summary>
    /// <param name="turn">In degrees.</param>
    public void Put(SKCanvas canvas, string name, SKPoint at, float scale = 1, float turn = 0)
    {
        var piece = pieces[name];
        var image = drawn.GetOrAdd(name, _ => SKImage.FromBitmap(piece.Render()));
        canvas.Place(at.X, at.Y, scale, turn, moved => moved.DrawImage(
            image, SKRect.Create(piece.Area.Left - piece.Anchor.X, piece.Area.Top - piece.Anchor.Y, piece.Width, piece.Height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }
}
