using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;

namespace Yarv;

/// <summary>
/// Shows the chips of one grid layer, cell by cell as they come into view. Beyond the edges of the field it repeats the outermost chips
/// wherever there is no other field, and at a seam it lays the neighbour's chips over its own.
/// </summary>
/// <param name="offset">From the cells to the stage.</param>
public sealed class MapChipRootObject(Field parentField, FieldLayerData data, Vector3 offset)
{
    /// <summary>How much the neighbour's chip covers in the outermost column and the one next to it.</summary>
    static readonly float[] ErosionAlphas = [0.4f, 0.2f];

    readonly MapChip?[] chips = new MapChip?[data.Width * data.Height];
    readonly Queue<int> viewChipsFreeIndexQueue = new();

    public string LayerName => data.LayerName;

    public int SortingLayerId => data.SortingLayerId;

    /// <summary>All that the layer shows; those that went leave a null.</summary>
    public List<MapChip?> ViewChips { get; } = [];

    /// <summary>Told of column, row and chip before the chip goes.</summary>
    public List<Action<int, int, MapChip>> InvalidateChipAction { get; } = [];

    /// <summary>Told of column, row and chip when it has come.</summary>
    public List<Action<int, int, MapChip>> ValidateChipChipAction { get; } = [];

    /// <summary>The middle of a column in the stage.</summary>
    public float GetChipPositionX(int x) => x + 0.5f + offset.X;

    /// <summary>The middle of a row in the stage.</summary>
    public float GetChipPositionY(int y) => y + 0.5f + offset.Y;

    public ChipData GetChipData(int x, int y) => Contains(x, y) ? data.GridChips[x + y * data.Width] : ChipData.Invalid;

    /// <summary>That of the nearest cell of the grid.</summary>
    public ChipData GetChipDataClamp(int x, int y) =>
        GetChipData(System.Math.Clamp(x, 0, data.Width - 1), System.Math.Clamp(y, 0, data.Height - 1));

    /// <summary>Null where none is shown.</summary>
    public MapChip? GetChip(int x, int y) => Contains(x, y) ? chips[x + y * data.Width] : null;

    /// <summary>To be called when the cell comes into view.</summary>
    public void CreateChip(int x, int y)
    {
        var cell = GetChipData(x, y);
        if (!cell.IsValid() || cell.IsEmpty || InstantiateChipObject(cell, new IntVector2(x, y)) is not { } chip)
            return;
        chips[x + y * data.Width] = chip;
        Show(chip);
        for (var i = 0; i < ValidateChipChipAction.Count; i++)
            ValidateChipChipAction[i](x, y, chip);

        Extend(chip, cell, x == 0 ? -parentField.ExtensionLeft : x == data.Width - 1 ? parentField.ExtensionRight : 0, new IntVector2(1, 0));
        Extend(chip, cell, y == 0 ? -parentField.RowsBelow : y == data.Height - 1 ? parentField.ExtensionTop : 0, new IntVector2(0, 1));
        if (GetErosionAlpha(x) > 0 && StageManager.I.GetErosionChipData(parentField, x, y) is { } neighbor)
            CreateErosionChip(chip, neighbor, GetErosionAlpha(x), false);
    }

    /// <summary>To be called when the cell leaves the view.</summary>
    public void InvalidateChip(int x, int y)
    {
        if (GetChip(x, y) is not { } chip)
            return;
        for (var i = 0; i < InvalidateChipAction.Count; i++)
            InvalidateChipAction[i](x, y, chip);
        chips[x + y * data.Width] = null;
        ViewChips[chip.VisibleListIndex] = null;
        viewChipsFreeIndexQueue.Enqueue(chip.VisibleListIndex);
        chip.Cache();
    }

    /// <summary>Lays a neighbour's chip over the one that is shown in a cell near the seam.</summary>
    public void CreateErosionChip(int x, int y, ChipData src, bool isTweening)
    {
        if (GetChip(x, y) is { } chip)
            CreateErosionChip(chip, src, GetErosionAlpha(x), isTweening);
    }

    /// <summary>Takes away what lies where another field has come.</summary>
    public void CheckExtentionChipFieldRect()
    {
        foreach (var chip in ViewChips)
            if (chip != null)
                DropCovered(chip.ExtentionChips);
    }

    public void Cleanup()
    {
        foreach (var chip in ViewChips)
            if (chip != null)
                chip!.Cache();
        ViewChips.Clear();
        viewChipsFreeIndexQueue.Clear();
        Array.Clear(chips);
    }

    static void DropCovered(List<MapChip> extension)
    {
        for (var i = extension.Count - 1; i >= 0; i--)
        {
            var chip = extension[i];
            if (StageManager.I.ContainsFields(chip.Transform.Position.AsVector2()))
            {
                extension.RemoveAt(i);
                chip.Cache();
            }
            else
                DropCovered(chip.ExtentionChips);
        }
    }

    bool Contains(int x, int y) => x >= 0 && x < data.Width && y >= 0 && y < data.Height;

    float GetErosionAlpha(int x)
    {
        var column = System.Math.Min(x, data.Width - 1 - x);
        return column < ErosionAlphas.Length ? ErosionAlphas[column] : 0;
    }

    void Show(MapChip chip)
    {
        if (viewChipsFreeIndexQueue.TryDequeue(out var free))
        {
            chip.VisibleListIndex = free;
            ViewChips[free] = chip;
            return;
        }

        chip.VisibleListIndex = ViewChips.Count;
        ViewChips.Add(chip);
    }

    MapChip? InstantiateChipObject(ChipData chipData, IntVector2 cell)
    {
        if (StageManager.I.MapChipManager.CreateChipObject(chipData) is not { } chip)
            return null;
        chip.SetSortingSettings(data.SortingLayerId, data.OrderinLayer);
        chip.Cell = cell;
        chip.Transform.LocalPosition = new Vector3(GetChipPositionX(cell.X), GetChipPositionY(cell.Y), offset.Z);
        return chip;
    }

    /// <summary>Repeats a chip, and with it what already carries it on the other way, which fills the corners.</summary>
    /// <param name="length">In cells; negative ones lead left or down.</param>
    void Extend(MapChip edge, ChipData cell, int length, IntVector2 way)
    {
        if (length == 0)
            return;
        for (var i = edge.ExtentionChips.Count - 1; i >= 0; i--)
            Extend(edge.ExtentionChips[i], cell, length, way);
        for (var step = 1; step <= System.Math.Abs(length); step++)
        {
            var place = edge.Cell + way * (step * System.Math.Sign(length));
            if (StageManager.I.ContainsFields(new Vector2(place.X + offset.X, place.Y + offset.Y))
                || InstantiateChipObject(cell, place) is not { } chip)
                continue;
            chip.MySpriteRenderer.Colour = edge.MySpriteRenderer.Colour;
            edge.ExtentionChips.Add(chip);
        }
    }

    void CreateErosionChip(MapChip chip, ChipData src, float alpha, bool isTweening)
    {
        const float Nearer = -0.1f;
        if (src.IsEmpty || chip.NeighborFieldErosionChip != null || InstantiateChipObject(src, chip.Cell) is not { } cover)
            return;
        chip.NeighborFieldErosionChip = cover;
        cover.Transform.LocalPosition += new Vector3(0, 0, Nearer);
        cover.MySpriteRenderer.SharedMaterials = StageManager.I.MapChipManager.TransparentMaterials;
        cover.MySpriteRenderer.SortingLayerId = chip.MySpriteRenderer.SortingLayerId;
        cover.SetAlpha(alpha, isTweening);
        foreach (var extension in chip.ExtentionChips)
            CreateErosionChip(extension, src, alpha, false);
    }
}
