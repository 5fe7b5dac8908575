using Engine;

namespace Yarv;

/// <summary>The chip behind a collider of the ground.</summary>
public sealed record ChipInfo(MapChipRootObject Layer, int X, int Y, Collider2D Collider, MapChipData MapChipData)
{
    public bool IsSlope => MapChipData.IsSlope;

    /// <summary>One stands on it, but passes from below.</summary>
    public bool IsPassGround => MapChipData.IsPassGround;

    public bool IsCeilingHit => MapChipData.IsCeilingHit;

    /// <summary>Top of what blocks, in the stage.</summary>
    public float MaxHeight => GetChipPositionY() + MapChipData.MaxHeight;

    /// <summary>The chip's middle in the stage.</summary>
    public float GetChipPositionX() => Layer.GetChipPositionX(X);

    /// <inheritdoc cref="GetChipPositionX"/>
    public float GetChipPositionY() => Layer.GetChipPositionY(Y);
}
