using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The shape and look of a field. All lengths count cells, which measure one unit of the world.</summary>
public sealed class FieldData : DataAsset
{
    const int EmptyLocation = 1;
    const int FirstLocation = 10;

    [Stored] public int Width { get; set; } = 1;
    [Stored] public int Height { get; set; } = 1;

    /// <summary>Half the height of the view, before the player's own zoom.</summary>
    [Stored] public float CameraSize { get; set; } = 11.5f;

    [Stored] public float MinBossCameraSize { get; set; } = 11.5f;
    [Stored] public float MaxBossCameraSize { get; set; } = 11.5f;

    /// <summary>Only such fields drop what is out of view.</summary>
    [Stored] public bool IsOrthographic { get; set; } = true;

    /// <summary>No grass grows in a field with number 2.</summary>
    [Stored] public int BackGroundNumber { get; set; } = 1;

    [Stored] public BackGroundData BackGround { get; set; } = new();

    /// <summary>The locations whose chips the field uses. Their chips stay loaded as long as it does.</summary>
    [Stored]
    public int[] ChipCategories
    {
        get;
        set
        {
            value.AsSpan().Replace(EmptyLocation, FirstLocation);
            field = value;
        }
    } = [];

    /// <summary>Back to front.</summary>
    [Stored] public FieldLayerData[] Layers { get; set; } = [];

    /// <summary>The lower left corner in the stage.</summary>
    [Stored] public Vector2 FieldOffset { get; set; }

    /// <summary>The chips at the left edge go on beyond it. The same for the other sides.</summary>
    [Stored] public bool IsLeftExtension { get; set; }

    [Stored] public bool IsRightExtension { get; set; }
    [Stored] public bool IsTopExtension { get; set; }
    [Stored] public bool IsBottomExtension { get; set; } = true;

    /// <summary>0 for the usual length.</summary>
    [Stored] public int BottomExtendLength { get; set; }

    /// <summary>The lowest chips go on at least that far, without the view of this field: that of a deeper one beside it shows them, or an event.</summary>
    [Stored] public int HiddenDepth { get; set; }

    [Stored] public FieldTypes FieldType { get; set; }

    public float Left => FieldOffset.X;

    public float Right => FieldOffset.X + Width;

    public float Bottom => FieldOffset.Y;

    public float Top => FieldOffset.Y + Height;
}
