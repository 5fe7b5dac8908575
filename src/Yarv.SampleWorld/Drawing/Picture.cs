using System;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A picture drawn by code. The drawing's origin is its anchor, unless another is named.</summary>
/// <param name="Name">Path without extension, such as "icon/coin".</param>
/// <param name="Area">The part of the drawing that the picture shows, in units of the stage.</param>
/// <param name="Paint">Draws in the area's own coordinates, y down.</param>
public sealed record Picture(string Name, SKRect Area, Action<SKCanvas> Paint)
{
    /// <summary>Pixels in a unit. Two keep a picture sharp in a window twice the stage's size.</summary>
    public float Scale { get; init; } = 2;

    public SliceBorder Border { get; init; }

    /// <summary>The element's own rectangle; line and shadow may reach beyond it, up to the edge of the area.</summary>
    public SKRect Frame { get; init; } = Area;

    /// <summary>How far an image must be larger than its element at each side.</summary>
    public SliceBorder Overhang =>
        new(Frame.Left - Area.Left, Frame.Top - Area.Top, Area.Right - Frame.Right, Area.Bottom - Frame.Bottom);

    /// <summary>The point of the drawing that a scene object's position stands for.</summary>
    public SKPoint Anchor { get; init; }

    /// <summary>The anchor as a share of the size, from the lower left as sprites count it.</summary>
    public SKPoint Pivot => new((Anchor.X - Area.Left) / Area.Width, (Area.Bottom - Anchor.Y) / Area.Height);

    public float Width => Area.Width;
    public float Height => Area.Height;
    public SKSizeI PixelSize => new((int)MathF.Ceiling(Width * Scale), (int)MathF.Ceiling(Height * Scale));

    /// <summary>A picture whose drawing begins in the upper left corner and whose anchor is the middle.</summary>
    public static Picture Sized(string name, float width, float height, Action<SKCanvas> paint) =>
        new(name, new(0, 0, width, height), paint) { Anchor = new(width / 2, height / 2) };

    /// <summary>A part of the interface with a line of 3 round it, and a shadow below.</summary>
    /// <param name="slice">What stays unstretched at each side of the element, without line and shadow.</param>
    public static Picture Element(
        string name, float width, float height, SliceBorder slice, Action<SKCanvas> paint, float drop = PaperPiece.ShadowDrop)
    {
        const float edge = PaperPiece.Line + 1;
        var bottom = edge + drop;
        return new(name, new(-edge, -edge, width + edge, height + bottom), paint)
        {
            Frame = new(0, 0, width, height),
            Border = slice.IsNone ? slice : new(slice.Left + edge, slice.Top + edge, slice.Right + edge, slice.Bottom + bottom),
            Anchor = new(width / 2, height / 2),
        };
    }

    /// <summary>Draws with the upper left corner at the canvas's origin.</summary>
    public void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRect(new(0, 0, Width, Height));
        canvas.Translate(-Area.Left, -Area.Top);
        Paint(canvas);
        canvas.Restore();
    }

    /// <summary>The pixels, top row first, with premultiplied alpha.</summary>
    public SKBitmap Render()
    {
        var bitmap = new SKBitmap(new SKImageInfo(PixelSize.Width, PixelSize.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Scale);
        Draw(canvas);
        return bitmap;
    }
}
