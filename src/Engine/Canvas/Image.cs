/*
 * Builds the triangles of a sprite or plain area whenever the base class finds the graphic dirty
 * or its rectangle resized. The setters only store a value and mark the graphic through Change;
 * the work waits for Populate. That lays out one or nine quads, cuts them to the filled part and
 * then colours the corners, in this order, since the later steps work on the corners that the
 * earlier ones leave.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A sprite stretched over its rectangle, or a plain area without one. Borders of the sprite keep their size.</summary>
public sealed class Image : Graphic
{
    /// <summary>Pixels for each unit of the canvas, for a sprite that names no other.</summary>
    const float UsualPixelsPerUnit = 100;

    Sprite? sprite;
    FillKind fill;
    bool fillReversed;
    float fillAmount = 1;
    Color[] cornerColours = [];

    [Stored]
    public Sprite? Sprite
    {
        get => sprite;
        set => Change(ref sprite, value);
    }

    [Stored]
    public FillKind Fill
    {
        get => fill;
        set => Change(ref fill, value);
    }

    /// <summary>Fills from the other side.</summary>
    [Stored]
    public bool FillReversed
    {
        get => fillReversed;
        set => Change(ref fillReversed, value);
    }

    /// <summary>Part that is shown, from 0 to 1.</summary>
    [Stored]
    public float FillAmount
    {
        get => fillAmount;
        // Limits to 0 to 1: 1.7 becomes 1 and −0.2 becomes 0. NaN fails the comparison and also
        // ends as 0.
        set => Change(ref fillAmount, value > 0 ? MathF.Min(value, 1) : 0);
    }

    /// <summary>None, or four that blend over the picture: lower left, upper left, upper right, lower right.</summary>
    [Stored]
    public Color[] CornerColours
    {
        get => cornerColours;
        // Only assigning an array gets here; after writing to one of its elements, call MarkDirty.
        set => Change(ref cornerColours, value);
    }

    public override Texture MainTexture => Shown?.Texture ?? Texture.White;

    /// <summary>Of the sprite in canvas units.</summary>
    public Vector2 NativeSize => Shown is { } shown ? shown.Pixels.Size * UsualPixelsPerUnit / shown.PixelsPerUnit : RectTransform.Size;

    /// <summary>
    /// A destroyed sprite counts as none, so texture, size and triangles all fall back to the plain
    /// area together.
    /// </summary>
    Sprite? Shown => sprite is { Destroyed: false } ? sprite : null;

    /// <summary>
    /// Without a sprite this assigns the present size again.
    /// </summary>
    public void SetNativeSize() => RectTransform.Size = NativeSize;

    protected override void Populate(List<CanvasVertex> into)
    {
        if (fillAmount <= 0)
            return;
        var area = RectTransform.Rect;
        AddPieces(area, into);
        if (fillAmount < 1)
            Cut(area, into);
        if (cornerColours.Length == 4)
            Blend(area, CollectionsMarshal.AsSpan(into));
    }

    /// <summary>One rectangle, or nine around the sprite's borders.</summary>
    void AddPieces(Rect area, List<CanvasVertex> into)
    {
        var uv = Shown?.Uv ?? new Rect(0, 0, 1, 1);
        var tint = (Color32)Colour;
        if (Shown is not { } shown || shown.Border == default)
        {
            into.AddQuad(area, uv, tint);
            return;
        }

        // From sprite pixels to canvas units, as left, bottom, right, top: 20 pixels at 200 per
        // unit become 10.
        var border = shown.Border * UsualPixelsPerUnit / shown.PixelsPerUnit;
        // The tiny minimum avoids dividing by zero where an axis has no borders.
        var (across, upright) = (MathF.Max(border.X + border.Z, 1e-6f), MathF.Max(border.Y + border.W, 1e-6f));
        // One factor shrinks all four borders when either axis is too short. Borders of 20 and 20
        // in a width of 30 become 15 each, and the empty middle column is skipped below.
        border *= MathF.Min(1, MathF.Min(area.Width / across, area.Height / upright));
        var texel = uv.Size / shown.Pixels.Size;
        Span<float> x = [area.X, area.X + border.X, area.Right - border.Z, area.Right];
        Span<float> y = [area.Y, area.Y + border.Y, area.Top - border.W, area.Top];
        // Texture cuts use the unshrunk borders, so a squeezed border still shows its whole part
        // of the sprite.
        Span<float> u = [uv.X, uv.X + shown.Border.X * texel.X, uv.Right - shown.Border.Z * texel.X, uv.Right];
        Span<float> v = [uv.Y, uv.Y + shown.Border.Y * texel.Y, uv.Top - shown.Border.W * texel.Y, uv.Top];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row + 1] > y[row])
                    into.AddQuad(
                        new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]),
                        new Rect(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]),
                        tint);
    }

    void Cut(Rect area, List<CanvasVertex> mesh)
    {
        var side = fillReversed ? -1 : 1;
        // Only the coordinate along the fill matters. For a width of 200 from 0, a quarter keeps x
        // up to 50, or from 150 when reversed.
        var edge = area.Min + area.Size * (fillReversed ? 1 - fillAmount : fillAmount);
        switch (fill)
        {
            case FillKind.Horizontal:
                TriangleCut.Keep(mesh, new Vector2(-side, 0), edge);
                break;
            case FillKind.Vertical:
                TriangleCut.Keep(mesh, new Vector2(0, -side), edge);
                break;
            default:
                TriangleCut.KeepSector(mesh, area.Centre, fillAmount, side);
                break;
        }
    }

    void Blend(Rect area, Span<CanvasVertex> mesh)
    {
        foreach (ref var corner in mesh)
        {
            // Measured over the whole rectangle, so a partial fill shows its part of the blend,
            // not a squeezed one.
            var x = (corner.Position.X - area.X) / area.Width;
            var y = (corner.Position.Y - area.Y) / area.Height;
            var low = Color.Lerp(cornerColours[0], cornerColours[3], x);
            var high = Color.Lerp(cornerColours[1], cornerColours[2], x);
            // Replaces the tint from AddPieces, hence Colour is multiplied in again.
            corner.Colour = (Color32)(Colour * Color.Lerp(low, high, y));
        }
    }
}
