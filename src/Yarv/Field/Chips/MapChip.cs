using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The picture of one cell. An edge chip has others with it: those that carry it on beyond the field, and one of the neighbour field that
/// lies over it, so that the seam is soft. They come and go with it.
/// </summary>
[Needs(typeof(SpriteRenderer))]
public sealed class MapChip : CacheableObject
{
    const double FadeTime = 0.5;

    Tween? fade;
    int sortingLayerId;

    public MapChipData Data { get; private set; } = null!;

    public SpriteRenderer MySpriteRenderer { get; private set; } = null!;

    /// <summary>The cell in its field; outside of it for chips that carry on an edge.</summary>
    public IntVector2 Cell { get; set; }

    /// <summary>The player is behind it, so it fades and nobody takes it for a wall.</summary>
    public bool IsStealth { get; private set; }

    public List<MapChip> ExtentionChips { get; } = [];

    public MapChip? NeighborFieldErosionChip { get; set; }

    /// <summary>Place among the chips that its layer shows.</summary>
    internal int VisibleListIndex { get; set; }

    public bool IsCeilingHit => Data.IsCeilingHit;

    public bool IsPassGround => Data.IsPassGround;

    public bool IsSlope => Data.IsSlope;

    public Vector2[] EdgeColliderPoints => Data.EdgeColliderPoints;

    /// <summary>Height of a chip's line, rounded down to a hundredth, at a distance from the middle of the chip.</summary>
    public static float CalcPerHeight(float per, Vector2[] edgePoints)
    {
        var at = System.Math.Clamp(per, MathF.Min(edgePoints[0].X, edgePoints[^1].X), MathF.Max(edgePoints[0].X, edgePoints[^1].X));
        var nearest = 0;
        for (var i = 1; i < edgePoints.Length; i++)
            if (MathF.Abs(edgePoints[i].X - at) < MathF.Abs(edgePoints[nearest].X - at))
                nearest = i;

        var next = at > edgePoints[nearest].X ? nearest + 1 : at < edgePoints[nearest].X ? nearest - 1 : nearest;
        return MathUtility.FloorEx(Between(edgePoints[nearest], edgePoints[System.Math.Clamp(next, 0, edgePoints.Length - 1)], at));
    }

    public void SetData(MapChipData data, Material[] materials)
    {
        Data = data;
        Object.Layer = data.Layer;
        MySpriteRenderer.Sprite = data.Sprite;
        MySpriteRenderer.SharedMaterials = materials;
        MySpriteRenderer.FlipX = data.FlipX ^ Flips(FlipFlag.Horizontal);
        MySpriteRenderer.FlipY = data.FlipY ^ Flips(FlipFlag.Vertical);
        MySpriteRenderer.Colour = Color.White;
    }

    /// <param name="sortingLayerID">That of translucent chips; opaque ones take its twin.</param>
    public void SetSortingSettings(int sortingLayerID, int sortingOrder)
    {
        sortingLayerId = sortingLayerID;
        MySpriteRenderer.Order = sortingOrder;
        SetStealth(false);
    }

    /// <summary>Opaque chips move to the layer where they can fade.</summary>
    public void SetStealth(bool stealth)
    {
        IsStealth = stealth;
        MySpriteRenderer.SortingLayerId = Data.IsOpaque && !stealth ? SortingLayerID.GetOpaqueId(sortingLayerId) : sortingLayerId;
    }

    internal void SetAlpha(float alpha, bool isTweening)
    {
        if (isTweening)
            fade = Tween.To(this, static c => c.MySpriteRenderer.Colour.A, static (c, a) => c.Fade(a), alpha, FadeTime);
        else
            Fade(alpha);
    }

    /// <summary>A chip that waits for its next field keeps no picture of the last one.</summary>
    internal void Forget() => (Data, MySpriteRenderer.Sprite) = (null!, null);

    public override void FinalForCache()
    {
        fade?.Kill();
        fade = null;
        CacheExChips();
        base.FinalForCache();
    }

    protected override void OnCreated() => MySpriteRenderer = Get<SpriteRenderer>()!;

    static float Between(Vector2 a, Vector2 b, float x) => a.X == b.X ? a.Y : a.Y + (b.Y - a.Y) * (x - a.X) / (b.X - a.X);

    void Fade(float alpha) => MySpriteRenderer.Colour = MySpriteRenderer.Colour.Faded(alpha);

    bool Flips(FlipFlag way) => (Data.AutoFlip & way) != 0 && Engine.Random.Int(0, 2) == 0;

    void CacheExChips()
    {
        foreach (var chip in ExtentionChips)
            chip.Cache();
        ExtentionChips.Clear();
        if (NeighborFieldErosionChip != null)
            NeighborFieldErosionChip.Cache();
        NeighborFieldErosionChip = null;
    }
}
