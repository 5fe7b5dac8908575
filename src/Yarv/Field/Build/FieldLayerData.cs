using Engine;

namespace Yarv;

/// <summary>One layer of a field: a grid of chips, or objects placed in it.</summary>
public sealed class FieldLayerData
{
    public enum LayerType
    {
        Grid = 0,
        Posture = 1,
        Rect = 2,
    }

    [Stored] public LayerType Type { get; set; }

    /// <summary>A grid is as large as its field.</summary>
    [Stored] public int Width { get; set; }

    [Stored] public int Height { get; set; }

    /// <summary>The room sends its objects for a layer by this name.</summary>
    [Stored] public string LayerName { get; set; } = "";

    /// <summary>Row by row, the lowest first.</summary>
    [Stored] public ChipData[] GridChips { get; set; } = [];

    [Stored] public Rect[] Rects { get; set; } = [];

    [Stored] public PlacementSaveData[] Events { get; set; } = [];

    /// <summary>The content knows sorting layers by number, see <see cref="SortingLayerID"/>.</summary>
    [Stored] public int SortingLayerId { get; set; }

    [Stored] public int OrderinLayer { get; set; }
}
