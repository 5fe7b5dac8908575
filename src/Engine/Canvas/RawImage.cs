using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>A part of a texture stretched over its rectangle. Where the part reaches beyond the texture, nothing is drawn.</summary>
public sealed class RawImage : Graphic
{
    Texture? texture;
    Rect uv = new(0, 0, 1, 1);

    [Stored]
    public Texture? Texture
    {
        get => texture;
        set => Change(ref texture, value);
    }

    /// <summary>From 0 to 1 over the whole texture; a negative size mirrors.</summary>
    [Stored]
    public Rect Uv
    {
        get => uv;
        set => Change(ref uv, value);
    }

    public override Texture MainTexture => texture is { Destroyed: false } ? texture : Texture.White;

    protected override void Populate(List<CanvasVertex> into)
    {
        var area = RectTransform.Rect;
        var (left, right) = Inside(uv.X, uv.Width);
        var (low, high) = Inside(uv.Y, uv.Height);
        if (right <= left || high <= low)
            return;
        var (from, size) = (new Vector2(left, low), new Vector2(right - left, high - low));
        into.AddQuad(
            new Rect(area.X + left * area.Width, area.Y + low * area.Height, size.X * area.Width, size.Y * area.Height),
            new Rect(uv.X + from.X * uv.Width, uv.Y + from.Y * uv.Height, size.X * uv.Width, size.Y * uv.Height),
            (Color32)Colour);
    }

    /// <summary>Share of the way from start to start + length that lies between 0 and 1.</summary>
    static (float From, float To) Inside(float start, float length)
    {
        if (length == 0)
            return start is >= 0 and <= 1 ? (0, 1) : (0, 0);
        var (a, b) = (-start / length, (1 - start) / length);
        return (Math.Clamp(MathF.Min(a, b), 0, 1), Math.Clamp(MathF.Max(a, b), 0, 1));
    }
}
