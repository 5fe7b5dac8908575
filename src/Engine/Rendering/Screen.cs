using System;
using System.Numerics;

namespace Engine;

/// <summary>The stage, always 9 to 16 and upright; whoever asks for the screen's size gets the stage's.</summary>
public static class Screen
{
    static Vector2 window = new(576, 1024);
    static int mostWidth = int.MaxValue;
    static int mostHeight = int.MaxValue;

    public static event Action? Resized;

    /// <summary>The display doesn't go dark when nobody touches the machine. Otherwise it does as the system says.</summary>
    public static bool StaysAwake { get; set; }

    /// <summary>
    /// What all cameras without a target draw into. Copy it within the frame: its pixels may lie in the window, which doesn't give them back.
    /// </summary>
    public static RenderTexture Stage { get; } = RenderTexture.Create("Stage", 576, 1024, 24);

    public static int Width => Stage.Width;

    public static int Height => Stage.Height;

    /// <summary>Pixels of the stage if it filled the whole display.</summary>
    public static Vector2 Native { get; private set; } = new(576, 1024);

    /// <summary>Pixels an inch, so that a stroke means the same share of the stage in every window.</summary>
    public static float Dpi => PlaceInWindow.Height * 441 / 1920;

    /// <summary>The stage in the window, in pixels from the lower left.</summary>
    public static Rect PlaceInWindow { get; private set; } = new(0, 0, 576, 1024);

    /// <summary>Each pixel of the stage is one of the window, and there is nothing around it.</summary>
    internal static bool FillsWindow => window == new Vector2(Width, Height);

    /// <summary>Caps the stage's pixels; the window stays. Sizes below 1 are ignored.</summary>
    public static void SetResolution(int width, int height)
    {
        if (width < 1 || height < 1)
            return;
        (mostWidth, mostHeight) = (width, height);
        Fit();
    }

    internal static void SetDisplay(int width, int height) => Native = Largest(width, height).Size;

    internal static void SetWindow(int width, int height)
    {
        if (width < 1 || height < 1)
            return;
        window = new Vector2(width, height);
        Fit();
    }

    static void Fit()
    {
        PlaceInWindow = Largest(window.X, window.Y);
        var size = PlaceInWindow.Size;
        var shrink = MathF.Min(1, MathF.Min(mostWidth / size.X, mostHeight / size.Y));
        var (width, height) = ((int)MathF.Round(size.X * shrink), (int)MathF.Round(size.Y * shrink));
        if (width == Width && height == Height || width < 1 || height < 1)
            return;
        Stage.Resize(width, height);
        Resized?.Invoke();
    }

    /// <summary>The largest upright stage in the middle of an area.</summary>
    static Rect Largest(float width, float height)
    {
        var scale = MathF.Min(width / 9, height / 16);
        var size = new Vector2(MathF.Round(9 * scale), MathF.Round(16 * scale));
        return new Rect(MathF.Floor((width - size.X) / 2), MathF.Floor((height - size.Y) / 2), size.X, size.Y);
    }
}
