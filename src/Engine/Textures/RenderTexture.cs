using System;

namespace Engine;

/// <summary>A texture that is drawn into: RGBA 8 bit, bilinear, clamped, at first transparent black.</summary>
public sealed class RenderTexture : Texture
{
    RenderTexture(string name, int width, int height, int depthBits) : base(name, width, height) => DepthBits = depthBits;

    /// <summary>0, or a depth buffer of 24 bits with a stencil of 8.</summary>
    public int DepthBits { get; }

    /// <summary>Sizes below 1 count as 1.</summary>
    public static RenderTexture Create(string name, int width, int height, int depthBits = 0) =>
        new(name, Math.Max(width, 1), Math.Max(height, 1), depthBits > 0 ? 24 : 0);
}
