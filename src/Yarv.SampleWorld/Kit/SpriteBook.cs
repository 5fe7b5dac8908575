using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Threading.Tasks;
using Engine;
using K4os.Compression.LZ4;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Turns pictures into sprites when they are first asked for. Those of one folder share a few large textures, so that what lies together on
/// a screen is drawn together.
/// </summary>
/// <param name="cache">Keeps the drawn pictures between builds; without one, each is drawn anew.</param>
public sealed class SpriteBook(BuildCache? cache = null)
{
    const int PageSize = 2048;

    /// <summary>Pictures with a longer side get a texture of their own.</summary>
    const int LongestSide = 1000;

    /// <summary>Each picture's edge goes on by a pixel, and another one separates it from its neighbour.</summary>
    const int Rim = 2;

    const float StageUnit = 100;

    readonly Dictionary<string, Sprite> sprites = [];
    readonly Dictionary<string, SpritePage> pages = [];
    readonly List<Texture> textures = [];

    /// <summary>Signs and the icons of rows lie with the frames around them.</summary>
    static string PageOf(string name) =>
        name.StartsWith("glyph/") || name.EndsWith("_small") ? "ui" : name[..name.IndexOf('/')];

    /// <summary>Units of the drawing in one of a sprite's.</summary>
    public float Unit { get; init; } = StageUnit;

    public IReadOnlyList<Texture> Textures => textures;

    public Sprite this[string name]
    {
        get
        {
            if (!sprites.TryGetValue(name, out var sprite))
                sprites[name] = sprite = Make(PictureBook.Get(name));
            return sprite;
        }
    }

    /// <summary>A sprite with a texture of its own, for a picture that is loaded alone.</summary>
    public static Sprite Single(string name) => Single(PictureBook.Get(name));

    /// <param name="unit">Units of the drawing in one of the sprite's.</param>
    public static Sprite Single(Picture picture, float unit = StageUnit) => Single(picture, Draw(picture), unit);

    /// <inheritdoc cref="Single(Picture, float)"/>
    /// <param name="version">Changes with the code that draws the picture.</param>
    public static Sprite Single(Picture picture, float unit, BuildCache cache, string version) =>
        Single(picture, Read(picture, cache, version), unit);

    /// <summary>Gives each page its final size. What is asked for later begins new ones.</summary>
    public void ClosePages()
    {
        foreach (var page in pages.Values)
            page.Close();
        pages.Clear();
    }

    static Sprite Single(Picture picture, byte[] pixels, float unit) =>
        Make(picture, pixels, Blank(picture.Name, picture.PixelSize.Width, picture.PixelSize.Height), 0, 0, unit);

    Sprite Make(Picture picture)
    {
        var size = picture.PixelSize;
        var (texture, x, y) = size.Width > LongestSide || size.Height > LongestSide
            ? (NewTexture(picture.Name, size.Width, size.Height), 0, 0)
            : FindRoom(PageOf(picture.Name), size.Width + 2 * Rim, size.Height + 2 * Rim);
        var pixels = cache is null ? Draw(picture) : Read(picture, cache, PictureBook.VersionOf(picture.Name));
        return Make(picture, pixels, texture, x, y, Unit);
    }

    static Sprite Make(Picture picture, byte[] pixels, Texture texture, int x, int y, float unit)
    {
        var size = picture.PixelSize;
        Write(pixels, size, texture, x, y);
        var (border, scale) = (picture.Border, picture.Scale);
        return new Sprite(
            picture.Name, texture, new Rect(x, y, size.Width, size.Height), new Vector2(picture.Pivot.X, picture.Pivot.Y), scale * unit,
            new Vector4(border.Left, border.Bottom, border.Right, border.Top) * scale);
    }

    Texture NewTexture(string name, int width, int height)
    {
        var texture = Blank(name, width, height);
        textures.Add(texture);
        return texture;
    }

    static Texture Blank(string name, int width, int height) => new(name, width, height, new Color32[width * height]);

    (Texture Texture, int X, int Y) FindRoom(string folder, int width, int height)
    {
        if (!pages.TryGetValue(folder, out var page) || !page.TryPlace(width, height, out var place))
        {
            page = pages[folder] = new SpritePage(NewTexture($"{folder}/page_{textures.Count}", PageSize, PageSize));
            page.TryPlace(width, height, out place);
        }

        return (page.Texture, place.X + Rim, place.Y + Rim);
    }

    static byte[] Read(Picture picture, BuildCache cache, string version) =>
        LZ4Pickler.Unpickle(cache.File($"pixels of {picture.Name} {version}", () => LZ4Pickler.Pickle(Draw(picture))));

    /// <summary>
    /// Four bytes a pixel with straight alpha, top row first. Clear pixels take their neighbours' colour, or edges would darken where pictures
    /// are scaled.
    /// </summary>
    static byte[] Draw(Picture picture)
    {
        using var bitmap = picture.Render();
        var (width, height) = (bitmap.Width, bitmap.Height);
        var pixels = new Color32[width * height];
        using (var map = bitmap.PeekPixels())
        using (var straight = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul)))
        {
            map.ReadPixels(straight.Info, straight.GetPixels(), straight.RowBytes);
            straight.GetPixelSpan().CopyTo(MemoryMarshal.AsBytes(pixels.AsSpan()));
        }

        Parallel.For(0, height, row =>
        {
            for (var at = row * width; at < (row + 1) * width; at++)
                if (pixels[at].A == 0 && Neighbour(pixels, at, width) is { A: > 0 } near)
                    pixels[at] = near with { A = 0 };
        });
        return MemoryMarshal.AsBytes(pixels.AsSpan()).ToArray();
    }

    static Color32 Neighbour(Color32[] pixels, int at, int width)
    {
        Color32 best = default;
        foreach (var step in (ReadOnlySpan<int>)[-1, 1, -width, width])
            if (at + step >= 0 && at + step < pixels.Length && pixels[at + step].A > best.A)
                best = pixels[at + step];
        return best;
    }

    static void Write(byte[] picture, SKSizeI size, Texture texture, int x, int y)
    {
        Parallel.For(Math.Max(-1, -y), Math.Min(size.Height + 1, texture.Height - y), row =>
        {
            var pixels = MemoryMarshal.Cast<byte, Color32>(picture);
            var to = texture.Pixels.Slice((y + row) * texture.Width, texture.Width);
            var from = (size.Height - 1 - Math.Clamp(row, 0, size.Height - 1)) * size.Width;
            for (var column = Math.Max(-1, -x); column <= size.Width && x + column < texture.Width; column++)
                to[x + column] = pixels[from + Math.Clamp(column, 0, size.Width - 1)];
        });

        texture.Apply(Math.Max(y - 1, 0), Math.Min(y + size.Height + 1, texture.Height));
    }
}
