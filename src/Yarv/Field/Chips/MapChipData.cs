using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A kind of chip: how it looks and what it is to those who run into it. Lengths count from its middle; a cell measures 1.</summary>
public sealed class MapChipData : DataAsset
{
    [Stored] public Sprite Sprite { get; set; }
    [Stored] public bool FlipX { get; set; }
    [Stored] public bool FlipY { get; set; }

    /// <summary>Without translucent pixels, which makes it cheaper to draw.</summary>
    [Stored] public bool IsOpaque { get; set; }

    /// <summary>Object layer. Only "Stage" and "StagePassGround" carry anybody.</summary>
    [Stored] public int Layer { get; set; }

    /// <summary>The line that blocks, its free side left of the way along it. Empty for none.</summary>
    [Stored] public Vector2[] EdgeColliderPoints { get; set; } = [];

    /// <summary>Who bumps into it from below stops rising.</summary>
    [Stored] public bool IsCeilingHit { get; set; } = true;

    /// <summary>One stands on it, but passes from below and from the sides.</summary>
    [Stored] public bool IsPassGround { get; set; }

    /// <summary>0 for none.</summary>
    [Stored] public int GrassID { get; set; }

    /// <summary>Chance of grass in percent.</summary>
    [Stored] public int GrassRate { get; set; }

    /// <summary>Mirrors the picture by chance wherever it is laid. The line that blocks stays.</summary>
    [Stored] public FlipFlag AutoFlip { get; set; }

    [Stored] public float MaxHeight { get; set; }
    [Stored] public float MinHeight { get; set; }
    [Stored] public float MaxWidth { get; set; }
    [Stored] public float MinWidth { get; set; }
    [Stored] public bool IsSlope { get; set; }
}
