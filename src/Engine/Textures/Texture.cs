using System;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A picture of RGBA pixels with straight alpha. Row 0 is the lowest, where v is 0.</summary>
public class Texture : DeviceObject
{
    /// <summary>Pictures from outside with more are refused.</summary>
    internal const int MostPixels = 1 << 26;

    Color32[] pixels;

    /// <summary>As they lie in their file, packed by LZ4, until the device wants them or somebody asks.</summary>
    ReadOnlyMemory<byte> packed;

    /// <summary>The same unpacked, until the device has them.</summary>
    ReadOnlyMemory<byte> filed;

    public Texture(string name, int width, int height, Color32[]? pixels = null)
    {
        if (width <= 0 || height <= 0)
            throw new ArgumentException($"Texture '{name}' can't be {width} × {height} pixels.");
        if (pixels is not null && pixels.Length != width * height)
            throw new ArgumentException($"Texture '{name}' of {width} × {height} got {pixels.Length} pixels.");
        Name = name;
        Width = width;
        Height = height;
        this.pixels = pixels ?? [];
    }

    /// <param name="packed">What LZ4 has made of the pixels.</param>
    /// <param name="filed">The pixels in place of that. They are the texture's own from now on.</param>
    internal Texture(int width, int height, ReadOnlyMemory<byte> packed, ReadOnlyMemory<byte> filed) : this("", width, height) =>
        (this.packed, this.filed, LeavesPixels) = (packed, filed, true);

    /// <summary>One white pixel, for graphics without a picture.</summary>
    public static Texture White { get; } = new("White", 1, 1, [Color32.White]);

    public int Width { get; private set; }

    public int Height { get; private set; }

    public bool Smooth { get; set; } = true;

    /// <summary>Outside 0 to 1 the picture repeats; otherwise its edge goes on.</summary>
    public bool Repeats { get; set; }

    /// <summary>Readable and writable; tell <see cref="Apply"/> after writing.</summary>
    public Span<Color32> Pixels
    {
        get
        {
            if (pixels.Length == 0)
            {
                var all = new Color32[Width * Height];
                if (StoredPixels is { IsEmpty: false } stored)
                    stored.CopyTo(all);
                else if (LeavesPixels && Copy is not null)
                    GraphicsDevice.Current.Read(this, all);
                pixels = all;
                FreeFiled();
            }

            return pixels;
        }
    }

    /// <summary>Once the device has the picture, it alone keeps the pixels, and gives them back if somebody asks. For pictures from files.</summary>
    internal bool LeavesPixels { get; init; }

    /// <summary>As the device takes them.</summary>
    internal virtual ReadOnlySpan<byte> StoredBytes => MemoryMarshal.AsBytes(StoredPixels);

    /// <summary>Of one pixel on the device, in bytes.</summary>
    internal virtual int PixelSize => 4;

    ReadOnlySpan<Color32> StoredPixels
    {
        get
        {
            if (!packed.IsEmpty)
            {
                var block = packed;
                packed = default;       // a damaged one is told once, and stays blank
                filed = LooseBytes.Unpack(block, Width * Height * 4);
            }

            return filed.IsEmpty ? pixels : MemoryMarshal.Cast<byte, Color32>(filed.Span);
        }
    }

    /// <summary>Rows that changed since the device took its copy, from the first to before the second.</summary>
    internal (int From, int To) ChangedRows { get; private set; }

    public void Apply() => Apply(0, Height);

    /// <summary>Sends only some rows to the device.</summary>
    public void Apply(int fromRow, int toRow)
    {
        ChangedRows = CopiedVersion == Version ? (fromRow, toRow) : (Math.Min(fromRow, ChangedRows.From), Math.Max(toRow, ChangedRows.To));
        Changed();
    }

    /// <summary>Keeps only the lower left part.</summary>
    public void Crop(int width, int height)
    {
        var kept = new Color32[width * height];
        for (var row = 0; row < height; row++)
            Pixels.Slice(row * Width, width).CopyTo(kept.AsSpan(row * width));
        Resize(width, height);
        pixels = kept;
    }

    internal void DeviceHasPixels()
    {
        CopiedVersion = Version;
        if (!LeavesPixels)
            return;
        pixels = [];
        FreeFiled();
    }

    /// <summary>Takes another size; the pixels start empty.</summary>
    internal void Resize(int width, int height)
    {
        Width = width;
        Height = height;
        pixels = [];
        FreeFiled();
        ChangedRows = (0, height);
        Changed();
    }

    void FreeFiled()
    {
        LooseBytes.Free(filed);
        (packed, filed) = (default, default);
    }
}
