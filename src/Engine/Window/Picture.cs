using System;
using System.IO;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Reads and writes picture files. Textures have their lowest row first, files their highest.</summary>
public static class Picture
{
    /// <summary>Decodes a PNG, JPEG or WebP file; may run on any thread.</summary>
    /// <param name="mostPixels">A small file may unpack to a huge picture, which is refused.</param>
    public static Texture Decode(string name, ReadOnlySpan<byte> file, int mostPixels = Texture.MostPixels)
    {
        Color32[] pixels = [];
        var (width, height) = Decode(name, file, ref pixels, mostPixels);
        return new Texture(name, width, height, pixels) { LeavesPixels = true };
    }

    /// <inheritdoc cref="Decode(string, ReadOnlySpan{byte}, int)"/>
    /// <param name="pixels">Written over if it fits, and else made anew.</param>
    internal static (int Width, int Height) Decode(string name, ReadOnlySpan<byte> file, ref Color32[] pixels, int mostPixels = Texture.MostPixels)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException($"'{name}' is no picture that can be read.");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        if ((long)info.Width * info.Height > mostPixels)
            throw new InvalidDataException($"'{name}' is too large with {info.Width} × {info.Height} pixels; make it smaller.");
        if (pixels.Length != info.Width * info.Height)
            pixels = new Color32[info.Width * info.Height];
        unsafe
        {
            fixed (Color32* start = pixels)
                if (codec.GetPixels(info, (nint)start) is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
                    throw new InvalidDataException($"'{name}' is damaged.");
        }

        TurnOver(pixels, info.Width);
        return (info.Width, info.Height);
    }

    public static byte[] EncodePng(ReadOnlySpan<Color32> pixels, int width)
    {
        var turned = pixels.ToArray();
        TurnOver(turned, width);
        var info = new SKImageInfo(width, pixels.Length / width, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var image = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(turned.AsSpan()));
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>The stage as it was drawn last.</summary>
    public static Color32[] ReadStage()
    {
        var pixels = new Color32[Screen.Width * Screen.Height];
        Draw.Read(Screen.Stage, pixels);
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = pixels[i] with { A = 255 };
        return pixels;
    }

    /// <inheritdoc cref="ReadStage"/>
    public static void SaveStage(string path) => File.WriteAllBytes(path, EncodePng(ReadStage(), Screen.Width));

    static void TurnOver(Span<Color32> pixels, int width)
    {
        var row = new Color32[width];
        for (int low = 0, high = pixels.Length / width - 1; low < high; low++, high--)
        {
            var upper = pixels.Slice(low * width, width);
            var lower = pixels.Slice(high * width, width);
            upper.CopyTo(row);
            lower.CopyTo(upper);
            row.CopyTo(lower);
        }
    }
}
