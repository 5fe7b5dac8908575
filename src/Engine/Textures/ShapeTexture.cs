using System;

namespace Engine;

/// <summary>White shapes that keep only their alpha: a byte a pixel instead of four.</summary>
sealed class ShapeTexture(string name, int width, int height) : Texture(name, width, height)
{
    byte[] alphas = new byte[width * height];

    /// <summary>Readable and writable; tell <see cref="Texture.Apply()"/> after writing.</summary>
    public Span<byte> Alphas => alphas;

    internal override ReadOnlySpan<byte> StoredBytes => alphas;

    internal override int PixelSize => 1;

    /// <summary>Adds empty rows above.</summary>
    public void Heighten(int height)
    {
        Array.Resize(ref alphas, Width * height);
        Resize(Width, height);
    }
}
