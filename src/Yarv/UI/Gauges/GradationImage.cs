/*
 * Draws a rectangle as a row of colour bands, one between each two neighbouring colour keys, up to
 * FillAmount. Populate works out the bands on a scale from 0 to 1, and AddBand turns each into two
 * triangles within the object's rectangle. The colour setters swap the gradient's keys and mark
 * the graphic dirty.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A bar in the colours of a gradient, cut off at its value.</summary>
public sealed class GradationImage : Graphic
{
    public enum Direction
    {
        /// <summary>From left to right.</summary>
        Horizonal = 0,

        /// <summary>From bottom to top.</summary>
        Vertical = 1,
    }

    [Stored] public Sprite? Sprite;
    [Stored] public Direction FillDirection;

    /// <summary>The first and the last colour always stand at the ends.</summary>
    [Stored] public Gradient GradientSetting = new();

    /// <summary>
    /// SetColorAll builds a new array, so these keys stay available for SetInitialColor.
    /// </summary>
    GradientKey<Color>[] initialColors = [];

    [Stored]
    public float FillAmount
    {
        get;
        set => Change(ref field, value);
    } = 1;

    public override Texture MainTexture => Sprite == null ? base.MainTexture : Sprite.Texture;

    /// <summary>Gives the whole bar one colour.</summary>
    public void SetColorAll(Color color) => SetColors(Array.ConvertAll(GradientSetting.Colors, key => key with { Value = color }));

    /// <summary>Gives the bar the colours back that it was made with.</summary>
    public void SetInitialColor() => SetColors(initialColors);

    protected override void OnCreated() => initialColors = GradientSetting.Colors;

    protected override void Populate(List<CanvasVertex> into)
    {
        var keys = GradientSetting.Colors;
        for (var i = 1; i < keys.Length; i++)
        {
            var start = i == 1 ? 0 : keys[i - 1].At;
            var end = i == keys.Length - 1 ? 1 : keys[i].At;
            var cut = MathF.Min(end, FillAmount);
            // Skips bands beyond the fill, and also bands without width, which would divide by
            // zero below.
            if (cut <= start)
                continue;
            var (from, to) = (WithAlpha(keys[i - 1].Value, start), WithAlpha(keys[i].Value, end));
            // The end colour is taken at the cut, so a partial fill doesn't squeeze the gradient.
            // A band from 0.5 to 1 with a fill of 0.75 ends halfway between its colours.
            AddBand(start, cut, (Color32)from, (Color32)Color.Lerp(from, to, (cut - start) / (end - start)), into);
        }
    }

    Color WithAlpha(Color key, float at) => key.Faded(GradientSetting.At(at).A);

    void AddBand(float start, float end, Color32 from, Color32 to, List<CanvasVertex> into)
    {
        var isFlat = FillDirection == Direction.Horizonal;
        var (low, high) = isFlat ? (new Vector2(start, 0), new Vector2(end, 1)) : (new Vector2(0, start), new Vector2(1, end));
        var (area, uv) = (RectTransform.Rect, Sprite == null ? new Rect(0, 0, 1, 1) : Sprite.Uv);
        var first = into.Count;
        into.Add(Corner(low, from));
        into.Add(Corner(new Vector2(low.X, high.Y), isFlat ? from : to));
        into.Add(Corner(high, to));
        // The second triangle reuses the corners high and low, which form the shared diagonal.
        into.Add(into[first + 2]);
        into.Add(Corner(new Vector2(high.X, low.Y), isFlat ? to : from));
        into.Add(into[first]);

        // The same share places a corner in the rectangle and in the sprite, so the picture is
        // cropped with the bar, not shrunk.
        CanvasVertex Corner(Vector2 share, Color32 colour) =>
            new(new Vector3(area.Min + share * area.Size, 0), uv.Min + share * uv.Size, colour);
    }

    void SetColors(GradientKey<Color>[] colors)
    {
        GradientSetting.Colors = colors;
        MarkDirty();
    }
}
